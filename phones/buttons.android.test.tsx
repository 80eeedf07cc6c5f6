import { screen } from '@testing-library/react-native';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { renderWithProviders } from './renderWithProviders';

// Android keeps a view disabled until `disabled` is explicitly false. Presses beside the title would then fall through.
test('a button that has loaded is enabled in so many words', () => {
  const { rerender } = renderWithProviders(<GenericButton title="Save" isLoading />);
  expect(screen.getByLabelText('Save').props.accessibilityState.disabled).toBe(true);
  rerender(<GenericButton title="Save" />);
  expect(screen.getByLabelText('Save').props.accessibilityState.disabled).toBe(false);
});
