import { View } from 'react-native';
import type { PaymentMethod } from '@/app/member/profile/accountRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { fullName } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { CardLine } from './CardLine';

const ids = testIDs.paymentMethod;
const TEXTS = 'profile.tiles.paymentMethods';

export function PaymentMethodInfo({ method }: { method: PaymentMethod }) {
  const { t } = i18nService.useTranslation();
  const { creditCardType: cardType = '', lastfourDigits = '', billingAddress } = method;
  const name = method.accountHolderName ?? fullName(billingAddress);
  const month = method.expirationMonth;
  const year = method.expirationYear?.slice(2, 4);

  return (
    <View>
      <CardLine
        weight="semiBold"
        testId={ids.cardNumber}
        spoken={t(`${TEXTS}.accessibility.cardInfo`, {
          cardType,
          // The commas make a screen reader say the digits one by one, and not a number in the thousands.
          lastFourDigits: [...lastfourDigits].join(','),
        })}
      >
        {`${cardType} **** ${lastfourDigits}`}
      </CardLine>
      <CardLine testId={ids.cardOwnerName} spoken={t(`${TEXTS}.accessibility.cardOwner`, { name })}>
        {name}
      </CardLine>
      {month && year ? (
        <CardLine
          testId={ids.cardExpDate}
          testID={ids.cardExpDate}
          spoken={t(`${TEXTS}.accessibility.expDate`, { month, year })}
        >
          {`${t(`${TEXTS}.exp`)} ${month}/${year}`}
        </CardLine>
      ) : null}
    </View>
  );
}
