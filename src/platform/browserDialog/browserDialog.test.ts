import { fireEvent, screen } from '@testing-library/react';
import { Alert } from '@/platform/alert/Alert';
import { onBackPress } from '@/platform/backPress/backPress';
import { followScreens } from '@/platform/browserHistory/browserHistory';
import { links } from '@/platform/links/links';

const goBack = jest.fn();
const closeWindow = jest.fn();

beforeAll(() => {
  onBackPress(goBack);
  followScreens({ canGoBack: () => true, goBack });
  // The modal windows of react-native-web listen for Escape in this way.
  document.addEventListener('keyup', closeWindow);
});

/** The keydown and the keyup each go to the element that has the focus at that moment. */
function pressEscape() {
  fireEvent.keyDown(document.activeElement ?? document, { key: 'Escape' });
  fireEvent.keyUp(document.activeElement ?? document, { key: 'Escape' });
}

const pressBrowserBack = () => fireEvent.popState(window);

const openAlert = () => Alert.alert('Sure?', undefined, [{ text: 'No', style: 'cancel' }]);
const openSheet = () => links.chooseAction(['Call', 'Cancel']);

test.each([
  { open: openAlert, leave: pressEscape },
  { open: openAlert, leave: pressBrowserBack },
  { open: openSheet, leave: pressEscape },
  { open: openSheet, leave: pressBrowserBack },
])('$leave.name after $open.name closes the dialog and nothing beneath', ({ open, leave }) => {
  open();
  expect(screen.queryAllByRole('button')).not.toEqual([]);
  leave();
  expect(screen.queryAllByRole('button')).toEqual([]);
  expect([goBack, closeWindow].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
