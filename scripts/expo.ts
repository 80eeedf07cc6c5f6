import { type ChildProcess, spawn } from 'node:child_process';
import { backendPort } from './settings';

/** Runs Expo's command line without its questions to the internet, and without its keyboard menu. */
export function runExpo(...parameters: string[]): ChildProcess {
  const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...parameters], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      BACKEND_ROOT: `http://localhost:${backendPort}`,
      ...process.env,
    },
  });
  expo.stdout?.pipe(process.stdout);
  return expo;
}

export function exitCode(child: ChildProcess): Promise<number> {
  return new Promise((resolve) => child.once('exit', (code) => resolve(code ?? 1)));
}
