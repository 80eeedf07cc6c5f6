import { useRef } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { screenWidth, tabHeight } from '@/ui/theme/screenMetrics';
import { ButtonsHolder, Pill, pillTravel, TabBarWrapper } from './pillParts';
import { Tab, type TabConfig } from './Tab';

const SLIDE_MS = 300;

const tabConfig: TabConfig = {
  activeTextColor: 'black',
  inactiveTextColor: 'blackDisabled',
  touchableType: 'white',
};

const { history, returns } = structuredScreens.main.reusable.orderHistory.tabs;

const Bar = styled.View`
  margin-top: 10px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const PillCarrier = styled(Animated.View)`
  position: absolute;
  align-items: center;
  justify-content: center;
  width: ${pillTravel}px;
  height: ${tabHeight}px;
`;

interface TabBarProps {
  state: { index: number };
  navigation: { navigate: (name: string) => void };
}

/** The two tabs of the order history over a white pill that slides to the one pressed. */
export function TabBar({ state, navigation }: TabBarProps) {
  const { t } = i18nService.useTranslation();
  const translateX = useRef(new Animated.Value(0)).current;

  const tabs = [
    { route: history, title: t('orderHistory.orderHistoryTab'), offset: 0 },
    { route: returns, title: t('returnHistory.returnTab'), offset: pillTravel },
  ];

  return (
    <Bar>
      <TabBarWrapper>
        <ButtonsHolder>
          <PillCarrier style={{ transform: [{ translateX }] }}>
            <Pill />
          </PillCarrier>
          {tabs.map(({ route, title, offset }, index) => (
            <Tab
              key={route}
              title={title}
              number={index + 1}
              width={screenWidth / 2}
              config={tabConfig}
              active={state.index === index}
              accessibilityRole="button"
              testID={`${route.toLowerCase()}${testIDs.tabTitle}`}
              onPress={() => {
                navigation.navigate(route);
                Animated.timing(translateX, {
                  toValue: offset,
                  duration: SLIDE_MS,
                  useNativeDriver: true,
                }).start();
              }}
            />
          ))}
        </ButtonsHolder>
      </TabBarWrapper>
    </Bar>
  );
}
