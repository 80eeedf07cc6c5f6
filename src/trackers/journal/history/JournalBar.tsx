import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { BackButton } from '@/ui/headers/backHeader';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';

const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: ${statusBarHeight + 16 + 44}px;
  padding-top: ${statusBarHeight + 16}px;
  background-color: ${colors.white};
`;

const Title = styled(HeaderTitle)`
  flex: 1;
`;

interface JournalBarProps {
  title: string;
  titleProps?: object;
  onBack: () => void;
  children?: ReactNode;
}

/** The header of the screens for filters and order. */
export function JournalBar({ title, titleProps, onBack, children }: JournalBarProps) {
  return (
    <Bar>
      <BackButton onPress={onBack} />
      <Title title={title} size="large" {...titleProps} />
      {children}
    </Bar>
  );
}
