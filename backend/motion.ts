/*
 * Keeps a member's daily steps and daily goals, and answers the requests that read or change them.
 * `recordsOf` gives the records of one member, and the routes other than the one that creates a
 * profile reach them through `profileOf`, which refuses while there is none. Request bodies are
 * read and checked before the records change, so a refused request leaves them as they were. Goals
 * exist on the profile and again as copies in each log; a copy has its own ID and points back
 * through `originalId`.
 */
import { isDay, readLogDay, requestDay, turnDay } from './days';
import {
  addLog,
  copyGoal,
  type MotionLog,
  type MotionRecords,
  startingRecords,
} from './motionRecords';
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readItems,
  readNumber,
  readText,
  signedInMember,
  withPathId,
} from './operations';
import { byMonthEnd, listAnswer, readRange } from './ranges';
import { perMember, type State } from './state';

const LARGEST_STEP_GOAL = 99999;
const MOST_DAILY_GOALS = 3;
const LONGEST_DAILY_GOAL = 128;

function readStepGoal(context: Operation): number {
  const goal = readNumber(bodyFields(context), 'goal');
  // The lower limit also protects the records: a stored step goal of 0 means that there is no
  // profile.
  if (!Number.isInteger(goal) || goal < 1 || goal > LARGEST_STEP_GOAL) {
    throw new Refusal(400, `"goal" must be a whole number from 1 to ${LARGEST_STEP_GOAL}`);
  }
  return goal;
}

function readSteps(fields: Fields, name: string): number {
  // Rounds before the check, since samples can hold fractions: 6100.5 becomes 6101, and -0.4
  // passes as zero, while -1 is refused.
  const steps = Math.round(readNumber(fields, name));
  if (steps < 0) throw new Refusal(400, `"${name}" must not be below 0`);
  return steps;
}

function readChallenge(fields: Fields): string {
  const challenge = readText(fields, 'challenge');
  if (!challenge || challenge.length > LONGEST_DAILY_GOAL) {
    throw new Refusal(400, `A daily goal has 1 to ${LONGEST_DAILY_GOAL} characters`);
  }
  return challenge;
}

/** Steps, notes and source that a change omits stay as they are. A new log must have its steps. */
function readLog(body: Fields, { logs }: MotionRecords, held?: MotionLog) {
  const day = readLogDay(body);
  // Keeps to one log a day. `held` is the log under change, which may keep its own day; for a new
  // log it is undefined, so every log counts.
  if (logs.some((log) => log !== held && log.day === day)) {
    throw new Refusal(400, 'You already have an entry for this date.');
  }
  // Optional fields that the body lacks are left out altogether, not set to undefined: the callers
  // lay this result over a log with `Object.assign`, which would otherwise wipe its notes or
  // source.
  return {
    day,
    steps: held && !('total_logged' in body) ? held.steps : readSteps(body, 'total_logged'),
    ...('notes' in body && { notes: readText(body, 'notes') }),
    ...('source' in body && { source: readText(body, 'source') }),
  };
}

/** Returns the IDs of the profile's goals that the request for a new log marks as completed. */
function readTicks({ challenges = [] }: Fields): number[] {
  return readItems(challenges)
    .filter((goal) => goal.is_completed === true)
    .map((goal) => readNumber(goal, 'id'));
}

function readSample(sample: Fields) {
  // Cutting the text keeps the day as the phone wrote it. '2026-03-09T00:00:00.000+0800' is still
  // 8 March in UTC, so converting it would put the steps on the wrong day.
  const day = readText(sample, 'date').slice(0, 10);
  if (!isDay(day)) throw new Refusal(400, '"date" must begin like 2025-03-14');
  return { day, steps: readSteps(sample, 'value') };
}

const dayOf = (log: MotionLog) => log.day;
/**
 * Sorts a copy, so the stored logs keep their order. Comparing as text works because days are
 * stored year first.
 */
