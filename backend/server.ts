import { setTimeout as wait } from 'node:timers/promises';
import { type ServerType, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { accountOperations } from './account';
import { addressOperations } from './addresses';
import { addressVerificationOperations } from './addressVerification';
import { bodyCompositionOperations } from './bodyComposition';
import { controlOperations } from './control';
import { healthProfileOperations } from './healthProfile';
import { journalOperations } from './journal';
import { journeyProfileOperations } from './journeyProfile';
import { logCollectorOperations } from './logCollector';
import { mealOperations } from './meals';
import { motionOperations } from './motion';
import { type Environment, type Operation, Refusal } from './operations';
import { paymentOperations } from './payments';
import { recipeOperations } from './recipes';
import { remoteConfigurationOperations } from './remoteConfiguration';
import { membershipOperations } from './shop/membership';
import { orderOperations } from './shop/orders';
import { returnOperations } from './shop/returns';
import { openShop, type Shop } from './shop/shop';
import { webShopOperations } from './shop/webShop';
import { createState, type Fault, type State } from './state';
import { readToken, tokenOperations } from './tokens';
import { trackerUserOperations } from './trackerUser';
import { waterOperations } from './water';
import { weightOperations } from './weight';

/** Each back end has a path of its own, and one file for each subject. */
const backEnds = (state: State, shop: Shop) => ({
  '/eapi': [
    tokenOperations(state),
    accountOperations(state),
    addressOperations(),
    paymentOperations(),
    journeyProfileOperations(state),
    membershipOperations(shop),
    orderOperations(shop),
    returnOperations(shop),
  ],
  '/healthy-habits': [
    trackerUserOperations(),
    weightOperations(state),
    journalOperations(state),
    waterOperations(state),
    mealOperations(state),
    motionOperations(state),
  ],
  '/health-profile': [healthProfileOperations(state), bodyCompositionOperations(state)],
  '/recipes': [recipeOperations()],
  '/address-verification': [addressVerificationOperations()],
  '/shop': [webShopOperations(shop)],
  '/logs': [logCollectorOperations()],
  '/remote-config': [remoteConfigurationOperations()],
});

/** Removes extra slashes: some of the app's URLs end in one, or have two between base URL and path. */
function plainPath(request: Request): string {
  const { pathname } = new URL(request.url);
  return pathname.replace(/\/+/g, '/').replace(/(.)\/$/, '$1');
}

function answer(context: Operation, status: number, errorDetails: string) {
  return context.json({ errorCode: status, errorDetails }, status as ContentfulStatusCode);
}

async function readBody({ req }: Operation): Promise<unknown> {
  const text = await req.text();
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    // The second step of the sign-in sends a real form. The header isn't enough to tell: curl sends it with JSON too.
    if (req.header('content-type')?.startsWith('application/x-www-form-urlencoded')) return text;
    throw new Refusal(400, 'The body is not JSON');
  }
}

function record({ requests }: State, { req, var: { body } }: Operation) {
  const { authorization, ...headers } = req.header();
  const query = { ...req.query() };
  for (const name of ['access_token', 'refresh_token']) {
    // Hide the token, but leave an empty one empty: the record shows whether there was a token.
    if (query[name]) query[name] = '(token)';
  }
  requests.push({ method: req.method, path: req.path, query, headers, body });
}

function takeFault({ faults }: State, { req }: Operation): Fault | undefined {
  const fault = faults.find(
    ({ method, pathPart, timesLeft }) =>
      timesLeft > 0 && method === req.method && req.path.includes(pathPart),
  );
  if (fault) fault.timesLeft -= 1;
  return fault;
}

function createApp(state: State, reset: (now?: Date) => void) {
  const app = new Hono<Environment>({ getPath: plainPath });

  app.use(cors({ maxAge: 600 }));
  app.use(async (context, next) => {
    context.set('body', await readBody(context));
    await next();
  });
  app.route('/control', controlOperations(state, reset));

  app.use(async (context, next) => {
    record(state, context);
    const fault = takeFault(state, context);
    if (fault) await wait(fault.delayMs);
    if (fault?.status) {
      return fault.body === undefined
        ? answer(context, fault.status, 'This request was made to fail')
        : context.json(fault.body, fault.status as ContentfulStatusCode);
    }
    const inHeader = context.req.header('authorization')?.match(/^token (.+)$/)?.[1];
    const token = context.req.query('access_token') ?? inHeader ?? '';
    context.set('member', await readToken(state, token, 'access'));
    await next();
  });

  for (const [path, subjects] of Object.entries(backEnds(state, openShop(state)))) {
    for (const subject of subjects) app.route(path, subject);
    app.all(`${path}/*`, (context) =>
      answer(context, 501, `${context.req.method} ${context.req.path} is not built yet`),
    );
  }
  app.notFound((context) => answer(context, 404, `There is nothing at ${context.req.path}`));
  app.onError((error, context) => {
    if (error instanceof Refusal) return answer(context, error.status, error.details);
    console.error(`${context.req.method} ${context.req.path} failed`, error);
    return answer(context, 500, error.message);
  });
  return app;
}

export interface BackendOptions {
  /** 0 takes any free port. */
  port: number;
  host?: string;
  now?: Date;
}

/** Starts all back ends on one port. They are reached from this machine only, unless a host is given. */
export async function startBackend({ port, host = '127.0.0.1', now }: BackendOptions) {
  const begin = (start?: Date) => {
    app = createApp(createState(start), begin);
  };
  let app: ReturnType<typeof createApp>;
  begin(now);

  const server = await new Promise<ServerType>((resolve, reject) => {
    const options = {
      fetch: (request: Request) => app.fetch(request),
      port,
      hostname: host,
      // Don't close idle connections. The tests in `phones` run in this process. After a busy moment, their next
      // request would use a connection that is just being closed.
      serverOptions: { keepAliveTimeout: 0 },
    };
    const starting = serve(options, () => resolve(starting));
    starting.once('error', reject);
  });
  const address = server.address();
  return {
    port: typeof address === 'object' && address ? address.port : port,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
