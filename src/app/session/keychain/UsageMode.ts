/** What the member decided about signing in with a finger or a face. */
export enum UsageMode {
  NEVER_USED = 'NEVER_USED',
  ENABLED = 'ENABLED',
  DISABLED = 'DISABLED',
  NOT_SUPPORTED = 'NOT_SUPPORTED',
}
