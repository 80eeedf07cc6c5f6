import { isAxiosError } from 'axios';
import type { ApiResult } from './API';

/** For the answer to a delete: an entry that isn't found was deleted before, by a request whose answer was lost. */
export function goneIsDeleted(result: ApiResult): ApiResult {
  const isGone = isAxiosError(result.error) && result.error.response?.status === 404;
  return isGone ? { data: '', status: 204 } : result;
}
