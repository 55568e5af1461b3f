/*
 * Plays through the edits of a running workout: leaving out, adding, swapping, shortening,
 * answering, and taking these back. Each test builds a state with `started`, marks sets as done
 * with `withDone`, applies an edit and reads the result through `plan`, `exerciseIds` and `left`.
 * Plan and sets are checked side by side, since an edit has to change both alike. Where a call
 * should change nothing, `toBe` asks for the very same object. Swaps to offered exercises also
 * rely on a plan cache that the tests share and that is emptied after each of them.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  type PlanBlock,
  type PlanBundle,
  type SessionPlan,
} from '@velmo/training-engine';
import { afterEach, describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { isDone } from '../../basics/log/workout-sets';
import { withPlanEdited } from '../../training/plans/edited-plan';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../training/plans/plan-cache';
import { swapOptions } from '../../training/plans/swap-options';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testPlan } from '../sample-workout.testing';
import { nextTrainingSet } from '../set-order';
import { withStartedWorkout } from '../start-workout';
import { withAddedSet, withDropSet } from './add-set';
import {
  removedBySwap,
  withAddedExercise,
  withExerciseBack,
  withoutExercise,
  withoutPart,
} from './change-exercise';
import { withExerciseAnswer } from './exercise-answer';
import { exerciseRows, lastSession } from './exercise-rows';
import {
  possiblyMissing,
  withExerciseWelcome,
  withPainfulExercise,
  withReasonTakenBack,
  withReplacedExercise,
} from './replace-exercise';
import { withRestSeconds } from './rest-edits';
import { shorteningIn, shorteningOf, withLengthBack, withShortenedWorkout } from './shorten-workout';
import { withDeletedSet, withSetsBack, withSkippedSet } from './skip-set';
import type { SwapReason } from './swap-reasons';
import { isPlanned, withPlan } from './workout-edit';

/**
 * Half past five in the afternoon, the moment of the edits; the end dates expected further down
 * are counted from it.
 */
const LATER = '2026-03-02T17:30:00.000Z';
const newId = countedIds();
const moment = { now: LATER, newId };

/**
 * A real start makes the sets from the blocks, so that they have the ids, sides and warm-ups that
 * the edits meet in the app. The owner is the same id that `offer` writes into its bundle.
 */
function started(blocks: readonly PlanBlock[], fields: Partial<SessionPlan> = {}): AppState {
  const state = { ...initialState(), timezone: 'Africa/Cairo', cloudOwnerId: sampleId(7, 1) };
  return withStartedWorkout(state, testPlan(blocks, fields), {
    sessionId: TEST_SESSION,
    now: TEST_START,
    newId,
  });
}

const plan = ({ sessions }: AppState): SessionPlan => {
  if (!sessions[0]) throw new Error('No workout');
  return sessions[0].plan;
};
const exerciseIds = (state: AppState) => plan(state).blocks.map(({ exerciseId }) => exerciseId);
/**
 * Counts warm-ups, drop sets and both sides as well, as long as they are still planned. Callers
 * that mean working sets have to filter by kind.
 */
const left = ({ sets }: AppState, exerciseId: string) =>
  sets.filter((set) => isPlanned(set) && set.exerciseId === exerciseId);

/** With the first sets of an exercise done. */
const withDone = (state: AppState, exerciseId: string, count: number): AppState => {
  // Picks from the sets still planned, in the order of the list, so a second call goes on where
  // the first one ended. The time at which a set occurred stays as it was; only completion and the
  // recording time change.
  const done = new Set(
    left(state, exerciseId)
      .slice(0, count)
      .map(({ id }) => id),
  );
  const sets = state.sets.map((set) =>
    done.has(set.id) ? { ...set, completion: 'completed' as const, recordedAtUtc: LATER } : set,
  );
  return { ...state, sets };
};

/**
 * Throws instead of returning undefined, so that a test with a wrong setup stops here and not in a
 * later comparison.
 */
const firstOf = (sets: readonly SetEvent[]): SetEvent => {
  if (!sets[0]) throw new Error('No set');
  return sets[0];
};

