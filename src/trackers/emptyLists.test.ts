import { journeyProfileAPI } from '@/app/member/journeyProfile/api';
import { healthyHabitsAPI, healthyProfileAPI } from '@/core/http/clients';
import { fakeServer } from '@/core/http/fakeServer';
import { bodyCompositionAPI } from './bodyComposition/api';
import { journalTrackerAPI } from './journal/api';
import { mealTrackerAPI } from './meal/api';
import { motionEntriesAPI } from './motion/api';
import { waterLogAPI } from './water/api';
import { weightLogAPI } from './weight/api';

const month = { days_from: new Date(2026, 2, 1), days_to: new Date(2026, 2, 31) };
const noGraph = { healthy_weight_range: [], weight_goal: 0, weight_logs: [] };

test.each<[string, () => Promise<{ data?: unknown; error?: unknown }>, empty?: unknown]>([
  ['weights', weightLogAPI.getWeightEntries],
  ["a period's weights", () => weightLogAPI.getWeightRangeEntries(month)],
  ['the weight graph', () => weightLogAPI.getWeightGraphEntries(month), noGraph],
  ['water', waterLogAPI.getWaterEntries],
  ['steps', motionEntriesAPI.getMotionEntries],
  ["a period's steps", () => motionEntriesAPI.getMotionRangeEntries(month)],
  ['the step graph', () => motionEntriesAPI.getMotionGraphEntries(month)],
  ['meal days', () => mealTrackerAPI.getNewMealHistoryEntries(6)],
  ['BMI', () => bodyCompositionAPI.getBodyCompositionPartHistory('bmi')],
  ['a body part', () => journeyProfileAPI.getBodyPartHistory('waist')],
  ['the journal', journalTrackerAPI.getJournalEntries],
])('null for %s is an empty list, and a refusal is none', async (_, load, empty = []) => {
  const isBare = load === journalTrackerAPI.getJournalEntries;
  const answer = { data: isBare ? null : { data: null } };
  fakeServer([healthyHabitsAPI, healthyProfileAPI], () => answer);
  expect((await load()).data).toMatchObject(isBare ? [] : { data: empty });

  fakeServer([healthyHabitsAPI, healthyProfileAPI], () => ({ data: { errorCode: 500 } }));
  expect((await load()).error).toBeTruthy();
});
