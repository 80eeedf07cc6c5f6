import { exitCode, readBuildSettings, runExpo } from './expo';

async function bundle() {
  // `expo export` reads app.config.ts before `.env`, so the settings are passed as environment variables.
  const { settings, releaseGaps } = readBuildSettings();
  const release = ['export', '--platform', 'all', '--output-dir', 'dist/release'];
  const code = await exitCode(runExpo(release, settings));
  // At the end, where the long list of files doesn't hide them.
  for (const gap of releaseGaps) console.warn(gap);
  process.exit(code);
}

bundle();
