export interface AppWindow {
  /** Makes the app reload if this isn't its first window, and returns whether it does. */
  reloadsApp(): boolean;
  /** Resolves as soon as the sizes of the window and of the phone's bars can be read. */
  whenMeasured(): Promise<void>;
}
