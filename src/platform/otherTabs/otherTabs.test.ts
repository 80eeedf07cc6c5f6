import { followOtherTabs } from './otherTabs';

function leaveAndComeBack(whileAway: () => void) {
  window.dispatchEvent(new Event('pagehide'));
  whileAway();
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
}

test('a page that Back brings up again begins anew if somebody else has signed in since', () => {
  // jsdom can't reload a page, and logs an error instead.
  const refusal = jest.spyOn(console, 'error').mockReturnValue();
  const takeOver = jest.fn(() => true);
  window.localStorage.setItem('secure/tokens', 'those of Ana');
  followOtherTabs('tokens', takeOver);

  leaveAndComeBack(() => {});
  expect(refusal).not.toHaveBeenCalled();

  leaveAndComeBack(() => window.localStorage.setItem('secure/tokens', 'those of Ben'));
  expect(String(refusal.mock.calls)).toContain('navigation');
  expect(takeOver).not.toHaveBeenCalled();
});
