import { deviceInfo } from '@/platform/device/device';

/** 1 when `a` is the later version, -1 when it is the earlier one. Of "1.2" and "1.2.0" the longer one is later. */
export function versionCompare(a: string, b: string): -1 | 0 | 1 {
  const [first, second] = [a.split('.'), b.split('.')];
  for (const [index, segment] of first.entries()) {
    const other = second[index];
    if (other === undefined) return 1;
    const difference = Number.parseInt(segment, 10) - Number.parseInt(other, 10);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return first.length === second.length ? 0 : -1;
}

/** Returns the first three segments. One that is missing or a word becomes NaN. */
function readVersion(version: string): [major: number, minor: number, patch: number] {
  const [major = '', minor = '', patch = ''] = version.split('.');
  const read = (segment: string) => (segment === '' ? Number.NaN : Number(segment));
  return [read(major), read(minor), read(patch)];
}

/**
 * Reads a feature flag that names the first app version with the feature. Returns true if the app has at least that
 * version, or if the flag isn't set. A word such as "off" keeps the feature off. So does a missing segment that the
 * comparison needs: "1.11" is off in version 1.11.3.
 */
export function getPermissionToUseFeature(minimumVersion?: string): boolean {
  if (!minimumVersion) return true;
  const [major, minor, patch] = readVersion(deviceInfo.version);
  const [minimumMajor, minimumMinor, minimumPatch] = readVersion(minimumVersion);
  if (major !== minimumMajor) return major > minimumMajor;
  if (minor !== minimumMinor) return minor > minimumMinor;
  return patch >= minimumPatch;
}
