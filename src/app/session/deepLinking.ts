import { Logger } from '@/core/telemetry/Logger';
import { links } from '@/platform/links/links';

/** Keeps the last link that reached the app until a member is signed in and can follow it. */
class DeepLinking {
  url: string | null = null;

  /** The phone brings the link back to the app, which then shows its screen. */
  readonly openUrl = async (): Promise<void> => {
    const { url } = this;
    // First, because the opened link becomes the pending one again.
    this.url = null;
    if (!url) return;
    // An iPhone refuses to answer for schemes that its build doesn't list; this link came from the phone itself.
    if (await links.canOpen(url).catch(() => true)) links.open(url).catch(Logger.log);
  };
}

export const deepLinking = new DeepLinking();
