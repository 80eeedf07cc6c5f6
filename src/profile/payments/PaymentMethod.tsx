import styled from 'styled-components/native';
import type { PaymentMethod as Method, PaymentId } from '@/app/member/profile/accountRecords';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { BillingAddress } from './BillingAddress';
import { PaymentMethodFooter } from './PaymentMethodFooter';
import { PaymentMethodInfo } from './PaymentMethodInfo';

const Wrapper = styled.View`
  gap: 24px;
  padding: 16px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.opal};
`;

const RowWrapper = styled.View`
  flex-direction: row;
  gap: 27px;
`;

const InfoWrapper = styled.View`
  flex: 1;
  gap: 8px;
`;

const CardIcon = () => <Icon name="Payment" size={26} testID={testIDs.paymentMethod.cardIcon} />;

interface PaymentMethodProps {
  method: Method;
  /** True for the only card in the list, which can be neither set as default nor deleted. */
  ignoreDefault: boolean;
  setAsDefault: (paymentId: PaymentId) => void;
  deletePaymentMethod: (paymentId: PaymentId) => void;
}

export function PaymentMethod({
  method,
  ignoreDefault,
  setAsDefault,
  deletePaymentMethod,
}: PaymentMethodProps) {
  const { paymentId, billingAddress } = method;
  return (
    <Wrapper>
      <RowWrapper>
        <CardIcon />
        <InfoWrapper>
          <PaymentMethodInfo method={method} />
          {billingAddress && <BillingAddress address={billingAddress} />}
        </InfoWrapper>
      </RowWrapper>
      {!ignoreDefault && (
        <PaymentMethodFooter
          isDefault={method.default ?? false}
          setAsDefault={() => setAsDefault(paymentId)}
          deletePaymentMethod={() => deletePaymentMethod(paymentId)}
        />
      )}
    </Wrapper>
  );
}
