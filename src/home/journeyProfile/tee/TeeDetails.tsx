/*
 * Collects sex, age, height and weight and works out the calories that the member spends at rest.
 * Each answer lives in local state, with the stored profile and weight data behind it. On every
 * render the answers are checked and the BMR is derived from them, so there is no separate submit
 * step. Only a BMR of at least 1 enables the button, which hands the value to the activity level
 * screen as a parameter.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ageOf } from '@/app/member/profile/ageOf';
import { getUserBirthDate, getUserSex } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { Sex } from '@/app/member/sexVocabulary';
import { getIsImperial, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { ActiveButton } from '@/home/journeyProfile/ActiveButton';
import { AgeRow } from '@/home/journeyProfile/healthDetails/AgeRow';
import { InfoIcon, PressableIcon } from '@/home/journeyProfile/journeyParts';
import { GET_WEIGHT_ENTRIES } from '@/trackers/weight/actions';
import { getStoredHeight } from '@/trackers/weight/height/height';
import { getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { WarningLine } from '@/ui/forms/WarningLine';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { calculateBMR } from './energy';
import { HeightQuestion, SexQuestion, WeightQuestion } from './questions';
import { TeeInfoModal } from './TeeInfoModal';
import { Gap, GrowingPage } from './teeParts';

/** The calculator's first step. It is prefilled with the member's stored data, and doesn't change them. */
export function TeeDetails() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // Height and weight are not converted here. isImperial goes to calculateBMR together with them,
  // so that it knows which units the numbers are in.
  const isImperial = useSelector(getIsImperial);
  const { getValue } = weightObject(useSelector(getUnitsOfMeasurement));
  const storedSex = useSelector(getUserSex);
  const storedBirthDate = useSelector(getUserBirthDate);
  const storedHeight = useSelector(getStoredHeight);
  // Zero stands for no weight: it leaves the form unanswered and makes the effect below request
  // the entries.
  const storedWeight = getValue(useSelector(getWeightEntriesSortedData)[0]?.weight) ?? 0;

  // A member who prefers not to say starts with the question open, because the calculation needs
  // an answer. Like the birth date, this is read at the first render only.
  const [sex, setSex] = useState(storedSex === Sex.preferNotToSay ? undefined : storedSex);
  const [birthDate, setBirthDate] = useState(storedBirthDate);
  // The stored values are defaults and not the initial state: they may still be loading.
  const [height = storedHeight, setHeight] = useState<number>();
  // The default applies only while the state is undefined. If the stored weight goes from 0 to 80
  // during loading, the form follows and shows 80; once the member has entered 75, it stays 75
  // whatever arrives later.
  const [weight = storedWeight, setWeight] = useState<number>();
  const [isInfoShown, setIsInfoShown] = useState(false);

  // Whoever comes from the meal tracker may not have opened a screen that loads the weights.
  useEffect(() => {
    // If the member has no entries, storedWeight stays 0 and the effect doesn't run again, so the
    // request isn't repeated in a loop.
    if (!storedWeight) dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
  }, [dispatch, storedWeight]);

  const showInfo = () => {
    setIsInfoShown(true);
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        screen_name: 'tee_calculator',
        cta_text: 'information',
        cta_type: 'button',
        target_location: 'tee_info_sheet',
      }),
    );
  };

  // The truthiness checks also narrow sex and birthDate, so that calculateBMR gets defined values.
  // The result may be undefined and not a boolean, hence the Boolean() around it in the markup.
  const isAnswered = sex && birthDate && height > 0 && weight > 0;
  // Zero for an unanswered form keeps the button disabled without a warning. The warning needs all
  // the answers: a full form with a BMR of 0.4 shows it, an empty one with 0 doesn't.
  const bmr = isAnswered
    ? calculateBMR({ sex, age: ageOf(birthDate), isImperial, height, weight })
    : 0;
  // Values that are each within their limits can together still give a BMR below 1.
  const isPossible = bmr >= 1;

  return (
    <SafeScreenContainer>
      <Header
        title={t('journey.tee.header')}
        indicator={
          <PressableIcon accessibilityLabel={t('journey.tee.whatIsTee')} onPress={showInfo}>
            <InfoIcon />
          </PressableIcon>
        }
      />
      <GrowingPage>
        <SexQuestion sex={sex} onChange={setSex} />
        <AgeRow
          birthDate={birthDate}
          onChange={setBirthDate}
          screenName="tee_calculator"
          dataType="age"
        />
        <HeightQuestion amount={height} onChange={setHeight} />
        <WeightQuestion amount={weight} onChange={setWeight} />
        {Boolean(isAnswered) && !isPossible && (
          <WarningLine>{t('journey.tee.checkDetails')}</WarningLine>
        )}
        <Gap />
        <ActiveButton
          title={t('journey.tee.nextStep')}
          disabled={!isPossible}
          onPress={() => navigate(screens.TeeActivityLevel, { bmr })}
        />
      </GrowingPage>
      <TeeInfoModal visible={isInfoShown} onClose={() => setIsInfoShown(false)} />
    </SafeScreenContainer>
  );
}
