export interface Announcements {
  /** Has the screen reader speak a text that nobody pointed at, such as a field's new error. */
  announce: (text: string) => void;
  /** The same for one of several texts, which an iPhone would else cut short with the next. */
  announceInTurn: (text: string) => void;
  /** The same for a text that shows as an alert: a browser speaks that by its role, a phone doesn't. */
  announceAlert: (text: string) => void;
}
