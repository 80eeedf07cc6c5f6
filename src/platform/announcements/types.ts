export interface Announcements {
  /** Makes the screen reader speak a text that it isn't focused on, such as a field's new error. */
  announce: (text: string) => void;
  /** Like `announce`, for one of several texts: an iPhone would otherwise cut it short with the next one. */
  announceInTurn: (text: string) => void;
  /** Like `announce`, for a text that shows as an alert: a browser speaks it because of its role, a phone doesn't. */
  announceAlert: (text: string) => void;
}
