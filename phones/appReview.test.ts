import { appReview } from '@/platform/appReview/appReview';

const mockRequest = jest.fn();
jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  requestReview: async () => mockRequest(),
}));

test('a request for a rating that the phone refuses can be made again', async () => {
  mockRequest.mockImplementationOnce(() => {
    throw new Error('Android ReviewManager task was not successful');
  });
  expect(await appReview.requestReview()).toBe(false);
  expect(await appReview.requestReview()).toBe(true);
});
