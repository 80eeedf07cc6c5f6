import { recordedCalls } from '@/platform/callLog/callLog';
import { deepLinking } from './deepLinking';
import { pretendApp } from './pretendApp';
import { sfmc } from './sfmc';

jest.mock('@/core/configuration/environmentConfig', () => ({
  ...jest.requireActual('@/core/configuration/environmentConfig'),
  isSwitchOn: (key: string) => key === 'FF_ALLOW_SFMC',
}));

test('the contact key is fetched once for each member, and never serves the next one', async () => {
  let crmContactId: string | undefined = 'crm-1';
  const answers = { 'GET user/crm/contactId': () => ({ data: { crmContactId } }) };
  const { requested } = pretendApp({ answers });
  deepLinking.url = 'kelvora://kapp/meal';

  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, deepLinking.url]).toEqual(['crm-1', null]);
  deepLinking.url = 'kelvora://kapp/meal';
  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, deepLinking.url]).toEqual(['crm-1', 'kelvora://kapp/meal']);
  expect(requested('GET user/crm/contactId')).toHaveLength(1);
  expect(recordedCalls('marketingPush').map(({ operation }) => operation)).toEqual([
    'setContactKey',
    'logSdkState',
    'logSdkState',
  ]);

  await sfmc.deleteDataFromStorage();
  expect(sfmc.contactKey).toBeNull();
  crmContactId = undefined;
  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, requested('GET user/crm/contactId').length]).toEqual([null, 2]);

  crmContactId = 'late';
  const late = sfmc.setContactKey('mira@kelvora.example', 1);
  await sfmc.deleteDataFromStorage();
  await late;
  expect(sfmc.contactKey).toBeNull();
});
