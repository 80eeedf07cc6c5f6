import { InlineButton, type InlineButtonProps } from '@/ui/buttons/InlineButton';

interface ChangeButtonProps extends InlineButtonProps {
  isSaving: boolean;
  onPress: () => void;
}

/**
 * Opens the sheet or calendar that changes a value, but ignores presses while the value is being saved. It isn't
 * disabled then: it would lose the focus that returns to it when the sheet closes.
 */
export function ChangeButton({ isSaving, onPress, ...rest }: ChangeButtonProps) {
  const press = () => {
    if (!isSaving) onPress();
  };
  return <InlineButton {...rest} aria-busy={isSaving} onPress={press} />;
}
