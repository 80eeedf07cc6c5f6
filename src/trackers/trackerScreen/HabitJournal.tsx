import { useSelector } from 'react-redux';
import {
  getRemoteConfigShowJournaling,
  getRemoteConfigShowJournalingPhase2,
} from '@/app/member/remoteConfig/selectors';
import type { HabitsTagsEnum } from '@/trackers/journal/habits';
import { JournalBlock } from '@/trackers/journal/JournalBlock';
import { JournalBlockWrapper } from '@/ui/trackerForm/trackerDetailsParts';

interface HabitJournalProps {
  tag: HabitsTagsEnum;
  /** For analytics. */
  screenName: string;
}

/** Leads to the notes on one habit, if the remote config enables the journal and its habits. */
export function HabitJournal({ tag, screenName }: HabitJournalProps) {
  const showJournaling = useSelector(getRemoteConfigShowJournaling);
  const areHabitsShown = useSelector(getRemoteConfigShowJournalingPhase2);
  if (!showJournaling || !areHabitsShown) return null;
  return (
    <JournalBlockWrapper>
      <JournalBlock tags={[tag]} screenName={screenName} />
    </JournalBlockWrapper>
  );
}
