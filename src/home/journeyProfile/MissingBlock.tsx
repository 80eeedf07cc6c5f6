import styled from 'styled-components/native';
import { TilePlaceholder } from '@/trackers/tile/tileParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';

const Failure = styled(NotLoaded)<{ $height: number }>`
  min-height: ${({ $height }) => $height}px;
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

interface MissingBlockProps {
  height: number;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Holds the place of a block of My Journey whose value hasn't come. */
export function MissingBlock({ height, hasFailed, onRetry }: MissingBlockProps) {
  if (hasFailed) return <Failure $height={height} onRetry={onRetry} />;
  return <TilePlaceholder $height={height} />;
}
