import { FETCH_RETURN_DETAILS } from '@/app/member/profile/actions';
import { latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { returnApi } from './api';

function* fetchReturnInfoSaga({ payload }: ReturnType<typeof FETCH_RETURN_DETAILS.TRIGGERED>) {
  yield* request(FETCH_RETURN_DETAILS, () => returnApi.fetchReturnInfo(payload));
}

export function* listenFetchReturnInfo() {
  yield* latest(FETCH_RETURN_DETAILS.TRIGGERED, fetchReturnInfoSaga);
}
