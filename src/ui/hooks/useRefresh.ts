import { useState } from 'react';

/** For pull-to-refresh: the spinner turns until `refresh` has settled. `refresh` has to report its own failures. */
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
