import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { countryCodeModal, appLeaveMessage, whatsNew, newFeaturePopup } = structuredScreens;
const asPopup = { options: modalNavigationOptions };

/** What opens over the login screen as well as over the signed-in app. */
export const publicRoutes = [
  route(
    countryCodeModal,
    () => import('@/app/session/CountryCodeModal'),
    'CountryCodeModal',
    asPopup,
  ),
  route(appLeaveMessage, () => import('@/ui/overlays/AppLeaveMessage'), 'AppLeaveMessage', asPopup),
];

/**
 * Screens that open only over the signed-in app, and render only for a member: its popups, and the screens that deep
 * links open.
 */
export const memberRoutes = [
  route(whatsNew, () => import('@/app/shell/launch/WhatsNew'), 'WhatsNew', asPopup),
  route(
    newFeaturePopup,
    () => import('@/app/shell/launch/NewFeaturePopup'),
    'NewFeaturePopup',
    asPopup,
  ),
  route(
    structuredScreens.mealTracker,
    () => import('@/trackers/meal/tracker/LinkedMealTracker'),
    'LinkedMealTracker',
  ),
  route(
    structuredScreens.orderDetails,
    () => import('@/orders/details/LinkedOrder'),
    'LinkedOrder',
    {
      options: { animation: 'none' },
    },
  ),
];
