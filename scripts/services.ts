import { connect } from 'node:net';
import { PASSWORD } from '../backend/members';
import { startBackend } from '../backend/server';
import { backendHost, backendPort, webPort } from './settings';

function isInUse(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = connect({ port, host: 'localhost' });
    socket.once('connect', () => {
      socket.destroy();
      resolve(true);
    });
    socket.once('error', () => resolve(false));
  });
}

/** Starts the back ends, once both ports are known to be free. */
export async function startServices() {
  for (const [port, setting] of [
    [webPort, 'WEB_PORT'],
    [backendPort, 'BACKEND_PORT'],
  ] as const) {
    if (await isInUse(port)) {
      console.error(`Port ${port} is in use. End what runs there, or set ${setting} to another.`);
      process.exit(1);
    }
  }
  return startBackend({ port: backendPort, host: backendHost });
}

export function printWelcome() {
  console.log(`
  Kelvora runs at   http://localhost:${webPort}
  The back ends at  http://localhost:${backendPort}
  Sign in as        ana@example.com, password ${PASSWORD}
  Ctrl-C ends both.
`);
}