describe('a set that is left out', () => {
  it('takes its other side along, and both come back', () => {
    const state = started([testBlock('bulgarian_split_squat')]);
    const [one] = left(state, 'bulgarian_split_squat');
    const skipped = withSkippedSet(state, one?.id ?? '', LATER, 'Skipped');
    // Three sets on two sides are six records. Skipping one takes its pair along, which leaves
    // four, and bringing both back makes six again.
    expect(skipped.ids).toHaveLength(2);
    expect(left(skipped.state, 'bulgarian_split_squat')).toHaveLength(4);
    const back = withSetsBack(skipped.state, skipped.ids, LATER);
    expect(left(back, 'bulgarian_split_squat')).toHaveLength(6);
    expect(back.sets.map(({ note }) => note)).toEqual(state.sets.map(({ note }) => note));
    // With nothing left to bring back, the second call returns the same state.
    expect(withSetsBack(back, skipped.ids, LATER)).toBe(back);
  });

  it('never takes what was done in the meantime', () => {
    const dropped = withDropSet(started([testBlock('barbell_bench')]), 'barbell_bench', moment);
    if (!dropped) throw new Error('There was a set to hang it on');
    // The three working sets are done and the drop set that hangs on one of them is still planned.
    // Skipping it may take just itself: following the link to its parent would wipe out a set that
    // was lifted.
    const state = withDone(dropped, 'barbell_bench', 3);
    const segment = firstOf(left(state, 'barbell_bench'));
    const skipped = withSkippedSet(state, segment.id, LATER, 'Skipped');
    expect(skipped.ids).toEqual([segment.id]);
    expect(skipped.state.sets.filter(isDone)).toHaveLength(3);
    // The first set is done by now, so skipping it does nothing and reports no ids.
    expect(withSkippedSet(state, firstOf(state.sets).id, LATER, '').ids).toEqual([]);
  });

  it('comes back only while its exercise is in the workout, unless it was done', () => {
    const state = withDone(started([testBlock('barbell_bench'), testBlock('pullup')]), 'pullup', 1);
    // Two sets of the exercise go in different ways: a finished one is deleted, a planned one is
    // skipped. Then the exercise itself leaves the workout, and both ids are asked back together.
    const done = withDeletedSet(state, firstOf(state.sets.filter(isDone)).id, LATER);
    const skipped = withSkippedSet(done.state, firstOf(left(state, 'pullup')).id, LATER, 'Skipped');
    const without = withoutExercise(skipped.state, 'pullup', LATER)?.state;
    if (!without) throw new Error('It was there');
    const back = withSetsBack(without, [...done.ids, ...skipped.ids], LATER);
    // The finished set returns, since it was done whatever the plan says now. The planned one
    // stays away, as no block asks for it any more.
    expect(back.sets.filter(isDone)).toHaveLength(1);
    expect(left(back, 'pullup')).toEqual([]);
  });
});

it('knows which exercise was swapped before the start, for that day alone', () => {
  const planned = testPlan(['barbell_squat', 'pullup'].map((id) => testBlock(id)));
  const swap = (from: SessionPlan, id: string) => ({
    ...from,
    blocks: [testBlock(id), ...from.blocks.slice(1)],
  });
  const once = withPlanEdited(initialState(), planned, swap(planned, 'leg_press'), TEST_START);
  const shown = once.editedPlan?.plan ?? planned;
  const twice = withPlanEdited(once, shown, swap(planned, 'goblet_squat'), TEST_START);
  // Dropping the second exercise is one more edit, which must not lose what the first place stood
  // for.
  const fewer = { ...planned, blocks: [testBlock('goblet_squat')] };
  const edited = withPlanEdited(twice, twice.editedPlan?.plan ?? planned, fewer, TEST_START);
  const start = { sessionId: TEST_SESSION, now: TEST_START, newId };
  expect(withStartedWorkout(edited, fewer, start).sessions).toMatchObject([
    { standIns: { goblet_squat: 'barbell_squat' } },
  ]);
});

