/*
 * Measures what it costs to key and plan over a long log of sets, once with the log unread and
 * twice after one more set. Each entry has the parsing of that log from JSON as its yardstick. The
 * runs share `count`, which makes the input of each differ from the one before.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { plannerInputForState } from './planner-input';
import { previewKey } from './preview-key';

const SETS = 25_000;
const SETS_A_SESSION = 25;
const FIRST_MS = Date.UTC(2021, 0, 1, 17);
const EXERCISES = ['barbell_bench', 'barbell_squat', 'lat_pulldown', 'db_curl', 'leg_curl'];

/** A session a day, its sets one after another. */
const timeOf = (number: number): string =>
  new Date(
    FIRST_MS + Math.floor(number / SETS_A_SESSION) * MS_PER_DAY + (number % SETS_A_SESSION) * 150_000,
  ).toISOString();

/** Five years of training. */
const yearsOfSets = () =>
  Array.from({ length: SETS }, (_, number) =>
    sampleSet(number, Math.floor(number / SETS_A_SESSION), {
      exerciseId: EXERCISES[Math.floor(number / 5) % EXERCISES.length] ?? '',
      occurredAtUtc: timeOf(number),
    }),
  );
/**
 * Equal in content but separate objects, so what is remembered of one doesn't answer for the
 * other.
 */
const logs = [yearsOfSets(), yearsOfSets()] as const;
const sessions = Array.from({ length: SETS / SETS_A_SESSION }, (_, number) => sampleSession(number));
/**
 * The start of the session that would follow the last one.
 */
const now = sampleSession(sessions.length).startedAt;
const before = { ...initialState(), sessions };
/**
 * The state takes the id of the sets' user. Otherwise they would count as someone else's, and
 * planning would filter them out.
 */
const state = { ...before, id: logs[0][0]?.userId ?? before.id, sets: logs[0] };
const text = JSON.stringify(logs[0]);
const yardstick = () => JSON.parse(text);

let count = 0;

/** As after one more set. */
function nextState(): typeof state {
  // A new revision makes the added set differ from the last run's, while the 25,000 before it stay
  // the same objects.
  count += 1;
  const sets = [...state.sets];
  const last = sampleSet(SETS, sessions.length - 1, { revision: count, reps: count % 20 });
  return { ...state, sets: [...sets, last] };
}

export default [
  {
    name: 'the key of a plan after five years, the first time',
    run: () => {
      count += 1;
      // Two logs that take turns are each time read anew.
      return previewKey({ ...state, sets: logs[count % 2 === 0 ? 0 : 1] }, now, false, {});
    },
    yardstick,
    limit: 0.3,
  },
  {
    name: 'the same after one more set',
    run: () => previewKey(nextState(), now, false, {}),
    yardstick,
    limit: 0.2,
  },
  {
    name: 'planning for the recovered muscles after one more set',
    run: () => plannerInputForState(nextState(), now, false, { focus: 'recovered' }),
    yardstick,
    limit: 0.8,
  },
];
