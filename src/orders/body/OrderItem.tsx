import styled from 'styled-components/native';
import type { OrderLine } from '@/app/member/profile/orderRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { updateKelvoraBrandStyle } from '@/ui/text/updateKelvoraBrandStyle';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { Remark, SpreadRow } from './bodyParts';
import { KitItems } from './KitItems';
import { ProductPicture, ProductRow, ProductTexts, productName } from './productParts';

const TEXTS = 'orderDetails.packageDetails.orderItem';

const Line = styled.View<{ $isUnderlined: boolean }>`
  gap: ${Spacing.Two}px;
  padding: ${Spacing.Four}px 0;
  border-bottom-width: ${({ $isUnderlined }) => ($isUnderlined ? 1 : 0)}px;
  border-bottom-color: ${colors.underline};
`;

interface OrderItemProps {
  item: OrderLine;
  currency?: string;
  noUnderline?: boolean;
}

export function OrderItem({ item, currency, noUnderline = false }: OrderItemProps) {
  const { t } = i18nService.useTranslation();
  const { formatCurrency } = currencyFormatters;
  const { qty, total, components = [] } = item;
  const name = productName(item);
  // The code ends in its market: "AB12_US".
  const sku = item.skuCode?.replace(/_[^_]*$/, '');
  const unitPrice = formatCurrency(item.unitPrice ?? item.listPrice ?? 0, currency);
  const price = total ? formatCurrency(total, currency) : 'FREE';
  const spoken = `${TEXTS}.${sku ? 'accessibilityLabelWithSku' : 'accessibilityLabel'}` as const;

  return (
    <Line $isUnderlined={!noUnderline}>
      <ProductRow
        {...accessibilityProdOrQA(
          { testId: testIDs.auralisOrderItem, accessible: false },
          { accessible: true, accessibilityLabel: t(spoken, { name, sku, unitPrice, qty, price }) },
        )}
      >
        <ProductPicture url={item.imageUrl} {...unspokenTestProps(testIDs.auralisOrderItemImage)} />
        <ProductTexts {...unspokenTestProps(testIDs.auralisOrderItemBlock)}>
          <SmallBodyText color="darkGray" {...unspokenTestProps(testIDs.auralisOrderItemName)}>
            {updateKelvoraBrandStyle(name)}
          </SmallBodyText>
          {sku ? (
            <Remark {...unspokenTestProps(testIDs.auralisOrderItemSKU)}>
              {t(`${TEXTS}.sku`, { number: sku })}
            </Remark>
          ) : null}
          {item.unitPrice || item.listPrice ? (
            <Remark {...unspokenTestProps(testIDs.auralisOrderItemSKU)}>
              {t(`${TEXTS}.unitPrice`, { unitPrice })}
            </Remark>
          ) : null}
          <SpreadRow>
            <Remark {...unspokenTestProps(testIDs.auralisOrderItemQty)}>
              {t(`${TEXTS}.qty`, { qty })}
            </Remark>
            <SmallBodyText color="darkGray" {...unspokenTestProps(testIDs.auralisOrderItemPrice)}>
              {price}
            </SmallBodyText>
          </SpreadRow>
        </ProductTexts>
      </ProductRow>
      {components.length > 0 && <KitItems components={components} />}
    </Line>
  );
}
