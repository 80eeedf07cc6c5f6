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

/** The first three segments, each not a number where it is missing or a word. */
function readVersion(version: string): [major: number, minor: number, patch: number] {
  const [major = '', minor = '', patch = ''] = version.split('.');
  const read = (segment: string) => (segment === '' ? Number.NaN : Number(segment));
  return [read(major), read(minor), read(patch)];
}

/**
 * Whether this app has reached the version from which on a feature is offered. Without one it always is; a word, or
 * fewer than three segments where the third one matters, keeps it off.
 */
export function getPermissionToUseFeature(minimumVersion?: string): boolean {
  if (!minimumVersion) return true;
  const [major, minor, patch] = readVersion(deviceInfo.version);
  const [minimumMajor, minimumMinor, minimumPatch] = readVersion(minimumVersion);
  if (major !== minimumMajor) return major > minimumMajor;
  if (minor !== minimumMinor) return minor > minimumMinor;
  return patch >= minimumPatch;
}
