export const MAINTENANCE_ERROR_CODE = 505;
export const NETWORK_ERROR = 'Network Error';

export const ERROR_UNKNOWN = 'Something went wrong, please try again.';
export const ERROR_OFFLINE = "You're offline. You must be connected to the internet to use the app";
export const ERROR_REQUEST = 'We could not complete your request, please try again';
export const ERROR_NETWORK = 'Service is not avaliable. Please try again later.';
export const ERROR_UNFOUND_LOGIN = 'Email or password is incorrect';
export const ERROR_DUPLICATE_EMAIL = 'An account already exists for this email address';
/** The identity provider's own words for a member without access to this app. */
export const ERROR_OKTA_EXIST_APP_NOT_ASSIGNED = 'User is not assigned to the client application.';

/** Stands in the `errorDetails` of a refusal when another account uses the e-mail address. */
export const DUPLICATE_UID = 'DuplicateUid';

/** What the back ends say in the body of a refusal. */
export interface ErrorBody {
  error?: unknown;
  /** Mostly a number. */
  errorCode?: unknown;
  errorDetails?: string;
}

/** The back ends also refuse in an answer with a good status. A zero tells of no error. */
export function isRefusal(body: unknown): boolean {
  const { error, errorCode } = (body ?? {}) as ErrorBody;
  return [error, errorCode].some((value) => Boolean(value) && value !== '0');
}

/** What may be read of any failure: an error of a request, the text of a time-out, or nothing at all. */
type Failure =
  { message?: string; response?: { status?: number; data?: ErrorBody | null } } | null | undefined;

export function isNetworkError(error: unknown): boolean {
  return (error as Failure)?.message === NETWORK_ERROR;
}

const statusOf = (error: unknown) => (error as Failure)?.response?.status;

export function isNotFound(error: unknown): boolean {
  return statusOf(error) === 404;
}

export function isServerError(error: unknown): boolean {
  return (statusOf(error) ?? 0) >= 500;
}

/** What a gateway says when the back end behind it says nothing. */
const GATEWAY_STATUSES = [408, 502, 504];

/**
 * The back end may have obeyed all the same: the connection broke, time ran out, only a gateway has answered, or a good
 * answer can't be read.
 */
export function isUnanswered(error: unknown): boolean {
  const { status = 200, data } = (error as Failure)?.response ?? {};
  return status < 300 ? !isRefusal(data) : GATEWAY_STATUSES.includes(status);
}

/** These are about who asks, how often, or a missing answer, and tell nothing of what was asked for. */
const UNHEARD_STATUSES = [401, 403, 408, 429];

/** The back end has looked at what was asked for, and says no. */
export function isDeclined(error: unknown): boolean {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && !UNHEARD_STATUSES.includes(status);
}

export function isMaintenanceError(error: unknown): boolean {
  return Number((error as Failure)?.response?.data?.errorCode) === MAINTENANCE_ERROR_CODE;
}

export function getMaintenanceErrorMessage(error: unknown): string | undefined | false {
  return isMaintenanceError(error) && (error as Failure)?.response?.data?.errorDetails;
}
