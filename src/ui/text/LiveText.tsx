import { useEffect, useRef } from 'react';
import { isIos } from '@/core/configuration/operatingSystem';
import { announcements } from '@/platform/announcements/announcements';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';
import { Text, type TextProps } from './Text';

interface LiveTextProps extends TextProps {
  children: string | number;
}

/** A text that a press on something else changes. Screen readers speak the change; on iOS it has to be announced. */
export function LiveText({ children, ...rest }: LiveTextProps) {
  const isSeen = useIsScreenFocused();
  const words = String(children);
  const lastWords = useRef(words);

  useEffect(() => {
    if (words === lastWords.current) return;
    lastWords.current = words;
    if (isSeen && isIos()) announcements.announceAlert(words);
  }, [words, isSeen]);

  return (
    <Text accessibilityLiveRegion="polite" {...rest}>
      {words}
    </Text>
  );
}
