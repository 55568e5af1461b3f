/*
 * Puts made-up people through weeks of planned training and checks the coaching that comes out:
 * the order of exercises, loads, reps, sets and days. A body from person, often with a log of
 * earlier workouts, goes to trainedDays for whole days with planned blocks and done sets, or
 * straight to planDays for a plan without simulated training; sessionsOf takes the same details
 * and gives the exercises of each session. Many checks collect the offenders and expect an empty
 * list, with a count before them so that nothing found can't pass as nothing wrong. Weeks and
 * sessions count from 0.
 */
import { MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import {
  CALISTHENICS_PARK_TEMPLATE,
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
  type ExerciseRecord,
  exerciseById,
  HOME_BAR_TEMPLATE,
} from '@velmo/exercise-catalog';
import {
  isBigLift,
  isForTrunkMuscles,
  isLoweredSlowly,
  mainMuscle,
  newCareMode,
  OFF_TRAINING_MIX as OFF,
  RECOMMENDED_TRAINING_MIX,
  withCareStage,
  wodOfPlan,
} from '@velmo/training-engine';
import { expect, it, test } from 'vitest';
import { cycleOn } from './lifting/demand';
import { isBarOffFloor, isBentOverRow, isWeighed } from './lifting/lift-kinds';
import { type Athlete, type TrainedDay, trainedDays } from './people/athlete.testing';
import { logged } from './people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from './people/people.testing';
import { ATHLETE, isFor, sessionsOf } from './people/sessions.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';
import { todayOf } from './today';

/**
 * Handed to cycleOn to find the last day of a cycle: five weeks have 35 days, counted from 0, so
 * that day is number 34.
 */
const WEEKS_OF_CYCLE = 5;
/**
 * A day without a workout has no reasons and counts as not lighter. Filters that drop lighter days
 * therefore keep days of rest, which then yield no blocks.
 */
const isLighter = ({ workout }: TrainedDay): boolean =>
  workout?.reasons.some(({ code }) => code === 'PERIODIZATION_DELOAD_WEEK') ?? false;

test.each(['calisthenics', 'hybrid_calisthenics'] as const)(
  'no trunk is tired before its lifts: %s',
  (style) => {
    const sessions = sessionsOf({ profile: { style, durationMinutes: 60 } });
    expect(sessions.flat().filter(isForTrunkMuscles).length).toBeGreaterThan(3);
    for (const session of sessions) {
      const firstForTrunk = session.findIndex(isForTrunkMuscles);
      // findIndex gives -1 where a session has no trunk exercise, and slice(-1) would then take
      // the last exercise and might blame a big lift there. The check for a negative place keeps
      // such sessions out.
      expect(firstForTrunk < 0 ? [] : session.slice(firstForTrunk).filter(isBigLift)).toEqual([]);
    }
  },
);

it('puts the flat press before the inclined one', () => {
  const profile = {
    goal: 'strength',
    daysPerWeek: 4,
    scheduledWeekdays: [0, 1, 3, 4],
    durationMinutes: 60,
  } as const;
  // The spread makes a mutable copy of the weekdays, since as const has turned them into a
  // readonly tuple. Sessions with fewer than two horizontal presses say nothing about their order
  // and are dropped.
  const presses = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } },
    4,
  )
    .map((session) => session.filter(isFor('horizontal_push')).map(({ angle }) => angle))
    .filter(({ length }) => length > 1);
  expect(presses.length).toBeGreaterThan(1);
  expect(presses.filter(([first]) => first !== 'flat')).toEqual([]);
});

// The last sets of the heavier one fall short.
it.each([110, 112.5])('has a lighter day among three of heavy squats in a week, from %s kg on', (kg) => {
  // An entry of the log pairs an exercise with its weight and its reps, here five squats at the
  // weight from the table.
  const log = logged(PERSON_ID, NOW, 6, [[2, { barbell_squat: [kg, 5] }]]);
  const body = person({
    profile: { goal: 'strength', experience: 'intermediate', durationMinutes: 60 },
    events: log,
  });
  // Workouts of a lighter week are left out first, for they could break up a run of equal loads
  // and hide it.
  const loads = trainedDays(body, { ...ATHLETE, benchKg: 100, weeklyGain: 0.005 }, 4)
    .filter((day) => !isLighter(day))
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId, suggestedLoadKg }) => (exerciseId === 'barbell_squat' ? [suggestedLoadKg] : []));
  expect(loads.length).toBeGreaterThan(6);
  // Three equal loads in a row are what is looked for: 110, 110, 105 passes and 110, 110, 110
  // doesn't. Near the end the place runs past the list and gives undefined, which equals no load.
  // The inner kg is a planned load, not the one from the table.
  expect(loads.filter((kg, place) => kg === loads[place + 1] && kg === loads[place + 2])).toEqual([]);
});

it('trains the knees and the hips beside calisthenics, on the second day too', () => {
  const profile = { style: 'hybrid_calisthenics', experience: 'intermediate', durationMinutes: 60 } as const;
  const forLegs = isFor('squat', 'lunge', 'hinge', 'hip_extension', 'knee_flexion', 'knee_extension');
  const legs = sessionsOf({ profile }, 1).map((session) => session.filter(forLegs).length);
  // Exercises for the knees and the hips are counted together, and both of the first two days need
  // exactly two; a day with three would fail as well as one with none.
  expect(legs.slice(0, 2)).toEqual([2, 2]);
});

it('raises the calves of a runner each week', () => {
  const running = { focus: 'run', startedAtUtc: NOW } as const;
  const sessions = sessionsOf({
    profile: {
      goal: 'general',
      experience: 'intermediate',
      daysPerWeek: 2,
      scheduledWeekdays: [1, 4],
      durationMinutes: 45,
      trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 3, cardioSessionMinutes: 45, running },
    },
    events: logged(PERSON_ID, NOW, 6, [
      [1, { outdoor_run: [null, 60] }],
      [3, { outdoor_run: [null, 40] }],
    ]),
  });
  const calves = sessions.flat().filter(isFor('plantar_flexion'));
  // With two sessions a week, half the sessions equals the number of weeks, so the total has to
  // reach one calf exercise a week on average. It doesn't matter here in which week each one
  // falls.
  expect(calves.length).toBeGreaterThanOrEqual(sessions.length / 2);
});

it('fills half an hour with three exercises, though one arm after the other takes its time', () => {
  const sessions = sessionsOf({
    profile: {
      goal: 'general',
      experience: 'intermediate',
      durationMinutes: 30,
      trainingMix: { ...RECOMMENDED_TRAINING_MIX, extrasInsideDuration: true },
    },
    equipment: placeWith('dumbbells', 'bench', 'adjustable_bench', 'bands'),
  });
  // The shortest session decides: one with only two exercises fails, however many the others have.
  expect(Math.min(...sessions.map(({ length }) => length))).toBeGreaterThan(2);
});

it('gives who has outlasted one leg no exercise for two in its place, however short the workout', () => {
  const profile = { goal: 'general', durationMinutes: 20, musclePriority: { glutes: 1.8 } } as const;
  const athlete = { benchKg: 30, bodyKg: 57, weeklyGain: 0.012, rates: false };
  const sessions = sessionsOf({ profile, equipment: placeWith(), bodyweightKg: 57 }, 7, athlete);
  // Only the last six sessions count, after the athlete has had weeks of gains. Earlier ones may
  // still train both hips at once.
  const hips = sessions.slice(-6).flatMap((session) => session.filter(isFor('hip_extension', 'lunge')));
  expect(hips.length).toBeGreaterThan(3);
  expect(hips.filter(({ unilateral }) => !unilateral)).toEqual([]);
});

it('hands the heavier of two pairs to who lifts the lighter one twenty times with ease', () => {
  const adaptiveLimits = { seatedOnly: false, arm: 'left' } as const;
  const athlete = { benchKg: 34, bodyKg: 66, weeklyGain: 0.012, rates: true, dumbbellsKg: [4, 8] };
  const body = person({ profile: { adaptiveLimits }, equipment: placeWith('dumbbells', 'bench') });
  // Week 5 is the sixth and last. By then each row must ask for 8 kg, while the weeks before are
  // free to begin with 4 kg. A row without a load would fail too.
  const rows = trainedDays(body, athlete, 6)
    .filter(({ week }) => week === 5)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'horizontal_pull');
  expect(rows.length).toBeGreaterThan(0);
  expect(rows.filter(({ suggestedLoadKg }) => suggestedLoadKg !== 8)).toEqual([]);
});

it('keeps the row of a sore upper back, however light, until the next load goes', () => {
  const careMode = newCareMode({
    ...{ areas: ['upper_back'], plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW },
  });
  const body = person({
    profile: { goal: 'general', daysPerWeek: 2, scheduledWeekdays: [1, 4], careMode },
    bodyweightKg: 70,
  });
  const athlete = { benchKg: 27, bodyKg: 70, weeklyGain: 0.012, rates: false };
  const rows = trainedDays(body, athlete, 8)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'horizontal_pull');
  // One id in the set means both that rows were planned and that none gave way to another in eight
  // weeks. The next line then asks that the load still grew, measured from the second row rather
  // than the first.
  expect(new Set(rows.map(({ exerciseId }) => exerciseId)).size).toBe(1);
  expect(rows.at(-1)?.suggestedLoadKg).toBeGreaterThan(rows[1]?.suggestedLoadKg ?? 0);
});

it('presses and pulls in more than one way for who sits, with nothing but bands', () => {
  const exercises = sessionsOf({
    profile: { adaptiveLimits: { seatedOnly: true, noLegWork: true } },
    equipment: placeWith('bands'),
  }).flat();
  const patterns = new Set(exercises.map(({ pattern }) => pattern));
  // Other patterns may occur beside these four; only a missing one fails.
  expect([...patterns]).toEqual(
    expect.arrayContaining(['horizontal_push', 'vertical_push', 'horizontal_pull', 'vertical_pull']),
  );
});

it('sends nobody for a walk on a day of rest who trains sitting, and has the session that it offers instead', () => {
  const profile = { adaptiveLimits: { seatedOnly: true, noLegWork: true } };
  // The feedback asks for rest, so the first day is expected to be a rest decision. Any other kind
  // gives no options and fails at the titles, where the order of the three counts as well.
  const [today] = planDays(
    readPlanningRequest({ ...person({ profile }), feedback: { restRequested: true } }),
  );
  const options = today?.decision.kind === 'rest' ? today.decision.options : [];
  expect(options.map(({ title }) => title.en)).toEqual(['Seated cardio', 'Mobility', 'Stretching']);
  // The seated cardio has to exist as a session of that day, not only as a title among the
  // options.
  expect(today?.sessions.filter(({ kind }) => kind === 'cardio').length).toBeGreaterThan(0);
});

const BAR_SQUATS = ['barbell_squat', 'front_squat'];

it('rows with who sits and has bands, though a circuit for the pulse has had its rows', () => {
  const adaptiveLimits = { seatedOnly: true, noLegWork: true };
  const profile = { durationMinutes: 30, daysPerWeek: 2, scheduledWeekdays: [2, 5], adaptiveLimits };
  const sessions = sessionsOf({ profile, equipment: placeWith('bands') }, 3);
  // Two days over three weeks give six sessions, and at least three of them need a row.
  expect(sessions.filter((session) => session.some(isFor('horizontal_pull'))).length).toBeGreaterThan(2);
});

it('trains the legs on no two days in a row, though the place has little for the arms', () => {
  const days = trainedDays(
    person({
      profile: { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 3, 4], durationMinutes: 45, birthYear: 2000 },
      equipment: placeWith('barbell', 'plates', 'rack', 'squat_rack', 'bench', 'pullup_bar'),
    }),
    { ...ATHLETE, benchKg: 32 },
    2,
  );
  const hasSquat = days.map(({ sets }) => sets.some(({ exerciseId }) => BAR_SQUATS.includes(exerciseId)));
  expect(hasSquat.filter(Boolean).length).toBeGreaterThan(3);
  // The list has one entry for each day, so the entry before is the day before. For the first day
  // that entry is undefined and can't count as a squat.
  expect(hasSquat.some((has, day) => has && hasSquat[day - 1])).toBe(false);
});

it('asks for no other kettlebell than the one that somebody has at home, CrossFit or not, until it goes often', () => {
  const details = {
    profile: {
      style: 'crossfit',
      experience: 'intermediate',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
    },
    equipment: placeWith('kettlebell'),
  } as const;
  const profile = { ...details.profile, scheduledWeekdays: [...details.profile.scheduledWeekdays] };
  const blocks = trainedDays(person({ ...details, profile }), { ...ATHLETE, kettlebellsKg: [16] }, 1).flatMap(
    ({ workout }) => workout?.plan.blocks ?? [],
  );
  const loads = blocks.flatMap(({ suggestedLoadKg }) => suggestedLoadKg ?? []);
  expect(loads.length).toBeGreaterThan(1);
  // The set comes down to one value only if each suggested load is 16 kg. Blocks without a load
  // have dropped out through the empty array.
  expect([...new Set(loads)]).toEqual([16]);
});

