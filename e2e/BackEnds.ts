import { startBackend } from '../backend/server';
import type { ReceivedRequest } from '../backend/state';

/** Without a status and a body, a delay only makes the request wait. */
interface Fault {
  /** If not told otherwise, 500. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
}

export interface TokenLifetime {
  expiresInSeconds?: number;
  refreshable?: boolean;
}

/** The back ends of one worker. They begin anew with each journey. */
export class BackEnds {
  static async start() {
    const { port, close } = await startBackend({ port: 0 });
    return new BackEnds(`http://127.0.0.1:${port}`, close);
  }

  /** Those that run already, for as long as whoever started them wants. */
  static at(port: number) {
    return new BackEnds(`http://localhost:${port}`, async () => {});
  }

  private constructor(
    readonly root: string,
    readonly close: () => Promise<void>,
  ) {}

  reset(now: Date) {
    return this.control('reset', { now });
  }

  setClock(now: Date) {
    return this.control('clock', { now });
  }

  /**
   * Makes requests such as "GET weight-logs", the method and a part of the path, fail until the journey ends, or only
   * the next `times`.
   */
  fail(match: string, fault: Fault = {}) {
    return this.control('fault', { match, ...fault });
  }

  /** Makes only the next such request fail. */
  failOnce(match: string, fault: Fault = {}) {
    return this.fail(match, { ...fault, times: 1 });
  }

  /** Right after a reset: a member's records are made up when they are first asked for. */
  setHistory(email: string, days: number) {
    return this.control('history', { email, days });
  }

  tokens(email: string, lifetime: TokenLifetime = {}) {
    return this.control<{ oktaToken: string; refreshToken: string }>('tokens', {
      email,
      ...lifetime,
    });
  }

  /** What the app has sent since the journey began: `requests('POST weight-logs')`. */
  async requests(match = ''): Promise<ReceivedRequest[]> {
    const all = await this.control<ReceivedRequest[]>('requests');
    const [wantedMethod = '', pathPart = ''] = match.split(' ');
    return all.filter(
      ({ method, path }) => method.startsWith(wantedMethod) && path.includes(pathPart),
    );
  }

  /** The bodies of these requests. */
  async sent(match: string): Promise<unknown[]> {
    return (await this.requests(match)).map(({ body }) => body);
  }

  private async control<Answer>(operation: string, body?: unknown): Promise<Answer> {
    const response = await fetch(`${this.root}/control/${operation}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${operation}: ${await response.text()}`);
    return response.json();
  }
}
