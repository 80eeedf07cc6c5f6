import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { descenderPadding } from '@/ui/text/descenderPadding';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { lineHeights } from '@/ui/theme/typeScale';
import { withSingleTap } from '@/ui/touch/withSingleTap';

export const HeaderContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 48px;
  padding: 0 ${paddings.screen}px;
`;

export const TitleContainer = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: flex-start;
  margin-left: ${({ theme }) => theme.spacer / 2}px;
`;

export const HeaderTitle = styled(TextH3).attrs({ role: 'heading' })`
  flex-shrink: 1;
  line-height: ${lineHeights.xlSmall}px;
  ${descenderPadding}
`;

/** Lies behind the buttons, so that they don't push the title out of the middle. */
export const CenteredContainer = styled.View`
  position: absolute;
  right: 0;
  left: 0;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 0 ${({ theme }) => theme.spacer * 3}px;
`;

function BackChevron({ onPress, color }: { onPress: () => void; color?: ColorValue }) {
  const { t } = i18nService.useTranslation();
  return (
    <IconButton
      onPress={withSingleTap(onPress)}
      accessibilityLabel={t('common.accessibility.back')}
      {...accessibilityProdOrQA({ testId: testIDs.headerBack })}
    >
      <Icon name="Chevron-Left" color={color} />
    </IconButton>
  );
}

interface HeaderProps {
  title: string;
  /** Runs before the screen closes, and can't prevent that. */
  onBackPress?: () => void;
  /** Right after the title. */
  indicator?: ReactNode;
  right?: ReactNode;
}

/** The top of a screen that has no navigation header. */
export function Header({ title, onBackPress, indicator, right }: HeaderProps) {
  const { goBack } = useNavigation();
  const leave = () => {
    onBackPress?.();
    goBack();
  };
  return (
    <HeaderContainer>
      <BackChevron onPress={leave} color={colors.lightGrey} />
      <TitleContainer>
        <HeaderTitle>{title}</HeaderTitle>
        {indicator}
      </TitleContainer>
      {right}
    </HeaderContainer>
  );
}

export function CenteredHeader({ title, right }: Pick<HeaderProps, 'title' | 'right'>) {
  const { goBack } = useNavigation();
  return (
    <HeaderContainer>
      <CenteredContainer>
        <HeaderTitle>{title}</HeaderTitle>
      </CenteredContainer>
      <BackChevron onPress={goBack} />
      {right}
    </HeaderContainer>
  );
}
