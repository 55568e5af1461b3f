import type { MuscleId } from '@velmo/contracts';
import { createDefaultEquipment, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isBigLift, isForTrunkMuscles, mainMuscle, newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { NOW, person, placeWith } from './people/people.testing';
import { ATHLETE, isFor, sessionsOf } from './people/sessions.testing';

const THREE_DAYS = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 5], split: 'full_body' as const };

it.each([
  ['a gym', createDefaultEquipment(), 'intermediate'],
  ['a hotel', createDefaultEquipment('hotel', 'hotel'), 'intermediate'],
  ['a home with one bar', placeWith('barbell', 'plates'), 'beginner'],
] as const)('presses lying and overhead in each week: %s', (_, equipment, experience) => {
  const sessions = sessionsOf({ profile: { ...THREE_DAYS, experience }, equipment }, 3);
  const weeks = [1, 2].map((week) => sessions.slice(3 * week, 3 * week + 3).flat());
  expect(weeks.filter((week) => !week.some(isFor('vertical_push')))).toEqual([]);
  expect(weeks.filter((week) => !week.some(isFor('horizontal_push')))).toEqual([]);
});

it('lets a back that has hinged with a weight rest two days later, while the legs curl', () => {
  const profile = {
    ...THREE_DAYS,
    goal: 'strength',
    experience: 'intermediate',
    durationMinutes: 60,
  } as const;
  const sessions = sessionsOf({ profile: { ...profile, scheduledWeekdays: [0, 2, 5] } }, 4);
  const hinges = sessions.map((session) => session.some(isFor('hinge')));
  // Each second session follows the first of its week by two days.
  expect(hinges.filter((each, place) => place % 3 === 1 && each && hinges[place - 1])).toEqual([]);
  expect(sessions.flat().filter(isFor('knee_flexion')).length).toBeGreaterThan(2);
  expect(hinges.filter(Boolean).length).toBeGreaterThan(4);
});

it('hinges, thrusts and deadlifts in turns in a garage with a bar', () => {
  const equipment = placeWith('barbell', 'plates', 'rack', 'bench');
  const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 60 } as const;
  const days = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] };
  const sessions = sessionsOf({ profile: { ...profile, ...days }, equipment }, 3, {
    ...ATHLETE,
    benchKg: 95,
  });
  const forHips = sessions.flatMap((session) => session.filter(isFor('hinge', 'hip_extension')));
  const week = ['hinge', 'hip_extension', 'deadlift'];
  expect(
    forHips.map(({ pattern, progressionFamily }) =>
      progressionFamily === 'deadlift' ? progressionFamily : pattern,
    ),
  ).toEqual([...week, ...week, ...week]);
});

it('hinges once a workout, however much time is left', () => {
  const days = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 90 };
  const equipment = createDefaultEquipment('home', 'home_gym');
  const weak = { ...ATHLETE, benchKg: 24, bodyKg: 54 };
  const hinges = sessionsOf({ profile: { ...days, goal: 'hypertrophy' }, equipment }, 3, weak).map(
    (session) => session.filter(isFor('hinge')).length,
  );
  expect(Math.max(...hinges)).toBe(1);
});

it('squats in front of the chest at a rack that nobody else waits for, rather than behind the back', () => {
  const equipment = placeWith('barbell', 'plates', 'rack', 'bench');
  const ids = sessionsOf({ profile: { durationMinutes: 60 }, equipment }, 2)
    .flat()
    .filter(isFor('squat'))
    .map(({ id }) => id);
  expect([...new Set(ids)].sort()).toEqual(['barbell_squat', 'front_squat']);
});

