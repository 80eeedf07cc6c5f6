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
 * The page of an entry form, which scrolls if the keyboard leaves too little room. If the form is already open, React
 * Navigation may only replace its parameters. The key then remounts it for another entry: what was typed for the first
 * one must not be saved for the other.
 */
export function NewEntryWrapper({ children }: { children: ReactNode }) {
  const params = useRoute().params as Params;
  return (
    <Page key={params?.entryDetails?.id}>
      <Content>{children}</Content>
    </Page>
  );
}
