import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { afterPaint } from '@/ui/touch/afterPaint';

/**
 * Calls `load` each time the screen is focused. On the first visit, and when `load` changes on the focused screen, it
 * runs at once, so that the screen doesn't look empty. On later visits, the existing content is painted first.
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
