import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

/** Fills a screen that renders its own header. */
export const SafeScreenContainer = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;
