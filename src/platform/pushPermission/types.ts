export type PushPermissionAnswer =
  | 'AUTHORIZED'
  /** Notifications arrive quietly until the member decides. */
  | 'PROVISIONAL'
  | 'DENIED'
  | 'NOT_DETERMINED';

export interface PushPermission {
  /** Shows the phone's permission dialog unless the member has answered it before. */
  request(): Promise<PushPermissionAnswer>;
}
