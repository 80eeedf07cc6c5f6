import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton, type FadingButtonProps } from '@/ui/touch/FadingButton';

const DISABLED_BLUE = 'rgba(29,91,191,0.32)';

interface StepButtonProps extends Omit<FadingButtonProps, 'children'> {
  title: string;
}

const Frame = styled(FadingButton)`
  min-height: ${Spacing.Eleven}px;
  justify-content: center;
  padding: ${Spacing.Two}px ${Spacing.Six}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const Filled = styled(Frame)`
  align-self: flex-end;
  min-width: 200px;
  max-width: 100%;
  background-color: ${({ theme, disabled }) => (disabled ? DISABLED_BLUE : theme.colors.primaryBlue)};
`;

const Outlined = styled(Frame)`
  border: 1px solid ${({ theme }) => theme.colors.disabledOpal};
`;

const Title = styled(Text.Button)`
  text-align: center;
`;

/** The main action of a step, at its right edge. */
export function BlueButton({ title, ...rest }: StepButtonProps) {
  return (
    <Filled {...rest}>
      <Title color="white">{title}</Title>
    </Filled>
  );
}

/** One of several answers, as wide as the step. */
export function RegularButton({ title, ...rest }: StepButtonProps) {
  return (
    <Outlined {...rest}>
      <Title color="darkGray">{title}</Title>
    </Outlined>
  );
}

/** Closes the sheet; stands below the text of a last step, at its right edge. */
export const SmallButton = styled(RegularButton)`
  align-self: flex-end;
  margin-top: ${Spacing.Six}px;
`;
