/*
 * Renders the totals of a day: counts by kind of entry at the top, and a white box with the
 * consumables below. The numbers come ready-made in the dashboard's `meal_types` and
 * `nutritional_facts`; the logs are not added up here. Two constant tables tie the kinds to their
 * labels and test IDs, and they differ in how a zero is treated. The caller can pass a node that
 * closes the box.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { MealDashboard } from '@/trackers/meal/api';
import { consumables } from '@/trackers/meal/consumables';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const ids = testIDs.mealTracker.tile.summary;

/** Fits one line of counts or two, so that the first snack causes no layout shift. */
export const KINDS_HEIGHT = 70;

/**
 * Shown even at 0, unlike `otherKinds`. `as const` keeps the names as literal types, so a lookup
 * such as `kinds?.[name]` is checked against the fields of the dashboard.
 */
const mealKinds = [
  { name: 'zestlets', label: 'trackers.meal.zestlet', testId: ids.zestlet },
  { name: 'vdo', label: 'verdalo.verdalo', testId: ids.verdalo },
] as const;

/**
 * These appear only with a count above zero: a day with one snack and no whey shows the snack
 * alone. The order here is the order on the screen.
 */
const otherKinds = [
  { name: 'snack', label: 'trackers.meal.snack', testId: ids.snack },
  { name: 'eaa', label: 'trackers.meal.EAAShort', testId: ids.eaa },
  { name: 'whey', label: 'trackers.meal.whey', testId: ids.wheyProtein },
  { name: 'other', label: 'trackers.meal.other', testId: ids.other },
] as const;

/**
 * A minimum rather than a fixed height, so counts that wrap onto a further line on a narrow screen
 * make the block grow instead of overflowing.
 */
const Summary = styled.View`
  justify-content: center;
  min-height: ${KINDS_HEIGHT}px;
`;

const HorizontalWrapper = styled.View`
  flex-flow: row wrap;
  justify-content: center;
  column-gap: ${({ theme }) => theme.spacer}px;
`;

const MealText = styled(TextH3).attrs({ color: 'teal2' })``;

const SmallCaptionText = styled(CaptionText).attrs({ lineHeight: 'xlSmall' })``;

const NonMealText = styled(SmallCaptionText).attrs({ color: 'charcoal' })``;

const WhiteBox = styled.View`
  padding: 0 4px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.white};
`;

const AdditionalValuesWrapper = styled.View`
  flex-flow: row wrap;
  justify-content: space-around;
  gap: 4px;
  padding: 12px 0;
`;

const AdditionalValue = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 2px;
`;

const AdditionaValueText = styled(NonMealText).attrs({ weight: 'regular' })``;

interface MealSummaryProps {
  day: MealDashboard;
  /** Under the greens, fats and condiments, in their box. */
  calories?: ReactNode;
}

/** What a day's meals add up to, as the back end counts it. */
export function MealSummary({ day, calories }: MealSummaryProps) {
  const { t } = i18nService.useTranslation();
  // Either part may be absent from the day. The meal kinds and the consumables then read 0, and
  // the line of other kinds stays empty.
  const { meal_types: kinds, nutritional_facts: facts } = day;
  // The name of a consumable does three jobs below: it picks the count from the facts, the test
  // IDs, and the translation `trackers.meal.<name>`. A new consumable needs an entry in each of
  // these places.
  return (
    <>
      <Summary>
        <HorizontalWrapper>
          {mealKinds.map(({ name, label, testId }) => (
            <TextH3 key={name} {...accessibilityProps(testId)}>
              {kinds?.[name] ?? 0} <MealText>{t(label)}</MealText>
            </TextH3>
          ))}
        </HorizontalWrapper>
        <HorizontalWrapper>
          {otherKinds
            .filter(({ name }) => kinds?.[name])
            .map(({ name, label, testId }) => (
              <SmallCaptionText key={name} {...accessibilityProps(testId)}>
                {kinds?.[name]} <NonMealText>{t(label)}</NonMealText>
              </SmallCaptionText>
            ))}
        </HorizontalWrapper>
      </Summary>
      <WhiteBox>
        <AdditionalValuesWrapper>
          {consumables.map(({ name, glyph }) => (
            <AdditionalValue key={name}>
              <SmallCaptionText {...accessibilityProps(ids[name].count)}>
                {facts?.[name] ?? 0}
              </SmallCaptionText>
              <Icon name={glyph} size={16} color={colors.utilityGray} />
              <AdditionaValueText {...accessibilityProps(ids[name].label)}>
                {t(`trackers.meal.${name}`)}
              </AdditionaValueText>
            </AdditionalValue>
          ))}
        </AdditionalValuesWrapper>
        {calories}
      </WhiteBox>
    </>
  );
}
