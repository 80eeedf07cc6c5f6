import type { OrderPackage, OrderRecord } from '@/app/member/profile/orderRecords';
import { actionFamily, none, payload } from '@/core/store/actionFamily';

export interface MissingPackageDetails {
  packageId: OrderPackage['packageId'];
  trackingNumber?: string;
  /** This amount and `shippingCharges` are those of the whole order, not of the package. */
  shippingInvoiceSubtotal?: number;
  shippingCharges?: number;
  numberOfPackages: number;
  /** Counted from 1. */
  packageIndex: number;
}

export interface Claim {
  /** Where the carrier calls back: "+1 (212) 555-0123". */
  phoneNumber: string;
  /** True if the member wants a refund. Otherwise the package is replaced. */
  refundRequested: boolean;
}

export const SET_MISSING_PACKAGE_DETAILS = actionFamily('Set Missing Package Details', {
  COMPLETED: payload<MissingPackageDetails>(),
});

export const REPORT_MISSING_PACKAGE = actionFamily('Report Missing Package', {
  STARTED: payload<Claim & Pick<OrderRecord, 'orderNumber'>>(),
  COMPLETED: none,
});
