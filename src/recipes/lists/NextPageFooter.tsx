import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { Spacing } from '@/ui/theme/spacing';
import type { useFurtherPages } from './useFurtherPages';

/** The height is fixed: a list whose length changes reports its end again, and would request the page for ever. */
const Frame = styled.View`
  height: ${Spacing.TwentyFour}px;
  align-items: center;
  justify-content: center;
`;

interface NextPageFooterProps {
  pages: ReturnType<typeof useFurtherPages>;
  /** Stands in for the spinner until the page is asked for. */
  hint?: ReactElement;
}

/** The end of a list that has more to load. */
export function NextPageFooter({ pages: { stage, loadNext }, hint }: NextPageFooterProps) {
  const looks = {
    resting: hint ?? <LoadingIndicator />,
    loading: <LoadingIndicator />,
    failed: <NotLoaded onRetry={loadNext} />,
  };
  return <Frame testID="next-page">{looks[stage]}</Frame>;
}
