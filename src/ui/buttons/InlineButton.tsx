import { FadingButton, type FadingButtonProps } from '@/ui/touch/FadingButton';
import { Reach } from '@/ui/touch/Reach';

export interface InlineButtonProps extends FadingButtonProps {
  /** How far beside the button a press still counts. */
  reach?: number;
}

/** A word or a mark to press, which is smaller than a fingertip. */
export function InlineButton({ reach = 12, children, ...rest }: InlineButtonProps) {
  return (
    <FadingButton {...rest}>
      <Reach by={reach} />
      {children}
    </FadingButton>
  );
}
