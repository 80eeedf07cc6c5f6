import { NativeModules } from 'react-native';

/**
 * An SDK whose native part or settings are missing in this build must not keep a member from the app:
 * it is reported once, and its callers get nothing from then on.
 */
export function optionalSdk<Sdk>(
  name: string,
  nativeModule: string,
  load: () => Sdk,
): () => Sdk | undefined {
  let outcome: { sdk?: Sdk } | undefined;
  return () => {
    if (!outcome) {
      try {
        // Asked first: a phone ends the app when a module fails while it is read, and no `catch` prevents that.
        if (!NativeModules[nativeModule]) throw new Error('Its native part is missing.');
        outcome = { sdk: load() };
      } catch (reason) {
        outcome = {};
        console.warn(`${name} is left out of this build. ${String(reason)}`);
      }
    }
    return outcome.sdk;
  };
}
