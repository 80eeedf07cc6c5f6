import type { ViewStyle } from 'react-native';
import type { MessagePosition, MessageType } from '@/core/overlays/Message';
import { shadows } from '@/ui/theme/shadows';
import { borderRadius } from '@/ui/theme/shape';
import { paddings } from '@/ui/theme/spacing';

/** The message of one call of `Message`. Each call creates a new object, even if the text is the same. */
export interface Banner {
  text: string;
  type: MessageType;
  animated?: boolean;
  position?: MessagePosition;
}

export const bannerColors: Record<MessageType, { background: string; border: string }> = {
  red: { background: '#FFF0F5', border: '#B40A1B' },
  green: { background: '#F0F6F4', border: '#008736' },
};

export const bannerBox: ViewStyle = {
  position: 'absolute',
  left: paddings.screen,
  right: paddings.screen,
  borderRadius: borderRadius.normal,
  ...shadows.subtle,
};
