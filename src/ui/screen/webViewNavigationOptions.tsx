import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import styled from 'styled-components/native';
import { HEADER_HEIGHT_WITHOUT_TITLE, PageHeader } from '@/ui/headers/PageHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface Screen extends ScreenProps<'WebView'> {
  navigation: StackNavigationProp<ParamListBase>;
}

const HeaderArea = styled.View`
  justify-content: center;
  min-height: ${HEADER_HEIGHT_WITHOUT_TITLE + statusBarHeight}px;
  padding-top: ${statusBarHeight}px;
  background-color: ${colors.white};
`;

export function webViewNavigationOptions({ navigation, route }: Screen): StackNavigationOptions {
  const { title } = route.params;
  return {
    headerShown: true,
    title: '',
    header: () => (
      <HeaderArea>
        <PageHeader title={title} onPress={withSingleTap(() => navigation.pop())} />
      </HeaderArea>
    ),
  };
}
