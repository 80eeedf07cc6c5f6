/*
 * Renders the current BMI and the current body fat from a fake store and reads the result back
 * from the page. Small helpers turn the page into plain data: the status words with band and
 * colour, the range labels, and whether there is a pointer. The tables then cover the edges of the
 * bands, the change of bands with age and sex, and the difference between a value of zero and no
 * value.
 */
import { screen } from '@testing-library/react';
import { ana } from '@/app/member/fakeMember';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { fakeBodyComposition, valueRecord } from '@/trackers/bodyComposition/fakeBodyComposition';
import { fakeClock } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { CurrentBmi, CurrentFatPercentage } from './currentValues';

// The ages of the members below count from this day, so moving it changes which bands they get.
fakeClock('2026-03-12T10:00');

/**
 * Written as rgb because that is how `getComputedStyle` reports a colour.
 */
const BLUE = 'rgb(62, 111, 146)';
const TEAL = 'rgb(19, 119, 112)';
const ORANGE = 'rgb(181, 71, 13)';
const VIOLET = 'rgb(204, 26, 100)';

/** Each status word with the number of the band above it and its colour. */
const statusWords = () =>
  screen.queryAllByText(/^(low|normal|high)$/).map((word) => {
    // The row has an element for each band, even where it shows no word, so the position among its
    // siblings is the number of the band.
    const band = [...(word.parentElement?.children ?? [])].indexOf(word) + 1;
    return [band, word.textContent, getComputedStyle(word).color];
  });
/**
 * Matches the outer labels, such as '< 21%' and '> 39%', and the middle ones, such as '21 - 33%',
 * but not a value such as '22%'.
 */
const ranges = () => screen.queryAllByText(/^[<>] \d|\d - \d/).map((range) => range.textContent);
const hasPointer = () => document.querySelector('svg path') !== null;

function renderFat(who: { gender?: string; birthDate?: string }, fat?: number) {
  // Compares with undefined, because 0 must still make a record.
  const fat_percentage = fat === undefined ? undefined : valueRecord('2026-03-10', fat);
  const { store } = fakeBodyComposition({ summary: { fat_percentage } });
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, ...who }));
  return renderWithProviders(<CurrentFatPercentage />, store);
}

// One turns forty tomorrow, the other did so yesterday.
const woman39 = { gender: 'FEMALE', birthDate: '1986-03-13' };
const woman40 = { gender: 'FEMALE', birthDate: '1986-03-11' };
const man45 = { gender: 'MALE', birthDate: '1981-01-01' };
const man60 = { gender: 'MALE', birthDate: '1966-01-01' };

// The value of 22 is shown to every member, also to those without a scale. Between the labels of
// the man of 45 there are gaps, from 20 to 22 and from 25 to 28.
test.each([
  { who: woman39, texts: ['< 21%', '21 - 33%', '33 - 39%', '> 39%'] },
  { who: woman40, texts: ['< 23%', '23 - 34%', '34 - 40%', '> 40%'] },
  { who: man45, texts: ['< 11%', '11 - 20%', '22 - 25%', '> 28%'] },
  { who: man60, texts: ['< 13%', '13 - 25%', '25 - 28%', '> 30%'] },
  { who: { gender: 'PREFERNOTTOSAY', birthDate: '1981-01-01' }, texts: [] },
  { who: { gender: 'MALE', birthDate: undefined }, texts: [] },
])('the bands of body fat for $who', ({ who, texts }) => {
  renderFat(who, 22);
  expect(ranges()).toEqual(texts);
  expect(screen.getByText('22%')).toBeTruthy();
});

// An upper limit belongs to the lower band: 34 is normal for the woman of 40, and 34.1 is high. In
// a gap, both neighbours are marked: 22 and 26 each give the man of 45 two words. Bands three and
// four share the word 'high', so only number and colour tell them apart.
test.each([
  { who: woman39, fat: 22, words: [[2, 'normal', TEAL]] },
  { who: woman40, fat: 22, words: [[1, 'low', BLUE]] },
  { who: woman40, fat: 34, words: [[2, 'normal', TEAL]] },
  { who: woman40, fat: 34.1, words: [[3, 'high', ORANGE]] },
  { who: woman40, fat: 40.1, words: [[4, 'high', VIOLET]] },
  { who: man45, fat: 20, words: [[2, 'normal', TEAL]] },
  {
    who: man45,
    fat: 22,
    words: [
      [2, 'normal', TEAL],
      [3, 'high', ORANGE],
    ],
  },
  {
    who: man45,
    fat: 26,
    words: [
      [3, 'high', ORANGE],
      [4, 'high', VIOLET],
    ],
  },
  { who: man45, fat: 34, words: [[4, 'high', VIOLET]] },
])('$fat % of fat for $who is marked $words', ({ who, fat, words }) => {
  renderFat(who, fat);
  expect(statusWords()).toEqual(words);
  expect(hasPointer()).toBe(true);
});

// The four labels stay, but no band is marked and there is no pointer.
test('no body fat at all is a value, which is not judged', () => {
  renderFat(man45, 0);
  expect(screen.getByText('0%')).toBeTruthy();
  expect([ranges().length, statusWords(), hasPointer()]).toEqual([4, [], false]);
});

test('body fat that was never entered has no line and no scale', () => {
  expect(renderFat(man45).container.textContent).toBe('');
});

// The value is not rounded before it is judged: 24.95 is already high, although the label of the
// normal band ends at 24.9.
test.each([
  { bmi: 18.4, words: [[1, 'low', BLUE]] },
  { bmi: 24.9, words: [[2, 'normal', TEAL]] },
  { bmi: 24.95, words: [[3, 'high', ORANGE]] },
  { bmi: 0, words: [] },
])('a body-mass index of $bmi is marked $words', ({ bmi, words }) => {
  const { store } = fakeBodyComposition({ summary: { bmi: valueRecord('2026-03-10', bmi) } });
  renderWithProviders(<CurrentBmi />, store);
  expect(ranges()).toEqual(['< 18.5', '18.5 - 24.9', '> 24.9']);
  expect(statusWords()).toEqual(words);
  expect(hasPointer()).toBe(bmi > 0);
  // Unlike body fat of 0 %, a BMI of 0 has no line with the current value; the scale is still
  // there.
  expect(screen.queryByText(/Current BMI/)?.textContent).toBe(
    bmi ? `Current BMI: ${bmi}` : undefined,
  );
});
