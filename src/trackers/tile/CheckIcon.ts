import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';

/** Shows that a meal is logged, or that a day's goal is met. */
export const CheckIcon = styled(Icon).attrs(({ color }) => ({
  name: 'Check',
  color: color ?? colors.teal2,
  accessible: false,
}))``;
