/** The kit waits two frames before it moves a card, and two more make that visible. */
export const FRAMES_UNTIL_TRANSITION = 4;

/**
 * For what a tap sets off besides its visible effect. The store redraws its screens at once, so whatever is
 * dispatched within the tap holds that effect back. An animation takes two frames to show its first step.
 * Returns what calls the work off.
 */
export function afterPaint(work: () => void, frames = 2): () => void {
  let isWanted = true;
  const wait = (left: number) => {
    if (left > 0) requestAnimationFrame(() => wait(left - 1));
    // A frame's own callbacks run before it is painted.
    else setTimeout(() => isWanted && work());
  };
  wait(frames);
  return () => {
    isWanted = false;
  };
}
