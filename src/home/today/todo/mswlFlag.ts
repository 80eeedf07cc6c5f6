import { readValue, writeValue } from '@/app/member/todayCtaFlags';

/** True once anybody has taken or closed the survey on medical weight loss on this phone. */
export const STORAGE_KEY = 'KELVORA::IS_MSWL';

export const getMSWLFromStorage = () => readValue(STORAGE_KEY);
export const setMSWLToStorage = (value: boolean) => writeValue(STORAGE_KEY, value);
