import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { AlertWrapper } from './dialogParts';
import { Input, InputText, InputView, ModalView } from './editModalParts';
import { focusField } from './focusField';
import { MedicalDisclaimer } from './MedicalDisclaimer';
import { SheetTitleRow } from './SheetTitleRow';
import { keyboardFor, readTypedNumber, roomFor, takesNumber, withLatinDigits } from './typedNumber';
import { useFocusOnOpening } from './useFocusOnOpening';
import { WarningLine } from './WarningLine';

const ONE_TO_FIVE_DIGITS = /^\d{1,5}$/;

interface EditModalProps {
  visible: boolean;
  title: string;
  buttonName: string;
  value?: string;
  onSave: (value: number) => void;
  /** Called before saving. If it returns false, the sheet stays as it is, and `warning` says why. */
  maySave?: () => boolean;
  warning?: string;
  /** `abandoned` is true after a tap outside the sheet. */
  onClose: (abandoned: boolean) => void;
  minValue?: number;
  maxValue?: number;
  placeholder?: string;
  /** The unit, shown after the number. */
  inputText?: string;
  /** In place of `inputText`, for a unit that has a plural. */
  unitFor?: (count: number) => string;
  /** Called with everything that is typed, also with text that the field refuses. */
  onChangeText?: (text: string) => void;
  /** What may be typed. The field may also be empty. */
  regexp?: RegExp;
  maxLenght?: number;
  showError?: boolean;
  showDisclaimer?: boolean;
  /** The recommended amount: while the field holds it, the disclaimer is hidden. */
  disclaimerValue?: string;
  /** The unit system in which the disclaimer speaks. */
  isImperial?: boolean;
  titleId?: string;
  inputId?: string;
  saveButtonId?: string;
  closeButtonId?: string;
}

function judge(text: string, minValue = -Infinity, maxValue = Infinity) {
  const value = Number.parseFloat(text);
  if (text === '' || value < minValue) return 'min';
  if (value > maxValue) return 'max';
  return Number.isNaN(value) ? 'notANumber' : 'accepted';
}

/** Takes up the same height as the unit beside it. */
const FieldPlace = styled.View`
  margin: -4px 0;
`;

/**
 * Invisible text that makes the field as wide as its content, so that number and unit are centred together. Never
 * empty, or the field would have no height.
 */
const FieldSize = styled(InputText)`
  margin: 0;
  min-width: 40px;
  padding: 0 4px;
  opacity: 0;
`;

const Field = styled(Input)`
  position: absolute;
  width: 100%;
  height: 100%;
  padding: 0;
`;

const BottomBand = styled.View`
  height: 50px;
`;

/** The sheet in which the member types one number. */
export function EditModal({
  visible,
  title,
  buttonName,
  value = '',
  onSave,
  maySave = () => true,
  warning,
  onClose,
  minValue,
  maxValue,
  placeholder,
  inputText,
  unitFor,
  onChangeText,
  regexp = ONE_TO_FIVE_DIGITS,
  maxLenght = 5,
  showError = false,
  showDisclaimer = false,
  disclaimerValue,
  isImperial = true,
  titleId,
  inputId,
  saveButtonId,
  closeButtonId,
}: EditModalProps) {
  const { t } = i18nService.useTranslation();
  const field = useFocusOnOpening(visible);
  /** Until the member types, the field follows `value`, which may come late or change under the open sheet. */
  const [typed, setTyped, newest] = useStateWithRef<string | undefined>(undefined);
  const text = typed ?? value;
  const verdict = typed === undefined ? 'unchecked' : judge(typed, minValue, maxValue);
  const forget = () => setTyped(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: clear the typed text also when the caller closes the sheet, and when the unit changes
  useEffect(forget, [visible, inputText]);

  // Closing the sheet clears the typed text. Keep the disclaimer as it was, or the sheet's height would change while it
  // slides away.
  const needsDisclaimer = showDisclaimer && text !== disclaimerValue;
  const [hasDisclaimer, setHasDisclaimer] = useState(needsDisclaimer);
  if (visible && hasDisclaimer !== needsDisclaimer) setHasDisclaimer(needsDisclaimer);

  const type = (entered: string) => {
    onChangeText?.(entered);
    const number = readTypedNumber(withLatinDigits(entered));
    if (takesNumber(regexp, text, number)) setTyped(number);
  };

  const save = () => {
    const number = newest.current ?? '';
    if (judge(number, minValue, maxValue) !== 'accepted' || !maySave()) return;
    onSave(Number.parseFloat(number));
    forget();
  };

  const close = (abandoned: boolean) => {
    forget();
    onClose(abandoned);
  };

  const unit = unitFor?.(Number.parseFloat(text)) ?? inputText;
  const limit =
    verdict === 'max'
      ? t('trackers.weight.settings.maximum', { value: maxValue?.toLocaleString('en-US') })
      : t('trackers.weight.settings.minimum', { value: minValue });
  const fault =
    (verdict === 'min' || verdict === 'max') &&
    [t('trackers.weight.settings.invalidEntry'), limit, inputText ?? placeholder].join(' ');

  return (
    <SheetModal
      visible={visible}
      onBackdropPress={() => close(true)}
      onRequestClose={() => close(false)}
    >
      <ModalView>
        <SheetTitleRow
          title={title}
          onClose={() => close(false)}
          action={buttonName}
          onAction={save}
          disabled={verdict !== 'accepted'}
          titleId={titleId}
          closeButtonId={closeButtonId}
          actionButtonId={saveButtonId}
        />
        <InputView
          onPress={() => focusField(field.current)}
          {...(inputId && accessibilityProdOrQA({ testId: inputId, accessible: false }))}
        >
          <FieldPlace>
            <FieldSize aria-hidden>{text || placeholder || '0'}</FieldSize>
            <Field
              ref={field}
              accessibilityLabel={title}
              value={text}
              onChangeText={type}
              onSubmitEditing={save}
              keyboardType={keyboardFor(regexp)}
              maxLength={roomFor(text, maxLenght)}
              placeholder={placeholder}
              placeholderTextColor={colors.blackLogo}
            />
          </FieldPlace>
          {text !== '' && unit ? <InputText>{unit}</InputText> : null}
        </InputView>
        {showError &&
          (fault ? (
            <WarningLine textId={testIDs.waterTracker.editWater.errorMessage}>{fault}</WarningLine>
          ) : (
            <AlertWrapper />
          ))}
        {warning && <WarningLine>{warning}</WarningLine>}
        {hasDisclaimer && <MedicalDisclaimer isImperial={isImperial} />}
        <BottomBand />
      </ModalView>
    </SheetModal>
  );
}
