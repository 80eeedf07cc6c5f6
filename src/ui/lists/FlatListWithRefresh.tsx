import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { useRefresh } from '@/ui/hooks/useRefresh';

interface FlatListWithRefreshProps<Item> extends Omit<FlatListProps<Item>, 'onRefresh'> {
  /** The spinner turns until the returned promise settles. */
  onRefresh?: () => unknown;
  ref?: Ref<FlatList<Item>>;
}

export function FlatListWithRefresh<Item>({ onRefresh, ...rest }: FlatListWithRefreshProps<Item>) {
  const refresh = useRefresh(onRefresh);
  return <FlatList {...rest} refreshControl={<RefreshControl {...refresh} />} />;
}
