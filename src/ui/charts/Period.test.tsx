/*
 * Checks that the labels of the back button and of both period arrows follow a change of language
 * after they have been rendered.
 */
import { act, screen } from '@testing-library/react';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Period } from './Period';

test('arrows are spoken in the language that the member chooses', async () => {
  renderWithProviders(
    <>
      <NavBarButton icon="Chevron-Left" onPress={jest.fn()} />
      <Period
        currentPeriod="2025"
        isPeriodLessThanCurrent
        isPeriodMoreThanCurrent={false}
        onPressDecrease={jest.fn()}
        onPressIncrease={jest.fn()}
      />
    </>,
  );
  // No props change here, so the memoized `NavBarButton` has to pick up the new language by
  // itself.
  await act(() => i18nService.changeLanguage('es'));

  const names = screen.getAllByRole('button').map((arrow) => arrow.getAttribute('aria-label'));
  expect(names).toEqual(['Atrás', 'Período anterior', 'Período siguiente']);
});
