import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

const fillsWithWhite = `
  flex: 1;
  background-color: ${colors.white};
`;

/** A screen below its header. */
export const Page = styled.View`
  ${fillsWithWhite}
`;

/** One whose foot stays clear of the phone's lower edge. */
export const SafePage = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  ${fillsWithWhite}
`;
