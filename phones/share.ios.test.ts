import { Share as System } from 'react-native';
import { share } from '@/platform/share/share';

const mockWrite = jest.fn();
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    write(content: string, { encoding }: { encoding: string }) {
      mockWrite(this.uri, content, encoding);
    }
  },
}));

test('a picture goes along as a file, which mails take too, or as data from a full phone', async () => {
  const open = jest.spyOn(System, 'share').mockResolvedValue({ action: System.sharedAction });
  await share.shareText('Soup', { title: 'Soup', picture: 'data:image/jpeg;base64,AAAA' });
  expect(mockWrite.mock.calls).toEqual([['file:///cache/picture.jpeg', 'AAAA', 'base64']]);
  expect(open.mock.calls[0]?.[0]).toMatchObject({ url: 'file:///cache/picture.jpeg' });

  mockWrite.mockImplementationOnce(() => {
    throw new Error('No space left on device');
  });
  await share.shareText('Soup', { title: 'Soup', picture: 'data:image/jpeg;base64,AAAA' });
  expect(open.mock.calls[1]?.[0]).toMatchObject({ url: 'data:image/jpeg;base64,AAAA' });

  await share.shareText('3 lbs lost');
  expect(open.mock.calls[2]?.[0]).toMatchObject({ message: '3 lbs lost', url: undefined });
});
