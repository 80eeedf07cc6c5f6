import { Alert as PhoneAlert } from 'react-native';
import { Alert } from '@/platform/alert/Alert';
import { leaveApp, returnToApp } from './memberAway';

test('a question that comes while the member is in another app waits for them', () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation();
  leaveApp();
  Alert.alert('Update Required');
  expect(ask).not.toHaveBeenCalled();

  returnToApp();
  leaveApp();
  returnToApp();
  expect(ask.mock.calls).toEqual([['Update Required']]);

  Alert.alert('Delete?');
  expect(ask).toHaveBeenLastCalledWith('Delete?');
});
