/** A carrier's store scans a QR code and packs the items itself. */
export const BOXLESS_RETURN_METHOD = 'BOX_LESS';
/** The member prints a prepaid label. */
export const LABEL_RETURN_METHOD = 'PREPAID_LABEL';

export type ReturnMethod = typeof BOXLESS_RETURN_METHOD | typeof LABEL_RETURN_METHOD;
