/*
 * Shows the address the order was shipped to and asks the member to confirm it. The address is
 * read from the order details in the store, not from navigation parameters. A wrong address leads
 * to the support step, a right one to the list of places to search.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { RegularButton } from '@/orders/details/sheets/stepButtons';
import { ButtonsBlock, RegularText, ScreenWrapper } from '@/orders/details/sheets/stepParts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { MissingPackageTitle, Paragraphs } from './reportParts';

const steps = structuredScreens.main.reportProblem.missingPackage;
const ids = testIDs.reportProblem;

const ImportantText = styled(TextH3).attrs({ weight: 'bold', color: 'darkGray' })`
  text-align: center;
`;

export function CheckAddress() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  // Undefined while the store has no order details or the order has no address. The optional
  // chaining below then leaves each part undefined, and the step still renders with both buttons.
  const shipTo = useSelector(getOrderDetails)?.shipTo;
  // `||` rather than `??`, so that an empty `address1` also falls back to `addressLine1`.
  const street = shipTo?.address1 || shipTo?.addressLine1;
  // Missing and empty parts are filtered out before joining, so no stray commas appear: '12 Elm
  // St', no city, 'NY' and '10001' give "12 Elm St, NY, 10001".
  const address = [street, shipTo?.city, shipTo?.stateProvince, shipTo?.postalCode];

  return (
    <ScreenWrapper>
      <MissingPackageTitle />
      <Paragraphs>
        <RegularText {...accessibilityProdOrQA({ testId: ids.text })}>
          {t('reportProblem.checkAddress.confirmAddress')}
        </RegularText>
        <ImportantText {...accessibilityProdOrQA({ testId: ids.address })}>
          {address.filter(Boolean).join(', ')}
        </ImportantText>
      </Paragraphs>
      <ButtonsBlock>
        <RegularButton
          title={t('reportProblem.checkAddress.wrongAddress')}
          onPress={() => navigate(steps.contactSupport)}
          {...accessibilityProdOrQA({ testId: ids.wrongAddressButton })}
        />
        <RegularButton
          title={t('reportProblem.checkAddress.thatIsRight')}
          onPress={() => navigate(steps.areaCheck)}
          {...accessibilityProdOrQA({ testId: ids.rightAddressButton })}
        />
      </ButtonsBlock>
    </ScreenWrapper>
  );
}
