/*
 * Renders a toggle and, while it is open, a panel with the picture, name and quantity of each
 * component of an order line. The open state is the only state, and the toggle's label, its arrow
 * and `aria-expanded` all derive from it. `OrderItem` renders this only for a line with at least
 * one component, so the panel isn't empty there.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import type { OrderLine } from '@/app/member/profile/orderRecords';
import { isAndroid } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { trackMembershipPress } from '@/orders/events';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { updateKelvoraBrandStyle } from '@/ui/text/updateKelvoraBrandStyle';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { Detail, Remark } from './bodyParts';
import { ProductPicture, ProductRow, ProductTexts, productName } from './productParts';

/**
 * Sits at the right edge of the line, and is only as wide as its label and arrow.
 */
const Toggle = styled(InlineButton)`
  flex-direction: row;
  align-items: center;
  align-self: flex-end;
`;

const Panel = styled.View`
  gap: ${Spacing.Four}px;
  padding: ${Spacing.Four}px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.mist};
`;

/** What a kit is made of, shown on request. */
export function KitItems({ components }: Required<Pick<OrderLine, 'components'>>) {
  const { t } = i18nService.useTranslation();
  // Held by each line separately, so opening one kit leaves the others as they are. It is lost
  // when the line unmounts.
  const [open, setOpen] = useState(false);

  // `open` still has its value from before the press here. Opening, closing and opening again
  // therefore tracks two events, not three.
  const handleShowKitPress = () => {
    if (!open) trackMembershipPress('Show all kit items', 'expand_kit_items');
    setOpen(!open);
  };

  // The panel is mounted only while open, so its pictures aren't rendered before the first press.
  // On Android each row is a single accessible element; elsewhere the row itself isn't one.
  return (
    <>
      <Toggle
        aria-expanded={open}
        onPress={handleShowKitPress}
        {...unspokenTestProps(testIDs.auralisOrderItemShowKits)}
      >
        <SmallBodyText color="blueDenim">
          {t(`orderDetails.packageDetails.orderItem.${open ? 'hideKitItems' : 'showKitItems'}`)}
        </SmallBodyText>
        <ExpandIcon points={open ? 'up' : 'down'} color={colors.blueDenim} />
      </Toggle>
      {open && (
        <Panel>
          {components.map((component, index) => (
            <ProductRow
              // biome-ignore lint/suspicious/noArrayIndexKey: components never change places, and may have no number
              key={index}
              accessible={isAndroid()}
              {...unspokenTestProps(testIDs.auralisOrderKit)}
            >
              <ProductPicture
                url={component.imageUrl}
                {...unspokenTestProps(testIDs.auralisOrderKitImage)}
              />
              <ProductTexts>
                <Detail {...unspokenTestProps(testIDs.auralisOrderKitName)}>
                  {updateKelvoraBrandStyle(productName(component))}
                </Detail>
                <Remark {...unspokenTestProps(testIDs.auralisOrderKitQty)}>
                  Qty: {component.qty}
                </Remark>
              </ProductTexts>
            </ProductRow>
          ))}
        </Panel>
      )}
    </>
  );
}
