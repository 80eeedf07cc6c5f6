import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

/** Fills the page between the header and the button at the bottom. Scrolls in a low window. */
export const Rows = styled.ScrollView.attrs({ alwaysBounceVertical: false })`
  flex: 1;
`;

const row = `
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 16px;
  min-height: 56px;
  margin: 0 16px;
  padding: 8px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.light20};
`;

export const Row = styled.View`
  ${row}
`;

export const PressableRow = styled.Pressable`
  ${row}
`;
