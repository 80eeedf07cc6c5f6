/*
 * Draws a label with its value as one rounded row, and a skeleton to show in its place. The row is
 * built once and then wrapped in a button if there is something to press, so the read-only and the
 * pressable form look the same.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { BlueText } from '@/home/journeyProfile/journeyParts';
import { TileCover } from '@/trackers/tile/tileParts';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { TextH3 } from '@/ui/text/textVariants';
import { FadingButton } from '@/ui/touch/FadingButton';

/**
 * Shared by the row and its skeleton, so that the content below doesn't jump when one replaces the
 * other.
 */
export const ROW_HEIGHT = 55;

const Place = styled.View`
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

const DetailContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
  min-height: ${ROW_HEIGHT}px;
  padding: 0 ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme }) => theme.colors.selago};
`;

export const GrayText = styled(TextH3).attrs({ color: 'charcoal' })``;

interface DetailRowProps {
  label: string;
  /** If there is none, the row shows "Add". */
  value?: string | null;
  /** Covers the row with a skeleton while the value is refetched or saved. */
  isLoading?: boolean;
  /** Without it, the row is read-only. */
  onPress?: () => void;
}

export function DetailRow({ label, value, isLoading = false, onPress }: DetailRowProps) {
  const { t } = i18nService.useTranslation();
  // An empty string counts as no value too. The button's accessibility label uses the same text,
  // for example "Height Add".
  const shown = value || t('trackers.hydration.add');
  // While loading, the cover lies on top and the row stays mounted, so a focused row keeps its
  // focus.
  const row = (
    <DetailContainer>
      <GrayText>{label}</GrayText>
      <BlueText>{shown}</BlueText>
      {isLoading && <TileCover />}
    </DetailContainer>
  );
  return (
    <Place>
      {onPress ? (
        <FadingButton accessibilityLabel={`${label} ${shown}`} onPress={onPress}>
          {row}
        </FadingButton>
      ) : (
        row
      )}
    </Place>
  );
}

export function DetailSkeleton() {
  return (
    <Place>
      <SkeletonLoading style={{ height: ROW_HEIGHT }} />
    </Place>
  );
}
