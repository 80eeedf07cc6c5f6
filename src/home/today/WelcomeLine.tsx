/*
 * Greets the member in one of two ways: with the first name alone after the welcome if they have
 * bought a kit, otherwise with the brand's wordmark and then the name.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const Line = styled(TextH2).attrs({ role: 'heading' })`
  margin: ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer}px 0;
  text-align: center;
`;

const BlackWordmark = styled(BrandWordmark)`
  color: ${colors.black};
`;

export function WelcomeLine() {
  const { t } = i18nService.useTranslation();
  // Without a user in the store, the empty object keeps the destructuring from throwing.
  // `hasPurchasedKit` is then undefined, which chooses the longer greeting.
  const { firstName = '', hasPurchasedKit } = useSelector(getCurrentUser) ?? {};
  return (
    <Line accessible {...unspokenTestProps(testIDs.dashboardWelcome)}>
      {t('today.welcome')}{' '}
      {hasPurchasedKit ? (
        firstName
      ) : (
        <>
          {t('today.to')} <BlackWordmark />, {firstName}!
        </>
      )}
    </Line>
  );
}
