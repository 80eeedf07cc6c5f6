/*
 * Shows the sheet with the expected refund and the Continue button for the lines selected so far.
 * Count, price and loading state come from the caller, which also handles Continue; the sheet
 * itself only remembers whether its amounts are unfolded. Folding hides the three amounts but
 * leaves the heading and the button in place, so the member can go on in either state.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { AmountRow } from '@/orders/body/bodyParts';
import { automationId, StepButton } from '@/orders/returns/flow/frame/frameParts';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { TitleRow } from './itemParts';

/**
 * The caller works out the sums and renders the sheet only while something is selected, so there
 * is no case here for an empty selection.
 */
interface ReturnSummaryProps {
  itemsQty: number;
  totalPrice: number;
  handleContinue: () => void;
  isLoading: boolean;
}

/** The border sets it off from `OtherItems`, which scroll beneath it in the same grey. */
const Panel = styled.View`
  gap: ${Spacing.Two}px;
  padding: ${Spacing.Four}px;
  border: 1px solid ${colors.lightGray};
  border-bottom-width: 0;
  border-radius: ${Radius.l}px ${Radius.l}px 0 0;
  background-color: ${colors.lightGray2};
`;

/**
 * Takes up the free width of the row, which pushes the icon to its far end and lets a long title
 * wrap.
 */
const Title = styled(Text)`
  flex: 1;
`;

const ContinueButton = styled(StepButton)`
  margin-top: ${Spacing.Two}px;
`;

/** Sums up the list prices of the selection. The back end's estimate, with tax and promotions, comes after Continue. */
export function ReturnSummary({
  itemsQty,
  totalPrice,
  handleContinue,
  isLoading,
}: ReturnSummaryProps) {
  const { t } = i18nService.useTranslation();
  // The space that the system needs at the bottom edge. On a device where it is 0, `||` falls back
  // to the ordinary padding; `??` would keep the 0 and put the button right on the edge.
  const { bottom } = useSafeAreaInsets();
  // Unfolded at first. The icon points down while open, the reverse of `OtherItems`, because this
  // sheet is a footer and folds downwards.
  const [isExpanded, setIsExpanded] = useState(true);
  // Serves as both subtotal and total, since the tax is still to be determined: a price of 55.5
  // appears as $55.50 in both rows.
  const total = currencyFormatters.formatCurrency(totalPrice);
  return (
    <Panel style={{ paddingBottom: bottom || Spacing.Four }}>
      <TitleRow
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        {...automationId('estimatedRefund')}
      >
        <Title>
          {t('initiateReturn.selectItem.summary.estimatedRefund')}{' '}
          <Text weight="regular">
            {t('initiateReturn.selectItem.summary.itemQty', { count: itemsQty })}
          </Text>
        </Title>
        <ExpandIcon points={isExpanded ? 'down' : 'up'} />
      </TitleRow>
      {isExpanded && (
        <>
          <AmountRow
            label={t('initiateReturn.selectItem.summary.subtotal')}
            {...automationId('totalPrice')}
          >
            {total}
          </AmountRow>
          <AmountRow label={t('initiateReturn.selectItem.summary.tax')} {...automationId('tax')}>
            {`-${t('initiateReturn.selectItem.summary.tbd')}`}
          </AmountRow>
          <AmountRow
            isTotal
            label={t('initiateReturn.selectItem.summary.totalEstimatedRefund')}
            {...automationId('totalEstimatedRefund')}
          >
            {total}
          </AmountRow>
        </>
      )}
      <ContinueButton
        title={t('common.continue')}
        isLoading={isLoading}
        onPress={handleContinue}
        {...automationId('continueBtn')}
      />
    </Panel>
  );
}
