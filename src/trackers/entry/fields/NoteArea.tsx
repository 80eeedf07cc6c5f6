import type { ComponentProps, ReactNode } from 'react';
import type { NoteFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { focusField } from '@/ui/forms/focusField';
import { roomFor } from '@/ui/forms/typedNumber';
import { SCREEN_OPENING_MS, useFocusOnOpening } from '@/ui/forms/useFocusOnOpening';
import { Characters, NoteFieldWrapper, NoteTextField } from './entryFieldParts';

interface NoteAreaProps extends NoteFieldProps {
  /** The accessibility label. A visible label is up to the caller. */
  label: string;
  /** Below the frame: how much has been written. */
  counter: string;
  maxLength?: number;
  inputProps?: ComponentProps<typeof NoteTextField>;
  counterProps?: ComponentProps<typeof Characters>;
  frame?: typeof NoteFieldWrapper;
  /** Inside the frame, above the text. */
  children?: ReactNode;
}

/** A frame in which the member writes a note. */
export function NoteArea({
  fieldValue,
  onChange,
  shouldAutoFocus = false,
  label,
  counter,
  maxLength = 128,
  inputProps,
  counterProps,
  frame: Frame = NoteFieldWrapper,
  children,
}: NoteAreaProps) {
  const input = useFocusOnOpening(shouldAutoFocus, SCREEN_OPENING_MS);
  return (
    <>
      <Frame onPress={() => focusField(input.current)}>
        {children}
        <NoteTextField
          ref={input}
          accessibilityLabel={label}
          value={fieldValue}
          onChangeText={onChange}
          maxLength={roomFor(fieldValue, maxLength)}
          {...inputProps}
        />
      </Frame>
      <Characters {...counterProps}>{counter}</Characters>
    </>
  );
}
