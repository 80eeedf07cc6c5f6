import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type {
  createStackNavigator,
  StackNavigationOptions,
  StackNavigationProp,
} from '@react-navigation/stack';
import type { ComponentProps, ComponentType, FunctionComponent } from 'react';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { memoizedScreenOptions } from '@/ui/navigation/memoizedScreenOptions';
import type { ParametersOf, ScreenProps } from '@/ui/navigation/ScreenParameters';
import type { RouteName } from '@/ui/navigation/structuredScreens';

type Stack = ReturnType<typeof createStackNavigator<ParamListBase>>;
type KitSettings = Pick<ComponentProps<Stack['Screen']>, 'options' | 'initialParams' | 'layout'>;

/** The props that a stack passes to the screen of this name, and to its `options` function. */
type Inputs<Name extends RouteName> = ScreenProps<Name> & {
  route: Omit<RouteProp<ParamListBase>, 'params'>;
  navigation: StackNavigationProp<ParamListBase>;
};

interface Settings<Name extends RouteName> {
  options?: StackNavigationOptions | ((screen: Inputs<Name>) => StackNavigationOptions);
  initialParams?: Partial<ParametersOf<Name>>;
  /** Wraps the screen, and renders before the screen's content does. */
  layout?: KitSettings['layout'];
}

interface Route<Name extends RouteName> extends KitSettings {
  name: Name;
  component: ComponentType<object>;
}

/**
 * Creates one entry in a stack's list of screens. Compiles only if the screen and its options expect the parameters
 * that are declared for the name.
 */
export function route<Name extends RouteName, Export extends string>(
  name: Name,
  load: () => Promise<Record<Export, FunctionComponent<Inputs<NoInfer<Name>>>>>,
  component: Export,
  settings?: Settings<NoInfer<Name>>,
): Route<Name> {
  const { options, initialParams, layout } = (settings ?? {}) as KitSettings;
  const isSheet = typeof options === 'object' && options.presentation === 'transparentModal';
  return {
    name,
    component: lazyScreen(load, component, !isSheet),
    options: typeof options === 'function' ? memoizedScreenOptions(options) : options,
    initialParams,
    layout,
  };
}
