import { useState } from 'react';
import styled from 'styled-components/native';
import { VerdaloWordmark } from '@/assets/drawings/VerdaloWordmark';
import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';
import { FavoriteButton } from '@/recipes/favorites/FavoriteButton';
import { toggled } from '@/ui/controls/ticks';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { TextH2 } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { getSteps } from './cooking';
import { DirectionsCard } from './DirectionsCard';
import { FoldingSection } from './FoldingSection';
import { NutritionRows } from './NutritionRows';
import { ShareButton } from './ShareButton';
import { TimeAndServings } from './TimeAndServings';

const Body = styled.View`
  padding: 0 ${({ theme }) => theme.spacer}px;
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${Spacing.Three}px;
  padding: ${({ theme }) => theme.spacer}px 0;
`;

const Title = styled(TextH2).attrs({ role: 'heading' })`
  flex: 1;
`;

const Ingredient = styled.View`
  flex-direction: row;
  column-gap: ${Spacing.Three}px;
`;

const IngredientName = styled(Text).attrs({ weight: 'regular' })`
  flex: 1;
`;

const Foot = styled.View`
  align-self: center;
  margin: ${Spacing.Ten}px 0;
`;

interface RecipeDetailsInfoProps {
  recipe: Recipe;
  recipeCategory: string;
  onQuantityChange: (servings: number) => Promise<unknown>;
}

/** All that stands below the picture. */
export function RecipeDetailsInfo({
  recipe,
  recipeCategory,
  onQuantityChange,
}: RecipeDetailsInfoProps) {
  const { t } = i18nService.useTranslation();
  const [checkedDirections, setCheckedDirections] = useState<number[]>([]);

  const onDirectionsPress = (position: number) =>
    setCheckedDirections((checked) => toggled(checked, position));

  return (
    <Body>
      <TitleRow>
        <Title {...accessibilityProps(testIDs.recipeDetailsTitle)}>{recipe.displayName}</Title>
        <ShareButton recipe={recipe} recipeCategory={recipeCategory} />
        <FavoriteButton
          recipe={recipe}
          recipeCategory={recipeCategory}
          size={21}
          isModal
          isRecipeDetails
        />
      </TitleRow>
      <NutritionRows recipe={recipe} />
      <TimeAndServings recipe={recipe} onQuantityChange={onQuantityChange} />
      <FoldingSection
        title={t('verdalo.ingredients')}
        titleId={testIDs.recipeDetailsIngredientsTitle}
        iconId={testIDs.recipeDetailsIngredientsIcon}
      >
        {recipe.ingredients?.map(({ id, displayName }, index) => (
          <Ingredient
            key={id ?? index}
            accessible
            {...accessibilityProps(testIDs.recipeDetailsIngredientItem, {
              accessibilityLabel: displayName,
            })}
          >
            <Text color="blueDenim">•</Text>
            <IngredientName>{displayName}</IngredientName>
          </Ingredient>
        ))}
      </FoldingSection>
      <FoldingSection
        title={t('verdalo.directions')}
        titleId={testIDs.recipeDetailsDirectionsTitle}
        iconId={testIDs.recipeDetailsDirectionsIcon}
      >
        {getSteps(recipe).map((description, position) => (
          <DirectionsCard
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place, and two may read the same.
            key={position}
            description={description}
            isChecked={checkedDirections.includes(position)}
            onPress={() => onDirectionsPress(position)}
          />
        ))}
      </FoldingSection>
      <Foot
        accessible
        role="img"
        {...accessibilityProps(testIDs.recipeDetailsBottomImage, {
          accessibilityLabel: t('verdalo.image'),
        })}
      >
        <VerdaloWordmark />
      </Foot>
    </Body>
  );
}
