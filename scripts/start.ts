import { setTimeout as wait } from 'node:timers/promises';
import { exitCode, localBackEnds, runExpo } from './expo';
import { printWelcome, startServices } from './services';
import { webPort } from './settings';

/** Requests the bundle, so that Metro builds it and the page is ready when its URL is printed. */
async function firstBundle(): Promise<void> {
  const root = `http://localhost:${webPort}`;
  const page = await fetch(root).then(
    (response) => response.text(),
    () => '',
  );
  const bundle = page.match(/<script src="([^"]+)"/)?.[1];
  if (bundle) {
    await (await fetch(new URL(bundle.replaceAll('&amp;', '&'), root))).text();
  } else {
    await wait(250);
    await firstBundle();
  }
}

async function start() {
  await startServices();
  const web = runExpo(['start', '--web', '--port', String(webPort)], localBackEnds);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => web.kill(signal));
  firstBundle().then(printWelcome, () => undefined);
  process.exit(await exitCode(web));
}

start();
