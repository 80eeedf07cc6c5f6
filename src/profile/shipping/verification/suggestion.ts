import { call, select } from 'typed-redux-saga';
import { getRemoteConfigStates } from '@/app/member/remoteConfig/selectors';
import { Market } from '@/core/configuration/Market';
import type { State } from '@/core/configuration/states';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { Logger } from '@/core/telemetry/Logger';
import { shippingAPI } from '@/profile/shipping/api';
import { getDistricts, isExistedDistrict } from '@/profile/shipping/districts/selectors';
import type { Address } from '@/profile/shipping/records';
import { getStateName } from '@/ui/format/states';
import { capitalizeEachWord } from '@/ui/format/texts';
import type { AddressLookupRecord } from './api';

export const LOOK_UP_FAILED = 'Cant fetch data from Melissa';

/** Returns the address as the verification service writes it, or undefined if it fails or doesn't know the address. */
export function* getMelissaAddress(entered: Address) {
  const { data, error } = yield* call(shippingAPI.getSuggestedAddress, entered);
  const found = data?.Records[0];
  if (!found?.AddressLine1) {
    Logger.error(error ?? new Error(LOOK_UP_FAILED));
    // The API client shows a banner for a failed request, but not for an unknown address.
    if (!error) Message.showAlert(i18nService.t('profile.tiles.shippingAddresses.notFound'));
    return undefined;
  }
  const suggestion: Address = {
    ...entered,
    addressLine1: found.AddressLine1,
    addressLine2: found.AddressLine3 ? (found.AddressLine2 ?? '') : '',
    // Hong Kong has no postal codes, and an empty one would count as a correction.
    postalCode: found.PostalCode || entered.postalCode,
  };
  return { ...suggestion, ...(yield* call(fieldsOfMarket, entered, found)) };
}

function* fieldsOfMarket({ country, districtCounty }: Address, found: AddressLookupRecord) {
  const { AddressLine2 = '', AdministrativeArea, Locality = '' } = found;
  switch (country) {
    case Market.HK: {
      const districts = yield* select(getDistricts);
      return {
        addressLine2: AddressLine2,
        districtCounty:
          isExistedDistrict(districts, AdministrativeArea) ??
          isExistedDistrict(districts, Locality) ??
          districtCounty,
      };
    }
    case Market.SG:
      return { city: Locality };
    case Market.US: {
      const states = yield* select(getRemoteConfigStates);
      return { city: Locality, ...stateFields(AdministrativeArea, states) };
    }
    default:
      return {};
  }
}

/** The service returns a state as its code, "NY", or as its name in capitals, "NEW YORK". */
function stateFields(area: string | undefined, states: readonly State[] = []) {
  if (area === undefined) return { providence: '', stateProvince: undefined };
  const state = states.find(({ label, value }) => label === area || value.toUpperCase() === area);
  return {
    providence: getStateName(area) ?? state?.value ?? capitalizeEachWord(area.toLowerCase()),
    stateProvince: state?.label ?? area.toUpperCase(),
  };
}

/** True if the addresses differ, if only in capital letters: the member decides how the address is written. */
export function shouldShowRecommendations(entered: Address, suggested: Address): boolean {
  const fields = Object.keys(suggested) as (keyof Address)[];
  return fields.some((field) => entered[field] !== suggested[field]);
}
