/*
 * Draws a row of equally wide tabs with a pill behind them. The bar keeps no selection of its own:
 * a press calls the tab's `onPress`, and the pill moves once the parent passes a new `selected`.
 */
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useSlide } from '@/platform/slide/useSlide';
import { tabHeight, useScreenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';
import { ButtonsHolder, Pill, TabBarWrapper } from './pillParts';
import { Tab, type TabConfig } from './Tab';

const tabConfig: TabConfig = {
  activeTextColor: 'black',
  inactiveTextColor: 'blackDisabled',
  touchableType: 'white',
};

/**
 * Being absolute, it takes no room in the row, so the first tab also starts at the left edge. The
 * tabs are rendered after it and so lie over the pill.
 */
const PillCarrier = styled(Animated.View)`
  position: absolute;
  align-items: center;
  justify-content: center;
  height: ${tabHeight}px;
`;

interface PillTab {
  /**
   * Also the React key, so two tabs of one bar can't share a title.
   */
  title: string;
  /** Defaults to the title. */
  testID?: string;
  onPress: () => void;
}

interface PillTabBarProps {
  tabs: readonly PillTab[];
  /** Counted from 0. */
  selected: number;
  style?: StyleProp<ViewStyle>;
}

/** Tabs over a white pill that slides to the selected one. On mount, it starts from the left end. */
export function PillTabBar({ tabs, selected, style }: PillTabBarProps) {
  // If 360 remain between the paddings, two tabs get 180 each. The pill is then 172 wide, centred
  // in its carrier with 4 free on either side, and its offsets are 0 and 180.
  const width = useScreenWidth() - 2 * paddings.screen;
  const share = width / tabs.length;
  const slide = useSlide(selected * share, 0);

  return (
    <TabBarWrapper style={[{ width }, style]}>
      <ButtonsHolder>
        <PillCarrier style={[{ width: share }, slide]}>
          <Pill style={{ width: share - 8 }} />
        </PillCarrier>
        {tabs.map(({ title, testID, onPress }, index) => (
          <Tab
            key={title}
            title={title}
            number={index + 1}
            count={tabs.length}
            width={share}
            config={tabConfig}
            active={selected === index}
            testID={testID}
            onPress={onPress}
          />
        ))}
      </ButtonsHolder>
    </TabBarWrapper>
  );
}
