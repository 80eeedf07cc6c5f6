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

async function needFree(port: number, setting: string) {
  if (!(await isInUse(port))) return;
  console.error(`Port ${port} is in use. End what runs there, or set ${setting} to another.`);
  process.exit(1);
}

export async function startBackEnds() {
  await needFree(backendPort, 'BACKEND_PORT');
  await startBackend({ port: backendPort, host: backendHost });
}

/** Starts the back ends, once the port of the app is known to be free as well. */
export async function startServices() {
  await needFree(webPort, 'WEB_PORT');
  await startBackEnds();
}

export function printWelcome() {
  console.log(`
  Kelvora runs at   http://localhost:${webPort}
  The back ends at  http://localhost:${backendPort}
  Sign in as        ana@example.com, password ${PASSWORD}
  Ctrl-C ends both.
`);
}
