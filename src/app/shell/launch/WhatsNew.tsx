import styled from 'styled-components/native';
import { KeyboardBarrier } from '@/platform/keyboardBarrier/KeyboardBarrier';
import { InfoPopup } from './InfoPopup';

const Backdrop = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: rgba(0, 0, 0, 0.5);
`;

/** The release notes, once on each version. */
export function WhatsNew() {
  return (
    <Backdrop accessibilityViewIsModal>
      <KeyboardBarrier />
      <InfoPopup />
    </Backdrop>
  );
}
