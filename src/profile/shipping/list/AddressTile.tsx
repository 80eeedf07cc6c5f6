/*
 * Draws one address of the list as a card that can be pressed, with the default mark inside it or
 * the button to set the default below it. The same address parts feed both the accessibility label
 * and the announcement made on opening. The card keeps no state: the list passes in what to show
 * and handles both presses.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { announcements } from '@/platform/announcements/announcements';
import { AddressDetails } from '@/profile/shipping/AddressDetails';
import { DefaultMethod } from '@/profile/shipping/DefaultMethod';
import type { ListedAddress } from '@/profile/shipping/records';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * There is no top margin, so the gap between two cards is the half spacer below the upper one.
 */
const AddressTileWrapper = styled.View`
  margin: 0 ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer / 2}px;
  border-radius: ${({ theme }) => theme.spacer / 2}px;
  background-color: ${({ theme }) => theme.colors.opal};
`;

/**
 * The padding belongs to the button and not to the wrapper, so that a press near the card's edge
 * counts too.
 */
const AddressButton = styled(FadingButton)`
  padding: ${({ theme }) => theme.spacer}px;
`;

const HorizontalInfoWrapper = styled.View`
  flex-direction: row;
  align-items: flex-start;
`;

/**
 * Takes the width that the icon leaves, so long lines wrap inside the card.
 */
const TextInfoWrapper = styled.View`
  flex: 1;
  margin-left: ${({ theme }) => theme.spacer * 1.5}px;
`;

/** Keep it outside the card's button: inside, a press on it while it is disabled would open the address. */
const SetAsDefaultMethod = styled(InlineButton)`
  align-self: flex-start;
  margin: 0 ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer}px;
`;

const BlueBoldText = styled(SmallBodyText).attrs({ color: 'blueDenim' })``;

interface AddressTileProps {
  address: ListedAddress;
  /** The member's market, for an address without a country. */
  market?: string;
  /** Shows whether it is the default, or offers to make it so. */
  showDefault: boolean;
  /**
   * Disables the button that sets the default while the list loads; the card itself can still be
   * opened.
   */
  isListLoading: boolean;
  onPress: () => void;
  onSetAsDefault: () => void;
}

const testId = testIDs.shippingAddressCard;

export function AddressTile({
  address,
  market,
  showDefault,
  isListLoading,
  onPress,
  onSetAsDefault,
}: AddressTileProps) {
  const { t } = i18nService.useTranslation();
  const { firstName, lastName, addressLine1, addressLine2, city, postalCode, phoneNumber } =
    address;
  // State and country are not among the parts, so they are not passed to the spoken text.
  const parts = { firstName, lastName, addressLine1, addressLine2, city, postalCode, phoneNumber };
  // The finished address text is itself a parameter of the label and of the announcement.
  const spoken = { address: t('profile.tiles.shippingAddresses.accessibility.address', parts) };
  // Depends on `address.default` alone: a single default address is still called the default here,
  // although `showDefault` hides its visible mark.
  const accessibilityLabel = address.default
    ? t('profile.tiles.shippingAddresses.accessibility.defaultAddress', spoken)
    : t('profile.tiles.shippingAddresses.accessibility.addressButton', spoken);

  // Announces before calling `onPress`, because the list navigates away in that callback.
  const open = () => {
    announcements.announce(
      t('profile.tiles.shippingAddresses.accessibility.selectedAddress', spoken),
    );
    onPress();
  };

  // With `showDefault` set, a card has either the mark or the button, never both; without it,
  // neither.
  return (
    <AddressTileWrapper>
      <AddressButton
        onPress={withSingleTap(open)}
        {...accessibilityProdOrQA(
          { testId, accessible: false },
          { testID: testId, accessibilityLabel },
        )}
      >
        <HorizontalInfoWrapper>
          <Icon name="ShippingAddress" size={24} color={colors.darkGray} aria-hidden />
          <TextInfoWrapper>
            <AddressDetails
              address={address}
              country={address.country}
              market={market}
              showPhone
              textColor="slategray"
            />
          </TextInfoWrapper>
        </HorizontalInfoWrapper>
        {showDefault && address.default && <DefaultMethod />}
      </AddressButton>
      {showDefault && !address.default && (
        <SetAsDefaultMethod disabled={isListLoading} onPress={onSetAsDefault}>
          <BlueBoldText>{t('profile.tiles.shippingAddresses.setDefault')}</BlueBoldText>
        </SetAsDefaultMethod>
      )}
    </AddressTileWrapper>
  );
}
