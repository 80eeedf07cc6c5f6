interface RecordedCall {
  service: string;
  operation: string;
  values: unknown[];
}

const CALLS_KEPT = 1000;
const calls: RecordedCall[] = [];

/**
 * Records what a phone's SDK would have been asked to do. The browser and the tests have this list instead of the SDK.
 */
export function recordSdkCall(service: string, operation: string, ...values: unknown[]): void {
  calls.push({ service, operation, values });
  if (calls.length > CALLS_KEPT) calls.shift();
}

export function recordedSdkCalls(service?: string): RecordedCall[] {
  return calls.filter((call) => service === undefined || call.service === service);
}

export function clearSdkCalls(): void {
  calls.length = 0;
}

// For journeys and the console: a call or a text message leaves no other trace in a browser.
Object.assign(globalThis, { recordedSdkCalls });
