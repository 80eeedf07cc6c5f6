/** What a note's `habits` hold. */
export enum HabitsTagsEnum {
  Eating = 1,
  Hydration,
  Motion,
  Sleep,
  Mind,
  Surroundings,
}

export interface HabitTag {
  /** Not translated: every language shows this English word. */
  title: keyof typeof HabitsTagsEnum;
  value: HabitsTagsEnum;
}

/** In the order in which every screen offers them. */
export const HabitsTagsTypes: readonly HabitTag[] = (
  ['Eating', 'Hydration', 'Motion', 'Sleep', 'Mind', 'Surroundings'] as const
).map((title) => ({ title, value: HabitsTagsEnum[title] }));

/** Returns the tags of these values, in the same order. Skips values that this version of the app doesn't know. */
export function getHabitTags(values: readonly HabitsTagsEnum[]): HabitTag[] {
  return values.flatMap((value) => HabitsTagsTypes.find((tag) => tag.value === value) ?? []);
}

/** How analytics names a note's habits: "motion, eating". */
export function getTealiumHabitsTagsForJournal(tags: readonly HabitsTagsEnum[]): string {
  return tags.map((value) => HabitsTagsEnum[value]?.toLowerCase() ?? '').join(', ');
}

/** Whether two notes carry the same habits, in whatever order they were chosen. */
export function getArraysAreEqual(a: readonly HabitsTagsEnum[], b: readonly HabitsTagsEnum[]) {
  const [sortedA, sortedB] = [[...a].sort(), [...b].sort()];
  return a.length === b.length && sortedA.every((value, index) => value === sortedB[index]);
}
