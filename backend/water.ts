import { readLogDay, requestDay, turnDay } from './days';
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readNumber,
  readText,
  signedInMember,
  withPathId,
} from './operations';
import { perMember, type State } from './state';
import { defaultGoal, startingRecords, type Volume, volume, type WaterLog } from './waterRecords';

const LARGEST = { imperial: 999, metric: 29544 };
const NOTHING = volume(0, true);

function readVolume(fields: Fields, name: string, isImperial: boolean): Volume {
  const amount = readNumber(fields, name);
  const largest = isImperial ? LARGEST.imperial : LARGEST.metric;
  if (amount < 0 || amount > largest) {
    throw new Refusal(400, `"${name}" must be from 0 to ${largest}`);
  }
  return volume(amount, isImperial);
}

/** Returns undefined if the goal is missing or 0. */
function readGoal(fields: Fields): Volume | undefined {
  if (!fields.goal) return undefined;
  return readVolume(fields, 'goal', readBoolean(fields, 'is_imperial'));
}

const goalAnswer = (goal: Volume) => ({ goal_imperial: goal.imperial, goal_metric: goal.metric });

const totalAnswer = (total: Volume) => ({
  total_logged_imperial: total.imperial,
  total_logged_metric: total.metric,
});

function entryAnswer({ id, day, total, notes, goal }: WaterLog) {
  const status = total.metric >= goal.metric ? 'complete' : 'incomplete';
  return { id, log_date: turnDay(day), ...totalAnswer(total), notes, status };
}

export function waterOperations(state: State) {
  const recordsOf = perMember((member) => startingRecords(state, member));

  /** Refuses if there is no profile. By this error message, the app knows that the tracker is switched off. */
  const profileOf = (context: Operation) => {
    const records = recordsOf(signedInMember(context));
    if (!records.goal) throw new Refusal(404, 'Please activate Water Profile');
    return { records, goal: records.goal };
  };

  const findLog = (context: Operation) => {
    const { records } = profileOf(context);
    return { records, log: withPathId(context, 'log', records.logs) };
  };

  const todaysLog = (context: Operation) =>
    profileOf(context).records.logs.find(({ day }) => day === requestDay(context));

  const dashboard = (context: Operation) => {
    const log = todaysLog(context);
    const daily_log = { id: log?.id, ...totalAnswer(log?.total ?? NOTHING), notes: log?.notes };
    return { ...goalAnswer(profileOf(context).goal), daily_log };
  };

  /** Returns the log with the request's changes. The amount comes without a unit: it is in the member's. */
  const changed = (context: Operation, log: WaterLog): WaterLog => {
    const body = bodyFields(context);
    const isImperial = signedInMember(context).trackerUser.is_imperial;
    const total = 'total_logged' in body ? readVolume(body, 'total_logged', isImperial) : log.total;
    const unit = isImperial ? 'imperial' : 'metric';
    const day = 'log_date' in body ? readLogDay(body) : log.day;
    if (profileOf(context).records.logs.some((held) => held.day === day && held.id !== log.id)) {
      throw new Refusal(400, 'You already have an entry for this date.');
    }
    return {
      ...log,
      day,
      // Keep a total that is sent back unchanged, as with a new note. Converting it again would add a rounding error.
      total: total[unit] === log.total[unit] ? log.total : total,
      notes: 'notes' in body ? readText(body, 'notes') : log.notes,
    };
  };

  /** With `log_date`, as from the history, the response is the entry. Without it, it is today's dashboard. */
  const written = (context: Operation, log: WaterLog) => ({
    data: 'log_date' in bodyFields(context) ? entryAnswer(log) : dashboard(context),
  });

  return operations()
    .post('/water-profile', (context) => {
      const member = signedInMember(context);
      const records = recordsOf(member);
      if (records.goal) throw new Refusal(400, 'The water profile exists already');
      records.goal = readGoal(bodyFields(context)) ?? defaultGoal(member);
      return context.json({ data: goalAnswer(records.goal) }, 201);
    })
    .patch('/water-profile', (context) => {
      const { records } = profileOf(context);
      const goal = readGoal(bodyFields(context));
      if (!goal) throw new Refusal(400, 'A goal must be more than 0');
      records.goal = goal;
      const log = todaysLog(context);
      if (log) log.goal = goal;
      return context.json({ data: goalAnswer(goal) });
    })
    .get('/water-profile/dashboard', (context) => context.json({ data: dashboard(context) }))
    .get('/water-log', (context) => {
      const logs = profileOf(context).records.logs.toSorted((a, b) => b.day.localeCompare(a.day));
      return context.json({ data: logs.map(entryAnswer) });
    })
    .post('/water-log', (context) => {
      const { records, goal } = profileOf(context);
      const day = requestDay(context);
      const log = changed(context, { id: records.nextId++, day, total: NOTHING, notes: '', goal });
      records.logs.push(log);
      return context.json(written(context, log), 201);
    })
    .patch('/water-log/:log', (context) => {
      const { log } = findLog(context);
      Object.assign(log, changed(context, log));
      return context.json(written(context, log));
    })
    .delete('/water-log/:log', (context) => {
      const { records, log } = findLog(context);
      records.logs = records.logs.filter((held) => held !== log);
      return context.body(null, 204);
    });
}
