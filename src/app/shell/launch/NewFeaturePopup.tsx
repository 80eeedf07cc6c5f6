/*
 * Shows a feature announcement as a card over a backdrop, with its texts taken from the route's
 * parameters. The close button and the feature button both store the announced version, which the
 * launch saga compares before it opens the popup again. A tap on the backdrop goes straight to
 * closing the screen and stores nothing.
 */
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import type { NewFeatureMessage } from '@/app/member/remoteConfig/record';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { DoubleSpacer, Spacer } from '@/ui/buttons/spacers';
import { Icon } from '@/ui/icons/Icon';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { ScreenBackdrop } from '@/ui/overlays/ScreenBackdrop';
import { useOpeningFocus } from '@/ui/overlays/useOpeningFocus';
import { AboveKeyboard } from '@/ui/screen/AboveKeyboard';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { normalFont } from '@/ui/text/Text';
import { BodyText, TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { setNewFeaturePopupVersionToStorage } from './newFeatureSagas';

/**
 * The height limit makes a long message scroll inside the card instead of pushing the button off
 * the screen.
 */
const Card = styled.View`
  max-height: 85%;
  margin: ${paddings.screen}px;
  padding: ${paddings.large}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.white};
`;

const Close = styled(IconButton)`
  align-self: flex-end;
`;

/** As high as its text, which scrolls on small phones or at a large font size. */
const Message = styled.ScrollView`
  flex-grow: 0;
`;

/**
 * Half of the card's inner width at least; a long button name can make it wider.
 */
const ButtonBox = styled.View`
  min-width: 50%;
  align-self: flex-end;
`;

/**
 * Declaration merging adds this route to the shared parameter map, which gives route.params its
 * type below.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'New Feature Popup': NewFeatureMessage;
  }
}

/** Announces a feature and can take the member straight to it. */
export function NewFeaturePopup({ route }: ScreenProps<'New Feature Popup'>) {
  const { title, description, buttonName, redirectScreens, appVersion } = route.params;
  const { t } = i18nService.useTranslation();
  const { redirect } = useNavigation();
  const closeScreen = useCloseScreen();
  const card = useOpeningFocus();

  // The screen closes without waiting for storage. If the write fails, the error is only logged,
  // the old version stays stored and the announcement can open again.
  const close = () => {
    closeScreen();
    setNewFeaturePopupVersionToStorage(appVersion).catch(Logger.error);
  };

  // Following the link also counts as closing the announcement, so its version is stored here too.
  // The close comes before the redirect, so that it acts on the popup and not on the screen opened
  // next.
  const openFeature = () => {
    close();
    redirect(redirectScreens);
  };

  // Later siblings are drawn on top, so the backdrop has to come before the card: in the other
  // order it could cover the buttons.
  return (
    <AboveKeyboard accessibilityViewIsModal style={styles.screen}>
      {/* A tap outside the card closes the popup only for now: it comes back at the next start or sign-in. */}
      <ScreenBackdrop testID="popup-backdrop" onPress={closeScreen} />
      <Card ref={card}>
        <Close
          accessibilityLabel={t('common.close')}
          onPress={close}
          {...identified('closeButton')}
        >
          <Icon useMaterialIcon name="close" size={24} color={colors.utilityGray} />
        </Close>
        <Message>
          <TextH2 weight="bold" role="heading" {...identified('title')}>
            {title}
          </TextH2>
          <Spacer />
          <BodyText weight="regular" {...identified('description')}>
            {description}
          </BodyText>
        </Message>
        <DoubleSpacer />
        <ButtonBox>
          <GenericButton
            title={buttonName}
            containerStyle={styles.button}
            textStyle={normalFont}
            onPress={openFeature}
            {...identified('redirectButton')}
          />
        </ButtonBox>
      </Card>
    </AboveKeyboard>
  );
}

/**
 * The parameter type admits just the names declared in testIDs.newFeaturePopup, so a misspelt
 * element fails to compile.
 */
function identified(element: keyof typeof testIDs.newFeaturePopup) {
  return accessibilityProdOrQA({ testId: testIDs.newFeaturePopup[element], accessible: true });
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  button: { paddingHorizontal: paddings.screen },
});
