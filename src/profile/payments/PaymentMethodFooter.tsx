import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const FooterWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 24px;
`;

/** Its Spanish text needs two lines on a narrow phone. */
const SetAsDefaultButton = styled(InlineButton)`
  flex-shrink: 1;
`;

const ids = testIDs.paymentMethod;
const TEXTS = 'profile.tiles.paymentMethods';

const named = (testId: string, accessibilityLabel: string) =>
  accessibilityProdOrQA({ testId }, { accessibilityLabel });

interface Actions {
  setAsDefault: () => void;
  deletePaymentMethod: () => void;
}

function DefaultFooter() {
  const { t } = i18nService.useTranslation();
  return (
    <FooterWrapper>
      <SmallBodyText
        color="slategray"
        {...named(ids.defaultMethodText, t(`${TEXTS}.accessibility.defaultMethodIndicator`))}
      >
        {t(`${TEXTS}.default`)}
      </SmallBodyText>
      <Icon name="Check" size={14} color={colors.black} testID={ids.selectedDefaultMark} />
    </FooterWrapper>
  );
}

function AlternativeFooter({ setAsDefault, deletePaymentMethod }: Actions) {
  const { t } = i18nService.useTranslation();
  return (
    <FooterWrapper>
      <SetAsDefaultButton
        onPress={setAsDefault}
        {...named(ids.setAsDefaultButton, t(`${TEXTS}.accessibility.setAsDefaultButton`))}
      >
        <SmallBodyText color="primary3">{t(`${TEXTS}.setAsDefault`)}</SmallBodyText>
      </SetAsDefaultButton>
      <InlineButton
        onPress={deletePaymentMethod}
        {...named(ids.deleteButton, t(`${TEXTS}.accessibility.deleteButton`))}
      >
        <SmallBodyText color="milanoRed">{t(`${TEXTS}.delete`)}</SmallBodyText>
      </InlineButton>
    </FooterWrapper>
  );
}

export function PaymentMethodFooter({ isDefault, ...actions }: Actions & { isDefault: boolean }) {
  return isDefault ? <DefaultFooter /> : <AlternativeFooter {...actions} />;
}
