/*
 * Plays whole workouts against the real planning, logging, rest and load functions, with a
 * simulated user and a clock that moves only when told to. Each test builds a plan, lets the user
 * do set after set, and compares the told lines, which hold the exercise, reps, load and following
 * rest. The log and the session live on the simulated user and are replaced rather than changed in
 * place, so a test can swap either between two sets to add, delete or pause. Order matters: a
 * set's result can change the load of the sets after it.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { createDefaultProfile, type SessionPlan, type WorkoutSession } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import type { RamadanSettings } from '../../state/records/ramadan-settings';
import { activeDurationMs, completeSession, resumeSession } from '../basics/log/session-clock';
import { replaceSetEvent } from '../basics/log/workout-in-log';
import { deleteLogicalSet, loggedLogicalSets, pendingLogicalSets } from '../basics/log/workout-sets';
import type { LoadUnit } from '../basics/units/load-units';
import { withExerciseGroup } from '../training/session-plan/exercise-groups';
import { applyRamadanPlan } from '../training/session-plan/ramadan-plan';
import { withBodyweight } from './bodyweight-stamp';
import { appendDropSet } from './drop-sets';
import { draftSet, plannedSessionEvents } from './planned-sets';
import { autoregulatePlannedSets } from './regulate-sets';
import { startRestDeadline, withRestBefore } from './rest';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testPlan } from './sample-workout.testing';
import { nextTrainingSet, restAfterTrainingSet } from './set-order';

/**
 * The same length for every set keeps the active time easy to add up: sets × 30 plus the rests
 * between them.
 */
const SET_SECONDS = 30;
const profile = createDefaultProfile('user');
const equipment = createDefaultEquipment();

/** A user who does set after set, resting as long as the app says. */
class Workout {
  /**
   * The planned sets and those that a test adds later take their ids from this one source.
   */
  readonly newId = countedIds();
  session: WorkoutSession;
  sets: readonly SetEvent[];
  /**
   * Simulated time in milliseconds. Doing a set moves it, and so do the tests by hand; real time
   * plays no part.
   */
  nowMs = Date.parse(TEST_START);

  constructor(plan: SessionPlan, unit: LoadUnit = 'kg') {
    const own = { userId: profile.id, sessionId: TEST_SESSION, now: TEST_START, unit, id: this.newId };
    this.sets = plannedSessionEvents(plan, own);
    this.session = {
      id: TEST_SESSION,
      plan,
      startedAt: TEST_START,
      finishedAt: null,
      status: 'active',
      restEndsAt: null,
      pausedAt: null,
      note: '',
    };
  }

  get now(): string {
    return new Date(this.nowMs).toISOString();
  }

  /**
   * Seconds until the rest ends. During a pause it counts from the moment of pausing, so moving
   * the clock doesn't shorten the rest. Without a deadline it's 0, and it goes negative once the
   * clock has passed a deadline that still stands.
   */
  get restLeft(): number {
    const { restEndsAt, pausedAt } = this.session;
    return restEndsAt ? (Date.parse(restEndsAt) - Date.parse(pausedAt ?? this.now)) / 1000 : 0;
  }

