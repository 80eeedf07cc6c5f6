import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { PlainText } from '@/ui/text/textVariants';
import { useTapOutside } from '@/ui/touch/useTapOutside';
import { type Banner, bannerBox, bannerColors } from './bannerParts';
import { TopLayer } from './TopLayer';
import { usePresence } from './usePresence';

/** In a taller box, the close icon moves to the top: halfway down, it would float in the middle of nowhere. */
const TALL_BOX = 100;
const CLOSE_SIZE = 22;

interface WaitingBannerProps {
  banner: Banner;
  onGone: () => void;
}

/** Slides down from above the window and stays until the member closes it. */
export function WaitingBanner({ banner, onGone }: WaitingBannerProps) {
  const { t } = i18nService.useTranslation();
  const windowHeight = useWindowDimensions().height;
  const [closed, setClosed] = useState<Banner>();
  const [boxHeight, setBoxHeight] = useState(0);
  const { progress } = usePresence(closed !== banner, { durationMs: 300, onGone });

  const close = () => setClosed(banner);
  const tapOutside = useTapOutside(closed !== banner, close);
  const { background, border } = bannerColors[banner.type];

  return (
    <TopLayer testID="MSS1" onRequestClose={close}>
      {/* No Pressable: that would take the keyboard's focus before the close icon does. */}
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={tapOutside}
      />
      <Animated.View
        testID="MSS2"
        onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)}
        style={[
          styles.box,
          { backgroundColor: background, borderTopColor: border },
          {
            transform: [
              {
                translateY: progress.interpolate({
                  inputRange: [0, 1],
                  outputRange: [-windowHeight, 0],
                }),
              },
            ],
          },
        ]}
      >
        <PlainText
          {...unspokenTestProps('message-text')}
          role="alert"
          lineHeight="small"
          style={styles.text}
        >
          {banner.text}
        </PlainText>
        <IconButton
          accessibilityLabel={t('common.close')}
          style={[styles.close, boxHeight > TALL_BOX ? styles.closeAtTop : styles.closeInMiddle]}
          onPress={close}
        >
          <Icon name="Close" size={CLOSE_SIZE} />
        </IconButton>
      </Animated.View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  box: { ...bannerBox, top: 54, borderTopWidth: 5 },
  text: { paddingTop: 10, paddingRight: 55, paddingBottom: 15, paddingLeft: 20 },
  close: { position: 'absolute', right: 15 },
  closeAtTop: { top: 15 },
  closeInMiddle: { top: '50%', marginTop: -CLOSE_SIZE / 2 },
});
