import { screen } from '@testing-library/react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { FormTextInput } from '@/ui/forms/FormTextInput';
import { draw } from './draw';

test("the key above an iPhone's digits speaks the member's language", async () => {
  await i18nService.changeLanguage('es');
  draw(<FormTextInput testID="zip" keyboardType="number-pad" returnKeyType="next" />);
  expect(screen.getByTestId('zip')).toHaveProp('inputAccessoryViewButtonLabel', 'Siguiente');
});
