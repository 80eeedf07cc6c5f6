/*
 * Shows one returned product: its picture, its title, and below that the quantity and price if
 * they are given. It calculates nothing, as `OrderList` hands it the price as finished text.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { SpreadRow } from '@/orders/body/bodyParts';
import { ProductPicture, ProductRow, ProductTexts } from '@/orders/body/productParts';
import { removeSpecialCharacters } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { updateKelvoraBrandStyle } from '@/ui/text/updateKelvoraBrandStyle';
import { Paragraph } from './blockParts';

interface OrderItemProps {
  imageUrl?: string;
  title?: string;
  quantity?: number;
  price?: string;
}

/**
 * `quantity` and `price` are compared with `undefined`, so a quantity of 0 is still shown. Leaving
 * out `price` is how the caller hides it, for instance when there is no refund.
 */
export function OrderItem({ imageUrl, title, quantity, price }: OrderItemProps) {
  const { t } = i18nService.useTranslation();
  const { itemQty, itemPrice } = testIDs.orderReturn;
  // Special characters are removed before the brand styling is applied, so the styling works on
  // the title as it will be read.
  return (
    <ProductRow>
      <ProductPicture url={imageUrl} />
      <ProductTexts>
        <SmallBodyText>{updateKelvoraBrandStyle(removeSpecialCharacters(title))}</SmallBodyText>
        <SpreadRow>
          {quantity !== undefined && (
            <Paragraph
              {...accessibilityProdOrQA(
                { testId: itemQty },
                { accessibilityLabel: `Quantity: ${quantity}` },
              )}
            >
              {`${t('initiateReturn.item.qty')} ${quantity}`}
            </Paragraph>
          )}
          {price !== undefined && (
            <SmallBodyText
              {...accessibilityProdOrQA(
                { testId: itemPrice },
                { accessibilityLabel: `Price: ${price}` },
              )}
            >
              {price}
            </SmallBodyText>
          )}
        </SpreadRow>
      </ProductTexts>
    </ProductRow>
  );
}
