import { exitCode, readBuildSettings, runExpo } from './expo';

async function bundle() {
  // An export reads app.config.ts before it reads `.env`, so it is given the settings themselves.
  const { settings, releaseGaps } = readBuildSettings();
  const release = ['export', '--platform', 'all', '--output-dir', 'dist/release'];
  const code = await exitCode(runExpo(release, settings));
  // At the end, where the long list of files doesn't hide them.
  for (const gap of releaseGaps) console.warn(gap);
  process.exit(code);
}

bundle();
