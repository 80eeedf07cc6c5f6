import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { useLoop } from '@/platform/loop/useLoop';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { colors } from '@/ui/theme/colors';
import { screenWidth } from '@/ui/theme/screenMetrics';

/** How far the surface swings: about a phone's width, with one value for narrow phones and one for wider ones. */
const SWING = screenWidth < 400 ? 350 : 400;
const swing = [
  { from: 0, to: SWING, ms: 2500, easing: 'ease-in' },
  { from: SWING, to: 0, ms: 2500, easing: 'ease-out' },
] as const;
/** The wave's length from crest to crest, and its height from crest to trough, in the units of the SVG. */
const PERIOD = 280;
const HEIGHT = 20;
const POINTS_PER_UNIT = (1.2 * SWING) / PERIOD;
const FALL_AND_RISE = `c 50 0 70 ${HEIGHT} 140 ${HEIGHT} s 90 -${HEIGHT} 140 -${HEIGHT}`;

const WaveMask = styled.View<{ $size: number; $color: string }>`
  justify-content: center;
  height: ${({ $size }) => $size}px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $color }) => $color};
`;

interface WaterProps {
  color: string;
  /** In points, below the troughs. */
  depth: number;
}

/**
 * Wide enough to cover the window at both ends of its swing. Only the surface is an SVG, to save memory: phones keep an
 * SVG as a bitmap of its full size.
 */
function Water({ color, depth }: WaterProps) {
  const periods = Math.ceil((useWindowDimensions().width + SWING) / POINTS_PER_UNIT / PERIOD);
  const width = periods * PERIOD;
  // One unit higher than the wave, to overlap with the plain view below it: otherwise a seam could show.
  const height = HEIGHT + 1;
  return (
    <>
      <Svg
        width={width * POINTS_PER_UNIT}
        height={height * POINTS_PER_UNIT}
        viewBox={`0 0 ${width} ${height}`}
        // Phones draw the SVG in whole points. Scaled in proportion to its height, it would leave a gap at both ends.
        preserveAspectRatio="none"
      >
        <Path d={`M 0 0 ${FALL_AND_RISE.repeat(periods)} V ${height} H 0 Z`} fill={color} />
      </Svg>
      <View style={{ height: depth, marginTop: -1, backgroundColor: color }} />
    </>
  );
}

interface WaveProps {
  backgroundColor?: string;
  waveColor: string;
  /** The panel's height. */
  size: number;
  /** From 0 to 1. */
  fill: number;
  children: ReactNode;
}

/** A panel in which water rises behind the content. It rests while nobody can see it. */
export function Wave({
  backgroundColor = colors.white,
  waveColor,
  size,
  fill,
  children,
}: WaveProps) {
  const [level] = useState(() => new Animated.Value(1));
  // Don't animate for test automation: it waits until nothing on the screen moves.
  const isStill = isSwitchOn('USE_QA_ACCESSIBILITY_IDS');
  const isSwinging = useIsFocused() && fill > 0 && !isStill;
  const surface = useLoop(swing, isSwinging);

  useEffect(() => {
    if (isStill) return;
    const rise = Animated.spring(level, {
      toValue: fill,
      tension: 20,
      useNativeDriver: hasNativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [level, fill, isStill]);

  const fullRise = size / 1.45;
  const translateY = level.interpolate({ inputRange: [0, 1], outputRange: [size / 2, -fullRise] });

  return (
    <WaveMask $size={size} $color={backgroundColor}>
      <Animated.View
        aria-hidden
        style={{
          position: 'absolute',
          // At the full level even the troughs have left the panel.
          top: fullRise - HEIGHT * POINTS_PER_UNIT,
          left: -SWING,
          opacity: fill === 0 ? 0 : 1,
          transform: [{ translateY }],
        }}
      >
        {/* Twice as deep as the panel, because the spring overshoots. */}
        <Animated.View {...surface}>
          <Water color={waveColor} depth={size * 2} />
        </Animated.View>
      </Animated.View>
      {children}
    </WaveMask>
  );
}
