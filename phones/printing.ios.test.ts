import { Share } from 'react-native';
import { printing } from '@/platform/printing/printing';

const mockPrint = jest.fn();
jest.mock('expo-print', () => ({ printAsync: () => mockPrint() }));

test('where the SDK finds no window for its dialog, the label can be printed from the sheet for sharing', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  mockPrint.mockRejectedValueOnce(new Error('Printing did not complete'));
  await expect(printing.print('https://shop.kelvora.example/label')).rejects.toThrow();
  expect(share).not.toHaveBeenCalled();

  mockPrint.mockRejectedValueOnce(
    Object.assign(new Error(), { code: 'ERR_VIEW_CONTROLLER_NOT_FOUND' }),
  );
  await printing.print('https://shop.kelvora.example/label');
  expect(share).toHaveBeenCalledWith({ url: 'file:///cache/label.pdf' });
});
