import { Logger } from '@/core/telemetry/Logger';
import { links } from '@/platform/links/links';

/** A page has no address as long as the member's market isn't known. */
export function openShopPage(address: string | null): void {
  if (address) links.open(address).catch(Logger.error);
}
