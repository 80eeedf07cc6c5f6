import { type ServerType, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { exitCode, localBackEnds, runExpo } from './expo';
import { webPort } from './settings';

// One folder per port, so that the journeys' build doesn't overwrite that of a running preview.
const folder = `dist/web-${webPort}`;

/** Makes the production web build and serves it. Ends the program when the build fails. */
export async function serveWebBuild(): Promise<ServerType> {
  const code = await exitCode(
    runExpo(['export', '--platform', 'web', '--output-dir', folder], localBackEnds),
  );
  if (code !== 0) process.exit(code);

  const site = new Hono();
  site.use(serveStatic({ root: folder }));
  // Every URL of the app serves the same page. A path with a dot is a file, so that a missing picture is still a 404.
  site.get('/:page{[^.]*}', serveStatic({ path: `${folder}/index.html` }));
  return new Promise((resolve) => {
    const server = serve({ fetch: site.fetch, port: webPort, hostname: '127.0.0.1' }, () =>
      resolve(server),
    );
  });
}
