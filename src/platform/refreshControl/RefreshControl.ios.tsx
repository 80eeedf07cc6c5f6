import { useState } from 'react';
import { RefreshControl as PulledControl, type RefreshControlProps } from 'react-native';
import { TurningDisc } from './TurningDisc';

/**
 * To show its spinner without a pull, iOS pushes the list down, wherever that is scrolled to. So the native control
 * only shows loads that a pull has started. For other loads, a spinner lies over the list, as on Android.
 */
export function RefreshControl({ refreshing, onRefresh, ...rest }: RefreshControlProps) {
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !refreshing) setIsPulled(false);

  const pull = () => {
    setIsPulled(true);
    onRefresh?.();
  };

  return (
    <>
      <PulledControl {...rest} refreshing={refreshing && isPulled} onRefresh={pull} />
      {refreshing && !isPulled && <TurningDisc />}
    </>
  );
}
