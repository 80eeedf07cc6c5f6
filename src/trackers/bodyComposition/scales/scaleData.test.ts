/*
 * Checks the numbers, words and colours that the two scale functions compute, without rendering
 * anything. The BMI function gets just a value, whereas the body-fat function also needs the
 * limits of the member's bands, which a selector reads from the store of a fake member. The
 * expected pointers hold only for the mocked screen width, and the limits only for the ages that
 * follow from the fake date.
 */
import { ana, fakeMember } from '@/app/member/fakeMember';
import { fakeClock } from '@/ui/fakeClock';
import { colors } from '@/ui/theme/colors';
import { getBMIGraphData } from './bmiScale';
import { getFatPercentageGraphData, getFatPercentageValues } from './fatPercentageScale';

// Makes the scale 360 wide: three bands of 120, or four of 90.
jest.mock('@/ui/theme/screenMetrics', () => ({ screenWidth: 392 }));

// Fixes the members' ages: on this day a birth date of 1996-01-01 gives 30 years, 1981-01-01 gives
// 45 and 1956-01-01 gives 70.
fakeClock('2026-06-01');

const { calypso, teal2, darkOrange, redViolet } = colors;

// Each pointer is the value's place minus 6. 21.7 lies halfway between 18.5 and 24.9, so its place
// is 120 + 60 = 180 and the pointer 174. The last band has no upper limit of its own: 34.15 is
// 9.25 above 24.9 and lands in its middle, at 300 - 6 = 294. A BMI of 60 would run off the scale,
// so its pointer stops at 345.
test.each([
  { bmi: undefined, text: '--', status: undefined, color: undefined, pointer: -6 },
  { bmi: 9.25, text: 9.25, status: 'low', color: calypso, pointer: 54 },
  { bmi: 18.5, text: 18.5, status: 'normal', color: teal2, pointer: 114 },
  { bmi: 21.7, text: 21.7, status: 'normal', color: teal2, pointer: 174 },
  { bmi: 24.9, text: 24.9, status: 'normal', color: teal2, pointer: 234 },
  { bmi: 34.15, text: 34.15, status: 'high', color: darkOrange, pointer: 294 },
  { bmi: 60, text: 60, status: 'high', color: darkOrange, pointer: 345 },
])('a body-mass index of $bmi is $status', ({ bmi, text, status, color, pointer }) => {
  const data = getBMIGraphData(bmi);
  expect(data).toMatchObject({
    transformedBMIValue: text,
    currentBMIStatus: status,
    currentBMIValueColor: color,
    BMILabels: ['< 18.5', '18.5 - 24.9', '> 24.9'],
  });
  // Places come from divisions, so they are compared with a tolerance, not exactly.
  expect(data.BMIPointerLocation).toBeCloseTo(pointer);
});

const man30 = { gender: 'MALE', birthDate: '1996-01-01' };
const man45 = { gender: 'MALE', birthDate: '1981-01-01' };
const woman70 = { gender: 'FEMALE', birthDate: '1956-01-01' };

// For the man of 30, 14 % is the middle of 8 to 20, so the pointer is 90 + 45 - 6 = 129. The bands
// of the man of 45 leave gaps: 21 % has the status of both neighbours, the colour of the lower
// one, and a pointer on their border, 180 - 6 = 174. The fourth band's status is 'high ' with a
// trailing space, which alone tells it from the third's.
test.each([
  { who: man30, fat: 4, statuses: ['low'], color: calypso, pointer: 39 },
  { who: man30, fat: 8, statuses: ['low'], color: calypso, pointer: 84 },
  { who: man30, fat: 14, statuses: ['normal'], color: teal2, pointer: 129 },
  { who: man30, fat: 22.5, statuses: ['high'], color: darkOrange, pointer: 219 },
  { who: man30, fat: 26, statuses: ['high '], color: redViolet, pointer: 275.25 },
  { who: man30, fat: 30, statuses: ['high '], color: redViolet, pointer: 345 },
  { who: man45, fat: 21, statuses: ['normal', 'high'], color: teal2, pointer: 174 },
  { who: man45, fat: 26, statuses: ['high', 'high '], color: darkOrange, pointer: 264 },
  { who: woman70, fat: 30, statuses: ['normal'], color: teal2, pointer: 129 },
])('$fat % fat of $who is $statuses', ({ who, fat, statuses, color, pointer }) => {
  // `who` is spread last, so that its sex and birth date replace those of `ana`.
  const { store } = fakeMember({ user: { ...ana, ...who } });
  const data = getFatPercentageGraphData(fat, getFatPercentageValues(store.getState()));
  expect(data).toMatchObject({
    currentFatPercentageStatus: statuses,
    currentFatPercentageValueColor: color,
    transformedFatPercentageValue: `${fat}%`,
  });
  expect(data.FatPercentagePointerLocation).toBeCloseTo(pointer);
});

test('body fat without a value, or of a member who tells no sex, is not judged', () => {
  const user = { ...ana, gender: 'PREFERNOTTOSAY', birthDate: '1990-01-01' };
  const { store } = fakeMember({ user });
  expect(getFatPercentageGraphData(23.5, getFatPercentageValues(store.getState()))).toMatchObject({
    transformedFatPercentageValue: '23.5%',
    FatPercentageLabels: undefined,
    FatPercentagePointerLocation: undefined,
    currentFatPercentageStatus: undefined,
  });
  // The six limits are one for the first band, two for each middle band and one for the last. The
  // labels need only these, so they are there even without a value.
  expect(getFatPercentageGraphData(undefined, [8, 8, 20, 20, 25, 25])).toMatchObject({
    transformedFatPercentageValue: '-- %',
    FatPercentageLabels: ['< 8%', '8 - 20%', '20 - 25%', '> 25%'],
    FatPercentagePointerLocation: undefined,
  });
});
