/*
 * Tests the steps field in a small parent that holds its value in state, so each accepted change
 * comes back as a prop and is shown again with its separator.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { FormField } from './FormField';

/**
 * Six characters leave room for five digits and the comma, as in "12,345".
 */
const rules = { label: 'Motion:', regexp: /^\d{1,5}$/, maxLength: 6 };

function Steps() {
  const [steps, setSteps] = useState('');
  return <FormField {...rules} fieldValue={steps} onChange={setSteps} />;
}

test('steps are grouped while they are typed', () => {
  renderWithProviders(<Steps />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  // The same field takes these in turn, so a refused text leaves the previous one: "12,3456" has
  // six digits, and "12,345" stays.
  const shown = ['123', '1234', '1,2345', '12,3456', '12,34', '1234x', '۱۲۳', ''].map((typed) => {
    fireEvent.change(field, { target: { value: typed } });
    return field.value;
  });
  expect(shown).toEqual(['123', '1,234', '12,345', '12,345', '1,234', '1,234', '123', '']);
});

test('the cursor begins behind the digits; then the member may put it elsewhere', () => {
  renderWithProviders(<Steps />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const select = (start: number, end: number) => {
    act(() => field.focus());
    field.setSelectionRange(start, end);
    fireEvent.keyUp(field);
    return [field.selectionStart, field.selectionEnd];
  };
  act(() => field.focus());
  fireEvent.change(field, { target: { value: '1234' } });
  expect(select(0, 5)).toEqual([0, 5]);
  act(() => field.blur());
  // After a new focus, the first key moves the cursor to 5, behind "1,234"; the second leaves it
  // at 2.
  expect(select(2, 2)).toEqual([5, 5]);
  expect(select(2, 2)).toEqual([2, 2]);
});
