/**
 * For what a tap sets off besides its visible effect. The store redraws its screens at once, so whatever is
 * dispatched within the tap holds that effect back. Returns what calls the work off.
 */
export function afterFrame(work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  // A frame's own callbacks run before it is painted.
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(work);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