const newestFirst = (logs: MotionLog[]) => logs.toSorted((a, b) => b.day.localeCompare(a.day));

function pointAnswer({ id, day, steps, stepGoal }: MotionLog) {
  return { id, log_date: turnDay(day), total_logged: steps, goal: stepGoal };
}

function logAnswer(log: MotionLog) {
  // Reaching the goal exactly is enough: 6000 steps of 6000 are complete.
  return {
    ...pointAnswer(log),
    notes: log.notes,
    source: log.source,
    status: log.steps >= log.stepGoal ? 'complete' : 'incomplete',
    challenges: log.goals.map(({ id, challenge, isCompleted }) => ({
      id,
      challenge,
      is_completed: isCompleted,
    })),
  };
}

const writtenAnswer = (log: MotionLog) => ({ data: { daily_log: logAnswer(log) } });
const goalsAnswer = ({ goals }: MotionRecords) => ({ data: { challenges: goals } });

/** Returns one log a month. Its ID and goal are those of the month's first log in the list. */
function monthlyAverages(logs: MotionLog[]): MotionLog[] {
  return byMonthEnd(logs, dayOf).flatMap(({ monthEnd, logged }) => {
    // Divides by the days that have a log, not by the length of the month: 1000 and 2001 steps
    // give 1501.
    const steps = Math.round(logged.reduce((sum, log) => sum + log.steps, 0) / logged.length);
    // The spread makes a new log, so the stored one keeps its day and steps. An empty month yields
    // nothing, which also drops its 0 / 0 average.
    return logged.slice(0, 1).map((log) => ({ ...log, day: monthEnd, steps }));
  });
}

