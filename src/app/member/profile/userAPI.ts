import type { ApiResult } from '@/core/http/API';
import { eAPI, healthyHabitsAPI } from '@/core/http/clients';
import type { ErrorBody } from '@/core/http/errors';
import type { AuralisSummary, Coach, Credits, CurrentUser } from './accountRecords';
import type { AutoshipTemplate } from './orderRecords';

const TIMEOUT_MS = 30_000;

/** Reads show no banner: their callers know whether the member has to hear of a failure. */
function read<Data>(path: string): Promise<ApiResult<Data>> {
  return eAPI.get<Data>(path, {}, TIMEOUT_MS, true);
}

/** The member's account on the commerce back end. */
class UserAPI {
  /** An accepted answer can still be a refusal, with `error` and `errorCode`. */
  getCurrentUser = () => read<CurrentUser & ErrorBody & { error?: unknown }>('/user');
  getUserCoach = () => read<Coach>('/user/coach');
  getAuralisSummary = () => read<AuralisSummary>('user/auralisSummary');
  getAutoshipDetails = () => read<AutoshipTemplate>('user/autoshipTemplate');
  /** The credits of every market are kept under "US". */
  getBonapoints = () => read<Credits>('user/US/credits');
  getContactKey = () => read<{ crmContactId?: string }>('user/crm/contactId');

  editDateOfBirth = (body: { birthDate: string }) => eAPI.put('/user', body);
  editGender = (body: { gender: string }) => eAPI.put('/user', body);

  /** The one operation that rejects after a failure. */
  cancelAutoship = async (market: string): Promise<ApiResult> => {
    const result = await eAPI.put('/user/cancelAutoship', { market });
    if (result.error) throw result.error;
    return result;
  };

  editMealNotifications = (
    isEnabled: boolean,
    isImperial: boolean,
    contactKey?: string | null,
  ): Promise<ApiResult> =>
    healthyHabitsAPI.patch('/user', {
      meal_notifications_enabled: isEnabled,
      is_imperial: isImperial,
      ...(contactKey && { contact_key: contactKey }),
    });
}

export const userAPI = new UserAPI();
