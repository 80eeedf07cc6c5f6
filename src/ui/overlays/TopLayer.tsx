import { Modal } from 'react-native';
import { KeyboardBarrier } from '@/platform/keyboardBarrier/KeyboardBarrier';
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
      <KeyboardBarrier />
      {children}
    </Modal>
  );
}
