import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { useLogout } from './useLogout';

const Title = styled(SmallBodyText)`
  padding: ${({ theme }) => theme.spacer}px;
  color: ${({ theme }) => theme.colors.primaryBlue};
`;

const BlueWordmark = styled(BrandWordmark)`
  color: ${({ theme }) => theme.colors.primaryBlue};
`;

export function Profile() {
  const { t } = i18nService.useTranslation();
  const { isLoggingOut, onLogout } = useLogout();
  return (
    <SafeScreenContainer edges={['top']}>
      <ListRow
        noUnderline
        before={<Icon name="Exit" color={colors.blueDenim} />}
        disabled={isLoggingOut}
        onPress={withSingleTap(onLogout)}
        {...unspokenTestProps(testIDs.profileLogout)}
      >
        <Title>
          {t('profile.tiles.logOut')} <BlueWordmark />
        </Title>
      </ListRow>
    </SafeScreenContainer>
  );
}
