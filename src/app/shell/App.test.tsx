/*
 * Checks the app's root with its navigation and fonts replaced: loading the module must already
 * keep the splash screen, and a failed drawing must hide it and offer a retry.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { App } from './App';

jest.mock('@/platform/browserPage/fonts', () => ({ installFonts() {} }));

const mockNavigation = jest.fn();
// Calls the mock only while drawing, because this factory runs during the imports, before
// `mockNavigation` has a value.
jest.mock('./navigation/Navigation', () => ({ Navigation: () => mockNavigation() }));

/**
 * Read after the import of `App` and before any `render`.
 */
const callsBeforeDrawing = recordedSdkCalls('splashScreen');

test('a phone is told to keep its splash screen before anything is drawn', () => {
  expect(callsBeforeDrawing).toMatchObject([{ operation: 'keep' }]);
});

test('a fault outside every screen shows itself, even at the start, and the app can begin again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const hide = jest.spyOn(splashScreen, 'hide');
  mockNavigation.mockImplementation(() => {
    throw new Error('Cannot draw.');
  });
  render(<App />);

  const retry = await screen.findByText('Try again');
  expect(hide).toHaveBeenCalled();

  mockNavigation.mockReturnValue(<p>The app</p>);
  fireEvent.click(retry);
  expect(screen.getByText('The app')).toBeTruthy();
});
