import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CaptionText } from '@/ui/text/textVariants';
import { tabOf } from './tabs';

const Label = styled(CaptionText)`
  text-align: center;
`;

export function TabBarLabel({ focused, routeName }: { focused: boolean; routeName: string }) {
  const { t } = i18nService.useTranslation();
  const { label } = tabOf(routeName);
  const text = label ? t(label) : '';
  return (
    <Label
      color={focused ? 'blackLogo' : 'charcoal'}
      weight={focused ? 'normal' : 'regular'}
      numberOfLines={1}
    >
      {routeName === structuredScreens.main.tabs.clientHome.root ? ` ${text} ` : text}
    </Label>
  );
}
