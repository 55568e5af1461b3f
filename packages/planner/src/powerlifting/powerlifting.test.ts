import { MS_PER_DAY, type PlanBundleRequest, type PowerliftingSettings } from '@velmo/contracts';
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import {
  newCareMode,
  OFF_TRAINING_MIX,
  type PlanBlock,
  type ReasonToken,
  withCareStage,
} from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { trainedDays } from '../people/athlete.testing';
import { type LoggedSession, logged } from '../people/history.testing';
import { NOW, PERSON_ID, person } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';

const SQUATS: LoggedSession = { barbell_squat: [180, 4], leg_press: [240, 10] };
const BENCH: LoggedSession = { barbell_bench: [120, 4], barbell_row: [90, 8] };
const PULLS: LoggedSession = { barbell_deadlift: [210, 3], leg_curl: [60, 10] };
const events = logged(PERSON_ID, NOW, 12, [
  [6, SQUATS],
  [5, BENCH],
  [3, PULLS],
  [2, BENCH],
]);

function lifter(powerlifting: PowerliftingSettings = {}, details: Parameters<typeof person>[0] = {}) {
  return person({
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    events,
    ...details,
    profile: {
      goal: 'strength',
      style: 'powerlifting',
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 90,
      trainingMix: OFF_TRAINING_MIX,
      powerlifting: { startedAtUtc: '2026-01-30T08:00:00.000Z', ...powerlifting },
      ...details.profile,
    },
  });
}

const daysOf = (body: PlanBundleRequest) =>
  planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
    decision.kind === 'workout' ? [decision] : [],
  );
const firstBlock = (body: PlanBundleRequest): PlanBlock => {
  const block = daysOf(body)[0]?.plan.blocks[0];
  if (!block) throw new Error('No workout');
  return block;
};
const codesOf = (reasons: readonly ReasonToken[] = []) => reasons.map(({ code }) => code);
const setsOf = ({ setPlan }: PlanBlock) =>
  setPlan?.sets.map(({ kind, reps, rpe }) => `${kind} ${reps}@${rpe}`);

it.each(['beginner', 'intermediate'] as const)(
  'never asks a %s for less than was done as planned',
  (experience) => {
    const squats: LoggedSession = { barbell_squat: [80, 6] };
    // Many don't rate their sets.
    const unrated = logged(PERSON_ID, NOW, 1, [
      [9, squats],
      [7, squats],
    ]).map((set) => ({ ...set, rir: null, effortSource: 'unknown' as const }));
    const startedAtUtc = new Date(Date.parse(NOW) - 10 * MS_PER_DAY).toISOString();
    const profile = { experience, daysPerWeek: 2, scheduledWeekdays: [0, 3] };
    const squat = daysOf(lifter({ startedAtUtc }, { events: unrated, profile }))
      .flatMap(({ plan }) => plan.blocks)
      .find(({ exerciseId }) => exerciseId === 'barbell_squat');
    expect(squat?.suggestedLoadKg).toBeGreaterThanOrEqual(80);
  },
);

it('turns no sore shoulder back under a bar where one with handles stands', () => {
  const choices = { plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW } as const;
  const careMode = withCareStage(newCareMode({ areas: ['shoulder'], ...choices }), 'shoulder', 2, NOW);
  const squats = daysOf(lifter({}, { profile: { careMode } }))
    .flatMap(({ plan }) => plan.blocks)
    .flatMap(({ exerciseId, setPlan }) =>
      setPlan && exerciseById(exerciseId)?.pattern === 'squat' ? [exerciseId] : [],
    );
  expect(new Set(squats)).toEqual(new Set(['safety_bar_squat']));
});

it('asks for the same pounds again, though they are kept as kilograms', () => {
  const kg = 235 * 0.453_592_37;
  const done = logged(PERSON_ID, NOW, 1, [[7, { barbell_squat: [kg, 6], barbell_rdl: [kg, 6] }]]);
  const rated = done.map((set) => ({
    ...set,
    rir: 3,
    load: { ...set.load, value: 235, unit: 'lb' as const },
  }));
  const startedAtUtc = new Date(Date.parse(NOW) - 8 * MS_PER_DAY).toISOString();
  const next = daysOf(lifter({ startedAtUtc }, { events: rated, unit: 'lb' }))
    .flatMap(({ plan }) => plan.blocks)
    .find(({ exerciseId }) => exerciseId === 'barbell_rdl');
  expect(next?.suggestedLoadKg).toBeCloseTo(kg, 1);
});

