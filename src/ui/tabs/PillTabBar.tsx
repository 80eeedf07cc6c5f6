import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { screenWidth, tabHeight } from '@/ui/theme/screenMetrics';
import { ButtonsHolder, Pill, pillTravel, TabBarWrapper } from './pillParts';
import { Tab, type TabConfig } from './Tab';

const SLIDE_MS = 300;

const tabConfig: TabConfig = {
  activeTextColor: 'black',
  inactiveTextColor: 'blackDisabled',
  touchableType: 'white',
};

const PillCarrier = styled(Animated.View)`
  position: absolute;
  align-items: center;
  justify-content: center;
  width: ${pillTravel}px;
  height: ${tabHeight}px;
`;

interface PillTab {
  title: string;
  testID: string;
  onPress: () => void;
}

interface PillTabBarProps {
  tabs: readonly [PillTab, PillTab];
  /** 0 or 1 */
  selected: number;
}

/** Two tabs over a white pill that slides to the selected one. */
export function PillTabBar({ tabs, selected }: PillTabBarProps) {
  const offset = selected * pillTravel;
  const [translateX] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    Animated.timing(translateX, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver: true,
    }).start();
  }, [offset, translateX]);

  return (
    <TabBarWrapper>
      <ButtonsHolder>
        <PillCarrier style={{ transform: [{ translateX }] }}>
          <Pill />
        </PillCarrier>
        {tabs.map(({ title, testID, onPress }, index) => (
          <Tab
            key={testID}
            title={title}
            number={index + 1}
            width={screenWidth / 2}
            config={tabConfig}
            active={selected === index}
            accessibilityRole="button"
            testID={testID}
            onPress={onPress}
          />
        ))}
      </ButtonsHolder>
    </TabBarWrapper>
  );
}
