import { View } from 'react-native';
import type { BillingAddress as Address } from '@/app/member/profile/accountRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { countries, countryIndexOf } from '@/profile/countries';
import { unformatPhone } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { CardLine } from './CardLine';

const ids = testIDs.paymentMethod;

export function BillingAddress({ address }: { address: Address }) {
  const { t } = i18nService.useTranslation();
  const { addressLine1, addressLine2, city, stateProvince, postalCode, phoneNumber } = address;
  const location = [city, stateProvince, postalCode].filter(Boolean).join(', ');
  const prefix = countries[countryIndexOf(address.country)]?.phonePrefix ?? '';
  const phone =
    phoneNumber && `${t('forms.fieldName.phoneNumber')}: ${prefix}${unformatPhone(phoneNumber)}`;

  const line = (testId: string, name: string, text?: string) =>
    text ? (
      <CardLine testId={testId} spoken={`${name}: ${text}`}>
        {text}
      </CardLine>
    ) : null;

  return (
    <View>
      {line(ids.addressLine1, t('forms.fieldName.addressLine1'), addressLine1)}
      {line(ids.addressLine2, t('forms.fieldName.addressLine2'), addressLine2)}
      {line(ids.location, t('profile.tiles.paymentMethods.accessibility.location'), location)}
      {phone ? (
        <CardLine testId={ids.phoneNumber} testID={ids.phoneNumber} spoken={phone}>
          {phone}
        </CardLine>
      ) : null}
    </View>
  );
}