it('begins Romanian deadlifts at more than half of what is pulled from the floor', () => {
  const hinge = daysOf(lifter())
    .flatMap(({ plan }) => plan.blocks)
    .find(({ exerciseId }) => exerciseId === 'barbell_rdl');
  expect((hinge?.suggestedLoadKg ?? 0) / 231).toBeGreaterThan(0.55);
});

it('finds the load of an exercise that helps a lift, however light its first one was', () => {
  const light = logged(PERSON_ID, NOW, 12, [
    [6, SQUATS],
    [5, BENCH],
    [3, { ...PULLS, barbell_rdl: [100, 6] }],
    [2, BENCH],
  ]).map((set) => (set.exerciseId === 'barbell_rdl' ? { ...set, rir: 5 } : set));
  const athlete = { benchKg: 145, bodyKg: 92, weeklyGain: 0.004, rates: true };
  const days = trainedDays(lifter({}, { events: light }), athlete, 9);
  const hinges = days
    .flatMap(({ sets }) => sets.filter(({ exerciseId }) => exerciseId === 'barbell_rdl'))
    .map(({ load }) => load.value ?? 0);
  expect(hinges.length).toBeGreaterThan(15);
  expect((hinges.at(-1) ?? 0) / (hinges[0] ?? 0)).toBeGreaterThan(1.35);
});

it('takes nothing from the next heavy day because light sets were rated as less light', () => {
  const days: [number, LoggedSession][] = [
    [9, { barbell_squat: [140, 6] }],
    [7, { barbell_bench: [100, 6] }],
    [4, { barbell_bench: [102.5, 4] }],
    [2, { barbell_squat: [140, 6] }],
  ];
  const rated = logged(PERSON_ID, NOW, 1, days).map((set) => ({ ...set, rir: set.reps === 4 ? 2 : 3 }));
  const startedAtUtc = new Date(Date.parse(NOW) - 9 * MS_PER_DAY).toISOString();
  const bench = firstBlock(lifter({ startedAtUtc }, { events: rated }));
  expect(bench).toMatchObject({ exerciseId: 'barbell_bench', suggestedLoadKg: 100 });
});

describe('a powerlifting week', () => {
  it('goes on after the last session, a heavy lift first', () => {
    expect(daysOf(lifter()).map(({ plan }) => plan.blocks[0]?.exerciseId)).toEqual([
      'barbell_squat',
      'barbell_bench',
      'barbell_deadlift',
      'barbell_bench',
    ]);
    const afterSquats = logged(PERSON_ID, NOW, 1, [
      [3, BENCH],
      [1, SQUATS],
    ]);
    expect(firstBlock(lifter({}, { events: afterSquats })).exerciseId).toBe('barbell_bench');
  });

  it('squats on no two days in a row, wherever in the week somebody begins', () => {
    const before = logged(PERSON_ID, NOW, 8, [
      [6, SQUATS],
      [5, BENCH],
      [3, PULLS],
    ]);
    const profile = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5] };
    const first = daysOf(lifter({}, { events: before, profile })).map(
      ({ plan }) => plan.blocks[0]?.exerciseId,
    );
    expect(first).toEqual([
      'close_grip_bench',
      'barbell_squat',
      'barbell_bench',
      'barbell_deadlift',
      'close_grip_bench',
    ]);
  });

  it('trains the upper body with other exercises while the bench is out of reach', () => {
    const excludedExerciseIds = ['barbell_bench'];
    const restrictedPatterns = ['horizontal_push'];
    const days = daysOf(lifter({}, { profile: { excludedExerciseIds, restrictedPatterns } }));
    expect(days.map(({ plan }) => plan.focus)).toEqual(['lower', 'upper', 'lower', 'upper']);
    expect(days.map(({ reasons }) => codesOf(reasons).includes('PL_LIFT_UNAVAILABLE'))).toEqual([
      false,
      true,
      false,
      true,
    ]);
  });
});