it('brings a removed exercise back at its place, with the sets that were still to do', () => {
  // Five working sets and three warm-ups for each exercise, two of the middle one done: enough to
  // show that place, ids and finished sets survive the round trip. The superset is there to see
  // what becomes of a group that loses a member.
  const state = withDone(
    started(
      ['barbell_bench', 'pullup', 'db_curl'].map((id) =>
        testBlock(id, { sets: 5, warmupSets: [8, 5, 3].map((reps) => ({ loadKg: 0, reps })) }),
      ),
      {
        exerciseGroups: [
          {
            id: 'pair',
            kind: 'superset',
            exerciseIds: ['pullup', 'db_curl'],
            transitionSeconds: 15,
            roundRestSeconds: 90,
          },
        ],
      },
    ),
    'pullup',
    2,
  );
  const gone = withoutExercise(state, 'pullup', LATER);
  if (!gone) throw new Error('It was there');
  expect(gone).toMatchObject({ setsDone: 2, removed: { index: 1 } });
  expect(exerciseIds(gone.state)).toEqual(['barbell_bench', 'db_curl']);
  const back = withExerciseBack(gone.state, gone.removed, LATER);
  expect(exerciseIds(back)).toEqual(exerciseIds(state));
  // Compares ids, not just numbers: the same records have to come back, in the same order, and not
  // new sets like them.
  const ids = (of: AppState) => left(of, 'pullup').map(({ id }) => id);
  expect(ids(back)).toEqual(ids(state));
  // A pair that lost one of its two is none any more.
  expect(plan(back).exerciseGroups).toEqual([]);
  // The exercise is in the plan again, so a second tap on undo must not add it twice.
  expect(withExerciseBack(back, gone.removed, LATER)).toBe(back);
  // That it hurts was said apart from that.
  const hurt = withPainfulExercise(state, 'pullup', LATER);
  // Here the pain was reported before the removal, so it is part of the state that `removed`
  // remembers. Undoing the removal therefore leaves the profile as it was with the pain in it.
  const without = withoutExercise(hurt, 'pullup', LATER);
  expect(without && withExerciseBack(without.state, without.removed, LATER).profile).toEqual(hurt.profile);
  expect(withAddedExercise(back, 'pullup', moment)).toBe(back);
});

it('takes back that an exercise hurts, also after the app was closed', () => {
  const state = started([testBlock('barbell_bench'), testBlock('pullup')]);
  const hurt = withPainfulExercise(state, 'pullup', LATER);
  // The earlier state may be gone, so taking the pain back has to work from the stored profile and
  // feedback alone as well.
  for (const before of [state, undefined]) {
    const { feedback, profile, sets } = withExerciseWelcome(hurt, 'pullup', before, LATER);
    expect(feedback.restRequested).toBe(false);
    expect(profile).toMatchObject({ excludedExerciseIds: [], painfulExercises: [] });
    expect(profile.restDays ?? []).toEqual([]);
    // The same array, not an equal one: no set was revised on the way.
    expect(sets).toBe(hurt.sets);
  }
});

describe('a workout that has to be short', () => {
  const warm = { warmupSets: [{ loadKg: 20, reps: 10 }] };
  const blocks = [
    testBlock('barbell_bench', warm),
    testBlock('db_bench', warm),
    testBlock('db_curl', warm),
    testBlock('machine_chest_press', warm),
  ];

  it('keeps a set that the user added where there is time', () => {
    // Three hundred minutes are far more than the workout takes, so nothing may go, not even the
    // set that the plan didn't have at first.
    const state = withAddedSet(started(blocks), 'db_curl', moment);
    expect(left(withShortenedWorkout(state, 300, LATER), 'db_curl')).toEqual(left(state, 'db_curl'));
  });

  it('leaves out whole exercises with their warm-ups, and nothing that was done', () => {
    const state = withDone(started(blocks), 'db_curl', 2);
    // Ten minutes can't hold four exercises with their warm-ups, so some have to go, while the two
    // finished sets stay in the log.
    const short = withShortenedWorkout(state, 10, LATER);
    expect(short.sets.filter(isDone)).toHaveLength(2);
    const planned = new Set(exerciseIds(short));
    expect(planned.size).toBeLessThan(4);
    // A planned set whose block was dropped would still be asked for, though the plan no longer
    // shows its exercise.
    expect(short.sets.filter(isPlanned).every(({ exerciseId }) => planned.has(exerciseId))).toBe(true);
    for (const block of plan(short).blocks) {
      const work = left(short, block.exerciseId).filter(({ kind }) => kind !== 'warmup');
      const done = short.sets.filter((set) => isDone(set) && set.exerciseId === block.exerciseId);
      // A block counts its working sets, done or not. What is done and what is left must add up to
      // that number, so warm-ups are taken out on both sides.
      expect(work.length + done.filter(({ kind }) => kind !== 'warmup').length).toBe(block.sets);
    }
  });
});

it('counts no set as still to do that was done with another exercise', () => {
  // One set is done with the barbell, then two with the dumbbells that took its place. That place
  // is finished, so the three sets of curls are what remains. Counting by the exercise in the plan
  // alone, without the set done before the swap, must not bring a further one in.
  const state = withDone(started([testBlock('barbell_bench'), testBlock('db_curl')]), 'barbell_bench', 1);
  const swapped = withReplacedExercise(state, { from: 'barbell_bench', to: 'db_bench' }, moment);
  if (!swapped) throw new Error('It can be swapped');
  const done = withDone(swapped, 'db_bench', 2);
  const [session] = done.sessions;
  const remaining = session && shorteningIn(session, done.sets, 300).remainingBlocks;
  expect(remaining?.map(({ exerciseId, sets }) => [exerciseId, sets])).toEqual([['db_curl', 3]]);
});

