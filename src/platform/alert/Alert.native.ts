import { Alert as PhoneAlert } from 'react-native';
import { appState } from '@/platform/appState/appState';
import type { SystemAlert } from './types';

export const Alert: SystemAlert = {
  alert(...question) {
    // On Android, an alert that is opened while the member is in another app would get lost.
    appState.whenActive(() => PhoneAlert.alert(...question));
  },
};
