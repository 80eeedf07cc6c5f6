import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { useScreenWidth } from '@/ui/theme/screenMetrics';
import { margins, paddings } from '@/ui/theme/spacing';

const ROW_HEIGHT = 36;
const DOT_SIZE = 6;

interface CarouselDotsProps {
  count: number;
  activeIndex: number;
  /** How far the carousel is scrolled. */
  offset: Animated.Value;
}

/**
 * In both directions, the dot of the old slide stays lit for the first half of a swipe. In the second half, the next
 * dot takes over.
 */
export function CarouselDots({ count, activeIndex, offset }: CarouselDotsProps) {
  // The picture is narrower than its page: the dots run a little ahead of a swipe, and are right when it has ended.
  const pictureWidth = useScreenWidth() - 2 * paddings.screen;
  const dots = Array.from({ length: count }, (_, dot) => dot);
  // The position of each slide, and the halfway point after it.
  const places = dots.flatMap((dot) => [dot, dot + 0.5]);
  const litAt = (place: number) => (place > activeIndex ? Math.floor(place) : Math.ceil(place));

  const follow = (dot: number, lit: number, unlit: number) =>
    offset.interpolate({
      inputRange: places.map((place) => place * pictureWidth),
      outputRange: places.map((place) => (litAt(place) === dot ? lit : unlit)),
      extrapolate: 'clamp',
    });

  return (
    <View style={styles.row}>
      {dots.map((dot) => (
        <Animated.View
          key={dot}
          style={[
            styles.dot,
            { opacity: follow(dot, 1, 0.675), transform: [{ scale: follow(dot, 1.25, 1) }] },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    marginHorizontal: margins.xSmall,
    backgroundColor: colors.white,
  },
});
