/*
 * Compares the build time of the offered bundle with that of the installed app, and downloads and
 * installs the bundle only if it is strictly newer. The bundle's description carries its build
 * time as Unix seconds in text form. Each reason to skip the update is logged and ends the saga
 * early.
 */
import { call } from 'typed-redux-saga';
import { Logger } from '@/core/telemetry/Logger';
import { buildInfo } from '@/platform/buildInfo/buildInfo';
import { bundleUpdates } from '@/platform/bundleUpdates/bundleUpdates';

/** Fetches a newer bundle, unless the build from the store is newer still. */
export function* checkForUpdatesSaga() {
  const nativeBuildTime = yield* call(buildInfo.getBuildTime);
  const remote = yield* call(bundleUpdates.remotePackage);
  const installed = yield* call(bundleUpdates.installedPackage);

  // Covers three cases: nothing is offered, the offer has no description, or it is the bundle that
  // is already installed. With no installed bundle the hashes differ, and the check goes on.
  if (!remote?.description || installed?.packageHash === remote.packageHash) {
    Logger.log('No update available');
    return;
  }

  // `Date` counts in milliseconds: '1772323201' becomes 1772323201000, one second past midnight
  // UTC on 1 March 2026.
  const bundleBuildTime = new Date(Number(remote.description) * 1000);
  // Text such as 'soon' gives an invalid date. It must be caught here, because `toISOString` below
  // throws a RangeError for one.
  if (Number.isNaN(bundleBuildTime.getTime())) {
    Logger.log(`Update ${remote.label} names no build time`);
    return;
  }
  Logger.log('[Native Build Time]', nativeBuildTime.toISOString());
  Logger.log('[Bundle Build Time]', bundleBuildTime.toISOString());

  // Equal times count as no update, so a bundle built in the same second as the app is skipped.
  if (bundleBuildTime <= nativeBuildTime) {
    Logger.log('The build from the store is newer than the latest update: update skipped');
    return;
  }
  Logger.log(`Downloading update ${remote.label}`);
  // Installing waits for the download to finish. If the download throws, `install` isn't reached.
  yield* call(bundleUpdates.download, remote);
  yield* call(bundleUpdates.install, remote);
}
