import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { EditModal } from '@/ui/forms/EditModal';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { type FormFieldHandle, FormTextInput } from '@/ui/forms/FormTextInput';
import { draw } from './draw';

// While the app is busy, keys and presses wait. A phone then hands over all of them before anything is drawn.

const field = (name: string) => screen.getByLabelText(name).props;

test('a number is saved with its last digit, and only once', () => {
  const onSave = jest.fn();
  draw(<EditModal visible title="Steps" buttonName="Save" onSave={onSave} onClose={jest.fn()} />);
  act(() => field('Steps').onChangeText('850'));
  act(() => {
    field('Steps').onChangeText('8500');
    field('Steps').onSubmitEditing();
    fireEvent.press(screen.getByText('Save'));
  });
  expect(onSave.mock.calls).toEqual([[8500]]);
});

test('a note is saved with its last word', async () => {
  const onSave = jest.fn();
  draw(
    <EditTextModal visible title="Note" buttonName="Save" onSave={onSave} onClose={jest.fn()} />,
  );
  // An iPhone shows it once the window before it is gone.
  await screen.findByLabelText('Note');
  act(() => field('Note').onChangeText('after'));
  act(() => {
    field('Note').onChangeText('after breakfast');
    fireEvent.press(screen.getByText('Save'));
  });
  expect(onSave).toHaveBeenCalledWith('after breakfast');
});

test('a form reads a field with its last letter', () => {
  const password = createRef<FormFieldHandle>();
  draw(<FormTextInput ref={password} title="Password" />);
  act(() => {
    field('Password field').onChangeText('secret');
    expect(password.current?.value).toBe('secret');
  });
});
