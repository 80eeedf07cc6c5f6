import type { FunctionComponent } from 'react';
import type { SvgProps } from 'react-native-svg';
import { FlagHK } from '@/assets/drawings/FlagHK';
import { FlagSG } from '@/assets/drawings/FlagSG';
import { FlagUS } from '@/assets/drawings/FlagUS';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';

export interface PhoneCountry {
  associatedMarket: Market;
  /** "+65" */
  phonePrefix: string;
  /** In the app's current language. */
  readonly name: string;
  flag: FunctionComponent<SvgProps>;
}

function country(market: Market, phonePrefix: string, flag: PhoneCountry['flag']): PhoneCountry {
  return {
    associatedMarket: market,
    phonePrefix,
    flag,
    get name() {
      return i18nService.t(`country.name.${market}`);
    },
  };
}

export const countries: readonly PhoneCountry[] = [
  country(Market.US, '+1', FlagUS),
  country(Market.SG, '+65', FlagSG),
  country(Market.HK, '+852', FlagHK),
];

/** Returns the market's index in `countries`, or -1 for an unknown one: a dropdown then has nothing selected. */
export function countryIndexOf(market: string | null | undefined): number {
  return countries.findIndex(({ associatedMarket }) => associatedMarket === market);
}
