import { ana, fakeMember } from '@/app/member/fakeMember';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { fakeClock, pass } from '@/ui/fakeClock';
import { EDIT_UNITS_SETTINGS } from './actions';
import { askForUnits } from './knownUnits';
import { listenForUnitsSettings } from './sagas';
import { getAreUnitsKnown, getUnitsOfMeasurement } from './selectors';

fakeClock();

const user = { ...ana, marketCode: 'SG' } as const;
const stored = (is_imperial: boolean | null) => ({ data: { data: { is_imperial } } });

function inSingapore(answers: Answers) {
  const sagas = [listenForUnitsSettings, listenForMyPlanSaga];
  const { store, requests, banners } = fakeMember({ user, sagas, answers });
  const visit = async () => {
    store.dispatch(askForUnits());
    await pass();
  };
  const units = () => [getUnitsOfMeasurement(store.getState()), getAreUnitsKnown(store.getState())];
  return { store, requests, banners, visit, units };
}

test.each([{ status: 503 }, { data: { errorCode: 500 } }, { data: '<html></html>' }])(
  "after %j the market's units show, until a visit brings the member's own",
  async (failure) => {
    const answers: Answers = { 'GET user/': failure };
    const { store, requests, banners, visit, units } = inSingapore(answers);
    await visit();
    await visit();
    expect(banners).toHaveLength(1);
    expect(units()).toEqual(['metric', false]);

    answers['GET user/'] = stored(true);
    await visit();
    store.dispatch(FETCH_CURRENT_USER.COMPLETED(user));
    await visit();
    expect(units()).toEqual(['imperial', true]);
    expect(requests).toHaveLength(3);
  },
);

test.each([stored(null), { data: { data: {} } }])(
  'a member who never chose, with the record %j, has metric units, in whichever market',
  async (answer) => {
    const { store, banners, visit, units } = inSingapore({ 'GET user/': answer });
    store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...user, marketCode: 'US' }));
    await visit();
    expect([units(), banners]).toEqual([['metric', true], []]);
  },
);

test('a change whose answer names no units leaves them unknown until they are read', async () => {
  const answers: Answers = {
    'GET user/': late(1000, stored(true)),
    'PATCH user/': { data: { data: {} } },
  };
  const { store, units } = inSingapore(answers);
  store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(true));
  await pass(500);
  expect(units()).toEqual(['metric', false]);
  await pass(1000);
  expect(units()).toEqual(['imperial', true]);
});

test('a change whose answer was lost is found out', async () => {
  const answers: Answers = { 'GET user/': stored(false), 'PATCH user/': 'no connection' };
  const { store, visit, units } = inSingapore(answers);
  await visit();
  answers['GET user/'] = { status: 503 };
  store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(true));
  await pass();
  expect(units()).toEqual(['metric', false]);

  answers['GET user/'] = stored(true);
  await visit();
  expect(units()).toEqual(['imperial', true]);
});

test('a second change waits for the first, which it could overtake', async () => {
  const answers: Answers = { 'PATCH user/': late(5000, stored(true)) };
  const { store, requests, units } = inSingapore(answers);
  store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(true));
  await pass();
  answers['PATCH user/'] = stored(false);
  store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(false));
  await pass();
  expect(requests).toHaveLength(1);

  await pass(6000);
  expect(requests.map(({ body }) => body)).toEqual([{ is_imperial: true }, { is_imperial: false }]);
  expect(units()).toEqual(['metric', true]);
});

test('a late record does not take back a change', async () => {
  const answers: Answers = {
    'GET user/': late(5000, stored(false)),
    'PATCH user/': stored(true),
  };
  const { store, visit, units } = inSingapore(answers);
  await visit();
  answers['GET user/'] = stored(true);
  store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(true));
  await pass(6000);
  expect(units()).toEqual(['imperial', true]);
});
