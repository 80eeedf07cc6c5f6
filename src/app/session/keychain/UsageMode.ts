/** Whether the member uses biometric sign-in on this phone. */
export enum UsageMode {
  NEVER_USED = 'NEVER_USED',
  ENABLED = 'ENABLED',
  DISABLED = 'DISABLED',
  NOT_SUPPORTED = 'NOT_SUPPORTED',
}
