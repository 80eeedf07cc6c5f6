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

/** The navigator's props that the defaults depend on, with `screenOptions` resolved for one route. */
interface ResolvedInputs {
  initialRouteName?: string;
  screenOptions?: StackNavigationOptions;
}

const TITLE_MARGIN = 32;

/** Resolves a navigator's `screenOptions` for one of its screens. */
export function extractScreenOptions(
  { screenOptions = {} }: Pick<NavigatorInputs, 'screenOptions'>,
  screen: Screen,
): StackNavigationOptions {
  return typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions;
}

/** The look of the app's stacks. The title gets a left margin where one of the app's own buttons precedes it. */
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
    // In browsers, React Navigation animates no transition unless this is set.
    animation: 'default',
    ...TransitionPresets.SlideFromRightIOS,
    cardStyle: { backgroundColor: colors.opal },
  };
}

/** Wraps a navigator: `optionsOf` works out the options of each screen from the navigator's props. */
function withScreenOptions(
  Navigator: ComponentType<NavigatorInputs>,
  optionsOf: (inputs: ResolvedInputs, screen: Screen) => StackNavigationOptions,
) {
  return function StyledNavigator(inputs: NavigatorInputs) {
    // Subscribes to language changes: header titles are translated on render.
    i18nService.useTranslation();
    const screenOptions: OptionsFactory = memoizedScreenOptions((screen) =>
      optionsOf({ ...inputs, screenOptions: extractScreenOptions(inputs, screen) }, screen),
    );
    return <Navigator {...inputs} screenOptions={screenOptions} />;
  };
}

/** Creates a stack with the app's look. The stack's own options override it, and each screen's override both. */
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
      // Set the defaults here too: the inner stack would give the title a left margin because of the close button.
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
