/** Phones run animations beside the app's code, so that they stay smooth while it works. */
export const hasNativeDriver: boolean = true;
