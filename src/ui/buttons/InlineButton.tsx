import { FadingButton, type FadingButtonProps } from '@/ui/touch/FadingButton';
import { HitSlop } from '@/ui/touch/HitSlop';

export interface InlineButtonProps extends FadingButtonProps {
  /** How far beside the button a press still counts. */
  hitSlopSize?: number;
}

/** A word or a mark to press, which is smaller than a fingertip. */
export function InlineButton({ hitSlopSize = 12, children, ...rest }: InlineButtonProps) {
  return (
    <FadingButton {...rest}>
      <HitSlop by={hitSlopSize} />
      {children}
    </FadingButton>
  );
}
