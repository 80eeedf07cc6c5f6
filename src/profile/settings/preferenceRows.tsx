/*
 * Draws the settings rows that show their present value: units and language. Both use one common
 * row, whose button opens a sheet. The sheet passes nothing back; the rows read their values from
 * hooks when they render.
 */
import type { ReactNode } from 'react';
import { useSettingsMeasurementsList } from '@/app/member/units/hooks';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { Language } from '@/core/i18n/Language';
import { SettingName, ValueButton } from '@/trackers/settings/settingsParts';
import { BetaIndicator } from '@/ui/controls/BetaIndicator';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { IndicatorText, SettingsRow, Title } from './rowParts';

const ids = testIDs.settings;

interface PreferenceRowProps {
  title: string;
  titleId: string;
  /** Right after the title. */
  indicator?: ReactNode;
  /**
   * Both shown and spoken, so it must already be translated.
   */
  value: string;
  valueId: string;
  onPress: () => void;
}

/** A row whose value is a button: it opens the sheet on which the value is changed. */
function PreferenceRow({ title, titleId, indicator, value, valueId, onPress }: PreferenceRowProps) {
  // Only the value can be pressed, not the title. The label joins the two, as in "Language,
  // English", because the button alone wouldn't say what the value belongs to.
  return (
    <SettingsRow>
      <SettingName {...unspokenTestProps(titleId)}>
        <Title>{title}</Title>
        {indicator}
      </SettingName>
      <ValueButton
        accessibilityLabel={`${title}, ${value}`}
        onPress={onPress}
        {...unspokenTestProps(valueId)}
      >
        <IndicatorText>{value}</IndicatorText>
      </ValueButton>
    </SettingsRow>
  );
}

/**
 * The `screenName` given to the sheet ends up as `screen_name` in its analytics events, which
 * tells this entrance from others.
 */
export function UnitsOfMeasurementSettingsItem() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { measurementsList } = useSettingsMeasurementsList();
  useUnitsAtEachVisit();
  return (
    <PreferenceRow
      title={t('profile.tiles.settings.units.units')}
      titleId={ids.settingsUOMText}
      value={measurementsList}
      valueId={ids.settingsUOMSelect}
      onPress={() => navigate(screens.Units, { screenName: 'account_settings' })}
    />
  );
}

/**
 * Doesn't check the market itself; `Settings` does that before rendering it.
 */
export function LanguageSettingsItem() {
  const { t, i18n } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  // Part of a translation key, not a text to show. A language other than `EN` takes the Spanish
  // key.
  const name = i18n.language === Language.EN ? 'english' : 'spanish';
  return (
    <PreferenceRow
      title={t('profile.tiles.settings.language.language')}
      titleId={ids.settingsLanguageText}
      indicator={<BetaIndicator />}
      value={t(`profile.tiles.settings.language.${name}`)}
      valueId={ids.settingsLanguageSelect}
      onPress={() => navigate(screens.SelectLanguage)}
    />
  );
}
