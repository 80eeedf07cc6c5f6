import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { TopRow } from '@/orders/body/bodyParts';
import { BOXLESS_RETURN_METHOD, LABEL_RETURN_METHOD } from '@/orders/returns/returnMethods';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { Paragraph, readAsOne } from './blockParts';
import { ENDING_THE_PROGRAM } from './returnReasonPrint';

const TEXTS = 'initiateReturn.returnSummary.returnReason';

const Rows = styled.View`
  gap: ${Spacing.Four}px;
`;

const Label = styled(SmallBodyText)`
  max-width: 140px;
`;

const Value = styled(Paragraph)`
  flex: 1;
  text-align: right;
`;

function Fact({ label, id, children }: { label: string; id: string; children: ReactNode }) {
  return (
    <TopRow {...readAsOne(id)}>
      <Label>{label}</Label>
      <Value {...unspokenTestProps(id)}>{children}</Value>
    </TopRow>
  );
}

export function ReturnReason({ reason, method }: { reason: string; method?: string }) {
  const { t } = i18nService.useTranslation();
  return (
    <Rows>
      <Fact label={t(`${TEXTS}.reasonForReturn`)} id={testIDs.orderReturn.returnReason}>
        {reason === ENDING_THE_PROGRAM ? (
          <>
            {t(`${TEXTS}.ending1`)} <BrandWordmark /> {t(`${TEXTS}.ending2`)}
          </>
        ) : (
          reason
        )}
      </Fact>
      {(method === BOXLESS_RETURN_METHOD || method === LABEL_RETURN_METHOD) && (
        <Fact label={t(`${TEXTS}.upsMethod`)} id={testIDs.orderReturn.returnMethod}>
          {t(`${TEXTS}.returnMethod.${method}`)}
        </Fact>
      )}
    </Rows>
  );
}