it('trains the rear shoulder of who pushes wheels, more often than its side', () => {
  const adaptiveLimits = { seatedOnly: true, noLegWork: true };
  const sessions = sessionsOf({ profile: { ...THREE_DAYS, durationMinutes: 50, adaptiveLimits } }, 3);
  const timesFor = (muscle: MuscleId) =>
    sessions.filter((session) => session.some((exercise) => mainMuscle(exercise) === muscle)).length;
  // The arm cardio of the days between has some of it as well.
  expect(timesFor('deltoid_posterior')).toBeGreaterThanOrEqual(sessions.length - 2);
  expect(timesFor('deltoid_lateral')).toBeLessThanOrEqual(sessions.length / 2);
});

it.each([
  ['a lifter who changes seats', 'intermediate', true, 60],
  ['who begins and stays in the chair', 'beginner', false, 45],
] as const)('rows on most days with who pushes wheels, rather than only pull down: %s', (...args) => {
  const [, experience, canTransfer, durationMinutes] = args;
  const adaptiveLimits = { seatedOnly: true, canTransfer, noLegWork: true };
  const week = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 4], durationMinutes };
  const profile = { ...week, experience, adaptiveLimits };
  const sessions = sessionsOf({ profile }, 5, { ...ATHLETE, benchKg: 80 });
  expect(sessions.filter((session) => session.some(isFor('horizontal_pull'))).length).toBeGreaterThan(9);
});

it('still has hard work for the legs after weeks with one light kettlebell', () => {
  const athlete = { ...ATHLETE, benchKg: 60, bodyKg: 80, kettlebellsKg: [12] };
  const profile = { ...THREE_DAYS, durationMinutes: 30 };
  const sessions = sessionsOf({ profile, equipment: placeWith('kettlebell') }, 6, athlete).slice(-3);
  expect(sessions.filter((session) => !session.some(isFor('squat', 'lunge')))).toEqual([]);
  expect(sessions.flat().some(isFor('knee_flexion'))).toBe(true);
});

it('begins on one leg with who is strong and has nothing to lift', () => {
  const profile = { experience: 'advanced', durationMinutes: 30 } as const;
  const [first = []] = sessionsOf({ profile, equipment: placeWith() }, 1);
  const forLegs = first.filter(isFor('squat', 'lunge', 'hip_extension', 'hinge'));
  expect(forLegs.length).toBeGreaterThan(0);
  expect(forLegs.filter(({ pattern, unilateral }) => pattern !== 'lunge' && !unilateral)).toEqual([]);
});

it('sends nobody who wants to grow to a treadmill after lifting', () => {
  const endOf = (goal: 'hypertrophy' | 'general') =>
    trainedDays(person({ profile: { ...THREE_DAYS, goal, durationMinutes: 60 } }), ATHLETE, 1).flatMap(
      ({ workout }) => workout?.plan.blocks.filter(({ role }) => role === 'finisher') ?? [],
    );
  expect(endOf('general').length).toBeGreaterThan(0);
  expect(endOf('hypertrophy')).toEqual([]);
});

const BIG = [
  isFor('squat', 'lunge', 'knee_extension'),
  isFor('hinge', 'hip_extension', 'knee_flexion'),
  isFor('horizontal_push', 'vertical_push', 'dip'),
  isFor('horizontal_pull', 'vertical_pull'),
];
const isSmall = isFor('plantar_flexion', 'shoulder_abduction', 'elbow_flexion', 'elbow_extension');

