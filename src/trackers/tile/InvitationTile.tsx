/*
 * Draws a card that can be pressed as a whole: a habit's icon, a title and a chevron in one row,
 * with the description below. Texts, test IDs and the press handler come from the caller. The
 * title's look and the card's height are exported, so that other tiles can match them.
 */
import type { ReactNode } from 'react';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import {
  TileCard,
  TileChevron,
  TileDescription,
  type TileHabit,
  TileHeaderRow,
  TileIcon,
  type TileProps,
  TileTitle,
} from './tileParts';

/** The tile's height if its description has two lines. */
export const INVITATION_HEIGHT = 106;

/**
 * Tiles that stand in for a tracker that hasn't loaded spread this into their own title, so a
 * change here shows there too.
 */
export const invitationTitleLook = { size: 'regular', color: 'charcoal' } as const;

/**
 * A minimum, so a longer description makes the card grow.
 */
const cardStyle = { minHeight: INVITATION_HEIGHT };

interface InvitationTileProps extends TileProps {
  habit: TileHabit;
  title: string;
  description: ReactNode;
  testIds: { container: string; title: string; description: string; chevronRight?: string };
}

/** Leads to a tracker from My Journey, and from Today while it is switched off there. */
export function InvitationTile({
  habit,
  title,
  description,
  testIds,
  isBeta,
  onPress,
}: InvitationTileProps) {
  return (
    <TileCard
      as={FadingButton}
      style={cardStyle}
      onPress={withSingleTap(onPress)}
      {...accessibilityProdOrQA({ testId: testIds.container, accessible: false })}
    >
      <TileHeaderRow>
        <TileIcon habit={habit} />
        <TileTitle {...invitationTitleLook} testId={testIds.title} isBeta={isBeta}>
          {title}
        </TileTitle>
        <TileChevron testId={testIds.chevronRight} />
      </TileHeaderRow>
      <TileDescription {...accessibilityProps(testIds.description)}>{description}</TileDescription>
    </TileCard>
  );
}
