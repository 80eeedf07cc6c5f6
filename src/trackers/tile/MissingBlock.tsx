import styled from 'styled-components/native';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { TextH3 } from '@/ui/text/textVariants';
import { OutlinedTile, TilePlaceholder } from './tileParts';

const Failure = styled(NotLoaded)`
  flex-grow: 1;
  padding: ${({ theme }) => theme.spacer / 2}px 0 0;
`;

interface MissingBlockProps {
  /** Says which block has failed: several may, one below the other. */
  title: string;
  height: number;
  hasFailed: boolean;
  onRetry: () => void;
}

/** The placeholder for a block of My Journey whose value hasn't loaded. */
export function MissingBlock({ title, height, hasFailed, onRetry }: MissingBlockProps) {
  if (!hasFailed) return <TilePlaceholder $height={height} />;
  return (
    <OutlinedTile onPress={onRetry} style={{ minHeight: height }}>
      <TextH3 color="charcoal">{title}</TextH3>
      <Failure onRetry={onRetry} />
    </OutlinedTile>
  );
}