it('asks of what was looked up what suits it, not the minutes of a walk', () => {
  const walk = testBlock('walking', { sets: 1, repRange: [0, 0], durationSeconds: 1800 });
  const inPlaceOfWalk = (to: string) => {
    // Lets the exercise be one that the user found by searching, without an offer in the plan
    // cache.
    const swapped = withReplacedExercise(started([walk]), { from: 'walking', to, isLookedUp: true }, moment);
    const [block] = swapped ? plan(swapped).blocks : [];
    return [block?.repRange[0], block?.durationSeconds];
  };
  // A press gets reps and no duration, a plank 30 seconds of its own, and the other walk keeps the
  // 1800 seconds, being the same kind of work.
  expect(['db_bench', 'plank', 'treadmill_walk'].map(inPlaceOfWalk)).toEqual([
    [8, null],
    [8, 30],
    [0, 1800],
  ]);
});

it('has its full length again, but for what was done since it was shortened', () => {
  const state = started([testBlock('barbell_bench'), testBlock('db_bench'), testBlock('db_curl')]);
  const short = withShortenedWorkout(state, 10, LATER);
  const shortening = shorteningOf(state, short);
  if (!shortening) throw new Error('Nothing was left out');
  expect(exerciseIds(short).length).toBeLessThan(3);
  // One set is done while the workout is short. It has to be kept and taken off what is still to
  // do, so that the full workout has one planned set fewer than at the start, though its blocks
  // are the same.
  const whole = withLengthBack(withDone(short, 'barbell_bench', 1), shortening, LATER);
  expect(plan(whole).blocks).toEqual(plan(state).blocks);
  expect(plan(whole).durationMinutes).toBe(plan(state).durationMinutes);
  expect(whole.sets.filter(isDone)).toHaveLength(1);
  expect(whole.sets.filter(isPlanned)).toHaveLength(state.sets.filter(isPlanned).length - 1);
});

it('walks as long as there is time, and as long as planned once there is more', () => {
  const state = started([testBlock('walking', { sets: 1, durationSeconds: 1800, estimatedSeconds: 1800 })]);
  // The walk is a single set, which can't be left out in part: its 1800 seconds are cut to the 900
  // that fit into 15 minutes.
  const short = withShortenedWorkout(state, 15, LATER);
  const seconds = (of: typeof state) => left(of, 'walking').map(({ durationSeconds }) => durationSeconds);
  expect(seconds(short)).toEqual([900]);
  const shortening = shorteningOf(state, short);
  // The shortening remembers the planned length, so the way back gives 1800 and not the 900 that
  // the set holds by then.
  expect(shortening && seconds(withLengthBack(short, shortening, LATER))).toEqual([1800]);
});

it('has its supersets again with its full length, and what was changed since it was shortened stays', () => {
  const pair = {
    ...{ id: 'pair', kind: 'superset' as const, exerciseIds: ['db_bench', 'db_curl'] },
    ...{ transitionSeconds: 15, roundRestSeconds: 90 },
  };
  const blocks = ['barbell_bench', 'db_bench', 'db_curl'].map((id) => testBlock(id));
  const state = started(blocks, { exerciseGroups: [pair] });
  const short = withShortenedWorkout(state, 10, LATER);
  const shortening = shorteningOf(state, short);
  if (!shortening) throw new Error('Nothing was left out');
  expect(plan(short).exerciseGroups).toEqual([]);
  // The plan as started has its duration without the pair counted in, while the way back reckons
  // with it; hence withGroupDuration on the expected side.
  expect(plan(withLengthBack(short, shortening, LATER))).toEqual(withGroupDuration(plan(state)));

  const [kept = ''] = exerciseIds(short);
  // Changes the rest of an exercise that stayed, after the shortening. Restoring the old blocks as
  // they were would lose those 240 seconds.
  const rested = withPlan(short, (each) => withRestSeconds(each, kept, 240));
  const whole = withLengthBack(rested, shortening, LATER);
  expect(plan(whole).blocks.find(({ exerciseId }) => exerciseId === kept)).toMatchObject({
    restSeconds: 240,
    sets: 3,
  });
  const [gone = ''] = shortening.exerciseIds;
  // The user puts back by hand an exercise that was left out. Its sets are there already, so
  // getting the full length back must not add the old ones to them.
  const added = withAddedExercise(short, gone, moment);
  expect(left(withLengthBack(added, shortening, LATER), gone)).toEqual(left(added, gone));
  // The other way round: what the user took out after the shortening stays out.
  const without = withoutExercise(short, kept, LATER)?.state ?? short;
  expect(exerciseIds(withLengthBack(without, shortening, LATER))).not.toContain(kept);
});

