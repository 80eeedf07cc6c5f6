/*
 * Shows the plan's start date and lets the member pick another in a calendar. The date comes from
 * the store and is not requested on mount here; only a retry after a failed load dispatches the
 * request. The calendar opens from the button, or on focus when the route parameter asks for it
 * and there is no date yet. Picking a date reports it, closes the calendar and dispatches the
 * save, during which the picked date stands in for the stored one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import {
  ADD_MY_PLAN_START_DATE,
  GET_MY_PLAN_START_DATE,
} from '@/app/member/journeyProfile/actions';
import {
  getHasStartDateLoadFailed,
  getIsAddPlanStartDateLoading,
  getPlanStartDate,
} from '@/app/member/journeyProfile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { getDateStringUSFormat } from '@/core/dates/dateTexts';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { readStoredDate } from '@/trackers/entry/entryDates';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Calendar } from '@/ui/pickers/Calendar';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { ChangeButton } from './ChangeButton';
import { BlueText, HorizontalContainer, SmallText, StartDateContainer } from './journeyParts';
import { useJourneyParameters } from './useJourneyParameters';

const { startDateLabelText, startDateValue } = testIDs.journey.myPlan;

/** Wraps rather than push the date off a small screen. */
const Label = styled(SmallText)`
  flex: 1;
`;

interface StartDateProps {
  /** Called when a row of Today opens the calendar. */
  onOpenedFromToday: () => void;
}

/** The day on which the member began the programme. */
export function StartDate({ onOpenedFromToday }: StartDateProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation(true);
  const { showCalendar } = useJourneyParameters();
  const startDate = useSelector(getPlanStartDate);
  const hasFailed = useSelector(getHasStartDateLoadFailed);
  const isSaving = useSelector(getIsAddPlanStartDateLoading);
  // Only read during a save, so it needs no clearing: once the save ends, the stored date is shown
  // again, whether the save succeeded or not.
  const [pickedDate, setPickedDate] = useState<string>();
  const shownDate = (isSaving && pickedDate) || startDate;
  // Either date can arrive here, so the picked one must be in a format that readStoredDate can
  // parse.
  const dateText = shownDate && getDateStringUSFormat(readStoredDate(shownDate));
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  // A date that is already set turns the request off, so a leftover parameter doesn't reopen the
  // calendar.
  const isAskedFor = showCalendar === true && !startDate;
  // Runs on each focus, and again while focused if the callback changes. That is why it is
  // memoised, and why onOpenedFromToday should keep its identity between renders: a new function
  // each time would reopen a calendar just closed.
  useFocusEffect(
    useCallback(() => {
      if (!isAskedFor) return;
      onOpenedFromToday();
      setIsCalendarOpen(true);
    }, [isAskedFor, onOpenedFromToday]),
  );

  // An absent original date is sent as null. Picking a first date thus gives 'add' with
  // original_value null, and cancelling gives 'abandon' with set_value null.
  const reportChange = (action: 'add' | 'edit' | 'abandon', newDate: string | null) =>
    tealium.trackEvent(
      'user_data',
      withMembership({
        screen_name: 'journey_profile',
        data_type: 'plan_start_date',
        action,
        original_value: startDate || null,
        set_value: newDate,
      }),
    );

  const save = (picked: Date) => {
    // This one string is reported, shown during the save and sent to the store, so the three can't
    // disagree.
    const newDate = timeProcessing.formatToLocaleTime(picked);
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        screen_name: 'journey_profile',
        cta_text: 'plan_start_date',
        cta_type: 'button',
        target_location: 'date_picker',
      }),
    );
    reportChange(startDate ? 'edit' : 'add', newDate);
    setIsCalendarOpen(false);
    setPickedDate(newDate);
    dispatch(ADD_MY_PLAN_START_DATE.TRIGGER({ startDate: newDate }));
  };

  const cancel = () => {
    reportChange('abandon', null);
    // Clears the request from Today. With no date set, isAskedFor would otherwise still be true,
    // and the calendar would open again on the next focus.
    navigation.setParams({ showCalendar: false });
    setIsCalendarOpen(false);
  };

  // An undefined date means not loaded and gives the placeholder; any other empty value means none
  // is set and gives the "add" text. The calendar sits outside that choice, so it can open while
  // the date is still missing.
  return (
    <>
      {startDate === undefined ? (
        <MissingBlock
          title={t('journey.startDate')}
          height={30}
          hasFailed={hasFailed}
          onRetry={() => dispatch(GET_MY_PLAN_START_DATE.TRIGGER())}
        />
      ) : (
        <StartDateContainer>
          <HorizontalContainer>
            <Label lineHeight="medium" {...accessibilityProdOrQA({ testId: startDateLabelText })}>
              {t('journey.startDate')}
            </Label>
            {isSaving && <SavingIndicator />}
            <ChangeButton
              isSaving={isSaving}
              accessibilityLabel={dateText && `${t('journey.startDate')} ${dateText}`}
              onPress={() => setIsCalendarOpen(true)}
            >
              <BlueText {...accessibilityProdOrQA({ testId: startDateValue })}>
                {dateText || t('journey.addStartDate')}
              </BlueText>
            </ChangeButton>
          </HorizontalContainer>
        </StartDateContainer>
      )}
      <Calendar
        isVisible={isCalendarOpen}
        date={startDate ? readStoredDate(startDate) : undefined}
        onConfirm={save}
        onCancel={cancel}
      />
    </>
  );
}
