import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { announcements } from '@/platform/announcements/announcements';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { AlertIcon, AlertText, AlertWrapper } from './dialogParts';

interface WarningLineProps {
  /** Test identifier of the text. */
  textId?: string;
  /** Should match the surrounding text. */
  size?: 'xSmall' | 'small';
  style?: StyleProp<ViewStyle>;
  children: string;
}

/** Shows, and announces to screen readers, why the member's entry isn't accepted. */
export function WarningLine({ textId, size, style, children }: WarningLineProps) {
  useEffect(() => announcements.announceAlert(children), [children]);
  return (
    <AlertWrapper role="alert" style={style}>
      <AlertIcon />
      <AlertText size={size} lineHeight={size} {...accessibilityProps(textId)}>
        {children}
      </AlertText>
    </AlertWrapper>
  );
}
