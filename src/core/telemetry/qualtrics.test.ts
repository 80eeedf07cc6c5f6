import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';
import { surveys } from '@/platform/surveys/surveys';
import { qualtrics } from './qualtrics';

jest.mock('@/platform/operatingSystem/operatingSystem', () => ({
  getOperatingSystem: jest.fn(() => 'ios'),
}));

beforeEach(() => jest.useFakeTimers());

test('a survey service that never answers is given up after 20 seconds', async () => {
  jest.spyOn(surveys, 'initialize').mockImplementation();
  const start = expect(qualtrics.initialize()).rejects.toThrow('Qualtrics init timeout');
  await jest.advanceTimersByTimeAsync(20_000);
  await start;
});

test('the last intercept that failed names the reason', async () => {
  jest.spyOn(surveys, 'initialize').mockImplementation((_brand, _project, _reference, finish) =>
    finish({
      first: { passed: false, message: 'too old' },
      second: { passed: false, message: 'unknown' },
      third: { passed: true, message: '' },
    }),
  );
  await expect(qualtrics.initialize()).rejects.toThrow('second: unknown');
});

test.each([
  { phone: 'ios', starts: 1, passed: true, shown: 1 },
  { phone: 'android', starts: 0, passed: true, shown: 1 },
  { phone: 'android', starts: 0, passed: false, shown: 0 },
] as const)(
  'on $phone a survey that passes ($passed) is shown',
  ({ phone, starts, passed, shown }) => {
    jest.mocked(getOperatingSystem).mockReturnValue(phone);
    // A failed start must neither stop the survey nor cause an unhandled rejection.
    const start = jest
      .spyOn(surveys, 'initialize')
      .mockImplementation((_brand, _project, _reference, finish) =>
        finish({ feedback: { passed: false, message: 'offline' } }),
      );
    jest.spyOn(surveys, 'evaluate').mockImplementation((_id, answer) => answer({ passed }));
    const display = jest.spyOn(surveys, 'display').mockResolvedValue();

    qualtrics.enable();
    qualtrics.showFeedbackWebview(42, 'active', 'feedback');
    jest.advanceTimersByTime(699);
    expect(display).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(display).toHaveBeenCalledTimes(shown);
    expect(start).toHaveBeenCalledTimes(starts);

    qualtrics.disable();
    qualtrics.showFeedbackWebview(42, 'active', 'feedback');
    jest.runAllTimers();
    expect(display).toHaveBeenCalledTimes(shown);
  },
);