it.each([
  [80, true],
  [60, false],
])('leads who benches %s kg five times at 85 kg to the pull-up bar: %s', (kg, isReady) => {
  // Both rows of the table are five presses at a bodyweight of 85 kg: 80 kg is about 0.94 of it
  // and leads to the whole pull-up, 60 kg is about 0.71 and doesn't. Easier kinds, such as one
  // helped by a band, don't count as the pull-up here.
  const events = logged(PERSON_ID, NOW, 4, [[4, { barbell_bench: [kg, 5] }]]);
  const pulls = sessionsOf(
    {
      bodyweightKg: 85,
      events,
      equipment: createDefaultEquipment('home', 'home_gym'),
      profile: { experience: 'intermediate' },
    },
    1,
  ).flat();
  expect(pulls.some(({ id }) => ['pullup', 'chin_up'].includes(id))).toBe(isReady);
});

it.each([
  [62.5, false],
  [85, true],
])('has pull-ups for who pulls %s kg down ten times at 84 kg: %s', (kg, isReady) => {
  // Measures the same step by the cable instead of the bench: 85 kg is just above the bodyweight
  // of 84 kg, 62.5 kg about three quarters of it. The check against isReady works in both
  // directions, so a pull-up offered too early fails as well.
  const events = logged(PERSON_ID, NOW, 4, [[4, { lat_pulldown: [kg, 10] }]]);
  const equipment = createDefaultEquipment('home', 'home_gym');
  const profile = { experience: 'intermediate' } as const;
  const pulls = sessionsOf({ bodyweightKg: 84, events, equipment, profile }, 1);
  expect(pulls.flat().some(({ id }) => ['pullup', 'chin_up'].includes(id))).toBe(isReady);
});

it('follows hip thrusts with another movement for who wants more of the glutes', () => {
  const days = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4], durationMinutes: 60 };
  const profile = { ...days, experience: 'intermediate' as const, musclePriority: { glutes: 2 } };
  const events = logged(PERSON_ID, NOW, 8, [
    [6, { barbell_hip_thrust: [55, 10], barbell_squat: [50, 8] }],
    [3, { barbell_rdl: [52.5, 10], leg_press: [87.5, 10] }],
  ]);
  // Whose kickbacks have outgrown the first plate, with the second out of reach.
  const light: Athlete = { ...ATHLETE, benchKg: 53, bodyKg: 60 };
  // Keeps for each session whether its hip extensions work one leg at a time, in their order. The
  // only beginning let through is false, then true: both legs first, one leg after. Two in a row
  // on both legs, false and false, count as the same movement again.
  const sessions = sessionsOf({ profile, events }, 6, light)
    .map((session) => session.filter(isFor('hip_extension')).map(({ unilateral }) => unilateral))
    .filter(({ length }) => length > 1);
  expect(sessions).not.toEqual([]);
  expect(sessions.filter(([first, second]) => first || !second)).toEqual([]);
});

it('keeps sets of deadlifts short, on days with more reps too', () => {
  const events = logged(PERSON_ID, NOW, 4, [
    [5, { barbell_deadlift: [125, 10] }],
    [2, { barbell_deadlift: [130, 9] }],
  ]);
  const strong = { ...ATHLETE, benchKg: 120, bodyKg: 90 };
  const reps = trainedDays(person({ events, profile: { experience: 'advanced' } }), strong, 3)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId, repRange }) => (exerciseId === 'barbell_deadlift' ? repRange[1] : []));
  expect(reps).not.toEqual([]);
  // Takes the upper end of each rep range. The log has sets of ten and nine, so a plan that went
  // on to more reps from there would break the limit.
  expect(Math.max(...reps)).toBeLessThanOrEqual(10);
});

it('pulls heavy from the floor in no two workouts in a row, with nothing but a bar for the hips', () => {
  const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 60 } as const;
  const events = logged(PERSON_ID, NOW, 8, [[4, { barbell_squat: [110, 5], barbell_deadlift: [140, 5] }]]);
  const equipment = placeWith('barbell', 'plates', 'rack', 'bench');
  // Goes by the progression family, so any exercise of that family counts as a pull from the
  // floor, whatever its id.
  const deadlifts = sessionsOf({ profile, events, equipment }, 3, {
    ...ATHLETE,
    benchKg: 95,
    bodyKg: 85,
  }).map((session) => session.some(({ progressionFamily }) => progressionFamily === 'deadlift'));
  expect(deadlifts.filter(Boolean).length).toBeGreaterThan(2);
  expect(deadlifts.filter((each, place) => each && deadlifts[place - 1])).toEqual([]);
});

it('pulls heavy from the floor once a week beside heavy squats, and hinges with less on another day', () => {
  const events = logged(PERSON_ID, NOW, 8, [
    [6, { barbell_squat: [108, 5] }],
    [4, { barbell_deadlift: [122.5, 5] }],
    [2, { barbell_squat: [106, 5] }],
  ]);
  const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 60 } as const;
  const days = trainedDays(person({ profile, events }), { ...ATHLETE, benchKg: 95, bodyKg: 86 }, 4);
  // Lists a week once for each day with the exercise and removes no repeats. The comparison with
  // 0, 1, 2, 3 therefore proves both that no week lacks it and that none has it on two days.
  const weeksWith = (id: string) =>
    days.flatMap(({ week, workout }) =>
      workout?.plan.blocks.some(({ exerciseId }) => exerciseId === id) ? [week] : [],
    );
  expect(weeksWith('barbell_deadlift')).toEqual([0, 1, 2, 3]);
  expect(weeksWith('barbell_rdl')).toEqual([0, 1, 2, 3]);
});

it('has all kettlebells in a box, whichever one was swung there for weeks', () => {
  const events = logged(PERSON_ID, NOW, 8, [[6, { kettlebell_swing: [16, 15] }]]);
  const request = readPlanningRequest(person({ events, equipment: placeWith(...CROSSFIT_BOX_TEMPLATE) }));
  // Undefined means that no list of loads limits the choice. A list made from the log would hold
  // only the 16 kg that were swung, though a box has more.
  expect(todayOf(request, NOW.slice(0, 10), 0, []).equipment.availableLoadsKg).toBeUndefined();
});

it.each([
  ['hybrid_calisthenics', createDefaultEquipment()],
  ['crossfit', placeWith('barbell', 'plates', 'rack', 'pullup_bar')],
] as const)(
  'asks for no more than two sets of pull-ups or dips before one has gone: %s',
  (style, equipment) => {
    const profile = { style, experience: 'intermediate', durationMinutes: 60 } as const;
    const blocks = trainedDays(person({ profile, equipment }), { ...ATHLETE, benchKg: 40 }, 2)
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .filter(({ exerciseId, role }) => !role && ['chin_up', 'pullup', 'dip'].includes(exerciseId));
    expect(blocks).not.toEqual([]);
    // Exactly two, so two sets do occur and three don't. Blocks with a role are left out before
    // and may have any number.
    expect(Math.max(...blocks.map(({ sets }) => sets))).toBe(2);
  },
);

it('gives who wants to last longer more reps with the heaviest kettlebell, not a few hard ones of something else', () => {
  const profile = { goal: 'endurance', experience: 'intermediate', durationMinutes: 40 } as const;
  const equipment = { ...placeWith('kettlebell'), availableLoadsKg: { kettlebell: [16, 24] } };
  const athlete = { ...ATHLETE, benchKg: 80, bodyKg: 79, kettlebellsKg: [16, 24] };
  // Weeks 2 to 4 count, after two weeks of leading up. The highest upper end must be 30 itself: a
  // lower one would mean that the reps stopped growing early, a higher one that they ran on.
  const hinges = trainedDays(person({ profile, equipment }), athlete, 5)
    .filter(({ week }) => week > 1)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'hinge');
  expect(hinges.length).toBeGreaterThan(4);
  expect(Math.max(...hinges.map(({ repRange }) => repRange[1]))).toBe(30);
  // However many go: nothing else done with a bell leaves them as short of breath.
  expect(hinges.slice(-4).map(({ exerciseId }) => exerciseId)).toContain('kettlebell_swing');
});

it('presses overhead with a single kettlebell', () => {
  const exercises = sessionsOf({
    profile: { experience: 'intermediate', daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] },
    equipment: placeWith('kettlebell'),
  }).flat();
  expect(exercises.some(isFor('vertical_push'))).toBe(true);
});

it('has the chest press about once a week where nothing holds the bar over a bench', () => {
  const sessions = sessionsOf(
    {
      equipment: placeWith('barbell', 'plates'),
      profile: { goal: 'strength', experience: 'intermediate', daysPerWeek: 2, scheduledWeekdays: [0, 3] },
    },
    6,
    { ...ATHLETE, benchKg: 42, bodyKg: 66 },
  );
  // Counts sessions, not exercises. Two days over six weeks give twelve, and at least five of
  // them, not quite one a week, need each kind of press.
  const times = (pattern: ExerciseRecord['pattern']) =>
    sessions.filter((exercises) => exercises.some(isFor(pattern))).length;
  expect(times('horizontal_push')).toBeGreaterThan(4);
  expect(times('vertical_push')).toBeGreaterThan(4);
});

it('rows beside the bench press of a powerlifter with half an hour', () => {
  const sessions = sessionsOf(
    {
      equipment: createDefaultEquipment('home', 'home_gym'),
      profile: {
        goal: 'strength',
        style: 'powerlifting',
        experience: 'intermediate',
        durationMinutes: 30,
        daysPerWeek: 2,
        scheduledWeekdays: [0, 3],
      },
    },
    6,
  );
  const pulls = sessions.filter((session) => session.some(isFor('horizontal_pull', 'vertical_pull')));
  // One session in the six weeks may go without a pull; a second one fails.
  expect(pulls.length).toBeGreaterThanOrEqual(sessions.length - 1);
});

it('follows one leg curl with no other for the sake of weak bones, nor each row with another row', () => {
  const adaptiveLimits = { seatedOnly: false, osteoporosis: true };
  const sessions = sessionsOf({ profile: { birthYear: 1968, durationMinutes: 50, adaptiveLimits } }, 6);
  // Gives one number for each session, so the largest tells whether any session has a second leg
  // curl, and filter(Boolean) keeps the sessions with at least one exercise of the kind.
  const timesOf = (...patterns: Parameters<typeof isFor>) =>
    sessions.map((session) => session.filter(isFor(...patterns)).length);
  expect(Math.max(...timesOf('knee_flexion'))).toBe(1);
  // Six sessions in six weeks need a vertical pull, so rows can't take all the time for the back.
  expect(timesOf('vertical_pull').filter(Boolean).length).toBeGreaterThanOrEqual(6);
});

it('trains the muscles beside a weak spine each week', () => {
  const adaptiveLimits = { seatedOnly: false, osteoporosis: true };
  const body = person({
    profile: { goal: 'strength', birthYear: 1960, durationMinutes: 45, adaptiveLimits },
  });
  const isForSpine = (id: string) => exerciseById(id)?.pattern === 'trunk_extension';
  const weeks = trainedDays(body, { ...ATHLETE, benchKg: 28, bodyKg: 58 }, 4).flatMap(({ week, workout }) =>
    workout?.plan.blocks.some(({ exerciseId, role }) => !role && isForSpine(exerciseId)) ? [week] : [],
  );
  // Two such days in one week would list it twice, so the Set comes first; a week without the
  // exercise then shows as a gap.
  expect([...new Set(weeks)]).toEqual([0, 1, 2, 3]);
});

it('has weak bones carry a weight on their feet each week, once they have trained for two', () => {
  const profile = {
    goal: 'general',
    birthYear: 1952,
    durationMinutes: 40,
    daysPerWeek: 2,
    scheduledWeekdays: [1, 4],
    adaptiveLimits: { seatedOnly: false, osteoporosis: true },
  } as const;
  const body = person({ profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } });
  const weeks = trainedDays(body, { ...ATHLETE, benchKg: 25, bodyKg: 60 }, 6).flatMap(({ week, workout }) =>
    workout?.plan.blocks.some(({ exerciseId }) => isOnFeet(exerciseId)) ? [week] : [],
  );
  // Weeks 0 and 1 must be missing as much as weeks 2 to 5 must be there, so a weight carried on
  // the feet too early fails just like one that never comes.
  expect([...new Set(weeks)]).toEqual([2, 3, 4, 5]);
});
/**
 * Asks the exercise record for three things: a squat, done standing, with a weight. An id that the
 * catalogue doesn't know gives undefined and counts as no.
 */
const isOnFeet = (id: string): boolean => {
  const exercise = exerciseById(id);
  return exercise?.pattern === 'squat' && exercise.demands.includes('standing') && isWeighed(exercise);
};

