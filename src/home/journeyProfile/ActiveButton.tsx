import type { ComponentProps } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { GenericButton } from '@/ui/buttons/GenericButton';

export const BUTTON_HEIGHT = 48;

const faded = { opacity: 0.32 };

interface ActiveButtonProps extends ComponentProps<typeof GenericButton> {
  onPress: () => void;
}

/** The main button of a page of My Journey. */
export function ActiveButton({ containerStyle, onPress, ...rest }: ActiveButtonProps) {
  const press = useLatestHandler(onPress);
  return (
    <GenericButton
      height={BUTTON_HEIGHT}
      containerStyle={[containerStyle, rest.disabled && faded]}
      // A busy phone hands over the last choice and this press at once: what was chosen is drawn first.
      onPress={() => queueMicrotask(press)}
      {...rest}
    />
  );
}
