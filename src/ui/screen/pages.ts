import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

const fillsWithWhite = `
  flex: 1;
  background-color: ${colors.white};
`;

/** The white area of a screen, below its header. */
export const Page = styled.View`
  ${fillsWithWhite}
`;

/** A page whose content stays within the safe area at the bottom, above the home indicator. */
export const SafePage = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  ${fillsWithWhite}
`;