it('leads up to the bar at home by a band that helps, with a try of the whole pull-up now and then', () => {
  const body = person({
    profile: { experience: 'intermediate', durationMinutes: 60 },
    equipment: createDefaultEquipment('home', 'home_gym'),
  });
  const pulls = trainedDays(body, { ...ATHLETE, benchKg: 63, bodyKg: 67 }, 6).flatMap(({ workout }) =>
    (workout?.plan.blocks ?? []).flatMap(({ exerciseId }) =>
      exerciseById(exerciseId)?.pattern === 'vertical_pull' ? [exerciseId] : [],
    ),
  );
  expect(pulls[0]).toBe('band_assisted_pullup');
  // The sets are equal only if both kinds occur and no third one does, so the whole pull-up must
  // have been tried at least once and no other vertical pull taken instead.
  expect(new Set(pulls)).toEqual(new Set(['band_assisted_pullup', 'pullup']));
});

it('raises the arms on the belly with who can’t row the only dumbbells at home', () => {
  const days = trainedDays(
    person({ profile: { durationMinutes: 45 }, equipment: placeWith('dumbbells'), bodyweightKg: 64 }),
    { benchKg: 29, bodyKg: 64, weeklyGain: 0.012, rates: true, dumbbellsKg: [10] },
    3,
  );
  // Tells these raises by the beginning of their ids alone, so an exercise of the kind under
  // another sort of id wouldn't be counted. A block with a role doesn't count either.
  const weeks = days.flatMap(({ week, workout }) =>
    workout?.plan.blocks.some(({ exerciseId, role }) => !role && exerciseId.startsWith('prone_'))
      ? [week]
      : [],
  );
  expect([...new Set(weeks)]).toEqual([0, 1, 2]);
});

it('leaves out the raises for which the lightest weight is too heavy', () => {
  const body = person({ profile: { goal: 'general', birthYear: 1952, durationMinutes: 40 } });
  const raises = trainedDays(body, { ...ATHLETE, benchKg: 20, bodyKg: 60 }, 8).flatMap(({ week, workout }) =>
    (workout?.plan.blocks ?? []).flatMap(({ exerciseId }) =>
      exerciseById(exerciseId)?.pattern === 'shoulder_abduction' ? [week] : [],
    ),
  );
  // Needed before the next line, for Math.max of nothing is -Infinity and would pass. Raises may
  // come in weeks 0 to 3 and must be gone from week 4 on.
  expect(raises.length).toBeGreaterThan(0);
  expect(Math.max(...raises)).toBeLessThan(4);
});

it('leaves the seventh exercise to the young, and crunches too', () => {
  const sessions = sessionsOf({
    profile: { birthYear: 1952, experience: 'intermediate', durationMinutes: 75 },
  });
  // Exactly six: a shorter plan for 75 minutes fails as well as one with a seventh exercise.
  expect(Math.max(...sessions.map(({ length }) => length))).toBe(6);
  expect(sessions.flat().filter(({ demands }) => demands.includes('roundedSpine'))).toEqual([]);
});

it('lets nobody with a hernia lift on the belly', () => {
  const careMode = newCareMode({
    areas: ['hernia'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
    herniaClearance: true,
  });
  const exercises = sessionsOf({ profile: { experience: 'intermediate', careMode } }, 4).flat();
  expect(exercises.length).toBeGreaterThan(20);
  // Mapping to ids makes a failure name the exercises done on the belly instead of printing whole
  // records.
  expect(exercises.filter(({ demands }) => demands.includes('onBelly')).map(({ id }) => id)).toEqual([]);
});

it.each(['weightlifting', 'calisthenics', 'crossfit', 'powerlifting'] as const)(
  'leaves three reps of every set to who has a hernia: %s',
  (style) => {
    const careMode = newCareMode({
      ...{ areas: ['hernia'], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 15, now: NOW },
      herniaClearance: true,
    });
    const profile = { style, careMode, experience: 'advanced', durationMinutes: 60 } as const;
    // For crossfit the kit of the box is spread over the default one and replaces the fields that
    // both have. For the other styles the spread gets false, which adds nothing.
    const equipment = {
      ...createDefaultEquipment(),
      ...(style === 'crossfit' && placeWith(...CROSSFIT_BOX_TEMPLATE)),
    };
    const blocks = trainedDays(person({ profile, equipment }), ATHLETE, 4).flatMap(
      ({ workout }) => workout?.plan.blocks ?? [],
    );
    expect(blocks.length).toBeGreaterThan(40);
    // A lowest target of exactly 3 says two things: no set goes closer to the limit, and some sets
    // do go as far as is allowed. A plan with 4 throughout would fail.
    expect(Math.min(...blocks.map(({ targetRir }) => targetRir))).toBe(3);
  },
);

it.each(['hernia', 'ab_separation'] as const)(
  'has nobody hold their breath for a few heavy reps: %s',
  (area) => {
    const careMode = newCareMode({
      ...{ areas: [area], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 15, now: NOW },
      herniaClearance: true,
    });
    const profile = { careMode, goal: 'strength', experience: 'intermediate' } as const;
    // Blocks without a suggested load are dropped, so the floor of eight reps is checked for
    // weighted work only. It has to hold even though the goal is strength.
    const loaded = trainedDays(person({ profile }), { ...ATHLETE, benchKg: 46, bodyKg: 68 }, 8)
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .filter(({ suggestedLoadKg }) => suggestedLoadKg !== null);
    expect(loaded.length).toBeGreaterThan(40);
    expect(loaded.filter(({ repRange: [fewest] }) => fewest < 8)).toEqual([]);
  },
);

it.each([
  ['hernia', { goblet_squat: [40, 10] }],
  ['neck', { goblet_squat: [40, 10] }],
  // Who has only squatted with a bar so far.
  ['hernia', { barbell_squat: [140, 8] }],
] as const)('plans no heavy weight before the chest of who looks after: %s, after %j', (area, done) => {
  const careMode = newCareMode({
    ...{ areas: [area], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 15, now: NOW },
    herniaClearance: true,
  });
  const profile = { careMode, experience: 'intermediate' } as const;
  const events = logged(PERSON_ID, NOW, 2, [[2, done]]);
  const held = trainedDays(person({ profile, events }), { ...ATHLETE, benchKg: 80 }, 2)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId, suggestedLoadKg }) => (exerciseId === 'goblet_squat' ? [suggestedLoadKg] : []));
  expect(held.length).toBeGreaterThan(0);
  // The largest load must be 20 kg itself, also after ten reps with 40 kg or a bar squat with 140
  // kg. A block without a load counts as 0 and can't raise the maximum.
  expect(Math.max(...held.map((kg) => kg ?? 0))).toBe(20);
});

it('has a lighter week between the fifth and the ninth of who has just begun, whenever that was', () => {
  // Lets the same person begin on five dates, each a week after the last. A lighter week tied to
  // the calendar alone would then come too early or too late for some of them.
  const firsts = [0, 1, 2, 3, 4].map((weeksLater) => {
    const now = new Date(Date.parse(NOW) + 7 * weeksLater * MS_PER_DAY).toISOString();
    const profile = { experience: 'intermediate', durationMinutes: 30 } as const;
    // The place of the first lighter day divided by 7 gives its week: day 30 gives about 4.3,
    // which is in the fifth week. Without any lighter day findIndex gives -1, which falls below 4
    // and fails.
    return trainedDays({ ...person({ profile }), now }, ATHLETE, 10).findIndex(isLighter) / 7;
  });
  expect(Math.min(...firsts)).toBeGreaterThanOrEqual(4);
  expect(Math.max(...firsts)).toBeLessThan(9);
});

it('keeps the small exercises until the cycle ends, on its Sunday as well', () => {
  const profile = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 } as const;
  const days = trainedDays(person({ profile }), ATHLETE, 13);
  // Lists the small exercises done on a day, once each however many sets they had: nothing with a
  // sessionRole, no big lift and nothing for the trunk.
  const smallOf = ({ sets }: (typeof days)[number]) =>
    [...new Set(sets.map(({ exerciseId }) => exerciseId))].filter((id) => {
      const exercise = exerciseById(id);
      return exercise && !exercise.sessionRole && !isBigLift(exercise) && !isForTrunkMuscles(exercise);
    });
  const isLastDay = ({ date }: (typeof days)[number]) =>
    cycleOn(date, WEEKS_OF_CYCLE, {}).days === 7 * WEEKS_OF_CYCLE - 1;
  const lastDays = days.flatMap((day, place) => (place > 14 && isLastDay(day) ? [place] : []));
  const changed = lastDays.map((place) => {
    const known = new Set(days.slice(place - 21, place).flatMap(smallOf));
    const small = smallOf(days[place] as (typeof days)[number]);
    // The share of the day's small exercises that weren't done in the days before it: one new
    // among four gives 0.25 and passes, two give 0.5 and fail. A day with no small ones would give
    // 0 / 0, NaN, which fails the comparison too.
    return small.filter((id) => !known.has(id)).length / small.length;
  });
  expect(changed.length).toBeGreaterThan(1);
  expect(Math.max(...changed)).toBeLessThan(0.5);
});

it('leaves no muscle out where the front and the back of the body have days of their own', () => {
  const sessions = sessionsOf({
    profile: {
      experience: 'advanced',
      split: 'anterior_posterior',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 60,
    },
    equipment: createDefaultEquipment('hotel', 'hotel'),
  });
  const muscles = sessions.flat().map(mainMuscle);
  for (const muscle of ['deltoid_lateral', 'deltoid_posterior', 'calves', 'abs', 'hamstrings'] as const) {
    // Pairing the muscle with the answer makes a failure name the muscle; a bare false would leave
    // open which turn of the loop it came from.
    expect([muscle, muscles.filter((each) => each === muscle).length >= 2]).toEqual([muscle, true]);
  }
  // Squats, hip thrusts and lunges would leave the second day none.
  const backDays = sessions.filter((session) => !session.some(isFor('horizontal_push')));
  // Days for the back of the body are told by the lack of a horizontal press, not by the focus of
  // the plan.
  expect(backDays.filter((session) => !session.some(isFor('hinge')))).toEqual([]);
});

it('is done with easy squats within two weeks, though somebody only ticks off what is asked', () => {
  const athlete: Athlete = { benchKg: 45, bodyKg: 78, weeklyGain: 0.01, rates: false, ticks: true };
  const days = trainedDays(person({ equipment: placeWith(), bodyweightKg: 78 }), athlete, 2);
  const squats = days
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseId === 'bodyweight_squat');
  // The range begins at 10 to 20 and has shrunk to 20 alone by the last block. The plan has to get
  // there although this athlete gives no ratings that would show how easy the squats are.
  expect(squats[0]?.repRange).toEqual([10, 20]);
  expect(squats.at(-1)?.repRange).toEqual([20, 20]);
});

it('leads who begins from rows standing to rows lying under the straps, and from there to the bar', () => {
  const equipment = placeWith('suspension_trainer', 'pullup_bar');
  // Rows and pull-ups both have a pattern that ends in _pull, so this keeps the ids of either kind
  // in the order of the session.
  const pulls = sessionsOf({ equipment }, 3, { ...ATHLETE, bodyKg: 70 }).map((session) =>
    session.flatMap(({ id, pattern }) => (/_pull$/.test(pattern) ? [id] : [])),
  );
  expect(pulls[0]).toEqual(['ring_row']);
  const firstTimes = ['ring_row', 'inverted_row', 'negative_pullup'].map((id) =>
    pulls.findIndex((ids) => ids.includes(id)),
  );
  // The first ring row, inverted row and negative pull-up must come in this order. The later two
  // are compared with a sorted copy of themselves, and the leading 0 pins the ring row to the
  // first session. A step that never came gives -1 and could still pass as sorted, so the next
  // line rules it out.
  expect(firstTimes).toEqual([0, ...firstTimes.slice(1).sort((one, other) => one - other)]);
  expect(firstTimes).not.toContain(-1);
});

it('lets nobody lower themselves from the bar who can hardly row with their feet on the ground', () => {
  const heavy: Athlete = { benchKg: 62, bodyKg: 120, weeklyGain: 0, rates: false };
  const sessions = sessionsOf({ equipment: placeWith('pullup_bar', 'gym_rings') }, 2, heavy);
  // Rows have to be there, or the empty list of vertical pulls would only show that nothing is
  // pulled at all.
  expect(sessions.flat().some(isFor('horizontal_pull'))).toBe(true);
  expect(sessions.flat().filter(isFor('vertical_pull'))).toEqual([]);
});

it.each([
  ['nothing', [], 'pistol_squat'],
  ['a kettlebell', ['kettlebell'], 'nordic_negative'],
])('leads who has %s on to harder forms', (_kit, items, harderId) => {
  const profile = { experience: 'intermediate', durationMinutes: 45 } as const;
  const strong = { ...ATHLETE, benchKg: 80, kettlebellsKg: [16, 24] };
  const sessions = sessionsOf({ profile, equipment: placeWith(...items) }, 12, strong);
  // The first three sessions may not hold the harder form, and the last nine must. toContain
  // compares by identity, which works because the sessions hold the very records that exerciseById
  // returns.
  expect(sessions.slice(0, 3).flat()).not.toContain(exerciseById(harderId));
  expect(sessions.slice(-9).flat()).toContain(exerciseById(harderId));
});

