/*
 * Keeps a journal of notes for each member, with routes to list, add, change and delete them. The
 * first use of a journal fills it with made-up notes, numbered from 1, and later ids follow on
 * from there. Dates are stored day first, as they are sent, and are turned round for checking and
 * sorting. `readNote` checks the body of both a new and a changed note.
 */
import { addDays, dayIn, isDay, turnDay } from './days';
import { type Member, madeUpDays } from './members';
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readNumbers,
  readText,
  signedInMember,
  withPathId,
} from './operations';
import { perMember, type State } from './state';

interface JournalNote {
  id: number;
  log_date: string;
  log_time: string;
  entry: string;
  habits: number[];
}

/**
 * Counted by string length: 1000 is accepted and 1001 refused.
 */
const LONGEST_NOTE = 1000;

/** Habits: 1 eating, 2 hydration, 3 motion, 4 sleep, 5 mind, 6 surroundings. */
const notes: { entry: string; habits: number[] }[] = [
  { entry: 'Slept well and woke up before the alarm.', habits: [4] },
  { entry: 'Birthday at work. Had a small slice of cake and enjoyed it.', habits: [1, 5] },
  { entry: 'Walked to the market instead of driving.', habits: [3] },
  { entry: 'Cleared the kitchen shelf of everything that tempts me.', habits: [6, 1] },
  { entry: 'Hard day. Called Carla, and it helped.', habits: [] },
  { entry: 'Two bottles of water before noon!', habits: [2] },
  { entry: 'Ten quiet minutes on the balcony before the children woke up.', habits: [5, 6] },
];

function startingNotes(state: State, member: Member): JournalNote[] {
  const today = dayIn(member.timeZone, state.now());
  // There is a note every other day, so 30 days give 15 notes.
  const count = Math.floor(madeUpDays(member, 30) / 2);
  return Array.from({ length: count }, (_, index) => {
    // With 15 notes, index 0 lies 29 days back and index 14 is yesterday. Ids thus rise with the
    // date.
    const daysAgo = (count - index) * 2 - 1;
    // The texts repeat once the list runs out. The `habits` array is shared with that list, so
    // replace it on a note and don't change it in place.
    const note = notes[index % notes.length] ?? { entry: '', habits: [] };
    return {
      id: index + 1,
      log_date: turnDay(addDays(today, -daysAgo)),
      log_time: `${String(8 + (index % 12)).padStart(2, '0')}:30:00`,
      entry: note.entry,
      habits: note.habits,
    };
  });
}

/**
 * A sort key: "12-03-2026" and "09:05:00" give "2026-03-12T09:05:00", which sorts by time as plain
 * text.
 */
const moment = ({ log_date, log_time }: JournalNote) => `${turnDay(log_date)}T${log_time}`;

function readNote(context: Operation): Omit<JournalNote, 'id'> {
  const body = bodyFields(context);
  const note = {
    log_date: readText(body, 'log_date'),
    log_time: readText(body, 'log_time'),
    entry: readText(body, 'entry'),
    habits: readNumbers(body, 'habits'),
  };
  if (!isDay(turnDay(note.log_date)) || !/^\d\d:\d\d:\d\d$/.test(note.log_time)) {
    throw new Refusal(400, 'A note needs a day like 12-03-2025 and a time like 09:05:00');
  }
  if (note.entry.length > LONGEST_NOTE) throw new Refusal(400, 'The note is too long');
  return note;
}

export function journalOperations(state: State) {
  const journalOf = perMember((member) => {
    const journal = startingNotes(state, member);
    // The holder object lets a deletion swap the array. `nextId` just goes up, so the id of a
    // deleted note isn't given out again.
    return { notes: journal, nextId: journal.length + 1 };
  });
  const findNote = (context: Operation) => {
    const journal = journalOf(signedInMember(context));
    return { journal, note: withPathId(context, 'note', journal.notes) };
  };

  return operations()
    .get('/journal', (context) => {
      const journal = journalOf(signedInMember(context));
      // `toSorted` copies, so the stored order stays as it was. Of two notes at the same moment,
      // the one with the higher id comes first.
      return context.json(
        journal.notes.toSorted((a, b) => moment(b).localeCompare(moment(a)) || b.id - a.id),
      );
    })
    .post('/journal', (context) => {
      const journal = journalOf(signedInMember(context));
      const note = { id: journal.nextId++, ...readNote(context) };
      journal.notes.push(note);
      return context.json(note, 201);
    })
    .patch('/journal/:note', (context) => {
      const { note } = findNote(context);
      // `readNote` finishes its checks before the note is touched. The four fields are replaced
      // together, and the id stays.
      Object.assign(note, readNote(context));
      return context.json(note);
    })
    .delete('/journal/:note', (context) => {
      const { journal, note } = findNote(context);
      journal.notes = journal.notes.filter((held) => held !== note);
      return context.body(null, 204);
    });
}
