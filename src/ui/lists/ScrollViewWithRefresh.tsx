import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { useRefresh } from '@/ui/hooks/useRefresh';

interface ScrollViewWithRefreshProps extends ScrollViewProps {
  /** The spinner turns until the returned promise settles. */
  onRefresh?: () => unknown;
  refreshEnabled?: boolean;
  ref?: Ref<ScrollView>;
}

export function ScrollViewWithRefresh({
  onRefresh,
  refreshEnabled = true,
  ...rest
}: ScrollViewWithRefreshProps) {
  const refresh = useRefresh(onRefresh);
  return (
    <ScrollView
      {...rest}
      refreshControl={refreshEnabled ? <RefreshControl {...refresh} /> : undefined}
    />
  );
}
