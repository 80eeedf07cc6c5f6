import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIos } from '@/core/configuration/operatingSystem';
import { KeyboardBarrier } from '@/platform/keyboardBarrier/KeyboardBarrier';
import { useModalPresence } from '@/ui/overlays/useModalPresence';
import { VisibleArea } from '@/ui/screen/VisibleArea';
import { colors } from '@/ui/theme/colors';

interface SheetModalProps {
  visible: boolean;
  /** A tap above the sheet. */
  onBackdropPress: () => void;
  /** Android's back button, or Escape. */
  onRequestClose: () => void;
  /** Darkens the screen behind. */
  isDimmed?: boolean;
  children: ReactNode;
}

/** Slides a sheet in from the bottom, over a screen that stays in sight, and keeps it above the keyboard. */
export function SheetModal({
  visible,
  onBackdropPress,
  onRequestClose,
  isDimmed = false,
  children,
}: SheetModalProps) {
  const { isPresent, onDismiss } = useModalPresence(visible);
  if (!isPresent) return null;
  return (
    <Modal
      transparent
      animationType="slide"
      visible={visible}
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
    >
      <KeyboardBarrier />
      {isDimmed && <View style={[StyleSheet.absoluteFill, styles.dim]} />}
      {/* On Android the sheet ends above the phone's bar, beneath which the screen would show. */}
      <SafeAreaView edges={['bottom']} style={styles.foot} />
      <VisibleArea>
        <KeyboardAvoidingView behavior={isIos() ? 'padding' : undefined} style={styles.area}>
          <View
            testID="sheet-backdrop"
            style={styles.whole}
            // No button: in a browser it would take the focus first, and Enter would close the sheet.
            onStartShouldSetResponder={() => true}
            onResponderRelease={onBackdropPress}
          />
          {children}
        </KeyboardAvoidingView>
      </VisibleArea>
    </Modal>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // The sheet's shadow would lie on its foot.
  area: { flex: 1, overflow: 'hidden' },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: colors.white,
  },
  dim: { backgroundColor: colors.transparentBlack },
});
