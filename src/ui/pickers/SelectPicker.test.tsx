/*
 * Runs SelectPicker through both of its forms, the iOS wheel with Save and the Android list, and
 * records each value that reaches onSelect.
 */
import { fireEvent, screen } from '@testing-library/react';
import { endAnimations, renderWithProviders } from '@/ui/renderWithProviders';
import { Text } from '@/ui/text/Text';
import { SelectPicker } from './SelectPicker';

const items = [1, 2, 3].map((value) => ({ title: `${value} boxes`, value }));

const click = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const turnDown = () => fireEvent.keyDown(screen.getByRole('slider'), { key: 'ArrowDown' });

/**
 * The system must be stored before rendering, because SelectPicker picks its form as it renders.
 * The returned array is the one onSelect fills, so later choices show up in it.
 */
function open(phone: string, value: number) {
  sessionStorage.setItem('operatingSystem', phone);
  const selected: number[] = [];
  renderWithProviders(
    <SelectPicker title="Boxes" items={items} value={value} onSelect={(one) => selected.push(one)}>
      <Text>Quantity</Text>
    </SelectPicker>,
  );
  click('Quantity');
  return selected;
}

// Keeps one test's system from reaching the next.
afterEach(() => sessionStorage.clear());

test('on iOS only Save applies the wheel, and a wheel that was closed is forgotten', () => {
  const selected = open('ios', 1);
  turnDown();
  turnDown();
  click('Close');
  // Lets the closing finish, so that the next opening starts from fresh state.
  endAnimations(screen.getByRole('slider'));
  expect(selected).toEqual([]);

  // The wheel stands at 1 again, so one turn gives 2. Had the earlier two turns been kept, Save
  // would give 3.
  click('Quantity');
  turnDown();
  click('Save');
  expect(selected).toEqual([2]);
});

// From 12, the distances to 1, 2 and 3 are 11, 10 and 9, so the wheel starts at 3. Nothing is
// selected until Save.
test('a value that is not on the wheel starts it at the nearest, which Save then applies', () => {
  const selected = open('ios', 12);
  expect(screen.getByRole('slider', { value: { text: '3 boxes' } })).toBeTruthy();
  click('Save');
  expect(selected).toEqual([3]);
});

test('on Android the first tap is the choice', () => {
  const selected = open('android', 1);
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('1 boxes');
  fireEvent.click(screen.getByText('3 boxes'));
  // This tap comes while the dialog is closing and must not add a second choice.
  fireEvent.click(screen.getByText('2 boxes'));
  expect(selected).toEqual([3]);
});
