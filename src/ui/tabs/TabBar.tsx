/*
 * Connects a tab navigator's state to `PillTabBar`: the index chooses the pill's place, and a
 * press navigates to the tab's route. The bar holds no state, so the pill moves only when the
 * navigator passes a new index.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { PillTabBar } from './PillTabBar';

const { history, returns } = structuredScreens.main.reusable.orderHistory.tabs;

const Bar = styled.View`
  margin-top: 10px;
  background-color: ${colors.white};
`;

export interface TabBarProps {
  /**
   * An index into the navigator's routes. They must come in the order of the tabs below, history
   * and then returns, or the pill marks the wrong tab.
   */
  state: { index: number };
  navigation: { navigate: (name: string) => void };
}

/** The two tabs of the order history. */
export function TabBar({ state, navigation }: TabBarProps) {
  const { t } = i18nService.useTranslation();
  // The route name, not the translated title, goes into the test ID, which therefore stays the
  // same in every language.
  const tab = (route: string, title: string) => ({
    title,
    testID: `${route.toLowerCase()}${testIDs.tabTitle}`,
    onPress: () => navigation.navigate(route),
  });
  return (
    <Bar>
      <PillTabBar
        selected={state.index}
        tabs={[
          tab(history, t('orderHistory.orderHistoryTab')),
          tab(returns, t('returnHistory.returnTab')),
        ]}
      />
    </Bar>
  );
}
