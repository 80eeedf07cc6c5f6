/*
 * Renders the order history's tab bar in English and Spanish with the second tab open, and checks
 * the spoken labels, the selected state and the route each press asks for.
 */
import { fireEvent, screen } from '@testing-library/react';
import { i18nService } from '@/core/i18n/i18nService';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { TabBar } from './TabBar';

test.each([
  { language: 'en', names: ['Order history, tab, 1 of 2', 'Returns, tab, 2 of 2'] },
  { language: 'es', names: ['Historial de pedidos, tab, 1 of 2', 'Devoluciones, tab, 2 of 2'] },
])('the tabs of the order history in $language', async ({ language, names }) => {
  // Set before rendering, so that the first render already has the right titles. Only the title is
  // translated; "tab, 1 of 2" stays English.
  await i18nService.changeLanguage(language);
  const navigate = jest.fn();
  const { unmount } = renderWithProviders(
    <TabBar state={{ index: 1 }} navigation={{ navigate }} />,
  );
  const tabs = screen.getAllByRole('button');
  expect(tabs.map((tab) => tab.getAttribute('aria-label'))).toEqual(names);
  // Screen readers speak `aria-selected` on phones and `aria-current` in browsers.
  for (const state of ['aria-selected', 'aria-current']) {
    expect(tabs.map((tab) => tab.getAttribute(state))).toEqual(['false', 'true']);
  }
  for (const tab of tabs) fireEvent.click(tab);
  // The route names are the same in both languages, unlike the titles.
  expect(navigate.mock.calls).toEqual([['History'], ['Returns']]);
  unmount();
  // The service is shared by the cases, so the language is put back.
  await i18nService.changeLanguage('en');
});
