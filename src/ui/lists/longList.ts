/**
 * For a list that may grow long. React Native's own choice keeps ten screens of rows on either side
 * and draws ten rows at once, which a phone of the middle class doesn't manage between two frames.
 */
export const longList = {
  windowSize: 5,
  maxToRenderPerBatch: 4,
  // A browser would hold on to the foot, and so carry whoever has reached it through all further pages to the last one.
  ListFooterComponentStyle: { overflowAnchor: 'none' } as object,
};
