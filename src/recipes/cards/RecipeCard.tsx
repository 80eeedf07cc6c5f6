import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH4 } from '@/ui/text/textVariants';
import { borderRadius } from '@/ui/theme/shape';
import { margins } from '@/ui/theme/spacing';
import { Touchable } from '@/ui/touch/Touchable';
import type { CardRecipe } from './CardRecipe';
import { Image } from './Image';
import { slugOf } from './slugOf';

export interface RecipeDetailsParams {
  recipe: CardRecipe;
  /** Names the list that the recipe was opened from, for analytics. */
  recipeCategory?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Recipe Details': RecipeDetailsParams;
  }
}

/** Includes the gap to the next card. */
export const SMALL_CARD_WIDTH = 160;
export const CARD_GAP = margins.medium;

interface RecipeCardProps extends RecipeDetailsParams {
  /** For a row of cards; otherwise the card is as wide as its list. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const RecipeCard = memo(function RecipeCard({
  recipe,
  recipeCategory,
  small = false,
  style,
}: RecipeCardProps) {
  // Stay in this screen's navigator: the search has its own details screen for the recipes that are opened there.
  const { navigate } = useNavigation(true);
  const { displayName, thumbnailUrl } = recipe;
  const time = recipe.cookingTime || recipe.timeElapsedFriendly;
  return (
    <Touchable
      testID="TC0"
      role="button"
      accessibilityLabel={time ? `${displayName}, ${time}` : displayName}
      style={[styles.card, small && styles.small, style]}
      onPress={() =>
        navigate(structuredScreens.main.recipeDetails.root, { recipe, recipeCategory })
      }
    >
      <Image
        {...unspokenTestProps(slugOf(displayName))}
        source={{ uri: thumbnailUrl }}
        style={styles.picture}
      />
      <TextH4 lineHeight="small">{displayName}</TextH4>
      <CaptionText color="blackMedium" weight="regular" style={styles.time}>
        {time}
      </CaptionText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: borderRadius.normal },
  // Fits a name of two lines, so that scrolling to such a card causes no layout shift.
  small: { width: SMALL_CARD_WIDTH - CARD_GAP, minHeight: 206, marginRight: CARD_GAP },
  picture: { height: 140, borderRadius: 3, marginBottom: margins.small },
  time: { marginTop: 2 },
});
