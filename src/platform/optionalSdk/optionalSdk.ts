/**
 * An SDK whose native part or settings are missing in this build must not keep a member from the app:
 * it is reported once, and its callers get nothing from then on.
 */
export function optionalSdk<Sdk>(name: string, load: () => Sdk): () => Sdk | undefined {
  let outcome: { sdk?: Sdk } | undefined;
  return () => {
    if (!outcome) {
      try {
        outcome = { sdk: load() };
      } catch (reason) {
        outcome = {};
        console.warn(`${name} is left out of this build. ${String(reason)}`);
      }
    }
    return outcome.sdk;
  };
}
