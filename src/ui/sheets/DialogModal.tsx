import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { ModalWindow } from '@/ui/overlays/ModalWindow';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { useTapOutside } from '@/ui/touch/useTapOutside';

interface DialogModalProps {
  visible: boolean;
  /**
   * Called on a tap outside the card, on Android's back button and on Escape. Without it, only the card's own buttons
   * close the dialog.
   */
  onClose?: () => void;
  children: ReactNode;
}

const stay = () => {};
const takeTouch = () => true;

const Backdrop = styled.View.attrs({ onStartShouldSetResponder: takeTouch })`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${colors.transparentBlack};
`;

export const DialogCard = styled.View.attrs({ onStartShouldSetResponder: takeTouch })`
  width: 328px;
  max-width: 90%;
  max-height: 90%;
  padding: 16px;
  border-radius: ${Radius.m}px;
  background-color: ${colors.white};
  outline-style: solid;
  outline-width: 0;
`;

/** Fades a `DialogCard` in, in the middle of a dimmed screen. */
export function DialogModal({ visible, onClose = stay, children }: DialogModalProps) {
  const tapOutside = useTapOutside(visible, onClose);
  return (
    <ModalWindow visible={visible} animationType="fade" onRequestClose={onClose}>
      <Backdrop onResponderRelease={tapOutside}>{children}</Backdrop>
    </ModalWindow>
  );
}
