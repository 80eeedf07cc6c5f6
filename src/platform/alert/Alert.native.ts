import { Alert as PhoneAlert } from 'react-native';
import { appState } from '@/platform/appState/appState';
import type { SystemAlert } from './types';

export const Alert: SystemAlert = {
  alert(...question) {
    // Android would lose what is asked while the member is in another app.
    appState.whenActive(() => PhoneAlert.alert(...question));
  },
};
