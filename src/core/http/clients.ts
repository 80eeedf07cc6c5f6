import axios, { type AxiosInstance } from 'axios';
import { type BuildSetting, environmentConfig } from '@/core/configuration/environmentConfig';
import { API } from './API';
import { record, textOrNumber } from './shapes';
import { timeout } from './timeout';

const recipeUser = record({ id: textOrNumber });

/** The commerce back end, which also keeps the member's account. */
export class EAPI extends API {
  readonly api = createCommerceClient();
  userId: string | number | undefined;

  setAccessToken(token: string): void {
    this.baseQueryParams = { access_token: token };
  }

  setUserId(userId: string | number): void {
    this.userId = userId;
  }
}

/** A back end that reads the member's token from a header. */
abstract class TokenHeaderAPI extends API {
  setAccessToken(token: string): void {
    this.api.defaults.headers.common.Authorization = `token ${token}`;
  }
}

export class HealthyHabitsAPI extends TokenHeaderAPI {
  readonly api = createClient('HEALTHY_HABITS_ROOT');
  override readonly postFix = '/';
  override readonly isWithTimestampHeader = true;
}

export class HealthyProfileAPI extends TokenHeaderAPI {
  readonly api = createClient('HEALTH_PROFILE_ROOT');
}

export class VerdaloAPI extends TokenHeaderAPI {
  readonly api = createClient('GT_API_ROOT', '/api/v3');
  override readonly postFix = '/';
  override readonly failureSeverity = 'CRITICAL';
  /** The member's id on the recipe back end, a part of the path to their favourites. */
  userId: string | number | undefined;

  override setAccessToken(token: string): void {
    super.setAccessToken(token);
    // Signed out: the next member must not work on this one's favourites.
    if (!token) this.userId = undefined;
  }

  async setUserId(): Promise<void> {
    const { common } = this.api.defaults.headers;
    const token = common.Authorization;
    const { data } = await timeout(this.api.get<unknown>('user/'));
    // A member who has signed out meanwhile must not leave their ID to the next one.
    if (data && common.Authorization === token) this.userId = recipeUser(data, 'user/').id;
  }
}

export class VerdaloAPIv4 extends TokenHeaderAPI {
  readonly api = createClient('GT_API_ROOT', '/api/v4');
  override readonly postFix = '/';
  override readonly failureSeverity = 'CRITICAL';
}

/** Android's HTTP cache would keep weights, notes and tokens on the phone unencrypted. */
export const NO_STORE = { 'Cache-Control': 'no-store' };

export function createCommerceClient(): AxiosInstance {
  return axios.create({
    baseURL: environmentConfig.getVariable('EAPI_ROOT'),
    headers: {
      ...NO_STORE,
      'Content-Type': 'application/json',
      Authorization: environmentConfig.getVariable('AUTHORIZATION'),
    },
  });
}

function createClient(root: BuildSetting, version = ''): AxiosInstance {
  return axios.create({
    baseURL: `${environmentConfig.getVariable(root)}${version}`,
    headers: { ...NO_STORE, 'Content-Type': 'Application/Json' },
  });
}

export const eAPI = new EAPI();
export const healthyHabitsAPI = new HealthyHabitsAPI();
export const healthyProfileAPI = new HealthyProfileAPI();
export const verdaloAPI = new VerdaloAPI();
export const verdaloAPIv4 = new VerdaloAPIv4();
