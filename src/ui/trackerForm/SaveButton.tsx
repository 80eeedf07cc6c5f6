import styled from 'styled-components/native';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { Text } from '@/ui/text/Text';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';
import { withSingleTap } from '@/ui/touch/withSingleTap';

export const HEIGHT = 44;

interface SaveButtonProps extends Omit<TouchableProps, 'style' | 'children'> {
  title: string;
  /** Shows a spinner in place of the title. */
  isBusy?: boolean;
}

const Frame = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
  width: 130px;
  height: ${HEIGHT}px;
  margin-right: 16px;
  border-radius: ${HEIGHT}px;
`;

const Title = styled(Text).attrs({ color: 'blueDenim' })<{ $disabled?: boolean }>`
  opacity: ${({ $disabled }) => ($disabled ? 0.32 : 1)};
`;

/** The text button at the right of an entry form's header. */
export function SaveButton({ title, isBusy, disabled, onPress, ...rest }: SaveButtonProps) {
  const press = usePressAfterRender(() => onPress?.());
  return (
    <Frame
      role="button"
      aria-label={title}
      aria-busy={isBusy}
      {...rest}
      disabled={disabled}
      onPress={onPress && withSingleTap(press)}
    >
      {isBusy ? <SavingIndicator /> : <Title $disabled={disabled}>{title}</Title>}
    </Frame>
  );
}
