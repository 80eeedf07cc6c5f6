/*
 * An icon button that shares the recipe through shareRecipe and ignores further presses until that
 * call has resolved.
 */
import { useRef } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { shareRecipe } from './shareRecipe';

export function ShareButton({
  recipe,
  recipeCategory,
}: {
  recipe: Recipe;
  recipeCategory: string;
}) {
  const { t } = i18nService.useTranslation();
  // A ref, not state: a second press reads the new value at once, without waiting for a render,
  // and nothing on screen depends on it.
  const isPreparing = useRef(false);

  const onShare = async () => {
    // The picture may take seconds, and each press meanwhile would open another sheet.
    if (isPreparing.current) return;
    isPreparing.current = true;
    // This resolves when the sheet has been asked to open, not when it closes, so the button works
    // again from then on.
    await shareRecipe(recipe, recipeCategory);
    isPreparing.current = false;
  };

  return (
    <IconButton
      accessibilityLabel={t('verdalo.shareRecipe')}
      {...accessibilityProps(testIDs.recipeDetailsShareIcon)}
      onPress={withSingleTap(onShare)}
    >
      <Icon name="Share" color={colors.lightGrey} />
    </IconButton>
  );
}
