import { fireEvent, render, screen } from '@testing-library/react-native';
import { Carousel } from '@/recipes/explore/Carousel';

const WIDTH = 750;

jest.useFakeTimers();

const items = ['Soups', 'Salads'].map((displayName, id) => ({ id, displayName }));

const spoken = () =>
  items
    .filter(({ displayName }) => screen.queryByLabelText(new RegExp(`^${displayName}`)))
    .map(({ displayName }) => displayName);

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('featured'), { nativeEvent: { contentOffset: { x } } });

// The screen reader's focus moves two frames after the press. It can't move to a slide that is still hidden.
test('a screen reader finds the next slide while that is still on its way', () => {
  render(<Carousel items={items} testID="featured" onItemPress={jest.fn()} />);
  expect(spoken()).toEqual(['Soups']);
  fireEvent.press(screen.getByLabelText('Scroll to next'));
  for (const x of [1, 300, WIDTH]) {
    scrollTo(x);
    expect(spoken()).toEqual(['Salads']);
  }
  // The member swipes back.
  for (const x of [600, 1, 0]) scrollTo(x);
  expect(spoken()).toEqual(['Soups']);
});
