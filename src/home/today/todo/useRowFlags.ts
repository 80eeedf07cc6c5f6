import { useCallback, useRef, useState } from 'react';
import { Logger } from '@/core/telemetry/Logger';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { getMonthForMeasurements, type RowName, rowFlags, rowNames } from './rowFlags';

/** True for a row that was dealt with. A row whose flag could never be read is missing, and counts as dealt with. */
type Flags = Partial<Record<RowName, boolean>>;

async function visibleCTA(userId: string): Promise<Flags> {
  const flags: Flags = {};
  const read = async (name: RowName) => {
    flags[name] = Boolean(await rowFlags[name].read(userId));
  };
  await Promise.all(rowNames.map((name) => read(name).catch(Logger.error)));
  return flags;
}

/** Reads the flags at each visit, for other screens raise them too. They are undefined until first read. */
export function useRowFlags(userId: string) {
  const [stored, setStored] = useState<Flags>();
  // Kept apart from `stored`: a read that began before the row was hidden would bring it back.
  const [hidden, setHidden] = useState<Flags>({});
  const monthCheck = useRef<Promise<void>>(undefined);

  const read = useCallback(async () => {
    monthCheck.current ??= getMonthForMeasurements(userId).catch(Logger.error);
    await monthCheck.current;
    const flags = await visibleCTA(userId);
    setStored((held) => ({ ...held, ...flags }));
  }, [userId]);

  useLoadAtEachVisit(read);
  // A new month may begin at midnight, and measurements are due again each month.
  useResetAtMidnight(async () => {
    monthCheck.current = undefined;
    await read();
    setHidden({});
  });

  const hide = useCallback(
    (name: RowName) => setHidden((others) => ({ ...others, [name]: true })),
    [],
  );
  return { flags: stored && { ...stored, ...hidden }, hide };
}
