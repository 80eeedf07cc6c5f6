/** A browser has no native driver: it animates in JavaScript, and logs a warning if asked for the driver. */
export const hasNativeDriver: boolean = false;
