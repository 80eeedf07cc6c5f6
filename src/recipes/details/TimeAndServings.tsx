/*
 * Shows one row with the total time of a recipe and its servings. The servings come from
 * getServings and are either a plain text, for a locked recipe, or a ServingsFilter whose choice
 * goes to the parent through onQuantityChange. The row keeps no state of its own: another number
 * appears only when the parent passes a changed recipe.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { getServings, getTotalTime } from './cooking';
import { ServingsFilter } from './ServingsFilter';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${Spacing.Two}px;
  padding: ${({ theme }) => theme.spacer}px 0;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.primaryBorder};
`;

/**
 * Takes the width that is left over, which pushes the servings to the far end of the row.
 */
const Time = styled.View`
  flex: 1;
`;

interface TimeAndServingsProps {
  recipe: Recipe;
  onQuantityChange: (servings: number) => Promise<unknown>;
}

export function TimeAndServings({ recipe, onQuantityChange }: TimeAndServingsProps) {
  const { t } = i18nService.useTranslation();
  // Only an undefined time is shown as a dash. A time of 0 is a real value and reads "0 min."
  const { prepMinutesElapsed, isLocked, displayName } = recipe;
  // An adjusted number wins over the recipe's own: a recipe for 4 that was scaled to 6 shows 6
  // here.
  const servings = getServings(recipe);
  return (
    <Row>
      <Icon
        name="Access-Time"
        color={colors.lightGrey}
        testID={testIDs.recipeDetailsTimeIcon}
        accessibilityLabel={t('verdalo.timeCookIcon')}
      />
      <Time>
        <CaptionText
          weight="regular"
          color="charcoal"
          {...accessibilityProps(testIDs.recipeDetailsTimeTitle)}
        >
          {t('verdalo.totalTime')}
        </CaptionText>
        <TextH4 {...accessibilityProps(testIDs.recipeDetailsTime)}>
          {prepMinutesElapsed === undefined ? '–' : getTotalTime(prepMinutesElapsed)}
        </TextH4>
      </Time>
      {isLocked ? (
        <TextH4>{`${servings} ${t('verdalo.servings')}`}</TextH4>
      ) : (
        <ServingsFilter
          numberOfServings={servings}
          displayName={displayName}
          onDone={onQuantityChange}
        />
      )}
    </Row>
  );
}
