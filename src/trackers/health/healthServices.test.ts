/*
 * Checks the Apple Health and Google Fit services, and the saga that restores their connections at
 * sign-in, against a scripted health app. A test scripts the access and the samples, calls a
 * service or runs the saga, and compares the result or the member's store. The operating system is
 * a key in session storage, and without it the phone counts as an iPhone. The Google Fit service
 * is shared between tests, so the setup disconnects it and clears that storage. Sample times are
 * local and relate to the fake now, 12 March 2026 at 10:00.
 */
import { ana, fakeMember } from '@/app/member/fakeMember';
import { Alert } from '@/platform/alert/Alert';
import { scriptedHealthApp } from '@/platform/healthData/scriptedHealthApp';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { ENABLE_DISABLE_GOOGLE_FIT } from '@/trackers/motion/actions';
import { motionFeature } from '@/trackers/motion/feature';
import {
  getAppleHealthIsActive,
  getGoogleFitDailySteps,
  getGoogleFitIsActive,
} from '@/trackers/motion/selectors';
import { appleHealthService } from './appleHealthService';
import { setAppleHealthOn, setGoogleFitOn } from './deviceFlags';
import { googleFitService } from './googleFitService';
import { restoreHealthConnections } from './restoreHealthConnections';

/** Where earlier versions noted who had connected the health app. */
const ADDRESS_KEY = 'KELVORA::GOOGLE_FIT_USER_EMAIL';

const signIn = (emailAddress = 'ana@example.com') =>
  fakeMember({ user: { ...ana, emailAddress }, slices: motionFeature.slices });

/** Answers the phone's permission prompts in this order, and returns a list of their titles. */
function answerWith(...answers: string[]): string[] {
  const asked: string[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons) => {
    // push returns the new length, so the first prompt reads answers[1 - 1] and the second
    // answers[1]. A prompt beyond the listed answers gets undefined and stays open.
    const answer = answers[asked.push(title) - 1];
    buttons?.find(({ text }) => text === answer)?.onPress?.();
  });
  return asked;
}

const onAndroid = () => window.sessionStorage.setItem('operatingSystem', 'android');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-12T10:00'), advanceTimers: true });
  // Android is set just for the disconnect. Clearing the session storage must come last, as it
  // removes that key again and leaves the iPhone as the default.
  onAndroid();
  googleFitService.disconnect();
  window.sessionStorage.clear();
});

afterEach(() => jest.useRealTimers());

describe('Apple Health', () => {
  const service = appleHealthService;

  test.each([
    { answer: 'Allow', isInstalled: true, outcome: true },
    { answer: "Don't allow", isInstalled: true, outcome: false },
    { answer: 'Allow', isInstalled: false, outcome: undefined },
  ])('$answer, installed $isInstalled: $outcome', async ({ answer, isInstalled, outcome }) => {
    scriptedHealthApp.set({ isInstalled });
    answerWith(answer);
    expect(await service.initialize()).toBe(outcome);
  });

  test('each value comes in its unit, and halves stay halves', async () => {
    scriptedHealthApp.allow();
    const at = '2026-03-01T07:00';
    // Held in kilograms, metres and fractions. So 1.7145 m gives 1.7145 / 0.0254 = 67.5 inches,
    // and 45.359237 kg of lean mass gives 100 pounds, the unit of the latest value when none is
    // asked for.
    scriptedHealthApp.hold({
      weight: { [at]: 80.456 },
      height: { '2020-01-01': 1.7145 },
      bmi: { [at]: 24.567 },
      bodyFat: { [at]: 0.29 },
      leanMass: { [at]: 45.359237 },
    });
    const samples = await Promise.all([
      service.getLatestWeightEntry({ unit: 'gram' }),
      service.getLatestHeightEntry({ unit: 'inch' }),
      service.getLatestHeightEntry({ unit: 'meter' }),
      service.getLatestBmi(),
      service.getLatestFatPercentage(),
      service.getLatestLeanBodyMass(),
      service.getBmiForPeriod(),
      service.getFatPercentageForPeriod(),
      service.getLeanBodyMassForPeriod({ unit: 'gram' }),
    ]);
    // flat() merges the single latest samples with the lists for a period. Numbers are compared
    // exactly: 0.29 * 100 is 28.999999999999996 in floating point, so a bare multiplication would
    // fail here. The latest body fat is a percentage, 29, but the period keeps the fraction 0.29.
    expect(samples.flat().map((sample) => sample?.value)).toEqual([
      80456, 67.5, 1.7145, 24.567, 29, 100, 24.567, 0.29, 45359.237,
    ]);
  });

  test('weights run from midnight six months ago until now, the newest first, in local time', async () => {
    scriptedHealthApp.allow();
    const times = ['2025-09-11T23:59', '2025-09-12T00:00', '2026-03-11T23:30', '2026-03-12T10:30'];
    scriptedHealthApp.hold({ weight: Object.fromEntries(times.map((time) => [time, 80])) });
    expect(await service.getWeightEntriesForPeriod({ unit: 'gram' })).toMatchObject([
      { startDate: expect.stringMatching(/^2026-03-11T23:30:00\.000[+-]\d\d:\d\d$/) },
      { startDate: expect.stringMatching(/^2025-09-12T00:00:00/) },
    ]);
  });

  test('steps are totals of local days', async () => {
    scriptedHealthApp.allow();
    scriptedHealthApp.hold({
      steps: { '2026-03-10T23:59': 700, '2026-03-12T00:00': 20, '2026-03-12T09:00': 5000.4 },
    });
    // 20 + 5000.4 steps since midnight. The 700 of 10 March stay out of today, and 11 March,
    // without steps, gets no row below.
    expect(await service.getDailySteps()).toMatchObject({ value: 5020.4 });
    expect(await service.getDailyStepsForPeriod()).toMatchObject([
      { value: 700, startDate: expect.stringMatching(/^2026-03-10T00:00/) },
      { value: 5020.4, startDate: expect.stringMatching(/^2026-03-12T00:00/) },
    ]);
  });

  test('a count that a sleeping phone hands over on the next day is not that day’s', async () => {
    scriptedHealthApp.allow();
    scriptedHealthApp.hold({ steps: { '2026-03-12T09:00': 5000 } });
    // Not awaited yet: the reading starts on 12 March and is handed over after the clock has moved
    // to the 13th. It then yields undefined, while a fresh reading yields 0 for the new day.
    const count = service.getDailySteps();
    jest.setSystemTime(new Date('2026-03-13T08:00'));
    expect(await count).toBeUndefined();
    expect(await service.getDailySteps()).toEqual({ value: 0 });
  });

  test('there is nothing to read before it was asked, nor on Android', async () => {
    expect(await service.getDailyStepsForPeriod()).toBeUndefined();
    expect(await service.getDailySteps()).toBeUndefined();
    scriptedHealthApp.allow();
    expect(await service.getLatestHeightEntry({ unit: 'inch' })).toBeDefined();
    onAndroid();
    expect(await service.getLatestHeightEntry({ unit: 'inch' })).toBeUndefined();
  });
});

