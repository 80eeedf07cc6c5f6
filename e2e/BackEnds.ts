import { startBackend } from '../backend/server';
import type { ReceivedRequest } from '../backend/state';

/** Without a status and a body, a delay only makes the request wait. */
interface Fault {
  /** Defaults to 500. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
}

export interface TokenLifetime {
  expiresInSeconds?: number;
  refreshable?: boolean;
}

/** The back ends of one Playwright worker. Each journey resets them. */
export class BackEnds {
  static async start() {
    const { port, close } = await startBackend({ port: 0 });
    return new BackEnds(`http://127.0.0.1:${port}`, close);
  }

  /** Returns back ends that are already running. `close` leaves them running. */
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
   * Makes the matching requests fail until the journey ends, or only the next `times` of them. "GET weight-logs" names
   * the method and a part of the path.
   */
  fail(match: string, fault: Fault = {}) {
    return this.control('fault', { match, ...fault });
  }

  failOnce(match: string, fault: Fault = {}) {
    return this.fail(match, { ...fault, times: 1 });
  }

  /**
   * Sets how many days of records a member has. Call it right after a reset: the records are made up when they are
   * first asked for.
   */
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

  /** The bodies of the matching requests. */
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
