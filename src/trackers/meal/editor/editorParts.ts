import styled from 'styled-components/native';
import { type ColorName, colors } from '@/ui/theme/colors';

export interface ChipLook {
  $border: ColorName;
  $background: ColorName;
}

export const plainChip: ChipLook = { $border: 'light20', $background: 'white' };
export const greenChip: ChipLook = { $border: 'seaGreen2', $background: 'powderGreen' };

export const Chip = styled.Pressable.attrs({ role: 'checkbox' })<ChipLook>`
  justify-content: center;
  max-width: 100%;
  min-height: 40px;
  padding: 4px 12px;
  border: 1px solid ${({ $border }) => colors[$border]};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $background }) => colors[$background]};
`;

export const Chips = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 8px;
  margin: 8px 16px 0;
`;

export const ValueRows = styled.View`
  row-gap: 8px;
  margin: 8px 16px 0;
`;

/** A row with a title on the left and the controls for its value on the right. */
export const ControlsRow = styled.View<{ $isMarked?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: 44px;
  padding-left: 10px;
  border: 1px solid ${({ $isMarked }) => ($isMarked ? colors.darkBlue : colors.white)};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $isMarked }) => ($isMarked ? colors.selago : colors.white)};
`;

export const Controls = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 4px;
`;
