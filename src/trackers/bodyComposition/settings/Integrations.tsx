/*
 * Offers the way to the apps and devices screen, in one of two forms chosen by the Apple Health
 * state in the Redux store. While it is inactive, a coloured invitation to sync is shown; once
 * active, a plain settings row with a note. Both lead to the same screen.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { SettingNote } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { spacers } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';

/**
 * Has the link role because a press leads to another screen and changes nothing here.
 */
const Invitation = styled(FadingButton).attrs({ role: 'link' })`
  flex-direction: row;
  align-items: center;
  margin: ${spacers.medium}px;
  padding: ${spacers.medium}px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.lightPeach};
`;

const InvitationText = styled(SmallBodyText).attrs({ color: 'brownOrange' })`
  flex: 1;
`;

/** Leads to where Apple Health is connected and disconnected. */
export function Integrations() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  const openApps = () => navigate(screens.AppsAndDevices);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);

  // This return has to stay below the hooks: the state can change while the screen is mounted, and
  // React needs the same hooks in every render.
  if (!isAppleHealthActive) {
    return (
      <Invitation onPress={openApps}>
        <InvitationText>{t('bodyComposition.syncYourVariable')}</InvitationText>
        <Icon name="Chevron-Right" color={colors.iconGray} />
      </Invitation>
    );
  }
  return (
    <>
      <ValueRow
        label={t('bodyComposition.manageIntegration')}
        value={t('bodyComposition.appsAndDevices')}
        onPress={openApps}
        testID={testIDs.bodyComposition.appsAndDevices}
      />
      <SettingNote>{t('bodyComposition.manageIntegrationInGeneral')}</SettingNote>
    </>
  );
}
