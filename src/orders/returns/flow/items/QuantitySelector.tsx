/*
 * Lets the member pick how many units of a line go back, from one up to the number returnable. It
 * shows the quantity it is given and reports a choice through `onDone`, without keeping it.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { automationId } from '@/orders/returns/flow/frame/frameParts';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { SelectPicker } from '@/ui/pickers/SelectPicker';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

interface QuantitySelectorProps {
  quantity: number;
  returnableQuantity: number;
  /**
   * The caller has to store the number and pass it back as `quantity`; otherwise the old one stays
   * on display.
   */
  onDone: (quantity: number) => void;
}

const Picker = styled(SelectPicker)`
  flex-direction: row;
  align-items: center;
  padding: ${Spacing.Half}px 0 ${Spacing.Half}px ${Spacing.Two}px;
  border: 1px solid ${({ theme }) => theme.colors.disabledOpal};
  border-radius: ${Radius.s}px;
`;

export function QuantitySelector({ quantity, returnableQuantity, onDone }: QuantitySelectorProps) {
  const { t } = i18nService.useTranslation();
  const title = t('initiateReturn.item.qtySelector.quantityOfItems');
  // Counts from 1, as index + 1: a returnable quantity of 3 gives 1, 2 and 3. Zero would give an
  // empty list.
  const choices = Array.from({ length: returnableQuantity }, (_, index) => ({
    title: String(index + 1),
    value: index + 1,
  }));
  return (
    <Picker
      title={title}
      items={choices}
      value={quantity}
      onSelect={onDone}
      accessibilityLabel={`${title}, ${quantity}`}
      {...automationId('qtyValue')}
    >
      <SmallBodyText>{quantity}</SmallBodyText>
      <ExpandIcon points="down" />
    </Picker>
  );
}
