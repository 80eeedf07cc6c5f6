import { act, fireEvent, isInaccessible, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { MaintenanceMessageContent } from '@/core/overlays/MaintenanceMessageContent';
import { Message } from '@/core/overlays/Message';
import { announcements } from '@/platform/announcements/announcements';
import { fakeClock } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { AnimatedPopUp } from './AnimatedPopUp';
import { MaintenanceMessage } from './MaintenanceMessage';
import { MessageBanner } from './MessageBanner';
import { Snackbar } from './Snackbar';
import { SnackbarProvider, useSnackbar } from './snackbarContext';

// In tests, react-native-web's animations jump to their end. These tests are about timing, so they use the real ones.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

fakeClock();

/** Advances in steps of 50 ms: React renders what a timer has changed only at the end of each step. */
const pass = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 50) act(() => jest.advanceTimersByTime(50));
};
const shows = (text: string) => {
  const element = screen.queryByText(text);
  return element !== null && !isInaccessible(element);
};

let raise: (text: string) => void;

function SnackbarWithRaiser({ undo }: { undo?: () => void }) {
  const { showSnackbar } = useSnackbar();
  useEffect(() => {
    raise = (text) => act(() => showSnackbar(text, undo && { text: 'Undo', cb: undo }));
  });
  return <Snackbar />;
}

const RaisedSnackbar = (props: { undo?: () => void }) => (
  <SnackbarProvider>
    <SnackbarWithRaiser {...props} />
  </SnackbarProvider>
);

function RaisedToast() {
  const [notification, setNotification] = useState({ isShow: false, title: '' });
  useEffect(() => {
    raise = (title) => {
      act(() => setNotification({ isShow: false, title }));
      act(() => setNotification({ isShow: true, title }));
    };
  }, []);
  return <AnimatedPopUp notification={notification} durationTime={2000} appearanceTime={500} />;
}

function RaisedBanner({ isPassing = true }) {
  useEffect(() => {
    raise = (text) => act(() => Message.showInfo(text, isPassing));
  }, [isPassing]);
  return <MessageBanner />;
}

function RaisedMaintenance() {
  useEffect(() => {
    raise = (text) => act(() => MaintenanceMessageContent.show(text));
  }, []);
  return <MaintenanceMessage />;
}

test.each([
  { overlay: 'banner', element: <RaisedBanner />, goneAfterMs: 3000 },
  { overlay: 'toast', element: <RaisedToast />, goneAfterMs: 2500 },
  { overlay: 'snackbar', element: <RaisedSnackbar />, goneAfterMs: 5200 },
])('the $overlay gives a later message its whole time', ({ element, goneAfterMs }) => {
  renderWithProviders(element);
  raise('Card deleted');
  pass(goneAfterMs - 700);
  expect(shows('Card deleted')).toBe(true);

  raise('Address saved');
  pass(goneAfterMs - 100);
  expect(shows('Card deleted')).toBe(false);
  expect(shows('Address saved')).toBe(true);

  pass(200);
  expect(shows('Address saved')).toBe(false);
});

test.each([
  { overlay: 'passing banner', element: <RaisedBanner /> },
  { overlay: 'waiting banner', element: <RaisedBanner isPassing={false} /> },
  { overlay: 'toast', element: <RaisedToast /> },
  { overlay: 'snackbar', element: <RaisedSnackbar /> },
  { overlay: 'maintenance overlay', element: <RaisedMaintenance /> },
])('each message of the $overlay is spoken, in a browser and on a phone', ({ element }) => {
  const announce = jest.spyOn(announcements, 'announceAlert');
  renderWithProviders(element);
  for (const text of ['Card deleted', 'Address saved']) {
    raise(text);
    expect(screen.getByRole('alert').textContent).toBe(text);
    expect(announce).toHaveBeenLastCalledWith(text);
  }
  expect(announce).toHaveBeenCalledTimes(2);
});

test('a waiting banner closes for each way of closing it, and a new message brings it back', () => {
  Message.showAlert('Too early');
  renderWithProviders(<MessageBanner />);
  expect(shows('Too early')).toBe(false);

  const tapOutside = () => {
    const place = screen.getByTestId('MSS2').previousElementSibling as Element;
    fireEvent.mouseDown(place);
    fireEvent.mouseUp(place);
  };
  const ways = [
    () => fireEvent.click(screen.getByRole('button', { name: 'Close' })),
    () => fireEvent.keyUp(document, { key: 'Escape' }),
    tapOutside,
  ];
  for (const close of ways) {
    act(() => Message.showAlert('No connection'));
    // The second tap of a double tap on Save, which failed at once: it hits the space outside the new banner.
    pass(200);
    tapOutside();
    pass(10_000);
    expect(shows('No connection')).toBe(true);
    close();
    pass(200);
    close();
    pass(150);
    expect(shows('No connection')).toBe(false);
  }

  act(() => Message.showAlert('No connection'));
  pass(400);
  ways[0]?.();
  pass(200);
  act(() => Message.showAlert('No connection'));
  pass(10_000);
  expect(shows('No connection')).toBe(true);
});

test('the maintenance overlay stays, whatever the member does, and shows the latest text', () => {
  renderWithProviders(<MaintenanceMessage />);
  act(() => MaintenanceMessageContent.show(''));
  expect(shows('Apologies!')).toBe(false);

  act(() => MaintenanceMessageContent.show('Back at 6'));
  pass(200);
  fireEvent.click(screen.getByText('Back at 6'));
  fireEvent.keyUp(document, { key: 'Escape' });
  act(() => MaintenanceMessageContent.show('Back at 7'));
  act(() => MaintenanceMessageContent.show());
  pass(10_000);
  expect(shows('Back at 7')).toBe(true);
});

test('the snackbar says that its message can be undone; doing so closes it and runs the action once', () => {
  const announce = jest.spyOn(announcements, 'announceAlert');
  const undo = jest.fn();
  renderWithProviders(<RaisedSnackbar undo={undo} />);
  raise('Removed from Favorites');
  expect(screen.getByRole('alert').textContent).toContain('Undo');
  expect(announce).toHaveBeenCalledWith('Removed from Favorites, Undo');
  fireEvent.click(screen.getByText('Undo'));
  pass(300);
  expect(undo).toHaveBeenCalledTimes(1);
  expect(shows('Removed from Favorites')).toBe(false);
});

test('a toast says that its message can be undone, and leads the screen reader there', () => {
  const announce = jest.spyOn(announcements, 'announceAlert');
  const notification = { isShow: true, title: 'Card deleted', isUndo: true };
  renderWithProviders(
    <AnimatedPopUp notification={notification} durationTime={4000} appearanceTime={500} />,
  );
  expect(announce).toHaveBeenCalledWith('Card deleted, Undo');
  pass(500);
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Undo Card deleted' }));
});
