import styled from 'styled-components/native';
import { BetaIndicator } from '@/ui/controls/BetaIndicator';
import { Icon } from '@/ui/icons/Icon';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import type { TextProps } from '@/ui/text/Text';
import { MainHeader, SmallBodyText } from '@/ui/text/textVariants';
import { type ColorName, colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Pressable } from '@/ui/touch/Pressable';

/** The two tabs that show tiles, as analytics names them. */
export type HomeTab = 'today' | 'journey_profile';

/** What a screen passes to a tracker's tile. */
export interface TileProps {
  onPress: () => void;
  isBeta?: boolean;
}

export const TileCard = styled.View`
  margin-bottom: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.opal};
`;

/** Can be pressed as a whole. Screen readers and the Tab key skip it, and reach the links in it one after the other. */
export const OutlinedTile = styled(Pressable).attrs({ accessible: false, tabIndex: -1 })`
  margin-bottom: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** As high as the card that it stands in for, so that loading causes no layout shift. */
export const TilePlaceholder = styled(SkeletonLoading)<{ $height: number }>`
  height: ${({ $height }) => $height}px;
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

/** Covers a tile while it reloads. If a placeholder replaced the tile, the keyboard focus would be lost. */
export const TileCover = styled(SkeletonLoading)`
  position: absolute;
  inset: -1px;
  pointer-events: none;
`;

export const TileHeaderRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
`;

export const TileDescription = styled(SmallBodyText).attrs({
  weight: 'regular',
  color: 'blackMineShaft',
  lineHeight: 'medium',
})`
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

const IconWrapper = styled.View<{ $color: ColorName }>`
  align-items: center;
  justify-content: center;
  width: 24px;
  height: 24px;
  border-radius: ${Radius.full}px;
  background-color: ${({ $color }) => colors[$color]};
`;

const TitleRow = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

const Title = styled(MainHeader)`
  flex-shrink: 1;
`;

const habitLooks = {
  meal: { glyph: 'Eating', color: 'teal2' },
  water: { glyph: 'Hydration', color: 'sky' },
  motion: { glyph: 'Motion', color: 'darkOrange' },
  mind: { glyph: 'Mind', color: 'lightPurple' },
  sleep: { glyph: 'Sleep', color: 'calypso' },
  surroundings: { glyph: 'Surroundings', color: 'redViolet' },
} as const;

export type TileHabit = keyof typeof habitLooks;

export function TileIcon({ habit }: { habit: TileHabit }) {
  const { glyph, color } = habitLooks[habit];
  return (
    <IconWrapper $color={color}>
      <Icon name={glyph} size={16} color={colors.white} />
    </IconWrapper>
  );
}

interface TileTitleProps extends TextProps {
  testId: string;
  isBeta?: boolean;
}

/** Takes the width that the rest of the header leaves. */
export function TileTitle({ testId, isBeta, ...rest }: TileTitleProps) {
  return (
    <TitleRow>
      <Title {...rest} {...accessibilityProps(testId)} />
      {isBeta && <BetaIndicator />}
    </TitleRow>
  );
}

export function TileChevron({ testId }: { testId?: string }) {
  return <Icon name="Chevron-Right" color={colors.utilityGray} {...accessibilityProps(testId)} />;
}
