/** React Navigation waits two frames before it moves a screen's card. After two more, the movement is visible. */
export const FRAMES_UNTIL_TRANSITION = 4;

/**
 * Runs what a tap triggers after the tap's visible effect has been painted. The store re-renders its screens
 * synchronously, so a dispatch within the tap would delay that effect. An animation takes two frames to show its first
 * step. Returns a function that cancels the work.
 */
export function afterPaint(work: () => void, frames = 2): () => void {
  let isWanted = true;
  const wait = (left: number) => {
    if (left > 0) requestAnimationFrame(() => wait(left - 1));
    // `requestAnimationFrame` runs its callbacks before the frame is painted.
    else setTimeout(() => isWanted && work());
  };
  wait(frames);
  return () => {
    isWanted = false;
  };
}
