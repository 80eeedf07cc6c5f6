import { View } from 'react-native';
import type { PaymentMethod } from '@/app/member/profile/accountRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { CardLine } from './CardLine';

const ids = testIDs.paymentMethod;
const texts = 'profile.tiles.paymentMethods';

export function PaymentMethodInfo({ method }: { method: PaymentMethod }) {
  const { t } = i18nService.useTranslation();
  const { creditCardType: cardType = '', lastfourDigits = '', billingAddress } = method;
  const name =
    method.accountHolderName ??
    [billingAddress?.firstName, billingAddress?.lastName].filter(Boolean).join(' ');
  const month = method.expirationMonth;
  const year = method.expirationYear?.slice(2, 4);

  return (
    <View>
      <CardLine
        weight="semiBold"
        testId={ids.cardNumber}
        spoken={t(`${texts}.accessibility.cardInfo`, {
          cardType,
          // Digit by digit, and not as a number in the thousands.
          lastFourDigits: [...lastfourDigits].join(','),
        })}
      >
        {`${cardType} **** ${lastfourDigits}`}
      </CardLine>
      <CardLine testId={ids.cardOwnerName} spoken={t(`${texts}.accessibility.cardOwner`, { name })}>
        {name}
      </CardLine>
      {month && year ? (
        <CardLine
          testId={ids.cardExpDate}
          testID={ids.cardExpDate}
          spoken={t(`${texts}.accessibility.expDate`, { month, year })}
        >
          {`${t(`${texts}.exp`)} ${month}/${year}`}
        </CardLine>
      ) : null}
    </View>
  );
}