it.each([
  ['with bands, half an hour', placeWith('bands'), { durationMinutes: 30 }],
  ['who mixes gym and calisthenics', createDefaultEquipment(), { style: 'hybrid_calisthenics' }],
  ['who lifts once a week', createDefaultEquipment(), { daysPerWeek: 1, durationMinutes: 30 }],
] as const)(
  'trains the trunk each week, and no calves in place of a squat, with somebody %s',
  (_, equipment, own) => {
    const scheduledWeekdays = 'daysPerWeek' in own ? [2] : [0, 2, 4];
    const profile = { goal: 'general', experience: 'intermediate', ...own, scheduledWeekdays } as const;
    const body = person({ profile: { ...profile, scheduledWeekdays: [...scheduledWeekdays] }, equipment });
    const light = { ...ATHLETE, benchKg: 42, bodyKg: 60 };
    const sessions = trainedDays(body, light, 6).flatMap(({ week, workout }) => {
      const blocks = workout?.plan.focus === 'full_body' ? workout.plan.blocks : [];
      const exercises = blocks.flatMap(({ exerciseId, role }) =>
        role ? [] : (exerciseById(exerciseId) ?? []),
      );
      return exercises.length > 0 ? [{ week, exercises }] : [];
    });
    const withTrunk = sessions.filter(({ exercises }) => exercises.some(isForTrunkMuscles));
    expect(new Set(withTrunk.map(({ week }) => week)).size).toBe(6);
    const halves = sessions.filter(
      ({ exercises }) => exercises.some(isSmall) && !BIG.every((isBig) => exercises.some(isBig)),
    );
    expect(halves.map(({ exercises }) => exercises.map(({ id }) => id).join(' '))).toEqual([]);
  },
);

it('presses as much on the first as on the second day for the upper body', () => {
  const profile = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4], durationMinutes: 60 };
  const presses = trainedDays(person({ profile }), ATHLETE, 4)
    .filter(({ workout }) => workout?.plan.focus === 'upper')
    .map(
      ({ sets }) =>
        sets.filter(({ exerciseId }) => BIG[2]?.(exerciseById(exerciseId) as ExerciseRecord)).length,
    );
  expect(presses.length).toBe(8);
  expect(Math.min(...presses) / Math.max(...presses)).toBeGreaterThan(0.5);
});

it('asks no small muscle for a few hard reps because the next weight is twice the last one', () => {
  const profile = {
    goal: 'hypertrophy',
    experience: 'intermediate',
    musclePriority: { glutes: 1.8 },
  } as const;
  const days = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] };
  const raises = trainedDays(
    person({ profile: { ...profile, ...days } }),
    { ...ATHLETE, benchKg: 40, bodyKg: 58 },
    8,
  )
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => isSmall(exerciseById(exerciseId) as ExerciseRecord));
  expect(raises.length).toBeGreaterThan(20);
  expect(Math.min(...raises.map(({ repRange }) => repRange[0]))).toBeGreaterThanOrEqual(6);
});

it.each([
  ['three times 45 minutes', { durationMinutes: 45 }],
  ['twice an hour', { durationMinutes: 60, daysPerWeek: 2, scheduledWeekdays: [1, 4] }],
  ['four times an hour', { durationMinutes: 60, daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] }],
])('trains arms and the side of the shoulders each week for who wants size, %s', (_name, week) => {
  const body = person({ profile: { goal: 'hypertrophy', experience: 'intermediate', ...week } });
  const days = trainedDays(body, { benchKg: 80, bodyKg: 80, weeklyGain: 0.006, rates: true }, 2);
  for (const number of [0, 1]) {
    const exercises = days
      .filter((day) => day.week === number)
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .flatMap(({ exerciseId, role }) => (role ? [] : (exerciseById(exerciseId) ?? [])));
    const muscles = exercises.map(mainMuscle);
    expect(muscles).toEqual(expect.arrayContaining(['biceps', 'triceps', 'deltoid_lateral']));
  }
});

