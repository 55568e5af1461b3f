/** What a user waits for with some years of data, measured on whatever engine runs this. */
import { MS_PER_DAY } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { withCloudRecords } from '../../apps/mobile/src/domain/cloud/cloud-records';
import { deriveOperations, makeBacklogAhead } from '../../apps/mobile/src/domain/cloud/derive-operations';
import { READ_BY } from '../../apps/mobile/src/domain/cloud/sync/unread';
import { answerOnPhone } from '../../apps/mobile/src/domain/coach/chat/answer';
import { gettingReady } from '../../apps/mobile/src/domain/coach/chat/interpret-coach-local';
import { trainingNoticesInTurns } from '../../apps/mobile/src/domain/coach/notices/training-notices';
import { deriveWeeklyReview } from '../../apps/mobile/src/domain/coach/weekly-review';
import { progressMetrics } from '../../apps/mobile/src/domain/progress/progress-metrics';
import { REGULAR_PLAN } from '../../apps/mobile/src/domain/training/plans/plan-cache';
import { planForState } from '../../apps/mobile/src/domain/training/plans/todays-plan';
import { trainingToday } from '../../apps/mobile/src/domain/training/week/today';
import { withYears } from '../../apps/mobile/src/screens/developer/sample-years';
import type { AppState } from '../../apps/mobile/src/state/app-state';
import { initialState } from '../../apps/mobile/src/state/initial-state';
import { sampleId, sampleMeal, sampleSet } from '../../apps/mobile/src/state/samples';
import { applyJob } from '../../apps/mobile/src/store/apply-job';
import { loadRepaired } from '../../apps/mobile/src/store/load-repaired';
import { closeStorage, saveState } from '../../apps/mobile/src/store/storage';

declare const print: (text: string) => void;
/**
 * `typeof` doesn't throw for a name that isn't there, so Node gets to `console.log`.
 */
const log = typeof print === 'function' ? print : console.log;
const ROUNDS = 5;
const results: Record<string, number> = {};
/**
 * Keeps the least time for a name: 12, 9 and 14 ms leave 9.
 */
const note = (name: string, ms: number) => {
  results[name] = Math.min(results[name] ?? Number.POSITIVE_INFINITY, ms);
};
/**
 * Hermes counts seconds, hence the factor. On other engines the product is NaN, which becomes 0.
 */
const gcMs = (): number => (globalThis as any).HermesInternal?.getInstrumentedStats?.().js_gcTime * 1000 || 0;
/**
 * In Node this is the processor time of the process, from microseconds, so idle waiting doesn't
 * count. Elsewhere it is the time of day, which includes waiting.
 */
const clock: () => number =
  typeof process !== 'undefined' && process.cpuUsage ? () => process.cpuUsage().user / 1000 : Date.now;
/**
 * For work that ends when it returns: of a promise, only the part before its first wait would be
 * measured. The time includes garbage collection, which is also noted by itself.
 */
const timed = <Result>(name: string, work: () => Result): Result => {
  const start = clock();
  const gc = gcMs();
  const result = work();
  note(name, clock() - start);
  note(`${name} (gc)`, Math.round(gcMs() - gc));
  return result;
};

/** Each turn of the screen begins with a timer: what lies between two holds it. */
let turns: number[] = [];
let turnStart = 0;
/**
 * Taken before the global is replaced, or the replacement would call itself without end.
 */
const { setTimeout: later } = globalThis;
// Closes the turn before and opens the next just before the work runs. Arguments after the delay
// aren't handed on.
globalThis.setTimeout = ((work: () => void, ms?: number) =>
  later(() => {
    turns.push(clock() - turnStart);
    turnStart = clock();
    work();
  }, ms)) as typeof setTimeout;
/**
 * Timers that fire after 5 and 12 ms, with an end at 20, make turns of 5, 7 and 8: 20 in all, 8
 * the longest. The last one is added by hand, as no timer closes it. Calls mustn't overlap,
 * because they share `turns` and `turnStart`.
 */
async function inTurns<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  turns = [];
  turnStart = clock();
  const start = turnStart;
  const gc = gcMs();
  const result = await work();
  turns.push(clock() - turnStart);
  note(`${name} (gc)`, Math.round(gcMs() - gc));
  note(name, clock() - start);
  note(`${name}: longest`, Math.max(...turns));
  if (process.env.TURNS) log(`${name} ${turns.map((ms) => Math.round(ms)).join(' ')}`);
  return result;
}

function lifeOf(years: number): AppState {
  const fresh = initialState();
  const life = withYears(
    { ...fresh, onboardingDone: true, notifications: true, nutritionEnabled: true, timezone: 'UTC' },
    years,
  );
  // Every entry counts as acknowledged at its current revision, as if it had been synced already.
  // The hashes differ by index and aren't made from the content.
  const held = [...life.sessions, ...life.sets, ...life.meals].map(({ id }, index) => ({
    entityId: id,
    entityType: 'set' as const,
    revision: 1,
    acknowledgedRevision: 1,
    hash: `${index}abcdef.abcdef.abc`,
  }));
  return { ...life, cloudOwnerId: sampleId(7, 1), ...READ_BY, cloudRecords: withCloudRecords([], held) };
}

