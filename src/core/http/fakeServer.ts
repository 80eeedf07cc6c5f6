import axios, { AxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

export interface FakeRequest {
  method: string;
  /** The full URL with its query. */
  address: string;
  /** The part of the URL between the client's base URL and the query: "weight-logs/" */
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

/** A response that stays pending until the test calls `give`. */
export function pendingAnswer() {
  let give = (_answer: FakeResponse) => {};
  const answer = new Promise<FakeResponse>((resolve) => {
    give = resolve;
  });
  return { answer, give };
}

/** For tests: responds to these clients in place of the back ends. Returns the list to which it adds their requests. */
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
      // Serialised, so that the app gets a copy, as from a real server. A string, such as a web page, is sent as it is.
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
