import { screen } from '@testing-library/react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Icon } from './Icon';

test('an icon is heard by its name, and one without a name not at all', () => {
  renderWithProviders([
    <Icon key={1} name="Access-Time" accessibilityLabel="Cooking time" />,
    <Icon key={2} name="Chevron-Right" testID="silent" />,
  ]);
  expect(screen.getByRole('img', { name: 'Cooking time' })).toBeTruthy();
  expect(screen.getByTestId('silent').getAttribute('aria-hidden')).toBe('true');
});
