import { act, render, screen } from '@testing-library/react-native';
import { Modal, Text, TextInput } from 'react-native';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { DialogModal } from '@/ui/sheets/DialogModal';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { renderWithProviders } from './renderWithProviders';

jest.useFakeTimers();

const ignore = () => {};

/** `sheet` is also the key: a new text remounts the sheet, as when a change of units brings another form. */
function Windows({ sheet, isDialogOpen = false }: { sheet?: string; isDialogOpen?: boolean }) {
  return (
    <>
      <SheetModal
        key={sheet}
        visible={sheet !== undefined}
        onBackdropPress={ignore}
        onRequestClose={ignore}
      >
        <Text>{sheet}</Text>
      </SheetModal>
      <DialogModal visible={isDialogOpen}>
        <Text>question</Text>
      </DialogModal>
    </>
  );
}

const shown = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('an iPhone is asked for one window at a time, and for the next once the last has slid away', () => {
  const { rerender, unmount } = render(<Windows sheet="feet" />);
  expect(shown()).toEqual(['feet']);

  rerender(<Windows sheet="feet" isDialogOpen />);
  pass(5000);
  expect(shown()).toEqual(['feet']);

  rerender(<Windows sheet="centimetres" isDialogOpen />);
  pass(500);
  expect(shown()).toEqual([]);
  pass(500);
  expect(shown()).toEqual(['question']);

  rerender(<Windows sheet="centimetres" />);
  rerender(<Windows sheet="centimetres" isDialogOpen />);
  pass(1000);
  expect(shown()).toEqual(['centimetres']);

  unmount();
  pass(1000);
  render(<Windows isDialogOpen />);
  expect(shown()).toEqual(['question']);
});

test('a sheet opens as soon as the window before it has slid away, and still brings the keyboard up', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const page = (open: 'question' | 'note') => (
    <>
      <DialogModal visible={open === 'question'}>{null}</DialogModal>
      <EditTextModal
        visible={open === 'note'}
        title="Note"
        buttonName="Save"
        onSave={ignore}
        onClose={ignore}
      />
    </>
  );
  const { rerender } = renderWithProviders(page('question'));
  // The other test's window is still sliding away.
  pass(1000);
  rerender(page('note'));
  pass(400);
  expect(focus).not.toHaveBeenCalled();
  // An iPhone calls `onDismiss` when the window is gone.
  act(() => screen.UNSAFE_getAllByType(Modal)[0]?.props.onDismiss());
  pass(100);
  expect(focus).toHaveBeenCalledTimes(1);
});
