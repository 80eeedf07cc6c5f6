import { followOtherTabs } from './otherTabs';

function leaveAndComeBack(whileAway: () => void) {
  window.dispatchEvent(new Event('pagehide'));
  whileAway();
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
}

test('a page that Back brings up again learns who has signed out since', () => {
  const takeOver = jest.fn(() => true);
  window.localStorage.setItem('secure/tokens', 'those of Ana');
  followOtherTabs('tokens', takeOver);

  leaveAndComeBack(() => {});
  expect(takeOver).not.toHaveBeenCalled();

  leaveAndComeBack(() => window.localStorage.removeItem('secure/tokens'));
  expect(takeOver.mock.calls).toEqual([[null]]);
});
