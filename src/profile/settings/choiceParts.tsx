/*
 * Holds the parts that rows of choice sheets share: the pressable container, the title and the
 * check. The rows add the radio role and the checked state themselves.
 */
import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';

/** One row of a sheet on which the member chooses one of several. */
export const Container = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  min-height: 56px;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.lightGray2};
`;

export const Title = styled(TextH4).attrs({
  color: 'blueDenim',
  weight: 'regular',
  letterSpacing: 0,
})``;

/**
 * Purely visual: the row's `aria-checked` tells a screen reader what is selected.
 */
export function CheckIcon() {
  return (
    <Icon
      name="Check"
      size={20}
      color={colors.blackLogo}
      {...unspokenTestProps(testIDs.settings.checkbox)}
    />
  );
}
