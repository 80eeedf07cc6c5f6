import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { NO_BREAK_SPACE } from '@/ui/format/texts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CaptionText } from '@/ui/text/textVariants';
import { isPhrase, tabOf } from './tabs';

const Word = styled(CaptionText).attrs({ numberOfLines: 1 })`
  text-align: center;
`;

/** A label of two lines. At this size, the first line just fits a narrow phone. */
const Phrase = styled(Word).attrs({ numberOfLines: 2, letterSpacing: 0 })`
  font-size: 10px;
  line-height: 13px;
`;

/** Ties a one-letter word to the next word. Otherwise it could move to another line when the label turns bold. */
const tieLetters = (text: string) => text.replace(/( \S) /g, `$1${NO_BREAK_SPACE}`);

export function TabBarLabel({ focused, routeName }: { focused: boolean; routeName: string }) {
  const { t } = i18nService.useTranslation();
  const { label } = tabOf(routeName);
  const text = label ? tieLetters(t(label)) : '';
  const Label = isPhrase(text) ? Phrase : Word;
  return (
    <Label color={focused ? 'blackLogo' : 'charcoal'} weight={focused ? 'normal' : 'regular'}>
      {routeName === structuredScreens.main.tabs.clientHome.root ? ` ${text} ` : text}
    </Label>
  );
}
