import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { LoadingPage } from './LoadingPage';

test('a page shows its spinner for the first load only, and its content when that has come', () => {
  const page = (loading: boolean) => (
    <LoadingPage loading={loading} mountAfterLoading>
      <Text>Recipe</Text>
    </LoadingPage>
  );
  const drawn = () => [
    screen.queryByTestId('LI1') && 'spinner',
    screen.queryByText('Recipe') && 'content',
  ];

  const { rerender } = render(page(true));
  expect(drawn()).toEqual(['spinner', null]);
  rerender(page(false));
  expect(drawn()).toEqual([null, 'content']);
  rerender(page(true));
  expect(drawn()).toEqual([null, null]);
});
