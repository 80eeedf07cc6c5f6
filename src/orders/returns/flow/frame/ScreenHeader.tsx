import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { HeaderWrapper } from './frameParts';
import { ScreenTitle } from './ScreenTitle';
import { WordButton } from './WordButton';

const BackButton = styled(NavBarButton)`
  margin: 0;
`;

const ids = testIDs.initiateReturn;

export function ScreenHeader({
  title,
  onCancelPress,
}: {
  title: string;
  onCancelPress: () => void;
}) {
  const { t } = i18nService.useTranslation();
  const { pop } = useNavigation(true);
  return (
    <HeaderWrapper>
      <BackButton
        icon="Chevron-Left"
        color={colors.lightGrey}
        large
        onPress={withSingleTap(pop)}
        {...accessibilityProps(ids.backButton, {
          accessibilityLabel: t('initiateReturn.header.backButtonAccessibility'),
        })}
      />
      <ScreenTitle title={title} />
      <WordButton
        onPress={onCancelPress}
        {...accessibilityProps(ids.cancelButton, {
          accessibilityLabel: t('initiateReturn.header.cancelButtonAccessibility'),
        })}
      >
        {t('common.cancel')}
      </WordButton>
    </HeaderWrapper>
  );
}
