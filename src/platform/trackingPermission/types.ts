export type TrackingStatus =
  | 'not-determined'
  | 'authorized'
  | 'denied'
  | 'restricted'
  /** This phone knows no such permission. */
  | 'unavailable';

export interface TrackingPermission {
  getStatus(): Promise<TrackingStatus>;
  /** Asks the member, who may already have answered. */
  request(): Promise<TrackingStatus>;
}
