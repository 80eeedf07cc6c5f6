import { isAxiosError } from 'axios';
import type { ApiError, ApiResult } from './API';

export function isGone(error: ApiError | undefined): boolean {
  return isAxiosError(error) && error.response?.status === 404;
}

/** For the answer to a delete: an entry that isn't found was deleted before, by a request whose answer was lost. */
export function goneIsDeleted(result: ApiResult): ApiResult {
  return isGone(result.error) ? { data: '', status: 204 } : result;
}
