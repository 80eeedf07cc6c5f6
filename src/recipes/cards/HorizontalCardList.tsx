/*
 * Shows a header above a horizontal list of small recipe cards. The slug made from the title links
 * the test IDs of the header and the list, so these change with the title's text. The list
 * computes each card's position from fixed widths instead of measuring it, which ties it to the
 * card's size and to the padding in the styles below.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { margins, paddings } from '@/ui/theme/spacing';
import type { CardRecipe } from './CardRecipe';
import { CARD_GAP, RecipeCard, SMALL_CARD_WIDTH } from './RecipeCard';
import { RowHeader } from './RowHeader';
import { slugOf } from './slugOf';

interface HorizontalCardListProps {
  title: string;
  recipes: CardRecipe[];
  recipeCategory?: string;
  /**
   * Goes on to the header, which shows its link only if this is given.
   */
  onViewAll?: () => void;
  /** What a screen reader says between the title and the cards. */
  accessibilityLabel?: string;
}

/**
 * The width already includes the gap after the card, so card 2 starts at the screen padding plus
 * 320. Change `paddingLeft` of `cards` and this offset together, or the list will render the wrong
 * cards for a scroll position.
 */
function getItemLayout(_: unknown, index: number) {
  return { index, length: SMALL_CARD_WIDTH, offset: paddings.screen + SMALL_CARD_WIDTH * index };
}

/** A titled row of small cards. A card is rendered, and its picture loaded, as it nears the screen. */
export function HorizontalCardList({
  title,
  recipes,
  recipeCategory,
  onViewAll,
  accessibilityLabel,
}: HorizontalCardListProps) {
  const slug = slugOf(title);
  return (
    <View style={styles.row}>
      <RowHeader title={title} slug={slug} onViewAll={onViewAll} />
      {accessibilityLabel && (
        <View accessible accessibilityLabel={accessibilityLabel} style={styles.spokenStrip} />
      )}
      <FlatList
        {...unspokenTestProps(`${slug}-scroll`)}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        data={recipes}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <RecipeCard small recipe={item} recipeCategory={recipeCategory} />
        )}
        getItemLayout={getItemLayout}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={3}
      />
    </View>
  );
}

/**
 * The last card brings its own gap on the right. The right padding is smaller by that gap, so that
 * the row ends with the same space as it starts with.
 */
const styles = StyleSheet.create({
  row: { marginBottom: margins.large },
  spokenStrip: { height: 1 },
  cards: { paddingLeft: paddings.screen, paddingRight: paddings.screen - CARD_GAP },
});