export function motionOperations(state: State) {
  const recordsOf = perMember((member) => startingRecords(state, member));

  /** Refuses if there is no profile. By this error message, the app knows that the tracker is switched off. */
  const profileOf = (context: Operation) => {
    const records = recordsOf(signedInMember(context));
    if (!records.stepGoal) throw new Refusal(404, 'Please activate Motion Profile');
    return records;
  };
  const findLog = (context: Operation) => withPathId(context, 'log', profileOf(context).logs);
  const findGoal = (context: Operation) => withPathId(context, 'goal', profileOf(context).goals);

  /** Changes to the profile's goals also apply to today's log, but not to earlier ones. */
  const todaysLog = (context: Operation) =>
    profileOf(context).logs.find(({ day }) => day === requestDay(context));

  return operations()
    .post('/motion-profile', (context) => {
      const records = recordsOf(signedInMember(context));
      if (records.stepGoal) throw new Refusal(400, 'The motion profile exists already');
      records.stepGoal = readStepGoal(context);
      return context.json({ data: { goal: records.stepGoal } }, 201);
    })
    .patch('/motion-profile', (context) => {
      const goal = readStepGoal(context);
      profileOf(context).stepGoal = goal;
      // A log takes its step goal when it is added, so today's must be changed here if it exists
      // already. Later logs take the new goal from the profile.
      const log = todaysLog(context);
      if (log) log.stepGoal = goal;
      return context.json({ data: { goal } });
    })
    .get('/motion-profile/dashboard', (context) => {
      const { stepGoal, goals } = profileOf(context);
      const log = todaysLog(context);
      const daily_log = log ? logAnswer(log) : { total_logged: 0 };
      return context.json({ data: { goal: stepGoal, daily_log, challenges: goals } });
    })

    .post('/motion-profile/challenge', (context) => {
      const records = profileOf(context);
      const texts = readItems(context.var.body).map(readChallenge);
      // The whole list is read and counted before any goal is stored, so it is added in full or
      // not at all. With two goals held, one more fits and two are refused.
      if (records.goals.length + texts.length > MOST_DAILY_GOALS) {
        throw new Refusal(400, `A profile has at most ${MOST_DAILY_GOALS} daily goals`);
      }
      for (const challenge of texts) {
        const goal = { id: records.nextId++, challenge };
        records.goals.push(goal);
        // The copy draws a further ID from the same counter, so it never shares one with the goal.
        todaysLog(context)?.goals.push(copyGoal(records, goal));
      }
      return context.json(goalsAnswer(records), 201);
    })
    .patch('/motion-profile/challenge/:goal', (context) => {
      const goal = findGoal(context);
      goal.challenge = readChallenge(bodyFields(context));
      // Only the text changes; the copy's tick stays, as when a completed "Walk after dinner"
      // becomes "Run".
      const copy = todaysLog(context)?.goals.find(({ originalId }) => originalId === goal.id);
      if (copy) copy.challenge = goal.challenge;
      return context.json(goalsAnswer(profileOf(context)));
    })
    .delete('/motion-profile/challenge/:goal', (context) => {
      const records = profileOf(context);
      const { id } = findGoal(context);
      records.goals = records.goals.filter((goal) => goal.id !== id);
      const log = todaysLog(context);
      if (log) log.goals = log.goals.filter(({ originalId }) => originalId !== id);
      return context.body(null, 204);
    })

    .get('/motion-log', (context) => {
      // Pages are cut from the sorted logs first, so only those on the page are turned into
      // answers.
      const { data, ...paging } = listAnswer(context, newestFirst(profileOf(context).logs), dayOf);
      return context.json({ data: data.map(logAnswer), ...paging });
    })
    .get('/motion-log/graph', (context) => {
      const { holds, isYear } = readRange(context);
      const logs = newestFirst(profileOf(context).logs).filter(({ day }) => holds(day));
      return context.json({ data: (isYear ? monthlyAverages(logs) : logs).map(pointAnswer) });
    })
    .get('/motion-log/:log', (context) => context.json({ data: logAnswer(findLog(context)) }))
    .post('/motion-log', (context) => {
      const records = profileOf(context);
      const fields = readLog(bodyFields(context), records);
      const ticks = readTicks(bodyFields(context));
      // Everything that can refuse the body has run by now; adding the log earlier would leave an
      // empty one behind. `addLog` supplies the step goal, the goal copies and empty notes, and
      // the fields read go on top.
      const log = Object.assign(addLog(records, fields.day), fields);
      // Ticks hold profile IDs, hence the match on `originalId`. IDs that fit no copy are ignored.
      for (const goal of log.goals) goal.isCompleted = ticks.includes(goal.originalId);
      return context.json(writtenAnswer(log), 201);
    })
    .patch('/motion-log/:log', (context) => {
      const log = findLog(context);
      // Passing `log` as the held one lets it keep its day. Its step goal and goal copies stay,
      // even if it moves to another day.
      Object.assign(log, readLog(bodyFields(context), profileOf(context), log));
      return context.json(writtenAnswer(log));
    })
    .delete('/motion-log/:log', (context) => {
      const records = profileOf(context);
      const log = findLog(context);
      records.logs = records.logs.filter((held) => held !== log);
      return context.body(null, 204);
    })
    .patch('/motion-log/:log/challenge/:goal', (context) => {
      const log = findLog(context);
      const goal = withPathId(context, 'goal', log.goals);
      goal.isCompleted = readBoolean(bodyFields(context), 'is_completed');
      return context.json(writtenAnswer(log));
    })
    .post('/motion-log/sync/apple', (context) => {
      const records = profileOf(context);
      const samples = readItems(context.var.body).map(readSample);
      // A sample of 0 neither adds a log nor clears one.
      for (const { day, steps } of samples.filter((sample) => sample.steps > 0)) {
        // Looks for the day's log anew for each sample, so a repeated day finds the log just
        // added, and its last sample wins.
        const log = records.logs.find((held) => held.day === day) ?? addLog(records, day);
        // A day that the member has filled in by hand keeps its steps.
        if (log.source !== 'manual') Object.assign(log, { steps, source: 'apple_health' });
      }
      // Counts all samples sent, including those that changed nothing.
      return context.json({ data: { received: samples.length } });
    });
}
