import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { SIZE } from './Checkbox';

/** The box in a row that is pressable as a whole. Filled while it is checked. */
export const CheckboxHolder = styled.View<{ $fill?: string }>`
  align-items: center;
  justify-content: center;
  width: ${SIZE}px;
  height: ${SIZE}px;
  border: 2px solid ${({ $fill }) => $fill ?? colors.lightGrey};
  border-radius: 2px;
  background-color: ${({ $fill }) => $fill ?? colors.transparent};
`;

export const CheckIcon = styled(Icon).attrs({ name: 'Check', color: colors.white, size: 14 })``;