it('has nobody press an empty bar that is too heavy for them', () => {
  const weak = { ...ATHLETE, benchKg: 21, rates: false };
  const presses = sessionsOf({ profile: { experience: 'beginner' } }, 6, weak)
    .flat()
    .filter(isFor('horizontal_push', 'vertical_push'));
  // More than ten presses show that this athlete does press, only not with the bar. Without the
  // count a plan with no presses at all would pass.
  expect(presses.length).toBeGreaterThan(10);
  expect(presses.map(({ id }) => id)).not.toContain('barbell_bench');
});

it.each([
  ['at home', placeWith('bands', 'chair'), 'assisted_squat'],
  ['in a gym', createDefaultEquipment(), 'leg_press'],
])('squats with some support as long as an ankle has to calm down: %s', (_place, equipment, supportedId) => {
  const careMode = newCareMode({
    ...{ areas: ['ankle_foot'], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 10 },
    now: NOW,
  });
  const squats = sessionsOf({ profile: { careMode }, equipment }, 2).flat().filter(isFor('squat'));
  // Equality with a single id says both that squats were planned and that each was the supported
  // one; any free squat beside it would fail.
  expect([...new Set(squats.map(({ id }) => id))]).toEqual([supportedId]);
});

it('hands who wants to last longer the bell for lunges once slow squats are easy, and never thirty slow ones', () => {
  const profile = { goal: 'endurance', experience: 'intermediate', durationMinutes: 35 } as const;
  const equipment = { ...placeWith('kettlebell', 'pullup_bar'), availableLoadsKg: { kettlebell: [16] } };
  const athlete = { ...ATHLETE, benchKg: 78, bodyKg: 76, weeklyGain: 0.01, kettlebellsKg: [16] };
  const blocks = trainedDays(person({ profile, equipment, bodyweightKg: 76 }), athlete, 6).flatMap(
    ({ workout }) => workout?.plan.blocks ?? [],
  );
  // Sets that are slow and also go above 20 reps are ruled out. Each of the two alone is allowed,
  // so quick sets may have more reps and slow ones may go up to 20.
  const slow = blocks.filter(({ tempo, repRange }) => isLoweredSlowly(tempo) && repRange[1] > 20);
  expect(slow).toEqual([]);
  const lunges = blocks.filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'lunge');
  expect(lunges.some(({ suggestedLoadKg }) => suggestedLoadKg === 16)).toBe(true);
});

it('keeps to slow reps, rather than go back to quick ones, once those have become too easy', () => {
  const profile = { goal: 'endurance', birthYear: 1988, durationMinutes: 30 } as const;
  const athlete = { ...ATHLETE, benchKg: 36, bodyKg: 64, weeklyGain: 0.01 };
  const hinges = trainedDays(person({ profile, equipment: placeWith(), bodyweightKg: 64 }), athlete, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseId === 'bodyweight_single_leg_rdl');
  const paces = hinges.map(({ tempo }) => isLoweredSlowly(tempo));
  expect(paces.length).toBeGreaterThan(10);
  // From the first slow set on no quick one may follow: quick, quick, slow, slow passes, and
  // quick, slow, quick doesn't. The line after it makes sure that slow sets came at all.
  expect(paces.slice(paces.indexOf(true))).not.toContain(false);
  expect(paces).toContain(true);
});

it('goes on to harder movements in a circuit without weights once all their reps go', () => {
  const trainingMix = { ...RECOMMENDED_TRAINING_MIX, functionalSessionsPerWeek: 1 };
  const profile = { experience: 'intermediate' as const, trainingMix };
  // Wraps the blocks of each circuit in a list, so that flatMap keeps the circuits apart. The
  // first block of each then tells how its opening movement changes from one circuit to the next.
  const circuits = trainedDays(person({ profile, equipment: placeWith() }), ATHLETE, 3).flatMap(
    ({ workout }) => (workout?.plan.focus === 'functional' ? [workout.plan.blocks] : []),
  );
  const squats = circuits.map(([first]) => first?.exerciseId);
  expect(squats[0]).toBe('bodyweight_squat');
  expect(squats.at(-1)).not.toBe('bodyweight_squat');
});

it('writes the weights into a circuit by what was lifted before it, and asks for no more reps than go', () => {
  const trainingMix = {
    ...RECOMMENDED_TRAINING_MIX,
    functionalSessionsPerWeek: 1,
    functionalSessionMinutes: 25,
  };
  const athlete = { ...ATHLETE, benchKg: 34, bodyKg: 72 };
  // One circuit a week over two weeks gives the first and the second. The lifts trained before
  // each of them are what its weights have to follow from.
  const [first, second] = trainedDays(person({ profile: { goal: 'general', trainingMix } }), athlete, 2)
    .filter(({ workout }) => workout?.plan.focus === 'functional')
    .map(({ workout }) => workout?.plan.blocks ?? []);
  // Gives undefined where the circuit lacks the exercise. The comparisons below fail on that, so
  // they also prove that the row is in both circuits.
  const loadIn = (blocks: typeof first, id: string) =>
    blocks?.find(({ exerciseId }) => exerciseId === id)?.suggestedLoadKg;
  // At first by the rows that were done with a cable.
  expect(loadIn(first, 'single_db_row')).toBeGreaterThan(5);
  expect(loadIn(second, 'single_db_row')).toBeGreaterThan(5);
  const pushups = second?.find(({ exerciseId }) => exerciseId === 'incline_pushup');
  // The lower end has to drop under 10, as somebody who benches 34 kg at a bodyweight of 72 kg
  // manages few push-ups. The check fails as well if the second circuit has none.
  expect(pushups?.repRange[0]).toBeLessThan(10);
});

it('puts a bar on the hips of who begins and has outgrown the dumbbell for them', () => {
  const profile = { goal: 'hypertrophy', durationMinutes: 60, musclePriority: { glutes: 2 } } as const;
  const thrusts = sessionsOf({ profile }, 6, { ...ATHLETE, benchKg: 32, bodyKg: 58 })
    .flat()
    .filter(({ pattern, unilateral }) => pattern === 'hip_extension' && !unilateral);
  // Only the last hip extension on both legs counts. The first weeks may still use a dumbbell, as
  // long as the bar has come by the end.
  expect(thrusts.at(-1)?.loadSemantics).toBe('barTotal');
});

it('gives who begins to get strong a few lifts with enough sets, not many with two each', () => {
  const profile = {
    goal: 'strength',
    durationMinutes: 60,
    scheduledWeekdays: [1, 5],
    daysPerWeek: 2,
  } as const;
  const details = { profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } };
  const sessions = sessionsOf(details, 5);
  // No session may go above six exercises, and the last one needs at least five, so the plan can't
  // keep to the first limit by shrinking.
  expect(sessions.filter(({ length }) => length > 6)).toEqual([]);
  expect(sessions.at(-1)?.length).toBeGreaterThan(4);
});

it('practises balance for longer each week, and on one leg once both have become easy', () => {
  const profile = { goal: 'stability', birthYear: 1950, daysPerWeek: 2, scheduledWeekdays: [1, 4] } as const;
  const body = person({ profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } });
  const drills = trainedDays(body, { ...ATHLETE, benchKg: 25 }, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ role }) => role === 'skill');
  const onOneLeg = ({ exerciseId }: (typeof drills)[number]) =>
    exerciseById(exerciseId)?.demands.includes('onOneLeg');
  expect(drills.filter(({ exerciseId }) => !exerciseById(exerciseId)?.demands.includes('standing'))).toEqual(
    [],
  );
  const stances = drills.filter(({ exerciseId }) => exerciseId === 'tandem_stance');
  // Compares the first and the last tandem stance by their seconds. Where the first has no
  // duration, 60 stands in for it, so the last would have to be longer than a minute.
  expect(stances.at(-1)?.durationSeconds).toBeGreaterThan(stances[0]?.durationSeconds ?? 60);
  // Both of the last two drills must be on one leg. every would accept an empty list, but the
  // stances compared before have shown that drills were planned.
  expect(drills.slice(-2).every(onOneLeg)).toBe(true);
});

it.each([['bands'], ['cable']])('trains the trunk of who sits, with %s', (item) => {
  const adaptiveLimits = { seatedOnly: true, noLegWork: true };
  const sessions = sessionsOf({ profile: { adaptiveLimits }, equipment: placeWith(item) });
  expect(sessions.flat().filter(isForTrunkMuscles).length).toBeGreaterThan(1);
});

it('tires no arms that somebody wants more of before what is pressed and pulled with them', () => {
  const profile = {
    goal: 'hypertrophy',
    durationMinutes: 75,
    musclePriority: { biceps: 2, triceps: 2 },
  } as const;
  const sessions = sessionsOf({ profile: { ...profile, experience: 'intermediate' } });
  // A session is spoilt when a big movement comes after the small one that tires its arms:
  // extensions before a press, or curls before a pull. The check for first >= 0 matters, since
  // slice(-1) would blame the last exercise of a session without such small work.
  const isSpoilt = (session: (typeof sessions)[number]) =>
    (
      [
        ['elbow_extension', isFor('horizontal_push', 'vertical_push')],
        ['elbow_flexion', isFor('horizontal_pull', 'vertical_pull')],
      ] as const
    ).some(([small, isBig]) => {
      const first = session.findIndex(isFor(small));
      return first >= 0 && session.slice(first).some(isBig);
    });
  // Makes sure that curls were planned, since a plan without arm work would keep the order for
  // free.
  expect(sessions.some((session) => session.some(isFor('elbow_flexion')))).toBe(true);
  expect(sessions.filter(isSpoilt)).toEqual([]);
});

it.each([
  ['a leg that bears no weight', { leg: 'left' }, 'dumbbells', 'horizontal_pull'],
  ['a wheelchair', { seatedOnly: true, noLegWork: true }, 'kettlebell', 'horizontal_pull'],
  ['one arm', { arm: 'right' }, 'bodyweight', 'horizontal_push'],
] as const)('leaves out neither rows nor presses for want of kit: %s', (_body, limits, item, pattern) => {
  // The limits of the table come last, so the seatedOnly: true of the wheelchair wins over the
  // false put before it.
  const adaptiveLimits = { seatedOnly: false, ...limits };
  const sessions = sessionsOf({ profile: { adaptiveLimits }, equipment: placeWith(item) });
  expect(sessions.length).toBeGreaterThan(1);
  expect(sessions.filter((session) => !session.some(isFor(pattern)))).toEqual([]);
});

it('keeps the rows in calisthenics of who manages only a few, since the bar can be set higher', () => {
  const calisthenics = {
    ...{ skills: [], levels: {}, weighted: false, startedAtUtc: NOW, ladderVersion: 2 as const },
    focus: 'endurance' as const,
  };
  // The steps put rows at 2 but pulls at 0.7, so rows are the pulls that this athlete can manage,
  // if only a few of them.
  const weak: Athlete = {
    ...{ benchKg: 30, bodyKg: 64, weeklyGain: 0.013, rates: false },
    ladders: { steps: { row: 2, pull: 0.7, push: 0.7, squat: 0.7, hinge: 0.3 }, perWeek: 0.2 },
  };
  const sessions = sessionsOf(
    {
      profile: { goal: 'calisthenics', calisthenics },
      equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
      bodyweightKg: 64,
    },
    3,
    weak,
  );
  expect(sessions.filter((session) => !session.some(isFor('horizontal_pull')))).toEqual([]);
});

it('helps the bench press alone on the way to a meet without the other lifts', () => {
  const meet = { dateUtc: '2026-04-12T08:00:00.000Z', federation: 'ipf', benchOnly: true } as const;
  const sessions = sessionsOf({
    profile: {
      ...({ goal: 'strength', style: 'powerlifting', experience: 'advanced', durationMinutes: 75 } as const),
      powerlifting: { meet },
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    events: logged(PERSON_ID, NOW, 6, [[3, { barbell_bench: [110, 5], barbell_squat: [130, 5] }]]),
  });
  // Names only the smaller work for the legs. Squats and hinges aren't in the list, so the test
  // leaves open whether those come.
  const forLegs = isFor('lunge', 'knee_extension', 'knee_flexion', 'hip_extension');
  expect(sessions.flat().length).toBeGreaterThan(6);
  expect(sessions.flat().filter(forLegs)).toEqual([]);
});

it('asks in a long list for no more push-ups than go in three bites', () => {
  const profile = {
    ...({ style: 'crossfit', experience: 'intermediate', durationMinutes: 30, daysPerWeek: 5 } as const),
    scheduledWeekdays: [0, 1, 2, 4, 5],
    crossfit: { startedAtUtc: '2025-11-02T08:00:00.000Z', division: 'women', focus: 'balanced' },
  } as const;
  const body = person({
    profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] },
    equipment: placeWith('dumbbells'),
    events: logged(PERSON_ID, NOW, 6, [[6, { goblet_squat: [10, 15] }]]),
    bodyweightKg: 60,
  });
  const days = trainedDays(body, { ...ATHLETE, benchKg: 44, bodyKg: 60, dumbbellsKg: [10] }, 3);
  // Judges each day by the days before it. slice(0, day) leaves out the day's own sets, so a high
  // number done today can't justify what is asked today.
  const asked = days.flatMap(({ workout }, day) =>
    (workout?.plan.blocks ?? [])
      .filter(
        ({ exerciseId, role, sets }) => role === 'functional' && sets === 1 && /pushup/.test(exerciseId),
      )
      .map(({ exerciseId, repRange: [reps] }) => {
        const before = days.slice(0, day).flatMap(({ sets }) => sets);
        const done = before.flatMap((set) => (set.exerciseId === exerciseId ? (set.reps ?? 0) : []));
        // The limit is three times the best set of this push-up so far, but no less than 12: a
        // best of 6 allows 18, a best of 3 allows 12 rather than 9. With no earlier set the best
        // is 0, and the limit is 12 again.
        return { exerciseId, reps, most: Math.max(USUAL_PUSHUPS, 3 * Math.max(0, ...done)) };
      }),
  );
  expect(asked.length).toBeGreaterThan(0);
  expect(asked.filter(({ reps, most }) => reps > most)).toEqual([]);
});
/**
 * The least limit for a long list, which applies as long as the best set of that push-up is four
 * reps or fewer.
 */
