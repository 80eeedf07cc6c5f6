/*
 * Checks that buttons stay recognisable to screen readers while they load: the spinner replaces
 * the visible title, but the accessible name remains.
 */
import { screen } from '@testing-library/react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Button } from './Button';
import { GenericButton } from './GenericButton';

const save = { title: 'Save', onPress: () => {} };

test.each([
  { kind: 'GenericButton', button: <GenericButton {...save} isLoading /> },
  { kind: 'Button.Primary', button: <Button.Primary {...save} loading /> },
  { kind: 'Button.OrdinaryLink', button: <Button.OrdinaryLink {...save} loading /> },
  { kind: 'Button.Gradientful', button: <Button.Gradientful {...save} loading /> },
])('$kind keeps its name while a spinner stands for its title', ({ button }) => {
  renderWithProviders(button);
  expect(screen.queryByText('Save')).toBeNull();
  // The spinner has to be inside the element with the label, not merely somewhere on the screen.
  expect(screen.getByLabelText('Save').contains(screen.getByRole('progressbar'))).toBe(true);
});
