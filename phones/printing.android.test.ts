import { File } from 'expo-file-system';
import { printing } from '@/platform/printing/printing';

const mockPrint = jest.fn();
jest.mock('expo-print', () => ({ printAsync: async (options: object) => mockPrint(options) }));

test('the print dialog opens only once the document is there', async () => {
  const download = jest.spyOn(File, 'downloadFileAsync');
  download.mockRejectedValueOnce(new Error('No connection'));
  await expect(printing.print('https://shop.kelvora.example/label')).rejects.toThrow();
  expect(mockPrint).not.toHaveBeenCalled();

  await printing.print('https://shop.kelvora.example/label');
  expect(download.mock.lastCall?.[0]).toBe('https://shop.kelvora.example/label');
  expect(mockPrint.mock.calls).toEqual([[{ uri: 'file:///cache/label.pdf' }]]);
});
