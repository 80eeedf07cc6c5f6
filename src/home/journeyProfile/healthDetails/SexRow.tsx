/*
 * Shows the member's sex, lets it be changed on a sheet and reports the outcome when the sheet
 * closes. Presses go to the store through `save`, and the new value comes back through the
 * selector; `close` then compares it with the value noted by `open`.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EDIT_GENDER } from '@/app/member/accountDetails/actions';
import { getUserSex } from '@/app/member/profile/selectors';
import { getSexTealiumType, getSexType, type Sex } from '@/app/member/sexVocabulary';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { DetailRow } from './DetailRow';
import { SexPicker } from './SexPicker';
import { sexName } from './sexName';

export function SexRow() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const sex = useSelector(getUserSex);
  const [sexAtOpening, setSexAtOpening] = useState(sex);
  const [isPickerShown, setIsPickerShown] = useState(false);

  const open = () => {
    // Noted afresh at each opening, so that a second visit isn't compared with the value from
    // before the first.
    setSexAtOpening(sex);
    setIsPickerShown(true);
  };

  const save = (picked: Sex) => {
    const gender = getSexType(picked);
    if (gender) dispatch(EDIT_GENDER.TRIGGER({ gender }));
  };

  const close = () => {
    // Compares stored values, not presses: undefined to male reports add, male to female edit, and
    // male to female and back to male dismiss, with a set_value of 'null'.
    const isChanged = sex !== sexAtOpening;
    const change = sexAtOpening === undefined ? 'add' : 'edit';
    tealium.trackEvent('user_data', {
      screen_name: 'journey_profile',
      data_type: 'sex',
      action: isChanged ? change : 'dismiss',
      original_value: getSexTealiumType(sexAtOpening) ?? 'null',
      set_value: isChanged ? getSexTealiumType(sex) : 'null',
    });
    setIsPickerShown(false);
  };

  return (
    <>
      <DetailRow
        label={t('journey.healthDetails.sex')}
        value={sex === undefined ? null : sexName(sex)}
        onPress={open}
      />
      <SexPicker sex={sex} isVisible={isPickerShown} onSave={save} onClose={close} />
    </>
  );
}
