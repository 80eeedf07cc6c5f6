/*
 * Gives the shipping form a modal stack of its own. The screen is described by an import function
 * and an export name, so 'EditShipping' must match the module's export.
 */
import { editShippingAddressNavigationOptions } from '@/profile/shipping/form/formNavigationOptions';
import { createModalStack } from '@/ui/navigation/stackFactories';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { Navigator, Screen } = createModalStack();

const editRoute = route(
  structuredScreens.main.editShipping.main,
  () => import('@/profile/shipping/form/EditShipping'),
  'EditShipping',
  { options: editShippingAddressNavigationOptions },
);

export function EditShippingNavigator() {
  return (
    <Navigator>
      <Screen {...editRoute} />
    </Navigator>
  );
}
