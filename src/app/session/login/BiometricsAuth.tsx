/*
 * Offers biometric sign-in under the icon and translated name of the phone's kind of biometrics.
 * The kind is requested once, on mounting, and kept in state in its renderable form. A press
 * dispatches `BIOMETRIC_LOGIN.TRIGGER` with the untranslated name in lower case and without its
 * first space: "Touch ID" becomes "touchid".
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { keychain } from '@/app/session/keychain/keychain';
import { BIOMETRIC_LOGIN } from '@/app/session/signIn/actions';
import { i18nService } from '@/core/i18n/i18nService';
import { makeCancelable } from '@/ui/hooks/makeCancelable';
import { Icon } from '@/ui/icons/Icon';
import { TextH3 } from '@/ui/text/textVariants';
import { Pressable } from '@/ui/touch/Pressable';

const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

const Label = styled(TextH3)`
  margin-left: ${({ theme }) => theme.spacer}px;
`;

type Biometry = ReturnType<typeof keychain.toRenderableVersion>;

/** The button for biometric sign-in. Renders nothing on phones without biometrics. */
export function BiometricsAuth() {
  const { tDynamic } = i18nService.useTranslation();
  const dispatch = useDispatch();
  // Stays null until the phone has answered, so the button is missing from the first render even
  // where biometrics exist.
  const [biometry, setBiometry] = useState<Biometry>(null);

  useEffect(() => {
    const { promise, cancel } = makeCancelable(keychain.getAvailableBiometrics(), true);
    promise.then(
      (type) => setBiometry(keychain.toRenderableVersion(type)),
      // If the phone can't tell which biometrics it has, there is no button.
      () => undefined,
    );
    // React calls this on unmounting, as the answer may come after the button has gone.
    return cancel;
  }, []);

  if (!biometry) return null;
  const { name, asset } = biometry;
  return (
    <Row
      role="button"
      onPress={() => dispatch(BIOMETRIC_LOGIN.TRIGGER(name.replace(' ', '').toLowerCase()))}
    >
      <Icon name={asset} size={32} />
      <Label>{tDynamic('biometrics', name).toUpperCase()}</Label>
    </Row>
  );
}
