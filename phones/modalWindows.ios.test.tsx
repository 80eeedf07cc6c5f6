import { act, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { DialogModal } from '@/ui/sheets/DialogModal';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { draw } from './draw';

jest.useFakeTimers();

const ignore = () => {};

/** A key of its own makes the sheet another one, as when other units bring another form. */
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
  pass(400);
  expect(shown()).toEqual([]);
  pass(400);
  expect(shown()).toEqual(['question']);

  rerender(<Windows sheet="centimetres" />);
  rerender(<Windows sheet="centimetres" isDialogOpen />);
  pass(800);
  expect(shown()).toEqual(['centimetres']);

  unmount();
  pass(800);
  render(<Windows isDialogOpen />);
  expect(shown()).toEqual(['question']);
});

test('a sheet that had to wait still brings the keyboard up', () => {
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
  const { rerender } = draw(page('question'));
  rerender(page('note'));
  pass(700);
  expect(focus).not.toHaveBeenCalled();
  pass(100);
  expect(focus).toHaveBeenCalledTimes(1);
});
