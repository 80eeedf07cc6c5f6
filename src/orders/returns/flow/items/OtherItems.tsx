/*
 * Shows the lines that cannot go back in a box that opens and closes. The heading, the explanation
 * and the link to the return policy are there in either state; the lines are rendered only while
 * the box is open. Whether it is open is the box's own state, and the lines come from the caller.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { settingText } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { ProductPicture, ProductRow, ProductTexts } from '@/orders/body/productParts';
import { Panel, Paragraph } from '@/orders/returns/blocks/blockParts';
import { automationId } from '@/orders/returns/flow/frame/frameParts';
import { WordButton } from '@/orders/returns/flow/frame/WordButton';
import type { NonReturnableLine } from '@/orders/returns/flow/records';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { openPage } from '@/ui/leaveApp/openPage';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { lineName, Price, TitleRow } from './itemParts';

/**
 * Put together once, when the module loads, from the configured address of the site.
 */
const RETURN_POLICY = `${settingText('PRODUCTION_LINK_ENV')}/us/en/return-policy`;

const Box = styled(Panel)`
  gap: ${Spacing.Two}px;
  margin-top: ${Spacing.Four}px;
  padding: ${Spacing.Six}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
`;

/**
 * Keeps the link as wide as its text; stretched over the column, the empty space beside it would
 * react to presses too.
 */
const PolicyLink = styled(WordButton)`
  align-self: flex-start;
`;

const Row = styled(ProductRow)`
  margin-top: ${Spacing.Six}px;
`;

/**
 * Keeps the order of `items`, so the caller sorts them first. The caller also leaves the box out
 * when there are none: an empty array would still draw the heading and the explanation.
 */
export function OtherItems({ items }: { items: NonReturnableLine[] }) {
  const { t } = i18nService.useTranslation();
  // Closed at first, so that these lines don't push themselves before those that can be chosen.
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
      <Paragraph {...automationId('otherItemsDesc')}>
        {t('initiateReturn.selectItem.otherItems.theseItemsNotEligible')}
      </Paragraph>
      <PolicyLink
        role="link"
        onPress={() => openPage(RETURN_POLICY)}
        {...automationId('learnMoreLink')}
      >
        {t('links.learnMore')}
      </PolicyLink>
      {isExpanded &&
        // biome-ignore lint/suspicious/noArrayIndexKey: these lines have no number, and never move
        items.map((line, index) => <NonReturnableItem key={index} data={line} />)}
    </Box>
  );
}

function NonReturnableItem({ data }: { data: NonReturnableLine }) {
  // `total` is compared with undefined rather than tested for truth, so a line that cost 0 still
  // shows its price, and only a line without a total shows none.
  const { imageUrl, total, reason } = data;
  return (
    <Row>
      <ProductPicture url={imageUrl} {...automationId('image')} />
      <ProductTexts>
        <SmallBodyText {...automationId('itemDescription')}>{lineName(data)}</SmallBodyText>
        {total !== undefined && (
          <Price {...automationId('price')}>{currencyFormatters.formatCurrency(total)}</Price>
        )}
        <Paragraph {...automationId('reason')}>{reason}</Paragraph>
      </ProductTexts>
    </Row>
  );
}
