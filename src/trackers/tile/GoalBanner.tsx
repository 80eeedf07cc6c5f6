import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { announcements } from '@/platform/announcements/announcements';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { type ColorName, colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import type { GoalBannerState } from './useGoalBanner';

const CompleteText = styled(Text)`
  text-align: center;
`;

interface GoalBannerProps {
  banner: GoalBannerState;
  testId: string;
  color?: ColorName;
  /** Sets the height, and whatever else differs from a strip across the top of the parent. */
  style: StyleProp<ViewStyle>;
  children: string;
}

/** Congratulates on the day's goal. Not rendered at rest: while invisible, it would be read out and block presses. */
export function GoalBanner({ banner, testId, color = 'teal', style, children }: GoalBannerProps) {
  const { isPlaying } = banner;
  useEffect(() => {
    if (isPlaying) announcements.announceAlert(children);
  }, [isPlaying, children]);

  if (!isPlaying) return null;
  const motion = { opacity: banner.opacity, transform: [{ translateY: banner.offset }] };
  return (
    <Animated.View role="alert" style={[styles.strip, style, motion]}>
      <CompleteText color={color} {...accessibilityProps(testId)}>
        {children}
      </CompleteText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: paddings.screen,
    backgroundColor: colors.opal,
  },
});
