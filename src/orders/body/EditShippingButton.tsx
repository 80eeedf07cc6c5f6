import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { getIsShippingListLoading, getShippingAddresses } from '@/profile/shipping/selectors';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

const Button = styled(OutlinedButton)`
  min-height: ${Spacing.Eleven}px;
  margin-top: ${Spacing.Two}px;
  background-color: ${colors.white};
`;

/** The membership's orders go to the default address, so that is the one to edit. */
export function EditShippingButton() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const address = useSelector(getShippingAddresses)?.find((each) => each.default);
  const isAwaited = useSelector(getIsShippingListLoading) && !address;

  const edit = () => {
    const click = {
      screen_name: 'auralis',
      cta_text: 'Edit shipping address',
      cta_type: 'button',
      target_location: 'edit_shipping_address_screen',
    };
    tealium.trackEvent('CTA_Click', withMembership(click, { asBoolean: true }));
    if (address) navigate(screens.EditShipping, { addressId: address.addressId, address });
    else navigate(structuredScreens.main.addShippingAddress);
  };

  return (
    <Button disabled={isAwaited} onPress={edit}>
      <SmallBodyText color={isAwaited ? 'regentGray' : 'blueDenim'}>
        {t('orderDetails.editShippingAddress')}
      </SmallBodyText>
    </Button>
  );
}
