import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { BackNavBarButton, NavBarButton } from '@/ui/buttons/NavBarButton';
import { normalFont } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { fontSizes, lineHeights } from '@/ui/theme/typeScale';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { memoizedScreenOptions } from './memoizedScreenOptions';

type Stack = ReturnType<typeof createStackNavigator<ParamListBase>>;
type NavigatorInputs = ComponentProps<Stack['Navigator']>;
type OptionsFactory = Extract<NavigatorInputs['screenOptions'], (...inputs: never[]) => unknown>;
type Screen = Parameters<OptionsFactory>[0];

/** What the defaults depend on: the navigator's inputs with its options worked out for one route. */
interface ResolvedInputs {
  initialRouteName?: string;
  screenOptions?: StackNavigationOptions;
}

const TITLE_MARGIN = 32;

/** The options that a navigator lays down for all of its screens, worked out for one of them. */
export function extractScreenOptions(
  { screenOptions = {} }: Pick<NavigatorInputs, 'screenOptions'>,
  screen: Screen,
): StackNavigationOptions {
  return typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions;
}

/** The look of the app's stacks. A title moves aside where a button of the app's own stands before it. */
export function createDefaultScreenOptions(
  { initialRouteName, screenOptions }: ResolvedInputs,
  route: RouteProp<ParamListBase>,
): StackNavigationOptions {
  const isFurtherScreen = initialRouteName !== undefined && initialRouteName !== route.name;
  return {
    headerTintColor: colors.secondary,
    headerTitleContainerStyle: {
      marginLeft: screenOptions?.headerLeft || isFurtherScreen ? TITLE_MARGIN : 0,
    },
    headerTitleAlign: 'left',
    headerTitleStyle: {
      ...normalFont,
      fontSize: fontSizes.large,
      lineHeight: lineHeights.large,
      color: colors.black,
    },
    headerStyle: {},
    headerShown: false,
    headerBackImage: () => <BackNavBarButton />,
    headerBackButtonDisplayMode: 'minimal',
    headerBackTruncatedTitle: '',
    // Browsers change screens without a transition unless one is asked for.
    animation: 'default',
    ...TransitionPresets.SlideFromRightIOS,
    cardStyle: { backgroundColor: colors.opal },
  };
}

/** The same navigator, with its options for each screen worked out from its inputs by `optionsOf`. */
function withScreenOptions(
  Navigator: ComponentType<NavigatorInputs>,
  optionsOf: (inputs: ResolvedInputs, screen: Screen) => StackNavigationOptions,
) {
  return function StyledNavigator(inputs: NavigatorInputs) {
    // Headers get their titles when the stack is drawn.
    i18nService.useTranslation();
    const screenOptions: OptionsFactory = memoizedScreenOptions((screen) =>
      optionsOf({ ...inputs, screenOptions: extractScreenOptions(inputs, screen) }, screen),
    );
    return <Navigator {...inputs} screenOptions={screenOptions} />;
  };
}

/** A stack in the app's look, over which its own options and then each screen's are laid. */
export function createEnhancedStackComponent() {
  const { Navigator, Screen } = createStackNavigator<ParamListBase>();
  return {
    Navigator: withScreenOptions(Navigator, (inputs, { route }) => ({
      ...createDefaultScreenOptions(inputs, route),
      ...inputs.screenOptions,
    })),
    Screen,
  };
}

/** A stack for forms: each screen is closed with a button and cannot be swiped away. */
export function createModalStack() {
  const { Navigator, Screen } = createEnhancedStackComponent();
  return {
    Navigator: withScreenOptions(Navigator, (inputs, { route, navigation }) => ({
      // Once more: the stack itself would move the title aside for the close button.
      ...createDefaultScreenOptions(inputs, route),
      headerLeft: () => (
        <NavBarButton
          icon="Close"
          accessibilityLabel={i18nService.t('common.close')}
          onPress={withSingleTap(() => navigation.goBack())}
        />
      ),
      gestureEnabled: false,
    })),
    Screen,
  };
}
