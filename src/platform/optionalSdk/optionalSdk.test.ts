import { optionalSdk } from './optionalSdk';

test('an SDK that cannot be loaded is reported once and then missing', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn(() => {
    throw new Error('No native part');
  });
  const sdk = optionalSdk('The crash reporter', load);
  expect([sdk(), sdk(), sdk()]).toEqual([undefined, undefined, undefined]);
  expect(load).toHaveBeenCalledTimes(1);
  expect(warn.mock.calls).toEqual([[expect.stringContaining('No native part')]]);
});
