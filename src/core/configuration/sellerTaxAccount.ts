/*
 * Read once on import; empty if the build lacks the setting.
 */
import { settingText } from './environmentConfig';

export const sellerTaxAccount = settingText('SELLER_TAX_ACCOUNT');
