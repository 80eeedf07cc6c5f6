/*
 * Renders a weight field whose text is kept by a small parent, and checks what typing and cursor
 * moves do to it. The text starts as "81.4375", which already exceeds both the two decimals of the
 * pattern and the `maxLength` of 6.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { FormField } from './FormField';

function Form() {
  const [text, setText] = useState('81.4375');
  return (
    <FormField
      label="Weight:"
      regexp={/^\d+\.?\d{0,2}$/}
      maxLength={6}
      fieldValue={text}
      onChange={setText}
    />
  );
}

test('a value with more decimals than the field takes can be corrected', () => {
  renderWithProviders(<Form />);
  const field = screen.getByLabelText<HTMLInputElement>('Weight:');
  // With a smaller `maxLength`, an iPhone would refuse to delete a digit.
  expect(field.maxLength).toBe('81.4375'.length);
  // Each text is typed over the previous result. "81.4379" is refused, "82.437" passes while the
  // kept text has three decimals itself, and the same "82.437" is refused once "82.43" fits the
  // pattern.
  const shown = ['81.437', '81.4379', '8.437', '82.437', '82.43', '82.437'].map((text) => {
    fireEvent.change(field, { target: { value: text } });
    return field.value;
  });
  expect(shown).toEqual(['81.437', '81.437', '8.437', '82.437', '82.43', '82.43']);
});

test('a digit that is corrected in the middle leaves the cursor there', () => {
  renderWithProviders(<Form />);
  const field = screen.getByLabelText<HTMLInputElement>('Weight:');
  act(() => field.focus());
  // Deletes the 8, then types a 7 in its place. The cursor belongs right before the 1: at 0, then
  // at 1.
  for (const value of ['1.4375', '71.4375']) {
    const cursor = value.indexOf('1');
    fireEvent.change(field, {
      target: { value, selectionStart: cursor, selectionEnd: cursor },
    });
    expect(field.selectionStart).toBe(cursor);
  }
});

test.each([
  { when: 'by the opening press', afterMs: 50, ends: '81.4375'.length },
  { when: 'afterwards', afterMs: 2000, ends: 1 },
])('a cursor put behind the first digit $when ends at $ends', ({ afterMs, ends }) => {
  // The mocked clock sets the gap between the focus and the press without waiting. After 50 ms the
  // cursor is moved to the end, at 7; after 2000 ms it stays at 1.
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  renderWithProviders(<Form />);
  const field = screen.getByLabelText<HTMLInputElement>('Weight:');
  act(() => field.focus());
  now.mockReturnValue(10_000 + afterMs);
  field.setSelectionRange(1, 1);
  fireEvent.select(field);
  fireEvent.click(field);
  expect(field.selectionStart).toBe(ends);
});
