import { useSelector } from 'react-redux';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { getAppleHealthIsActive, getGoogleFitIsActive } from '@/trackers/motion/selectors';
import { useAppIntegrationsShown } from './useAppIntegrationsShown';

/** True once anybody has taken or closed an offer to connect the health app on this phone. */
export const syncOfferFlag = deviceFlag('KELVORA::APP_INTEGRATIONS_CTA_IS_DISABLED');

/** Tells whether this phone is offered a health app that isn't connected. */
export function useSyncWithHealthAppsCTAIsShown() {
  const { showAppleHealth, showGoogleFit } = useAppIntegrationsShown();
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const isGoogleFitActive = useSelector(getGoogleFitIsActive);
  return {
    isSyncWithHealthAppsCTAShown:
      (showAppleHealth && !isAppleHealthActive) || (showGoogleFit && !isGoogleFitActive),
  };
}
