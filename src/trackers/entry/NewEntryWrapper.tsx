import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Identifier } from '@/core/http/shapes';
import { keyboardInsetProps } from '@/ui/forms/keyboardInsetProps';
import { colors } from '@/ui/theme/colors';

const Page = styled.ScrollView.attrs({
  ...keyboardInsetProps,
  keyboardShouldPersistTaps: 'handled',
})`
  flex: 1;
  background-color: ${colors.white};
`;

const Content = styled.View`
  padding-bottom: 32px;
`;

type Params = { entryDetails?: { id: Identifier } } | undefined;

/**
 * The page of an entry form, which scrolls if the keyboard leaves too little room. A deep link may open a tracker over
 * the form, and lead back to it with another entry. The key then remounts the form: what was typed for the first entry
 * must not be saved for the other.
 */
export function NewEntryWrapper({ children }: { children: ReactNode }) {
  const params = useRoute().params as Params;
  return (
    <Page key={params?.entryDetails?.id}>
      <Content>{children}</Content>
    </Page>
  );
}
