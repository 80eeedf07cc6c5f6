/*
 * Asks how the member will hand over the return, by QR code or by printed label, and prices both
 * ways from the estimate in the store. Pressing a card changes only local state; Continue writes
 * the choice to the store and then opens the summary. While the estimate is still being
 * calculated, a loading indicator takes the place of the cards.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { SELECT_METHOD } from '@/orders/returns/flow/actions';
import { StepButton } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import {
  getEstimationCalculations,
  getIsEstimationCalculationLoading,
  getReturnDetails,
} from '@/orders/returns/flow/selectors';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SmallBodyText } from '@/ui/text/textVariants';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { ChoiceCard, Choices } from './ChoiceCard';
import { LabelReturnMethodDescription, QrReturnMethodDescription } from './methodDescriptions';

/**
 * Each `cost` names the field of the estimate that holds the method's price. `as const` keeps
 * codes and field names as literal types, so that `chosen` accepts just these codes and the
 * compiler checks `estimation[cost]`.
 */
const METHODS = [
  {
    code: 'qr',
    title: 'initiateReturn.selectMethod.boxlessReturn',
    Description: QrReturnMethodDescription,
    cost: 'boxLessReturnLabelCost',
  },
  {
    code: 'label',
    title: 'initiateReturn.selectMethod.upsLabel',
    Description: LabelReturnMethodDescription,
    cost: 'returnLabelCost',
  },
] as const;

export function SelectMethod() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isLoading = useSelector(getIsEstimationCalculationLoading);
  const estimation = useSelector(getEstimationCalculations);
  const currency = useSelector(getReturnDetails)?.currency;
  // Undefined until a card is pressed, which keeps Continue disabled.
  const [chosen, setChosen] = useState<(typeof METHODS)[number]['code']>();

  const goOn = usePressAfterRender(() => {
    // Dispatched before navigating, so that the summary finds the choice in the store. 'qr' gives
    // true and 'label' gives false.
    dispatch(SELECT_METHOD.COMPLETED({ returnWithQRCode: chosen === 'qr' }));
    navigate(structuredScreens.main.orderDetails.initiateReturn.returnSummary);
  });

  // Has to stay below the hooks: React needs them to run in the same order on each render.
  if (isLoading) {
    return (
      <ReturnStep step="selectMethod">
        <LoadingIndicator.Inline />
      </ReturnStep>
    );
  }

  // A cost on one card alone would make the other look free.
  const hasCosts = estimation && METHODS.every(({ cost }) => estimation[cost]);

  // A cost of 0 counts as missing. With 4.5 and 7 in USD the cards show $4.50 and $7.00; with 0
  // and 7 neither card shows a cost.
  return (
    <ReturnStep step="selectMethod">
      <Choices question={t('initiateReturn.selectMethod.howDropOff')}>
        {METHODS.map(({ code, title, Description, cost }) => (
          <ChoiceCard
            key={code}
            isChosen={code === chosen}
            onPress={() => setChosen(code)}
            description={<Description />}
          >
            <SmallBodyText>{t(title)}</SmallBodyText>
            {hasCosts && (
              <Paragraph color="charcoal">
                {t('initiateReturn.selectMethod.returnCost', {
                  cost: currencyFormatters.formatCurrency(estimation[cost] ?? 0, currency),
                })}
              </Paragraph>
            )}
          </ChoiceCard>
        ))}
      </Choices>
      <StepButton title="Continue" disabled={!chosen} onPress={withSingleTap(goOn)} />
    </ReturnStep>
  );
}
