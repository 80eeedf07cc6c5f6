/*
 * Shows a bottom sheet with two versions of an address and reports the member's choice through the
 * `onResult` route parameter. A tap on a card just stores that address in the state. Closing the
 * screen is what delivers it: the `beforeRemove` listener passes on the address stored at that
 * moment. The close button is different, as it reports null itself before it closes the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import type { Address } from '@/profile/shipping/records';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useOpeningFocus } from '@/ui/overlays/useOpeningFocus';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { backdropColor } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { AddressSuggestion } from './AddressSuggestion';

export interface AddressSuggestionParams {
  /** As the member entered it. */
  manual: Address;
  /** As the verification writes it. */
  auto: Address;
  /** Gets one of the two, or null where the member chose neither. */
  onResult: (address: Address | null) => void;
}

/**
 * Merges this screen's parameters into the shared interface, which is how
 * ScreenProps<'AddressSuggestion'> below knows the type of `route.params`.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    AddressSuggestion: AddressSuggestionParams;
  }
}

/** A tap on it does nothing: the member has to choose or to close. */
const Backdrop = styled.View`
  flex: 1;
  justify-content: flex-end;
  background-color: ${backdropColor};
`;

/**
 * The sheet is 500px high, but takes at most 95% of the backdrop: on one of 480px it gets 456px.
 * The rest of the content scrolls between header and button.
 */
const AddressSuggestionsWrapper = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  height: 500px;
  max-height: 95%;
  padding-top: ${({ theme }) => theme.spacer / 2}px;
  border-top-left-radius: ${({ theme }) => theme.spacer}px;
  border-top-right-radius: ${({ theme }) => theme.spacer}px;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

const HeaderHolder = styled.View`
  align-items: center;
  justify-content: center;
  margin: ${({ theme }) => theme.spacer}px 0;
`;

/**
 * Being positioned absolutely, the button takes no room in the header, so the title stays centered
 * over the full width.
 */
const CloseButton = styled(IconButton)`
  position: absolute;
  right: ${({ theme }) => theme.spacer}px;
`;

const buttonStyle = { marginHorizontal: spacers.large, marginVertical: spacers.medium };

const ids = testIDs.addressSuggestion;

/** The sheet on which the member chooses between the address as entered and as verified. */
export function AddressSuggestions({ route }: ScreenProps<'AddressSuggestion'>) {
  const { manual, auto, onResult } = route.params;
  const { t } = i18nService.useTranslation();
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const sheet = useOpeningFocus();
  const market = useSelector(getMarketCode);
  // `current` draws the cards, while the listener reads `newest.current` at the moment of removal.
  // With `current` in the listener, the effect would have to subscribe again after each choice or
  // report an outdated one. The initial null stands for no choice yet.
  const [current, setCurrent, newest] = useStateWithRef<Address | null>(null);

  // The saga waits for a result, however the sheet is closed. It takes the first one and ignores a second.
  useEffect(
    () => navigation.addListener('beforeRemove', () => onResult(newest.current)),
    [navigation, onResult, newest],
  );
  useBackPress(closeScreen);

  // The order matters. If the member has tapped a card and then closes the sheet here, the
  // listener still reports that card on removal. Since null was reported first, the later address
  // is ignored.
  const closeWithoutChoice = () => {
    onResult(null);
    closeScreen();
  };

  // Cards are compared by reference, not by content, so two addresses with equal fields still
  // count as two choices. `manual` and `auto` must therefore be separate objects, or one tap would
  // mark both cards. The result is the very object from the route parameters, not a copy.
  const choice = (address: Address) => ({
    address,
    market,
    isSelected: current === address,
    onPress: () => setCurrent(address),
  });

  // The "Use selected" button is disabled while `current` is null, so a press on it implies a
  // choice. It needs no `onResult` call of its own, because closing the screen triggers the
  // listener.
  return (
    <Backdrop>
      <FocusTrap />
      <AddressSuggestionsWrapper ref={sheet} {...unspokenTestProps(ids.container)}>
        <HeaderHolder>
          <HeaderTitle title="Verify your address" />
          <CloseButton
            accessibilityLabel={t('common.close')}
            {...unspokenTestProps(testIDs.shipping.closeIconWrapper)}
            onPress={closeWithoutChoice}
          >
            <CloseIcon size={24} />
          </CloseButton>
        </HeaderHolder>
        <ScrollView role="radiogroup">
          <AddressSuggestion
            title="What you entered:"
            testID={ids.whatYouEnteredContainer}
            {...choice(manual)}
          />
          <AddressSuggestion
            title="Suggested address:"
            testID={ids.useSelectedContainer}
            {...choice(auto)}
          />
        </ScrollView>
        <GenericButton
          title="Use selected"
          disabled={!current}
          containerStyle={buttonStyle}
          {...unspokenTestProps(ids.useSelectedButton)}
          onPress={closeScreen}
        />
      </AddressSuggestionsWrapper>
    </Backdrop>
  );
}
