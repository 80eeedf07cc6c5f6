/** Takes the phone's back button for itself until the returned function is called; of several, the newest gets the press. */
export type OnBackPress = (handler: () => void) => () => void;
