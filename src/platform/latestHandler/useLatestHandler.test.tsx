import { render } from '@testing-library/react';
import { memo, useEffect } from 'react';
import { useLatestHandler } from './useLatestHandler';

const givenAway: (() => number)[] = [];
const Form = memo(({ value }: { value: number }) => {
  const save = useLatestHandler(() => value);
  useEffect(() => {
    givenAway.push(save);
  }, []);
  return null;
});

test('a handler that a memo component gave away once still sees its last value', () => {
  render(<Form value={180} />).rerender(<Form value={181} />);

  expect(givenAway.map((save) => save())).toEqual([181]);
});
