import { type ReactNode, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';
import { IsWindowOpenContext } from '@/ui/navigation/useWhileOpen';
import { useModalQueue } from './useModalQueue';

interface ModalWindowProps
  extends Pick<ModalProps, 'animationType' | 'statusBarTranslucent' | 'onRequestClose'> {
  visible: boolean;
  children: ReactNode;
}

/**
 * A transparent modal window over the whole app. It is mounted from its opening until it has slid away: most of a
 * screen's windows never open, and in a browser the one that was mounted last lies on top.
 */
export function ModalWindow({
  visible: isAskedFor,
  onRequestClose,
  children,
  ...rest
}: ModalWindowProps) {
  // Close the window when its screen loses the focus: it would hide a screen that a deep link has opened meanwhile.
  const visible = useIsScreenFocused() && isAskedFor;
  const [isPresent, setIsPresent] = useState(visible);
  if (visible && !isPresent) setIsPresent(true);
  const { isOpen, onGone } = useModalQueue(visible);
  const takesPresses = useLatestHandler(() => visible);

  const dismiss = () => {
    setIsPresent(false);
    onGone();
  };

  if (!isPresent) return null;
  return (
    <Modal
      {...rest}
      transparent
      visible={isOpen}
      onRequestClose={visible ? onRequestClose : undefined}
      onDismiss={dismiss}
    >
      <FocusTrap />
      <IsWindowOpenContext value={takesPresses}>{children}</IsWindowOpenContext>
    </Modal>
  );
}
