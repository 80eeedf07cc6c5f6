/** The items were replaced or sent twice, so no money goes back. */
export const DO_NOT_REFUND = 'DoNotRefund';
