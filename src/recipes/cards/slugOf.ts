/** "Quick Meals" as test identifiers have it: "quick-meals". */
export function slugOf(title: string): string {
  return title.replace(/\s/g, '-').toLowerCase();
}
