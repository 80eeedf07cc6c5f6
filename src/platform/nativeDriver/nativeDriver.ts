/** A browser animates in JavaScript, and warns when asked for more. */
export const hasNativeDriver: boolean = false;
