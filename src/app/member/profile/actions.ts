import type { ApiError } from '@/core/http/API';
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type {
  AuralisSummary,
  Coach,
  CurrentUser,
  PaymentId,
  PaymentMethod,
} from './accountRecords';
import type {
  AutoshipTemplate,
  OrderHistoryPage,
  OrderListEntry,
  OrderRecord,
  ReturnRecord,
} from './orderRecords';

// The member

export const FETCH_CURRENT_USER = actionFamily('Fetch Current User', {
  COMPLETED: payload<CurrentUser>(),
});

export const FETCH_MY_COACH = actionFamily('Fetch My Coach', {
  TRIGGER: none,
  COMPLETED: payload<Coach>(),
  FAILED: none,
});

export const FETCH_BONAPOINTS = actionFamily('Fetch Bonapoint', {
  TRIGGER: none,
  COMPLETED: payload<number>(),
  FAILED: none,
});

/** Restores what the phone has stored for Today, then loads the membership and the trackers' profiles. */
export const FETCH_USER_EXTRA_DATA = actionFamily('Fetch User Extra Data', { TRIGGER: none });

export const GET_MEAL_NOTIFICATIONS = actionFamily('Get Meal Notifications', {
  TRIGGER: none,
  COMPLETED: payload<boolean>(),
});

export const ENABLE_DISABLE_MEAL_NOTIFICATIONS = actionFamily('Enable Disable Meal Notifications', {
  TRIGGER: payload<{ enable: boolean }>(),
  COMPLETED: none,
});

// The membership

export const FETCH_AURALIS_DETAILS = actionFamily('Fetch Auralis Details', {
  COMPLETED: payload<AuralisSummary>(),
  FAILED: none,
});

interface TemplateLoad {
  /** Shown after a failure. */
  banner?: string;
  /** Also called when a newer load takes this one's place. */
  onSettled?: () => void;
}

export const FETCH_AUTOSHIP_DETAILS = actionFamily('Fetch Autoship Details', {
  TRIGGER: payload<TemplateLoad | undefined>(),
  STARTED: none,
  COMPLETED: payload<AutoshipTemplate>(),
  FAILED: none,
});

export const UPDATE_AUTOSHIP_DATE = actionFamily('Update Autoship Date', {
  /** "2026-02-14" */
  COMPLETED: payload<string>(),
});

interface Reinstatement {
  market: string;
  /** "2026-02-14" */
  autoshipDate: string;
}

export const FETCH_REINSTATE_AUTOSHIP = actionFamily('Fetch Reinstate Autoship', {
  TRIGGER: payload<Reinstatement>('Triggered'),
  STARTED: none,
  COMPLETED: none,
});

// Orders and returns

export const FETCH_ORDERS = actionFamily('Fetch Orders', {
  COMPLETED: payload<OrderListEntry[]>(),
});

/** The history that is loaded page by page. */
export const NEW_FETCH_ORDERS = actionFamily('Fetch Orders', {
  /** Loading the first page removes the others from the list, unless `keepsOthers` is set. */
  TRIGGER: payload<{ page: number; pageSize: number; keepsOthers?: boolean }>(),
  STARTED: none,
  ADD: payload<OrderHistoryPage>(),
  RENEW: payload<OrderHistoryPage>(),
  // Has its own type text, or it would equal `FETCH_ORDERS.COMPLETED`, which stores the whole history.
  COMPLETED: payload<OrderHistoryPage>('Page Completed'),
  FAILED: none,
});

export const FETCH_ORDER_DETAILS = actionFamily('Fetch Order Details', {
  COMPLETED: payload<OrderRecord | null>(),
});

export const SET_IS_ORDER_DETAILS_LOADING = actionFamily('Set isOrderDetails Loading', {
  COMPLETED: none,
});

export const FETCH_ORDER_RETURNS = actionFamily('Fetch Order Returns', {
  COMPLETED: payload<OrderListEntry[]>(),
});

export const FETCH_RETURN_DETAILS = actionFamily('Fetch Return Details', {
  /** The return's authorisation number. */
  TRIGGERED: payload<string>(),
  STARTED: none,
  COMPLETED: payload<ReturnRecord>(),
  FAILED: payload<ApiError | undefined>(),
});

// Payment methods

export const FETCH_PAYMENT_METHODS = actionFamily('Fetch Payment Methods', {
  TRIGGERED: none,
  STARTED: none,
  COMPLETED: payload<PaymentMethod[]>(),
  FAILED: none,
});

export const SET_AS_DEFAULT_PAYMENT_METHOD = actionFamily('Set As Default Payment Method', {
  TRIGGERED: payload<{ paymentId: PaymentId; market: string }>(),
  STARTED: none,
  CONFIRMATION: payload<{ paymentId: PaymentId }>(),
  COMPLETED: none,
});

interface PaymentMethodDeletion {
  paymentId: PaymentId;
  onUndoCallback?: () => void;
  onSuccessCallback?: () => void;
}

export const DELETE_PAYMENT_METHOD = actionFamily('Delete Payment Method', {
  TRIGGERED: payload<PaymentMethodDeletion>(),
  STARTED: payload<{ paymentId: PaymentId }>(),
  /** The time to undo it is over. */
  SENT: payload<{ paymentId: PaymentId }>(),
});

export const UNDO_DELETE_PAYMENT_METHOD = actionFamily('Undo Delete Payment Method', {
  TRIGGERED: none,
  COMPLETED: payload<PaymentMethod[]>(),
});
