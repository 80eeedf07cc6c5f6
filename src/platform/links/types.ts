export interface Links {
  /** Opens a web page, the dialler ("tel:"), a new message ("sms:", "mailto:") or a screen of this app ("kelvora:"); rejects where the phone can't. */
  open: (address: string) => Promise<void>;
  canOpen: (address: string) => Promise<boolean>;
  /** Opens this app's page in the phone's settings. */
  openSettings: () => Promise<void>;
  /** Opens the first page of Android's settings. */
  openSystemSettings: () => Promise<void>;
  /** The deep link that started the app, if any. */
  getLaunchLink: () => Promise<string | null>;
  /**
   * Calls back for every deep link that reaches the running app, also one that it opened itself. Returns the function
   * that unsubscribes.
   */
  onLink: (listener: (address: string) => void) => () => void;
  /** Asks with the system's action sheet; dismissing it counts as the last option, which cancels. */
  chooseAction: <Option extends string>(options: readonly Option[]) => Promise<Option | undefined>;
}
