import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useWhileOpen } from '@/ui/navigation/useWhileOpen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { CloseIcon } from './CloseIcon';

/** Gives the keyboard time to start closing. Without it, the keyboard would stay open over the next screen. */
const KEYBOARD_MS = 4;

const Cancel = styled(InlineButton)`
  margin-right: ${({ theme }) => theme.spacer}px;
`;

export const CancelButtonText = styled(TextH3)`
  color: ${({ theme }) => theme.colors.primaryBlue};
`;

/** The button that closes a form: the word "Cancel" or a cross. */
export function CancelButton({ withText = false }: { withText?: boolean }) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { t } = i18nService.useTranslation();
  const cancel = t('common.cancel');
  const leave = () => {
    Keyboard.dismiss();
    // Two presses may both come before the first has closed the form.
    setTimeout(whileOpen(navigation.goBack), KEYBOARD_MS);
  };
  return (
    <Cancel
      onPress={leave}
      {...accessibilityProps(testIDs.navBarCancelButton, { accessibilityLabel: cancel })}
    >
      {withText ? <CancelButtonText>{cancel}</CancelButtonText> : <CloseIcon />}
    </Cancel>
  );
}
