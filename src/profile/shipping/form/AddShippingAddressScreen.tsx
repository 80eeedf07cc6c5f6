/*
 * Connects the form for a new address to the store: the market and the loading flag go in, and the
 * finished values come out as the trigger of the add action. No address is passed, unlike on the
 * edit screen.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getMarketCode } from '@/app/member/profile/selectors';
import { ADD_SHIPPING_ADDRESS } from '@/profile/shipping/actions';
import { getIsAddShippingAddressLoading } from '@/profile/shipping/selectors';
import { ShippingForm } from './ShippingForm';

export function AddShippingAddressScreen() {
  const dispatch = useDispatch();
  const market = useSelector(getMarketCode);
  const isLoading = useSelector(getIsAddShippingAddressLoading);

  return (
    <ShippingForm
      market={market}
      isLoading={isLoading}
      onDone={(values) => dispatch(ADD_SHIPPING_ADDRESS.TRIGGER(values))}
    />
  );
}