  /** Does the next set and tells it with the rest that follows; null when all is done. */
  doNext(changes: Partial<SetEvent> = {}): string | null {
    const { plan, pausedAt } = this.session;
    const next = nextTrainingSet(plan, this.sets)?.event;
    if (!next) return null;
    // The clock moves before the set is built, so both timestamps below mark the end of the set.
    // After a rest of 45 that is 45 + 30 = 75 seconds later.
    this.nowMs += (this.restLeft + SET_SECONDS) * 1000;
    // The changes come last and so win over the planned values: `{ reps: 15 }` logs 15 whatever
    // the plan asked for.
    const done: SetEvent = {
      ...next,
      completion: 'completed',
      occurredAtUtc: this.now,
      recordedAtUtc: this.now,
      revision: next.revision + 1,
      ...changes,
    };
    // The rest and the stamps are worked out on the log as it was before this set, where the set
    // is still planned. Only the next step puts the completed one in its place.
    const rest = restAfterTrainingSet(plan, this.sets, done.id);
    const completed = withRestBefore(this.sets, withBodyweight(this.sets, done, 80));
    // Regulation gets a log that already holds the completed set, and what it returns becomes the
    // log, so the next call picks up any changed load.
    this.sets = autoregulatePlannedSets({
      ...equipment,
      sets: replaceSetEvent(this.sets, completed),
      completed,
      block: plan.blocks.find(({ exerciseId }) => exerciseId === completed.exerciseId),
      profile,
      now: completed.recordedAtUtc,
    });
    // The rest counts from the end of the set, as the clock has already moved past it.
    this.session = { ...this.session, restEndsAt: startRestDeadline(pausedAt, this.nowMs, rest) };
    return `${told(completed)}, rest ${rest}`;
  }

  /**
   * Tells only what was still open: lines from earlier calls must be put in front by the test.
   */
  doAll(): string[] {
    const lines: string[] = [];
    for (let line = this.doNext(); line !== null; line = this.doNext()) lines.push(line);
    return lines;
  }
}

/**
 * Leaves out what is ordinary: a working set has no kind, a two-sided one no side, and a set
 * without a load no weight, as in "pushup 8".
 */
function told({ exerciseId, kind, side, reps, load }: SetEvent): string {
  const marks = [kind !== 'working' && kind, side !== 'bilateral' && side].filter(Boolean);
  const weight = load.value === null ? '' : ` × ${load.value} ${load.unit}`;
  return `${[exerciseId, ...marks].join(' ')} ${reps}${weight}`;
}

const press = testBlock('barbell_bench', {
  restSeconds: 150,
  suggestedLoadKg: 60,
  warmupSets: [
    { loadKg: 20, reps: 8 },
    { loadKg: 40, reps: 5 },
  ],
});
const row = testBlock('cable_row', { sets: 2, restSeconds: 60, suggestedLoadKg: 40 });
const curl = testBlock('db_curl', { sets: 2, restSeconds: 60, suggestedLoadKg: 10 });

/**
 * Ten seconds lead from one exercise of a round to the next, and 90 follow the round. The kind
 * doubles as the group's id, which is enough for one group per plan.
 */
const tie = (plan: SessionPlan, kind: 'superset' | 'circuit', exerciseIds: string[]) =>
  withExerciseGroup(plan, { id: kind, kind, exerciseIds, transitionSeconds: 10, roundRestSeconds: 90 });

test('straight sets, which get heavier after an easy one and lighter after a hard one', () => {
  const workout = new Workout(testPlan([press, row]));
  // The entries run from top to bottom, so each result shapes the next load: 15 reps at 60 kg lead
  // to 62.5 kg, and 4 reps at that lead to 52.5 kg.
  expect([
    workout.doNext(),
    workout.doNext(),
    workout.doNext({ reps: 15 }),
    workout.doNext({ reps: 4 }),
    ...workout.doAll(),
  ]).toEqual([
    'barbell_bench warmup 8 × 20 kg, rest 45',
    'barbell_bench warmup 5 × 40 kg, rest 60',
    'barbell_bench 15 × 60 kg, rest 150',
    'barbell_bench 4 × 62.5 kg, rest 150',
    'barbell_bench 8 × 52.5 kg, rest 150',
    'cable_row 8 × 40 kg, rest 60',
    'cable_row 8 × 40 kg, rest 0',
  ]);
  const rests = workout.sets.map(({ restBeforeSeconds }) => restBeforeSeconds);
  // Measured from the end of one set to the end of the next, so each is the told rest plus 30: 45
  // gives 75, 60 gives 90 and 150 gives 180. The first set has nothing before it.
  expect(rests).toEqual([null, 75, 90, 180, 180, 180, 90]);
  workout.session = completeSession(workout.session, workout.nowMs);
  // 210 seconds of sets and 615 of rest make 825. The last set's rest of 0 adds nothing.
  expect(activeDurationMs(workout.session) / 1000).toBe(7 * SET_SECONDS + 45 + 60 + 3 * 150 + 60);
});

