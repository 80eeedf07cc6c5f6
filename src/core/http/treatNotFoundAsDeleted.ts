import type { ApiResult } from './API';
import { isNotFound } from './errors';

/** For the answer to a delete: an entry that isn't found was deleted before, by a request whose answer was lost. */
export function treatNotFoundAsDeleted(result: ApiResult): ApiResult {
  return isNotFound(result.error) ? { data: '', status: 204 } : result;
}
