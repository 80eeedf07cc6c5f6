import { settingText } from '@/core/configuration/environmentConfig';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { Language } from '@/core/i18n/Language';
import { articles, documents, guides } from './linkAddresses';

/** One URL for all languages, or one for each. */
type Address = string | Record<Language, string>;
type MarketAddresses = Record<'US' | 'HK' | 'other', Address>;

/** The language of linked pages. */
export function getLanguage(): Language {
  return i18nService.getHeaderRequestLanguage() === 'en-us' ? Language.EN : Language.ES;
}

/** The web shop's home. */
export function getLinkEnv(): string {
  return settingText('LINK_ENV');
}

/** The URL of a page in the web shop. Null while the member's market is unknown, as in `marketPage`. */
const shopPage = (path: string) => (market?: string) =>
  market ? `${getLinkEnv()}/${market.toLowerCase()}/${getLanguage()}${path}` : null;

export const getTermsAndConditionsLink = shopPage('/terms-conditions');
export const getPrivacyPolicyLink = shopPage('/privacy-policy');
export const getFindACoachLink = shopPage('/find-a-coach');
export const getAuralisLink = shopPage('/kelvora-auralis');
export const getAuralisSubscriptionLink = shopPage('/my-account/subscriptions');

/** Only the production shop has this page, so test builds link to it too. */
export function getProgramsLink(market: string): string {
  const section = market === Market.SG || market === Market.HK ? `/${market.toLowerCase()}` : '';
  return `${settingText('PRODUCTION_LINK_ENV')}${section}/weight-loss-products-programs`;
}

/** The same page for every member. */
export function getClinovelaLink(): string {
  return `${getLinkEnv()}/us/en/mswl`;
}

/** Built once, when this module is first loaded: the US URL keeps the language of that moment. */
export const firstOrderLinks: Record<Market, string> = {
  US: `${getLinkEnv()}/us/${getLanguage()}/shop`,
  HK: `${getLinkEnv()}/hk/en/shop`,
  SG: `${getLinkEnv()}/sg/en/shop`,
};

const marketPage = (addresses: MarketAddresses) => (market?: string) => {
  if (!market) return null;
  const address = addresses[market === Market.US || market === Market.HK ? market : 'other'];
  return typeof address === 'string' ? address : address[getLanguage()];
};

export const getHelpAndSupportLink = marketPage(articles.home);
export const getProgramGuidesLink = marketPage(articles.programGuides);
export const getCancelAuralisLink = marketPage(articles.cancelAuralis);
export const getCancelOrderLearnMoreLink = marketPage(articles.cancelOrder);

export const getLearnMoreAboutBMILink = marketPage(guides.bmi);
export const getTrimoraLink = marketPage(guides.trimora);
export const getVerdaloGuideLink = marketPage(guides.verdalo);
export const getDiningOutGuideLink = marketPage(guides.diningOut);
export const getCondimentAndHealthyFatListLink = marketPage(guides.condiments);

export const getTrimoraPlanGuideLink = () => documents.trimoraPlan;
export const getVegetarianInformationLink = () => documents.vegetarianInformation;
export const getVegetarianChartLink = () => documents.vegetarianChart;
