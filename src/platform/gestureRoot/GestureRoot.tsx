/** Only the navigators of phones ask for gestures; a browser is spared their large library. */
export { View as GestureRoot } from 'react-native';