describe('another exercise in the place of one', () => {
  const bench = testBlock('barbell_bench');
  const blocks = [bench, testBlock('pullup')];
  // Puts a stored plan into the cache whose first exercise can be swapped for the given ones,
  // while the second, with its empty list, has no offers. The bundle is valid from that morning
  // until ten days later, which takes in the moment of the edits.
  const offer = (...ids: readonly string[]) => {
    // A load that is merely guessed from a related lift; the test of the first set's reps depends
    // on the low confidence.
    const loadSuggestion = { source: 'related', confidence: 'low' } as PlanBlock['loadSuggestion'];
    const estimated = { suggestedLoadKg: 50, loadSuggestion };
    const alternatives = [
      ids.map((id) => ({ exerciseId: id, kind: 'other', block: testBlock(id, estimated) })),
      [],
    ];
    const decision = { kind: 'workout', plan: testPlan(blocks), reasons: [] };
    const bundle = {
      schemaVersion: 1,
      bundleId: 'a',
      userId: sampleId(7, 1),
      scope: 'week',
      issuedAt: '2026-03-02T05:00:00.000Z',
      expiresAt: '2026-03-12T05:00:00.000Z',
      days: [{ date: '2026-03-02', decision, alternatives }],
    } as unknown as PlanBundle;
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
  };
  // The cache belongs to the module and outlives a test, so offers left in it would decide what
  // the next one may swap.
  afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));
  const swap = (state: AppState, to: string, reason?: SwapReason, forGood = false) =>
    withReplacedExercise(state, { from: 'barbell_bench', to, reason, forGood }, moment);

  it('has as many sets as were left, and what was done stays', () => {
    offer('db_bench', 'pullup');
    const state = withDone(started(blocks), 'barbell_bench', 1);
    const swapped = swap(state, 'db_bench');
    if (!swapped) throw new Error('It was offered');
    expect(exerciseIds(swapped)).toEqual(['db_bench', 'pullup']);
    // Three sets were planned and one is done, so the new exercise gets the remaining two.
    expect(left(swapped, 'db_bench')).toHaveLength(2);
    expect(left(swapped, 'barbell_bench')).toEqual([]);
    expect(swapped.sets.filter(isDone)).toHaveLength(1);
    expect(swapped.equipment).toBe(state.equipment);
    // Refused although it was offered, as it is in the workout already; the plank after it is
    // refused because nobody offered it.
    expect(swap(state, 'pullup')).toBeNull();
    expect(swap(state, 'plank')).toBeNull();
  });

  it('asks for more in the first set where nobody knows the load', () => {
    offer('db_bench');
    const swapped = swap(started(blocks), 'db_bench');
    // The first set asks for 12 to find out what the guessed load is worth, and the others keep to
    // 8.
    expect(swapped && left(swapped, 'db_bench').map(({ reps }) => reps)).toEqual([12, 8, 8]);
  });

  it('is led up to as the old one was, unless that has begun', () => {
    const warmupSets = [{ loadKg: 30, reps: 8 }];
    const heavy = { suggestedLoadKg: 60, warmupSets };
    offer('incline_barbell_bench');
    const state = started([testBlock('barbell_bench', heavy), testBlock('pullup')]);
    const kinds = (of: AppState) => {
      const swapped = swap(of, 'incline_barbell_bench');
      return swapped && left(swapped, 'incline_barbell_bench').map(({ kind }) => kind);
    };
    // The new lift gets its own warm-up in place of the old one. Once a set of the old exercise is
    // done, as on the next line, none is asked for any more.
    expect(kinds(state)).toEqual(['warmup', 'working', 'working', 'working']);
    expect(kinds(withDone(state, 'barbell_bench', 1))).not.toContain('warmup');
  });

  it('stays off the floor for who can’t get down there, and so do later plans until that is taken back', () => {
    const state = started([testBlock('pushup'), testBlock('pullup')]);
    const offered = swapOptions(state, { plan: plan(state), blockIndex: 0, reason: 'floor', now: LATER });
    // An empty list of options would pass the check below without proving anything; the default
    // fails the test in that case.
    const [to = expect.unreachable()] = offered;
    const isOnFloor = (id: string) => exerciseById(id)?.demands.includes('floor');
    expect(offered.filter(isOnFloor)).toEqual([]);
    const swapped = withReplacedExercise(state, { from: 'pushup', to, reason: 'floor' }, moment);
    // The limit is stored in the profile and not in the workout, which is how later plans come to
    // respect it.
    expect(swapped?.profile.adaptiveLimits?.noFloor).toBe(true);
    const back = withReasonTakenBack(swapped ?? expect.unreachable(), 'pushup', state, LATER);
    expect(back.profile.adaptiveLimits).toBeUndefined();
  });

  it('takes out of a place only the kit that the user named, and asks of none that was lifted with just now', () => {
    offer('pushup');
    const state = started(blocks);
    const asked = (of: AppState) => possiblyMissing(of, { id: TEST_SESSION }, 'barbell_bench');
    // Before the first set the kit of the lift may be what is missing. After one set it was
    // evidently there, so the question falls away.
    expect(asked(state)).toEqual(['barbell', 'plates', 'bench']);
    expect(asked(withDone(state, 'barbell_bench', 1))).toEqual([]);
    // Without the one, plans would go on with the other.
    const cables = { ...state.equipment.availability, cable: 'present', cable_crossover: 'present' } as const;
    const gym = { ...state, equipment: { ...state.equipment, availability: cables } };
    expect(possiblyMissing(gym, { id: TEST_SESSION }, 'cable_row')).toEqual(['cable', 'cable_crossover']);
    const without = (missing: readonly string[]) =>
      withReplacedExercise(
        state,
        { from: 'barbell_bench', to: 'pushup', reason: 'missing', missing },
        moment,
      );
    // Saying that something is missing without naming it leaves the equipment the very same
    // object.
    expect(without([])?.equipment).toBe(state.equipment);
    const { availability } = without(['bench'])?.equipment ?? state.equipment;
    // Just the bench is gone; barbell and plates, which the lift needs too, are still there for
    // other exercises.
    expect(availability).toEqual({ ...state.equipment.availability, bench: 'absent' });
    const busy = swap(state, 'pushup', 'busy')?.equipment;
    // Kit in use stays present and is noted as busy for this session, so it isn't taken out of the
    // place for good.
    expect(busy?.availability.barbell).toBe('present');
    expect(busy?.busyOverrides).toContainEqual(
      expect.objectContaining({ equipmentId: 'barbell', sessionId: TEST_SESSION }),
    );
  });

  it.each<[SwapReason, boolean]>([
    ['pain', false],
    ['tooHard', false],
    ['busy', false],
    ['dislike', false],
    ['dislike', true],
  ])('can be taken back with what was said: %s', (reason, forGood) => {
    offer('pushup');
    const ready = withDone(started(blocks), 'barbell_bench', 1);
    // A rest day that was set before the swap. Pain asks for rest as well, and taking that back
    // must not remove this one.
    const restDays = ['2026-03-03'];
    const state = { ...ready, profile: { ...ready.profile, restDays } };
    const swapped = swap(state, 'pushup', reason, forGood);
    const removed = swapped && removedBySwap(state, swapped, { from: 'barbell_bench', to: 'pushup' }, LATER);
    if (!removed) throw new Error('It was offered');
    // A minute after the swap, so that an adjustment made by it would be in force if it had been
    // left behind.
    const now = '2026-03-02T17:31:00.000Z';
    const back = withExerciseBack(swapped, removed, now);
    expect(exerciseIds(back)).toEqual(exerciseIds(state));
    // The finished set isn't among the two: the old exercise has what was left of it, and the new
    // one has nothing planned.
    expect([left(back, 'barbell_bench').length, left(back, 'pushup').length]).toEqual([2, 0]);
    // The same object as before the swap, which also shows that a busy note is gone.
    expect(back.equipment).toBe(state.equipment);
    expect(back.profile.excludedExerciseIds).toEqual([]);
    expect(activeProgramAdjustments(back.profile, now)).toEqual([]);
    expect([back.profile.restDays, back.feedback.restRequested]).toEqual([restDays, false]);
  });

  it('leaves out for weeks what is too hard, and has a lift again whose kit was only taken', () => {
    offer('pushup');
    const state = started(blocks);
    // Eight weeks: 56 days from 2 March are 27 April.
    expect(swap(state, 'pushup', 'tooHard')?.profile.programAdjustments).toMatchObject([
      {
        kind: 'avoidExercise',
        exerciseIds: ['barbell_bench'],
        endsAtUtc: '2026-04-27T17:30:00.000Z',
        reason: 'tooHard',
      },
    ]);
    // A heavier bar is there for most, so that it may come back.
    expect(swap(state, 'pushup', 'tooEasy')?.profile.programAdjustments).toMatchObject([
      { exerciseIds: ['barbell_bench'], endsAtUtc: '2026-04-27T17:30:00.000Z' },
    ]);
    // The heaviest barbell load here is the 20 kg that is already lifted. As it can't get heavier,
    // the exercise is avoided without an end, and an easier relative goes with it.
    const equipment = { ...state.equipment, availableLoadsKg: { barbell: [20] } };
    const block = testBlock('barbell_bench', { suggestedLoadKg: 20 });
    expect(
      swap({ ...started([block]), equipment }, 'pushup', 'tooEasy')?.profile.programAdjustments,
    ).toMatchObject([{ exerciseIds: ['barbell_bench', 'wall_pushup'], endsAtUtc: null }]);
    const busy = swap(state, 'pushup', 'busy');
    // Busy kit says nothing about the exercise itself, so the profile is the same object; the
    // session notes what the new one stands in for.
    expect(busy?.profile).toBe(state.profile);
    expect(busy?.sessions).toMatchObject([{ standIns: { pushup: 'barbell_bench' } }]);
  });

  it('is done with whatever was offered, also what later plans leave out as too hard, too', () => {
    const state = started([testBlock('cable_curl')]);
    const choice = { from: 'cable_curl', to: 'machine_biceps_curl', reason: 'tooHard' } as const;
    const swapped = withReplacedExercise(state, choice, moment);
    expect(swapped && exerciseIds(swapped)).toEqual([choice.to]);
  });

  it('asks for less in what else presses once a press hurts, until that is taken back', () => {
    offer('pushup');
    // The overhead press is last and shares a muscle with the bench press, the pull-up in the
    // middle is there to stay as it is.
    const state = started([...blocks, testBlock('barbell_ohp', { repRange: [4, 6], targetRir: 2 })]);
    const hurt = swap(state, 'pushup', 'pain') ?? expect.unreachable();
    const asked = (of: AppState, exerciseId: string) => left(of, exerciseId).map(({ reps }) => reps ?? 0);
    // One rep less in each set, and in the plan 4 to 6 becomes 3 to 5 with one more in reserve.
    expect(asked(hurt, 'barbell_ohp')).toEqual(asked(state, 'barbell_ohp').map((reps) => reps - 1));
    expect(plan(hurt).blocks.at(-1)).toMatchObject({ repRange: [3, 5], targetRir: 3 });
    expect(asked(hurt, 'pullup')).toEqual(asked(state, 'pullup'));
    const removed = removedBySwap(state, hurt, { from: 'barbell_bench', to: 'pushup' }, LATER);
    const back = removed ? withExerciseBack(hurt, removed, LATER) : expect.unreachable();
    // Range, target and reasons are all as before, so the block could be eased anew if the pain
    // came back.
    expect(plan(back).blocks.at(-1)).toEqual(plan(state).blocks.at(-1));
    expect(asked(back, 'barbell_ohp')).toEqual(asked(state, 'barbell_ohp'));
  });

  it('ends what hurts, with a rest that is over in a day', () => {
    offer('pushup');
    const state = started(blocks);
    // Pain rules the exercise out, lists it as painful and asks for rest, with the time of the
    // report kept beside it.
    expect(swap(state, 'pushup', 'pain')).toMatchObject({
      profile: {
        excludedExerciseIds: ['barbell_bench'],
        painfulExercises: [{ exerciseId: 'barbell_bench' }],
      },
      feedback: { restRequested: true },
      feedbackReportedAtUtc: LATER,
    });
    // Dislike is milder: six weeks, which from 2 March end on 13 April, and no exclusion unless it
    // is meant for good.
    expect(swap(state, 'pushup', 'dislike')?.profile).toMatchObject({
      excludedExerciseIds: [],
      programAdjustments: [{ exerciseIds: ['barbell_bench'], endsAtUtc: '2026-04-13T17:30:00.000Z' }],
    });
    expect(swap(state, 'pushup', 'dislike', true)?.profile.excludedExerciseIds).toEqual(['barbell_bench']);
  });
});

