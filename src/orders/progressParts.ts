import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

export const RowView = styled.View`
  flex-direction: row;
`;

/** The filled part of a progress bar. Stands in a row with `RestIndicator`: their proportions divide the width. */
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
