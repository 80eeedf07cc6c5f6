import { remoteConfigStates } from '@/core/configuration/states';

/** "CA" for "California", in any letter case. */
export function getStateAbbreviation(name: string): string | undefined {
  const wanted = name.toLowerCase();
  return remoteConfigStates.findLast((state) => state.value.toLowerCase() === wanted)?.label;
}

/** "California" for "CA". */
export function getStateName(code: string): string | undefined {
  return remoteConfigStates.findLast((state) => state.label === code)?.value;
}
