/*
 * Renders the switch for Google Fit, a row naming the shared data, and a disclaimer with a link to
 * the data policy. The switch shows the connection state from the store and changes it by
 * dispatching the thunks of `connections`. The disclaimer stays visible whether or not Google Fit
 * is connected, so that it can be read before connecting.
 */
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { settingText } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { links } from '@/platform/links/links';
import { isVersionRequiredPermission } from '@/trackers/health/googleFitService';
import { getGoogleFitIsActive } from '@/trackers/motion/selectors';
import { openPage } from '@/ui/leaveApp/openPage';
import { testIDs } from '@/ui/testIDs/testIDs';
import { KelvoraTextLogo } from '@/ui/text/KelvoraTextLogo';
import { Text } from '@/ui/text/Text';
import { ConnectionSwitch, SharedDataRow, showAccessAlert } from './blockParts';
import { connectGoogleFit, disconnectGoogleFit } from './connections';

/**
 * Shared base of the disclaimer's texts, which keeps the size and line height of the block and its
 * link the same.
 */
const SmallPrint = styled(Text).attrs({ size: 'xSmall', lineHeight: 'small' })``;

const DisclaimerBlock = styled(SmallPrint).attrs({ weight: 'regular' })`
  margin: 16px 16px 0;
`;

/**
 * The explicit font size is set on top of the `xSmall` size that comes from `SmallPrint`.
 */
const DisclaimerLink = styled(SmallPrint).attrs({ role: 'link', color: 'blueDenim' })`
  font-size: 12.5px;
  text-decoration-line: underline;
`;

/**
 * Runs when permission was denied for good, and from the Update button. The phone no longer
 * prompts after such a denial, so the alert leads to the system settings.
 */
function handleAlert() {
  showAccessAlert(
    i18nService.t('profile.tiles.settings.appsAndDevices.allowAccessToGoogleFit'),
    links.openSystemSettings,
  );
}

/**
 * The address comes from the environment's configuration, so it is looked up on each press and not
 * written here.
 */
function handleGooglePolicyPress() {
  openPage(settingText('GOOGLE_DATA_POLICY_LINK'));
}

export function GoogleFitBlock() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const isConnected = useSelector(getGoogleFitIsActive);
  // The row of shared data also needs `isVersionRequiredPermission`: its button leads to the
  // system settings, where the activity permission is changed. The disclaimer is one text with
  // others nested in it, so its parts wrap as a single paragraph, and the explicit space keeps the
  // link apart from the words before it.
  return (
    <>
      <ConnectionSwitch
        healthApp="google_fit"
        label={t('profile.tiles.settings.appsAndDevices.googleFit')}
        accessibilityLabel={t(
          `profile.tiles.settings.appsAndDevices.${isConnected ? 'disable' : 'enable'}`,
        )}
        ids={testIDs.settings.appsAndDevices.googleFit}
        isConnected={isConnected}
        connect={() => dispatch(connectGoogleFit(handleAlert))}
        disconnect={() => dispatch(disconnectGoogleFit())}
      />
      {isConnected && isVersionRequiredPermission && (
        <SharedDataRow
          data={`${t('trackers.motion.steps')}, ${t('profile.tiles.settings.units.weight')}`}
          onUpdate={handleAlert}
        />
      )}
      <DisclaimerBlock>
        <SmallPrint>{t('profile.tiles.settings.appsAndDevices.disclaimer')}</SmallPrint>
        <KelvoraTextLogo />
        {t('profile.tiles.settings.appsAndDevices.transfer')}{' '}
        <DisclaimerLink onPress={handleGooglePolicyPress}>
          {t('profile.tiles.settings.appsAndDevices.dataPolicy')}
        </DisclaimerLink>
      </DisclaimerBlock>
    </>
  );
}
