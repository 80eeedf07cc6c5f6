import { fireEvent, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Checkbox, SIZE } from '@/ui/controls/Checkbox';
import { renderWithProviders } from './renderWithProviders';

test('a press beside a box ticks it, although the finger moves a little', () => {
  const onChange = jest.fn();
  renderWithProviders(<Checkbox checked={false} onChange={onChange} accessibilityLabel="Soups" />);
  const box = screen.getByLabelText('Soups');
  const touch = (pageX: number) => ({
    currentTarget: { measure: (tell: jest.Func) => tell(0, 0, SIZE, SIZE, 100, 100) },
    nativeEvent: { pageX, pageY: 100 },
    persist() {},
  });
  fireEvent(box, 'responderGrant', touch(77));
  fireEvent(box, 'responderMove', touch(76));
  fireEvent(box, 'responderRelease', touch(76));
  expect(onChange).toHaveBeenCalledWith(true);
});

test('a list of boxes appears without an animation for each, and a new tick fades in', () => {
  const animate = jest.spyOn(Animated, 'timing');
  const { rerender } = renderWithProviders(<Checkbox checked={false} />);
  expect(animate).not.toHaveBeenCalled();
  rerender(<Checkbox checked />);
  expect(animate).toHaveBeenCalledTimes(1);
});
