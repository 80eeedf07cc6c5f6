/*
 * Lets the member pick the app's language and reports the outcome when the sheet closes. A tap
 * only dispatches the code; the mark then follows the requested language from the store, and the
 * language of i18n once no request is left.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EDIT_USER_PREFERENCES } from '@/app/member/language/actions';
import { getRequestedLanguage } from '@/app/member/language/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { Language } from '@/core/i18n/Language';
import { tealium } from '@/core/telemetry/tealium';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ChoiceRow } from './ChoiceRow';
import { ChoiceSheet } from './ChoiceSheet';
import { TranslationDisclaimer } from './TranslationDisclaimer';

/** Each name is in its own language: members find theirs whichever language the app shows. */
const languages = [
  { code: Language.EN, title: 'English' },
  { code: Language.ES, title: 'Español' },
];

/**
 * For analytics, so in English whatever the app shows. Codes other than `EN` count as Spanish.
 */
const reportedName = (code: string) => (code === Language.EN ? 'English' : 'Spanish');

/** The sheet on which the member chooses the app's language. */
export function SelectLanguage() {
  const { t, i18n } = i18nService.useTranslation();
  const dispatch = useDispatch();
  // Kept from the first render: `i18n.language` may have changed by the time of the report.
  const [languageAtOpening] = useState(i18n.language);
  const requested = useSelector(getRequestedLanguage);
  // With English in use and Spanish requested, Spanish is marked at once. If the change is
  // refused, the request goes away and the mark returns to English.
  const selected = requested ?? i18n.language;

  // Runs without a change too: both values are then the same.
  const report = () =>
    tealium.trackEvent(
      'user_preference',
      withMembership({
        preference_type: 'language',
        screen_name: 'account_settings',
        original_value: reportedName(languageAtOpening),
        set_value: reportedName(selected),
      }),
    );

  return (
    <ChoiceSheet
      title={t('profile.tiles.settings.language.language')}
      onClose={report}
      footer={<TranslationDisclaimer />}
    >
      {languages.map(({ code, title }) => (
        <ChoiceRow
          key={code}
          title={title}
          isSelected={selected === code}
          isSaving={requested !== undefined}
          onSelect={() => dispatch(EDIT_USER_PREFERENCES.TRIGGER(code))}
          testId={testIDs.settings.settingsLanguage}
        />
      ))}
    </ChoiceSheet>
  );
}
