export interface AppWindow {
  /** Has the app begin once more where this isn't its first window, and answers whether it does. */
  reloadsApp(): boolean;
  /** Resolves as soon as the sizes of the window and of the phone's bars can be read. */
  whenMeasured(): Promise<void>;
}
