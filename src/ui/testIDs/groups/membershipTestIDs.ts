/**
 * Groups the identifiers for a membership's cancelled details, the confirmation of a cancellation
 * and the reinstatement. The strings are not unique: `termsAndConditionsLink` is
 * `terms-and-conditions-link` under both `cancelledAuralisDetails` and `reinstateAuralis`, so a
 * search by it can't tell the two places apart. The link `cancelledAuralisMembershipLink` is not
 * in this group but directly in `testIDs`.
 */
export const membershipTestIDs = {
  cancelledAuralisDetails: {
    cancelledAuralisDetailsHeader: 'cancelled-auralis-details-header',
    cancelledAuralisDetailsTextBody: 'cancelled-auralis-details-text-body',
    termsAndConditionsLink: 'terms-and-conditions-link',
    renewAuralisButton: 'renew-auralis-button',
  },
  cancelAuralisConfirmation: {
    cancelAuralisConfirmationModal: 'cancel-auralis-confirmation-modal',
    cancelAuralisConfirmationTitle: 'cancel-auralis-confirmation-title',
    cancelAuralisConfirmationDescription: 'cancel-auralis-confirmation-description',
    cancelAuralisConfirmationKeep: 'cancel-auralis-confirmation-keep',
    cancelAuralisConfirmationCancel: 'cancel-auralis-confirmation-cancel',
  },
  reinstateAuralis: {
    reviewOrderTitle: 'review-order-title',
    nextAutoshipDate: 'next-autoship-date',
    reinstateMessage: 'reinstate-message',
    continueReinstateButton: 'continue-reinstate-button',
    acceptCheckbox: 'accept-checkbox',
    acceptHeader: 'accept-header',
    acceptTextBody: 'accept-text-body',
    cancelAuralisLink: 'cancel-auralis-link',
    termsAndConditionsLink: 'terms-and-conditions-link',
    startAuralisButton: 'start-auralis-button',
  },
} as const;