describe('Google Fit', () => {
  const service = googleFitService;
  beforeEach(onAndroid);

  test.each([
    { answers: ['Allow', 'Allow'], isConnected: true, permission: 'granted' },
    { answers: ['Allow', "Don't allow"], isConnected: false, permission: 'granted' },
    { answers: ["Don't allow"], isConnected: false, permission: 'denied' },
    { answers: ["Don't ask again"], isConnected: false, permission: 'deniedForGood' },
  ])('two quick presses, answered $answers', async ({ answers, isConnected, permission }) => {
    const asked = answerWith(...answers);
    // Both calls start before either is awaited, and must share one round of prompts and one
    // outcome. A second round would add titles to asked.
    const outcomes = await Promise.all([service.initialize(), service.initialize()]);
    expect(outcomes).toEqual([isConnected, isConnected]);
    expect(asked).toEqual(['Physical activity', 'Google Fit'].slice(0, answers.length));
    expect([service.checkIsAuthorized(), service.permissionStatus]).toEqual([
      isConnected,
      permission,
    ]);
  });

  test("steps add to today's total once each, and only while connected", async () => {
    const { store } = signIn();
    const steps = () => getGoogleFitDailySteps(store.getState());
    scriptedHealthApp.allow();
    scriptedHealthApp.hold({ steps: { '2026-03-11T20:00': 900, '2026-03-12T08:00': 3000 } });
    store.dispatch(ENABLE_DISABLE_GOOGLE_FIT(await service.initialize()));
    service.startRecording();
    await service.getDailySteps();
    scriptedHealthApp.walk(40);
    expect(steps()).toBe(3040);

    service.disconnect();
    scriptedHealthApp.walk(5);
    await service.getDailySteps();
    expect(steps()).toBe(3040);

    scriptedHealthApp.allow();
    await service.initialize();
    // Gives 3047, not 3052: the 5 steps walked while disconnected are left out.
    scriptedHealthApp.walk(7);
    expect(steps()).toBe(3047);
  });

  test('steps that arrive late do not reach the next member', async () => {
    scriptedHealthApp.allow();
    signIn().store.dispatch(ENABLE_DISABLE_GOOGLE_FIT(await service.initialize()));
    // Started for Ana and awaited only after the next member has signed in, so its result and the
    // 40 steps meet the new store.
    const late = service.getDailySteps();
    const { passed } = signIn('ben@example.com');
    scriptedHealthApp.walk(40);
    await late;
    expect(passed.filter((type) => type.includes('Google Fit'))).toEqual([]);
  });

  test('weights are the last of each hour since this time six months ago, the oldest first', async () => {
    // Six months before 31 August would be 31 February, which rolls over to 3 March in 2026 (31 -
    // 28). So the sample of 10:00 on that day is in and the one of 09:59 is out.
    jest.setSystemTime(new Date('2026-08-31T10:00'));
    // Without access this service rejects, where the Apple one resolves to undefined.
    await expect(service.getWeightEntriesForPeriod({ unit: 'kg' })).rejects.toThrow();
    scriptedHealthApp.allow();
    scriptedHealthApp.hold({
      weight: {
        '2026-08-30T07:50': 80,
        '2026-08-30T07:10': 81,
        '2026-03-03T10:00': 100,
        '2026-03-03T09:59': 101,
      },
    });
    // Of the two weights between 07:00 and 08:00 the later one, 80, is kept although it is listed
    // first: 80 * 2.2046 = 176.368.
    expect(await service.getWeightEntriesForPeriod({ unit: 'pound' })).toMatchObject([
      { value: expect.closeTo(220.46, 6), startDate: new Date('2026-03-03T10:00').toISOString() },
      { value: expect.closeTo(176.368, 6) },
    ]);
  });
});

