import { NativeModules } from 'react-native';

/**
 * Returns a function that loads the SDK on its first call. If the SDK's native module or settings are missing in this
 * build, members can still use the app: the problem is reported once, and the function returns undefined.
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
        // Check this first: a module that throws while it is loaded crashes the app on a phone, and no `catch` prevents
        // that.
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
