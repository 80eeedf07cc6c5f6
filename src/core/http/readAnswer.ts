import { AxiosError, type AxiosResponse } from 'axios';
import type { ErrorBody } from './errors';
import { anything, Misfit, page, type Shape } from './shapes';

/** The HTTP client hands on as text what it can't parse, and a proxy's page would pass for an answer. */
function parse(body: unknown): { value: unknown; isJson: boolean } {
  if (typeof body !== 'string') return { value: body, isJson: true };
  if (!body.trim()) return { value: '', isJson: true };
  try {
    return { value: JSON.parse(body), isJson: true };
  } catch {
    return { value: body, isJson: false };
  }
}

/** A back end may say "Saved" to a change. A web page comes from elsewhere, and broken JSON from a broken line. */
function isPlainText(body: unknown): boolean {
  return typeof body === 'string' && /^\s*[^\s<{["]/.test(body);
}

/** The response with its body read; throws what a refused request throws where the body doesn't fit. */
export function readAnswer<Data>(
  response: AxiosResponse<unknown>,
  shape: Shape<Data>,
  path: string,
): AxiosResponse<Data> {
  const place = `The answer to "${path}"`;
  try {
    const { value, isJson } = parse(response.data);
    const isEnough = isJson || shape === page || (shape === anything && isPlainText(value));
    if (!isEnough) throw new Misfit(place, 'JSON');
    return { ...response, data: shape(value, place) };
  } catch (misfit) {
    const { config, request } = response;
    // Without the body, which would carry the member's values into banners and reports.
    const refusal = { ...response, data: {} };
    const { message } = misfit as Error;
    throw new AxiosError<ErrorBody>(message, AxiosError.ERR_BAD_RESPONSE, config, request, refusal);
  }
}
