import { listFootStyle } from '@/platform/listFoot/listFootStyle';

/**
 * For a list that may grow long. React Native's own choice keeps ten screens of rows on either side
 * and draws ten rows at once, which a phone of the middle class doesn't manage between two frames.
 */
export const longListProps = {
  windowSize: 5,
  maxToRenderPerBatch: 4,
  ListFooterComponentStyle: listFootStyle,
};
