export interface Announcements {
  /** Has the screen reader speak a text that nobody pointed at, such as a field's new error. */
  announce: (text: string) => void;
}
