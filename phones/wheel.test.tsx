import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { WheelPicker } from '@/ui/pickers/WheelPicker';
import { itemHeight } from '@/ui/pickers/wheelOptions';
import { phoneViews } from './phoneViews';

const items = [1, 2, 3].map((value) => ({ value, title: `${value} servings` }));

test('a screen reader turns a wheel', () => {
  const onItemChange = jest.fn();
  render(<WheelPicker items={items} onItemChange={onItemChange} />);

  // VoiceOver's swipes up and down adjust only elements with this role.
  const wheel = screen.getByRole('adjustable');
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

  expect(onItemChange).toHaveBeenCalledWith(items[1]);
  expect(wheel).toHaveAccessibilityValue({ text: '2 servings' });
  // A screen reader must not stop at single rows: it would scroll to them, which turns the wheel.
  expect(screen.queryByText('3 servings')).toBeNull();
});

// Each row has to take the touch. If an outer view took it, such as a dialog's card, phones wouldn't scroll the wheel.
test('a wheel turns wherever a finger lies on it', () => {
  render(<WheelPicker items={items} onItemChange={jest.fn()} />);
  const rows = phoneViews().filter(
    ({ props }) => StyleSheet.flatten(props.style)?.height === itemHeight,
  );
  const takesTouch = rows.map(({ props }) =>
    Boolean(props.onPress ?? props.onStartShouldSetResponder?.()),
  );
  expect(takesTouch).toEqual(Array(items.length + 4).fill(true));
});

// Android cuts each length down to whole pixels. Many of its phones have 2.625 of them to a point.
test('a wheel of years rests with a row in its middle, however far down', () => {
  const years = Array.from({ length: 200 }, (_, row) => ({ value: row, title: `${1900 + row}` }));
  render(<WheelPicker items={years} onItemChange={jest.fn()} />);
  const { snapToOffsets, snapToInterval } = screen.UNSAFE_getByType(ScrollView).props;
  const toPixels = (length: number) => Math.trunc(length * 2.625);
  const restsAt = (row: number) =>
    snapToOffsets ? toPixels(snapToOffsets[row]) : row * toPixels(snapToInterval);
  for (const row of [1, 90, 199]) {
    expect(Math.abs(restsAt(row) - row * itemHeight * 2.625)).toBeLessThan(1);
  }
});
