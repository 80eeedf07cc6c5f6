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
  /** Its name in spoken errors, where that isn't its title. */
  spokenName?: string;
  /** The field that the return key leads to. */
  next?: RefObject<FormFieldHandle | null>;
}

/** A text field that its form judges at each change. */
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
