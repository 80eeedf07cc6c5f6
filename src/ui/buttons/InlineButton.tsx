import { FadingButton, type FadingButtonProps } from '@/ui/touch/FadingButton';
import { HitSlop } from '@/ui/touch/HitSlop';

export interface InlineButtonProps extends FadingButtonProps {
  /** How far beside the button a press still counts. */
  hitSlopSize?: number;
}

/** A pressable word or icon. It is smaller than a fingertip, so hit slop extends its touch area. */
export function InlineButton({ hitSlopSize = 12, children, ...rest }: InlineButtonProps) {
  return (
    <FadingButton {...rest}>
      <HitSlop by={hitSlopSize} />
      {children}
    </FadingButton>
  );
}
