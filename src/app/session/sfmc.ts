import { userAPI } from '@/app/member/profile/userAPI';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import { marketingPush } from '@/platform/marketingPush/marketingPush';
import { deepLinking } from './deepLinking';

async function read(key: string): Promise<string | null> {
  const text = await appStorage.getItem(key);
  return text ? JSON.parse(text) || null : null;
}

async function removeAll(names: string[]): Promise<void> {
  for (const name of names) await appStorage.removeItem(name);
}

/** Holds the contact key, by which the marketing-push service addresses the signed-in member. */
class SFMC {
  /** The storage keys of the member's cached contact key and e-mail address. Empty while there is no member. */
  SFMC_CONTACT_KEY = '';
  SFMC_CONTACT_EMAIL = '';

  private key: string | null = null;

  get contactKey(): string | null {
    return this.key;
  }

  readonly setContactKey = async (email: string, userId: string | number): Promise<void> => {
    if (!isSwitchOn('FF_ALLOW_SFMC')) return;
    const keyName = `SFMC_${userId}`;
    const emailName = `SFMC_${email}`;
    this.SFMC_CONTACT_KEY = keyName;
    this.SFMC_CONTACT_EMAIL = emailName;

    // The member may sign out before the storage or the back end has responded.
    const isOutdated = () => this.SFMC_CONTACT_KEY !== keyName;

    const [cachedKey, cachedEmail] = await Promise.all([read(keyName), read(emailName)]);
    if (isOutdated()) return;
    this.key = cachedKey;
    const isKnown = cachedEmail === email;
    if (!isKnown) deepLinking.url = null;

    if (!cachedKey || !isKnown) {
      // The service links the phone to one member only. Without their cached keys, other members are registered again
      // at their next sign-in.
      const names = await appStorage.getKeys();
      await removeAll(names.filter((name) => name.startsWith('SFMC_')));
      const { data } = await userAPI.getContactKey();
      if (isOutdated()) return;
      if (!data?.crmContactId) {
        Logger.manualSplunkLog({ message: 'Undefined user contact key', severity: 'CRITICAL' });
        return;
      }
      this.key = data.crmContactId;
      marketingPush.setContactKey(data.crmContactId);
      appStorage.setItem(keyName, JSON.stringify(data.crmContactId)).catch(Logger.error);
      appStorage.setItem(emailName, JSON.stringify(email)).catch(Logger.error);
    }
    marketingPush.logSdkState();
  };

  /** Clears the key in memory too: it must not be used for the next member. */
  readonly deleteDataFromStorage = async (): Promise<void> => {
    const names = [this.SFMC_CONTACT_KEY, this.SFMC_CONTACT_EMAIL].filter(Boolean);
    this.SFMC_CONTACT_KEY = '';
    this.SFMC_CONTACT_EMAIL = '';
    this.key = null;
    await removeAll(names);
  };
}

export const sfmc = new SFMC();