test('a superset in pounds, with an exercise after it', () => {
  const plan = tie(testPlan([press, row, curl]), 'superset', ['barbell_bench', 'cable_row']);
  const workout = new Workout(plan, 'lb');
  const start = [workout.doNext(), workout.doNext(), workout.doNext({ reps: 14 })];
  // Loads are rounded for each exercise's equipment: 40 kg is about 88.2 lb and becomes 90 on the
  // barbell but 85 on the cable. The row has only two sets, so the third round is the bench press
  // alone and still ends with the round's rest of 90.
  expect([...start, ...workout.doAll()]).toEqual([
    'barbell_bench warmup 8 × 45 lb, rest 45',
    'barbell_bench warmup 5 × 90 lb, rest 60',
    'barbell_bench 14 × 130 lb, rest 10',
    'cable_row 8 × 85 lb, rest 90',
    'barbell_bench 11 × 135 lb, rest 10',
    'cable_row 8 × 85 lb, rest 90',
    'barbell_bench 11 × 135 lb, rest 90',
    'db_curl 8 × 20 lb, rest 60',
    'db_curl 8 × 20 lb, rest 0',
  ]);
});

test('a circuit whose exercises have different numbers of sets', () => {
  const plan = testPlan([testBlock('pushup', { sets: 3 }), row, testBlock('bodyweight_squat', { sets: 1 })]);
  const workout = new Workout(tie(plan, 'circuit', ['pushup', 'cable_row', 'bodyweight_squat']));
  // Exercises drop out as they run out of sets: rounds of three, two and one. Whichever comes last
  // in its round gets the 90, so the row rests 10 in the first round and 90 in the second.
  expect(workout.doAll()).toEqual([
    'pushup 8, rest 10',
    'cable_row 8 × 40 kg, rest 10',
    'bodyweight_squat 8, rest 90',
    'pushup 8, rest 10',
    'cable_row 8 × 40 kg, rest 90',
    'pushup 8, rest 0',
  ]);
  // The log keeps the order of the plan, not the order of doing: three push-ups, two rows, one
  // squat. Only the bodyweight exercises carry the 80.
  expect(workout.sets.map(({ load }) => load.bodyweightKg)).toEqual([80, 80, 80, null, null, 80]);
});

test('drop sets follow their set at once', () => {
  const workout = new Workout(testPlan([curl, row]));
  const lines = [workout.doNext(), workout.doNext()];
  for (let drops = 0; drops < 2; drops++) {
    // Should no drop set come back, the log becomes empty and the checks below fail.
    workout.sets = appendDropSet(workout.sets, curl, profile, TEST_SESSION, workout.now, workout.newId) ?? [];
  }
  // The second curl was told with a rest of 60, before it had drop sets. Asked again now, its rest
  // is 0, and the 60 comes after the last drop instead.
  const last = workout.sets[1];
  expect(last && restAfterTrainingSet(workout.session.plan, workout.sets, last.id)).toBe(0);
  expect([...lines, ...workout.doAll()]).toEqual([
    'db_curl 8 × 10 kg, rest 60',
    'db_curl 8 × 10 kg, rest 60',
    'db_curl dropSegment 8, rest 0',
    'db_curl dropSegment 8, rest 60',
    'cable_row 8 × 40 kg, rest 60',
    'cable_row 8 × 40 kg, rest 0',
  ]);
});

