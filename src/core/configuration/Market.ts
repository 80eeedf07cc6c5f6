/**
 * Three markets whose string values equal their keys.
 */
export enum Market {
  US = 'US',
  SG = 'SG',
  HK = 'HK',
}
