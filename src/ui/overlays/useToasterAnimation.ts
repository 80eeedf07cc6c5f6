import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { usePresence } from './usePresence';

export interface PopUpNotification {
  /** Each change to true starts one showing; a change to false has no effect. */
  isShow: boolean;
  title: string;
  isUndo?: boolean;
  onUndoPress?: () => void;
  onClosePress?: () => void;
}

export interface ToasterTimes {
  /** From the start of the slide-in to the start of the slide-out, in milliseconds. */
  durationTime: number;
  /** The duration of each slide, in milliseconds. */
  appearanceTime: number;
}

export function useToasterAnimation({
  notification: { isShow },
  durationTime,
  appearanceTime,
}: ToasterTimes & { notification: Pick<PopUpNotification, 'isShow'> }) {
  const [isOpen, setIsOpen] = useState(isShow);
  const stay = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { progress, isPresent } = usePresence(isOpen, { durationMs: appearanceTime });

  const hidePopUp = useCallback(() => setIsOpen(false), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new times apply from the next showing on
  useEffect(() => {
    if (!isShow) return;
    setIsOpen(true);
    clearTimeout(stay.current);
    stay.current = setTimeout(hidePopUp, durationTime);
  }, [isShow]);

  useEffect(() => () => clearTimeout(stay.current), []);

  const liftedBy = Animated.multiply(Animated.subtract(progress, 1), statusBarHeight * 2);
  return {
    style: { opacity: progress, transform: [{ translateY: liftedBy }] },
    isPresent,
    hidePopUp,
  };
}
