import type { ReactNode } from 'react';
import { Container, ScrollView } from '@/ui/trackerForm/trackerDetailsParts';

interface TrackerPageProps {
  /** What doesn't scroll with the page: pop-ups, or the space for the status bar. */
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
