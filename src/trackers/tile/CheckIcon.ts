import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';

/** A meal is logged, or the goal of a day is met. */
export const CheckIcon = styled(Icon).attrs(({ color }) => ({
  name: 'Check',
  color: color ?? colors.teal2,
  accessible: false,
}))``;
