import type { ApiResult } from './API';
import { isNotFound } from './errors';

/** A DELETE that gets a 404 counts as done: an earlier one, whose response was lost, may have deleted the entry. */
export function treatNotFoundAsDeleted(result: ApiResult): ApiResult {
  return isNotFound(result.error) ? { data: '', status: 204 } : result;
}
