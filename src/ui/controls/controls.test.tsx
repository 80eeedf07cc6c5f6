/*
 * Renders each control with mock callbacks, clicks it in the DOM by role or text, and compares the
 * calls that arrive.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Checkbox } from './Checkbox';
import { HomeCTA } from './HomeCTA';

test('a check box reports the other value, and none while disabled', () => {
  const onChange = jest.fn();
  const { rerender } = renderWithProviders(<Checkbox checked onChange={onChange} />);
  fireEvent.click(screen.getByRole('checkbox'));
  rerender(<Checkbox checked={false} onChange={onChange} disabled />);
  fireEvent.click(screen.getByRole('checkbox'));
  // The one `[false]` comes from the click on the checked box; the click on the disabled box adds
  // nothing.
  expect(onChange.mock.calls).toEqual([[false]]);
});

test('the cross of a suggestion closes it without following it', () => {
  jest.useFakeTimers();
  const [onPress, onClose] = [jest.fn(), jest.fn()];
  renderWithProviders(<HomeCTA title="Sync" testId="sync" onPress={onPress} onClose={onClose} />);
  fireEvent.click(screen.getByRole('button', { name: 'Close: Sync' }));
  expect([onPress, onClose].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  // Opens the lock that the tap on the cross has shut. Without this, `withSingleTap` would ignore
  // the tap on the text.
  jest.runAllTimers();
  fireEvent.click(screen.getByText('Sync'));
  expect([onPress, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  jest.useRealTimers();
});
