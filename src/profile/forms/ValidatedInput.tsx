import type { RefObject } from 'react';
import {
  type FormFieldHandle,
  FormTextInput,
  type FormTextInputProps,
} from '@/ui/forms/FormTextInput';
import type { FormHelpers } from '@/ui/forms/useFormHelpers';

interface ValidatedInputProps extends FormTextInputProps {
  form: FormHelpers;
  ref: RefObject<FormFieldHandle | null>;
  /** The field's name in the errors that a screen reader announces. Defaults to the title. */
  spokenName?: string;
  /** The field that the return key leads to. */
  next?: RefObject<FormFieldHandle | null>;
}

/** A text field that its form validates at each change. */
export function ValidatedInput({ form, ref, spokenName, next, ...rest }: ValidatedInputProps) {
  return (
    <FormTextInput
      ref={ref}
      isRequired
      autoCorrect={false}
      onFocus={() => form.onFocus(ref)}
      onChangeText={(text) => form.validateSingle(ref, text, spokenName ?? rest.title)}
      {...(next && {
        returnKeyType: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => next.current?.focus(),
      })}
      {...rest}
    />
  );
}
