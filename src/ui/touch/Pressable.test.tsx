/*
 * Clicks buttons on a screen whose focus the test controls, and checks that a press counts while
 * the screen is focused and is dropped once it isn't. The focus comes from a navigation context
 * with nothing but `isFocused`. Covering the screen changes its answer without a new render, so a
 * button passes only if it asks at the time of the press.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { fakeClock, pass } from '@/ui/fakeClock';
import { ListRow } from '@/ui/lists/ListRow';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { FadingButton } from './FadingButton';
import { Pressable } from './Pressable';
import { Touchable } from './Touchable';

fakeClock();

const onPress = jest.fn();
const title = <Text>Add</Text>;

/** Renders the content on a screen. The returned function covers that screen. */
function renderOnScreen(content: ReactNode) {
  let isFocused = true;
  renderWithProviders(
    <NavigationContext value={{ isFocused: () => isFocused } as never}>
      {content}
    </NavigationContext>,
  );
  return () => {
    isFocused = false;
  };
}

const clickAdd = () => fireEvent.click(screen.getByText('Add'));

test.each([
  { kind: 'Pressable', button: <Pressable onPress={onPress}>{title}</Pressable> },
  { kind: 'FadingButton', button: <FadingButton onPress={onPress}>{title}</FadingButton> },
  { kind: 'Touchable', button: <Touchable onPress={onPress}>{title}</Touchable> },
  { kind: 'GenericButton', button: <GenericButton title="Add" onPress={onPress} /> },
])('$kind takes three quick presses, but none once its screen is covered', ({ button }) => {
  // The four cases share this mock: three calls left by one could make six in the next.
  onPress.mockClear();
  const cover = renderOnScreen(button);
  for (let count = 0; count < 3; count++) clickAdd();
  expect(onPress).toHaveBeenCalledTimes(3);

  cover();
  clickAdd();
  expect(onPress).toHaveBeenCalledTimes(3);
});

test('of two rows that are pressed at once, the second opens nothing over the first', async () => {
  const opened: string[] = [];
  // `cover` is assigned further down, but this body runs only on a press, when it is already set.
  // A row records its name and then takes the focus away, so Meals must add nothing after Water.
  const open = (name: string) => () => {
    opened.push(name);
    cover();
  };
  const cover = renderOnScreen(
    ['Water', 'Meals'].map((name) => (
      <ListRow key={name} onPress={open(name)}>
        <Text>{name}</Text>
      </ListRow>
    )),
  );
  fireEvent.click(screen.getByText('Water'));
  fireEvent.click(screen.getByText('Meals'));
  await pass();
  expect(opened).toEqual(['Water']);
});
