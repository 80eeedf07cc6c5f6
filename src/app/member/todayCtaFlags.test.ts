/*
 * Checks how the flags of Today's rows come back from storage: by stored text, by member and when
 * the text can't be parsed. The texts are put straight into localStorage, under the prefix
 * "storage/", so that reading is tested apart from writing.
 */
import { TodayCtaFlags } from './todayCtaFlags';

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * One getter for each of the three ways in which the flags are read.
 */
const readers = {
  coach: TodayCtaFlags.getCoachCTAIsActiveFromStorage,
  medication: TodayCtaFlags.getMedicationCTAIsActiveFromStorage,
  height: TodayCtaFlags.getSetHeightCTAIsActiveFromStorage,
};

/**
 * Spelled out instead of imported, so that a changed key, which would lose the flags already on
 * phones, fails here.
 */
const keys = {
  coach: 'KELVORA::COACH_CTA_IS_ACTIVE',
  medication: 'KELVORA::MEDICATION_CTA_IS_ACTIVE',
  height: 'KELVORA::SET_HEIGHT_CTA_IS_ACTIVE',
};

// A stored false is null for the coach row, but stays false for the others. A stored null becomes
// false for height only.
test.each([
  { text: undefined, coach: null, medication: null, height: null },
  { text: 'true', coach: true, medication: true, height: true },
  { text: 'false', coach: null, medication: false, height: false },
  { text: 'null', coach: null, medication: null, height: false },
])('the stored text $text', async ({ text, ...expected }) => {
  for (const key of Object.values(keys)) {
    if (text !== undefined) window.localStorage.setItem(`storage/${key}`, text);
  }
  const [coach, medication, height] = await Promise.all([
    readers.coach(),
    readers.medication(),
    readers.height(),
  ]);
  expect({ coach, medication, height }).toEqual(expected);
});

test("one member's dismissed card is still there for the next", async () => {
  await TodayCtaFlags.setHealthConditionsCTAIsActiveToStorage('1', true);
  await TodayCtaFlags.setBodyCompositionCTAIsActiveToStorage('1', true);
  await TodayCtaFlags.setBodyMeasurementsMonthIsActiveToStorage('1', '2026-01');
  const flagsOf = async (userId: string) => [
    await TodayCtaFlags.getHealthConditionsCTAIsActiveFromStorage(userId),
    TodayCtaFlags.getBodyCompositionCTAIsActiveFromStorage(userId),
    await TodayCtaFlags.getBodyMeasurementsMonthIsActiveFromStorage(userId),
  ];
  expect(await flagsOf('1')).toEqual([true, true, '2026-01']);
  // Never written, the synchronous flag reads as false, the others as null.
  expect(await flagsOf('2')).toEqual([null, false, null]);
});

test('an unreadable flag shows the card', async () => {
  window.localStorage.setItem(`storage/${keys.medication}`, 'no JSON');
  expect(await readers.medication()).toBeUndefined();
});
