import { useCallback, useRef, useState } from 'react';
import { Logger } from '@/core/telemetry/Logger';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { getMonthForMeasurements, type RowName, rowFlags, rowNames } from './rowFlags';

/** True for a row that was dealt with. One whose flag could never be read is missing, and counts as such. */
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
  const [flags, setFlags] = useState<Flags>();
  const monthCheck = useRef<Promise<void>>(undefined);

  const read = useCallback(async () => {
    monthCheck.current ??= getMonthForMeasurements(userId).catch(Logger.error);
    await monthCheck.current;
    const stored = await visibleCTA(userId);
    setFlags((held) => ({ ...held, ...stored }));
  }, [userId]);

  useLoadAtEachVisit(read);

  const hide = (name: RowName) => setFlags((held) => ({ ...held, [name]: true }));
  return { flags, hide };
}
