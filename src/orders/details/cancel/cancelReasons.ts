/** In the order in which they are offered. The back end gets these English sentences, whatever the app's language. */
export const CancelReasons = {
  notReady: 'Not ready for more zestlets at this time',
  notModify: 'Did not modify Auralis order before it processed',
  accidentalOrder: 'Accidental order / duplicate order / program misunderstanding',
  leaving: 'Leaving the KELVORA Program',
  notAware: "Wasn't aware of my Auralis Membership enrollment",
  tooExpensive: 'Program is too expensive',
  other: 'Other',
} as const;

export type CancelReason = (typeof CancelReasons)[keyof typeof CancelReasons];
