import { Alert as PhoneAlert } from 'react-native';
import type { SystemAlert } from './types';

export const Alert: SystemAlert = {
  alert: (title, message, buttons, options) => PhoneAlert.alert(title, message, buttons, options),
};
