import { InlineButton, type InlineButtonProps } from '@/ui/buttons/InlineButton';

interface ChangeButtonProps extends InlineButtonProps {
  isSaving: boolean;
  onPress: () => void;
}

/**
 * Opens what changes a value, but not while that is being saved. It isn't disabled then: it would lose the focus that it
 * gets back as the sheet closes.
 */
export function ChangeButton({ isSaving, onPress, ...rest }: ChangeButtonProps) {
  const press = () => {
    if (!isSaving) onPress();
  };
  return <InlineButton {...rest} aria-busy={isSaving} onPress={press} />;
}
