import type { ApiResult } from '@/core/http/API';
import { eAPI, healthyHabitsAPI } from '@/core/http/clients';
import { identifierText, optional, record, type Shape } from '@/core/http/shapes';
import { account, auralisSummary, coach, credits } from './accountRecords';
import { autoshipTemplate } from './orderRecords';

/** Reads show no banner: their callers know whether the member has to hear of a failure. */
function read<Data>(path: string, shape: Shape<Data>): Promise<ApiResult<Data>> {
  return eAPI.reading(shape).get(path, {}, { silent: true });
}

/** The member's account on the commerce back end. */
class UserAPI {
  getCurrentUser = () => read('/user', account);
  getUserCoach = () => read('/user/coach', coach);
  getAuralisSummary = () => read('user/auralisSummary', auralisSummary);
  getAutoshipDetails = () => read('user/autoshipTemplate', autoshipTemplate);
  /** The credits of every market are kept under "US". */
  getBonapoints = () => read('user/US/credits', credits);
  getContactKey = () =>
    read('user/crm/contactId', record({ crmContactId: optional(identifierText) }));

  editDateOfBirth = (body: { birthDate: string }) => eAPI.put('/user', body);
  editGender = (body: { gender: string }) => eAPI.put('/user', body);

  updateAutoshipDate = (market: string, autoshipDate: string) =>
    eAPI.put('user/autoshipDate', { autoshipDate, market });
  cancelAutoship = (market: string) => eAPI.put('/user/cancelAutoship', { market });
  reinstateAutoship = (market: string, autoshipDate: string) =>
    eAPI.put('/user/reinstateAutoship', { market, autoshipDate });

  /** Without `isImperial` the member's units stay what they are. */
  editMealNotifications = (
    isEnabled: boolean,
    isImperial: boolean | undefined,
    contactKey?: string | null,
  ): Promise<ApiResult> =>
    healthyHabitsAPI.patch('/user', {
      meal_notifications_enabled: isEnabled,
      is_imperial: isImperial,
      ...(contactKey && { contact_key: contactKey }),
    });
}

export const userAPI = new UserAPI();
