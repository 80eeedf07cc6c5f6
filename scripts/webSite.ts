import { type ServerType, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { exitCode, localBackEnds, runExpo } from './expo';
import { webPort } from './settings';

// One folder a port, so that a preview stays whole while the journeys build theirs.
const folder = `dist/web-${webPort}`;

/** Makes the production web build and serves it. Ends the program when the build fails. */
export async function serveWebBuild(): Promise<ServerType> {
  const code = await exitCode(
    runExpo(['export', '--platform', 'web', '--output-dir', folder], localBackEnds),
  );
  if (code !== 0) process.exit(code);

  const site = new Hono();
  site.use(serveStatic({ root: folder }));
  // Every address of the app is its one page; a missing picture stays missing.
  site.get('/:page{[^.]*}', serveStatic({ path: `${folder}/index.html` }));
  return new Promise((resolve) => {
    const server = serve({ fetch: site.fetch, port: webPort, hostname: '127.0.0.1' }, () =>
      resolve(server),
    );
  });
}
