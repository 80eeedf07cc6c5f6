import { screen } from '@testing-library/react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Text } from '@/ui/text/Text';
import { LeaveFeedback } from './LeaveFeedback';
import { ListRow } from './ListRow';

test('a row without an action is disabled', () => {
  renderWithProviders(
    <ListRow>
      <Text>Total</Text>
    </ListRow>,
  );
  expect(screen.getByText('Total').closest('[aria-disabled="true"]')).not.toBeNull();
});

test.each([
  { inputs: {}, text: 'What do you think of this feature? ' },
  { inputs: { isBeta: true }, text: 'How are you liking this beta feature?' },
  { inputs: { isBeta: true, description: '' }, text: '' },
])('the feedback card for $inputs asks "$text"', ({ inputs, text }) => {
  renderWithProviders(<LeaveFeedback onPress={() => {}} {...inputs} />);
  expect(screen.getByRole('button').textContent).toContain(`${text}Leave feedback`);
});
