import { Fragment, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { SELECT_REASON } from '@/orders/returns/flow/actions';
import { BoldText } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import type { ReasonCode } from '@/orders/returns/flow/records';
import { getReasonCodes } from '@/orders/returns/flow/selectors';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { ChoiceCard, Choices } from './ChoiceCard';
import { EndingProgramWarning } from './EndingProgramWarning';
import { getHasLabel } from './labelSelectors';
import { MainText, StepButton } from './stepParts';

const LEAVING_PROGRAM = 'LEAVINGPROGRAM';
/** Only the support takes such a return. */
const OTHER = 'Other';

const ids = testIDs.initiateReturn;
const { contactUs, selectMethod, returnSummary } =
  structuredScreens.main.orderDetails.initiateReturn;

export function SelectReason() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const reasons = useSelector(getReasonCodes);
  const hasLabel = useSelector(getHasLabel);
  const [chosen, setChosen] = useState<ReasonCode>({ code: '', description: '' });

  const goOn = () => {
    dispatch(SELECT_REASON.COMPLETED(chosen));
    if (chosen.code === OTHER) navigate(contactUs);
    else navigate(hasLabel ? selectMethod : returnSummary);
  };

  return (
    <ReturnStep step="selectReason">
      <MainText {...accessibilityProdOrQA({ testId: ids.mainQuestion })}>
        {t('initiateReturn.selectReason.whyReturning')}
      </MainText>
      <Choices>
        {reasons?.map((reason) => (
          <Fragment key={reason.code}>
            <ChoiceCard
              isChosen={reason === chosen}
              onPress={() => setChosen(reason)}
              {...accessibilityProdOrQA({ testId: ids.reasonCard, accessible: false })}
            >
              <BoldText {...accessibilityProdOrQA({ testId: ids.reasonText })}>
                {reason.description}
              </BoldText>
            </ChoiceCard>
            {reason === chosen && reason.code === LEAVING_PROGRAM && <EndingProgramWarning />}
          </Fragment>
        ))}
      </Choices>
      <StepButton
        title={t('common.continue')}
        disabled={!chosen.description}
        onPress={goOn}
        {...accessibilityProdOrQA({ testId: ids.continueBtn })}
      />
    </ReturnStep>
  );
}
