import { useState } from 'react';

/** Pull to refresh: the spinner turns until the work has settled. Whoever does the work reports its failure. */
export function useRefresh(refresh?: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);

  const onRefresh = async () => {
    setRefreshing(true);
    try {
      await refresh?.();
    } catch {
      // Only the spinner is of interest here.
    }
    setRefreshing(false);
  };

  return { refreshing, onRefresh };
}
