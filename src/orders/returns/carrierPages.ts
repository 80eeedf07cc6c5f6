import { settingText } from '@/core/configuration/environmentConfig';

const TRACKING_QUERY =
  'sort_by=status&tracknums_displayed=1&TypeOfInquiryNumber=T&loc=en_US&track.x=0&track.y=0';

/** The web pages of the carrier that takes returns. The packages of an order have a `trackingUrl` of their own. */
export const carrierPages = {
  storeLocator: `${settingText('CARRIER_STORES_ROOT')}/tools/find-a-store`,
  dropOffLocator: `${settingText('CARRIER_ROOT')}/dropoff/?loc=en_US`,
  tracking: (trackingNumber: string) =>
    `${settingText('CARRIER_TRACKING_ROOT')}/WebTracking/processInputRequest?${TRACKING_QUERY}&InquiryNumber1=${trackingNumber}&requester=ST/`,
};
