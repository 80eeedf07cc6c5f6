import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const Container = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin: ${({ theme }) => theme.spacer}px 0;
`;

const PeriodTitle = styled(Text).attrs({
  weight: 'medium',
  lineHeight: 'large',
  color: 'black',
  role: 'heading',
})`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

/** Stands in for an arrow, so that the title keeps its place. */
const EmptyBlock = styled.View`
  width: 24px;
  height: 24px;
`;

interface PeriodProps {
  currentPeriod: string;
  /** True if there is an earlier period to show. */
  isPeriodLessThanCurrent: boolean;
  /** True if the newest period is shown. */
  isPeriodMoreThanCurrent: boolean;
  onPressDecrease: () => void;
  onPressIncrease: () => void;
}

/** Names the week, month or year that a chart shows, with arrows to the previous and the next one. */
export function Period({
  currentPeriod,
  isPeriodLessThanCurrent,
  isPeriodMoreThanCurrent,
  onPressDecrease,
  onPressIncrease,
}: PeriodProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Container>
      {isPeriodLessThanCurrent ? (
        <IconButton
          accessibilityLabel={t('common.accessibility.previousPeriod')}
          onPress={onPressDecrease}
        >
          <Icon name="Chevron-Left" color={colors.black} />
        </IconButton>
      ) : (
        <EmptyBlock />
      )}
      <PeriodTitle>{currentPeriod}</PeriodTitle>
      {isPeriodMoreThanCurrent ? (
        <EmptyBlock />
      ) : (
        <IconButton
          accessibilityLabel={t('common.accessibility.nextPeriod')}
          onPress={onPressIncrease}
        >
          <Icon name="Chevron-Right" color={colors.black} />
        </IconButton>
      )}
    </Container>
  );
}
