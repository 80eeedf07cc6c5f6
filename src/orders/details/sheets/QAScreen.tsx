import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { keyboardInsetProps } from '@/ui/forms/keyboardInsetProps';
import { SheetHeader } from './SheetHeader';
import { ScreenWrapper } from './stepParts';

interface QAScreenProps {
  title: string;
  onClose: () => void;
  /** The room above the header. */
  top?: number;
  children: ReactNode;
}

// Around the content, and not around the scroll view: there Android would cut as much off its end.
const Page = styled.ScrollView.attrs<{ $top: number }>(({ $top }) => ({
  ...keyboardInsetProps,
  contentContainerStyle: { paddingTop: $top },
}))`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** A step as a whole screen over its sheet, for builds whose automation can't work the sheet. */
export function QAScreen({ title, onClose, top = 50, children }: QAScreenProps) {
  return (
    <Page $top={top} keyboardShouldPersistTaps="handled">
      <SheetHeader title={title} onClose={onClose} />
      <ScreenWrapper>{children}</ScreenWrapper>
    </Page>
  );
}
