import { AxiosError, type AxiosResponse } from 'axios';
import { type ErrorBody, isRefusal } from './errors';
import { accepted, anything, Misfit, only, optional, page, type Shape, text } from './shapes';

/** What is kept of a refusal's body. The rest would carry the member's values into banners and reports. */
const reason = only({ error: anything, errorCode: anything, errorDetails: optional(text) });

/** A back end may confirm a change with "Saved". HTML comes from elsewhere, and broken JSON from a lost connection. */
function isPlainText(text: string): boolean {
  return /^[^<{["]/.test(text);
}

/** Returns the response with its body checked. If the body doesn't fit the shape, throws as for a refused request. */
export function readAnswer<Data>(
  response: AxiosResponse<unknown>,
  shape: Shape<Data>,
  path: string,
): AxiosResponse<Data> {
  const place = `The answer to "${path}"`;
  try {
    const data = typeof response.data === 'string' ? response.data.trim() : response.data;
    // Axios leaves a body that isn't JSON as a string. Without this check, a proxy's web page would pass for data.
    const isParsed = typeof data !== 'string' || data === '';
    const isEnough = isParsed || shape === page || (shape === accepted && isPlainText(data));
    if (!isEnough) throw new Misfit(place, 'JSON');
    return { ...response, data: shape(data, place) };
  } catch (misfit) {
    const { config, request } = response;
    const data = isRefusal(response.data) ? reason(response.data, place) : {};
    const refusal = { ...response, data };
    const { message } = misfit as Error;
    throw new AxiosError<ErrorBody>(message, AxiosError.ERR_BAD_RESPONSE, config, request, refusal);
  }
}
