/*
 * Draws a centred page with a badge, a title, advice and up to two buttons. `reason` picks the
 * texts, and the callbacks decide which buttons appear. The page holds no state: `ErrorBoundary`,
 * for one, passes its own `retry`, which clears the failure and so takes this page away.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button } from '@/ui/buttons/Button';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { Icon } from '@/ui/icons/Icon';
import { SmallBodyText, TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';

/**
 * Half of it is the corner radius, 36 for 72, which makes the square a circle.
 */
const BADGE_SIZE = 72;

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${spacers.large}px;
  background-color: ${colors.white};
`;

const Badge = styled.View`
  align-items: center;
  justify-content: center;
  width: ${BADGE_SIZE}px;
  height: ${BADGE_SIZE}px;
  border-radius: ${BADGE_SIZE / 2}px;
  background-color: ${colors.selago};
`;

const Title = styled(TextH2).attrs({ role: 'heading' })`
  margin: ${spacers.medium}px 0 ${spacers.small}px;
  text-align: center;
`;

const Advice = styled(SmallBodyText).attrs({ weight: 'regular', color: 'charcoal' })`
  max-width: 280px;
  text-align: center;
`;

const Buttons = styled.View`
  gap: ${spacers.small}px;
  width: 220px;
  margin-top: ${spacers.large}px;
`;

interface FailurePageProps {
  /**
   * Becomes part of the translation keys: "offline" reads `failure.offline.title` and
   * `failure.offline.advice`. A new reason needs both texts.
   */
  reason: 'fault' | 'offline';
  /**
   * Without a handler its button isn't drawn, so a caller passes just the ways out that work.
   */
  onRetry?: () => void;
  onBack?: () => void;
}

/** Replaces content that can't be shown: after an error, or without a connection. */
export function FailurePage({ reason, onRetry, onBack }: FailurePageProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Page role="alert">
      <Badge>
        <Icon name="Warning" size={32} color={colors.blueDenim} />
      </Badge>
      <Title>{t(`failure.${reason}.title`)}</Title>
      <Advice>{t(`failure.${reason}.advice`)}</Advice>
      <Buttons>
        {onRetry && <GenericButton title={t('failure.tryAgain')} onPress={onRetry} />}
        {onBack && <Button.SecondaryLink fullWidth title={t('failure.goBack')} onPress={onBack} />}
      </Buttons>
    </Page>
  );
}
