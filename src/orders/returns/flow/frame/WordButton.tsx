import { InlineButton, type InlineButtonProps } from '@/ui/buttons/InlineButton';
import { BlueText } from './frameParts';

/** A button that is only a text: Cancel, Close, Done, "Select all". */
export function WordButton({ children, ...button }: InlineButtonProps & { children: string }) {
  return (
    <InlineButton {...button}>
      <BlueText>{children}</BlueText>
    </InlineButton>
  );
}
