import type { ApiResult } from '@/core/http/API';
import { eAPI, healthyHabitsAPI, healthyProfileAPI } from '@/core/http/clients';
import type {
  ActivityEdit,
  ActivityLevel,
  BodyMeasurements,
  BodyPartAddition,
  BodyPartChange,
  BodyPartDeletion,
  BodyPartPage,
  DietaryCatalogue,
  DietaryChoices,
  MealPlan,
  MyWhy,
  NextBodyPartPage,
  PlanStartDate,
} from './records';

type Answer<Body> = Promise<ApiResult<Body>>;

const MY_WHY = '/user/journeyProfile/myWhy';
const START_DATE = '/user/journeyProfile/startDate';
const MEAL_PLAN = '/user/journeyProfile/mealPlan';

const measurementsOf = (bodyPart: string) => `/bodymeasurements/${bodyPart}`;

class JourneyProfileAPI {
  getMyWhy = (): Answer<MyWhy> => eAPI.get(MY_WHY);
  addMyWhy = (body: MyWhy & { customerId: string }): Answer<unknown> => eAPI.put(MY_WHY, body);

  getPlanStartDate = (): Answer<PlanStartDate> => eAPI.get(START_DATE);
  addPlanStartDate = (body: { startDate: string }) => eAPI.put(START_DATE, body);

  /** The language in capitals, here and below. */
  getPlan = (query: { language: string }): Answer<MealPlan> => eAPI.get(MEAL_PLAN, query);
  addPlan = (body: { mealPlanId: string }) => eAPI.put(MEAL_PLAN, body);
  getPlans = (query: { market: string; language: string }): Answer<{ mealPlans: MealPlan[] }> =>
    eAPI.get('/mealPlans', query);

  getActivityLevels = (): Answer<{ data: ActivityLevel[] }> =>
    healthyHabitsAPI.get('/activity-level', {}, 30_000, true);
  editActivity = (body: ActivityEdit) => healthyHabitsAPI.patch('/user', body);

  getAllDietaryPreferencesAndAvoidances = (): Answer<{ data?: DietaryCatalogue }> =>
    healthyHabitsAPI.get('/health-profile', { health_profile: 'AV,DP' });
  getUserDietaryPreferencesAndAvoidances = (): Answer<{ data?: Partial<DietaryChoices> }> =>
    healthyProfileAPI.get('/healthprofile');
  addUserDietaryPreferencesAndAvoidances = (body: DietaryChoices): Answer<{ data?: unknown }> =>
    healthyProfileAPI.post('/healthprofile/create', body);

  getLatestBodyMeasurements = (): Answer<{ data: BodyMeasurements }> =>
    healthyProfileAPI.get('/bodymeasurements');
  getBodyPartHistory = (bodyPart: string): Answer<BodyPartPage> =>
    healthyProfileAPI.get(measurementsOf(bodyPart));
  getMoreBodyPartHistory = ({ bodyPart, cursor }: NextBodyPartPage): Answer<BodyPartPage> =>
    healthyProfileAPI.get(measurementsOf(bodyPart), { cursor });

  // Silent: the entry's screen says itself that the day has an entry already.
  addBodyPartEntry = ({ bodyPart, entry }: BodyPartAddition) =>
    healthyProfileAPI.post(measurementsOf(bodyPart), entry, {}, true);
  editBodyPartEntry = ({ bodyPart, entry, date }: BodyPartChange) =>
    healthyProfileAPI.patch(measurementsOf(bodyPart), entry, { log_date: date }, true);
  deleteBodyPartEntry = ({ bodyPart, date }: BodyPartDeletion) =>
    healthyProfileAPI.delete(measurementsOf(bodyPart), { data: {} }, { log_date: date });
}

export const journeyProfileAPI = new JourneyProfileAPI();
