/*
 * Builds the header options of the address list: a back header with a translated title.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';

export const shippingAddressesNavigationOptions = (screen: StackScreen) =>
  backHeader(screen, i18nService.t('profile.tiles.shippingAddresses.shippingAddresses'), 'regular');
