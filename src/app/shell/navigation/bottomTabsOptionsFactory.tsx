/*
 * Makes the options of one tab from its route name, which the icon, label and button use to look
 * up what they show.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { TabBarButton } from './TabBarButton';
import { TabBarLabel } from './TabBarLabel';
import { tabOf } from './tabs';

const ICON_SIZE = 23;

export function bottomTabsOptionsFactory(
  { name }: { name: string },
  /** Undefined for React Navigation's default height. */
  barHeight?: number,
): BottomTabNavigationOptions {
  // Without `barHeight`, the style array ends in `false`, which React Native skips. A height of 0
  // would still apply.
  return {
    // `color` is one of the two tint colors below, chosen by the navigator. The label ignores them
    // and picks its color from `focused`.
    tabBarIcon: ({ color }) => <Icon name={tabOf(name).icon} color={color} size={ICON_SIZE} />,
    tabBarLabel: ({ focused }) => <TabBarLabel focused={focused} routeName={name} />,
    tabBarButton: ({ onPress, children, 'aria-selected': isSelected = false }) => (
      <TabBarButton routeName={name} isSelected={isSelected} onPress={onPress}>
        {children}
      </TabBarButton>
    ),
    tabBarAllowFontScaling: false,
    tabBarActiveTintColor: colors.blueDenim,
    tabBarInactiveTintColor: colors.charcoal,
    headerShown: false,
    tabBarStyle: [shadows.getShadow(-8, 24), barHeight !== undefined && { height: barHeight }],
  };
}
