/*
 * Posts the forgotten-password request; `reset` passes the typed e-mail address as `userId`.
 */
import type { ApiResult } from '@/core/http/API';
import { eAPI } from '@/core/http/clients';

class ResetAPI {
  resetPassword = (userId: string): Promise<ApiResult> =>
    eAPI.post('/user/forgotPassword', { userId });
}

export const resetAPI = new ResetAPI();
