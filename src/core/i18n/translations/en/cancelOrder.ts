export const cancelOrder = {
  cancelOrderRequest: 'Cancel order request',
  cancelRequested: {
    cancelationRequested: 'Cancelation requested',
    weDoOurBest:
      'We do our best to honor cancelation requests. We’ll send an email, typically within 48 hours, to let you know if your order’s been canceled.',
  },
  errorScreen: {
    tryAgain: 'Please try again later or contact Client Support at',
    wentWrong: 'Uh oh, something went wrong',
  },
  selectReason: {
    letUsKnowWhy: 'Let us know why you’re\nrequesting to cancel this order',
    requestCancelation: 'Request order cancelation',
    cancelReason: {
      'Not ready for more zestlets at this time': 'Not ready for more zestlets at this time',
      'Did not modify Auralis order before it processed':
        'Did not modify Auralis order before it processed',
      'Accidental order / duplicate order / program misunderstanding':
        'Accidental order / duplicate order / program misunderstanding',
      'Leaving the KELVORA Program': 'Leaving the KELVORA Program',
      "Wasn't aware of my Auralis Membership enrollment":
        "Wasn't aware of my Auralis Membership enrollment",
      'Program is too expensive': 'Program is too expensive',
      Other: 'Other',
    },
  },
} as const;
