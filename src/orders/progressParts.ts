import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

export const RowView = styled.View`
  flex-direction: row;
`;

/** Side by side in a row, this and `RestIndicator` are a bar that they share by their proportions. */
export const DoneIndicator = styled.View<{ $proportion: number }>`
  flex: ${({ $proportion }) => $proportion};
  justify-content: center;
  height: 3px;
  border-radius: 3px;
  background-color: ${colors.blueDenim};
`;

export const RestIndicator = styled(DoneIndicator)`
  background-color: ${colors.lightGray};
`;
