import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { Measurements } from '@/app/member/units/measurements';
import { getAreUnitsChanging, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { BottomSheetContainer, type BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { backdropColor } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { CloseButton, CloseIcon, GroupContainer, HeaderWrapper, TitleText } from './sheetParts';
import { UnitRadioButton } from './UnitRadioButton';

export interface UnitsRouteParams {
  /** The screen that opened the sheet, as analytics events name it. */
  screenName?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    Units: UnitsRouteParams | undefined;
  }
}

/** The sheet on which the member chooses the unit system. */
export function UnitsSettings({ route }: ScreenProps<'Units'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const sheet = useRef<BottomSheetHandle>(null);

  const units = useSelector(getUnitsOfMeasurement);
  const [unitsAtOpening] = useState(units);
  const [chosen, setChosen] = useState<Measurements>();
  const isSaving = useSelector(getAreUnitsChanging);
  const selected = isSaving && chosen ? chosen : units;
  useUnitsAtEachVisit();

  const report = (action: 'edit' | 'dismiss' | 'abandon', newUnits: Measurements | null) =>
    tealium.trackEvent(
      'user_preference',
      withMembership({
        action,
        preference_type: 'unit_of_measurement',
        screen_name: route.params?.screenName,
        original_value: unitsAtOpening,
        set_value: newUnits,
      }),
    );

  const reportLeaving = (action: 'dismiss' | 'abandon') => {
    if (!chosen) report(action, null);
  };

  const select = (system: Measurements) => {
    report('edit', system);
    setChosen(system);
    dispatch(EDIT_UNITS_SETTINGS.TRIGGER(system === Measurements.IMPERIAL));
  };

  return (
    <BottomSheetContainer
      ref={sheet}
      withoutSpacer
      backgroundColor={backdropColor}
      borderRadius={Radius.xl}
      onClose={() => reportLeaving('dismiss')}
      onCloseClickingOutside={() => {
        reportLeaving('abandon');
        return true;
      }}
    >
      <GroupContainer>
        <HeaderWrapper>
          <CloseButton
            accessibilityLabel={t('common.close')}
            {...unspokenTestProps(testIDs.settings.closeButton)}
            onPress={withSingleTap(() => sheet.current?.dismiss(), 1000)}
          >
            <CloseIcon />
          </CloseButton>
          <TitleText {...unspokenTestProps(testIDs.screenTitle)}>
            {t('profile.tiles.settings.units.units')}
          </TitleText>
        </HeaderWrapper>
        <View role="radiogroup">
          <UnitRadioButton
            units={t('profile.tiles.settings.units.imperialList')}
            systemName={t('profile.tiles.settings.units.imperial')}
            isSelected={selected === Measurements.IMPERIAL}
            isSaving={isSaving}
            selectSystem={() => select(Measurements.IMPERIAL)}
          />
          <UnitRadioButton
            units={t('profile.tiles.settings.units.metricList')}
            systemName={t('profile.tiles.settings.units.metric')}
            isSelected={selected === Measurements.METRIC}
            isSaving={isSaving}
            selectSystem={() => select(Measurements.METRIC)}
          />
        </View>
      </GroupContainer>
    </BottomSheetContainer>
  );
}
