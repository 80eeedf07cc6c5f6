import { fireEvent, screen } from '@testing-library/react';
import { i18nService } from '@/core/i18n/i18nService';
import { draw } from '@/ui/draw';
import { LeaveFeedback } from '@/ui/lists/LeaveFeedback';
import { ListRow } from '@/ui/lists/ListRow';
import { TabBar } from '@/ui/tabs/TabBar';
import { Text } from '@/ui/text/Text';
import { Checkbox } from './Checkbox';
import { HomeCTA } from './HomeCTA';

test.each([
  { language: 'en', names: ['Order history, tab, 1 of 2', 'Returns, tab, 2 of 2'] },
  { language: 'es', names: ['Historial de pedidos, tab, 1 of 2', 'Devoluciones, tab, 2 of 2'] },
])('the tabs of the order history in $language', async ({ language, names }) => {
  await i18nService.changeLanguage(language);
  const navigate = jest.fn();
  const { unmount } = draw(<TabBar state={{ index: 1 }} navigation={{ navigate }} />);
  const tabs = screen.getAllByRole('button');
  expect(tabs.map((tab) => tab.getAttribute('aria-label'))).toEqual(names);
  // Phones speak the one, browsers the other.
  for (const state of ['aria-selected', 'aria-current']) {
    expect(tabs.map((tab) => tab.getAttribute(state))).toEqual(['false', 'true']);
  }
  for (const tab of tabs) fireEvent.click(tab);
  expect(navigate.mock.calls).toEqual([['History'], ['Returns']]);
  unmount();
  await i18nService.changeLanguage('en');
});

test('a check box reports the other value, and none while disabled', () => {
  const onChange = jest.fn();
  const { rerender } = draw(<Checkbox checked onChange={onChange} />);
  fireEvent.click(screen.getByRole('checkbox'));
  rerender(<Checkbox checked={false} onChange={onChange} disabled />);
  fireEvent.click(screen.getByRole('checkbox'));
  expect(onChange.mock.calls).toEqual([[false]]);
});

test('the cross of a suggestion closes it without following it', () => {
  jest.useFakeTimers();
  const [onPress, onClose] = [jest.fn(), jest.fn()];
  draw(<HomeCTA title="Sync" testId="sync" onPress={onPress} onClose={onClose} />);
  fireEvent.click(screen.getByRole('button', { name: 'Close: Sync' }));
  expect([onPress, onClose].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  jest.runAllTimers();
  fireEvent.click(screen.getByText('Sync'));
  expect([onPress, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  jest.useRealTimers();
});

test('a row without an action is disabled', () => {
  draw(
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
  draw(<LeaveFeedback onPress={() => {}} {...inputs} />);
  expect(screen.getByRole('button').textContent).toContain(`${text}Leave feedback`);
});
