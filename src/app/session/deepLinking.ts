import { Logger } from '@/core/telemetry/Logger';
import { links } from '@/platform/links/links';

/** Keeps the last deep link that reached the app until a member is signed in and can follow it. */
class DeepLinking {
  url: string | null = null;

  /** Hands the link to the phone, which sends it back to the app. `useLinks` then opens its screen. */
  readonly openUrl = async (): Promise<void> => {
    const { url } = this;
    // Reset it before opening the link: `useLinks` stores the link here again when it comes back.
    this.url = null;
    if (!url) return;
    // On iOS, `canOpen` rejects for a scheme that the build doesn't list. Open the link all the same: it came from the
    // phone itself.
    if (await links.canOpen(url).catch(() => true)) links.open(url).catch(Logger.log);
  };
}

export const deepLinking = new DeepLinking();
