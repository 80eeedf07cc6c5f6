import { type ChildProcess, execFileSync, spawn } from 'node:child_process';
import { backendPort } from './settings';

const commandLine = require.resolve('expo/bin/cli');

/** Stops the requests that Expo's command line itself sends to the internet. */
const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** For what runs on this computer: it ignores `.env`, which has the settings of the builds for members. */
export const localBackEnds = {
  EXPO_NO_DOTENV: '1',
  BACKEND_ROOT: `http://localhost:${backendPort}`,
};

/** Runs Expo's command line without its keyboard menu. */
export function runExpo(parameters: string[], settings: Record<string, string> = {}): ChildProcess {
  const expo = spawn(process.execPath, [commandLine, ...parameters], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...offline, ...settings, ...process.env },
  });
  expo.stdout?.pipe(process.stdout);
  return expo;
}

export function exitCode(child: ChildProcess): Promise<number> {
  return new Promise((resolve) => child.once('exit', (code) => resolve(code ?? 1)));
}

interface BuildSettings {
  settings: Record<string, string>;
  releaseGaps: string[];
}

/** Returns the settings of a store build, including those in `.env`. */
export function readBuildSettings(): BuildSettings {
  const config = execFileSync(process.execPath, [commandLine, 'config', '--json'], {
    encoding: 'utf8',
    // With "production", Expo also reads `.env.production`, and not `.env.development`.
    env: { ...offline, ...process.env, NODE_ENV: 'production' },
  });
  return JSON.parse(config).extra;
}
