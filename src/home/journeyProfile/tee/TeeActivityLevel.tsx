/*
 * Lets the member choose an activity level and turns the resting calories from the previous step
 * into the daily total. The levels come from the store and are requested if absent, while the
 * multipliers come from the local table in activityLevels. The chosen id yields the multiplier,
 * which both enables the button and feeds calculateTEE. The result then goes two ways: to the
 * store with the level's id, and to the result screen as a route parameter.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { EDIT_ACTIVITY, GET_ACTIVITY } from '@/app/member/journeyProfile/actions';
import {
  getActivityLevels,
  getEnergyChoice,
  getHaveActivityLevelsFailed,
} from '@/app/member/journeyProfile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { ActiveButton } from '@/home/journeyProfile/ActiveButton';
import { GrayText } from '@/home/journeyProfile/healthDetails/DetailRow';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { ActivityLevel } from './ActivityLevel';
import { getActivityMultiplier, getActivityTealiumType } from './activityLevels';
import { calculateTEE } from './energy';

/**
 * Merges this screen's parameters into the shared interface, which is what gives route.params.bmr
 * its type below.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    /** `bmr`: the calories that the member spends in a day at rest. */
    'TEE Activity Level': { bmr: number };
  }
}

const Content = styled.View`
  row-gap: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
`;

const Levels = styled.View`
  row-gap: ${({ theme }) => theme.spacer / 2}px;
`;

/** The calculator's second step, which stores the result. */
export function TeeActivityLevel({ route }: ScreenProps<'TEE Activity Level'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // The render leaves out levels whose id has no multiplier in the local table, because no total
  // could be calculated for them. A new level from the back end therefore stays hidden until the
  // table has it.
  const levels = useSelector(getActivityLevels);
  // Matters only while there are no levels. Before the request has failed or succeeded, the screen
  // shows just its header.
  const hasFailed = useSelector(getHaveActivityLevelsFailed);
  const stored = useSelector(getEnergyChoice);
  // State without a setter keeps the id from the first render. Later changes in the store,
  // including the one that calculate causes, don't move it.
  const [storedId] = useState(stored?.activity_level_id);
  const [selectedId, setSelectedId] = useState(storedId);
  // Undefined when nothing is selected or the id is unknown, which disables the button. Id 3, for
  // example, gives 1.55.
  const multiplier = getActivityMultiplier(selectedId);

  // An absent list and an empty one count the same. As a boolean dependency it also prevents a
  // loop: after a failed request it is still false, so the effect doesn't run again and only the
  // retry does.
  const hasLevels = Boolean(levels?.length);
  useEffect(() => {
    if (!hasLevels) dispatch(GET_ACTIVITY.TRIGGER());
  }, [dispatch, hasLevels]);

  const calculate = () => {
    // The button is already disabled in these cases; the check also narrows both values to numbers
    // for the calls below.
    if (!selectedId || !multiplier) return;
    // Undefined for a member without a stored level, and also for a stored id that the table
    // doesn't have. Both are tracked as 'add' with null as the original value.
    const storedName = getActivityTealiumType(storedId);
    tealium.trackEvent('user_data', {
      screen_name: 'tee_calculator',
      data_type: 'activity_level',
      action: storedName ? 'edit' : 'add',
      original_value: storedName ?? null,
      set_value: getActivityTealiumType(selectedId),
    });
    // The multiplier is the one of the selected level, so level 2 passes 1.375 along with the BMR.
    const tee = calculateTEE(route.params.bmr, multiplier);
    tealium.trackEvent('user_data', {
      screen_name: 'tee_calculator',
      data_type: 'tee_results',
      action: stored?.tee === undefined ? 'add' : 'edit',
      original_value: stored?.tee ?? 'null',
      set_value: tee,
    });
    // Comes after the tracking, which reports the earlier stored total as the original value. The
    // result screen gets tee directly, so it doesn't have to wait for the store.
    dispatch(EDIT_ACTIVITY.TRIGGER({ activity_level_id: selectedId, tee }));
    navigate(screens.TeeResult, { tee });
  };

  const label = t('journey.tee.yourActivityLevel');
  return (
    <SafeScreenContainer>
      <ScrollView>
        <Header title={t('journey.tee.header')} />
        {!hasLevels && hasFailed && <NotLoaded onRetry={() => dispatch(GET_ACTIVITY.TRIGGER())} />}
        {hasLevels && (
          <Content>
            <GrayText>{label}</GrayText>
            <Levels role="radiogroup" aria-label={label}>
              {levels
                ?.filter(({ id }) => getActivityMultiplier(id))
                .map(({ id, name, description }) => (
                  <ActivityLevel
                    key={id}
                    title={name}
                    description={description}
                    isSelected={id === selectedId}
                    onPress={() => setSelectedId(id)}
                  />
                ))}
            </Levels>
            <ActiveButton
              title={t('journey.tee.calculate')}
              disabled={!multiplier}
              onPress={withSingleTap(calculate)}
            />
          </Content>
        )}
      </ScrollView>
    </SafeScreenContainer>
  );
}
