/** Handles the phone's back button until the returned function is called. Of several handlers, only the newest runs. */
export type OnBackPress = (handler: () => void) => () => void;
