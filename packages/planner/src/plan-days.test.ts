import {
  type CareCheckIn,
  MS_PER_DAY,
  muscleIdSchema,
  type PlanBundleRequest,
  type ProgramAdjustment,
  planBundleRequestSchema,
  type SetEvent,
} from '@velmo/contracts';
import { directMuscles, EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import {
  applyCareRestrictions,
  isBarredByCare,
  isExerciseEligible,
  isExtraBlock,
  isForYoungerYears,
  OFF_TRAINING_MIX,
  olderAdult,
  type PlanBlock,
  type PlanBundleDay,
  renderReasonTokens,
  type SessionPlan,
} from '@velmo/training-engine';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { checkedDays } from './checked-days';
import { isWeighed } from './lifting/lift-kinds';
import { FOR_IDLE_HIPS, FOR_IDLE_LEGS, SEATED_FOR_TRUNK, WITHOUT_STATION } from './lifting/stand-ins';
import { unprovenIds } from './lifting/too-heavy';
import { type LoggedSession, logged } from './people/history.testing';
import { NOW, PEOPLE, PERSON_ID, person, placeWith } from './people/people.testing';
import { planOnce as plan, SAME_PEOPLE } from './people/plan-once.testing';
import { anybody } from './people/random-people.testing';
import { planDays } from './plan-days';
import { PLANNED_EXERCISES } from './planned-exercises';
import { readPlanningRequest } from './planning-request';
import { withOwnSeat } from './today';

const planAnew = (body: PlanBundleRequest) => planDays(readPlanningRequest(body));
const workoutsOf = (days: readonly PlanBundleDay[]): SessionPlan[] =>
  days.flatMap(({ decision }) => (decision.kind === 'workout' ? [decision.plan] : []));
const plansOf = (days: readonly PlanBundleDay[]) => [
  ...workoutsOf(days),
  ...days.flatMap(({ sessions }) => sessions.map((session) => session.plan)),
];
const liftingOf = (days: readonly PlanBundleDay[]) =>
  workoutsOf(days).filter(
    ({ focus }) => !['cardio', 'mobility', 'stretch', 'functional', 'care'].includes(focus),
  );

/** The muscles with a weekly target for which something can be done at the place. */
function trainable(body: PlanBundleRequest): string[] {
  const { profile, equipment, now } = body;
  const able = applyCareRestrictions(profile);
  // Nobody who is older has to try whether a pull-up goes.
  const untried = olderAdult(profile, now) ? unprovenIds(readPlanningRequest(body)) : new Set<string>();
  const lifts = EXERCISES.filter(
    (exercise) =>
      ['resistance', 'calisthenics'].includes(exercise.modality) &&
      exercise.reviewStatus !== 'sourceImported' &&
      exercise.autoPlan !== false &&
      isExerciseEligible(exercise, able, equipment) &&
      !isForYoungerYears(exercise, profile, now) &&
      !untried.has(exercise.id),
  );
  return Object.keys(profile.weeklyTargets).filter((muscle) =>
    lifts.some(({ muscles }) =>
      muscles.some(
        ({ muscleId, role, setCredit }) => muscleId === muscle && role === 'direct' && setCredit > 0,
      ),
    ),
  );
}

const liftingMinutes = ({ blocks, estimatedSeconds }: SessionPlan): number =>
  (estimatedSeconds -
    blocks.filter(isExtraBlock).reduce((total, block) => total + block.estimatedSeconds, 0)) /
  60;

const [UNKNOWN_REASON] = renderReasonTokens([{ code: 'NO_SUCH_REASON' }], 'en');
const isCareDrill = ({ reasons }: PlanBlock) =>
  reasons.some(({ code }) => /^CARE_(DRILL|PRIMER|WALK)$/.test(code));

describe('every week, for anybody', () => {
  const runs = { ...SAME_PEOPLE, numRuns: 25 };
  const patience = 600_000;

  it(
    'holds only sound plans, whose reasons have texts',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          expect(planBundleRequestSchema.safeParse(body).success).toBe(true);
          const days = checkedDays(plan(body));
          expect(days).toHaveLength(7);
          const reasons = [
            ...plansOf(days).flatMap(({ blocks }) => blocks.flatMap((block) => block.reasons)),
            ...days.flatMap(({ decision }) => ('reasons' in decision ? decision.reasons : [])),
          ];
          expect(renderReasonTokens(reasons, 'en')).not.toContain(UNKNOWN_REASON);
          for (const { blocks } of plansOf(days)) {
            expect(new Set(blocks.map(({ exerciseId }) => exerciseId)).size).toBe(blocks.length);
          }
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'fits the place, the limits, the pain of today and the areas in care',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          const profile = applyCareRestrictions(body.profile);
          const equipment = withOwnSeat(body.equipment, profile);
          plan(body).forEach(({ decision, alternatives, sessions }, ahead) => {
            const pain = ahead === 0 ? body.feedback : {};
            const blocks = [
              ...(decision.kind === 'workout' ? decision.plan.blocks : []),
              ...alternatives.flat().map(({ block }) => block),
              ...sessions.flatMap((session) => session.plan.blocks),
            ];
            const misfits = blocks.filter((block) => {
              const exercise = exerciseById(block.exerciseId);
              if (!exercise) return true;
              if (isCareDrill(block)) return !isExerciseEligible(exercise, body.profile, equipment, pain);
              // A beginner whose place has no row of their level gets a harder one, who has a bar and nothing lighter presses it, who
              // sits gets all that a band is good for, and whose limits leave the legs idle what still trains them.
              const isRow = ['horizontal_pull', 'vertical_pull'].includes(exercise.pattern);
              const isSeatedBand = profile.adaptiveLimits?.seatedOnly && exercise.loadSemantics === 'band';
              const isForIdleLegs =
                profile.adaptiveLimits &&
                [...FOR_IDLE_HIPS, ...FOR_IDLE_LEGS.flatMap(({ exercises }) => exercises)].includes(exercise);
              const hasLighter = PLANNED_EXERCISES.some(
                (each) =>
                  each.pattern === exercise.pattern &&
                  isWeighed(each) &&
                  isExerciseEligible(each, profile, equipment, pain),
              );
              const isForWantOfLighter =
                isRow ||
                [...WITHOUT_STATION, ...SEATED_FOR_TRUNK].includes(exercise) ||
                (isWeighed(exercise) && !hasLighter);
              const mayBeHarder =
                (isForWantOfLighter || isSeatedBand || isForIdleLegs) && profile.experience === 'beginner';
              const lifter = mayBeHarder ? { ...profile, experience: 'intermediate' as const } : profile;
              return (
                isBarredByCare(exercise, profile) || !isExerciseEligible(exercise, lifter, equipment, pain)
              );
            });
            expect(misfits).toEqual([]);
          });
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'fits the time',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          const days = plan(body);
          for (const { estimatedSeconds, durationMinutes } of days.flatMap(({ sessions }) =>
            sessions.map((session) => session.plan),
          )) {
            expect(estimatedSeconds).toBeLessThanOrEqual(durationMinutes * 60);
          }
          for (const plan of liftingOf(days)) {
            const isInside = body.profile.trainingMix?.extrasInsideDuration;
            const minutes = isInside ? plan.estimatedSeconds / 60 : liftingMinutes(plan);
            expect(minutes).toBeLessThanOrEqual(plan.durationMinutes);
          }
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'forgets no muscle',
    () => {
      fc.assert(
        fc.property(anybody, (anyone) => {
          const body = { ...anyone, profile: { ...anyone.profile, split: 'auto' as const } };
          const plans = liftingOf(plan(body));
          // Planks count for no set of the trunk, but train it.
          const exercises = plans.flatMap(({ blocks }) =>
            blocks.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []),
          );
          const trained = new Set([
            ...plans.flatMap(({ reservedExposure }) => Object.keys(reservedExposure)),
            ...exercises.flatMap(directMuscles),
          ]);
          // In less than that, a strong lifter's heavy lifts may leave no room for the smallest muscles.
          fc.pre(plans.reduce((total, each) => total + liftingMinutes(each), 0) >= 150);
          expect(trainable(body).filter((muscle) => !trained.has(muscle))).toEqual([]);
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'is the same for the same request',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          expect(planAnew(JSON.parse(JSON.stringify(body)))).toEqual(plan(body));
        }),
        { ...runs, numRuns: 10 },
      );
    },
    patience,
  );
});

