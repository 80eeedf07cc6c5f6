import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';

/** Of one height: a list that grows takes its end for a new one, and would ask for a failed page over and over. */
const Foot = styled.View`
  height: 76px;
  align-items: center;
  justify-content: center;
`;

interface NextPageFootProps {
  isLoading: boolean;
  /** Shown while it rests. */
  children?: ReactNode;
  /** Given after a page that failed, which the next scroll to the end asks for again, too. */
  onRetry?: () => void;
}

/** At the end of a list of which more is to come. */
export function NextPageFoot({ isLoading, children, onRetry }: NextPageFootProps) {
  const atRest = onRetry ? <NotLoaded onRetry={onRetry} /> : children;
  return <Foot>{isLoading ? <LoadingIndicator /> : atRest}</Foot>;
}
