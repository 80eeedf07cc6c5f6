/** Turns "Quick Meals" into "quick-meals", for test IDs. */
export function slugOf(title: string): string {
  return title.replace(/\s/g, '-').toLowerCase();
}