const USUAL_PUSHUPS = 12;

it('has something for the arms of who wants size on each day for the upper body, as long as there is time', () => {
  const profile = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 } as const;
  const athlete = { ...ATHLETE, benchKg: 92, bodyKg: 80, weeklyGain: 0.007 };
  const body = {
    profile: { ...profile, daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 3, 4] },
    bodyweightKg: 80,
  };
  // Twenty sessions are the last four weeks of five days. A horizontal press or row marks a day
  // for the upper body, and twelve such days mean three a week on average.
  const upperBody = sessionsOf(body, 8, athlete)
    .slice(-20)
    .filter((session) => session.some(isFor('horizontal_push', 'horizontal_pull')));
  expect(upperBody.length).toBe(12);
  expect(upperBody.filter((session) => !session.some(isFor('elbow_extension', 'elbow_flexion')))).toEqual([]);
});

it('practises balance in each short session too, and never for less time than before', () => {
  const careMode = newCareMode({
    ...{ areas: ['gentle_strength'], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 15, now: NOW },
  });
  const profile = {
    ...({ goal: 'stability', birthYear: 1948, durationMinutes: 20, daysPerWeek: 2 } as const),
    careMode,
  } as const;
  const body = person({
    profile: { ...profile, scheduledWeekdays: [1, 4] },
    equipment: placeWith('dumbbells', 'chair'),
  });
  // Gives one number for each full_body session: the seconds of its first skill block, or 0 where
  // it has none or the block has no duration.
  const held = trainedDays(body, { ...ATHLETE, benchKg: 17, bodyKg: 63, dumbbellsKg: [1, 2] }, 6).flatMap(
    ({ workout }) =>
      workout?.plan.focus === 'full_body'
        ? [workout.plan.blocks.find(({ role }) => role === 'skill')?.durationSeconds ?? 0]
        : [],
  );
  expect(held.length).toBe(12);
  // A list that equals its own sorted copy never goes down. The spread is needed because sort
  // works in place: without it both sides would be the same list, and the check would pass with
  // any order. As the first value is above 0, so are all twelve.
  expect(held).toEqual([...held].sort((one, other) => one - other));
  expect(held[0]).toBeGreaterThan(0);
});

it('pulls from the floor before anybody rows bent over, and not bent over on the day after', () => {
  // Only these three ids count as bent over, so other rows stay free.
  const isRow = ({ id }: ExerciseRecord) => ['barbell_row', 'db_bent_over_row', 't_bar_row'].includes(id);
  const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 60 } as const;
  const both = sessionsOf({ profile }, 4).filter(
    (session) => session.some(isRow) && session.some(isFor('hinge')),
  );
  expect(both.length).toBeGreaterThan(1);
  // The sessions compared have both a bent-over row and a hinge, so neither findIndex can give -1.
  // The first hinge must then stand before the first such row.
  expect(both.filter((session) => session.findIndex(isRow) < session.findIndex(isFor('hinge')))).toEqual([]);

  const lifter = {
    ...profile,
    style: 'powerlifting',
    daysPerWeek: 4,
    scheduledWeekdays: [0, 1, 3, 4],
  } as const;
  // Weekdays 0, 1, 3 and 4 put two pairs of training days next to each other. Rows have to be
  // planned in such a week, but none of the three bent-over ones.
  const sessions = sessionsOf(
    {
      profile: { ...lifter, scheduledWeekdays: [...lifter.scheduledWeekdays] },
      equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    },
    3,
  );
  expect(sessions.flat().filter(isFor('horizontal_pull')).length).toBeGreaterThan(3);
  expect(sessions.flat().filter(isRow)).toEqual([]);
});

it('does no day of many reps with dumbbells that are no work', () => {
  const profile = { experience: 'intermediate', daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] } as const;
  const small: Athlete = { ...ATHLETE, benchKg: 36, bodyKg: 60 };
  const body = person({ profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays] } });
  // Takes the reps left in the shoulder press from week 4 on, without lighter weeks, in which easy
  // sets are no fault. A set without a rating counts as 0, that is as hard work.
  const left = trainedDays(body, small, 10)
    .filter((day) => day.week > 3 && !isLighter(day))
    .flatMap(({ sets }) => sets)
    .filter(({ exerciseId }) => exerciseId === 'db_shoulder_press')
    .map(({ rir }) => rir ?? 0);
  expect(left.length).toBeGreaterThan(8);
  // A set with more than four reps left counts as no work. A few of them are let through, as long
  // as they stay under a quarter: of twelve sets two pass and three don't.
  expect(left.filter((rir) => rir > 4).length).toBeLessThan(left.length / 4);
});

it('bridges with who has nothing but the smallest dumbbells for their hips', () => {
  const profile = { goal: 'general', birthYear: 1948, durationMinutes: 30, daysPerWeek: 2 } as const;
  const sessions = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [0, 3] }, equipment: placeWith('dumbbells', 'chair') },
    6,
    { benchKg: 14, bodyKg: 62, weeklyGain: 0.009, rates: false, dumbbellsKg: [1, 2] },
  );
  // Two days over six weeks give twelve sessions. The first two are skipped, and at least seven of
  // the other ten need a hip extension.
  const bridges = sessions.slice(2).filter((session) => session.some(isFor('hip_extension')));
  expect(bridges.length).toBeGreaterThan(6);
});

it('asks who does six push-ups for no forty with the hands lifted', () => {
  const crossfit = { startedAtUtc: '2025-11-02T08:00:00.000Z', division: 'women' } as const;
  const profile = { style: 'crossfit', experience: 'intermediate', daysPerWeek: 4, crossfit } as const;
  const body = person({
    profile: { ...profile, scheduledWeekdays: [0, 1, 3, 4], durationMinutes: 45 },
    equipment: placeWith('kettlebell', 'dumbbells', 'pullup_bar', 'jump_rope'),
    events: logged(PERSON_ID, NOW, 8, [
      [5, { kettlebell_swing: [16, 15], goblet_squat: [16, 12] }],
      [2, { db_shoulder_press: [10, 10], pushup: [null, 5] }],
    ]),
    bodyweightKg: 64,
  });
  const athlete = { ...ATHLETE, benchKg: 50, bodyKg: 64, dumbbellsKg: [10, 12.5], kettlebellsKg: [12, 16] };
  const asked = trainedDays(body, athlete, 1).flatMap(({ workout }) => {
    // Covers both a day without a workout and a plan for which wodOfPlan gives nothing: the empty
    // defaults lead to no movement, and so to no entry in asked.
    const { movements = [], scheme = [] } = (workout && wodOfPlan(workout.plan)) ?? {};
    const isIn = movements.some(({ exerciseId }) => ['pushup', 'hand_release_pushup'].includes(exerciseId));
    // Adds up the rounds of the scheme, since each of them asks for the push-ups anew: 21, 15 and
    // 9 make 45 and would fail, 12, 9 and 6 make 27 and would pass.
    return isIn ? scheme.reduce((total, reps) => total + reps, 0) : [];
  });
  expect(Math.max(0, ...asked)).toBeLessThan(30);
});

it('curls twice in most weeks with who wants size on three days, and presses as before', () => {
  const profile = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 } as const;
  const sessions = sessionsOf({ profile }, 5, { ...ATHLETE, benchKg: 85, bodyKg: 82 });
  const timesOf = (...patterns: ExerciseRecord['pattern'][]) =>
    sessions.filter((session) => session.some(isFor(...patterns))).length;
  // Five weeks of three days. Curls once a week would give only five sessions, so seven need more
  // than one in some weeks, while each of the fifteen still has to have a press.
  expect(sessions.length).toBe(15);
  expect(timesOf('elbow_flexion')).toBeGreaterThanOrEqual(7);
  expect(timesOf('horizontal_push', 'vertical_push')).toBe(15);
});

it('trains the upper body on three of five days on the bar, week after week', () => {
  const days = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 60 };
  const profile = { ...days, goal: 'calisthenics', experience: 'intermediate' } as const;
  const upper = trainedDays(
    person({ profile, equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE) }),
    ATHLETE,
    4,
  )
    .filter(({ workout }) => workout?.plan.focus === 'upper')
    .map(({ week }) => week);
  // No repeats are removed, so this asks for exactly three such days in each of the four weeks,
  // neither more nor fewer.
  expect(upper).toEqual([0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3, 3]);
});

it('leads who wants to last longer from raised hands to whole push-ups', () => {
  const athlete = { ...ATHLETE, benchKg: 65, bodyKg: 77 };
  const presses = sessionsOf({ profile: { goal: 'endurance' }, equipment: placeWith('bands') }, 4, athlete)
    .flat()
    .filter(({ id }) => /pushup/.test(id));
  // The first and the last push-up mark the way, and what comes between is free. With no push-ups
  // at all both ids are undefined and fail.
  expect(presses[0]?.id).toBe('incline_pushup');
  expect(presses.at(-1)?.id).toBe('pushup');
});

it('puts more on the bar of a powerlifter who does what is asked and rates nothing', () => {
  const events = logged(PERSON_ID, NOW, 10, [[6, { barbell_squat: [105, 5] }]]);
  const profile = { goal: 'strength', style: 'powerlifting', experience: 'intermediate' } as const;
  const equipment = createDefaultEquipment('gym', 'powerlifting_gym');
  const athlete = { benchKg: 100, bodyKg: 84, weeklyGain: 0.005, rates: false };
  const squats = trainedDays(person({ profile, events, equipment }), athlete, 8)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId, suggestedLoadKg }) => (exerciseId === 'barbell_squat' ? [suggestedLoadKg] : []));
  // The athlete rates nothing, so the load has to grow on done sets alone. If the first squat has
  // no load, infinity stands in for it, and since nothing is greater the check fails rather than
  // passes.
  expect(squats.at(-1)).toBeGreaterThan(squats[0] ?? Number.POSITIVE_INFINITY);
});

it('takes the next dumbbells at home once two kinds of curls with the last ones were no work', () => {
  const dumbbellsKg = [5, 10, 15, 20, 25];
  const equipment = { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells: dumbbellsKg } };
  const profile = { goal: 'hypertrophy', experience: 'intermediate' } as const;
  const athlete = { ...ATHLETE, benchKg: 80, bodyKg: 76, dumbbellsKg };
  const curls = trainedDays(person({ profile, equipment }), athlete, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'elbow_flexion');
  // The pair after 5 kg is twice as heavy, a big step for a curl. It must turn up among the
  // planned loads at least once, and heavier ones may follow.
  expect(curls.map(({ suggestedLoadKg }) => suggestedLoadKg)).toContain(10);
});

it('keeps three big lifts on each day for the upper body with who wants bigger arms', () => {
  const profile = {
    goal: 'hypertrophy' as const,
    experience: 'intermediate' as const,
    durationMinutes: 60,
    daysPerWeek: 4,
    scheduledWeekdays: [0, 1, 3, 4],
    musclePriority: { biceps: 1.8, triceps: 1.8 },
  };
  const big = sessionsOf({ profile }, 4, { ...ATHLETE, benchKg: 85, bodyKg: 75 })
    .filter((session) => session.some(isFor('horizontal_push', 'vertical_push')))
    .map((session) => session.filter(isBigLift).length);
  // Two days a week with a press over four weeks make eight. The one with the fewest big lifts
  // still needs three, so more work for the arms can't come at their cost.
  expect(big.length).toBe(8);
  expect(Math.min(...big)).toBeGreaterThan(2);
});

