import { returnRecord } from '@/app/member/profile/orderRecords';
import { eAPI } from '@/core/http/clients';

const recordOrNothing: typeof returnRecord = (value, place) => returnRecord(value || {}, place);

class ReturnApi {
  fetchReturnInfo = (returnNumber: string) =>
    eAPI.reading(recordOrNothing).get(`user/return/${encodeURIComponent(returnNumber)}`);
}

export const returnApi = new ReturnApi();
