/*
 * Checks the weight lost, its text with a sign and the message to share, all from one table. Each
 * row fills a fake store and takes the value through the three functions in the order in which
 * they build on each other.
 */
import { GET_WEIGHT_ENTRIES, GET_WEIGHT_PROFILE } from '@/trackers/weight/actions';
import { fakeWeights, weightEntry } from '@/trackers/weight/fakeWeights';
import { getWeightLost, getWeightLostValueWithSign, getWeightShare } from './weightProgress';

const lost = (number: number, units: string) =>
  `I've lost ${number} ${units}, since starting KELVORA!`;

// Weights run from the oldest to the newest. Without `starting`, the loss counts from the first
// entry; with null, it counts from a starting weight that the profile lacks, which gives "--". In
// the last row 0.04 is lost: the text rounds it to 0 but keeps the minus.
test.each([
  { pounds: [200, 195.4], text: '- 4.6', detail: 'weight-loss', message: lost(4.6, 'lbs') },
  { pounds: [200, 210, 195.4], starting: 210, text: '- 14.6', message: lost(14.6, 'lbs') },
  { pounds: [200.25, 195.4], text: '- 4.9', message: lost(4.9, 'lbs') },
  { pounds: [195.4], starting: 200.25, text: '- 4.9' },
  { pounds: [195.4], starting: 210, text: '- 14.6', detail: 'weight-loss' },
  { pounds: [200, 195.4], starting: null, text: '--', detail: 'weight-neutral' },
  { pounds: [195.4], text: '--', message: expect.stringContaining("hasn't changed") },
  { pounds: [], starting: 210, text: '--' },
  { pounds: [180, 180], text: '0', detail: 'weight-neutral' },
  { pounds: [180, 182], text: '+ 2', message: expect.stringContaining('weight - Do you') },
  // In kilograms: 80 and 81.25, 80.04 and 80.
  { pounds: [160, 162.5], isImperial: false, text: '+ 1.3', detail: 'weight-gain' },
  { pounds: [160.08, 160], isImperial: false, text: '- 0', message: lost(0, 'kg') },
])(
  '$pounds, starting at $starting: $text',
  ({ pounds, starting, isImperial = true, ...expected }) => {
    const { store } = fakeWeights({ isImperial });
    // The index becomes the last digit of the day, so a row can hold at most ten weights.
    const entries = pounds.map((weight, index) => weightEntry(`2025-03-1${index}`, weight));
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
    const { data: profile } = store.getState().weightLog.weightProfile;
    const data = { ...profile, starting_weight_imperial: starting ?? null };
    store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data }));

    const weightLost = getWeightLost(store.getState(), starting !== undefined);
    const text = weightLost === undefined ? '--' : getWeightLostValueWithSign(weightLost);
    const share = getWeightShare(weightLost, isImperial ? 'lbs' : 'kg');
    // Rows name only the fields they check, as `toMatchObject` ignores the others.
    expect({ text, ...share }).toMatchObject(expected);
  },
);