it('passes over what was ruled out when it says what comes next', () => {
  const state = started([testBlock('barbell_bench'), testBlock('pullup')]);
  // The sets of the first exercise are all still planned; it is the list of ruled-out ids that
  // moves the choice on to the second.
  expect(nextTrainingSet(plan(state), state.sets, ['barbell_bench'])?.event.exerciseId).toBe('pullup');
});

it('leaves out an optional part with its sets', () => {
  const state = started([testBlock('plank', { role: 'warmup' }), testBlock('barbell_bench')]);
  const short = withoutPart(state, 'warmup', LATER, 'Skipped');
  expect(exerciseIds(short)).toEqual(['barbell_bench']);
  expect(left(short, 'plank')).toEqual([]);
  // No block has that role any more, so the second call finds nothing to take out and returns its
  // argument.
  expect(withoutPart(short, 'warmup', LATER, 'Skipped')).toBe(short);
});

it('learns from what the user says of an exercise', () => {
  const state = withDone(started([testBlock('barbell_bench')]), 'barbell_bench', 2);
  const hard = withExerciseAnswer(state, 'barbell_bench', 'tooHard', LATER);
  // Two sets are done and the label goes to the second of them: not to the first, and not to the
  // third, which is still planned.
  expect(hard.sets.map(({ effortLabel }) => effortLabel)).toEqual([null, 'hard', null]);
  expect(hard.exerciseFeedbackLog).toMatchObject([{ answer: 'tooHard', sessionId: TEST_SESSION }]);
  const loved = withExerciseAnswer(hard, 'barbell_bench', 'enjoyed', LATER);
  // Said a second time, it must not add the favourite again.
  expect(withExerciseAnswer(loved, 'barbell_bench', 'enjoyed', LATER).profile.favoriteExerciseIds).toEqual([
    'barbell_bench',
  ]);
});

