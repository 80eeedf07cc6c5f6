/*
 * Asks the member to confirm a new day for the next order and sends it. The day and the warning
 * flag come in as route parameters; nothing is worked out again here. `isSending` ties the parts
 * together: once it is set, Cancel, the backdrop and the back press no longer close the sheet, and
 * only the end of `confirm` does. The order is reloaded from here only if the sheet has lost the
 * focus in the meantime.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { profileActions } from '@/app/member/profile/profileActions';
import { getMarketCode } from '@/app/member/profile/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { watchSignOut } from '@/core/http/memberToken';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { AnswerRow, PrimaryAnswer, SecondaryAnswer } from '@/orders/answerParts';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import { Wrapper } from '@/ui/forms/dialogParts';
import { Icon } from '@/ui/icons/Icon';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { ScreenBackdrop } from '@/ui/overlays/ScreenBackdrop';
import { useOpeningFocus } from '@/ui/overlays/useOpeningFocus';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Indexed by `getUTCDay`, so Sunday has to come first. A date without a time is parsed as midnight
 * in UTC; "2026-02-14" therefore gives Saturday everywhere, while the local weekday would be
 * Friday in America.
 */
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/**
 * Only the bottom edge gets the safe area's inset, as the sheet's rounded top borders on the
 * backdrop and not on the edge of the screen.
 */
const Sheet = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  gap: ${Spacing.Five}px;
  padding: ${Spacing.Six}px ${Spacing.Four}px ${Spacing.Four}px;
  border-top-left-radius: ${Radius.m}px;
  border-top-right-radius: ${Radius.m}px;
  background-color: ${colors.white};
`;

const Centered = styled(Text)`
  text-align: center;
`;

const NewDay = styled.View`
  gap: ${Spacing.One}px;
`;

const Warning = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Three}px;
  padding: ${Spacing.Three}px;
  border-left-width: 4px;
  border-left-color: ${colors.orange};
  border-radius: ${Radius.xs}px;
  background-color: ${colors.lightOrange};
`;

/**
 * Takes the width that the icon leaves, so that long texts wrap inside the box.
 */
const WarningTexts = styled.View`
  flex: 1;
`;

const Answers = styled(AnswerRow)`
  padding-top: ${Spacing.Four}px;
  border-top-width: 1px;
  border-top-color: ${colors.light20};
`;

/**
 * Adds this screen's parameters to the shared interface by declaration merging.
 * `ScreenProps<'ChangeDateConfirmation'>` takes the type of `route.params` from here, so a new
 * parameter has to be declared here first.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    ChangeDateConfirmation: {
      /** "2026-02-14" */
      currentDate: string;
      /** True if the day is so far away that the membership's benefits end. */
      warning: boolean;
    };
  }
}

/** Sends the new date of the next order. Can't be cancelled during the request. Closes after it, even if it failed. */
export function ChangeDateConfirmation({ route }: ScreenProps<'ChangeDateConfirmation'>) {
  const { currentDate, warning } = route.params;
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const market = useSelector(getMarketCode);
  const loadTemplate = useTemplateLoad();
  const closeScreen = useCloseScreen();
  const sheet = useOpeningFocus();
  const navigation = useNavigation();
  const [isSending, setIsSending] = useState(false);

  // Shared by the Cancel button, the backdrop and the back press, so one condition blocks all
  // three during the request.
  const cancel = () => {
    if (!isSending) closeScreen();
  };
  const confirm = async () => {
    // Returns before `isSending` is set. Without a market the sheet stays open and can still be
    // cancelled.
    if (!market) return;
    setIsSending(true);
    // Has to start before the request, so that a sign-out while the answer is awaited is noticed.
    // In that case there is no member left whose order could be loaded.
    const hasSignedOut = watchSignOut();
    await dispatch(profileActions.updateAutoshipDate(currentDate, market));
    // The screen beneath reloads the order when this sheet closes. If something else has closed or covered the sheet
    // meanwhile, that reload may have come before the change: load the order again.
    if (!navigation.isFocused() && !hasSignedOut()) loadTemplate();
    // Calls `closeScreen` directly: `cancel` refuses to close while something is being sent.
    // `isSending` isn't reset, which keeps the answers locked until the sheet is gone.
    closeScreen();
  };
  useBackPress(cancel);

  return (
    <Wrapper>
      <ScreenBackdrop onPress={cancel} />
      <Sheet ref={sheet} {...unspokenTestProps(testIDs.deeplinkWindow)}>
        <Centered role="heading" size="preLarge" {...unspokenTestProps(testIDs.deeplinkTitle)}>
          {t('auralis.auralisUser.confirmDate')}
        </Centered>
        <NewDay testID="CAL0">
          <Centered weight="regular" size="small">
            {t('auralis.auralisUser.willProcessNow')}
          </Centered>
          <Centered size="xLarge" lineHeight="xLarge">
            {WEEKDAYS[new Date(currentDate).getUTCDay()]}
            {timeProcessing.formatString(currentDate, ', MMMM D')}
          </Centered>
        </NewDay>
        {warning && (
          <Warning testID="CAL1">
            <Icon name="Warning" size={24} color={colors.orange} />
            <WarningTexts>
              <SmallBodyText>{t('auralis.auralisUser.dateIsOut')}</SmallBodyText>
              <SmallBodyText weight="regular">{t('auralis.auralisUser.willLose')}</SmallBodyText>
            </WarningTexts>
          </Warning>
        )}
        <Answers>
          <SecondaryAnswer
            title={t('common.cancel')}
            disabled={isSending}
            onPress={cancel}
            {...unspokenTestProps(testIDs.deeplinkCancelButton)}
          />
          <PrimaryAnswer
            title={t('common.confirm')}
            isLoading={isSending}
            onPress={confirm}
            {...unspokenTestProps(testIDs.deeplinkConfirmButton)}
          />
        </Answers>
      </Sheet>
    </Wrapper>
  );
}
