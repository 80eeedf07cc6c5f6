import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH4 } from '@/ui/text/textVariants';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { getRecipeNutritions } from './nutrition';

const Row = styled.View`
  flex-direction: row;
  padding: ${Spacing.Three}px ${Spacing.One}px;
`;

const PortionRow = styled(Row)`
  border-radius: ${Radius.s}px;
  background-color: ${({ theme }) => theme.colors.selago};
`;

const MacroRow = styled(Row)`
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.primaryBorder};
`;

const Cell = styled.View`
  flex: 1;
`;

const Count = styled(TextH4)`
  text-align: center;
`;

/** Lets a single word be wider than its cell: otherwise, a small phone would break "Carbohidratos" in two. */
const Name = styled(CaptionText).attrs({
  weight: 'regular',
  color: 'charcoal',
  letterSpacing: 0,
})<{ $isOneWord: boolean }>`
  margin: 0 ${({ $isOneWord }) => ($isOneWord ? -Spacing.Two : Spacing.Half)}px;
  text-align: center;
`;

interface ItemProps {
  /** Missing where the back end doesn't know it. */
  count: number | undefined;
  unit?: string;
  name: string;
  testId: string;
}

function Item({ count, unit = '', name, testId }: ItemProps) {
  const value = count === undefined ? '–' : `${count}${unit}`;
  return (
    <Cell accessible accessibilityLabel={`${value} ${name}`}>
      <Count {...unspokenTestProps(`${testId}-count`)}>{value}</Count>
      <Name $isOneWord={!name.includes(' ')} {...unspokenTestProps(testId)}>
        {name}
      </Name>
    </Cell>
  );
}

/** The portions and the macros of one serving. */
export function NutritionRows({ recipe }: { recipe: Recipe }) {
  const { t } = i18nService.useTranslation();
  const { leanType, greens, healthyFats, condiments } = getRecipeNutritions(recipe);
  const { calories, fat, carbs, protein } = recipe;
  return (
    <>
      <PortionRow {...unspokenTestProps(testIDs.recipeDetailsHealthInfo)}>
        {leanType && <Item {...leanType} testId={testIDs.recipeDetailsLeanType} />}
        <Item {...greens} testId={testIDs.recipeDetailsGreens} />
        <Item {...healthyFats} testId={testIDs.recipeDetailsHealthyFats} />
        <Item {...condiments} testId={testIDs.recipeDetailsCondiments} />
      </PortionRow>
      <MacroRow {...unspokenTestProps(testIDs.recipeDetailsNutritionInfo)}>
        <Item count={calories} name={t('verdalo.cal')} testId={testIDs.recipeDetailsKcal} />
        <Item count={fat} unit=" g" name={t('verdalo.fat')} testId={testIDs.recipeDetailsFat} />
        <Item
          count={carbs}
          unit=" g"
          name={t('verdalo.carbs')}
          testId={testIDs.recipeDetailsCarbs}
        />
        <Item
          count={protein}
          unit=" g"
          name={t('verdalo.protein')}
          testId={testIDs.recipeDetailsProtein}
        />
      </MacroRow>
    </>
  );
}
