/*
 * Fills HabitPage with the texts, colours and survey IDs of three habits: mind, sleep and
 * surroundings. The components keep no state and take no props; each looks up its texts while
 * rendering and leaves the layout to HabitPage.
 */
import { i18nService } from '@/core/i18n/i18nService';
import {
  MIND_TRACKER_FEEDBACK_ID,
  SLEEP_TRACKER_FEEDBACK_ID,
  SURROUNDINGS_TRACKER_FEEDBACK_ID,
} from '@/core/telemetry/surveyIds';
import { HabitPage } from './HabitPage';

/**
 * HabitPage uses each bullet's text as its React key, so the translations within one card must
 * differ from each other.
 */
export function MindTracker() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPage
      title={t('trackers.mind.mind')}
      opening={t('trackers.mind.longTerm')}
      card={{
        title: t('trackers.mind.greaterSelf'),
        bullets: [t('trackers.mind.increase'), t('trackers.mind.adopt'), t('trackers.mind.master')],
        background: 'mindBackground',
        color: 'mindText',
      }}
      closing={t('trackers.mind.talkToCoach')}
      screenName="mind details"
      surveyId={MIND_TRACKER_FEEDBACK_ID}
    />
  );
}

/**
 * The one page of the three with an emphasis, which HabitPage sets in bold between the opening and
 * the card.
 */
export function SleepTracker() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPage
      title={t('trackers.sleep.sleep')}
      opening={t('trackers.sleep.sleepIs')}
      emphasis={`${t('trackers.sleep.manage')} `}
      card={{
        title: t('trackers.sleep.regularSleep'),
        bullets: [
          t('trackers.sleep.losingWeight'),
          t('trackers.sleep.overall'),
          t('trackers.sleep.ability'),
        ],
        background: 'sleepBackground',
        color: 'sleepText',
      }}
      closing={t('trackers.sleep.talkToCoach')}
      screenName="sleep details"
      surveyId={SLEEP_TRACKER_FEEDBACK_ID}
    />
  );
}

/**
 * The screenName is a fixed English text and not the translated title, so analytics gets the same
 * name in every language.
 */
export function SurroundingsTracker() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPage
      title={t('trackers.surroundings.surroundings')}
      opening={t('trackers.surroundings.thePeople')}
      card={{
        title: t('trackers.surroundings.createConditions'),
        bullets: [t('trackers.surroundings.establish'), t('trackers.surroundings.find')],
        background: 'lightPink',
        color: 'surroundingsText',
      }}
      closing={t('trackers.surroundings.talkToCoach')}
      screenName="surrounding details"
      surveyId={SURROUNDINGS_TRACKER_FEEDBACK_ID}
    />
  );
}
