import { Logger } from '@/core/telemetry/Logger';
import { links } from '@/platform/links/links';

/** Does nothing for null: the URL of a page for the member's market is null while the market is unknown. */
export function openPage(address: string | null): void {
  if (address) links.open(address).catch(Logger.error);
}
