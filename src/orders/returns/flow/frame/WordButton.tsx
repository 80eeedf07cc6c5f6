import { InlineButton, type InlineButtonProps } from '@/ui/buttons/InlineButton';
import { BlueText } from './frameParts';

/** A word to press: Cancel, Close, Done, "Select all". */
export function WordButton({ children, ...button }: InlineButtonProps & { children: string }) {
  return (
    <InlineButton {...button}>
      <BlueText>{children}</BlueText>
    </InlineButton>
  );
}
