import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Sheet } from '@/ui/sheets/Sheet';
import { colors } from '@/ui/theme/colors';
import { itemHeight } from './wheelOptions';

/** The sheet of a wheel dialog. */
export const ModalView = styled(Sheet)`
  height: 280px;
  padding: 12px;
`;

export const PickerWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin-top: 40px;
`;

const Wheels = styled.View`
  flex-direction: row;
`;

/** Lies behind the middle rows of all wheels. */
const Band = styled.View`
  position: absolute;
  top: ${itemHeight * 2}px;
  left: -5%;
  width: 110%;
  height: ${itemHeight}px;
  border-radius: 10px;
  background-color: ${colors.light20};
`;

/** Wheels side by side, with the band that marks what is chosen. */
export const WheelRow = ({ children }: { children: ReactNode }) => (
  <Wheels>
    <Band />
    {children}
  </Wheels>
);
