/*
 * Splits a row into a filled and an empty part, whose proportions add up to 100.
 */
import styled from 'styled-components/native';
import { DoneIndicator, RestIndicator, RowView } from '@/orders/progressParts';
import { percentLeft } from './processingDay';

const Bar = styled(RowView)`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/** A progress bar that fills as `day` comes nearer. */
export function Indicator({ day }: { day?: string }) {
  // Without a day nothing is filled; with one, at least 3 % is.
  const left = day ? percentLeft(day) : 100;
  return (
    <Bar>
      <DoneIndicator $proportion={100 - left} />
      <RestIndicator $proportion={left} />
    </Bar>
  );
}
