import type { ReactNode } from 'react';
import { Container, ScrollView } from '@/ui/trackerForm/trackerDetailsParts';

interface TrackerPageProps {
  /** Pop-ups, which don't scroll with the page. */
  overlays?: ReactNode;
  /** The room under the last block. */
  bottomSpace?: number;
  children: ReactNode;
}

/** The white page of a tracker's own screen. */
export function TrackerPage({ overlays, bottomSpace = 60, children }: TrackerPageProps) {
  return (
    <Container>
      {overlays}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottomSpace }}
      >
        {children}
      </ScrollView>
    </Container>
  );
}
