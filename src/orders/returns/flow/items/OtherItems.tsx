import { useState } from 'react';
import styled from 'styled-components/native';
import { settingText } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { ProductPicture, ProductRow, ProductTexts } from '@/orders/body/productParts';
import { BlueText, BoldText, DescText } from '@/orders/returns/flow/frame/frameParts';
import type { NonReturnableLine } from '@/orders/returns/flow/records';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { openPage } from '@/ui/leaveApp/openPage';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { automationId, ExpandIcon, lineName, Price, TitleRow } from './itemParts';

const RETURN_POLICY = `${settingText('PRODUCTION_LINK_ENV')}/us/en/return-policy`;

const Box = styled.View`
  gap: ${Spacing.Two}px;
  margin-top: ${Spacing.Four}px;
  padding: ${Spacing.Six}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  border-radius: ${Radius.s}px;
  background-color: ${colors.lightGray2};
`;

const PolicyLink = styled(SmallButton)`
  align-self: flex-start;
`;

const Row = styled(ProductRow)`
  margin-top: ${Spacing.Six}px;
`;

export function OtherItems({ items }: { items: NonReturnableLine[] }) {
  const { t } = i18nService.useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Box>
      <TitleRow
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        {...automationId('otherItems')}
      >
        <Text>{t('initiateReturn.selectItem.otherItems.otherItems')}</Text>
        <ExpandIcon points={isExpanded ? 'up' : 'down'} />
      </TitleRow>
      <DescText {...automationId('otherItemsDesc')}>
        {t('initiateReturn.selectItem.otherItems.theseItemsNotEligible')}
      </DescText>
      <PolicyLink
        role="link"
        onPress={() => openPage(RETURN_POLICY)}
        {...automationId('learnMoreLink')}
      >
        <BlueText>{t('links.learnMore')}</BlueText>
      </PolicyLink>
      {isExpanded &&
        // biome-ignore lint/suspicious/noArrayIndexKey: these lines have no number, and never move
        items.map((line, index) => <NonReturnableItem key={index} data={line} />)}
    </Box>
  );
}

function NonReturnableItem({ data }: { data: NonReturnableLine }) {
  const { imageUrl, total, reason } = data;
  return (
    <Row>
      <ProductPicture url={imageUrl} {...automationId('image')} />
      <ProductTexts>
        <BoldText {...automationId('itemDescription')}>{lineName(data)}</BoldText>
        {total !== undefined && (
          <Price {...automationId('price')}>{currencyFormatters.formatCurrency(total)}</Price>
        )}
        <DescText {...automationId('reason')}>{reason}</DescText>
      </ProductTexts>
    </Row>
  );
}
