/*
 * Checks the two buttons of an entry form: two presses call the handler once if the first closes
 * the form, and Save hands over the text as it is after the key pressed just before.
 */
import { NavigationContext } from '@react-navigation/native';
import { screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { press } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { DeleteEntryButton } from './DeleteEntryButton';
import { SaveButton } from './SaveButton';

test.each([
  { name: 'Save', FormButton: SaveButton },
  { name: 'Delete entry', FormButton: DeleteEntryButton },
])('$name counts once, however long its form takes to slide away', async ({ name, FormButton }) => {
  jest.useFakeTimers();
  let isOpen = true;
  // Closing takes the focus away, as `isFocused` reads this variable at each call.
  const close = jest.fn(() => {
    isOpen = false;
  });
  renderWithProviders(
    <NavigationContext value={{ isFocused: () => isOpen } as never}>
      <FormButton title={name} onPress={close} />
    </NavigationContext>,
  );
  await press(screen.getByText(name));
  await press(screen.getByText(name));
  jest.useRealTimers();
  expect(close).toHaveBeenCalledTimes(1);
});

/**
 * `onSave` gets the `text` of the render that made the handler: before the key's render that is
 * "8", after it "85".
 */
function Form({ onSave }: { onSave: (text: string) => void }) {
  const [text, setText] = useState('8');
  return (
    <>
      <Button title="5" onPress={() => setText(`${text}5`)} />
      <SaveButton title="Save" onPress={() => onSave(text)} />
    </>
  );
}

test('Save takes the key before it, although that is not drawn yet', async () => {
  const onSave = jest.fn();
  renderWithProviders(<Form onSave={onSave} />);
  // Without the `act` environment, React schedules its renders itself, as on a phone.
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
  // With no `await` between the clicks, no microtask can run in between. Save queues its handler
  // as one, so it comes after the render that the key has set off.
  screen.getByText('5').click();
  screen.getByText('Save').click();
  await waitFor(() => expect(onSave).toHaveBeenCalledWith('85'));
});
