import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow } from '@/ui/overlays/ModalWindow';
import { AboveKeyboard } from '@/ui/screen/AboveKeyboard';
import { VisibleArea } from '@/ui/screen/VisibleArea';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { useTapOutside } from '@/ui/touch/useTapOutside';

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
  const tapOutside = useTapOutside(visible, onBackdropPress);
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={onRequestClose}>
      {isDimmed && <View style={[StyleSheet.absoluteFill, styles.dim]} />}
      <VisibleArea>
        <AboveKeyboard style={styles.whole}>
          <View
            testID="sheet-backdrop"
            style={styles.backdrop}
            // No button: in a browser it would take the focus first, and Enter would close the sheet.
            onStartShouldSetResponder={() => true}
            onResponderRelease={tapOutside}
          />
          {children}
        </AboveKeyboard>
      </VisibleArea>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Keeps a tall sheet below the status bar.
  backdrop: { flex: 1, minHeight: statusBarHeight },
  dim: { backgroundColor: colors.transparentBlack },
});
