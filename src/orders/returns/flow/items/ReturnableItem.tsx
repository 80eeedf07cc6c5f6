import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ProductPicture, ProductTexts } from '@/orders/body/productParts';
import { isNarrowPhone } from '@/orders/details/narrowPhone';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { automationId } from '@/orders/returns/flow/frame/frameParts';
import type { ReturnableLine } from '@/orders/returns/flow/records';
import { Checkbox } from '@/ui/controls/Checkbox';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { lineName, Price } from './itemParts';
import { QuantitySelector } from './QuantitySelector';

interface ReturnableItemProps {
  data: ReturnableLine;
  isSelected: boolean;
  qty: number;
  handleSelect: () => void;
  changeQuantity: (qty: number) => void;
}

const Card = styled.View`
  margin-top: ${Spacing.Four}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  border-radius: ${Radius.s}px;
`;

/** On a narrow phone, the quantity's Spanish label, its picker and the price need the whole width of a line. */
const ROOM = isNarrowPhone ? Spacing.Two : Spacing.Three;

const Frame = styled.View<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${ROOM}px;
  padding: ${ROOM}px;
  border: 2px solid ${({ $isSelected }) => ($isSelected ? colors.blackMineShaft : colors.transparent)};
  border-radius: ${Radius.s}px;
`;

/** As tall as the picker, so that a card doesn't grow when it is selected. */
const QuantityRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-content: center;
  align-items: center;
  gap: ${Spacing.One}px;
  min-height: ${Spacing.Nine}px;
`;

export function ReturnableItem({
  data,
  isSelected,
  qty,
  handleSelect,
  changeQuantity,
}: ReturnableItemProps) {
  const { t } = i18nService.useTranslation();
  const { imageUrl, listPrice, returnableQty } = data;
  const name = lineName(data);
  return (
    <Card>
      <Frame $isSelected={isSelected}>
        <Checkbox
          checked={isSelected}
          onChange={handleSelect}
          backgroundColor={colors.blueDenim}
          size={16}
          accessibilityLabel={name}
          {...automationId('checkbox')}
        />
        <ProductPicture url={imageUrl} {...automationId('image')} />
        <ProductTexts>
          <SmallBodyText {...automationId('itemDescription')}>{name}</SmallBodyText>
          <QuantityRow>
            <Paragraph {...automationId('qty')}>{t('initiateReturn.item.qty')}</Paragraph>
            {isSelected && returnableQty > 1 ? (
              <QuantitySelector
                quantity={qty}
                returnableQuantity={returnableQty}
                onDone={changeQuantity}
              />
            ) : (
              <SmallBodyText {...automationId('qtyValue')}>{qty}</SmallBodyText>
            )}
            {listPrice !== undefined && (
              <Price {...automationId('price')}>
                {currencyFormatters.formatCurrency(listPrice * qty)}
              </Price>
            )}
          </QuantityRow>
        </ProductTexts>
      </Frame>
    </Card>
  );
}
