import { act, fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { FormTextInput } from '@/ui/forms/FormTextInput';
import { renderWithProviders } from './renderWithProviders';

test("the key above an iPhone's digits speaks the member's language", async () => {
  await i18nService.changeLanguage('es');
  renderWithProviders(
    <FormTextInput testID="zip" keyboardType="number-pad" returnKeyType="next" />,
  );
  expect(screen.getByTestId('zip')).toHaveProp('inputAccessoryViewButtonLabel', 'Siguiente');
});

describe('a note', () => {
  const onSave = jest.fn();
  const onClose = jest.fn();
  const blur = jest.spyOn(TextInput.prototype, 'blur');

  const typeAndSave = async () => {
    renderWithProviders(
      <EditTextModal visible title="Note" buttonName="Save" onSave={onSave} onClose={onClose} />,
    );
    const field = await screen.findByLabelText('Note', {}, { timeout: 3000 });
    jest.spyOn(TextInput.prototype, 'isFocused').mockReturnValue(true);
    blur.mockImplementation(() => {
      // Like an iPhone's text field, send the autocorrection first, then the blur.
      setImmediate(() =>
        act(() => {
          field.props.onChangeText('thirsty');
          field.props.onBlur();
        }),
      );
    });
    fireEvent.changeText(field, 'thirtsy');
    fireEvent.press(screen.getByText('Save'));
  };

  beforeEach(() => jest.clearAllMocks());

  test('is saved with the correction that its last word gets as the keyboard goes away', async () => {
    await typeAndSave();
    await act(() => new Promise(setImmediate));
    expect(onSave.mock.calls).toEqual([['thirsty']]);
  });

  test('is saved once although Close is pressed before the keyboard is away', async () => {
    await typeAndSave();
    fireEvent.press(screen.getByLabelText(i18nService.t('common.close')));
    await act(() => new Promise(setImmediate));
    expect(onSave.mock.calls).toEqual([['thirtsy']]);
    expect(onClose).not.toHaveBeenCalled();
  });
});
