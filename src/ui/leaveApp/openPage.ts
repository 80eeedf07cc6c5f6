import { Logger } from '@/core/telemetry/Logger';
import { links } from '@/platform/links/links';

/** A page of the member's market has no address as long as the market isn't known. */
export function openPage(address: string | null): void {
  if (address) links.open(address).catch(Logger.error);
}