test('one-sided sets, one of them added on the way and one left out', () => {
  const lunge = testBlock('db_walking_lunge', { sets: 2, restSeconds: 60, suggestedLoadKg: 30 });
  const workout = new Workout(testPlan([lunge]));
  const lines = [workout.doNext({ reps: 15 })];
  const addSet = () => {
    // Counted anew from the log on each call, so the index reflects the sets that are there by
    // then.
    const setIndex = loggedLogicalSets(workout.sets, TEST_SESSION, lunge.exerciseId);
    const added = draftSet(lunge, profile, TEST_SESSION, workout.now, workout.newId, 'working', { setIndex });
    workout.sets = [...workout.sets, ...added];
    // A one-sided set is drafted as two events, and this is the id of the second.
    return added[1]?.id ?? '';
  };
  const rightSide = addSet();
  addSet();
  // The first set still counts as pending, because only its left side is done. With the second
  // planned set and the two added ones that makes 4.
  expect(pendingLogicalSets(workout.sets)).toBe(4);
  // The id of one side takes out the whole set: three sets remain, each with a left and a right
  // line.
  workout.sets = deleteLogicalSet(workout.sets, rightSide, workout.now);
  expect([...lines, ...workout.doAll()]).toEqual([
    'db_walking_lunge left 15 × 30 kg, rest 0',
    'db_walking_lunge right 15 × 30 kg, rest 60',
    'db_walking_lunge left 11 × 32.5 kg, rest 0',
    'db_walking_lunge right 11 × 32.5 kg, rest 60',
    'db_walking_lunge left 11 × 32.5 kg, rest 0',
    'db_walking_lunge right 11 × 32.5 kg, rest 0',
  ]);
});

test('a workout paused overnight goes on where it stood', () => {
  const workout = new Workout(testPlan([press]));
  for (let sets = 0; sets < 3; sets++) workout.doNext();
  // Of the 150 seconds of rest after the third set, 30 pass before the pause, which leaves 120.
  workout.nowMs += 30_000;
  const activeMs = activeDurationMs(workout.session, workout.nowMs);
  workout.session = { ...workout.session, pausedAt: workout.now };
  workout.nowMs += 10 * 3_600_000;
  expect(workout.restLeft).toBe(120);

  // Resuming clears the pause, so the rest is measured from the clock again. It's still 120 only
  // because the deadline moved along with the ten hours.
  workout.session = resumeSession(workout.session, workout.nowMs);
  expect(workout.restLeft).toBe(120);
  expect(activeDurationMs(workout.session, workout.nowMs)).toBe(activeMs);
  expect(workout.doAll()).toEqual(['barbell_bench 8 × 60 kg, rest 150', 'barbell_bench 8 × 60 kg, rest 0']);
  workout.session = completeSession(workout.session, workout.nowMs);
  expect(activeDurationMs(workout.session)).toBe(activeMs + (120 + SET_SECONDS + 150 + SET_SECONDS) * 1000);
});

test('a lighter day in Ramadan has fewer sets, in the same order and with the same rests', () => {
  const ramadan: RamadanSettings = {
    enabled: true,
    startDate: '2026-02-18',
    endDate: '2026-03-19',
    iftarTime: '17:55',
    suhoorTime: '04:40',
    trainingTime: '20:30',
    demand: 'lighter',
  };
  // The row gets 4 sets against the press's 3. Each loses one on the lighter day, so the row still
  // outlasts the press and ends alone, while both warm-ups stay.
  const plan = tie(testPlan([press, { ...row, sets: 4 }]), 'superset', ['barbell_bench', 'cable_row']);
  const lighter = applyRamadanPlan(plan, ramadan, TEST_START, 'Africa/Cairo');
  expect(lighter.estimatedSeconds).toBeLessThan(plan.estimatedSeconds);
  expect(new Workout(lighter).doAll()).toEqual([
    'barbell_bench warmup 8 × 20 kg, rest 45',
    'barbell_bench warmup 5 × 40 kg, rest 60',
    'barbell_bench 8 × 60 kg, rest 10',
    'cable_row 8 × 40 kg, rest 90',
    'barbell_bench 8 × 60 kg, rest 10',
    'cable_row 8 × 40 kg, rest 90',
    'cable_row 8 × 40 kg, rest 0',
  ]);
});
