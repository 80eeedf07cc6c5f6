export const returnDetails = {
  notRefundedAccessebility: 'Estimated refund text',
  returnDetails: 'Return details',
  returnNotRefunded:
    'This return is not being refunded because these items were either replaced or duplicates.',
  card: {
    headerAccessibility: 'Payment method header',
    lastDigitsAccessibility: 'Payment method last digits: {{brand}} {{number}}',
    paymentMethod: 'Payment method to be credited',
  },
  headerTile: {
    lastUpdated: 'Last updated',
    orderNumber: 'Order #',
    returnStatusAccessibility: 'Return status: {{status}}',
    returnTrackingAccessibility: 'Return Tracking: {{number}}',
    returnTrackingNumber: 'Return Tracking #',
    orderStatusName: {
      Canceled: 'Canceled',
      Completed: 'Completed',
      Initiated: 'Initiated',
      Received: 'Received',
    },
  },
} as const;
