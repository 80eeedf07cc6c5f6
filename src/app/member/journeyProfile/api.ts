/*
 * Turns each journey request into a call to one of three back ends: the account's, the tracker's
 * and the one for health profiles. Reads pass their answer through a shape from `records`, so
 * callers get checked data or an error in the result. Writes return the plain result, and callers
 * that need the saved state have to read it again.
 */
import type { ApiResult } from '@/core/http/API';
import { eAPI, healthyHabitsAPI, healthyProfileAPI } from '@/core/http/clients';
import { isNotFound } from '@/core/http/errors';
import { envelope, list, orNothingYet, record } from '@/core/http/shapes';
import {
  type ActivityEdit,
  activityLevel,
  type BodyPartAddition,
  type BodyPartChange,
  type BodyPartDeletion,
  bodyMeasurements,
  bodyPartPage,
  chosenMealPlan,
  type DietaryChoices,
  dietaryCatalogue,
  type MyWhy,
  mealPlan,
  myWhy,
  type NextBodyPartPage,
  nothingSaved,
  planStartDate,
  savedDietaryChoices,
} from './records';

/**
 * Each of these three paths serves both the read (GET) and the save (PUT).
 */
const MY_WHY = '/user/journeyProfile/myWhy';
const START_DATE = '/user/journeyProfile/startDate';
const MEAL_PLAN = '/user/journeyProfile/mealPlan';

const measurementsOf = (bodyPart: string) => `/bodymeasurements/${bodyPart}`;

/**
 * The members are arrow functions that don't use `this`, so a saga can pass them to `call` without
 * binding them.
 */
class JourneyProfileAPI {
  getMyWhy = () => eAPI.reading(myWhy).get(MY_WHY);
  addMyWhy = (body: MyWhy & { customerId: string }) => eAPI.put(MY_WHY, body);

  getPlanStartDate = () => eAPI.reading(planStartDate).get(START_DATE);
  addPlanStartDate = (body: { startDate: string }) => eAPI.put(START_DATE, body);

  /** `language` is in capitals here and in `getPlans`: "ES". */
  getPlan = (query: { language: string }) => eAPI.reading(chosenMealPlan).get(MEAL_PLAN, query);
  addPlan = (body: { mealPlanId: string }) => eAPI.put(MEAL_PLAN, body);
  getPlans = (query: { market: string; language: string }) =>
    eAPI.reading(record({ mealPlans: list(mealPlan) })).get('/mealPlans', query);

  /**
   * The client closes the path with a slash: this is sent as `/activity-level/`, and `/user` below
   * as `/user/`.
   */
  getActivityLevels = () =>
    healthyHabitsAPI
      .reading(envelope(list(activityLevel)))
      .get('/activity-level', {}, { silent: true });
  editActivity = (body: ActivityEdit & { is_imperial: boolean | undefined }) =>
    healthyHabitsAPI.patch('/user', body);

  getAllDietaryPreferencesAndAvoidances = () =>
    healthyHabitsAPI
      .reading(envelope(dietaryCatalogue))
      .get('/health-profile', { health_profile: 'AV,DP' });
  /**
   * Not to be confused with `/health-profile` above: that one is the catalogue of the tracker back
   * end, this one holds the member's own choices.
   */
  getUserDietaryPreferencesAndAvoidances = async (): Promise<ApiResult<typeof nothingSaved>> => {
    // Awaited here because a 404 has to become a result without an error. Other failures pass
    // through unchanged, so callers can tell "nothing saved" from "not known".
    const result = await healthyProfileAPI.reading(savedDietaryChoices).get('/healthprofile');
    // The back end answers 404 for a member who has never saved any.
    return isNotFound(result.error) ? { data: nothingSaved, status: 404 } : result;
  };
  addUserDietaryPreferencesAndAvoidances = (body: DietaryChoices) =>
    healthyProfileAPI.post('/healthprofile/create', body);

  getLatestBodyMeasurements = () =>
    healthyProfileAPI.reading(envelope(orNothingYet(bodyMeasurements))).get('/bodymeasurements');
  getBodyPartHistory = (bodyPart: string) =>
    healthyProfileAPI.reading(bodyPartPage).get(measurementsOf(bodyPart));
  /**
   * The cursor comes from the page before; without it the request would be the one for the first
   * page.
   */
  getMoreBodyPartHistory = ({ bodyPart, cursor }: NextBodyPartPage) =>
    healthyProfileAPI.reading(bodyPartPage).get(measurementsOf(bodyPart), { cursor });

  // Silent: the form itself says when the day already has an entry.
  addBodyPartEntry = ({ bodyPart, entry }: BodyPartAddition) =>
    healthyProfileAPI.post(measurementsOf(bodyPart), entry, {}, { silent: true });
  /**
   * The day in the query picks the entry to change, while the body holds its new content.
   */
  editBodyPartEntry = ({ bodyPart, entry, date }: BodyPartChange) =>
    healthyProfileAPI.patch(measurementsOf(bodyPart), entry, { log_date: date }, { silent: true });
  /**
   * Here the query is the third argument, after the request options, whereas `get` takes it
   * second.
   */
  deleteBodyPartEntry = ({ bodyPart, date }: BodyPartDeletion) =>
    healthyProfileAPI.delete(measurementsOf(bodyPart), { data: {} }, { log_date: date });
}

export const journeyProfileAPI = new JourneyProfileAPI();
