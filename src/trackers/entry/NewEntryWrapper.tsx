import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

const Page = styled.ScrollView.attrs({
  automaticallyAdjustKeyboardInsets: true,
  keyboardShouldPersistTaps: 'handled',
})`
  flex: 1;
  background-color: ${colors.white};
`;

const Content = styled.View`
  padding-bottom: 32px;
`;

/** The page of an entry form. It scrolls where the keyboard leaves too little room. */
export function NewEntryWrapper({ children }: { children: ReactNode }) {
  return (
    <Page>
      <Content>{children}</Content>
    </Page>
  );
}
