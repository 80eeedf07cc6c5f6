import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { FormTextInput } from '@/ui/forms/FormTextInput';
import { styledTheme } from '@/ui/theme/styledTheme';

test("the key above an iPhone's digits speaks the member's language", async () => {
  await i18nService.changeLanguage('es');
  render(
    <ThemeProvider theme={styledTheme}>
      <FormTextInput testID="zip" keyboardType="number-pad" returnKeyType="next" />
    </ThemeProvider>,
  );
  expect(screen.getByTestId('zip')).toHaveProp('inputAccessoryViewButtonLabel', 'Siguiente');
});
