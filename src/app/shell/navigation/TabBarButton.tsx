/*
 * Draws the pressable area of one tab and reports each press to analytics before it passes the
 * press on to the tab navigator. Icon and label come in as `children`; the texts for accessibility
 * and tracking are looked up by route name.
 */
import { NavigationContext } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useContext } from 'react';
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { testIDs } from '@/ui/testIDs/testIDs';
import { testProps } from '@/ui/testIDs/testProps';
import { tabOf } from './tabs';

const ButtonWrapper = styled.Pressable`
  flex: 1;
  align-items: center;
  padding-top: 2px;
`;

interface TabBarButtonProps
  extends Pick<ComponentProps<typeof ButtonWrapper>, 'onPress' | 'children'> {
  routeName: string;
  isSelected: boolean;
}

export function TabBarButton({ routeName, isSelected, onPress, children }: TabBarButtonProps) {
  // Read from the context because the `useNavigation` hook throws where there is no navigator,
  // while this gives undefined and the button still works.
  const navigation = useContext(NavigationContext);
  const { t } = i18nService.useTranslation();
  const { accessibilityLabel, location } = tabOf(routeName);

  const press: typeof onPress = (event) => {
    // Has to be read before `onPress` switches the tab: the state still points to the tab that the
    // member leaves, which is reported as `screen_name`. The pressed tab is the `target_location`.
    const tabs = navigation?.getState();
    tealium.trackEvent(
      'navigation_click',
      withMembership({
        screen_name: tabOf(tabs?.routes[tabs.index]?.name).location,
        target_location: location,
        navigation_text: location,
        navigation_click_type: 'bottom_navigation',
      }),
    );
    onPress?.(event);
  };

  return (
    <ButtonWrapper
      role="button"
      aria-current={isSelected ? 'page' : undefined}
      // For phones, which don't support `aria-current`. React Native Web ignores this property.
      accessibilityState={{ selected: isSelected }}
      accessibilityLabel={t(accessibilityLabel)}
      {...testProps(testIDs.tabBarButtons[routeName])}
      onPress={press}
    >
      {children}
    </ButtonWrapper>
  );
}
