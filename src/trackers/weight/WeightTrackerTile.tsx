import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';

/** Holds the tile's place until it is built. */
export function WeightTrackerTile() {
  return <SkeletonLoading style={{ height: 320, marginVertical: 16 }} />;
}
