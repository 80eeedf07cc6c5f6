import { settingText } from './environmentConfig';

/** The web shop as members know it, also where a test build links to another one. */
export const webShopDomain = settingText('PRODUCTION_LINK_ENV').replace(/^https?:\/\//, '');
