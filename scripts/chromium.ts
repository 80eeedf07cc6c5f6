import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser for the journeys: the one in CHROMIUM_PATH, or else the first on PATH. */
export function findChromium(): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM_PATH ?? onPath.find(isProgram);
}

/** True if there is a Chromium. If it is missing, this installs it first, but only for root, who needs no password. */
export function provideChromium(): boolean {
  if (findChromium()) return true;
  const mayInstall = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
  if (mayInstall) {
    spawnSync('apt-get', ['update'], { stdio: 'inherit' });
    spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'inherit' });
  }
  if (findChromium()) return true;
  console.error('The journeys need Chromium: install it, or name its program in CHROMIUM_PATH.');
  return false;
}
