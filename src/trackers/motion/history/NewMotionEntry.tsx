/*
 * Wraps the shared form for a new entry and adds the member's goals to it. The ticks live in this
 * component, apart from the form's own values, and the two are joined when the form is submitted.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { NewEntryForm } from '@/trackers/entry/NewEntryForm';
import type { SaveOutcome } from '@/trackers/entry/saveEntry';
import type { NewMotionEntryPayload } from '@/trackers/motion/api';
import { getMotionTrackerProfileChallenges } from '@/trackers/motion/selectors';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { EntryGoals } from './EntryGoals';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Motion New Entry': Omit<NewEntryParams, 'handleNewEntry'> & {
      /**
       * Takes the entry without its source, so whoever supplies this handler has to add it.
       */
      handleNewEntry: (entry: Omit<NewMotionEntryPayload, 'source'>) => Promise<SaveOutcome>;
    };
  }
}

/** A day's steps, and which of the member's present goals were met on it. */
export function NewMotionEntry({ route: { params } }: ScreenProps<'Motion New Entry'>) {
  const goals = useSelector(getMotionTrackerProfileChallenges);
  // Copied from the profile once, on the first render, with each goal unticked even if the profile
  // has it as completed. Goals that change later don't alter an open form.
  const [challenges, setChallenges] = useState(() =>
    goals.map(({ id, challenge }) => ({ id, challenge, is_completed: false })),
  );

  // The checkboxes clear themselves at midnight, so clear the ticks that will be sent, too.
  useResetAtMidnight(() =>
    setChallenges((list) => list.map((goal) => ({ ...goal, is_completed: false }))),
  );

  const handleCheck = (completed: boolean, id: number) =>
    setChallenges((list) =>
      list.map((goal) => (goal.id === id ? { ...goal, is_completed: completed } : goal)),
    );

  // The handler must come after the spread, or the one from `params` would replace it and the
  // ticks would be lost.
  return (
    <NewEntryForm
      {...params}
      handleNewEntry={(values) => params.handleNewEntry({ ...values, challenges })}
    >
      <EntryGoals items={challenges} onCheck={handleCheck} />
    </NewEntryForm>
  );
}
