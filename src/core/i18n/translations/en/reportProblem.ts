export const reportProblem = {
  callSupport: 'please call Client Support at',
  confirmNumber:
    'To submit a claim, confirm the phone number you want UPS to call for your missing package.',
  locatePackage: 'If you locate your package',
  missingPackage: 'Missing package',
  missingPackageWithNumber: 'Missing package (package {{index}} of {{number}})',
  phoneNumber: 'Phone number',
  refundRequested: 'Refund Requested',
  replacementRequested: 'Replacement Requested',
  reportProblemForOrder: 'Report problem for order #\n{{number}}',
  checkAddress: {
    confirmAddress: 'Please confirm we have the correct address for your order:',
    thatIsRight: 'Yes, that’s right',
    wrongAddress: 'Wrong address',
  },
  checkArea: {
    anyoneRetrieved: 'You should also check with anyone who might have retrieved the package',
    doors: 'All exterior doors',
    foundPackage: 'Found the package',
    garage: 'In the front or side of the garage',
    nextCheck: 'Next, check the following for your package:',
    noPackage: 'Still no package',
    otherLocations: 'Other locations where the package could be placed',
    patio: 'Back patio',
    porch: 'Around the porch',
    weatherHazards: 'Any area out of potential weather hazards',
  },
  confirmPhoneNumber: {
    confirm: 'Confirm and Submit claim',
    meanwhile: 'In the meantime, we will work on your replacement claim.',
    noLongerNeed: 'No longer need these items?',
    requestRefund: 'Request a refund',
  },
  contactSupport: {
    correctAddress: 'In order to correct your address for this package, please call Client Support',
  },
  errorScreen: {
    tryAgain: 'Please try again later or contact Client Support at',
    wentWrong: 'Uh oh, something went wrong',
  },
  foundPackage: { great: 'Great!', weAreGlad: 'We’re so glad you found your package!' },
  otherProblem: { callSupport: 'In order to help you with your order, please call Client Support' },
  refundRequest: {
    byChoosingRefund:
      'By choosing a refund, you will be foregoing a replacement of your order. It can take up to 30 days or more to process your claim and provide a refund.',
    getReplacement: 'Get a replacement',
    refundRequest: 'Refund request',
    submitRefund: 'Submit refund request',
  },
  refundState: {
    thankYou: 'Thank you!',
    upsWillCall30:
      'UPS will be calling you to finalize your claim. Allow up to 30 or more days to process your claim and provide a refund.',
    willEmailUpdates: 'We will email updates on the progress of your claim.',
  },
  replacementState: {
    upsWillCall: 'UPS will be calling you to finalize your missing package claim.',
    willReceiveEmail:
      'You’ll receive an email when your replacement order has been placed, usually within 2 business days.',
    workingOnYourOrder: 'We’re working on your order!',
  },
  selectProblem: {
    whatIsWrong: "What's wrong with your order?",
    orderProblem: { 'not received': 'I haven’t received my package', other: 'Other' },
  },
  validationErrors: { validPhoneNumber: 'Must be a valid phone number' },
} as const;
