/** Answers whether the app begins once more, and needs no set-up now. Only on Android it has to. */
export const startsAnew = (): boolean => false;
