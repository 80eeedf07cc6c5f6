import styled from 'styled-components/native';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';

const Foot = styled.View`
  height: 76px;
  align-items: center;
  justify-content: center;
`;

/** At the end of a list of which more is to come. After a page that failed it rests until the next scroll. */
export function NextPageFoot({ isLoading }: { isLoading: boolean }) {
  return <Foot>{isLoading && <LoadingIndicator />}</Foot>;
}
