/*
 * Holds the small parts that item lists are built from: test properties, the text that names a
 * line, a price pushed to the right end, a pressable title row and an arrow icon.
 */
import styled from 'styled-components/native';
import { productName } from '@/orders/body/productParts';
import { BoldText } from '@/orders/returns/flow/frame/frameParts';
import type { NonReturnableLine, ReturnableLine } from '@/orders/returns/flow/records';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';

export const automationId = (name: keyof typeof testIDs.initiateReturn) =>
  accessibilityProdOrQA({ testId: testIDs.initiateReturn[name] });

/**
 * `||` rather than `??`, so that an empty `description` gives way to `name` as well.
 */
export const lineName = ({ description, name }: ReturnableLine | NonReturnableLine) =>
  productName({ name: description || name });

export const Price = styled(BoldText)`
  margin-left: auto;
`;

export const TitleRow = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

/**
 * The arrow shows `points` as given; the caller has to switch it on expanding.
 */
export function ExpandIcon({ points }: { points: 'up' | 'down' }) {
  const name = points === 'up' ? 'expand-less' : 'expand-more';
  return <Icon useMaterialIcon name={name} size={30} color={colors.lightGray} />;
}
