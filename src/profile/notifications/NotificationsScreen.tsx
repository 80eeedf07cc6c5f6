import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getAreMealRemindersOffered } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { NOTIFICATIONS_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { SwitchRow } from '@/trackers/settings/SwitchRow';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { askToShowReminders, useMealReminders } from './mealReminders';

// Delays after a press on the switch: the member sees it move before a dialog or another screen covers it.
const RELOAD_AFTER_MS = 1000;
const ASK_AFTER_MS = 1200;
const OPEN_MEAL_SETTINGS_AFTER_MS = 1500;

const Title = styled(TextH3).attrs({ role: 'heading', size: 'xLarge', lineHeight: 'xLarge' })`
  margin: 16px 16px 4px;
`;

const Description = styled(TextH3).attrs({ weight: 'regular', color: 'charcoal' })`
  margin: 0 16px;
`;

const Line = styled.View`
  height: 1px;
  margin: 8px 16px 0;
  background-color: ${colors.lightGray};
`;

const ids = testIDs.settings.notifications;

export function NotificationsScreen() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const areOffered = useSelector(getAreMealRemindersOffered);
  const { areOn, switchReminders } = useMealReminders('app_settings');
  const nextSteps = useRef<ReturnType<typeof setTimeout>[]>([]);

  const toggle = (enable: boolean) => {
    switchReminders(enable);
    // If the member switches the reminders off again at once, cancel the steps that are still pending.
    for (const step of nextSteps.current) clearTimeout(step);
    nextSteps.current = enable
      ? [
          setTimeout(() => dispatch(GET_NEW_MEAL_TRACKER.TRIGGER()), RELOAD_AFTER_MS),
          setTimeout(askToShowReminders, ASK_AFTER_MS),
          setTimeout(
            () => navigate(screens.MealSettings, { asksFirstMealTime: true }),
            OPEN_MEAL_SETTINGS_AFTER_MS,
          ),
        ]
      : [];
  };

  if (!areOffered) return <SettingsPage />;
  return (
    <SettingsPage>
      <Title {...accessibilityProps(ids.title)}>
        {t('profile.tiles.settings.notifications.trackers')}
      </Title>
      <Description {...accessibilityProps(ids.description)}>
        {t('profile.tiles.settings.notifications.reminders')}
      </Description>
      <SwitchRow
        label={t('profile.tiles.settings.notifications.mealTrackerSwitch')}
        labelId={ids.mealTracker.title}
        value={areOn}
        onValueChange={toggle}
        accessibilityLabel={areOn ? 'Disable Notifications' : 'Enable Notifications'}
        testID={ids.mealTracker.mealTrackerSwitch}
      />
      <Line />
      <FeedbackCard surveyId={NOTIFICATIONS_FEEDBACK_ID} isAtFoot />
    </SettingsPage>
  );
}
