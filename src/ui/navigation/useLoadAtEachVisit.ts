import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { afterPaint } from '@/ui/touch/afterPaint';

/**
 * Loads at once when the open screen is built or gets another `load`, so that it never looks empty.
 * A screen that the member comes back to has something to show, and shows that first.
 */
export function useLoadAtEachVisit(load: () => void): void {
  const known = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (known.current === load) return afterPaint(load);
      load();
      return undefined;
    }, [load]),
  );
  useEffect(() => {
    known.current = load;
  }, [load]);
}
