/*
 * Draws a button of fixed height that fades while disabled and sends its presses through
 * `usePressAfterRender`.
 */
import type { ComponentProps } from 'react';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';

export const BUTTON_HEIGHT = 48;

const faded = { opacity: 0.32 };

interface ActiveButtonProps extends ComponentProps<typeof GenericButton> {
  onPress: () => void;
}

/** The main button of a page of My Journey. */
export function ActiveButton({ containerStyle, onPress, ...rest }: ActiveButtonProps) {
  // `onPress` is taken out of the props, so spreading `rest` last can't replace this handler,
  // though it can replace the height.
  const press = usePressAfterRender(onPress);
  return (
    <GenericButton
      height={BUTTON_HEIGHT}
      containerStyle={[containerStyle, rest.disabled && faded]}
      onPress={press}
      {...rest}
    />
  );
}
