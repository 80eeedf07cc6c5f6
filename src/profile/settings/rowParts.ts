import styled from 'styled-components/native';
import { TextH4 } from '@/ui/text/textVariants';
import { paddings } from '@/ui/theme/spacing';

/** A row of the settings: its name at the left, its value or its chevron at the right. */
export const SettingsRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 52px;
  padding: 4px ${paddings.screen}px;
`;

/** Wraps, so that a long title doesn't push the value off the screen. */
export const Title = styled(TextH4).attrs({ weight: 'regular', letterSpacing: 0 })`
  flex-shrink: 1;
  padding: 4px 0;
`;

export const IndicatorText = styled(Title).attrs({ color: 'blueDenim' })``;
