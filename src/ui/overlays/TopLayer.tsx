import { Modal } from 'react-native';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import type { TopLayerProps } from './topLayerProps';

const ignore = () => {};

/** A transparent layer over the whole window and over every modal window that is already open. */
export function TopLayer({ testID, onRequestClose = ignore, children }: TopLayerProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      testID={testID}
      onRequestClose={onRequestClose}
    >
      <FocusTrap />
      {children}
    </Modal>
  );
}