it('pulls in other ways on the second day for the back, with something for the rear of the shoulders and the traps', () => {
  const profile = { goal: 'hypertrophy', experience: 'advanced', split: 'ppl', durationMinutes: 75 } as const;
  const body = person({ profile: { ...profile, daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 6] } });
  const days = trainedDays(body, { benchKg: 120, bodyKg: 85, weeklyGain: 0.003, rates: true }, 1);
  const [first = [], second = []] = days.flatMap(({ workout }) =>
    workout?.plan.focus === 'pull' ? [workout.plan.blocks.filter(({ role }) => !role)] : [],
  );
  const ids = first.map(({ exerciseId }) => exerciseId);
  expect(second.length).toBeGreaterThan(3);
  const isAgain = (exercise: ExerciseRecord) => isBigLift(exercise) && ids.includes(exercise.id);
  expect(
    second.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []).filter(isAgain).length,
  ).toBeLessThan(2);
  const ownSetsOf = (muscleId: MuscleId) =>
    [...first, ...second]
      .filter(({ exerciseId }) => mainMuscle(exerciseById(exerciseId) as ExerciseRecord) === muscleId)
      .reduce((total, { sets }) => total + sets, 0);
  expect(ownSetsOf('deltoid_posterior')).toBeGreaterThan(4);
  expect(ownSetsOf('traps')).toBeGreaterThan(1);
});

it('pulls what is heavy before the second curl, whoever wants more of their arms', () => {
  const profile = {
    ...{ ...THREE_DAYS, split: 'ppl' as const, durationMinutes: 60 },
    ...{ experience: 'advanced' as const, musclePriority: { biceps: 1.5 } },
  };
  const isCurl = (exercise: ExerciseRecord) => mainMuscle(exercise) === 'biceps';
  const pulls = sessionsOf({ profile }, 1, { ...ATHLETE, benchKg: 110 }).filter((each) => each.some(isCurl));
  expect(pulls.map((lifts) => lifts.filter(isCurl).length)).toEqual([2]);
  expect(pulls[0]?.findLastIndex(isCurl)).toBeGreaterThan(pulls[0]?.findLastIndex(isBigLift) ?? 0);
});

it('trains the trunk on days for the back whose week is full', () => {
  const profile = {
    goal: 'hypertrophy',
    experience: 'advanced',
    split: 'ppl',
    durationMinutes: 90,
    daysPerWeek: 6,
    scheduledWeekdays: [0, 1, 2, 3, 4, 5],
  } as const;
  const sessions = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } },
    2,
    { ...ATHLETE, benchKg: 120, bodyKg: 85 },
  );
  const forBack = sessions.filter(
    (session) =>
      session.some(isFor('vertical_pull', 'horizontal_pull')) &&
      !session.some(isFor('squat', 'horizontal_push')),
  );
  expect(forBack.length).toBe(4);
  expect(forBack.filter((session) => session.some(isForTrunkMuscles)).length).toBeGreaterThan(1);
});

it.each([
  ['nothing', placeWith(), false],
  ['bands', placeWith('bands'), true],
  ['dumbbells', placeWith('dumbbells'), true],
  ['a gym', createDefaultEquipment(), true],
])(
  'bends knees and hips, pushes and pulls in each week, however short, with %s',
  (_name, equipment, canPull) => {
    const needed = canPull ? BIG : BIG.slice(0, 3);
    const missing = (['beginner', 'intermediate', 'advanced'] as const).flatMap((experience, level) =>
      [20, 45].flatMap((durationMinutes) => {
        const profile = { ...THREE_DAYS, goal: 'hypertrophy', experience, durationMinutes } as const;
        const athlete = { ...ATHLETE, benchKg: 45 + 25 * level };
        const sessions = sessionsOf({ profile, equipment }, 2, athlete);
        return [sessions.slice(0, 3), sessions.slice(3)].flatMap((week) =>
          needed.flatMap((isNeeded, place) =>
            week.flat().some(isNeeded) ? [] : [`${experience}, ${durationMinutes} minutes: ${place}`],
          ),
        );
      }),
    );
    expect(missing).toEqual([]);
  },
);

