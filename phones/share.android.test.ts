import { NativeModules, Share as System } from 'react-native';
import { share } from '@/platform/share/share';

const picture = 'data:image/jpeg;base64,AAAA';

test('a text takes its picture along, and one without uses the plain sheet', async () => {
  const open = jest.fn(async () => ({ success: true, message: '' }));
  NativeModules.RNShare = { open, getConstants: () => ({}), isBase64File: async () => true };
  const plain = jest.spyOn(System, 'share').mockResolvedValue({ action: System.sharedAction });

  expect(await share.shareText('Soup', { title: 'Soup', picture })).toBe('shared');
  expect(open.mock.calls).toMatchObject([[{ message: 'Soup', subject: 'Soup', url: picture }]]);
  expect(plain).not.toHaveBeenCalled();

  await share.shareText('3 lbs lost');
  expect([open.mock.calls.length, plain.mock.calls.length]).toEqual([1, 1]);
});
