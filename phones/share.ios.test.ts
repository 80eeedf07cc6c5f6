import { File } from 'expo-file-system';
import { Share as System } from 'react-native';
import { share } from '@/platform/share/share';

test('a picture goes along as a file, which mails take too, or as data from a full phone', async () => {
  const write = jest.spyOn(File.prototype, 'write');
  const open = jest.spyOn(System, 'share').mockResolvedValue({ action: System.sharedAction });
  const picture = 'data:image/jpeg;base64,AAAA';
  await share.shareText('Soup', { title: 'Soup', picture });
  expect(write.mock.calls).toEqual([['AAAA', { encoding: 'base64' }]]);
  expect(open.mock.lastCall?.[0]).toMatchObject({ url: 'file:///cache/picture.jpeg' });

  write.mockImplementationOnce(() => {
    throw new Error('No space left on device');
  });
  await share.shareText('Soup', { title: 'Soup', picture });
  expect(open.mock.lastCall?.[0]).toMatchObject({ url: picture });

  await share.shareText('3 lbs lost');
  expect(open.mock.lastCall?.[0]).toMatchObject({ message: '3 lbs lost', url: undefined });
});
