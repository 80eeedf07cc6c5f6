/*
 * Keeps a member's reason for joining in, start date and meal plan, each with a route to read it
 * and one to replace it. The profile is made at first use through `perMember`, and the PUT routes
 * change that same object, so later reads see the new values. Plan texts come from `mealPlan` in
 * the language that the request asks for; the profile itself holds just the plan's id.
 */
import { addDays, dayIn, readDay } from './days';
import { mealPlan, mealPlanIds } from './mealPlans';
import type { Member } from './members';
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readText,
  signedInMember,
} from './operations';
import { perMember, type State } from './state';

interface JourneyProfile {
  /**
   * Absent until it is written, whereas the other two fields use an empty string for "not chosen".
   */
  myWhy?: string;
  startDate: string;
  mealPlanId: string;
}

function startingProfile(state: State, { historyDays, timeZone }: Member): JourneyProfile {
  // With 100 days of history the start date lies 100 days before today in the member's own time
  // zone.
  const today = dayIn(timeZone, state.now());
  return historyDays > 0
    ? {
        myWhy: 'To run around with my kids again',
        startDate: addDays(today, -historyDays),
        mealPlanId: '5and1',
      }
    : { startDate: '', mealPlanId: '' };
}

function planLanguage(context: Operation) {
  // Anything but exactly "ES" gives English, a missing or lower-case language included.
  return context.req.query('language') === 'ES' ? 'ES' : 'EN';
}

export function journeyProfileOperations(state: State) {
  const profileOf = perMember((member) => startingProfile(state, member));
  return operations()
    .get('/user/journeyProfile/myWhy', (context) => {
      const { myWhy } = profileOf(signedInMember(context));
      // Compares with `undefined`, so that 404 means "not written" and not "empty".
      if (myWhy === undefined) throw new Refusal(404, 'No reason written yet');
      return context.json({ myWhy });
    })
    .put('/user/journeyProfile/myWhy', (context) => {
      const profile = profileOf(signedInMember(context));
      profile.myWhy = readText(bodyFields(context), 'myWhy');
      return context.json({ myWhy: profile.myWhy });
    })
    .get('/user/journeyProfile/startDate', (context) => {
      const { startDate } = profileOf(signedInMember(context));
      return context.json({ startDate });
    })
    .put('/user/journeyProfile/startDate', (context) => {
      const profile = profileOf(signedInMember(context));
      profile.startDate = readDay(bodyFields(context), 'startDate');
      return context.json({ startDate: profile.startDate });
    })
    .get('/user/journeyProfile/mealPlan', (context) => {
      const { mealPlanId } = profileOf(signedInMember(context));
      return context.json(mealPlan(mealPlanId, planLanguage(context)));
    })
    .put('/user/journeyProfile/mealPlan', (context) => {
      const profile = profileOf(signedInMember(context));
      const mealPlanId = readText(bodyFields(context), 'mealPlanId');
      // Checked before it is stored, because `mealPlan` gives empty texts for an unknown id and
      // wouldn't report it.
      if (!mealPlanIds.includes(mealPlanId)) throw new Refusal(400, 'Unknown meal plan');
      profile.mealPlanId = mealPlanId;
      return context.json({ mealPlanId });
    })
    .get('/mealPlans', (context) => {
      // The member isn't used, since the list is the same for everyone; the call is here for the
      // sign-in check.
      signedInMember(context);
      const language = planLanguage(context);
      return context.json({ mealPlans: mealPlanIds.map((id) => mealPlan(id, language)) });
    });
}
