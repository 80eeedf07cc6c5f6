/*
 * Shows the member's daily water goal as a row that opens a modal to change it. The goal, its
 * limits and its unit are read again at each render, so they follow the member's units setting. A
 * save goes out as an action, and the saga listening for it sends the request. Only whether the
 * modal is open is kept here.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { getIsImperial, getUnitsOfMeasurement, getVolumeUnit } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { SettingNote } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { EDIT_WATER_PROFILE } from '@/trackers/water/actions';
import { useWaterGoal, waterObject } from '@/trackers/water/waterObject';
import { EditModal } from '@/ui/forms/EditModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';

const ids = testIDs.waterGoal.settings;

export function WaterGoal() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isImperial = useSelector(getIsImperial);
  const units = useSelector(getUnitsOfMeasurement);
  const unit = useSelector(getVolumeUnit);
  // Limits, placeholder and rounding come from one entry, so they all belong to the same unit.
  const { recommendedGoal, minGoalValue, maximum, placeholder, getOnEditValue } =
    waterObject()[units];
  const { waterGoal, waterGoalWithFullName } = useWaterGoal();
  // These only take effect through the modal: handleSave doesn't check the units itself.
  const { maySave, warning } = useUnitsGuard();
  const [isOpen, setIsOpen] = useState(false);

  // The event gets the goal unrounded: 1892.7, though the field opened with 1892.
  const handleSave = (goal: number) => {
    tealium.trackEvent(
      'habit_goal',
      withMembership({
        habit: 'water',
        original_value: waterGoal,
        set_value: goal,
        unit,
      }),
    );
    // The number means nothing without its unit, so isImperial goes with it. The modal closes
    // without waiting for the response; if the request fails, the saga reloads the dashboard.
    dispatch(EDIT_WATER_PROFILE.TRIGGER({ goal, isImperial }));
    setIsOpen(false);
  };

  return (
    <>
      <ValueRow
        label={t('trackers.hydration.waterGoal')}
        labelId={ids.title}
        value={waterGoalWithFullName}
        onPress={() => setIsOpen(true)}
        testID={ids.goalLink}
      />
      <SettingNote {...accessibilityProps(ids.description)}>
        {t('trackers.hydration.recommendChecking')}
      </SettingNote>
      <EditModal
        visible={isOpen}
        title={t('trackers.hydration.editGoal')}
        buttonName={t('common.save')}
        value={String(getOnEditValue(waterGoal))}
        placeholder={placeholder}
        inputText={placeholder.trim()}
        minValue={minGoalValue}
        maxValue={maximum}
        showError
        showDisclaimer
        disclaimerValue={String(recommendedGoal)}
        isImperial={isImperial}
        maySave={maySave}
        warning={warning}
        onSave={handleSave}
        onClose={() => setIsOpen(false)}
        titleId={ids.editWaterGoalPopup.title}
        inputId={ids.editWaterGoalPopup.input}
        saveButtonId={ids.editWaterGoalPopup.saveButton}
        closeButtonId={ids.editWaterGoalPopup.closeButton}
      />
    </>
  );
}