describe('a day', () => {
  const decisionsOf = (details: Parameters<typeof person>[0]) =>
    plan(person(details)).map(({ decision }) => decision);
  const firstOf = (details: Parameters<typeof person>[0]) => decisionsOf(details)[0];
  const today = logged(PERSON_ID, NOW, 1, [[0.01, { chest_press: [40, 10] }]]);
  const stretched = logged(PERSON_ID, NOW, 1, [[0.01, { childs_pose: [null, 1] }]]);
  const light = [{ sessionId: today[0]?.sessionId, light: true }];
  // Nine hours before, it was midnight in Cairo.
  const pastMidnight = logged(PERSON_ID, NOW, 1, [[(9 * 3600 + 2) / 86_400, { chest_press: [40, 10] }]]);
  const inTheNight = logged(PERSON_ID, NOW, 1, [[8.5 / 24, { chest_press: [40, 10] }]]);
  const redFlag: CareCheckIn = {
    sessionId: 'care',
    atUtc: '2026-02-28T08:00:00.000Z',
    painBefore: 3,
    painAfter: 4,
    redFlag: true,
  };

  it.each([
    ['urgent symptoms', { feedback: { urgentSymptoms: true } }, { copyKey: 'CARE_RED_FLAG_STOP' }],
    ['an injury without advice', { feedback: { unresolvedInjury: true } }, { kind: 'safetyStop' }],
    ['a wish to rest', { feedback: { restRequested: true } }, { kind: 'rest' }],
    ['an illness', { feedback: { illness: true }, options: { ignoreScheduledDay: true } }, { kind: 'rest' }],
    ['a workout done already', { events: today }, { reasons: [{ code: 'TRAINED_TODAY' }] }],
    ['one more after it', { events: today, options: { ignoreScheduledDay: true } }, { kind: 'workout' }],
    ['a workout that began last night', { events: pastMidnight }, { kind: 'workout' }],
    [
      "the evening's workout, done in the night",
      { events: inTheNight, profile: { scheduledWeekdays: [6, 0] } },
      { kind: 'workout' },
    ],
    [
      'a workout in the night after a day off',
      { events: inTheNight, profile: { scheduledWeekdays: [0] } },
      { reasons: [{ code: 'TRAINED_TODAY' }] },
    ],
    ['a light session in the morning', { events: today, workouts: light }, { kind: 'workout' }],
    [
      "a day's cardio after a stretch",
      { events: stretched, profile: { goal: 'cardio' } },
      { kind: 'workout' },
    ],
    [
      'lifting in the place of cardio between two workouts',
      {
        events: today,
        profile: {
          scheduledWeekdays: [1, 2, 4, 6],
          trainingMix: { ...OFF_TRAINING_MIX, cardioDaysPerWeek: 3 },
        },
      },
      { reasons: [{ code: 'TRAINED_TODAY' }] },
    ],
    ['a day off', { profile: { scheduledWeekdays: [3] } }, { kind: 'rest' }],
    [
      'a missed workout made up',
      { profile: { scheduledWeekdays: [3], makeUpDays: ['2026-03-01'] } },
      { kind: 'workout' },
    ],
    [
      'a place that nobody described',
      { equipment: { ...placeWith(), availability: {} } },
      { questionCode: 'EQUIPMENT_UNKNOWN' },
    ],
    [
      'nothing that fits',
      { profile: { restrictedMuscles: muscleIdSchema.options } },
      { kind: 'constraintsConflict' },
    ],
  ])('with %s', (_what, details, expected) => {
    const profile = { trainingMix: OFF_TRAINING_MIX, ...('profile' in details && details.profile) };
    expect(firstOf({ ...details, profile } as Parameters<typeof person>[0])).toMatchObject(expected);
  });

  it('never holds a workout after a warning sign, nor after a check-in that nobody can read', () => {
    for (const checkIn of [redFlag, { ...redFlag, redFlag: false, painBefore: 'bad' }]) {
      const days = plan(person({ careCheckIns: [checkIn] }));
      expect(new Set(days.map(({ decision }) => decision.kind))).toEqual(new Set(['safetyStop']));
      expect(days.flatMap(({ sessions }) => sessions)).toEqual([]);
    }
  });

  it('is changed alone by what the user says about today', () => {
    const body = person({
      feedback: { restRequested: true },
      profile: { durationMinutes: 90, split: 'upper_lower', scheduledWeekdays: [0, 1] },
      options: { durationMinutes: 15 },
    });
    const usual = { durationMinutes: 45, split: 'full_body' as const };
    const [rest, next] = planDays(readPlanningRequest(body, usual)).map(({ decision }) => decision);
    expect(rest).toMatchObject({ kind: 'rest' });
    expect(next).toMatchObject({ plan: { durationMinutes: 45, focus: 'full_body' } });
  });
});

