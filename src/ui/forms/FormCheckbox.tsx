import { type Ref, useImperativeHandle } from 'react';
import type { PressableProps } from 'react-native';
import styled from 'styled-components/native';
import { CheckboxHolder, CheckIcon } from '@/ui/controls/checkboxParts';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { SmallBodyText } from '@/ui/text/textVariants';
import { styledTheme } from '@/ui/theme/styledTheme';
import { HitSlop } from '@/ui/touch/HitSlop';

/** How a form drives a checkbox. */
export interface FormCheckboxHandle {
  value: boolean;
  setValue: (isChecked: boolean) => void;
}

interface FormCheckboxProps extends Omit<PressableProps, 'children' | 'onPress' | 'onFocus'> {
  ref?: Ref<FormCheckboxHandle>;
  title?: string;
  /** Called on each press, before the value changes. */
  onFocus?: () => void;
  disabled?: boolean;
}

const FormCheckboxWrapper = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: 100%;
`;

const Box = styled(CheckboxHolder)<{ $disabled: boolean }>`
  ${({ theme, $disabled }) => $disabled && `border-color: ${theme.colors.disabledOpal};`}
`;

const TitleText = styled(SmallBodyText).attrs({ weight: 'regular' })<{ $disabled: boolean }>`
  flex-shrink: 1;
  margin-left: ${({ theme }) => theme.spacer}px;
  ${({ theme, $disabled }) => $disabled && `color: ${theme.colors.disabledOpal};`}
`;

/** Begins unchecked. A press on its title counts too. */
export function FormCheckbox({
  ref,
  title,
  onFocus,
  disabled = false,
  ...rest
}: FormCheckboxProps) {
  const [isChecked, setIsChecked, newest] = useStateWithRef(false);

  useImperativeHandle(ref, () => ({
    get value() {
      return newest.current;
    },
    setValue: setIsChecked,
  }));

  const toggle = () => {
    onFocus?.();
    setIsChecked(!isChecked);
  };

  const fill = styledTheme.colors[disabled ? 'disabledOpal' : 'primaryDark'];

  return (
    <FormCheckboxWrapper
      role="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={title}
      {...rest}
      disabled={disabled}
      onPress={toggle}
    >
      <HitSlop by={12} />
      <Box $fill={isChecked ? fill : undefined} $disabled={disabled}>
        {isChecked && <CheckIcon />}
      </Box>
      {title ? <TitleText $disabled={disabled}>{title}</TitleText> : null}
    </FormCheckboxWrapper>
  );
}