it.each([
  ['a beginner', 'beginner', 3, 45, 50],
  ['who has sixty minutes twice a week', 'beginner', 2, 60, 55],
  ['a lifter of some years', 'intermediate', 3, 45, 80],
] as const)('gives a third set to each big lift before any small exercise: %s', (...args) => {
  const [, experience, daysPerWeek, durationMinutes, benchKg] = args;
  const scheduledWeekdays = daysPerWeek === 2 ? [1, 4] : [0, 2, 4];
  const profile = { goal: 'general', experience, daysPerWeek, scheduledWeekdays, durationMinutes } as const;
  const body = person({ profile: { ...profile, scheduledWeekdays: [...scheduledWeekdays] } });
  const sessions = trainedDays(body, { ...ATHLETE, benchKg }, 6).flatMap(({ workout }) => {
    // Blocks with a target of five or more reps left are left out, so their sets don't count among
    // the big lifts or the small exercises.
    const blocks = workout?.plan.blocks.filter(({ targetRir }) => targetRir < 5) ?? [];
    const setsOf = (isMeant: (exercise: ExerciseRecord) => boolean) =>
      blocks.flatMap(({ exerciseId, sets }) => {
        const exercise = exerciseById(exerciseId);
        return exercise && isMeant(exercise) ? [sets] : [];
      });
    // Leg curls are kept out of the small exercises, so they may have more sets than a big lift
    // without failing the test.
    return [
      { big: setsOf(isBigLift), small: setsOf((each) => !isBigLift(each) && !isFor('knee_flexion')(each)) },
    ];
  });
  // Sessions with fewer than three big lifts, or without any small exercise, can't show which came
  // first and are left out.
  const lifting = sessions.filter(({ big, small }) => big.length > 2 && small.length > 0);
  expect(lifting.length).toBeGreaterThan(8);
  // Compares the most sets of a small exercise with the fewest of a big lift: big lifts with 3, 3
  // and 2 sets fail beside a small one with 3 and pass beside one with 2.
  expect(lifting.filter(({ big, small }) => Math.max(...small) > Math.min(...big))).toEqual([]);
});

it('comes to the dumbbells between those that somebody has used, though nothing heavier is there', () => {
  const athlete = { ...ATHLETE, benchKg: 24, bodyKg: 66, dumbbellsKg: [1, 2, 3, 5] };
  const body = person({
    profile: { goal: 'general', durationMinutes: 30, birthYear: 1955 },
    equipment: placeWith('chair', 'dumbbells'),
    bodyweightKg: 66,
  });
  const presses = trainedDays(body, athlete, 6)
    .flatMap(({ sets }) => sets)
    .flatMap(({ exerciseId, load }) => (exerciseId === 'db_shoulder_press' ? (load.value ?? []) : []));
  // These loads come from done sets. The first is 2 kg, and the last must be above it, which with
  // these dumbbells can only be 3 or 5 kg.
  expect(presses[0]).toBe(2);
  expect(presses.at(-1)).toBeGreaterThan(2);
});

it('pulls as often as it pushes with who can’t do a pull-up yet, in the first weeks too', () => {
  const sessions = trainedDays(
    person({
      profile: {
        goal: 'calisthenics',
        experience: 'intermediate',
        durationMinutes: 60,
        daysPerWeek: 4,
        scheduledWeekdays: [0, 1, 3, 4],
      },
      equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
      bodyweightKg: 60,
    }),
    {
      ...{ benchKg: 45, bodyKg: 60, weeklyGain: 0.007, rates: true },
      ladders: { steps: { push: 3, pull: 3.5, row: 2.7, dip: 2.5, squat: 2.5, hinge: 2 }, perWeek: 0.12 },
    },
    2,
  );
  // Adds up planned sets over both weeks. The record is wrapped in a list of one so that some can
  // check it for undefined and for the pattern in one step.
  const setsOf = (...patterns: Parameters<typeof isFor>) =>
    sessions
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .filter(({ exerciseId }) => [exerciseById(exerciseId)].some((each) => each && isFor(...patterns)(each)))
      .reduce((total, { sets }) => total + sets, 0);
  // Lets through a quarter more sets of presses than of pulls: 20 sets of pulls allow 25 of
  // presses, with dips counted among these.
  expect(setsOf('horizontal_push', 'vertical_push', 'dip')).toBeLessThanOrEqual(
    1.25 * setsOf('horizontal_pull', 'vertical_pull'),
  );
});

it('gives the first of two lying presses no fewer sets than the second, and rows as many in a week as presses', () => {
  const profile = {
    ...({ goal: 'general', durationMinutes: 45, daysPerWeek: 4 } as const),
    scheduledWeekdays: [0, 1, 3, 4],
  };
  const athlete = { ...ATHLETE, benchKg: 60, bodyKg: 94, weeklyGain: 0.013 };
  const days = trainedDays(person({ profile }), athlete, 6).map(({ workout }) => workout?.plan.blocks ?? []);
  // Gives the set counts of a day's big lifts in their order rather than their sum, since the
  // first lying press has to be compared with the second. The sums for the weeks are made from the
  // same lists below.
  const setsOf = (blocks: (typeof days)[number], ...patterns: Parameters<typeof isFor>) =>
    blocks.flatMap(({ exerciseId, sets }) => {
      const exercise = exerciseById(exerciseId);
      return exercise && isBigLift(exercise) && isFor(...patterns)(exercise) ? [sets] : [];
    });
  const lying = days.map((blocks) => setsOf(blocks, 'horizontal_push')).filter(({ length }) => length > 1);
  expect(lying.length).toBeGreaterThan(4);
  // Only days with at least two horizontal presses were kept, so both entries exist. Equal counts
  // pass: 3 and 3 is fine, 2 and 3 is not.
  expect(lying.filter(([first = 0, second = 0]) => first < second)).toEqual([]);
  const total = (sets: readonly number[]) => sets.reduce((sum, each) => sum + each, 0);
  const presses = total(days.flatMap((blocks) => setsOf(blocks, 'horizontal_push', 'vertical_push')));
  const pulls = total(days.flatMap((blocks) => setsOf(blocks, 'horizontal_pull', 'vertical_pull')));
  // Over the six weeks pulls may fall 5 percent short of presses: 100 sets of presses need 95 of
  // pulls.
  expect(pulls).toBeGreaterThanOrEqual(0.95 * presses);
});

it('asks for fewer reps where too few are left and no lighter dumbbell is there', () => {
  const profile = {
    ...({ goal: 'general', experience: 'intermediate', durationMinutes: 30 } as const),
    trainingFormula: { ...EASY_SETS },
  };
  const athlete = { ...ATHLETE, benchKg: 36, bodyKg: 70, weeklyGain: -0.004, dumbbellsKg: [5, 8] };
  const body = person({ profile, equipment: placeWith('dumbbells', 'chair'), bodyweightKg: 70 });
  const left = trainedDays(body, athlete, 4)
    .flatMap(({ sets }) => sets)
    .filter(({ exerciseId }) => exerciseId === 'db_split_squat')
    .map(({ rir }) => rir ?? 0);
  expect(left.length).toBeGreaterThan(8);
  // The first four sets are left for finding the level. After them two reps left are the least
  // that passes, although the formula aims at four. A set without a rating counts as 0 and would
  // fail.
  expect(left.slice(4).filter((rir) => rir < 2)).toEqual([]);
});
/**
 * Wants easy sets, ten to fifteen reps with four left, so a set with fewer than two left is far
 * off its target.
 */
const EASY_SETS = {
  compoundRepMin: 10,
  compoundRepMax: 15,
  targetRir: 4,
  progressionPace: 'conservative',
} as const;

it('has something for the thighs on each day of who is seventy-eight', () => {
  const profile = { goal: 'stability', birthYear: 1948, durationMinutes: 20, daysPerWeek: 2 } as const;
  const sessions = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [1, 4] }, equipment: placeWith('bands', 'chair') },
    4,
    { benchKg: 18, bodyKg: 62, weeklyGain: 0.008, rates: false },
  );
  expect(sessions.length).toBe(8);
  // Two days over four weeks give the eight sessions. Each needs a squat or a lunge, and either of
  // them will do.
  expect(sessions.filter((session) => !session.some(isFor('squat', 'lunge')))).toEqual([]);
});

/**
 * Adds up the planned sets of big lifts with the given patterns over all days. Blocks with a role
 * and ids outside the catalogue don't count, so drills and extras can't tip the balance between
 * presses and pulls.
 */
const setsFor = (days: ReturnType<typeof trainedDays>, ...patterns: Parameters<typeof isFor>): number =>
  days
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId, role }) => {
      const exercise = exerciseById(exerciseId);
      return !role && exercise !== undefined && isBigLift(exercise) && isFor(...patterns)(exercise);
    })
    .reduce((total, { sets }) => total + sets, 0);

it.each([
  [
    'a beginner with many',
    'beginner',
    45,
    { benchKg: 44, bodyKg: 68, dumbbellsKg: [5, 7.5, 10, 12.5, 15, 20] },
  ],
  ['a lifter with small ones', 'intermediate', 75, { benchKg: 41, bodyKg: 80, dumbbellsKg: [3, 5, 8] }],
] as const)(
  'rows against the presses of who has only dumbbells: %s',
  (_, experience, durationMinutes, own) => {
    const profile = { goal: 'hypertrophy', experience, durationMinutes, daysPerWeek: 4 } as const;
    const body = person({
      profile: { ...profile, scheduledWeekdays: [0, 1, 3, 4] },
      equipment: placeWith('dumbbells', 'chair'),
      bodyweightKg: own.bodyKg,
    });
    // The values of the table come after those of ATHLETE and replace its strength, bodyweight and
    // dumbbells, while the two cases share the rest.
    const days = trainedDays(body, { ...ATHLETE, ...own }, 6);
    const pulls = setsFor(days, 'horizontal_pull', 'vertical_pull');
    expect(pulls).toBeGreaterThan(20);
    // Pulls don't have to be level with presses, only within reach of them: 25 sets of pulls allow
    // fewer than 40 of presses. The line before asks for more than 20 sets of pulls, so both can't
    // be low together.
    expect(setsFor(days, 'horizontal_push', 'vertical_push')).toBeLessThan(1.6 * pulls);
  },
);

it('leaves a leg curl alone for weeks that went only once or twice', () => {
  const body = person({
    profile: { goal: 'general', experience: 'intermediate', durationMinutes: 30 },
    equipment: placeWith('dumbbells', 'chair'),
    bodyweightKg: 80,
  });
  const days = trainedDays(body, { ...ATHLETE, benchKg: 45, bodyKg: 80, dumbbellsKg: [5] }, 9);
  const weeks = days.flatMap(({ week, sets }) =>
    sets.some(({ exerciseId }) => exerciseId === 'slider_hamstring_curl') ? [week] : [],
  );
  expect(weeks.length).toBeGreaterThan(0);
  // Measures the gap to the week listed before. Weeks 0 and 6 pass, 0 and 5 don't, and two days in
  // one week have a gap of 0 and fail as well.
  expect(weeks.filter((week, place) => place > 0 && week - (weeks[place - 1] ?? 0) < 6)).toEqual([]);
});

it('has work for the hips on most days of who looks after their back', () => {
  const careMode = newCareMode({
    ...{ areas: ['lower_back'], plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW },
  });
  const sessions = sessionsOf({ profile: { goal: 'general', durationMinutes: 45, careMode } }, 4);
  expect(sessions.length).toBe(12);
  // At least eight of the twelve sessions, two in three, need a hip extension. A hinge doesn't
  // count as one here.
  expect(sessions.filter((session) => session.some(isFor('hip_extension'))).length).toBeGreaterThan(7);
});

it('makes the long run the longest of its week, once nobody walks between', () => {
  const running = { focus: 'run', startedAtUtc: NOW } as const;
  const body = person({
    profile: {
      ...{ goal: 'general', experience: 'intermediate', daysPerWeek: 2, scheduledWeekdays: [1, 4] },
      trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 3, running },
    },
  });
  // Each cardio day becomes its week, its minutes and whether it is the long run, which is told by
  // the English title alone. Under another title no long run would be found, and the count below
  // would fail.
  const runs = trainedDays(body, ATHLETE, 10).flatMap(({ week, workout }) =>
    workout?.plan.focus === 'cardio'
      ? [{ week, isLong: workout.plan.title.en === 'Long run', minutes: workout.plan.durationMinutes }]
      : [],
  );
  const long = runs.filter(({ isLong, week }) => isLong && week > 4);
  expect(long.length).toBeGreaterThan(3);
  for (const { week, minutes } of long) {
    const others = runs.filter((run) => run.week === week && !run.isLong).map((run) => run.minutes);
    // Compares with the other cardio days of the same week only. An equal length fails, and a week
    // without others gives -Infinity and passes.
    expect(Math.max(...others)).toBeLessThan(minutes);
  }
});

it('rows from a seat or a bench on the days of the deadlift', () => {
  const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 60 } as const;
  const sessions = sessionsOf({ profile }, 4, { ...ATHLETE, benchKg: 100, bodyKg: 84 });
  const pulled = sessions.filter((session) => session.some(isBarOffFloor));
  expect(pulled.length).toBeGreaterThan(2);
  expect(pulled.filter((session) => !session.some(isFor('horizontal_pull', 'vertical_pull')))).toEqual([]);
  // The line before asks for a pull in each of these sessions, so leaving out rows altogether is
  // no way to meet this one.
  expect(pulled.flat().filter(isBentOverRow)).toEqual([]);
});

