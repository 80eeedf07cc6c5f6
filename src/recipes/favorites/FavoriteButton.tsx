import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { watchSignOut } from '@/core/http/memberToken';
import type { Dispatch } from '@/core/store/storeAccess';
import { tealium } from '@/core/telemetry/tealium';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { announcements } from '@/platform/announcements/announcements';
import type { Recipe } from '@/recipes/entities';
import { recipeActions } from '@/recipes/recipeActions';
import { Icon } from '@/ui/icons/Icon';
import { displayTypes, useSnackbar } from '@/ui/overlays/snackbarContext';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { Touchable } from '@/ui/touch/Touchable';

const TOUCH_SIZE = 40;

interface FavoriteButtonProps {
  recipe: Pick<Recipe, 'id' | 'displayName' | 'favorite'>;
  /** Names the list that the recipe was opened from, for analytics. */
  recipeCategory?: string;
  /** Raises the snackbar above a large button. */
  isModal?: boolean;
  isRecipeDetails?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The heart. A new favourite is sent at once; a removal waits, and can be undone. */
export function FavoriteButton({
  recipe: { id, displayName, favorite },
  recipeCategory = '',
  isModal = false,
  isRecipeDetails = false,
  size,
  style,
}: FavoriteButtonProps) {
  const dispatch = useDispatch<Dispatch>();
  const { showSnackbar, hideSnackbar } = useSnackbar();
  const route = useRoute();
  const heart = useRef<View>(null);

  const track = (name: string) =>
    tealium.trackEvent(`recipe_${name}`, {
      event_name: `${name}_click`,
      recipe_name: displayName,
      recipe_category: recipeCategory,
      screen_name: route.name,
    });

  const add = () => {
    track('favorite');
    // The snackbar may still offer to undo this recipe's removal.
    hideSnackbar();
    dispatch(recipeActions.addToFavorites(id));
  };

  const remove = async () => {
    track('unfavorite');
    const undo = await dispatch(recipeActions.removeFromFavorites(id));
    // Undefined if `requestMiddleware` has dropped the thunk, because the member's tokens have vanished.
    if (!undo) return;
    // The snackbar outlasts a sign-out, and its undo must not touch the next member's favourites.
    const hasSignedOut = watchSignOut();
    const takeBack = () => {
      if (hasSignedOut()) return;
      dispatch(recipeActions.undoRecipeFavorite(undo));
      // Move the focus back to the heart: "Undo", which had it, disappears with the snackbar.
      if (heart.current) moveAccessibilityFocus(heart.current);
    };
    showSnackbar(
      'Removed from Favorites',
      { text: 'Undo', cb: takeBack },
      { displayType: isModal ? displayTypes.modal : undefined },
    );
  };

  const toggle = favorite ? remove : add;

  const toggleAloud = () => {
    toggle();
    const change = favorite ? 'deleted from' : 'added to';
    announcements.announce(`Recipe ${displayName} was ${change} favorites`);
  };

  const detailsColor = favorite ? colors.blueDenim : colors.lightGrey;
  return (
    <Touchable
      setRef={heart}
      type="highlightLink"
      fromCenter
      role="button"
      accessibilityLabel={`${favorite ? 'Remove from' : 'Add to'} favorites - ${displayName}`}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={toggleAloud}
      // On an iPhone, VoiceOver's double tap isn't reported as an accessibility action.
      onAccessibilityTap={toggleAloud}
      onPress={toggle}
      style={[styles.touchArea, style]}
      {...unspokenTestProps(testIDs.recipeDetailsFavIcon)}
    >
      <Icon
        name={favorite ? 'Favorite_Filled' : 'Favorite_Border'}
        size={size}
        color={isRecipeDetails ? detailsColor : undefined}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    borderRadius: TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
