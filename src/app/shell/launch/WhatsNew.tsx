import styled from 'styled-components/native';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import { InfoPopup } from './InfoPopup';

const Backdrop = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: rgba(0, 0, 0, 0.5);
`;

/** The release notes, which open once for each version. */
export function WhatsNew() {
  return (
    <Backdrop accessibilityViewIsModal>
      <FocusTrap />
      <InfoPopup />
    </Backdrop>
  );
}
