import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { colors } from '@/ui/theme/colors';

const trackColor = { false: colors.lightGrey, true: colors.blueDenim };
/** Only browsers give the thumb another colour while the switch is on. */
const thumb = { thumbColor: colors.white, activeThumbColor: colors.white };

export function Switch(props: Omit<SwitchProps, 'trackColor' | 'thumbColor'>) {
  return <PlatformSwitch trackColor={trackColor} {...thumb} {...props} />;
}
