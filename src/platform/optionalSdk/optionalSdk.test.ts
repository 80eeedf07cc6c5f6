import { optionalSdk } from './optionalSdk';

test.each([
  { missing: 'native part', nativeModule: 'Absent', reads: 0 },
  { missing: 'account', nativeModule: 'UIManager', reads: 1 },
])('an SDK without its $missing is reported once and then missing', (part) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn(() => {
    throw new Error('No account');
  });
  const sdk = optionalSdk('The crash reporter', part.nativeModule, load);
  expect([sdk(), sdk(), sdk()]).toEqual([undefined, undefined, undefined]);
  expect(load).toHaveBeenCalledTimes(part.reads);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