async function measureChat(state: AppState): Promise<void> {
  const now = new Date().toISOString();
  // Home has asked for the catalog by then.
  trainingToday(state, now);
  planForState(state, now, false, REGULAR_PLAN);
  exerciseById('barbell_bench');
  // With COLD set, nothing is prepared, and the first message bears whatever work that leaves to
  // it.
  if (!process.env.COLD) {
    let longest = 0;
    let sum = 0;
    const stepMs: number[] = [];
    const steps = gettingReady(state.profile, { now });
    // Each step is timed alone, including the last, which reports the end: the sum is the whole
    // work, the longest is how long it blocks at a stretch.
    for (let isOver = false; !isOver; ) {
      const start = clock();
      isOver = steps.next().done === true;
      const ms = clock() - start;
      sum += ms;
      stepMs.push(ms);
      longest = Math.max(longest, ms);
    }
    if (process.env.TURNS) log(stepMs.map(Math.round).join(' '));
    note('chat: getting ready', sum);
    note('chat: getting ready: longest', longest);
  }
  const ask = (message: string) => answerOnPhone(state, { message, now, earlier: [message] } as never);
  // The order counts: what the first message leaves ready, the later ones may use. Each is timed
  // just once, so there is no least of several rounds here.
  timed('chat: first message', () => ask('my knee hurts a little, can we swap the squats today?'));
  timed('chat: second message', () => ask('عايز اتمرن ٤ ايام في الاسبوع'));
  timed('chat: third message', () => ask('no more running please, and 45 minutes a workout'));
}

/**
 * Has another cloud owner than the states of `lifeOf`, so what is derived from it can't pass for
 * theirs.
 */
const stranger = { ...initialState(), cloudOwnerId: sampleId(7, 2) };
/**
 * Counts on across all years measured, so that no two added sets get the same number.
 */
let added = 0;
async function measureYears(years: number): Promise<void> {
  const life = lifeOf(years);
  const named = (name: string) => `${years} ${name}`;
  await saveState(life);
  // The first start after an update mends what the others find as it should be.
  let state = await loadRepaired(initialState());
  // Storage is closed first, so each round opens and reads it anew instead of going on with the
  // state of the round before.
  for (let round = 0; round < ROUNDS; round++) {
    await closeStorage();
    state = await inTurns(named('start'), async () => {
      const loaded = await loadRepaired(initialState());
      const now = new Date().toISOString();
      trainingToday(loaded, now);
      planForState(loaded, now, false, REGULAR_PLAN);
      return loaded;
    });
    const opened = state;
    // As after a real start, nothing is known of what was queued.
    deriveOperations(stranger, stranger, () => sampleId(8, 1), '2026-03-01T10:00:00.000Z');
    await inTurns(named('backlog after the start'), () => makeBacklogAhead(opened));
    // A meal is the first change after the server's answer, which brought other bookkeeping.
    const meal = { ...sampleMeal(90_000 + round), ownerId: state.id };
    state = timed(named('first change after the start'), () =>
      applyJob(opened, { mutator: (s) => ({ ...s, meals: [...s.meals, meal] }) }),
    ).state;
    // Acknowledging the last record again gives the state a new list of records, as an answer from
    // the server would. Without any records the state stays as it is. Round 2, sync 1 adds meal
    // 100021, a number no other change uses.
    for (let sync = 0; sync < 3; sync++) {
      const [record] = state.cloudRecords?.slice(-1) ?? [];
      if (record)
        state = {
          ...state,
          cloudRecords: withCloudRecords(state.cloudRecords ?? [], [
            { ...record, acknowledgedRevision: record.revision },
          ]),
        };
      const before = state;
      const meal = { ...sampleMeal(100_000 + round * 10 + sync), ownerId: state.id };
      state = timed(named('first change after a sync'), () =>
        applyJob(before, { mutator: (s) => ({ ...s, meals: [...s.meals, meal] }) }),
      ).state;
    }
  }
  // The state grows from here on: three sets a round, one before each measurement, and a `now`
  // that is a second further on each time.
  for (let round = 0; round < ROUNDS; round++) {
    const now = new Date(Date.now() + round * 1000).toISOString();
    // Gives each measurement a state object not seen before, so a result kept for an earlier one
    // can't answer it. The set lies six hours before `now`, in the latest session if there is one.
    const changed = () => {
      added += 1;
      const set = sampleSet(200_000 + added, 0, {
        userId: state.id,
        sessionId: state.sessions.at(-1)?.id ?? '',
        occurredAtUtc: new Date(Date.parse(now) - MS_PER_DAY / 4).toISOString(),
        recordedAtUtc: now,
      });
      state = { ...state, sets: [...state.sets, set] };
      return state;
    };
    const first = changed();
    await inTurns(named('notices'), () => trainingNoticesInTurns(first, now));
    const second = changed();
    timed(named('weekly review'), () => deriveWeeklyReview({ ...second, now } as never));
    const third = changed();
    timed(named('progress page'), () => progressMetrics(third, now));
  }
}

/**
 * ONLY=chat measures the chat alone, ONLY=5 just five years, and without it everything runs. For
 * the chat the list of years is still walked, but each is skipped.
 */
async function measureAll() {
  const only = process.env.ONLY;
  if (!only || only === 'chat') await measureChat(lifeOf(0));
  for (const years of only && only !== 'chat' ? [Number(only)] : [0, 1, 5])
    if (only !== 'chat') await measureYears(years);
  log(JSON.stringify(results));
}
// After a failure this line takes the place of the JSON, and what was measured until then isn't
// printed.
measureAll().catch((error) => log(`failed ${error?.stack ?? error}`));
