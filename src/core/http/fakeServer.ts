import axios, { AxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

export interface FakeRequest {
  method: string;
  /** The whole address, as it stands on the wire. */
  address: string;
  /** What follows the client's base address, up to the query: "weight-logs/" */
  path: string;
  query: Record<string, string>;
  headers: Record<string, unknown>;
  body: unknown;
}

export type FakeResponse =
  | { status?: number; data?: unknown; headers?: Record<string, string> }
  | 'no connection'
  | 'no answer';

export const late = (ms: number, answer: FakeResponse) =>
  new Promise<FakeResponse>((resolve) => setTimeout(resolve, ms, answer));

/** An answer that the test gives when it is time. */
export function pendingAnswer() {
  let give = (_answer: FakeResponse) => {};
  const answer = new Promise<FakeResponse>((resolve) => {
    give = resolve;
  });
  return { answer, give };
}

/** For tests: answers the requests of these clients in the back end's place, and keeps them in the list that it returns. */
export function fakeServer(
  clients: { api: AxiosInstance }[],
  answer: (request: FakeRequest) => FakeResponse | Promise<FakeResponse>,
): FakeRequest[] {
  const requests: FakeRequest[] = [];
  for (const { api } of clients) {
    api.defaults.adapter = async (config) => {
      const request = read(config);
      requests.push(request);
      const given = await answer(request);
      if (given === 'no answer') return new Promise(() => undefined);
      if (given === 'no connection') {
        throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
      }
      const { status = 200, data = '', headers = {} } = given;
      // As text, so that the app gets a copy as it would from a real server. A text goes as it is: a page.
      const body = typeof data === 'string' ? data : JSON.stringify(data);
      const response = { status, statusText: '', data: body, headers, config };
      if (status >= 200 && status < 300) return response;
      const message = `Request failed with status code ${status}`;
      throw new AxiosError(message, AxiosError.ERR_BAD_REQUEST, config, undefined, response);
    };
  }
  return requests;
}

function read(config: InternalAxiosRequestConfig): FakeRequest {
  const [path = '', query = ''] = (config.url ?? '').split('?');
  return {
    method: (config.method ?? 'get').toUpperCase(),
    address: axios.getUri(config),
    path,
    query: Object.fromEntries(new URLSearchParams(query)),
    headers: { ...config.headers },
    body: parse(config.data),
  };
}

function parse(body: unknown): unknown {
  try {
    return JSON.parse(String(body));
  } catch {
    return body;
  }
}
