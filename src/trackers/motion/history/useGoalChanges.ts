import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Identifier } from '@/core/http/shapes';
import { type SaveOutcome, sendEntry } from '@/trackers/entry/saveEntry';
import { EDIT_MOTION_ENTRY_CHALLENGE } from '@/trackers/motion/actions';
import { getMotionEntryLogChallengesState } from '@/trackers/motion/selectors';
import { sortById } from '@/trackers/motion/sortById';
import type { ChangedGoals } from '@/trackers/motion/tile/MotionGoalItem';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** The goals of the open entry, whose ticks wait for Save. */
export function useGoalChanges(entryId: Identifier) {
  const dispatch = useDispatch();
  const items = useSelector(getMotionEntryLogChallengesState) ?? [];
  const [changedGoals, setChangedGoals] = useState<ChangedGoals>({});
  // A save that failed may have stored some ticks. Taking such a tick back is a change too.
  const [sentIds, setSentIds] = useState<number[]>([]);
  const unsaved = sortById(items).filter(({ id }) => id in changedGoals || sentIds.includes(id));

  // The checkboxes clear themselves at midnight, and a tick that is no longer visible must not be saved.
  useResetAtMidnight(() =>
    setChangedGoals((changes) =>
      Object.fromEntries(Object.entries(changes).filter(([, isTicked]) => !isTicked)),
    ),
  );

  const saveGoals = async (): Promise<SaveOutcome> => {
    setSentIds(unsaved.map(({ id }) => id));
    const outcomes = await Promise.all(
      unsaved.map(({ id, is_completed = false }) => {
        const change = { entryId, challengeId: id, status: changedGoals[id] ?? is_completed };
        return sendEntry(dispatch, EDIT_MOTION_ENTRY_CHALLENGE.TRIGGER(change));
      }),
    );
    const failed = outcomes.find(({ refusal }) => refusal);
    // Replace 'alreadyHave': the form would say that the date is taken, but a tick has no date.
    return failed ? { ...failed, refusal: 'serverError' } : {};
  };

  return {
    goals: { items, setChangedGoals },
    hasChanges: unsaved.length > 0,
    saveGoals,
  };
}
