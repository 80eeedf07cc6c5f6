import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { RefreshControl } from './RefreshControl';

test('a pull counts wherever the mouse is let go, also below the list', () => {
  const onRefresh = jest.fn();
  render(
    <RefreshControl refreshing={false} onRefresh={onRefresh}>
      <Text>The list</Text>
    </RefreshControl>,
  );
  const list = screen.getByText('The list');
  fireEvent.mouseDown(list, { clientY: 200 });
  fireEvent.mouseMove(list, { clientY: 300 });
  expect(screen.queryByRole('progressbar')).not.toBeNull();

  fireEvent.mouseUp(document.body, { clientY: 800 });
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
