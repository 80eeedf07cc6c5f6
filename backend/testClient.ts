import { startBackend } from './server';

/** Starts separate back ends for a test file. Before each test, they are reset, and their clock is set to `start`. */
export function testClient(start: Date) {
  let backend: Awaited<ReturnType<typeof startBackend>>;

  const client = {
    token: '',
    async call(request: string, body?: unknown, headers: Record<string, string> = {}) {
      const [method, path = ''] = request.split(' ');
      const response = await fetch(`http://127.0.0.1:${backend.port}${path}`, {
        method,
        headers: {
          'Content-Type': 'Application/Json',
          Authorization: `token ${client.token}`,
          'X-timestamp': start.toISOString(),
          ...headers,
        },
        body: body === undefined || typeof body === 'string' ? body : JSON.stringify(body),
      });
      const text = await response.text();
      const isJson = response.headers.get('content-type')?.includes('json');
      return { status: response.status, data: isJson ? JSON.parse(text) : text, response };
    },
    async signIn(email: string, lifetime = {}) {
      const { data } = await client.call('POST /control/tokens', { email, ...lifetime });
      client.token = data.oktaToken;
      return data;
    },
    /** The commerce back end reads the token from the URL. */
    commerce: (request: string) => `${request}?access_token=${client.token}`,
  };

  beforeAll(async () => {
    backend = await startBackend({ port: 0 });
  });
  afterAll(() => backend.close());
  beforeEach(async () => {
    client.token = '';
    await client.call('POST /control/reset', { now: start.toISOString() });
  });
  return client;
}
