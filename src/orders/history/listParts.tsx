/*
 * Holds what the lists of orders and returns have in common: the type that tells them apart, the
 * check for content, the note for an empty list and the summary for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import { Text } from '@/ui/text/Text';

/**
 * `history` is 0 and so falsy: compare with a member instead of testing for truth.
 */
export enum OrderListType {
  history,
  returns,
}

/**
 * Judges by the first entry: null, undefined, an empty list and a first entry without an order
 * number all give false.
 */
export function hasOrder(orders: OrderListEntry[] | null | undefined): orders is OrderListEntry[] {
  return Boolean(orders?.[0]?.orderNumber);
}

const EmptyText = styled(Text).attrs({ weight: 'regular', color: 'blackDisabled' })`
  margin: 32px 20px;
  text-align: center;
`;

export function NoOrders({ type }: { type: OrderListType }) {
  const things = type === OrderListType.returns ? 'returns' : 'orders';
  return <EmptyText>{`You have no ${things} at this time.`}</EmptyText>;
}

interface ListSummaryProps {
  type: OrderListType;
  orders: OrderListEntry[] | null | undefined;
}

/** An empty view behind a list, which tells a screen reader how many elements the list has. */
export function ListSummary({ type, orders }: ListSummaryProps) {
  const name = type === OrderListType.returns ? 'Returns' : 'History';
  return (
    <View
      accessible
      aria-label={`${name} list. ${orders?.length ?? 0} elements`}
      style={StyleSheet.absoluteFill}
    />
  );
}
