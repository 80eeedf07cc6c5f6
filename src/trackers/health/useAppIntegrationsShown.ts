import { useSelector } from 'react-redux';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { isAndroid, isIos } from '@/core/configuration/operatingSystem';

/** Which health app this phone is offered: none until the remote configuration has loaded. */
export function useAppIntegrationsShown() {
  const remoteConfig = useSelector(getRemoteConfigVariables);
  const showAppleHealth = isIos() && Boolean(remoteConfig?.showAppleHealth);
  const showGoogleFit = isAndroid() && Boolean(remoteConfig?.showGoogleFit);
  return {
    showAppleHealth,
    showGoogleFit,
    showAppIntegrationsBlock: showAppleHealth || showGoogleFit,
  };
}
