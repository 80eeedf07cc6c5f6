import { ana, pretendMember } from '@/app/member/pretendMember';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { pushNotifications } from '@/core/telemetry/pushNotifications';
import { draw } from '@/ui/draw';
import { pass, pretendClock } from '@/ui/pretendClock';
import { useNotificationRequest } from './useNotificationRequest';

pretendClock();

function Today() {
  useNotificationRequest();
  return null;
}

const forCoaches = { showNotifications: true, showNotificationsForCoachOnly: true };

test.each([
  { flags: { showNotifications: true, showMealNotifications: true }, isCoach: false, asked: 1 },
  { flags: { showNotifications: false, showMealNotifications: true }, isCoach: false, asked: 0 },
  { flags: forCoaches, isCoach: true, asked: 1 },
  { flags: forCoaches, isCoach: false, asked: 0 },
])('with $flags, and a coach: $isCoach, the phone asks $asked times', async (member) => {
  const ask = jest.spyOn(pushNotifications, 'requestUserPermission').mockResolvedValue(true);
  const { store } = pretendMember({ user: { ...ana, isCoach: member.isCoach } });
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(member.flags as RemoteConfigRecord));
  draw(<Today />, store);

  await pass(1900);
  expect(ask).not.toHaveBeenCalled();
  await pass(200);
  expect(ask).toHaveBeenCalledTimes(member.asked);
});
