/** Not needed on phones: these lists have no scroll anchoring there. */
export const listFootStyle = undefined;
