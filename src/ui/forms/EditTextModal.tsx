import { useEffect, useRef } from 'react';
import styled from 'styled-components/native';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { fontFace } from '@/ui/text/fontFace';
import { colors } from '@/ui/theme/colors';
import { fontSizes, lineHeights } from '@/ui/theme/typeScale';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { Characters, ModalView } from './editModalParts';
import { SheetTitleRow } from './SheetTitleRow';
import { roomFor } from './typedNumber';
import { useFocusOnOpening } from './useFocusOnOpening';

interface EditTextModalProps {
  visible: boolean;
  title: string;
  buttonName: string;
  value?: string | null;
  /** What the field holds in place of `value`: a text that was typed and hasn't been stored. */
  draft?: string;
  onSave: (text: string) => void;
  /** If undefined, any text that differs from `value` can be saved. */
  canSave?: boolean;
  /** The member leaves without saving. */
  onClose: () => void;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  maxLength?: number;
  /** Replaces the default text of the character counter under the field. */
  counterFor?: (length: number) => string;
  titleId?: string;
  inputId?: string;
  /** The field's `testID` in all builds, not only in those for UI automation. */
  inputTestID?: string;
  inputBoxId?: string;
  saveButtonId?: string;
  closeButtonId?: string;
  charactersCounterId?: string;
}

const TextSheet = styled(ModalView)`
  flex-shrink: 1;
  border-top-left-radius: ${({ theme }) => theme.spacer}px;
  border-top-right-radius: ${({ theme }) => theme.spacer}px;
`;

/** With a large system font, a long text is taller than the space above the keyboard: the field shrinks and scrolls. */
const FieldPlace = styled.View`
  flex-shrink: 1;
`;

const Field = styled.TextInput`
  ${() => fontFace('regular')}
  flex-shrink: 1;
  min-height: 104px;
  margin-top: 24px;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
  font-size: ${fontSizes.regular}px;
  line-height: ${lineHeights.regular}px;
  text-align-vertical: top;
  color: ${colors.blackLogo};
  outline-style: solid;
  outline-width: 0;
`;

const Counter = styled(Characters)`
  margin-bottom: 16px;
`;

/** The sheet in which the member writes a short text. Its field follows `draft`, else `value`. Its caller closes it. */
export function EditTextModal({
  visible,
  title,
  buttonName,
  value,
  draft,
  onSave,
  canSave,
  onClose,
  placeholder,
  onChangeText,
  maxLength = 128,
  counterFor,
  titleId,
  inputId,
  inputTestID,
  inputBoxId,
  saveButtonId,
  closeButtonId,
  charactersCounterId = '',
}: EditTextModalProps) {
  const { t } = i18nService.useTranslation();
  const field = useFocusOnOpening(visible);
  const stored = value ?? '';
  const opening = draft ?? stored;
  const [text, setText, newest] = useStateWithRef(opening);

  useEffect(() => setText(opening), [opening, setText]);

  const type = (typed: string) => {
    // Ignore the last word's autocorrection, which iOS still sends while the sheet closes: by then, the field holds the
    // text for the next opening.
    if (!visible) return;
    onChangeText?.(typed);
    setText(typed);
  };

  const savesOnBlur = useRef(false);
  const saveOnBlur = () => {
    if (savesOnBlur.current) onSave(newest.current);
    savesOnBlur.current = false;
  };

  // A busy phone can deliver two presses at once: save only once.
  const save = withSingleTap(() => {
    // iOS autocorrects the last word only when the field loses the focus: blur it first, then save.
    savesOnBlur.current = isIos() && field.current?.isFocused() === true;
    if (savesOnBlur.current) field.current?.blur();
    else onSave(newest.current);
  });

  const leave = () => {
    // A busy phone can also deliver a press on Save and one on Close at once: the text is then saved.
    if (savesOnBlur.current) {
      saveOnBlur();
      return;
    }
    setText(opening);
    onClose();
  };

  return (
    <SheetModal visible={visible} onBackdropPress={leave} onRequestClose={leave}>
      <TextSheet>
        <SheetTitleRow
          title={title}
          onClose={leave}
          action={buttonName}
          actionSize="small"
          onAction={save}
          disabled={!(canSave ?? text !== stored)}
          titleId={titleId}
          closeButtonId={closeButtonId}
          actionButtonId={saveButtonId}
        />
        <FieldPlace
          {...(inputBoxId && accessibilityProdOrQA({ testId: inputBoxId, accessible: false }))}
        >
          <Field
            ref={field}
            accessibilityLabel={title}
            multiline
            value={text}
            onChangeText={type}
            onBlur={saveOnBlur}
            maxLength={roomFor(text, maxLength)}
            placeholder={placeholder}
            placeholderTextColor={colors.blackLogo}
            testID={inputTestID}
            {...(inputId && accessibilityProdOrQA({ testId: inputId, accessible: false }))}
          />
        </FieldPlace>
        <Counter {...accessibilityProdOrQA({ testId: charactersCounterId })}>
          {counterFor?.(text.length) ??
            t('trackers.motion.charactersWithLimit', { length: text.length })}
        </Counter>
      </TextSheet>
    </SheetModal>
  );
}
