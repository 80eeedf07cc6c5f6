import { settingText } from '@/core/configuration/environmentConfig';

/**
 * The URLs of the help pages and documents. Whoever builds the app for members puts the real ones here.
 * "other" stands for all markets without a URL of their own, such as Singapore.
 */

const help = 'https://help.kelvora.example';
const media = 'https://media.kelvora.example';

/** The app's own page in each store. */
export const linkUrl = {
  ios: settingText('APP_STORE_LINK'),
  google: settingText('PLAY_STORE_LINK'),
};

export const articles = {
  home: { US: `${help}/us`, HK: `${help}/hk`, other: `${help}/sg` },
  programGuides: {
    US: `${help}/help/s/article/program-guides-US`,
    HK: `${help}/hk/help/s/article/Program-Guides-Information-Sheets`,
    other: `${help}/sg/help/program-guides`,
  },
  cancelAuralis: {
    US: `${help}/us/cancel-auralis`,
    HK: `${help}/hk/cancel-auralis`,
    other: `${help}/sg/cancel-auralis`,
  },
  cancelOrder: {
    US: `${help}/us/cancel-order`,
    HK: `${help}/hk/cancel-order`,
    other: `${help}/sg/cancel-order`,
  },
};

/** The same for every market and language. */
export const programGuidesArticle = `${help}/help/s/article/program-guides-US?language=en_US`;
export const whatIsTeeArticle = `${help}/help/s/article/what-is-tee-US?language=en_US`;

const bmiFlyer = { en: `${media}/en/bmi-flyer.pdf`, es: `${media}/es/bmi-flyer.pdf` };

export const guides = {
  bmi: { US: bmiFlyer, HK: bmiFlyer, other: `${help}/sg/bmi-questions` },
  trimora: {
    US: { en: `${media}/en/trimora-introduction.pdf`, es: `${media}/es/trimora-introduction.pdf` },
    HK: `${media}/hk/trimora-introduction.pdf`,
    other: `${media}/sg/trimora-introduction.pdf`,
  },
  verdalo: {
    US: { en: `${media}/pdf/learn/KELVORA-Verdalo.pdf`, es: `${media}/es/verdalo-guide.pdf` },
    HK: `${media}/hk/verdalo-guide.pdf`,
    other: `${media}/sg/verdalo-guide.pdf`,
  },
  diningOut: {
    US: { en: `${media}/en/dining-out.pdf`, es: `${media}/es/dining-out.pdf` },
    HK: `${media}/hk/dining-out.pdf`,
    other: `${media}/apac/dining-out.pdf`,
  },
  condiments: {
    US: {
      en: `${media}/pdf/LEARN/KELVORA_CondimentSheet.pdf`,
      es: `${media}/es/condiments.pdf`,
    },
    HK: `${media}/hk/healthy-fats-and-condiments.pdf`,
    other: `${media}/sg/condiments.pdf`,
  },
};

export const documents = {
  trimoraPlan: `${media}/trimora-programme-guide.pdf`,
  vegetarianInformation: `${media}/vegetarian-information.pdf`,
  vegetarianChart: `${media}/vegetarian-conversion-chart.pdf`,
};
