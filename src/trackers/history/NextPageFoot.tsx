import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';

/** Has a fixed height: if the list grew, it would call `onEndReached` again and request a failed page over and over. */
const Foot = styled.View`
  height: 76px;
  align-items: center;
  justify-content: center;
`;

interface NextPageFootProps {
  isLoading: boolean;
  /** Shown while no page is loading, unless the last one has failed. */
  children?: ReactNode;
  /** Pass it only after a page has failed to load. The next scroll to the end requests that page again, too. */
  onRetry?: () => void;
}

/** The footer of a list that has more pages. */
export function NextPageFoot({ isLoading, children, onRetry }: NextPageFootProps) {
  const atRest = onRetry ? <NotLoaded onRetry={onRetry} /> : children;
  return <Foot>{isLoading ? <LoadingIndicator /> : atRest}</Foot>;
}
