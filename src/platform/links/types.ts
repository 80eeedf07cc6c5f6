export interface Links {
  /** Opens a web page, the dialler ("tel:") or a new message ("sms:"); rejects where the phone can't. */
  open: (address: string) => Promise<void>;
  /** Asks with the system's sheet of actions; dismissing it counts as the last option, which cancels. */
  chooseAction: <Option extends string>(options: readonly Option[]) => Promise<Option | undefined>;
}