it.each([
  ['bands', placeWith('bands', 'chair')],
  ['dumbbells', placeWith('dumbbells')],
])(
  'has something else than the same hinge on one day of the week, with nothing but %s',
  (_name, equipment) => {
    const athlete = { ...ATHLETE, benchKg: 34, dumbbellsKg: [2, 4, 8, 12] };
    const sessions = sessionsOf({ profile: { ...THREE_DAYS, goal: 'general' }, equipment }, 6, athlete);
    const hips = sessions
      .slice(-6)
      .map((session) => session.filter(isFor('hinge', 'hip_extension', 'knee_flexion')));
    expect(hips.every(({ length }) => length > 0)).toBe(true);
    for (const week of [hips.slice(0, 3), hips.slice(3)]) {
      expect(new Set(week.flat().map(({ id }) => id)).size).toBeGreaterThan(1);
    }
  },
);

it('keeps a pulldown whose next plate is far heavier, rather than pull down less with straight arms', () => {
  const days = { daysPerWeek: 2, scheduledWeekdays: [1, 4], durationMinutes: 30 };
  const weak = { ...ATHLETE, benchKg: 28, bodyKg: 68, rates: false };
  const sessions = sessionsOf({ profile: { ...days, goal: 'hypertrophy' } }, 6, weak).slice(-6);
  expect(sessions.filter((session) => session.some(isFor('vertical_pull'))).length).toBe(3);
});

const HALVES = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4], durationMinutes: 90 };

it('presses in no three ways beside a single row where dumbbells are all there is', () => {
  const profile = { ...HALVES, goal: 'hypertrophy', experience: 'advanced' } as const;
  const equipment = placeWith('dumbbells', 'bench', 'adjustable_bench');
  const days = sessionsOf({ profile, equipment }, 2).map((session) => ({
    presses: session.filter(isFor('horizontal_push', 'vertical_push')).length,
    rows: session.filter(isFor('horizontal_pull')).length,
  }));
  expect(days.filter(({ presses, rows }) => presses > 2 && rows < 2)).toEqual([]);
});

it('rows with one hand once a session, whatever the other one leans on', () => {
  const week = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 60 };
  const rows = sessionsOf({
    profile: { ...week, goal: 'hypertrophy', experience: 'intermediate' },
    equipment: placeWith('dumbbells', 'bench'),
  }).map((session) => session.filter(isFor('horizontal_pull')).filter(({ unilateral }) => unilateral).length);
  expect(Math.max(...rows)).toBe(1);
});

it('squats with a weight on each day of who begins, where a single one is there for it', () => {
  const profile = { ...THREE_DAYS, durationMinutes: 45 };
  const squats = sessionsOf({ profile, equipment: placeWith('dumbbells', 'bench') }, 1).flatMap((session) =>
    session.filter(isFor('squat')),
  );
  expect(squats.map(({ id }) => id)).toEqual(['goblet_squat', 'goblet_squat', 'goblet_squat']);
});

it('pulls more than it presses with who looks after a rounded back', () => {
  const careMode = newCareMode({
    areas: ['rounded_back'],
    plan: 'alongside',
    sessionsPerWeek: 1,
    sessionMinutes: 15,
    now: NOW,
  });
  const sessions = sessionsOf({ profile: { ...THREE_DAYS, durationMinutes: 60, careMode } }, 1).flat();
  const presses = sessions.filter(isFor('horizontal_push', 'vertical_push'));
  expect(sessions.filter(isFor('horizontal_pull', 'vertical_pull')).length).toBeGreaterThan(presses.length);
});

it('pulls from above beside the row on the day after those for pushing and pulling', () => {
  const profile = { goal: 'hypertrophy', daysPerWeek: 5, durationMinutes: 60 } as const;
  const body = person({ profile: { ...profile, scheduledWeekdays: [0, 1, 2, 4, 5] } });
  const upper = trainedDays(body, { benchKg: 60, bodyKg: 90, weeklyGain: 0.01, rates: true }, 1).find(
    ({ workout }) => workout?.plan.focus === 'upper',
  );
  const patterns = upper?.workout?.plan.blocks.map(({ exerciseId }) => exerciseById(exerciseId)?.pattern);
  expect(patterns).toEqual(expect.arrayContaining(['horizontal_pull', 'vertical_pull', 'horizontal_push']));
});
