/** Phones hold on to nothing while they scroll. */
export const listFootStyle = undefined;
