/*
 * Moves a banner through its whole passage with a single animated value that runs from 0 to 1.
 * Entry, rest and exit are ranges of one interpolation, so no separate timers have to be kept in
 * step. When the value arrives at 1, `onGone` lets the parent drop the banner. If the parent
 * passes another `banner` object before that, the running animation is stopped and a new one is
 * started on the same value.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { tabBarHeight } from '@/ui/navigation/stackOptions';
import { PlainText } from '@/ui/text/textVariants';
import { type Banner, bannerBox, bannerColors } from './bannerParts';

const DURATION_MS = 3000;

/** How far below its layout position the banner comes to rest. */
const REST = 50;

const gradient = ['#00964E', '#8BB43F'] as const;

const Strip = styled(LinearGradient)`
  height: 5px;
  border-top-left-radius: 4px;
  border-top-right-radius: 4px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 12px ${({ theme }) => theme.spacer}px;
`;

const Badge = styled(GradientIcon)`
  width: 20px;
  height: 20px;
  margin-right: 12px;
`;

const Words = styled(PlainText)`
  flex: 1;
`;

interface PassingBannerProps {
  banner: Banner;
  onGone: () => void;
}

/** Rises from below the window, stays for a moment and drops out again; the screen stays usable. */
export function PassingBanner({ banner, onGone }: PassingBannerProps) {
  const windowHeight = useWindowDimensions().height;
  const [progress] = useState(() => new Animated.Value(0));
  // The parent passes a new `onGone` at each render. Wrapped like this, it isn't a dependency of
  // the effect below, so a render for the same message doesn't restart the passage.
  const leave = useLatestHandler(onGone);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every message gets the whole time, counted from its own call
  useEffect(() => {
    // Starts from the value reached so far, as nothing sets it back to 0. A message that arrives
    // at 0.5 finds the banner at rest and has the full 3000 ms for the remaining half, without a
    // second entry.
    const passage = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      useNativeDriver: hasNativeDriver,
    });
    passage.start(({ finished }) => {
      // `stop` calls this too, with `finished` false. Without the check, a message that is being
      // replaced would report that it has gone.
      if (finished) leave();
    });
    return () => passage.stop();
  }, [banner, progress]);

  // The shift by the window's height keeps the banner out of sight at both ends. In a window 800
  // high, it moves from 800 to 20 by a progress of 0.1, passing 410 at 0.05, then settles at 50
  // from 0.2 to 0.8 and leaves the same way. These are shares of the progress, not of the time,
  // because the default easing of `Animated.timing` is slower at both ends.
  const translateY = progress.interpolate({
    inputRange: [0, 0.1, 0.2, 0.8, 0.9, 1],
    outputRange: [windowHeight, 20, REST, REST, 20, windowHeight],
  });

  // At the bottom, the layout position includes `REST` and the resting shift takes it away again,
  // so the banner comes to rest `tabBarHeight` above the lower edge. At the top, it rests 50 below
  // the upper edge.
  return (
    <Animated.View
      testID="MSS1"
      style={[
        bannerBox,
        banner.position === 'bottom' ? { bottom: tabBarHeight + REST } : { top: 0 },
        { backgroundColor: bannerColors[banner.type].background, transform: [{ translateY }] },
      ]}
    >
      <Strip colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
      <Row>
        <Badge iconName="Check" iconColor="white" iconSize={14} gradientColors={gradient} />
        <Words role="alert" lineHeight="small">
          {banner.text}
        </Words>
      </Row>
    </Animated.View>
  );
}
