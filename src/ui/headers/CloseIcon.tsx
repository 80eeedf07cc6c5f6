import { Icon, type IconProps } from '@/ui/icons/Icon';
import { styledTheme } from '@/ui/theme/styledTheme';

export function CloseIcon(props: Omit<IconProps, 'name'>) {
  return <Icon color={styledTheme.colors.primaryDark} {...props} name="Close" />;
}
