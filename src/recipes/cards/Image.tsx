import { memo, type ReactNode, useState } from 'react';
import {
  Animated,
  Image as NativeImage,
  type ImageProps as NativeImageProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { unmasked } from '@/core/telemetry/unmasked';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { colors } from '@/ui/theme/colors';
import { Shimmer } from './Shimmer';

const FADE_MS = 150;

interface ImageProps extends Omit<NativeImageProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** The children appear with the picture, not before it. */
  renderChildrenAfterLoad?: boolean;
  /** Rendered on top of the picture. */
  children?: ReactNode;
}

/** A picture from the recipe back end, which shimmers until it is there. Its style gives it its size. */
export const Image = memo(function Image({
  style,
  renderChildrenAfterLoad = false,
  children,
  testID,
  onLoadEnd,
  ...rest
}: ImageProps) {
  const [loading, setLoading] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));

  // Pass the same function at each render: a browser loads the picture again whenever its handler changes.
  const reveal = useLatestHandler(() => {
    onLoadEnd?.();
    Animated.timing(opacity, {
      toValue: 0,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start(() => setLoading(false));
  });

  const afterLoad = renderChildrenAfterLoad && { opacity: Animated.subtract(1, opacity) };
  return (
    <View testID={testID} style={[styles.frame, style]}>
      <NativeImage
        {...unmasked}
        accessibilityIgnoresInvertColors
        // Android would keep a picture in memory at its full size, however small it is drawn.
        resizeMethod="resize"
        {...rest}
        testID="I0"
        style={styles.picture}
        // Don't use `onLoadEnd`: Android doesn't call it after a failure.
        onLoad={reveal}
        onError={reveal}
      />
      {loading && <Shimmer opacity={opacity} />}
      {children !== undefined && (
        <Animated.View style={[StyleSheet.absoluteFill, afterLoad]}>{children}</Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: colors.lightGray2 },
  picture: { width: '100%', height: '100%' },
});
