/*
 * Compares two settings character by character, so a trailing slash makes the result false.
 */
import { environmentConfig } from './environmentConfig';

export function isProd(): boolean {
  const address = environmentConfig.getVariable('LINK_ENV');
  // Without the first check, two missing settings would be equal and count as production.
  return address !== undefined && address === environmentConfig.getVariable('PRODUCTION_LINK_ENV');
}
