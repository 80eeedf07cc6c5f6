/** On phones, the native driver runs animations outside JavaScript, so that they stay smooth while that is busy. */
export const hasNativeDriver: boolean = true;