describe('a meet', () => {
  const week = (daysAway: number, benchOnly = false) => {
    const dateUtc = new Date(Date.parse('2026-03-01T12:00:00.000Z') + daysAway * MS_PER_DAY).toISOString();
    const trainingMix = { ...OFF_TRAINING_MIX, cardioDaysPerWeek: 2 };
    const body = lifter({ meet: { dateUtc, federation: 'ipf', benchOnly } }, { profile: { trainingMix } });
    return planDays(readPlanningRequest(body)).map(({ decision }) =>
      decision.kind === 'workout' ? decision.plan : null,
    );
  };

  it.each([0, 1, 2, 3, 4, 5, 6])('%i days away is a day of its own, with rest around it', (daysAway) => {
    const days = week(daysAway);
    expect(days[daysAway]).toMatchObject({ title: { en: 'Meet day' } });
    expect(days[daysAway]?.blocks.map((block) => [block.exerciseId, setsOf(block)])).toEqual(
      ['barbell_squat', 'barbell_bench', 'barbell_deadlift'].map((id) => [
        id,
        ['single 1@8', 'single 1@9', 'single 1@10'],
      ]),
    );
    for (const near of [daysAway - 2, daysAway - 1, daysAway + 1]) expect(days[near] ?? null).toBeNull();
  });

  it('leaves its day and the one before free where somebody of sixty has overlooked to confirm it', () => {
    const meet = { dateUtc: '2026-03-05T12:00:00.000Z', federation: 'ipf' } as const;
    const days = planDays(readPlanningRequest(lifter({ meet }, { profile: { birthYear: 1963 } })));
    const onDay = (date: string) => days.find((day) => day.date === date)?.decision.kind;
    expect([onDay('2026-03-04'), onDay('2026-03-05')]).not.toContain('workout');
  });

  it('has nobody lunge in the weeks before it', () => {
    const patternsOf = (daysAway: number) =>
      week(daysAway)
        .flatMap((plan) => plan?.blocks ?? [])
        .map(({ exerciseId }) => exerciseById(exerciseId)?.pattern);
    expect(patternsOf(70)).toContain('lunge');
    expect([14, 17, 20].flatMap(patternsOf)).not.toContain('lunge');
  });

  it('leaves two easy exercises at most beside the lifts in the week before its own', () => {
    const besideLifts = (daysAway: number) =>
      week(daysAway)
        .slice(0, 5)
        .flatMap((plan) => (plan ? [plan.blocks.filter(({ role, setPlan }) => !role && !setPlan)] : []))
        .filter(({ length }) => length > 0);
    const [before, far] = [besideLifts(13), besideLifts(27)];
    expect(Math.max(...far.map(({ length }) => length))).toBeGreaterThan(2);
    expect(before.length).toBeGreaterThan(2);
    expect(Math.max(...before.map(({ length }) => length))).toBe(2);
    expect(before.flat().filter(({ targetRir }) => targetRir < 4)).toEqual([]);
  });

  it('lets each lift come before it once more, the deadlift first', () => {
    const lifts = week(7).flatMap((plan) => plan?.blocks.map(({ exerciseId }) => exerciseId) ?? []);
    expect(lifts.filter((id) => id.startsWith('barbell'))).toEqual([
      'barbell_deadlift',
      'barbell_bench',
      'barbell_squat',
      'barbell_bench',
    ]);
    expect(week(3, true)[3]?.blocks.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_bench']);
  });
});

describe('the heavy lift', () => {
  it.each<[string, PowerliftingSettings, string[]]>([
    ['volume at first', { startedAtUtc: '2026-02-28T08:00:00.000Z' }, Array(4).fill('straight 6@7')],
    ['then weight', {}, ['top 4@8', ...Array(3).fill('backoff 5@7')]],
    [
      'then few heavy sets',
      { startedAtUtc: '2026-01-15T08:00:00.000Z' },
      ['top 2@8.5', ...Array(2).fill('backoff 3@7.5')],
    ],
    [
      'its first attempt two weeks before a meet',
      { meet: { dateUtc: '2026-03-14T08:00:00.000Z', federation: 'ipf' } },
      ['single 1@8', ...Array(2).fill('backoff 3@6')],
    ],
    [
      'little in the last week',
      { meet: { dateUtc: '2026-03-05T08:00:00.000Z', federation: 'ipf' } },
      Array(3).fill('straight 3@6'),
    ],
  ])('has %s', (_what, settings, sets) => {
    const block = firstBlock(lifter(settings));
    expect(setsOf(block)).toEqual(sets);
    expect(block.setPlan?.sets[0]?.loadKg).toBe(block.suggestedLoadKg);
  });

  it.each<[string, Parameters<typeof lifter>, string, number]>([
    ['low energy', [{}, { feedback: { energy: 'low' } }], 'PL_LOW_ENERGY_DAY', 7],
    [
      'no safeties',
      [{ startedAtUtc: '2026-01-15T08:00:00.000Z' }, { equipment: createDefaultEquipment('gym') }],
      'PL_NO_SAFETIES_CAP',
      8,
    ],
    [
      '60 years',
      [{ startedAtUtc: '2026-01-05T08:00:00.000Z' }, { profile: { birthYear: 1960 } }],
      'PL_COMPETITION_LIFT',
      8,
    ],
  ])('stays further from failure with %s', (_what, details, code, mostRpe) => {
    const block = firstBlock(lifter(...details));
    expect(codesOf(block.reasons)).toContain(code);
    expect(Math.max(...(block.setPlan?.sets.map(({ rpe = 0 }) => rpe) ?? [10]))).toBeLessThanOrEqual(mostRpe);
  });

  it('is light within two days of heavy work for the spine', () => {
    const heavy = logged(PERSON_ID, NOW, 1, [
      [4, SQUATS],
      [3, BENCH],
      [1.5, { barbell_deadlift: [240, 2] }],
      [1, BENCH],
    ]);
    const block = firstBlock(lifter({}, { events: heavy }));
    expect(block.exerciseId).toBe('barbell_squat');
    expect(codesOf(block.reasons)).toContain('PL_AXIAL_48H');
    expect(block.targetRir).toBe(3);
  });

  it('is left out for two days after it hurt', () => {
    const hurt = logged(PERSON_ID, NOW, 1, [
      [1.5, { barbell_squat: [150, 5] }],
      [1, BENCH],
      [0.9, PULLS],
      [0.8, BENCH],
    ]).map((set) => ({ ...set, painReported: set.exerciseId === 'barbell_squat' }));
    const [first] = daysOf(lifter({}, { events: hurt, options: { ignoreScheduledDay: true } }));
    expect(codesOf(first?.reasons)).toContain('PL_PAIN_LIFT_SKIPPED');
    expect(first?.plan.blocks.map(({ exerciseId }) => exerciseId)).not.toContainEqual(
      expect.stringMatching(/squat/),
    );
  });
});

describe('a requested max test', () => {
  const testRequestedAtUtc = '2026-02-28T08:00:00.000Z';

  it('leads to a heavy single over two lighter ones', () => {
    const block = firstBlock(lifter({ testRequestedAtUtc }));
    expect(setsOf(block)).toEqual(['single 1@8', 'single 1@9', 'single 1@10']);
    expect(codesOf(block.reasons)).toEqual(expect.arrayContaining(['PL_MAX_TEST', 'PL_TEST_SAFETY_SQUAT']));
  });

  it('counts reps where nothing would catch the bar', () => {
    const block = firstBlock(lifter({ testRequestedAtUtc }, { equipment: createDefaultEquipment('gym') }));
    expect(setsOf(block)).toEqual(['top 6@8']);
    expect(block.reasons).toContainEqual(
      expect.objectContaining({ code: 'PL_SET_PLAN', args: expect.objectContaining({ kind: 'rep_max' }) }),
    );
  });

  it('waits for a day with more energy', () => {
    const [first] = daysOf(lifter({ testRequestedAtUtc }, { feedback: { energy: 'low' } }));
    expect(codesOf(first?.reasons)).toContain('PL_TEST_POSTPONED');
  });
});

it('gives a back that deadlifted heavy a day ago, or at a meet, no deadlift', () => {
  const heavy = logged(PERSON_ID, NOW, 4, [
    [6, SQUATS],
    [4, BENCH],
    [1, PULLS],
  ]);
  const deadliftsWithMeetOn = (dateUtc: string) =>
    daysOf(lifter({ meet: { dateUtc, federation: 'ipf' } }, { events: heavy }))
      .slice(0, 2)
      .flatMap(({ plan }) => plan.blocks)
      .filter(({ exerciseId }) => exerciseId === 'barbell_deadlift');
  expect(deadliftsWithMeetOn('2026-03-08T12:00:00.000Z')).toEqual([]);
  expect(deadliftsWithMeetOn('2026-02-27T12:00:00.000Z')).toEqual([]);
});

it('begins the first Romanian deadlift with what a tested deadlift lets expect', () => {
  const max = (kg: number) => ({ kg, source: 'tested' as const, atUtc: NOW });
  const maxes = { squat: max(160), bench: max(110), deadlift: max(200) };
  const body = lifter({ startedAtUtc: NOW, emphasis: 'powerbuilding', maxes }, { events: [] });
  const first = daysOf(body)
    .flatMap(({ plan }) => plan.blocks)
    .find(({ exerciseId }) => exerciseId === 'barbell_rdl');
  expect(codesOf(first?.reasons)).toContain('PL_ACCESSORY_FROM_MAX');
  expect(first?.suggestedLoadKg).toBeGreaterThanOrEqual(95);
  expect(first?.suggestedLoadKg).toBeLessThanOrEqual(120);
});

it('has who tells nothing bench no less than they press with a close grip, from the second week on', () => {
  const profile = { experience: 'intermediate', daysPerWeek: 3, scheduledWeekdays: [0, 2, 5] } as const;
  const body = lifter(
    { startedAtUtc: NOW },
    { events: [], bodyweightKg: 65, profile: { ...profile, scheduledWeekdays: [0, 2, 5] } },
  );
  const blocks = trainedDays(body, { benchKg: 60, bodyKg: 65, weeklyGain: 0.006, rates: false }, 6).flatMap(
    ({ workout, sets }) =>
      (workout?.plan.blocks ?? []).map(({ exerciseId, repRange }) => ({
        exerciseId,
        reps: repRange[0],
        kg: sets.find((set) => set.exerciseId === exerciseId)?.load.value ?? 0,
      })),
  );
  const sixesWith = (id: string) =>
    blocks.filter(({ exerciseId, reps }) => exerciseId === id && reps === 6).map(({ kg }) => kg);
  const [found = 0] = sixesWith('close_grip_bench');
  expect(found).toBeGreaterThan(40);
  expect(Math.min(...sixesWith('barbell_bench').slice(1))).toBeGreaterThan(found - 2.5);
});

it.each([
  [2, [1, 4]],
  [3, [0, 2, 4]],
])('benches and presses with who wants size as well, on %i days a week', (daysPerWeek, scheduledWeekdays) => {
  const profile = { experience: 'intermediate', daysPerWeek, scheduledWeekdays } as const;
  const body = lifter(
    { emphasis: 'powerbuilding' },
    { events: [], profile: { ...profile, scheduledWeekdays } },
  );
  const days = trainedDays(body, { benchKg: 80, bodyKg: 80, weeklyGain: 0.006, rates: true }, 3).flatMap(
    ({ workout }) => (workout ? [workout.plan.blocks.map(({ exerciseId }) => exerciseId)] : []),
  );
  expect(days.filter((ids) => ids.includes('barbell_bench')).length).toBeGreaterThanOrEqual(daysPerWeek - 1);
  const presses = days.filter((ids) => ids.some((id) => exerciseById(id)?.pattern === 'horizontal_push'));
  expect(presses.length).toBeGreaterThan(days.length / 2);
  // Beside the heavy lift it is as with who lifts for size alone.
  const patterns = days.flat().map((id) => exerciseById(id)?.pattern);
  expect(patterns).toEqual(expect.arrayContaining(['elbow_flexion', 'elbow_extension']));
});

it('plans no second deadlift in a row that falls short, however well Romanian ones go', () => {
  const body = person({
    profile: {
      ...{ goal: 'strength', style: 'powerlifting', experience: 'intermediate', durationMinutes: 60 },
      powerlifting: { startedAtUtc: NOW },
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    bodyweightKg: 64,
  });
  const days = trainedDays(body, { benchKg: 42, bodyKg: 64, weeklyGain: 0.007, rates: false }, 9);
  const fellShort = days.flatMap(({ workout, sets }) => {
    const planned = workout?.plan.blocks.find(({ exerciseId }) => exerciseId === 'barbell_deadlift');
    const [first] = sets.filter(({ exerciseId }) => exerciseId === 'barbell_deadlift');
    return planned?.setPlan && first ? [(first.reps ?? 0) < (planned.setPlan.sets[0]?.reps ?? 0)] : [];
  });
  expect(fellShort.length).toBeGreaterThan(6);
  expect(fellShort.filter(Boolean).length).toBeLessThan(2);
});
