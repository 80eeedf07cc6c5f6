import { useState } from 'react';
import { RefreshControl as PulledControl, type RefreshControlProps } from 'react-native';
import { TurningDisc } from './TurningDisc';

/**
 * To show its spinner without a pull, an iPhone pushes the list down, wherever that is scrolled to. So its own control
 * only gets the loads that a pull has begun. For the others a disc turns over the list, as on Android.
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
