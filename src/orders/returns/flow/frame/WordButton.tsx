import { SmallButton, type SmallButtonProps } from '@/ui/buttons/SmallButton';
import { BlueText } from './frameParts';

/** A word to press: Cancel, Close, Done, "Select all". */
export function WordButton({ children, ...button }: SmallButtonProps & { children: string }) {
  return (
    <SmallButton {...button}>
      <BlueText>{children}</BlueText>
    </SmallButton>
  );
}
