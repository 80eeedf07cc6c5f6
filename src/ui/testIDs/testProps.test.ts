/*
 * Pins down which props the helpers return on each system, in builds for automation and in others.
 * `setUp` chooses the system and the build setting, and the table supplies the props expected for
 * an attached identifier. The helpers ask for both on each call, which is why one import serves
 * all cases.
 */
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import {
  accessibilityProdOrQA,
  accessibilityProps,
  testID,
  testProps,
  unspokenTestProps,
} from './testProps';

const spoken = { accessible: true, accessibilityLabel: 'Track meal' };

/**
 * Has to run before the helpers are called in a test, since their result depends on both values.
 */
function setUp(os: 'ios' | 'android', setting: string | undefined) {
  window.sessionStorage.setItem('operatingSystem', os);
  fakeBuildSettings({ USE_QA_ACCESSIBILITY_IDS: setting });
}

describe.each([
  { os: 'ios', attached: { testID: 'meal-row' }, empty: { testID: '' } },
  {
    os: 'android',
    attached: { accessibilityLabel: 'meal-row' },
    empty: { accessibilityLabel: '' },
  },
] as const)('on $os', ({ os, attached, empty }) => {
  test('a build for automation gets the identifier in place of the spoken label', () => {
    setUp(os, 'TRUE');
    expect(testProps('meal-row')).toEqual(attached);
    expect(unspokenTestProps('meal-row')).toEqual(attached);
    expect(testID('meal-row')).toEqual({ testID: 'meal-row' });
    expect(accessibilityProps('meal-row', spoken)).toEqual(attached);
    // An empty or undefined identifier counts as none, so the spoken label survives even in a
    // build for automation.
    expect(accessibilityProps('', spoken)).toEqual(spoken);
    expect(accessibilityProps(undefined, spoken)).toEqual(spoken);
    // The result also has the key `accessible` with the value undefined, which `toEqual` ignores.
    expect(accessibilityProdOrQA({ testId: 'meal-row' }, spoken)).toEqual(attached);
    // Unlike `accessibilityProps`, this helper doesn't test for an empty identifier and attaches
    // it as it is.
    expect(accessibilityProdOrQA({ testId: '', accessible: false })).toEqual({
      ...empty,
      accessible: false,
    });
  });

  // The switch is strict about its spelling: lower-case 'true' and '1' leave it off, as does a
  // missing setting.
  test.each([undefined, 'true', '1'])('a build set to %s keeps the spoken label', (setting) => {
    setUp(os, setting);
    expect(testProps('meal-row')).toEqual(attached);
    expect(unspokenTestProps('meal-row')).toEqual({ testID: 'meal-row' });
    expect(testID('meal-row')).toEqual({});
    expect(accessibilityProps('meal-row', spoken)).toEqual(spoken);
    expect(accessibilityProps('meal-row')).toBeUndefined();
    // Outside automation the fallback is returned alone, so `accessible: false` is dropped with
    // the identifier.
    expect(accessibilityProdOrQA({ testId: 'meal-row', accessible: false }, spoken)).toEqual(
      spoken,
    );
    expect(accessibilityProdOrQA({ testId: 'meal-row' })).toBeUndefined();
  });
});
