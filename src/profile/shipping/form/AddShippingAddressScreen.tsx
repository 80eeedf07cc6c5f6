import { useDispatch, useSelector } from 'react-redux';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { ADD_SHIPPING_ADDRESS } from '@/profile/shipping/actions';
import { getIsAddShippingAddressLoading } from '@/profile/shipping/selectors';
import { ShippingForm } from './ShippingForm';

export function AddShippingAddressScreen() {
  const dispatch = useDispatch();
  const { marketCode } = useSelector(getExistingCurrentUser);
  const isLoading = useSelector(getIsAddShippingAddressLoading);

  return (
    <ShippingForm
      market={marketCode}
      isLoading={isLoading}
      onDone={(values) => dispatch(ADD_SHIPPING_ADDRESS.TRIGGER(values))}
    />
  );
}
