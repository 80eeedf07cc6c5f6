/*
 * Picks the text that names a line, and styles two parts of its display.
 */
import styled from 'styled-components/native';
import { productName } from '@/orders/body/productParts';
import type { NonReturnableLine, ReturnableLine } from '@/orders/returns/flow/records';
import { SmallBodyText } from '@/ui/text/textVariants';
import { FadingButton } from '@/ui/touch/FadingButton';

/**
 * An empty `description` falls back to `name` too, because of `||`.
 */
export const lineName = ({ description, name }: ReturnableLine | NonReturnableLine) =>
  productName({ name: description || name });

export const Price = styled(SmallBodyText)`
  margin-left: auto;
`;

export const TitleRow = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;
