/*
 * Puts a heading and, if there is one, a description above a group of settings rows.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { TextH3, TextH4 } from '@/ui/text/textVariants';

const Title = styled(TextH3).attrs({ role: 'heading', color: 'blackMineShaft' })`
  margin: 16px 16px 0;
`;

const Description = styled(TextH4).attrs({ weight: 'regular' })`
  margin: 8px 16px 5px;
`;

interface GroupHolderProps {
  title: string;
  /**
   * Undefined and an empty string both leave the description out, along with its margins.
   */
  description?: string;
  /**
   * Rows bring their own side padding; the group adds none.
   */
  children: ReactNode;
}

export function GroupHolder({ title, description, children }: GroupHolderProps) {
  return (
    <View>
      <Title>{title}</Title>
      {description ? <Description>{description}</Description> : null}
      {children}
    </View>
  );
}
