import { fireEvent, screen } from '@testing-library/react';
import { pass, press } from './fakeClock';
import { endAnimations } from './renderWithProviders';

// For tests: the rendered controls, found as a screen reader finds them.

export const button = (name: string | RegExp) => screen.getByRole('button', { name });

export const canSave = () => button('Save').getAttribute('aria-disabled') !== 'true';

/** The text field. Throws unless there is exactly one. */
export const field = () => screen.getByRole<HTMLInputElement>('textbox');

export const type = (value: string) => fireEvent.change(field(), { target: { value } });

/** Turns the wheel picker whose current value is `title`. */
export const turn = (title: string, key: 'ArrowUp' | 'ArrowDown') =>
  fireEvent.keyDown(screen.getByRole('slider', { value: { text: title } }), { key });

export function pressOutside() {
  const backdrop = screen.getByTestId('sheet-backdrop');
  fireEvent.mouseDown(backdrop, { button: 0, buttons: 1 });
  fireEvent.mouseUp(backdrop, { button: 0 });
}

/** Waits until the sheet is gone. */
export async function leaveSheet(way: 'Save' | 'Close' | 'backdrop') {
  const backdrop = screen.getByTestId('sheet-backdrop');
  if (way === 'backdrop') {
    pressOutside();
    await pass();
  } else await press(button(way));
  endAnimations(backdrop);
}

/** All text on the page, in one string. */
export const pageText = () => document.body.textContent;
