/**
 * What a user waits for after years of training and eating, on the engine that runs this: the milliseconds by name, and
 * for what takes turns with the screen also the longest turn. `npm run bench -- waits` prints them.
 */
import { MS_PER_HOUR } from '@velmo/contracts';
import { inSlices, SLICE_OF_LONG_STEPS_MS } from '../../src/domain/basics/in-slices';
import { withCloudRecords } from '../../src/domain/cloud/cloud-records';
import { deriveOperations, makeBacklogAhead } from '../../src/domain/cloud/derive-operations';
import { READ_BY } from '../../src/domain/cloud/sync/unread';
import { answerOnPhone } from '../../src/domain/coach/chat/answer';
import { gettingReady } from '../../src/domain/coach/chat/getting-ready';
import { localContext } from '../../src/domain/coach/chat/local-context';
import { trainingNoticesInTurns } from '../../src/domain/coach/notices/training-notices';
import { deriveWeeklyReview } from '../../src/domain/coach/review/weekly-review';
import { progressMetrics } from '../../src/domain/progress/progress-metrics';
import { currentReadiness } from '../../src/domain/progress/readiness/current-readiness';
import { engagementNumbers } from '../../src/domain/progress/rewards/engagement';
import { planForState } from '../../src/domain/training/plans/todays-plan';
import { withYears } from '../../src/screens/developer/sample-years';
import type { AppState } from '../../src/state/app-state';
import { initialState } from '../../src/state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../../src/state/samples';
import { applyJob } from '../../src/store/apply-job';
import { loadRepaired } from '../../src/store/load-repaired';
import { closeStorage, saveState } from '../../src/store/storage';

type Engine = {
  readonly YEARS: number;
  readonly print?: (text: string) => void;
  /** What the engine lacks and a phone has took so long. */
  readonly STAND_INS_MS?: number;
};
const engine = globalThis as unknown as Engine;
const { YEARS, print = console.log } = engine;
const ROUNDS = 5;

/** The least of all rounds: the others had to wait for something that isn't the app's. */
const waits: Record<string, number> = {};
const note = (name: string, ms: number) => {
  waits[name] = Math.min(waits[name] ?? Number.POSITIVE_INFINITY, ms);
};

/** The work alone, where the engine can tell it. */
const clock = (): number =>
  (process.cpuUsage ? process.cpuUsage().user / 1000 : Date.now()) - (engine.STAND_INS_MS ?? 0);

function timed<Result>(name: string, work: () => Result): Result {
  const start = clock();
  const result = work();
  note(name, clock() - start);
  return result;
}

/** The screen has its turn whenever a timer is waited for. */
let turns: number[] = [];
let turnStart = 0;
const endTurn = () => {
  turns.push(clock() - turnStart);
  turnStart = clock();
};
const { setTimeout: later } = globalThis;
Object.assign(globalThis, {
  setTimeout: (work: () => void, ms?: number) =>
    later(() => {
      endTurn();
      work();
    }, ms),
});

async function inTurns<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  beginTurns();
  const result = await work();
  noteTurns(name);
  return result;
}

function beginTurns(): void {
  turns = [];
  turnStart = clock();
}

function noteTurns(name: string): void {
  endTurn();
  note(
    name,
    turns.reduce((sum, ms) => sum + ms, 0),
  );
  note(`${name}, longest turn`, Math.max(...turns));
  beginTurns();
}

function lifeOf(years: number): AppState {
  const fresh = { ...initialState(), ...READ_BY, timezone: 'UTC', onboardingDone: true, notifications: true };
  const life = withYears({ ...fresh, nutritionEnabled: true }, years);
  const records = [...life.sessions, ...life.sets, ...life.meals].map(({ id: entityId }, place) => ({
    ...{ entityId, entityType: 'set' as const, revision: 1, acknowledgedRevision: 1 },
    hash: `${place}gioxyx.42sdoa.kx`,
  }));
  return { ...life, cloudOwnerId: sampleId(7, 1), cloudRecords: withCloudRecords([], records) };
}

const stranger = { ...initialState(), cloudOwnerId: sampleId(7, 2) };
let count = 0;

function withMeal(state: AppState): AppState {
  count += 1;
  const meal = { ...sampleMeal(100_000 + count), ownerId: state.id };
  return applyJob(state, { mutator: (before) => ({ ...before, meals: [...before.meals, meal] }) }).state;
}

/** The server has answered: it knows the last record. */
function synced(state: AppState): AppState {
  const { cloudRecords = [] } = state;
  const sent = cloudRecords.slice(-1).map((each) => ({ ...each, acknowledgedRevision: each.revision }));
  return { ...state, cloudRecords: withCloudRecords(cloudRecords, sent) };
}

/** One workout more, of one set, a second after the one before: a log grows at its end. */
function withWorkout(state: AppState, now: string): AppState {
  count += 1;
  const startedAt = new Date(Date.parse(now) - MS_PER_HOUR + count * 1000).toISOString();
  const session = sampleSession(200_000 + count, { startedAt, finishedAt: now });
  const done = {
    userId: state.id,
    sessionId: session.id,
    occurredAtUtc: startedAt,
    recordedAtUtc: startedAt,
  };
  return {
    ...state,
    sessions: [...state.sessions, session],
    sets: [...state.sets, sampleSet(200_000 + count, 0, done)],
  };
}

async function start(): Promise<AppState> {
  await closeStorage();
  beginTurns();
  let isOpen = false;
  const open = async (first: AppState) => {
    planForState(first, new Date().toISOString());
    noteTurns('start');
    isOpen = true;
  };
  const state = await loadRepaired(initialState(), open);
  if (!isOpen) await open(state);
  noteTurns('the rest, read behind the first screen');
  return state;
}

async function measure(): Promise<void> {
  await saveState(lifeOf(YEARS));
  // The first start mends what the others find as it should be.
  const opened = await start();
  const { profile } = opened;
  const now = new Date().toISOString();
  timed('what the first screen asks once all is read', () => {
    engagementNumbers(opened, now);
    currentReadiness(opened, now);
  });
  await inTurns('notices after a start', () => trainingNoticesInTurns(opened, now));
  const steps = gettingReady(profile, localContext(opened, now));
  await inTurns('the coach gets ready', () => inSlices(steps, () => undefined, SLICE_OF_LONG_STEPS_MS));
  const message = 'my knee hurts a little, can we swap the squats today?';
  const question = { message, now, earlier: [message], forCloud: false };
  timed('the first chat message', () => answerOnPhone(opened, question));

  let state = opened;
  for (let round = 0; round < ROUNDS; round++) {
    state = await start();
    // As in a fresh process, nothing is known of what was queued.
    deriveOperations(stranger, stranger, () => sampleId(8, 1), now);
    await makeBacklogAhead(state);
    const loaded = state;
    state = synced(timed('the first change after a start', () => withMeal(loaded)));
    const told = state;
    state = timed('the first change after a sync', () => withMeal(told));
  }
  for (let round = 0; round < ROUNDS; round++) {
    const trained = withWorkout(state, now);
    await inTurns('notices after a workout', () => trainingNoticesInTurns(trained, now));
    const reviewed = withWorkout(trained, now);
    timed('the weekly review after a change', () => deriveWeeklyReview({ ...reviewed, now }));
    state = withWorkout(reviewed, now);
    const looked = state;
    timed('the progress page after a change', () => progressMetrics(looked, now));
  }
  print(JSON.stringify(waits));
}

measure().catch((error) => print(String(error?.stack ?? error)));