describe('a workout', () => {
  const gym = {
    profile: { experience: 'intermediate' as const, scheduledWeekdays: [0, 1, 3, 5], daysPerWeek: 4 },
  };
  const benchAfter = (load: number, reps: number, daysAgo = 3) =>
    benchOf(logged(PERSON_ID, NOW, 1, [[daysAgo, { barbell_bench: [load, reps] }]]));
  const benchOf = (events: SetEvent[], unit?: 'kg' | 'lb', workouts?: PlanBundleRequest['workouts']) => {
    const profile = {
      ...gym.profile,
      split: 'custom' as const,
      customSlots: [{ id: 'chest', muscles: ['chest' as const] }],
      trainingFormula: { repUndulation: false },
    };
    const [first] = workoutsOf(
      plan(
        person({ events, unit, workouts, profile: { ...profile, favoriteExerciseIds: ['barbell_bench'] } }),
      ),
    );
    return first?.blocks.find(({ exerciseId }) => exerciseId === 'barbell_bench');
  };

  it.each([
    ['keeps a load until every set is full', 60, 10, 3, 60, 'LOAD_HELD_FOR_REP_PROGRESSION'],
    ['adds the smallest step then', 60, 12, 3, 62.5, 'LOAD_STEP_FROM_ESTIMATED_MAX'],
    ['waits for extra reps where the step is big', 10, 12, 3, 10, 'REPS_EXTENDED_SMALL_STEPS'],
    ['takes the big step after them', 10, 16, 3, 12.5, 'LOAD_STEP_AFTER_EXTRA_REPS'],
    ['waits for more of them where it is huge', 7.5, 16, 3, 7.5, 'REPS_EXTENDED_SMALL_STEPS'],
    ['leaves a step that is out of reach', 2.5, 25, 3, 2.5, 'SLOWER_REPS_FOR_LOAD'],
    ['stays where going back would be far too light', 10, 6, 3, 10, 'LOAD_HELD_FOR_REP_PROGRESSION'],
    ['goes back at once where the reps fell far short', 100, 5, 3, 92.5, 'LOAD_FROM_OWN_HISTORY'],
    ['adds nothing after two weeks away', 60, 12, 15, 60, 'LOAD_HELD_FOR_REP_PROGRESSION'],
    ['starts lighter after a break', 100, 10, 40, 92.5, 'LOAD_REDUCED_AFTER_BREAK'],
  ])('%s', (_what, loadKg, reps, daysAgo, nextKg, code) => {
    expect(benchAfter(loadKg, reps, daysAgo)).toMatchObject({
      suggestedLoadKg: nextKg,
      reasons: expect.arrayContaining([expect.objectContaining({ code })]),
    });
  });

  it('takes slow reps for the strength that they need', () => {
    const events = logged(PERSON_ID, NOW, 1, [
      [6, { barbell_bench: [7.5, 16] }],
      [3, { barbell_bench: [7.5, 14] }],
    ]);
    const slowly = [{ sessionId: events.at(-1)?.sessionId, slow: ['barbell_bench'] }];
    expect(benchOf(events)?.suggestedLoadKg).toBe(7.5);
    expect(benchOf(events, undefined, slowly)).toMatchObject({ suggestedLoadKg: 10 });
  });

  it('has the squat again that made room for another lift while the rack was taken', () => {
    const events = logged(PERSON_ID, NOW, 1, [[3, { leg_press: [100, 10] }]]);
    const standIns = [{ sessionId: events[0]?.sessionId, standIns: { leg_press: 'barbell_squat' } }];
    const profile = {
      ...gym.profile,
      split: 'custom' as const,
      customSlots: [{ id: 'legs', muscles: ['quadriceps' as const] }],
    };
    const next = (workouts: PlanBundleRequest['workouts']) =>
      workoutsOf(plan(person({ events, workouts, profile })))[0]?.blocks.map(({ exerciseId }) => exerciseId);
    expect(next([])).toContain('leg_press');
    expect(next(standIns)).toContain('barbell_squat');
  });

  it('adds a step of pounds for who trains in pounds, and has whole kilograms again after a journey', () => {
    const inPounds = logged(PERSON_ID, NOW, 1, [[3, { barbell_bench: [165, 12] }]]).map(
      (set): SetEvent => ({ ...set, load: { ...set.load, unit: 'lb' } }),
    );
    expect(benchOf(inPounds)?.suggestedLoadKg).toBeCloseTo(170 * 0.453_592_37, 2);
    expect(benchOf(inPounds, 'kg')?.suggestedLoadKg).toBe(77.5);
  });

  it('adds weight the second time that the first set is full and no other far from it', () => {
    const benchAfterSets = (lostReps: number, ...daysAgo: number[]) => {
      const sessions = daysAgo.map((ago) => [ago, { barbell_bench: [60, 12] }] as const);
      const events = logged(PERSON_ID, NOW, 1, sessions).map((set, place) => ({
        ...set,
        reps: 12 - lostReps * (place % 3),
      }));
      return benchOf(events)?.suggestedLoadKg;
    };
    expect([benchAfterSets(1, 3), benchAfterSets(1, 6, 3), benchAfterSets(3, 6, 3)]).toEqual([60, 62.5, 60]);
  });

  it.each([
    ['asks for one push-up more until every set is full', 9, 3, [10, 12], 'BODYWEIGHT_REPS_PROGRESSION'],
    ['asks for more of them then', 12, 3, [13, 20], 'BODYWEIGHT_REPS_PROGRESSION'],
    ['asks for fewer where they took more effort than planned', 9, 1, [8, 12], 'BODYWEIGHT_REPS_PROGRESSION'],
    ['asks for slow ones in the end', 20, 3, [6, 12], 'SLOWER_REPS_FOR_LOAD'],
  ])('%s', (_what, reps, rir, repRange, code) => {
    const events = logged(PERSON_ID, NOW, 1, [[3, { pushup: [null, reps] }]]).map((set) => ({ ...set, rir }));
    const blocks = workoutsOf(
      plan(person({ events, equipment: placeWith(), profile: { favoriteExerciseIds: ['pushup'] } })),
    ).flatMap((workout) => workout.blocks);
    expect(blocks.find(({ exerciseId }) => exerciseId === 'pushup')).toMatchObject({
      repRange,
      reasons: expect.arrayContaining([{ code }]),
    });
  });

  /** After one session of it, and others of the same muscle so many days ago. */
  const pushdownAfter = ([daysAgo, kg]: [number, number], others: readonly number[] = []) => {
    const events = logged(PERSON_ID, NOW, 1, [
      [daysAgo, { triceps_pushdown: [kg, 11] }],
      ...others.map((ago) => [ago, { cable_overhead_triceps: [10, 12] }] as const),
    ]);
    const profile = {
      ...gym.profile,
      split: 'custom' as const,
      customSlots: [{ id: 'triceps', muscles: ['triceps' as const] }],
      favoriteExerciseIds: ['triceps_pushdown'],
    };
    const [first] = workoutsOf(plan(person({ events, profile })));
    return first?.blocks.find(({ exerciseId }) => exerciseId === 'triceps_pushdown')?.suggestedLoadKg;
  };

  it('keeps the load of a lift that others stood in for, and loses no big step to a short break', () => {
    expect(pushdownAfter([25, 15], [17, 3])).toBe(15);
    expect(pushdownAfter([25, 15])).toBe(15);
    expect(pushdownAfter([70, 15])).toBe(10);
  });

  it('isn’t back at the old loads with the first day after a long break', () => {
    expect(pushdownAfter([300, 40], [3])).toBe(25);
    const events = logged(PERSON_ID, NOW, 1, [
      [300, { barbell_squat: [100, 10] }],
      ...Array.from({ length: 30 }, (_, week) => [7 * week + 4, { leg_extension: [40, 12] }] as const),
    ]);
    const profile = { ...gym.profile, favoriteExerciseIds: ['barbell_squat'] };
    const squat = liftingOf(plan(person({ events, profile })))
      .flatMap(({ blocks }) => blocks)
      .find(({ exerciseId }) => exerciseId === 'barbell_squat');
    expect(squat?.suggestedLoadKg).toBeLessThan(70);
  });

  /** After a session with so many reps on each of these days. */
  const benchNext = (reps: number, ...daysAgo: number[]) => {
    const sessions = daysAgo.map((ago) => [ago, { barbell_bench: [60, reps] }] as const);
    const profile = {
      ...gym.profile,
      favoriteExerciseIds: ['barbell_bench'],
      trainingFormula: { repUndulation: false },
    };
    return liftingOf(plan(person({ events: logged(PERSON_ID, NOW, 1, sessions), profile })))
      .flatMap(({ blocks }) => blocks)
      .find(({ exerciseId }) => exerciseId === 'barbell_bench')?.suggestedLoadKg;
  };

  it('lets also those get stronger who train every other week', () => {
    expect(benchNext(12, 14)).toBe(60);
    expect(benchNext(12, 28, 14)).toBe(62.5);
  });

  it('takes weight away only once the reps fell short twice', () => {
    expect(benchNext(7, 3)).toBe(60);
    expect(benchNext(7, 6, 3)).toBe(55);
  });

  it('takes help away from pull-ups by small steps, however little is left', () => {
    const events = logged(PERSON_ID, NOW, 1, [[6, { assisted_pullup: [10, 16] }]]);
    const home = person({ events, profile: gym.profile, equipment: placeWith('assisted_pullup') });
    const blocks = workoutsOf(plan(home)).flatMap((workout) => workout.blocks);
    expect(blocks.find(({ exerciseId }) => exerciseId === 'assisted_pullup')?.suggestedLoadKg).toBe(5);
  });

  it('brings back what an injury has kept out with less weight, and with more in reserve for a week', () => {
    const injuredUntil = (daysAgo: number): ProgramAdjustment => ({
      id: 'knee',
      kind: 'injury',
      muscles: [],
      exerciseIds: [],
      regions: ['knee'],
      startsAtUtc: '2026-01-14T07:00:00.000Z',
      endsAtUtc: new Date(Date.parse(NOW) - daysAgo * MS_PER_DAY).toISOString(),
      source: 'user',
    });
    const squatAfter = (injury: ProgramAdjustment, daysAgo = 16) => {
      const events = logged(PERSON_ID, NOW, 1, [[daysAgo, { barbell_squat: [100, 10] }]]);
      const profile = {
        ...gym.profile,
        programAdjustments: [injury],
        favoriteExerciseIds: ['barbell_squat'],
      };
      return liftingOf(plan(person({ events, profile })))
        .flatMap(({ blocks }) => blocks)
        .find(({ exerciseId }) => exerciseId === 'barbell_squat');
    };
    expect(squatAfter(injuredUntil(1))?.suggestedLoadKg).toBe(80);
    expect(squatAfter(injuredUntil(1), 40)?.suggestedLoadKg).toBe(80);
    expect(squatAfter({ ...injuredUntil(1), regions: ['elbow'] })?.suggestedLoadKg).toBe(100);
    expect(squatAfter(injuredUntil(1))?.targetRir).toBe(3);
    expect(squatAfter(injuredUntil(10), 9)?.targetRir).toBeLessThan(3);
  });

  it('goes on after the part of the split that was trained last', () => {
    const lower: LoggedSession = { barbell_squat: [80, 8], leg_curl: [40, 10], seated_calf_raise: [30, 12] };
    const upper: LoggedSession = {
      ...{ barbell_bench: [60, 8], cable_row: [50, 10] },
      ...{ db_lateral_raise: [8, 12], db_curl: [12, 10] },
    };
    const focusesAfter = (...sessions: [number, LoggedSession][]) =>
      liftingOf(plan(person({ ...gym, events: logged(PERSON_ID, NOW, 1, sessions) }))).map(
        ({ focus }) => focus,
      );
    const goesOn = ['lower', 'upper', 'lower', 'upper'];
    expect(focusesAfter([4, lower], [2, upper])).toEqual(goesOn);
    // The lower day between the last two was missed.
    expect(focusesAfter([9, upper], [7, lower], [5, upper], [2, upper])).toEqual(goesOn);
  });

  it('has something on other kit for each exercise of a gym', () => {
    for (const { decision, alternatives } of plan(person(gym))) {
      const blocks = decision.kind === 'workout' ? decision.plan.blocks : [];
      expect(alternatives).toHaveLength(blocks.length);
      const stuck = blocks.filter(
        ({ role }, index) => !role && !alternatives[index]?.some(({ kind }) => kind === 'busy'),
      );
      expect(liftingOf([{ date: '', decision, alternatives, sessions: [] }]).length && stuck.length).toBe(0);
    }
  });

  it('keeps its big lifts over the weeks, while small exercises change', () => {
    const body = PEOPLE['A lifter of five years with his history, four times 75 minutes in a gym'];
    const idsAfter = (weeks: number) => {
      const now = new Date(Date.parse(NOW) + weeks * 7 * MS_PER_DAY).toISOString();
      const ids = liftingOf(plan({ ...(body ?? person({})), now })).flatMap(({ blocks }) =>
        blocks.map(({ exerciseId }) => exerciseId),
      );
      return new Set(ids);
    };
    const [first, later] = [idsAfter(0), idsAfter(3)];
    for (const id of ['barbell_bench', 'barbell_squat', 'barbell_rdl']) {
      expect([first.has(id), later.has(id)]).toEqual([true, true]);
    }
    expect([...later].filter((id) => !first.has(id)).length).toBeGreaterThan(3);
  });
});
