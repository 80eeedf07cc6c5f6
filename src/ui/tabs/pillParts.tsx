/*
 * Styled pieces for tab bars: the grey track, the row that holds the buttons and the white pill,
 * plus a thin gradient line that marks the current tab by its left margin.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';
import { screenWidth, tabHeight } from '@/ui/theme/screenMetrics';
import { Radius } from '@/ui/theme/shape';

/** `PillTabBar` sets its width. */
export const TabBarWrapper = styled.View`
  align-self: center;
  height: ${tabHeight}px;
  margin: 20px 0 9px;
  border-radius: ${Radius.xl}px;
  background-color: ${colors.lightGray2};
`;

export const ButtonsHolder = styled.View`
  flex: 1;
  flex-direction: row;
`;

/**
 * It is 8 lower than the track, which leaves 4 above and below when its parent centres it.
 */
export const Pill = styled.View`
  justify-content: center;
  height: ${tabHeight - 8}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${Radius.xl}px;
  background-color: ${colors.white};
`;

interface CurrentTabIndicatorProps extends Pick<LinearGradientProps, 'colors'> {
  tabsAmount: number;
  /** Counted from 1. */
  currentTab: number;
}

/**
 * On a screen 390 wide with three tabs, the line is 130 wide, and tab 2 puts it 130 from the left.
 * Counting from 0 would push the first tab's line off the screen.
 */
export function CurrentTabIndicator({ tabsAmount, currentTab, colors }: CurrentTabIndicatorProps) {
  const width = screenWidth / tabsAmount;
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 1 }}
      style={{ width, height: 2, marginLeft: (currentTab - 1) * width }}
    />
  );
}
