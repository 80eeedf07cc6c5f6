import { fireEvent, screen } from '@testing-library/react';

// For tests: the controls of what is drawn, found as a screen reader finds them.

export const button = (name: string | RegExp) => screen.getByRole('button', { name });

export const canSave = () => button('Save').getAttribute('aria-disabled') !== 'true';

/** The only one. */
export const field = () => screen.getByRole<HTMLInputElement>('textbox');

export const type = (value: string) => fireEvent.change(field(), { target: { value } });

/** All that is written on the page, run together. */
export const pageText = () => document.body.textContent;
