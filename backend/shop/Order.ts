import type { homeAddress } from '../addresses';
import { Refusal } from '../operations';
import type { defaultCard } from '../payments';
import type { Bill, Line } from './pricing';
import { DAY, HOUR, MINUTE } from './time';

const PACKING_TIME = 2 * DAY;
const TRAVEL_TIME = 3 * DAY;
const CARRIER_DELAY = 4 * DAY;
/** The warehouse tells the shop only this much later that a parcel is on the truck. */
const LOADING_TIME = 6 * HOUR;
const RETURN_WINDOW = 30 * DAY;

export interface Parcel {
  id: string;
  lines: Line[];
  shippedAt: number;
  scheduledAt: number;
  arrivesAt: number;
  missing?: 'REPLACEMENTREQUESTED' | 'REFUNDREQUESTED';
}

export interface Recipient {
  address: ReturnType<typeof homeAddress>;
  card: ReturnType<typeof defaultCard>;
}

/** What can happen to an order after it was placed. */
export interface Fortune {
  /** True if the carrier misses the day that it promised for the last parcel. */
  isLate?: boolean;
  /** The card was declined, or the support has withdrawn the order. */
  stoppedAs?: 'Error' | 'Canceled';
  cancellationAskedAt?: number;
  /** The carrier has no return labels for this order, or promises one and then fails. */
  returnLabel?: 'none' | 'failing';
}

export interface Order extends Bill, Recipient, Fortune {
  number: string;
  placedAt: number;
  parcels: Parcel[];
}

/** Kits fill a box of their own; what was ordered with them follows a day later. */
export function packParcels({ number, placedAt, lines, isLate }: Omit<Order, 'parcels'>): Parcel[] {
  const boxes = [
    lines.filter(({ product }) => product.components),
    lines.filter(({ product }) => !product.components),
  ].filter((box) => box.length > 0);
  return boxes.map((box, index) => {
    const shippedAt = placedAt + PACKING_TIME + index * DAY;
    const scheduledAt = shippedAt + TRAVEL_TIME;
    const delay = isLate && index === boxes.length - 1 ? CARRIER_DELAY : 0;
    return {
      id: `${number}-${index + 1}`,
      lines: box,
      shippedAt,
      scheduledAt,
      arrivesAt: scheduledAt + delay,
    };
  });
}

const isStopped = (order: Order) =>
  order.stoppedAs !== undefined || order.cancellationAskedAt !== undefined;

export const shippedParcels = (order: Order, now: number) =>
  isStopped(order) ? [] : order.parcels.filter(({ shippedAt }) => shippedAt <= now);

export const deliveredParcels = (order: Order, now: number) =>
  shippedParcels(order, now).filter(({ arrivesAt }) => arrivesAt <= now);

export const lastReturnTime = ({ arrivesAt }: Parcel) => arrivesAt + RETURN_WINDOW;

export function orderStatus(order: Order, now: number) {
  const { stoppedAs, cancellationAskedAt, parcels, placedAt } = order;
  if (stoppedAs) return stoppedAs;
  if (cancellationAskedAt !== undefined) {
    if (now - cancellationAskedAt >= DAY) return 'Cancelled';
    if (now - cancellationAskedAt >= HOUR) return 'Cancelling';
  }
  if (deliveredParcels(order, now).length === parcels.length) {
    return parcels.every((parcel) => lastReturnTime(parcel) < now) ? 'Completed' : 'Delivered';
  }
  const shipped = shippedParcels(order, now).length;
  if (shipped > 0) return shipped === parcels.length ? 'Shipped' : 'Partially Shipped';
  const age = now - placedAt;
  if (age < 30 * MINUTE) return 'Created';
  if (age < 2 * HOUR) return 'On Validation';
  if (age < 4 * HOUR) return 'Open';
  return age < 8 * HOUR ? 'Processing' : 'In Process';
}

export const canBeCancelled = (order: Order, now: number) =>
  !isStopped(order) && shippedParcels(order, now).length === 0;

export function askForCancellation(order: Order, now: number) {
  if (!canBeCancelled(order, now)) throw new Refusal(409, 'The order can no longer be cancelled');
  const loaded = order.parcels.find(({ shippedAt }) => shippedAt - LOADING_TIME <= now);
  if (loaded) {
    // The warehouse has now told the shop that the parcel has left: from now on, it counts as shipped.
    loaded.shippedAt = now;
    throw new Refusal(409, 'The order has left the warehouse');
  }
  order.cancellationAskedAt = now;
}

/** A parcel can be reported missing from the day that the carrier promised, even if it counts as delivered. */
export const canBeReported = (order: Order, parcel: Parcel, now: number) =>
  !isStopped(order) &&
  !parcel.missing &&
  parcel.scheduledAt <= now &&
  now <= lastReturnTime(parcel);
