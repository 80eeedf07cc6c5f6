import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { App } from '@/app/shell/App';
import { leaveApp, returnToApp } from './memberAway';

const mockNavigation = () => <Text>The app</Text>;
jest.mock('@/app/shell/navigation/Navigation', () => ({ Navigation: () => mockNavigation() }));

test('the app starts anew in a window that the phone gives to the JavaScript of another', async () => {
  const reload = jest.fn(async () => {});
  globalThis.expo.reloadAppAsync = reload;
  render(<App />);
  await screen.findByText('The app');
  expect(reload).not.toHaveBeenCalled();

  // The new window is rendered before it comes to the front, and before the old one is gone.
  leaveApp();
  render(<App />);
  expect(reload).not.toHaveBeenCalled();
  returnToApp();
  expect(reload).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});
