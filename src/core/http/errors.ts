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

/** True if the body contains an error: back ends also refuse with a 2xx status. A 0 means no error. */
export function isRefusal(body: unknown): boolean {
  const { error, errorCode } = (body ?? {}) as ErrorBody;
  return [error, errorCode].some((value) => Boolean(value) && value !== '0');
}

/** The fields to read from any failure, be it the error of a request, the string of a time-out or undefined. */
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

/** Sent by a gateway that got no valid response from the back end behind it. */
const GATEWAY_STATUSES = [408, 502, 504];

/**
 * True if the back end may have processed the request all the same: the connection broke, the request timed out, only a
 * gateway responded, or a 2xx response can't be read.
 */
export function isUnanswered(error: unknown): boolean {
  const { status = 200, data } = (error as Failure)?.response ?? {};
  return status < 300 ? !isRefusal(data) : GATEWAY_STATUSES.includes(status);
}

/** These are about authorisation, a time-out or too many requests, and say nothing about what was requested. */
const UNHEARD_STATUSES = [401, 403, 408, 429];

/** True if the back end has examined the request and refused it. */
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