test.each([
  { phone: 'ios', owner: 'ana@example.com', isConnected: true },
  { phone: 'ios', owner: 'ben@example.com', isConnected: false },
  { phone: 'android', owner: 'ana@example.com', isConnected: true },
  { phone: 'android', owner: 'ben@example.com', isConnected: false },
  { phone: 'android', owner: undefined, isConnected: false },
])('Ana signs in on $phone, connected by $owner', async ({ phone, owner, isConnected }) => {
  const isIos = phone === 'ios';
  if (!isIos) onAndroid();
  scriptedHealthApp.allow();
  if (owner) await keyValueStorage.setItem(ADDRESS_KEY, owner);
  const switchOn = () => (isIos ? setAppleHealthOn(true) : setGoogleFitOn(true));
  // Every restore signs in with a new store, so an active connection can only stem from what the
  // phone has kept.
  const restore = async () => {
    const { store, run } = signIn();
    await run(restoreHealthConnections).toPromise();
    return (isIos ? getAppleHealthIsActive : getGoogleFitIsActive)(store.getState());
  };

  // Switched on before any sign-in has named an owner, so the old note decides. With no note, or
  // with another member's, the connection is dropped.
  await switchOn();
  expect([await restore(), await restore()]).toEqual([isConnected, isConnected]);
  expect(await keyValueStorage.getItem(ADDRESS_KEY)).toBeNull();
  expect(googleFitService.checkIsAuthorized()).toBe(isConnected && !isIos);
  expect(scriptedHealthApp.state().access).toBe(isIos || isConnected ? 'granted' : 'notAsked');

  // The phone now knows Ana as the owner, so a connection that she makes is restored.
  scriptedHealthApp.allow();
  await switchOn();
  expect(await restore()).toBe(true);
});

test('who refuses Google Fit at a later start has it switched off, until she is asked again', async () => {
  onAndroid();
  const asked = answerWith('Allow', "Don't allow", 'Allow');
  const restore = async () => {
    const { store, run } = signIn();
    await run(restoreHealthConnections).toPromise();
    return getGoogleFitIsActive(store.getState());
  };
  // Nothing is connected yet. This sign-in makes Ana the owner, without whom the switch below
  // would not be restored.
  await restore();
  await setGoogleFitOn(true);
  // Array elements are awaited in order: the refusal gives false, the next start asks again and
  // gives true. Physical activity isn't asked twice, as its permission was granted.
  expect([await restore(), await restore()]).toEqual([false, true]);
  expect(asked).toEqual(['Physical activity', 'Google Fit', 'Google Fit']);
});

test('a health app stays connected when its member changes the e-mail address, and goes with the member', async () => {
  const restoreFor = async (change: Partial<typeof ana>) => {
    const { store, run } = fakeMember({
      user: { ...ana, ...change },
      slices: motionFeature.slices,
    });
    await run(restoreHealthConnections).toPromise();
    return getAppleHealthIsActive(store.getState());
  };
  await restoreFor({});
  await setAppleHealthOn(true);
  // The user ID decides: a new address keeps the connection, another ID loses it although the
  // address is Ana's.
  expect(await restoreFor({ emailAddress: 'ana.lee@example.com' })).toBe(true);
  expect(await restoreFor({ userId: '8' })).toBe(false);
});

test.each(['ios', 'android'])("a full %s phone connects nobody with another's", async (phone) => {
  if (phone === 'android') onAndroid();
  jest.spyOn(console, 'error').mockImplementation();
  scriptedHealthApp.allow();
  await keyValueStorage.setItem(ADDRESS_KEY, 'ben@example.com');
  await setAppleHealthOn(true);
  await setGoogleFitOn(true);
  // Writing fails from here on. Mocked earlier, it would have rejected Ben's note, too. Since the
  // phone can't record a new owner, both connections must stay off.
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('The storage is full'));
  const { store, run } = signIn();
  await run(restoreHealthConnections).toPromise();
  expect(getAppleHealthIsActive(store.getState())).toBe(false);
  expect(getGoogleFitIsActive(store.getState())).toBe(false);
});
