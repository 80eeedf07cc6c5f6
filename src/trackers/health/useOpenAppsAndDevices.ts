import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { screens } from '@/ui/navigation/screens';

/** Through the screen's own navigator, so that the way back leads here and not to the profile tab. */
export function useOpenAppsAndDevices() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => navigation.navigate(screens.AppsAndDevices);
}
