/*
 * Checks which URL a member gets for a market and a language. The link functions read the current
 * language from `i18nService` at each call, so a test first switches that shared service and then
 * asks for the link. Markets without a URL of their own, such as AU, are expected to get the
 * "other" one.
 */
import { i18nService } from '@/core/i18n/i18nService';
import {
  firstOrderLinks,
  getCancelAuralisLink,
  getClinovelaLink,
  getCondimentAndHealthyFatListLink,
  getDiningOutGuideLink,
  getHelpAndSupportLink,
  getLearnMoreAboutBMILink,
  getLinkEnv,
  getTermsAndConditionsLink,
  getTrimoraLink,
  getVerdaloGuideLink,
} from './links';

afterEach(() => i18nService.changeLanguage('en'));

/**
 * Comes from the settings, so the expectations hold for whichever shop is configured.
 */
const shop = getLinkEnv();
const help = 'https://help.kelvora.example';
const media = 'https://media.kelvora.example';

test.each([
  { link: getTermsAndConditionsLink, market: 'US', en: `${shop}/us/en/terms-conditions` },
  { link: getTermsAndConditionsLink, market: 'HK', es: `${shop}/hk/es/terms-conditions` },
  { link: getHelpAndSupportLink, market: 'HK', en: `${help}/hk` },
  { link: getCancelAuralisLink, market: 'SG', es: `${help}/sg/cancel-auralis` },
  { link: getCancelAuralisLink, market: 'AU', en: `${help}/sg/cancel-auralis` },
  { link: getLearnMoreAboutBMILink, market: 'HK', es: `${media}/es/bmi-flyer.pdf` },
  { link: getLearnMoreAboutBMILink, market: 'SG', en: `${help}/sg/bmi-questions` },
  { link: getTrimoraLink, market: 'US', es: `${media}/es/trimora-introduction.pdf` },
  { link: getDiningOutGuideLink, market: 'SG', es: `${media}/apac/dining-out.pdf` },
  { link: getVerdaloGuideLink, market: 'US', en: `${media}/pdf/learn/KELVORA-Verdalo.pdf` },
  {
    link: getCondimentAndHealthyFatListLink,
    market: 'US',
    en: `${media}/pdf/LEARN/KELVORA_CondimentSheet.pdf`,
  },
  { link: getTrimoraLink, market: '', en: null },
  { link: getTermsAndConditionsLink, market: undefined, en: null },
])('$market: $en$es', async ({ link, market, en, es }) => {
  // A row has either `es` or `en`, which both selects the language and is the expected URL. Where
  // `en` is null, `es ?? en` gives null: no market, no link.
  await i18nService.changeLanguage(es ? 'es' : 'en');
  expect(link(market)).toBe(es ?? en);
});

test('some links keep their language', async () => {
  await i18nService.changeLanguage('es');
  // This URL was put together on import, before the switch to Spanish, while the next one has `en`
  // written into its path.
  expect(firstOrderLinks.US).toBe(`${shop}/us/en/shop`);
  expect(getClinovelaLink()).toBe(`${shop}/us/en/mswl`);
});
