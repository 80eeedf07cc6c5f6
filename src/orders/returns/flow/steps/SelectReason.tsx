/*
 * Lets the member pick one of the reason codes in the store, and decides from it which screen
 * comes next. The pressed reason is held locally until Continue stores it and navigates. One
 * reason also brings up a warning under its card, which doesn't hold up Continue.
 */
import { Fragment, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { SELECT_REASON } from '@/orders/returns/flow/actions';
import { automationId, StepButton } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import type { ReasonCode } from '@/orders/returns/flow/records';
import { getHasLabel, getReasonCodes } from '@/orders/returns/flow/selectors';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';
import { ChoiceCard, Choices } from './ChoiceCard';
import { EndingProgramWarning } from './EndingProgramWarning';

const LEAVING_PROGRAM = 'LEAVINGPROGRAM';
/** Only Client Support takes a return for this reason. */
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
  // The empty record is no entry of the list, so no card starts out chosen, and its empty
  // description keeps Continue disabled. After a press, `chosen` is the list's own entry, because
  // the cards are compared by identity.
  const [chosen, setChosen] = useState<ReasonCode>({ code: '', description: '' });

  const goOn = usePressAfterRender(() => {
    dispatch(SELECT_REASON.COMPLETED(chosen));
    // `Other` goes to the contact page even if there is a label. The remaining reasons go to the
    // choice of method if there is a label, and straight to the summary if there is none.
    if (chosen.code === OTHER) navigate(contactUs);
    else navigate(hasLabel ? selectMethod : returnSummary);
  });

  return (
    <ReturnStep step="selectReason">
      <Choices question={t('initiateReturn.selectReason.whyReturning')}>
        {reasons?.map((reason) => (
          <Fragment key={reason.code}>
            <ChoiceCard
              isChosen={reason === chosen}
              onPress={() => setChosen(reason)}
              {...accessibilityProdOrQA({ testId: ids.reasonCard, accessible: false })}
            >
              <SmallBodyText {...automationId('reasonText')}>{reason.description}</SmallBodyText>
            </ChoiceCard>
            {reason === chosen && reason.code === LEAVING_PROGRAM && <EndingProgramWarning />}
          </Fragment>
        ))}
      </Choices>
      <StepButton
        title={t('common.continue')}
        disabled={!chosen.description}
        onPress={goOn}
        {...automationId('continueBtn')}
      />
    </ReturnStep>
  );
}
