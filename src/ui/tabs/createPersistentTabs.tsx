import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ComponentType, PropsWithChildren } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSlide } from '@/platform/slide/useSlide';
import { colors } from '@/ui/theme/colors';
import { useScreenWidth } from '@/ui/theme/screenMetrics';
import type { TabBarProps } from './TabBar';

type PersistentTabsProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  object,
  Record<never, never>,
  NavigationProp<ParamListBase>
> & { tabBar: ComponentType<TabBarProps> };

/**
 * Hides a page once it has slid away. Otherwise a browser's Tab key would move the focus into it.
 * Phones ignore these properties.
 */
const invisible = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '500ms',
} as ViewStyle;

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: colors.white },
  pages: { flex: 1, overflow: 'hidden' },
});

/** `place` is 0 for the open page, and negative for pages to its left. */
function Page({ place, children }: PropsWithChildren<{ place: number }>) {
  const slide = useSlide(place * useScreenWidth());
  return (
    <Animated.View aria-hidden={place !== 0} style={[StyleSheet.absoluteFill, slide]}>
      <View style={[StyleSheet.absoluteFill, place !== 0 && invisible]}>{children}</View>
    </Animated.View>
  );
}

function PersistentTabs({ tabBar: TabBar, ...options }: PersistentTabsProps) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder(
    TabRouter,
    options,
  );

  return (
    <NavigationContent>
      <View style={styles.whole}>
        <TabBar state={state} navigation={navigation} />
        <View style={styles.pages}>
          {state.routes.map(({ key }, index) => (
            <Page key={key} place={index - state.index}>
              {descriptors[key]?.render()}
            </Page>
          ))}
        </View>
      </View>
    </NavigationContent>
  );
}

/**
 * Top tabs whose screens are all mounted at once and stay mounted. In a browser, React Navigation's own top tabs
 * unmount the other tabs whenever a screen covers them: a list loses its scroll position and loads again.
 */
export function createPersistentTabs(): {
  Navigator: typeof PersistentTabs;
  Screen: ComponentType<{ name: string; component: ComponentType }>;
} {
  return createNavigatorFactory(PersistentTabs)();
}
