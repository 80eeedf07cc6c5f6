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

// The padding is on the content, not on the scroll view: there, Android would cut the same height off the end.
const Page = styled.ScrollView.attrs<{ $top: number }>(({ $top }) => ({
  ...keyboardInsetProps,
  contentContainerStyle: { paddingTop: $top },
}))`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Shows a step as a full screen above its sheet, for QA builds: their test automation can't operate the sheet. */
export function QAScreen({ title, onClose, top = 50, children }: QAScreenProps) {
  return (
    <Page $top={top} keyboardShouldPersistTaps="handled">
      <SheetHeader title={title} onClose={onClose} />
      <ScreenWrapper>{children}</ScreenWrapper>
    </Page>
  );
}
