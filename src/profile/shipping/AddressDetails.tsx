/*
 * Prints an address as a column of lines: name, street lines, place and, on request, the phone
 * number. The country, or else the market, picks one of three layouts for the place line, and
 * parts without text are dropped before the commas are set. The place line is one text with nested
 * parts, or a row of separate texts while the switch for QA identifiers is on.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { Market } from '@/core/configuration/Market';
import { remoteConfigStates } from '@/core/configuration/states';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { getStateAbbreviation } from '@/ui/format/states';
import { fullName } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import type { ColorName } from '@/ui/theme/colors';
import type { Address } from './records';

/** In the addresses of orders, the street lines are called `address1` and `address2`. */
type PrintedAddress = Partial<Address> & { address1?: string; address2?: string };

interface AddressDetailsProps {
  address: PrintedAddress;
  /** Picks the layout; where it is empty, `market` does. */
  country?: string;
  market?: string;
  showPhone?: boolean;
  textColor?: ColorName;
}

/**
 * The test ID also serves as the React key in the place line, so it has to be unique within a row.
 */
type Part = [text: string | null | undefined, testId: string];

const TextRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

/**
 * Looks for the letters anywhere in the text and in either case, so `hk` gives HK. Whatever
 * contains neither pair, an undefined market included, gets the US layout.
 */
function layoutOf(market = ''): Market {
  if (/sg/i.test(market)) return Market.SG;
  return /hk/i.test(market) ? Market.HK : Market.US;
}

/** Returns `stateProvince` if the address has no state name, or if the list of states hasn't loaded yet. */
function stateCodeOf({ providence, stateProvince }: PrintedAddress): string | undefined {
  // Once the list has loaded, a name that isn't in it doesn't fall back to `stateProvince`: the
  // state is left out, as in "Town, 12345".
  return providence && remoteConfigStates.length ? getStateAbbreviation(providence) : stateProvince;
}

/** An address as it is written in its market. */
export function AddressDetails({
  address,
  country,
  market,
  showPhone = false,
  textColor = 'blackDark',
}: AddressDetailsProps) {
  const look = { color: textColor, weight: 'regular' } as const;
  // Returns null for a missing text, so that an absent second street line or phone number leaves
  // no empty line.
  const draw = ([text, testId]: Part) =>
    text ? (
      <SmallBodyText {...look} {...accessibilityProdOrQA({ testId }, { accessible: true })}>
        {text}
      </SmallBodyText>
    ) : null;

  const city: Part = [address.city, testIDs.shippingCity];
  const postalCode: Part = [address.postalCode, testIDs.shippingZip];
  const rows: Record<Market, Part[]> = {
    HK: [[address.districtCounty, testIDs.shippingCountry], city],
    SG: [postalCode, ['SINGAPORE', testIDs.shippingCountry]],
    US: [city, [stateCodeOf(address), testIDs.shippingState], postalCode],
  };
  // `||` lets an empty country fall through to the market. The filter has to run before the commas
  // are set by index: without a district, the Hong Kong row is only the city, which then has index
  // 0 and no comma before it.
  const row = rows[layoutOf(country || market)].filter(([text]) => text);
  const line1 = address.address1 || address.addressLine1;
  const line2 = address.address2 || address.addressLine2;
  const place = row.map((part, index) => (
    <Fragment key={part[1]}>
      {index > 0 && <SmallBodyText {...look}>{', '}</SmallBodyText>}
      {draw(part)}
    </Fragment>
  ));
  // The number is formatted only on request; null makes `draw` skip the line.
  const phone = showPhone ? phoneFormatters.formatPhone(address.phoneNumber) : null;

  return (
    <View>
      {draw([fullName(address), testIDs.shippingClientName])}
      {draw([line1, testIDs.shippingAddress1])}
      {draw([line2, testIDs.shippingAddress2])}
      {isSwitchOn('USE_QA_ACCESSIBILITY_IDS') ? (
        // Automation can't find a text that is nested in another one.
        <TextRow>{place}</TextRow>
      ) : (
        place.length > 0 && <SmallBodyText {...look}>{place}</SmallBodyText>
      )}
      {draw([phone, testIDs.shippingPhone])}
    </View>
  );
}
