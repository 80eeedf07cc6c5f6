import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';

const Line = styled(InlineButton)`
  align-self: flex-end;
  margin: 16px 16px 0;
`;

const Sentence = styled(SmallBodyText).attrs({ weight: 'regular' })`
  text-align: right;
`;

const Link = styled(SmallBodyText).attrs({ weight: 'semiBold', color: 'blueDenim' })``;

export function ChangeUnitsButton({ testId }: { testId?: string }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  return (
    <Line role="link" onPress={() => navigate(screens.Units)} {...accessibilityProps(testId)}>
      <Sentence>
        {t('trackers.hydration.changeUnits')} <Link>{t('trackers.hydration.settings')}</Link>
      </Sentence>
    </Line>
  );
}
