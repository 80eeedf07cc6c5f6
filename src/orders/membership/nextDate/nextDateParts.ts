/*
 * Styled pieces for the next order's date and for the row of text and button beneath it.
 */
import styled from 'styled-components/native';
import { RowView } from '@/orders/progressParts';
import { MainHeader } from '@/ui/text/textVariants';

export const AuralisOrderDate = styled(MainHeader)`
  margin: 16px 0 10px;
`;

export const TextRow = styled(RowView)`
  flex-wrap: wrap;
  justify-content: space-between;
  column-gap: 8px;
`;