it('begins balance on one leg with who has trained for long', () => {
  const profile = { goal: 'stability', experience: 'intermediate' } as const;
  // One week is simulated and only its first day is looked at, so the drill on one leg has to be
  // there from the start, not as a later step.
  const [first] = trainedDays(person({ profile }), ATHLETE, 1);
  const drills = first?.workout?.plan.blocks.filter(({ role }) => role === 'skill') ?? [];
  expect(drills.map(({ exerciseId }) => exerciseById(exerciseId)?.demands.includes('onOneLeg'))).toContain(
    true,
  );
});

it('squats with the dumbbell that has become light rather than with none', () => {
  const equipment = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [20] } };
  const ladders = { steps: { push: 1, squat: 1, hinge: 0.5 }, perWeek: 0.2 };
  const athlete = {
    ...{ benchKg: 56, bodyKg: 78, weeklyGain: 0.012, rates: true },
    dumbbellsKg: [20],
    ladders,
  };
  const profile = {
    goal: 'general',
    daysPerWeek: 3,
    scheduledWeekdays: [0, 2, 4],
    durationMinutes: 45,
  } as const;
  const details = { profile: { ...profile, scheduledWeekdays: [0, 2, 4] }, equipment, bodyweightKg: 78 };
  const squats = sessionsOf(details, 6, athlete).flat().filter(isFor('squat'));
  expect(squats.length).toBeGreaterThan(8);
  // The 20 kg dumbbell is the only weight here. However light it becomes, a squat with it passes,
  // and one with the body alone doesn't.
  expect(squats.filter((each) => !isWeighed(each))).toEqual([]);
});

it('has no goblet squat for who squats three times their heaviest dumbbell', () => {
  const equipment = {
    ...placeWith('dumbbells', 'barbell', 'plates', 'rack', 'bench'),
    availableLoadsKg: { dumbbells: [6, 10, 14, 18, 24] },
  };
  const profile = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 } as const;
  const squats = sessionsOf({ profile, equipment }, 5, { ...ATHLETE, benchKg: 88, bodyKg: 86 })
    .slice(3)
    .flat()
    .filter(isFor('squat'));
  expect(squats.length).toBeGreaterThan(8);
  // Exercises held with a single weight are out from the fourth session on, as even the heaviest
  // dumbbell, 24 kg, is light for somebody who benches 88 kg. The bar is there for squats instead.
  expect(squats.filter(({ oneImplement }) => oneImplement)).toEqual([]);
});

it('rows on both days with who has weak bones and twenty minutes', () => {
  const profile = { goal: 'general', birthYear: 1948, durationMinutes: 20, daysPerWeek: 2 } as const;
  const adaptiveLimits = { seatedOnly: false, osteoporosis: true };
  const sessions = sessionsOf(
    {
      profile: { ...profile, scheduledWeekdays: [1, 4], adaptiveLimits },
      equipment: placeWith('bands', 'chair'),
    },
    6,
    { ...ATHLETE, benchKg: 22, bodyKg: 61 },
  );
  expect(sessions.length).toBe(12);
  // Rows and squats are checked apart over the twelve sessions, so that neither can push out the
  // other in twenty minutes.
  expect(sessions.filter((session) => !session.some(isFor('horizontal_pull')))).toEqual([]);
  expect(sessions.filter((session) => !session.some(isFor('squat')))).toEqual([]);
});

it('works the hips of weak bones each week at home, also where nobody gets down to the floor', () => {
  const adaptiveLimits = { seatedOnly: false, osteoporosis: true, noFloor: true };
  const body = person({
    profile: { goal: 'general', birthYear: 1958, durationMinutes: 30, adaptiveLimits },
    equipment: placeWith('dumbbells', 'bands', 'chair'),
  });
  // Runs the whole simulation anew for each pattern, with the same body and athlete. Blocks with a
  // role don't count as work for the hips.
  const weeksWith = (pattern: string) =>
    trainedDays(body, { ...ATHLETE, benchKg: 24, bodyKg: 63 }, 6).flatMap(({ week, workout }) =>
      workout?.plan.blocks.some(
        ({ exerciseId, role }) => !role && exerciseById(exerciseId)?.pattern === pattern,
      )
        ? [week]
        : [],
    );
  // The hinge has to come in each of the six weeks, while for the hip extension one occurrence is
  // enough.
  expect([...new Set(weeksWith('hinge'))]).toEqual([0, 1, 2, 3, 4, 5]);
  expect(weeksWith('hip_extension')).not.toEqual([]);
});

it('raises the calves of a runner at home each week, and has their legs work one by one', () => {
  const running = { focus: 'run', startedAtUtc: NOW } as const;
  const profile = {
    goal: 'general',
    experience: 'intermediate',
    daysPerWeek: 2,
    durationMinutes: 40,
  } as const;
  const trainingMix = { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 3, running };
  const equipment = { ...placeWith('dumbbells', 'bands'), availableLoadsKg: { dumbbells: [5, 10, 15] } };
  const sessions = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [1, 4], trainingMix }, equipment },
    6,
    { ...ATHLETE, benchKg: 60, bodyKg: 71, dumbbellsKg: [5, 10, 15] },
  );
  expect(sessions.filter((session) => session.some(isFor('plantar_flexion'))).length).toBeGreaterThan(5);
  // With two sessions a week the fifth one begins the third week. From there on each session needs
  // a lunge, and before that it may be missing.
  expect(sessions.slice(4).filter((session) => !session.some(isFor('lunge')))).toEqual([]);
});

it.each([60, 75])(
  'curls with who wants size as much as it presses their arms straight, in %s minutes',
  (durationMinutes) => {
    const profile = { goal: 'hypertrophy', daysPerWeek: 4, durationMinutes } as const;
    const days = trainedDays(
      person({ profile: { ...profile, scheduledWeekdays: [0, 1, 3, 4] } }),
      ATHLETE,
      7,
    );
    // The first sessions have six exercises at the most.
    const sets = days.filter(({ week }) => week > 1).flatMap((day) => day.sets);
    // Work for one arm is logged by side, so the sets of the right are left out and a pair counts
    // once. What remains are the sets of the left and those without a side.
    const timesOf = (pattern: ExerciseRecord['pattern']) =>
      sets.filter(({ exerciseId, side }) => side !== 'right' && exerciseById(exerciseId)?.pattern === pattern)
        .length;
    // Weeks 2 to 6 are five weeks, and four sets in each make the twenty asked for. It is a total,
    // so one week may have fewer if another has more.
    expect(timesOf('elbow_flexion')).toBeGreaterThanOrEqual(5 * 4);
    expect(timesOf('elbow_extension')).toBeGreaterThanOrEqual(5 * 4);
  },
);

it('has another curl after the first one, and no bridge on one leg after a hinge on one', () => {
  const days = { goal: 'hypertrophy', daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 5] } as const;
  const scheduledWeekdays = [...days.scheduledWeekdays];
  const inGym = sessionsOf(
    { profile: { ...days, scheduledWeekdays, experience: 'advanced', durationMinutes: 90 } },
    3,
    { ...ATHLETE, benchKg: 82, bodyKg: 71 },
  );
  const curls = inGym
    .map((session) => session.filter(isFor('elbow_flexion')))
    .filter((all) => all.length > 1);
  expect(curls).not.toEqual([]);
  const forearms = ({ muscles }: ExerciseRecord) =>
    muscles.find(({ muscleId }) => muscleId === 'forearms')?.setCredit;
  // The curls of one session have to differ in what they ask of the forearms. Two with the same
  // setCredit leave one entry in the set, fewer than the two curls, and the session is reported. A
  // curl without such a credit counts as undefined, a value like the others.
  expect(curls.filter((all) => new Set(all.map(forearms)).size < all.length)).toEqual([]);

  const dumbbellsKg = [5, 10, 15];
  const atHome = sessionsOf(
    {
      profile: { ...days, scheduledWeekdays, experience: 'beginner', durationMinutes: 45 },
      equipment: { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: dumbbellsKg } },
      bodyweightKg: 94,
    },
    3,
    { benchKg: 62, bodyKg: 94, weeklyGain: 0.012, rates: false, dumbbellsKg },
  );
  // Keeps the hinges and hip extensions that work one leg at a time. A session may have one of
  // them, and a second is what the last line rules out.
  const onOneLeg = atHome.map((session) =>
    session.filter((each) => each.unilateral && isFor('hinge', 'hip_extension')(each)),
  );
  expect(onOneLeg.flat().length).toBeGreaterThan(0);
  expect(onOneLeg.filter(({ length }) => length > 1)).toEqual([]);
});

it('squats no third time in a row with who has no kit, once they have learnt it', () => {
  const profile = {
    goal: 'hypertrophy',
    experience: 'beginner',
    durationMinutes: 20,
    daysPerWeek: 5,
  } as const;
  const sessions = sessionsOf(
    {
      profile: { ...profile, scheduledWeekdays: [0, 1, 2, 4, 5] },
      equipment: placeWith(),
      bodyweightKg: 77,
    },
    6,
    { ...ATHLETE, benchKg: 35, bodyKg: 77, weeklyGain: 0.012 },
  );
  // Sessions with neither squat nor lunge are dropped first, so a run of squats goes on across
  // them: squat, no work for the knees, squat, squat counts as three in a row.
  const forKnees = sessions
    .map((session) => session.filter(isFor('squat', 'lunge')))
    .filter(({ length }) => length);
  // The first five of these sessions are skipped as the time in which the squat is still being
  // learnt and may come each time.
  const squats = forKnees.slice(5).map((session) => session.some(isFor('squat')));
  expect(squats.length).toBeGreaterThan(7);
  expect(squats.filter((has, day) => has && squats[day + 1] && squats[day + 2])).toEqual([]);
});

const FIRST_STEPS = { push: 2, pull: 1, row: 2, dip: 1, squat: 1, hinge: 1, core: 1 };

it('squats on both days with who begins calisthenics on two, and leaves out the hips no two times in a row', () => {
  const sessions = sessionsOf(
    {
      profile: {
        ...{ goal: 'calisthenics', durationMinutes: 45 },
        ...{ daysPerWeek: 2, scheduledWeekdays: [0, 3] },
      },
      equipment: placeWith(...HOME_BAR_TEMPLATE),
    },
    6,
    { ...ATHLETE, benchKg: 60, bodyKg: 75, ladders: { steps: FIRST_STEPS, perWeek: 0.15 } },
  );
  expect(sessions.filter((session) => !session.some(isFor('squat', 'lunge')))).toEqual([]);
  const forHips = sessions.map((session) => session.some(isFor('hinge', 'hip_extension', 'knee_flexion')));
  // Two sessions in a row without work for the hips are the fault. The last session has none after
  // it, and the undefined there would look like a second miss, so the check of the length leaves
  // it out.
  expect(forHips.filter((has, day) => !has && !forHips[day + 1] && day + 1 < forHips.length)).toEqual([]);
});

it.each([
  [2, [0, 3]],
  [3, [0, 2, 4]],
])('thrusts and hinges with who wants more of their hips on %i days', (daysPerWeek, scheduledWeekdays) => {
  const profile = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 45 } as const;
  const sessions = sessionsOf(
    { profile: { ...profile, daysPerWeek, scheduledWeekdays, musclePriority: { glutes: 2 } } },
    3,
  );
  // Cuts the sessions into weeks by the number of training days: with three they are 0 to 2, 3 to
  // 5 and 6 to 8. This holds only as long as each training day gives one session.
  const weeks = [0, 1, 2].map((week) => sessions.slice(week * daysPerWeek, (week + 1) * daysPerWeek).flat());
  const has = (...patterns: Parameters<typeof isFor>) => weeks.map((week) => week.some(isFor(...patterns)));
  expect(has('hip_extension')).toEqual([true, true, true]);
  // A leg curl may take the place of the hinge in any week, while the line before accepts nothing
  // but a hip extension.
  expect(has('hinge', 'knee_flexion')).toEqual([true, true, true]);
});

it('presses kettlebells overhead and lunges with them, rather than squat twenty times, with who has long trained for strength', () => {
  const kettlebellsKg = [12, 16, 24, 32];
  const equipment = { ...placeWith('kettlebell'), availableLoadsKg: { kettlebell: kettlebellsKg } };
  const athlete = { ...ATHLETE, benchKg: 95, bodyKg: 79, kettlebellsKg };
  const sessions = sessionsOf(
    { profile: { goal: 'strength', experience: 'advanced' }, equipment },
    6,
    athlete,
  );
  // Gives the exercises themselves, not their number, so that the lines below can count them and
  // also ask whether each press has a weight.
  const times = (...patterns: ExerciseRecord['pattern'][]) => sessions.flat().filter(isFor(...patterns));
  expect(times('vertical_push').length).toBeGreaterThan(3);
  expect(times('vertical_push').filter((each) => !isWeighed(each))).toEqual([]);
  expect(times('lunge').length).toBeGreaterThan(times('squat').length);
});

