import { type ComponentType, Fragment } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Market } from '@/core/configuration/Market';
import { remoteConfigStates } from '@/core/configuration/states';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { getStateAbbreviation } from '@/ui/format/states';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { mediumFont, type TextProps } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import type { ColorName } from '@/ui/theme/colors';
import type { Address } from './records';

/** Orders have names of their own for the street lines. */
export type PrintedAddress = Partial<Address> & { address1?: string; address2?: string };

type TextComponent = ComponentType<TextProps>;

interface AddressDetailsProps {
  address: PrintedAddress;
  /** Picks the layout; where it is empty, `market` does. */
  country?: string;
  market?: string;
  showPhone?: boolean;
  textColor?: ColorName;
  NameComponent?: TextComponent;
  AddressLine1Component?: TextComponent;
  AddressLine2Component?: TextComponent;
  /** For city, district, state and postal code. */
  MainTextComponent?: TextComponent;
  PhoneComponent?: TextComponent;
  /** For the word "SINGAPORE". */
  CountryComponent?: TextComponent;
}

type Part = [Component: TextComponent, text: string | null | undefined, testId: string];

const TextRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

function layoutOf(market = ''): Market {
  if (/sg/i.test(market)) return Market.SG;
  return /hk/i.test(market) ? Market.HK : Market.US;
}

/** Until the list of states has come, no name can be looked up in it. */
function stateCodeOf({ providence, stateProvince }: PrintedAddress): string | undefined {
  return providence && remoteConfigStates.length ? getStateAbbreviation(providence) : stateProvince;
}

/** An address as it is written in its market. */
export function AddressDetails({
  address,
  country,
  market,
  showPhone = false,
  textColor = 'blackDark',
  NameComponent = SmallBodyText,
  AddressLine1Component = SmallBodyText,
  AddressLine2Component = SmallBodyText,
  MainTextComponent = SmallBodyText,
  PhoneComponent = SmallBodyText,
  CountryComponent = SmallBodyText,
}: AddressDetailsProps) {
  const look = { color: textColor, style: mediumFont };
  const draw = ([Component, text, testId]: Part) =>
    text ? (
      <Component {...look} {...accessibilityProdOrQA({ testId }, { accessible: true })}>
        {text}
      </Component>
    ) : null;

  const city: Part = [MainTextComponent, address.city, testIDs.shippingCity];
  const postalCode: Part = [MainTextComponent, address.postalCode, testIDs.shippingZip];
  const rows: Record<Market, Part[]> = {
    HK: [[MainTextComponent, address.districtCounty, testIDs.shippingCountry], city],
    SG: [postalCode, [CountryComponent, 'SINGAPORE', testIDs.shippingCountry]],
    US: [city, [MainTextComponent, stateCodeOf(address), testIDs.shippingState], postalCode],
  };
  const row = rows[layoutOf(country || market)].filter(([, text]) => text);
  const name = [address.firstName, address.lastName].filter(Boolean).join(' ');
  const line1 = address.address1 || address.addressLine1;
  const line2 = address.address2 || address.addressLine2;
  const phone = showPhone ? phoneFormatters.formatPhone(address.phoneNumber) : null;

  return (
    <View>
      {draw([NameComponent, name, testIDs.shippingClientName])}
      {draw([AddressLine1Component, line1, testIDs.shippingAddress1])}
      {draw([AddressLine2Component, line2, testIDs.shippingAddress2])}
      <TextRow>
        {row.map((part, index) => (
          <Fragment key={part[2]}>
            {index > 0 && <MainTextComponent {...look}>{', '}</MainTextComponent>}
            {draw(part)}
          </Fragment>
        ))}
      </TextRow>
      {draw([PhoneComponent, phone, testIDs.shippingPhone])}
    </View>
  );
}
