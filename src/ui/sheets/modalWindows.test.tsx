/*
 * Checks how `SheetModal` and `DialogModal` stack and how they follow the screen that owns them.
 * `Windows` opens whichever windows are listed, and `shown` reads them back in document order,
 * which stands for the order of the layers.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { endAnimations, renderWithProviders } from '@/ui/renderWithProviders';
import { DialogModal } from './DialogModal';
import { SheetModal } from './SheetModal';

const ignore = () => {};

/**
 * The sheet is written before the dialog whatever the order of `open`, so the order on screen
 * can't come from that list.
 */
function Windows({ open }: { open: string[] }) {
  return (
    <>
      <SheetModal visible={open.includes('sheet')} onBackdropPress={ignore} onRequestClose={ignore}>
        <Text testID="window">sheet</Text>
      </SheetModal>
      <DialogModal visible={open.includes('dialog')}>
        <Text testID="window">dialog</Text>
      </DialogModal>
    </>
  );
}

const Form = () => <Windows open={['sheet']} />;

/** The texts of the open windows, from the lowest layer to the topmost. */
const shown = () => screen.queryAllByTestId('window').map(({ textContent }) => textContent);

test.each([
  ['sheet', 'dialog'],
  ['dialog', 'sheet'],
])('a %s that opens again lies over a %s that was opened meanwhile', (first, second) => {
  // With `sheet` first and `dialog` second, the result must be dialog, sheet: the reverse of the
  // order in `Windows`. A window that kept its old layer after closing would fail here.
  const { rerender } = renderWithProviders(<Windows open={[first]} />);
  endAnimations(screen.getByTestId('window'));
  rerender(<Windows open={[]} />);
  // A closing window is still in the document until its animation ends, so it can be found here
  // and is gone only afterwards.
  endAnimations(screen.getByTestId('window'));
  expect(shown()).toEqual([]);

  rerender(<Windows open={[second]} />);
  rerender(<Windows open={[second, first]} />);
  expect(shown()).toEqual([second, first]);
});

// `Form` keeps its sheet open throughout. Only the navigation hides the window and brings it back.
test('a window makes way for a screen that opens over its own, and comes back with its own', () => {
  const navigation = renderScreens({ Form, Order: () => null });
  expect(shown()).toEqual(['sheet']);
  act(() => navigation.navigate('Order'));
  endAnimations(screen.getByTestId('window'));
  expect(shown()).toEqual([]);
  act(() => navigation.goBack());
  expect(shown()).toEqual(['sheet']);
});