it('curls the legs of who trains in a gym for 45 minutes on four days', () => {
  const sessions = sessionsOf(onFourDays({ durationMinutes: 45 }), 4, { ...ATHLETE, benchKg: 88 }).flat();
  const times = (pattern: ExerciseRecord['pattern']) => sessions.filter(isFor(pattern)).length;
  expect(times('knee_flexion')).toBeGreaterThanOrEqual(3);
  // The leg curl has to come at least three times in the four weeks and also at least as often as
  // the hip extension, so the one can't crowd out the other.
  expect(times('knee_flexion')).toBeGreaterThanOrEqual(times('hip_extension'));
});

it('goes from a press with the heaviest dumbbells to whole push-ups at once, with who presses enough for them', () => {
  const dumbbellsKg = [5, 7.5, 10, 12.5, 15];
  const equipment = { ...placeWith('dumbbells', 'pullup_bar'), availableLoadsKg: { dumbbells: dumbbellsKg } };
  const athlete = { ...ATHLETE, benchKg: 60, bodyKg: 72, weeklyGain: 0.015, dumbbellsKg };
  const { profile } = onFourDays({ durationMinutes: 45, experience: 'beginner' });
  const pushUps = sessionsOf({ profile, equipment, bodyweightKg: 72 }, 7, athlete)
    .flat()
    .filter(({ id }) => /pushup/.test(id));
  expect(pushUps.length).toBeGreaterThan(2);
  // The first push-up of all seven weeks is already the whole one, so none with raised hands came
  // before it.
  expect(pushUps[0]?.id).toBe('pushup');
});

it('lunges without a weight with who has only dumbbells that are too heavy for it, and light for a squat', () => {
  const week = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 6] };
  const profile = { ...week, goal: 'hypertrophy' as const, experience: 'intermediate' as const };
  const equipment = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [20] } };
  const ladders = { steps: { push: 3.5, squat: 2.5, hinge: 2.5 }, perWeek: 0.1 };
  const athlete = { ...ATHLETE, benchKg: 85, bodyKg: 78, dumbbellsKg: [20], ladders };
  // Eight sessions are the last two weeks at four days each. Before them a squat with the 20 kg
  // may still be in the plan.
  const later = sessionsOf({ profile, equipment }, 6, athlete).slice(-8).flat();
  expect(later.filter(isFor('lunge')).length).toBeGreaterThan(2);
  expect(later.filter(isFor('squat'))).toEqual([]);
});

/**
 * Makes a profile for four days a week. The details are spread last, so a test can replace any of
 * the usual values, as durationMinutes: 45 does. Only the profile comes back, and kit and log are
 * left to the caller.
 */
const onFourDays = (details: Partial<TrainingProfile>) => {
  const usual = { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 } as const;
  return { profile: { ...usual, daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4], ...details } };
};

it.each([
  ['lats', 'horizontal_pull', 'vertical_pull'],
  ['upper_back', 'vertical_pull', 'horizontal_pull'],
  ['chest', 'vertical_push', 'horizontal_push'],
  ['deltoid_anterior', 'horizontal_push', 'vertical_push'],
] as const)('leaves the movement beside it its place with more for the %s', (muscleId, beside, wished) => {
  const profile = { goal: 'general', durationMinutes: 45, musclePriority: { [muscleId]: 1.5 } } as const;
  const days = sessionsOf({ profile }, 4).flat();
  const times = (pattern: ExerciseRecord['pattern']) => days.filter(isFor(pattern)).length;
  expect(times(beside)).toBeGreaterThanOrEqual(4);
  // The wished movement leads, but the one beside it still needs four places in four weeks. For
  // the lats that means more vertical pulls than horizontal ones, with at least four of the
  // latter. Two exercises of a kind in one session count twice.
  expect(times(wished)).toBeGreaterThan(times(beside));
});

it('trains the side of the hip after the big lifts with who wants more of their glutes', () => {
  const legDays = sessionsOf(onFourDays({ musclePriority: { glutes: 1.5 } }), 3).filter((session) =>
    session.some(isFor('squat')),
  );
  expect(legDays.length).toBe(6);
  for (const session of legDays) {
    const place = session.findIndex(isFor('hip_abduction'));
    // The hip abduction has to come after the last big lift of the session. Where it is missing,
    // findIndex gives -1, which is greater than no place, so the check fails.
    expect(place).toBeGreaterThan(session.findLastIndex(isBigLift));
  }
});

it('has some for the arms on the last leg day of the week with who wants them bigger', () => {
  const sessions = sessionsOf(onFourDays({ musclePriority: { biceps: 1.5, triceps: 1.5 } }), 2);
  const forArms = sessions.map((session) => session.filter(isFor('elbow_flexion', 'elbow_extension')).length);
  // With four sessions a week, places 1 and 5 are the second of each week, and 3 and 7 the fourth.
  // The earlier leg day stays free of arm work, and the later one gets exactly two exercises for
  // it.
  expect([forArms[1], forArms[5]]).toEqual([0, 0]);
  expect([forArms[3], forArms[7]]).toEqual([2, 2]);
});

it('presses from a bench on each upper day with one arm and 45 minutes', () => {
  const sessions = sessionsOf(
    onFourDays({ durationMinutes: 45, adaptiveLimits: { seatedOnly: false, arm: 'right' } }),
    5,
    { ...ATHLETE, benchKg: 85 },
  );
  // A session with neither squat nor hinge is taken for an upper day. Two of them a week over five
  // weeks make the ten.
  const upperDays = sessions.filter((session) => !session.some(isFor('squat', 'hinge')));
  expect(upperDays.length).toBe(10);
  expect(upperDays.filter((session) => !session.some(isFor('horizontal_push')))).toEqual([]);
});

it('raises the heels of who trains for balance each week, with a hand free for the chair', () => {
  const profile = { goal: 'stability', birthYear: 1952, durationMinutes: 30, daysPerWeek: 3 } as const;
  const equipment = { ...placeWith('dumbbells', 'chair'), availableLoadsKg: { dumbbells: [1, 2, 3, 4, 5] } };
  const athlete = { ...ATHLETE, benchKg: 18, bodyKg: 66, dumbbellsKg: [1, 2, 3, 4, 5] };
  const sessions = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [0, 2, 4] }, equipment },
    6,
    athlete,
  );
  // Holds the first calf raise of each session, or undefined where there is none. Sessions without
  // one keep their place, so that three entries in a row make up one week below.
  const raises = sessions.map((session) => session.find(isFor('plantar_flexion')));
  const ofWeeks = [0, 1, 2, 3, 4, 5].map((week) => raises.slice(3 * week, 3 * week + 3));
  // Each week needs a raise done with the body alone. The last line adds that no raise in any
  // session has a weight, which is what keeps the hand free.
  expect(ofWeeks.filter((week) => !week.some((each) => each?.loadSemantics === 'bodyweightOnly'))).toEqual(
    [],
  );
  expect(raises.filter((each) => each && isWeighed(each))).toEqual([]);
});

it.each([
  ['three days of forty minutes', 'general', 40, [0, 2, 4]],
  ['two days, which the arms would fill', 'hypertrophy', 45, [1, 4]],
] as const)('finds some time for the calves in eight weeks: %s', (_, goal, durationMinutes, weekdays) => {
  const profile = {
    goal,
    experience: 'intermediate',
    durationMinutes,
    daysPerWeek: weekdays.length,
  } as const;
  const raises = sessionsOf(
    { profile: { ...profile, scheduledWeekdays: [...weekdays] }, equipment: placeWith('dumbbells', 'bench') },
    8,
    { ...ATHLETE, benchKg: 85 },
  )
    .flat()
    .filter(isFor('plantar_flexion'));
  // Two raises anywhere in the eight weeks are enough, even if both fall in the same week.
  expect(raises.length).toBeGreaterThan(1);
});

it('turns arms that hurt back under no bar that they knew, as long as a machine is as heavy', () => {
  const choices = { plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW } as const;
  const care = newCareMode({ areas: ['shoulder'], ...choices });
  const events = logged(PERSON_ID, NOW, 4, [[3, { barbell_squat: [80, 6], leg_press: [140, 8] }]]);
  // Plans for the same person and log with the shoulder at the given stage of care, and counts the
  // bar squats. Only the stage differs between the calls, so it alone accounts for none at stage 2
  // and some at stage 3.
  const squatsIn = (stage: 2 | 3) => {
    const careMode = withCareStage(care, 'shoulder', stage, NOW);
    const profile = { goal: 'strength', experience: 'intermediate', careMode } as const;
    // The test with in covers decisions that have no plan, and the optional access those whose
    // plan is empty; both give no blocks.
    return planDays(readPlanningRequest(person({ profile, events })))
      .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
      .filter(({ exerciseId }) => exerciseId === 'barbell_squat').length;
  };
  expect(squatsIn(2)).toBe(0);
  expect(squatsIn(3)).toBeGreaterThan(0);
});

it('asks for as many reps after one tired day as before it', () => {
  const profile = { goal: 'hypertrophy', durationMinutes: 45, daysPerWeek: 2, trainingMix: OFF } as const;
  const days = trainedDays(
    person({ profile: { ...profile, scheduledWeekdays: [1, 4] } }),
    { benchKg: 33, bodyKg: 68, weeklyGain: 0.015, rates: true, tiredEach: 5 },
    5,
  );
  const asked = days.flatMap(({ workout }) =>
    (workout?.plan.blocks ?? []).flatMap(({ exerciseId, repRange }) =>
      exerciseId === 'leg_press' ? repRange[0] : [],
    ),
  );
  // Ten leg presses mean one in each session of the five weeks on average, so a tired day can't
  // escape the check by losing the exercise. The lower end then has to stay at eight reps or more.
  expect(asked.length).toBe(10);
  expect(Math.min(...asked)).toBeGreaterThan(7);
});

it('goes on from small dumbbells to a bar for the arms, though somebody has just begun', () => {
  const profile = { goal: 'hypertrophy', durationMinutes: 60, daysPerWeek: 4 } as const;
  const curls = sessionsOf(
    {
      profile: { ...profile, scheduledWeekdays: [0, 1, 3, 4] },
      equipment: createDefaultEquipment('home_gym', 'home_gym'),
    },
    4,
    { benchKg: 52, bodyKg: 60, weeklyGain: 0.017, rates: false },
  )
    .flat()
    .filter(isFor('elbow_flexion'));
  // Compares only the two ends: the first curl has a dumbbell in each hand, and the last one a
  // bar.
  expect([curls[0], curls.at(-1)].map((each) => each?.loadSemantics)).toEqual(['perDumbbell', 'barTotal']);
});

it('gives the lunges of a day without squats as many sets as its calves', () => {
  const profile = { goal: 'hypertrophy', durationMinutes: 40, daysPerWeek: 4 } as const;
  const dumbbellsKg = [5, 7.5, 10, 12.5];
  const equipment = { ...placeWith('dumbbells', 'chair'), availableLoadsKg: { dumbbells: dumbbellsKg } };
  const days = trainedDays(
    person({ profile: { ...profile, scheduledWeekdays: [0, 1, 3, 4] }, equipment }),
    { benchKg: 55, bodyKg: 67, weeklyGain: 0.015, rates: true, dumbbellsKg },
    6,
  );
  const setsOf = (pattern: ExerciseRecord['pattern']) =>
    days
      .filter(({ week }) => week > 3)
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .flatMap(({ exerciseId, role, sets }) =>
        !role && exerciseById(exerciseId)?.pattern === pattern ? sets : [],
      );
  expect(setsOf('lunge').length).toBeGreaterThan(3);
  // In the last two of the six weeks, the fewest sets of any lunge have to reach the most of any
  // calf raise. Without calf raises Math.max gives -Infinity and the comparison passes, but lunges
  // are required by the line before.
  expect(Math.min(...setsOf('lunge'))).toBeGreaterThanOrEqual(Math.max(...setsOf('plantar_flexion')));
});

it('lowers who has trained for long from the bar at seventy, where pull-ups hardly go', () => {
  const equipment = placeWith('dumbbells', 'bench', 'pullup_bar');
  const events = logged(PERSON_ID, NOW, 1, [[4, { pullup: [null, 2], single_db_row: [20, 10] }]]);
  // Plans from the same birth year, kit and log, which has a set of two pull-ups, with no training
  // simulated. Experience is all that differs between the calls, so it decides whether lowering
  // from the bar is planned.
  const pullsAt = (experience: TrainingProfile['experience']) =>
    planDays(readPlanningRequest(person({ profile: { birthYear: 1956, experience }, equipment, events })))
      .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
      .filter(({ exerciseId }) => exerciseId === 'negative_pullup').length;
  expect(pullsAt('advanced')).toBeGreaterThan(0);
  expect(pullsAt('beginner')).toBe(0);
});
