import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { isImperialMeasurement } from '@/app/member/units/measurements';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { GoalBanner } from '@/trackers/tile/GoalBanner';
import { MissingTile } from '@/trackers/tile/MissingTile';
import { TileCard, TileDescription, type TileProps } from '@/trackers/tile/tileParts';
import { useGoalBanner } from '@/trackers/tile/useGoalBanner';
import { getWaterTotalToCountFrom, getWaterTrackerHasFailed } from '@/trackers/water/selectors';
import { useWaterGoal, waterObject } from '@/trackers/water/waterObject';
import { EditModal } from '@/ui/forms/EditModal';
import { MedicalDisclaimer } from '@/ui/forms/MedicalDisclaimer';
import { WarningLine } from '@/ui/forms/WarningLine';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { PlainText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { AmountButtons } from './AmountButtons';
import { useDayTotal } from './useDayTotal';
import { WaterLevel } from './WaterLevel';
import { WaterNote } from './WaterNote';
import { WaterTileHeader } from './WaterTileHeader';

/** On Today, without disclaimer and alert. */
const TILE_HEIGHT = 240;
const DISCLAIMER_HEIGHT = 52;

const ids = testIDs.waterTracker;

/** Semibold, otherwise like the sentence around it, which doesn't grow with a large system font either. */
const Goal = styled(PlainText).attrs({ ignoreDefault: true, allowFontScaling: false })``;

const Panel = styled.View`
  margin-top: 12px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** Aligned with the disclaimer. */
const Alert = styled(WarningLine)`
  margin: ${({ theme }) => theme.spacer}px 0 0;
`;

const overThePanel = { bottom: 0, backgroundColor: colors.selago };

interface WaterTrackingTileProps extends TileProps {
  /** True on Today, false at the top of the tracker's own screen. */
  isMain: boolean;
}

/** Where the member logs what she drinks today. */
export function WaterTrackingTile({ isMain, isBeta, onPress }: WaterTrackingTileProps) {
  const { t } = i18nService.useTranslation();
  const units = useSelector(getUnitsOfMeasurement);
  const isImperial = isImperialMeasurement(units);
  const unit = waterObject()[units];
  const total = useSelector(unit.getTotalLogged);
  const totalToEdit = unit.getOnEditValue(useSelector(getWaterTotalToCountFrom));
  const { waterGoal, waterGoalWithFullName } = useWaterGoal();
  const hasFailed = useSelector(getWaterTrackerHasFailed);
  const { maySave, warning } = useUnitsGuard();
  const banner = useGoalBanner();
  const { add, replace, isDeleting, isOverMaximum } = useDayTotal(banner.play);
  // Keep `isEditing` when the sheet closes: its texts would otherwise change while it slides away.
  const [sheet, setSheet] = useState({ isOpen: false, isEditing: true });
  const { isEditing } = sheet;
  const closeSheet = () => setSheet({ isOpen: false, isEditing });

  // A total that was typed for the day before must not become the new day's.
  useResetAtMidnight(() => {
    if (isEditing) closeSheet();
  });

  const save = (amount: number) => {
    if (isEditing) replace(amount);
    else add(amount, 'custom');
    closeSheet();
  };

  if (isMain && waterGoal === 0) {
    // Leave room for the disclaimer in metric units: no default goal in millilitres is exactly the recommended one.
    const height = TILE_HEIGHT + (isImperial ? 0 : DISCLAIMER_HEIGHT);
    const title = t('trackers.hydration.hydration');
    return <MissingTile habit="water" title={title} height={height} hasFailed={hasFailed} />;
  }

  const TrackingContainer = isMain ? TileCard : View;
  const isUnusual = waterGoal > 0 && (total > waterGoal || waterGoal !== unit.recommendedGoal);
  const alert = isOverMaximum
    ? `${t('trackers.hydration.invalid')} ${unit.maximum} ${unit.waterUnit}`
    : !sheet.isOpen && warning;

  return (
    <TrackingContainer
      {...accessibilityProdOrQA({ testId: ids.tile.container, accessible: false })}
    >
      <WaterTileHeader isMain={isMain} isBeta={isBeta} onPress={onPress} />
      <TileDescription {...accessibilityProps(ids.tile.description)}>
        {t('trackers.hydration.drink')} <Goal>{waterGoalWithFullName}</Goal>{' '}
        {t('trackers.hydration.daily')}
      </TileDescription>
      <Panel>
        <WaterLevel
          total={total}
          goal={waterGoal}
          isImperial={isImperial}
          onEdit={() => setSheet({ isOpen: true, isEditing: true })}
        />
        <GoalBanner banner={banner} testId={ids.completeMessage} style={overThePanel}>
          {t('trackers.hydration.niceJob2')}
        </GoalBanner>
      </Panel>
      <AmountButtons
        presets={unit.items}
        waterUnit={unit.waterUnit}
        onPreset={(amount) => maySave() && add(amount, 'preset')}
        onOther={() => setSheet({ isOpen: true, isEditing: false })}
      />
      {/* Alert and disclaimer can appear on a press. Above the buttons, they would move these under the finger. */}
      {alert && <Alert textId={ids.editWater.errorMessage}>{alert}</Alert>}
      {isUnusual && <MedicalDisclaimer isImperial={isImperial} isHomePage={isMain} />}
      {!isMain && <WaterNote />}
      <EditModal
        visible={sheet.isOpen}
        title={isEditing ? unit.titleEdit : unit.titleAdd}
        buttonName={t(isEditing ? 'common.save' : 'trackers.hydration.add')}
        value={isEditing ? String(totalToEdit) : ''}
        minValue={unit.minValue}
        maxValue={unit.maximum}
        placeholder={unit.placeholder}
        inputText={unit.placeholder.trim()}
        showError
        maySave={() => (isEditing || !isDeleting) && maySave()}
        warning={warning}
        onSave={save}
        onClose={closeSheet}
        titleId={ids.editWater.title}
        inputId={ids.editWater.input}
        saveButtonId={ids.editWater.saveButton}
        closeButtonId={ids.editWater.closeButton}
      />
    </TrackingContainer>
  );
}
