import { NativeModules } from 'react-native';
import { healthData } from '@/platform/healthData/healthData';
import { pushPermission } from '@/platform/pushPermission/pushPermission';

test('the questions for steps and for notifications are both answered, whichever comes first', async () => {
  let isOpen = false;
  // While one permission dialog is open, a second request is never resolved.
  NativeModules.PermissionsAndroid.requestPermission = () =>
    new Promise((resolve) => {
      if (isOpen) return;
      isOpen = true;
      setTimeout(() => {
        isOpen = false;
        resolve('granted');
      });
    });
  jest.replaceProperty(healthData, 'needsActivityPermission', true);

  const steps = () => healthData.requestActivityPermission();
  const notifications = () => pushPermission.request();
  expect(await Promise.all([steps(), notifications()])).toEqual(['granted', 'AUTHORIZED']);
  expect(await Promise.all([notifications(), steps()])).toEqual(['AUTHORIZED', 'granted']);
}, 5000);
