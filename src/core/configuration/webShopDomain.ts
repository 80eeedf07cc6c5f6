import { settingText } from './environmentConfig';

/** The domain of the production shop, which members know. A test build has it too, even if it links to another shop. */
export const webShopDomain = settingText('PRODUCTION_LINK_ENV').replace(/^https?:\/\//, '');