it('asks an added set for no more than the one before it did', () => {
  const state = withDone(started([testBlock('barbell_bench')]), 'barbell_bench', 3);
  // The third set fell short with 3 reps, and the added one follows what was really done there,
  // not the plan.
  const tired = state.sets.map((set, place) => (place === 2 ? { ...set, reps: 3 } : set));
  expect(withAddedSet({ ...state, sets: tired }, 'barbell_bench', moment).sets.at(-1)?.reps).toBe(3);
});

it('lists sets as they are done, each kind with its own numbers', () => {
  const bench = testBlock('barbell_bench', {
    suggestedLoadKg: 60,
    warmupSets: [{ loadKg: 20, reps: 10 }],
  });
  const dropped = withDropSet(started([bench]), 'barbell_bench', moment);
  // Adds a warm-up and a working set after the drop set, so that the order in the log differs from
  // the order of doing.
  const state =
    dropped &&
    withAddedSet(withAddedSet(dropped, 'barbell_bench', moment, 'warmup'), 'barbell_bench', moment);
  expect(dropped?.sets.at(-1)?.load).toMatchObject({ value: 100, unit: 'lb' });
  // 9.072 kg are 20 lb, and the drop set goes down to 15 lb, a round number in the unit of the
  // gym.
  const dumbbells = started([testBlock('db_bench', { suggestedLoadKg: 9.072 })]);
  expect(withDropSet(dumbbells, 'db_bench', moment)?.sets.at(-1)?.load.value).toBe(15);
  const rows = exerciseRows(state?.sets ?? []);
  // The later warm-up moves to the front as number 2. The drop set keeps the 3 of the set it hangs
  // on, so the working set added after it is 4.
  expect(rows.map(({ set, index }) => `${set.kind} ${index}`)).toEqual([
    'warmup 1',
    'warmup 2',
    'working 1',
    'working 2',
    'working 3',
    'dropSegment 3',
    'working 4',
  ]);
});

it('compares with the last workout, not with the one that was stored last', () => {
  const set = firstOf(started([testBlock('barbell_bench')]).sets);
  const at = (sessionId: string, occurredAtUtc: string) => ({ ...set, sessionId, occurredAtUtc });
  // The newer workout comes first in the list, so taking the last entry would give the one from
  // January.
  const history = [at('new', '2026-02-20T10:00:00.000Z'), at('old', '2026-01-02T10:00:00.000Z')];
  expect(lastSession(history, TEST_SESSION)).toEqual([history[0]]);
});

// Each of these would otherwise have to make up a session; callers can tell by identity that
// nothing happened.
it('changes nothing without a running workout', () => {
  const idle = initialState();
  expect(withPlan(idle, () => testPlan([]))).toBe(idle);
  expect(withAddedSet(idle, 'barbell_bench', moment)).toBe(idle);
  expect(withShortenedWorkout(idle, 10, LATER)).toBe(idle);
});
