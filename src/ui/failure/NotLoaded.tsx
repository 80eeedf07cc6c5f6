import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Text } from '@/ui/text/Text';

const Column = styled.View`
  align-items: center;
  justify-content: center;
  row-gap: ${({ theme }) => theme.spacer / 2}px;
  padding: ${({ theme }) => theme.spacer}px;
`;

interface NotLoadedProps {
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Replaces a list or tile that failed to load, on a page whose other content is still usable. */
export function NotLoaded({ onRetry, style }: NotLoadedProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Column style={style}>
      <Text weight="regular" color="charcoal">
        {t('failure.notLoaded')}
      </Text>
      <InlineButton onPress={onRetry}>
        <Text color="blueDenim">{t('failure.tryAgain')}</Text>
      </InlineButton>
    </Column>
  );
}

/** Fills a page that has nothing else to show, with the message in the middle. */
export const PageNotLoaded = styled(NotLoaded)`
  flex: 1;
`;
