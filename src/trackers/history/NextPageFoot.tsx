import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';

const Foot = styled.View`
  height: 76px;
  align-items: center;
  justify-content: center;
`;

interface NextPageFootProps {
  isLoading: boolean;
  /** Shown while it rests. */
  children?: ReactNode;
}

/** At the end of a list of which more is to come. After a page that failed it rests until the next scroll. */
export function NextPageFoot({ isLoading, children }: NextPageFootProps) {
  return <Foot>{isLoading ? <LoadingIndicator /> : children}</Foot>;
}
