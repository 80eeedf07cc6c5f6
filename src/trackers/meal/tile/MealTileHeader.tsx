import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import type { MealDashboard } from '@/trackers/meal/api';
import {
  TileChevron,
  TileHeaderRow,
  TileIcon,
  type TileProps,
  TileTitle,
} from '@/trackers/tile/tileParts';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { MealCount } from './MealCount';

const ids = testIDs.mealTracker.tile;

const DayWord = styled(Text).attrs({ size: 'small', weight: 'regular', color: 'charcoal' })``;

interface MealTileHeaderProps extends TileProps {
  day: MealDashboard;
  isMain: boolean;
}

export function MealTileHeader({ day, isMain, isBeta, onPress }: MealTileHeaderProps) {
  const { t } = i18nService.useTranslation();
  return (
    <InlineButton
      onPress={withSingleTap(onPress)}
      {...accessibilityProdOrQA({ testId: ids.headerBlock, accessible: false })}
    >
      <TileHeaderRow>
        {isMain && <TileIcon habit="meal" />}
        {isMain ? (
          <TileTitle testId={ids.title} isBeta={isBeta}>
            {t('trackers.meal.mealTracking')}
          </TileTitle>
        ) : (
          <TileTitle testId={ids.title} size="preLarge">
            {timeProcessing.format(new Date(), 'MMMM DD, YYYY')}
            <DayWord> (today)</DayWord>
          </TileTitle>
        )}
        <MealCount logged={day.meals_logged} goal={day.goal} />
        {isMain && <TileChevron testId={ids.chevronRight} />}
      </TileHeaderRow>
    </InlineButton>
  );
}
