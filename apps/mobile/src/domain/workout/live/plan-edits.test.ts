/*
 * Tries out what a user can change in a plan while they train: add an exercise, take one out and
 * put it back, swap one for another, or leave a workout in which nothing was done. Each test
 * derives its own state from one shared base and compares what the edit returns, without any
 * screen. The swaps also read the plans cached on the phone, which are no part of that state: a
 * test has to fill this cache before it asks for options, and it is emptied after each of them.
 */
import type { StartingLift } from '@velmo/contracts';
import { type BlockAlternative, needsCalibration, type PlanBundle } from '@velmo/training-engine';
import { afterEach, describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { blockForAddedExercise } from '../../training/plans/added-exercise';
import { prescriptionForAdded } from '../../training/plans/first-loads';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../training/plans/plan-cache';
import { busyBackups, substituteOptions, swapOptions } from '../../training/plans/swap-options';
import { swapBlock } from '../../training/plans/swaps';
import { exerciseRest } from '../../training/program/adjustment-changes';
import { testBlock, testPlan } from '../sample-workout.testing';
import {
  discardEmptySession,
  withAddedBlock,
  withBlockAt,
  withoutBareWorkout,
  withoutBlock,
} from './plan-edits';

const NOW = '2026-03-02T17:00:00.000Z';
const state: AppState = { ...initialState(), timezone: 'Africa/Cairo', cloudOwnerId: sampleId(7, 1) };
/**
 * The sample sets are handed over to the user of this state, so that the log and the profile
 * belong to the same person.
 */
const as = (profile: Partial<AppState['profile']>, sets: AppState['sets'] = []) => ({
  ...state,
  profile: { ...state.profile, ...profile },
  sets: sets.map((set) => ({ ...set, userId: state.id })),
});

describe('an added exercise', () => {
  // The goal decides the reps and the rest, as 4 to 6 with 180 seconds for strength against 12 to
  // 20 with 60 for endurance. Experience changes the number of sets: the same squat has 2 for a
  // beginner and 3 for somebody advanced. With an empty log there is no load to propose.
  it.each([
    ['barbell_squat', { goal: 'strength', experience: 'beginner' }, [2, [4, 6], 180]],
    ['barbell_squat', { goal: 'strength', experience: 'advanced' }, [3, [4, 6], 180]],
    ['db_curl', { goal: 'hypertrophy', experience: 'advanced' }, [3, [8, 12], 90]],
    ['db_curl', { goal: 'endurance', experience: 'advanced' }, [2, [12, 20], 60]],
  ] as const)('%s for %j is done as %j', (exerciseId, profile, [sets, repRange, restSeconds]) => {
    const { block, suggestion } = blockForAddedExercise(as(profile), exerciseId, NOW);
    expect(block).toMatchObject({ sets, repRange, restSeconds, targetRir: 2, suggestedLoadKg: null });
    expect(suggestion).toBeNull();
  });

  it('takes the load of last time, unless that hurt', () => {
    // The second number of a sample set is its workout. The third workout hurt, so the second one
    // counts, and its 100 lb must come out in kilos: 100 × 0.45359 = 45.359.
    const last = sampleSet(2, 2, { load: { ...sampleSet(1).load, value: 100, unit: 'lb' } });
    const hurt = sampleSet(3, 3, { painReported: true });
    const { block } = blockForAddedExercise(as({}, [sampleSet(1, 1), last, hurt]), 'barbell_bench', NOW);
    expect(block.suggestedLoadKg).toBeCloseTo(45.359, 3);
    expect(block.loadSuggestion?.label.en).toBe('Same weight as last time');
    // No set is there to find what is known.
    expect(needsCalibration(block, { logging: 'repsLoad', loadSemantics: 'barTotal' })).toBe(false);
  });

  it('asks for no more reps than went with that load, whatever it takes the place of', () => {
    const last = sampleSet(2, 2, { reps: 9 });
    const added = { exerciseId: 'barbell_bench', events: [last], now: NOW, targetRir: 2 };
    // Nine reps were done last. A range of 12 to 14 begins too high for that load, so its lower
    // end falls to 9 while the upper one stays; 8 to 12 holds the 9 already and is left as it is.
    const rangeFor = (repRange: [number, number]) =>
      prescriptionForAdded(state, { ...added, repRange })?.repRange;
    expect([rangeFor([12, 14]), rangeFor([8, 12])]).toEqual([
      [9, 14],
      [8, 12],
    ]);
  });

  it('begins with what the setup heard of it, while nothing was logged', () => {
    const told: StartingLift = {
      id: 'bench',
      slot: 'bench',
      exerciseId: 'barbell_bench',
      loadKg: 80,
      entered: { value: 80, unit: 'kg' },
      reps: 8,
      rir: null,
      recency: '2w',
      equipmentProfileId: state.equipment.id,
      source: 'onboarding_self_report',
      confidence: 'medium',
      recordedAtUtc: NOW,
    };
    const { block } = blockForAddedExercise(as({ startingLifts: [told] }), 'barbell_bench', NOW);
    // Only bounds are checked, not a number: the first load may be lighter than the 80 kg that
    // were told, but never above them.
    expect(block.suggestedLoadKg).toBeGreaterThan(55);
    expect(block.suggestedLoadKg).toBeLessThanOrEqual(80);
    expect(block.loadSuggestion?.source).toBe('self_report');
  });

  it('begins by a lift like it, as plans do, where nothing else tells', () => {
    // All three sets are of the bench, and none is of the chest press that is added. The load must
    // therefore come from the other lift, and the suggestion has to name it.
    const pressed = [1, 2, 3].map((n) => sampleSet(n, n, { occurredAtUtc: `2026-02-2${n}T17:00:00.000Z` }));
    const { block } = blockForAddedExercise(as({}, pressed), 'chest_press', NOW);
    expect(block.loadSuggestion).toMatchObject({ source: 'related', relatedExerciseId: 'barbell_bench' });
    expect(block.suggestedLoadKg).toBeGreaterThan(40);
    expect(block.suggestedLoadKg).toBeLessThan(80);
  });

  it('leaves as much in reserve as the lifts around it', () => {
    const running = sampleSession(1, { status: 'active', finishedAt: null });
    // Each block of the running workout leaves four reps in reserve. The added one must take over
    // the 4, and its load must be reckoned for the same 4, or the weight wouldn't fit the effort
    // that is asked for.
    const blocks = running.plan.blocks.map((block) => ({ ...block, targetRir: 4 }));
    const easyWeek = {
      ...as({}, [sampleSet(1, 0)]),
      sessions: [{ ...running, plan: { ...running.plan, blocks } }],
    };
    const { block } = blockForAddedExercise(easyWeek, 'barbell_bench', NOW);
    expect(block).toMatchObject({ targetRir: 4, loadSuggestion: { targetRir: 4 } });
  });

  it.each([
    ['goes on beyond its range with whoever did so in each set', 'barbell_bench', 15, [8, 15]],
    ['keeps its range where nothing counts reps', 'plank', null, [8, 12]],
  ] as const)('%s', (_what, exerciseId, reps, expected) => {
    // The range that is exceeded stands in the plan of the earlier workout, so that workout has to
    // be in the state along with its sets. With 15 reps in both sets the upper end rises from 12
    // to 15 and the lower one stays at 8; a plank has no reps that could move it.
    const blocks = [testBlock(exerciseId, { repRange: [8, 12] })];
    const before = {
      ...as({}, [sampleSet(1, 1, { exerciseId, reps }), sampleSet(2, 1, { exerciseId, reps })]),
      sessions: [sampleSession(1, { plan: testPlan(blocks) })],
    };
    expect(blockForAddedExercise(before, exerciseId, NOW).block.repRange).toEqual(expected);
  });

  it('is timed where its sets are', () => {
    const { block } = blockForAddedExercise(state, 'plank', NOW);
    expect(block).toMatchObject({ sets: 2, restSeconds: 60, durationSeconds: expect.any(Number) });
    // An id that the catalogue doesn't know throws, so callers must not expect an empty block or
    // null for it.
    expect(() => blockForAddedExercise(state, 'nothing', NOW)).toThrow('Unknown exercise');
  });
});

it('takes an exercise out of a plan and puts it back where it was', () => {
  const plan = testPlan(['barbell_bench', 'pullup', 'db_curl'].map((id) => testBlock(id)));
  const removed = withoutBlock(plan, 'pullup');
  if (!removed) throw new Error('It was there');
  // Only the exercise's own time goes: the warm-up and the buffer stay whole, and the two blocks
  // that are left take 1200 seconds together.
  expect(removed.plan.estimatedSeconds).toBe(plan.warmupSeconds + plan.bufferSeconds + 1200);
  expect(withBlockAt(removed.plan, removed.block, removed.index).blocks).toEqual(plan.blocks);
  // The very same object comes back when the exercise is in the plan already, so undoing twice
  // can't put it there twice.
  expect(withBlockAt(plan, removed.block, 0)).toBe(plan);
  const ids = (index: number) =>
    withBlockAt(removed.plan, removed.block, index).blocks.map(({ exerciseId }) => exerciseId);
  // Places outside the plan are allowed: -3 is raised to 0, and 99 lies behind the last block,
  // which makes it the third of three.
  expect([ids(-3)[0], ids(99)[2]]).toEqual(['pullup', 'pullup']);
  const [bench] = plan.blocks;
  const twice = testPlan(bench ? [bench, bench] : []);
  // When an exercise stands in a plan twice, only the first of them is taken out.
  expect(withoutBlock(twice, 'barbell_bench')?.plan.blocks).toEqual([bench]);
  expect(withoutBlock(plan, 'plank')).toBeNull();
  // Without a cool-down the new block goes to the end, which is place 3 after three blocks. With
  // one at place 3 it goes in front of that, so both plans expect the same number.
  const stretched = testPlan([...plan.blocks, testBlock('childs_pose', { role: 'cooldown' })]);
  for (const [before, place] of [[plan, 3] as const, [stretched, 3] as const]) {
    const { blocks } = withAddedBlock(before, testBlock('plank'));
    expect(blocks.findIndex(({ exerciseId }) => exerciseId === 'plank')).toBe(place);
  }
});

it('throws a workout away in which nothing is left of what was done', () => {
  const session = sampleSession(1, { status: 'active' });
  // The first two belong to the workout but don't count as done, one being deleted and the other
  // aborted, so they vanish altogether. The third is of another workout and must be left
  // untouched.
  const sets = [
    sampleSet(1, 1, { deletedAtUtc: NOW }),
    sampleSet(2, 1, { completion: 'aborted' }),
    sampleSet(3, 2),
  ];
  const before = { ...state, sessions: [session], sets };
  expect(discardEmptySession(before, session.id, NOW)).toMatchObject({ sessions: [], sets: [sets[2]] });
  expect(discardEmptySession({ ...before, sets: [sampleSet(4, 1)] }, session.id, NOW)).toBeNull();
  const plan = testPlan([testBlock('arm_circles', { role: 'warmup' }), testBlock('barbell_bench')]);
  const begun = { ...before, sessions: [{ ...session, plan }] };
  const warmedUp = { ...begun, sets: [sampleSet(4, 1, { exerciseId: 'arm_circles' })] };
  // A finished warm-up doesn't keep the workout alive, but its set was done. It therefore stays in
  // the log marked as deleted, unlike sets that were never done, which are dropped.
  expect(discardEmptySession(warmedUp, session.id, NOW)?.sets).toMatchObject([{ deletedAtUtc: NOW }]);
});

it('ends a workout that was left with nothing in it, and no other', () => {
  const session = sampleSession(1, { status: 'active', plan: testPlan([]) });
  // The first case meets all conditions for removal, and each later one breaks just one of them: a
  // block, a note, another status or a set that was done. The set is noticed only by the
  // discarding itself, which then gives null, and the state stays as it was.
  const left = (changed: Partial<typeof session>, sets: AppState['sets'] = []) =>
    withoutBareWorkout({ ...state, sessions: [{ ...session, ...changed }], sets }, session.id, NOW).sessions;
  expect(left({})).toEqual([]);
  expect(left({ plan: testPlan([testBlock('plank')]) })).toHaveLength(1);
  expect(left({ note: 'With Sara' })).toHaveLength(1);
  expect(left({ status: 'completed' })).toHaveLength(1);
  expect(left({}, [sampleSet(1, 1)])).toHaveLength(1);
});

describe('a swap', () => {
  const plan = testPlan([
    testBlock('barbell_bench'),
    testBlock('pullup'),
    testBlock('plank', { role: 'warmup' }),
  ]);
  const alternative = (exerciseId: string, kind: BlockAlternative['kind']) => ({
    exerciseId,
    kind,
    block: testBlock(exerciseId),
  });
  // The lists go by the place of the block in the plan, so the first belongs to the bench and the
  // others are empty. The pullup is among them although the plan has it already, and must
  // therefore never be offered.
  const alternatives = [
    [
      alternative('machine_chest_press', 'variation'),
      alternative('db_bench', 'busy'),
      alternative('pullup', 'busy'),
      alternative('pushup', 'busy'),
    ],
    [],
    [],
  ];
  // The bundle has the cloud id of the state as its owner, and NOW lies between its issue and its
  // expiry. The cast lets it hold just a part of what a real one has.
  const bundle = {
    schemaVersion: 1,
    bundleId: 'a',
    userId: state.cloudOwnerId,
    scope: 'week',
    issuedAt: '2026-03-02T05:00:00.000Z',
    expiresAt: '2026-03-12T05:00:00.000Z',
    days: [{ date: '2026-03-02', decision: { kind: 'workout', plan, reasons: [] }, alternatives }],
  } as unknown as PlanBundle;
  const cached = () => setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
  // The cache outlives a single test; left full, it would give the next one alternatives where
  // that expects no plan to know of any.
  afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));
  const request = { plan, blockIndex: 0, now: NOW };

  it('offers the usual ones where no plan knows of the exercise, with as much to do', () => {
    expect(swapOptions(state, request)).toContain('db_bench');
    const rest = exerciseRest('pushup', 'tooHard', { now: NOW, source: 'user' });
    // Resting the pushup as too hard must also keep out the dip, but not the dumbbell press.
    const told = as({ experience: 'intermediate', programAdjustments: rest ? [rest] : [] });
    expect(swapOptions(told, request)).toContain('db_bench');
    expect(swapOptions(told, request)).not.toContain('dip');
    const ride = testBlock('cycling', { sets: 1, durationSeconds: 1800 });
    const cardio = { plan: testPlan([ride]), blockIndex: 0, now: NOW };
    expect(swapOptions(state, cardio)).toContain('treadmill_walk');
    expect(swapOptions(state, cardio)).not.toContain('plank');
    // The new exercise takes over the amount of the old one, here one set of 1800 seconds, instead
    // of what it would get by itself.
    expect(swapBlock(state, { ...cardio, replacementId: 'treadmill_walk' })?.block).toMatchObject({
      sets: 1,
      durationSeconds: 1800,
    });
  });

  it('offers what the plan came with, for busy kit what was meant for that first', () => {
    cached();
    expect(swapOptions(state, request)).toEqual(['machine_chest_press', 'db_bench', 'pushup']);
    expect(swapOptions(state, { ...request, reason: 'busy' })).toEqual([
      'db_bench',
      'pushup',
      'machine_chest_press',
    ]);
    // After a press that hurt, its like isn't offered.
    const sore = as({
      excludedExerciseIds: ['incline_db_press'],
      painfulExercises: [{ exerciseId: 'incline_db_press', atUtc: NOW }],
    });
    // The dumbbell bench is gone as well, though only the incline press hurt. That leaves two of
    // the plan's own, and the chest press fills the third place.
    expect(swapOptions(sore, { ...request, reason: 'busy' })).toEqual([
      'pushup',
      'machine_chest_press',
      'chest_press',
    ]);
    // Each main exercise gets one backup, the first that was meant for busy kit. The pullup has an
    // empty list and gets null, and the warm-up isn't named at all.
    expect(busyBackups(state, { plan, now: NOW })).toEqual({ barbell_bench: 'db_bench', pullup: null });
    expect(substituteOptions({ exerciseId: 'barbell_bench', limit: 2 })).toEqual([
      'machine_chest_press',
      'db_bench',
    ]);
  });

  it('offers first what the user has long done for the same, but not to who is bored', () => {
    cached();
    // Three workouts with the incline press bring it to the front, although the plan doesn't list
    // it. Without the first of them, two are left, and it isn't offered at all.
    const dones = [1, 2, 3].map((week) =>
      sampleSet(week, week, {
        exerciseId: 'incline_db_press',
        occurredAtUtc: `2026-02-0${week}T17:00:00.000Z`,
      }),
    );
    const practised = { ...state, sets: dones };
    expect(swapOptions(practised, request)[0]).toBe('incline_db_press');
    expect(swapOptions(practised, { ...request, reason: 'bored' })[0]).toBe('machine_chest_press');
    expect(swapOptions({ ...state, sets: dones.slice(1) }, request)).not.toContain('incline_db_press');
  });

  it('offers what suits the reason and never its opposite, with more of its kind where the plan has little', () => {
    const lifts = testPlan([testBlock('db_rdl'), testBlock('db_bench'), testBlock('goblet_squat')]);
    const day = {
      date: '2026-03-02',
      decision: { kind: 'workout', plan: lifts, reasons: [] },
      alternatives: [
        ['barbell_rdl', 'single_leg_rdl', 'seated_leg_curl'],
        ['incline_db_press', 'diamond_pushup', 'chest_press'],
        ['bodyweight_squat', 'db_split_squat'],
      ].map((ids) => ids.map((id) => alternative(id, 'variation'))),
    };
    const cachedLifts = { ...bundle, days: [day] } as unknown as PlanBundle;
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle: cachedLifts, variant: '' }] });
    const offered = (blockIndex: number, reason: string, missing?: readonly string[]) =>
      swapOptions(state, { plan: lifts, blockIndex, now: NOW, reason, missing });
    // For pain or too hard, the other hip hinges of the plan's list give way to leg curls; for too
    // easy it is the reverse. Each answer has three entries, so what the list lacks is filled up
    // from outside it.
    expect(['pain', 'tooHard', 'tooEasy'].map((reason) => offered(0, reason))).toEqual([
      ['seated_leg_curl', 'lying_leg_curl', 'leg_curl'],
      ['seated_leg_curl', 'lying_leg_curl', 'cable_pull_through'],
      ['barbell_rdl', 'single_leg_rdl', 'bodyweight_single_leg_rdl'],
    ]);
    // Without dumbbells the incline press drops out, the two others keep their order and the
    // barbell bench fills the gap. For too hard the diamond pushup is left out, while for too easy
    // it comes first and the chest press is missing.
    expect([
      offered(1, 'tooHard'),
      offered(1, 'tooEasy'),
      offered(1, 'missing', ['dumbbells']),
      offered(2, 'bored'),
    ]).toEqual([
      ['chest_press', 'incline_machine_press', 'incline_db_press'],
      ['diamond_pushup', 'dataset_1298', 'incline_db_press'],
      ['diamond_pushup', 'chest_press', 'barbell_bench'],
      ['db_split_squat', 'leg_press', 'bodyweight_squat'],
    ]);
  });

  it('offers no bar for dumbbells that are too hard, where the empty one is heavier', () => {
    const offeredFor = (suggestedLoadKg: number) => {
      const lifts = testPlan([testBlock('db_bench', { suggestedLoadKg })]);
      const alternatives = [['barbell_bench', 'incline_db_press'].map((id) => alternative(id, 'variation'))];
      const day = {
        date: '2026-03-02',
        decision: { kind: 'workout', plan: lifts, reasons: [] },
        alternatives,
      };
      const cachedLifts = { ...bundle, days: [day] } as unknown as PlanBundle;
      setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle: cachedLifts, variant: '' }] });
      return swapOptions(state, { plan: lifts, blockIndex: 0, now: NOW, reason: 'tooHard' });
    };
    // The load is that of one dumbbell, so the pair weighs 15 kg in the first case and 20 kg in
    // the second. Only from the second does the bar count as no step up.
    expect([7.5, 10].map((kg) => offeredFor(kg).includes('barbell_bench'))).toEqual([false, true]);
  });

  it('leaves out what the user can’t do, or what hurts the area they look after, since the plan was made', () => {
    cached();
    const offered = (change: Partial<typeof state.profile>) => {
      const profile = { ...state.profile, ...change };
      // The limit of 9 leaves room for the pushup to show up, so its absence means that it was
      // ruled out and not merely cut off.
      expect(substituteOptions({ exerciseId: 'barbell_bench', profile, limit: 9 })).not.toContain('pushup');
      return swapOptions({ ...state, profile }, request).filter((id) => isOffered.has(id));
    };
    // Only what the plan itself came with is compared; exercises that fill up the places of those
    // left out would otherwise change the expected lists.
    const isOffered = new Set(alternatives.flatMap((some) => some.map(({ exerciseId }) => exerciseId)));
    const careMode = { enabled: true, areas: ['wrist_hand'], stages: {} } as never;
    const withoutPushup = ['machine_chest_press', 'db_bench'];
    expect(offered({ careMode })).toEqual(['machine_chest_press']);
    expect(offered({ adaptiveLimits: { seatedOnly: false, arm: 'left' } })).toEqual(withoutPushup);
    expect(offered({ excludedExerciseIds: ['pushup'] })).toEqual(withoutPushup);
    const injury = { kind: 'injury', regions: ['wrist'], startsAtUtc: NOW, endsAtUtc: null } as never;
    expect(offered({ programAdjustments: [injury] })).not.toContain('pushup');
    const hurt = { ...state, profile: { ...state.profile, careMode } };
    // The swap checks this again by itself, so a choice made from a list that is out of date is
    // refused too.
    expect(swapBlock(hurt, { ...request, replacementId: 'pushup' })).toBeNull();
  });

  it('is looked for in every plan of the phone, the newest first', () => {
    const newer = {
      ...bundle,
      userId: 'somebody else',
      days: bundle.days.map((day) => ({
        ...day,
        alternatives: [[alternative('pushup', 'variation'), alternative('dips', 'variation')], [], []],
      })),
    };
    // Both have the same time of issue, so the later place in the cache makes the second one the
    // newer. Its pushup and dips come first, and the older plan fills the third place, though the
    // two have different owners.
    const bundles = [bundle, newer].map((each) => ({ bundle: each, variant: '' }));
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles });
    expect(substituteOptions({ exerciseId: 'barbell_bench' })).toEqual([
      'pushup',
      'dips',
      'machine_chest_press',
    ]);
  });

  it('takes nothing else', () => {
    cached();
    expect(swapBlock(state, { ...request, replacementId: 'db_bench' })?.plan.blocks[0]?.exerciseId).toBe(
      'db_bench',
    );
    // The curl is a known exercise but no alternative to the bench, so the swap gives null rather
    // than a changed plan.
    expect(swapBlock(state, { ...request, replacementId: 'db_curl' })).toBeNull();
  });
});
