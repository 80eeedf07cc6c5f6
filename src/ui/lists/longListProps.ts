import { listFootStyle } from '@/platform/listFoot/listFootStyle';

/**
 * For a list that may grow long. By default, React Native keeps ten screens of rows on either side and renders ten rows
 * per batch, which a mid-range phone can't finish between two frames.
 */
export const longListProps = {
  windowSize: 5,
  maxToRenderPerBatch: 4,
  ListFooterComponentStyle: listFootStyle,
};
