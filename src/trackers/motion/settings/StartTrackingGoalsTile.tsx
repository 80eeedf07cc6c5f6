/*
 * Draws a card with a title and a line of text that suggest setting a personal goal. It takes no
 * props and handles no press: the button that adds a goal belongs to the block around it.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { TileCard, TileDescription } from '@/trackers/tile/tileParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const ids = testIDs.motionTracker.settings.goalsEmptyTile;

/**
 * There is no margin at the bottom, so whatever follows the card sets its own distance.
 */
const Card = styled(TileCard)`
  margin: 8px 16px 0;
`;

const Description = styled(TileDescription)`
  color: ${colors.charcoal};
`;

/** Shown in place of the daily goals while there are none. */
export function StartTrackingGoalsTile() {
  const { t } = i18nService.useTranslation();
  return (
    <Card
      {...accessibilityProdOrQA({ testId: ids.container, accessible: false }, { accessible: true })}
    >
      <Text {...accessibilityProps(ids.title)}>{t('trackers.motion.startTracking')}</Text>
      <Description {...accessibilityProps(ids.description)}>
        {t('trackers.motion.setPersonalGoal')}
      </Description>
    </Card>
  );
}
