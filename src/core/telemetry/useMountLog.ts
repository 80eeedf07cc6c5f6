import { useEffect } from 'react';
import { crashlytics } from './crashlytics';

/** Lets a crash report tell whether this screen was open. */
export function useMountLog(screenName: string): void {
  useEffect(() => {
    crashlytics.log(`${screenName} did mount`);
    return () => crashlytics.log(`${screenName} will unmount`);
  }, [screenName]);
}
