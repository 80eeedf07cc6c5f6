import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ScrollViewWithRefresh } from './ScrollViewWithRefresh';

test.each([
  { pull: 'down', from: 100, to: 200, enabled: true, refreshes: 1 },
  { pull: 'a little', from: 100, to: 120, enabled: true, refreshes: 0 },
  { pull: 'up', from: 200, to: 100, enabled: true, refreshes: 0 },
  { pull: 'down', from: 100, to: 200, enabled: false, refreshes: 0 },
])('a pull $pull, enabled: $enabled', async ({ from, to, enabled, refreshes }) => {
  const refresh = jest.fn();
  const { unmount } = render(
    <ScrollViewWithRefresh onRefresh={refresh} refreshEnabled={enabled}>
      <Text>Orders</Text>
    </ScrollViewWithRefresh>,
  );
  const text = screen.getByText('Orders');
  fireEvent.mouseDown(text, { clientY: from });
  await act(async () => {
    fireEvent.mouseUp(text, { clientY: to });
  });
  expect(refresh).toHaveBeenCalledTimes(refreshes);
  unmount();
});
