import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { getToday } from '@/trackers/entry/days';
import { DailyNotesBlock } from '@/ui/forms/DailyNotesBlock';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';

interface DailyNoteProps {
  trackerType: TrackerWord;
  /** Properties of the "note_entry" event, which doesn't contain the note's text. */
  event: { habit: string; screen_name: string };
  notes?: string;
  /** What the member typed, where saving it has failed. */
  draft?: string;
  onSave: (text: string) => void;
}

/** Today's note, on a tracker's own screen. */
export function DailyNote({ event, onSave, ...block }: DailyNoteProps) {
  const report = (action: 'add' | 'edit' | 'abandon') => {
    tealium.trackEvent('note_entry', withMembership({ ...event, action, entry_date: getToday() }));
  };

  const save = (text: string) => {
    report(block.notes ? 'edit' : 'add');
    onSave(text);
  };

  return <DailyNotesBlock {...block} onSaveNote={save} onClose={() => report('abandon')} />;
}
