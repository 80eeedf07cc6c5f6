/*
 * Shows the member's shipping addresses and turns presses into store actions. The addresses and
 * the flags for loading, failure and notices all come from selectors, so the screen holds no copy
 * that could go stale. Each time it gains focus it asks for the list again, which picks up changes
 * made in the forms. The confirmation flags have to be reset from here: those for adding and for a
 * new default as soon as they are seen, the one for a deletion when the screen loses focus.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { FlatList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { ALABAMA, AlabamaTaxNotice } from '@/profile/shipping/AlabamaTaxNotice';
import {
  ADD_SHIPPING_ADDRESS,
  DELETE_SHIPPING_ADDRESS,
  GET_SHIPPING_ADDRESSES,
  SET_AS_DEFAULT_ADDRESS,
  UNDO_DELETE_SHIPPING_ADDRESS,
} from '@/profile/shipping/actions';
import type { ListedAddress } from '@/profile/shipping/records';
import {
  getHasShippingListFailed,
  getIsShippingListLoading,
  getIsShowAddShippingAddressConfirmation,
  getIsShowSetDefaultShippingAddressConfirmation,
  getisShowDeleteConfirmation,
  getisUpdateBlocked,
  getShippingAddresses,
} from '@/profile/shipping/selectors';
import { SuccessNotice, UndoNotice } from '@/profile/undo/notices';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { spacers } from '@/ui/theme/spacing';
import { AddressTile } from './AddressTile';

const SUCCESS_NOTICE_MS = 1000;

const FlexContainer = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

/** Together with the notice's own margin, these margins make the notice as wide as the cards. */
const NoticeHolder = styled.View`
  margin: -${spacers.small}px ${spacers.small}px ${spacers.small}px;
`;

/**
 * `flexGrow` lets the content fill the screen even when the list is empty, which gives the failure
 * page the full height.
 */
const listStyle = { flexGrow: 1, paddingTop: spacers.medium };

const { main } = structuredScreens;

export function ShippingAddresses() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useBaseViewSetup();

  const market = useSelector(getMarketCode);
  // Stands in for a list that hasn't loaded yet. The screen then stays empty, without a message,
  // unless loading has failed.
  const addresses = useSelector(getShippingAddresses) ?? [];
  const isLoading = useSelector(getIsShippingListLoading);
  const hasFailed = useSelector(getHasShippingListFailed);
  // Keeps the refresh spinner away while an update is blocked. `isLoading` alone still disables
  // the buttons that set a default.
  const isBlocked = useSelector(getisUpdateBlocked);
  const isDeleted = useSelector(getisShowDeleteConfirmation);
  const isAdded = useSelector(getIsShowAddShippingAddressConfirmation);
  const isDefaultSet = useSelector(getIsShowSetDefaultShippingAddressConfirmation);

  // Serves both the retry button and the pull to refresh.
  const load = () => dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());

  // Runs on every focus and not just on mount, so a return from a form reloads the list. The
  // callback must stay memoized: a new function on each render would run the effect again, and
  // with it the request.
  useFocusEffect(
    useCallback(() => {
      // Dispatches directly, because `load` is a new function on each render and would undo the
      // memoization as a dependency.
      dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());
      return () => {
        // Ends the offer to undo when the member leaves, so it isn't there on return. The deletion
        // itself goes on.
        dispatch(DELETE_SHIPPING_ADDRESS.COMPLETED());
      };
    }, [dispatch]),
  );

  // `isAdded` starts no notice on this screen; it is just cleared.
  useEffect(() => {
    if (isAdded) dispatch(ADD_SHIPPING_ADDRESS.COMPLETED());
    // Reset the flag now: the notice has started, and hides by itself after its set time.
    if (isDefaultSet) dispatch(SET_AS_DEFAULT_ADDRESS.COMPLETED());
  }, [isAdded, isDefaultSet, dispatch]);

  // A single address leaves nothing to choose, so the default mark and button appear from two
  // addresses on.
  const renderAddress = ({ item: address }: { item: ListedAddress }) => {
    const { addressId } = address;
    return (
      <AddressTile
        address={address}
        market={market}
        showDefault={addresses.length > 1}
        isListLoading={isLoading}
        onPress={() => navigation.navigate(main.editShipping.main, { addressId, address })}
        onSetAsDefault={() => dispatch(SET_AS_DEFAULT_ADDRESS.TRIGGER(addressId))}
      />
    );
  };

  // The undo notice is mounted only while the screen has focus, so it can't show from behind a
  // form. The tax notice looks at the first address alone: one in Alabama further down doesn't
  // bring it up.
  return (
    <FlexContainer>
      <SuccessNotice
        isShow={isDefaultSet}
        title={t('profile.tiles.shippingAddresses.successUpdated')}
        durationMs={SUCCESS_NOTICE_MS}
        isUndoShown={isDeleted}
      />
      {isFocused && (
        <UndoNotice
          isShow={isDeleted}
          title={t('profile.tiles.shippingAddresses.deleted')}
          onUndo={() => dispatch(UNDO_DELETE_SHIPPING_ADDRESS.STARTED())}
        />
      )}
      <FlatList
        testID="shipping-address-list"
        data={addresses}
        keyExtractor={({ addressId }) => addressId}
        renderItem={renderAddress}
        contentContainerStyle={listStyle}
        ListHeaderComponent={
          addresses[0]?.stateProvince === ALABAMA ? (
            <NoticeHolder>
              <AlabamaTaxNotice />
            </NoticeHolder>
          ) : null
        }
        ListEmptyComponent={hasFailed ? <PageNotLoaded onRetry={load} /> : null}
        refreshControl={<RefreshControl refreshing={isLoading && !isBlocked} onRefresh={load} />}
      />
      <AddEntryButton
        title={t('profile.tiles.shippingAddresses.addNew')}
        onPress={() => navigation.navigate(main.addShippingAddress)}
      />
    </FlexContainer>
  );
}
