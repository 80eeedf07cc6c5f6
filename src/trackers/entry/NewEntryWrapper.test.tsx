import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { NewEntryWrapper } from './NewEntryWrapper';

function Note() {
  const [text, setText] = useState('');
  return <TextInput aria-label="Note" value={text} onChangeText={setText} />;
}

function Editor() {
  return (
    <NewEntryWrapper>
      <Note />
    </NewEntryWrapper>
  );
}

test('what was typed for one entry is not left to the next that the open form is given', () => {
  const navigation = renderScreens({ Home: () => null, Editor });
  const open = (id: number) =>
    act(() => navigation.navigate('Editor', { entryDetails: { id, notes: 'Soup' } }));
  const note = () => screen.getByLabelText<HTMLInputElement>('Note');
  open(1);
  fireEvent.change(note(), { target: { value: 'Soup and bread' } });
  open(1);
  expect(note().value).toBe('Soup and bread');
  open(2);
  expect(note().value).toBe('');
});
