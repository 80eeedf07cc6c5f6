import type { ComponentProps } from 'react';
import { GenericButton } from '@/ui/buttons/GenericButton';

export const BUTTON_HEIGHT = 48;

const faded = { opacity: 0.32 };

/** The main button of a page of My Journey. */
export function ActiveButton({ containerStyle, ...rest }: ComponentProps<typeof GenericButton>) {
  return (
    <GenericButton
      height={BUTTON_HEIGHT}
      containerStyle={[containerStyle, rest.disabled && faded]}
      {...rest}
    />
  );
}
