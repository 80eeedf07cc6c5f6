/*
 * Leads from the stored date of the next order to the request for another one. The template's
 * timestamp is reduced to a day, which feeds the bar, the written date and the picker's initial
 * value. A day chosen in the picker isn't saved here: it goes to the ChangeDateConfirmation screen
 * together with a warning flag, and that screen sends it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { trackMembershipPress } from '@/orders/events';
import { isExpired } from '@/orders/membership/expiry';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { DayPicker } from './DayPicker';
import { Indicator } from './Indicator';
import { AuralisOrderDate, TextRow } from './nextDateParts';
import { processingDay, writeDay } from './processingDay';

/** The date of the next order, a bar that shows how near it is, and the button to change the date. */
export function ProgressBar({ template }: { template: AutoshipTemplate }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const [isPicking, setIsPicking] = useState(false);
  const day = processingDay(template.nextAutoshipDate);
  // Without a readable date nothing is shown, not even the button. The return has to stay below
  // the hooks, which must run in every render.
  if (!day) return null;

  // Also passed to the tracking call, so the report carries the label in the member's language.
  const changeDate = t('auralis.auralisUser.changeDate');
  const showDatePicker = () => {
    trackMembershipPress(changeDate, 'auralis_date_change_picker');
    setIsPicking(true);
  };
  // Puts the chosen day in place of the planned one before the check. With a last order on
  // 2026-02-22, choosing 2026-04-23 makes 60 days and sets the warning; a day earlier doesn't.
  const confirm = (currentDate: string) =>
    navigate(screens.ChangeDateConfirmation, {
      currentDate,
      warning: isExpired({ ...template, nextAutoshipDate: currentDate }),
    });

  return (
    <View>
      <Text role="heading" {...unspokenTestProps(testIDs.auralisDetails)}>
        {t('auralis.auralisUser.nextOrder')}
      </Text>
      <Indicator day={day} />
      <AuralisOrderDate {...unspokenTestProps(testIDs.auralisDetailsNextProcessingDate)}>
        {writeDay(day)}
      </AuralisOrderDate>
      <TextRow>
        <SmallBodyText
          weight="regular"
          color="charcoal"
          {...unspokenTestProps(testIDs.auralisDetailsNextProcessingDateText)}
        >
          {t('auralis.auralisUser.nextDate')}
        </SmallBodyText>
        <InlineButton
          onPress={showDatePicker}
          {...unspokenTestProps(testIDs.changeDateOfAuralisOrder)}
        >
          <SmallBodyText color="blueDenim">{changeDate}</SmallBodyText>
        </InlineButton>
      </TextRow>
      <DayPicker
        isVisible={isPicking}
        day={day}
        onChoose={confirm}
        onClose={() => setIsPicking(false)}
      />
    </View>
  );
}
