/*
 * Makes up people with goals, kit and sore spots, has weeks planned for them and checks which
 * exercises, loads and days come out. The tests read two kinds of result: the exercises of each
 * session from sessionsOf, and whole days from trainedDays, with the planned blocks and the sets
 * that were done. One test goes straight to planDays, with no simulated training before it. Weeks
 * count from 0, and several limits come after a count, because an empty list would meet them too.
 */
import { EXERCISES, exerciseById, MUSCLES } from '@velmo/exercise-catalog';
import {
  isBarredInPregnancy,
  mainMuscle,
  newCareMode,
  OFF_TRAINING_MIX,
  type PlanBlock,
  withPregnancy,
} from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { NOW, person, placeWith } from './people/people.testing';
import { ATHLETE, isFor, sessionsOf } from './people/sessions.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

const WEEKS = 6;

it('teaches the bar to a beginner who wants strength, once dumbbells and machines have gone for a while', () => {
  const sessions = sessionsOf({ profile: { goal: 'strength', durationMinutes: 60 } }, WEEKS);
  // Holds the places of the sessions with a squat or hinge on the bar, counted from 0. The
  // smallest must be above 3, so the first comes in the fifth session at the earliest. An empty
  // list would pass that, as Math.min of nothing is Infinity, and so the count is checked first.
  const withBar = sessions.flatMap((session, place) =>
    session.some((each) => each.loadSemantics === 'barTotal' && isFor('squat', 'hinge')(each)) ? [place] : [],
  );
  expect(withBar.length).toBeGreaterThan(3);
  expect(Math.min(...withBar)).toBeGreaterThan(3);
});

it('changes the lifts of who trains on every other day, before one has come each time for weeks', () => {
  const sessions = sessionsOf({ profile: { goal: 'general', experience: 'intermediate' } }, WEEKS);
  const times = new Map<string, number>();
  for (const { id } of sessions.flat()) times.set(id, (times.get(id) ?? 0) + 1);
  expect(sessions.length).toBe(3 * WEEKS);
  // Six weeks of three days make 18 sessions, and 0.75 of that is 13.5: an exercise that comes 13
  // times passes, one that comes 14 times is listed with its count.
  expect([...times].filter(([, count]) => count > 0.75 * sessions.length)).toEqual([]);
});

it.each(['glutes', 'lats', 'chest'] as const)('begins with the %s of who wants more of them', (muscle) => {
  const sessions = sessionsOf({
    profile: { experience: 'intermediate', durationMinutes: 60, musclePriority: { [muscle]: 1.5 } },
  });
  // One session that opens with another muscle adds a second entry to the set, and an empty
  // session adds undefined, so either breaks the equality.
  expect([...new Set(sessions.map(([first]) => first && mainMuscle(first)))]).toEqual([muscle]);
});

it('has an exercise for each muscle that somebody may want more of, though no split names it', () => {
  const forgotten = MUSCLES.filter(({ id }) => {
    const sessions = sessionsOf({
      profile: { experience: 'intermediate', durationMinutes: 60, musclePriority: { [id]: 1.5 } },
    });
    return !sessions.flat().some((exercise) => mainMuscle(exercise) === id);
  });
  expect(forgotten.map(({ id }) => id)).toEqual([]);
});

it('asks for no heavier dumbbells than there are, however easy those have become', () => {
  const details = { goal: 'strength', durationMinutes: 40 } as const;
  const athlete = { ...ATHLETE, dumbbellsKg: [5, 10] };
  // Weeks 3 and 4 of the five count. Blocks without a suggested load drop out through the empty
  // array, as do ids that the catalogue doesn't know.
  const loads = trainedDays(person({ profile: details, equipment: placeWith('dumbbells') }), athlete, 5)
    .filter(({ week }) => week > 2)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId, suggestedLoadKg }) => (exerciseById(exerciseId) ? (suggestedLoadKg ?? []) : []));
  expect(loads.length).toBeGreaterThan(10);
  // Exactly 10, not merely at most: the heaviest dumbbell has to be reached as well as kept to.
  expect(Math.max(...loads)).toBe(10);
});

it('has fewer curls and extensions for who looks after an elbow', () => {
  // Counts exercises over four weeks, not sets. The two calls differ in the sore area alone, so
  // the ankle gives the measure for the elbow.
  const setsFor = (areas: ['elbow_wrist'] | ['ankle_foot']) => {
    const careMode = newCareMode({
      ...{ areas, plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW },
    });
    const week = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 6], durationMinutes: 45 };
    const profile = { ...week, goal: 'general' as const, experience: 'intermediate' as const, careMode };
    const equipment = placeWith('dumbbells', 'bench');
    return sessionsOf({ profile, equipment }, 4).flat().filter(isFor('elbow_flexion', 'elbow_extension'))
      .length;
  };
  expect(setsFor(['elbow_wrist'])).toBeLessThan(setsFor(['ankle_foot']));
});

it('pulls on more days than it presses with who looks after a shoulder', () => {
  const careMode = newCareMode({
    ...{ areas: ['shoulder'], plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW },
  });
  const sessions = sessionsOf({ profile: { goal: 'general', experience: 'intermediate', careMode } }, 3);
  const daysFor = (...patterns: Parameters<typeof isFor>) =>
    sessions.filter((session) => session.some(isFor(...patterns))).length;
  const presses = daysFor('horizontal_push', 'vertical_push', 'dip');
  expect(presses).toBeGreaterThan(3);
  // A session with both a press and a pull counts on both sides, so pulls can only win by days on
  // which nothing is pressed.
  expect(daysFor('horizontal_pull', 'vertical_pull')).toBeGreaterThan(presses);
});

it.each([
  ['pullup_bar', {}],
  ['kettlebell', { kettlebellsKg: [12] }],
] as const)('pulls in each week with who is too weak for what the place has at first: %s', (kit, owned) => {
  const profile = { goal: 'general', durationMinutes: 30 } as const;
  const athlete = { ...ATHLETE, benchKg: 32, bodyKg: 62, ...owned };
  const days = trainedDays(person({ profile, equipment: placeWith(kit) }), athlete, 4);
  // Goes by sets that were done, not by those planned: a pull counts from four reps on, and one
  // without a number of reps counts as 0. A week is listed once for each such day, which the Set
  // evens out below.
  const weeks = days.flatMap(({ week, sets }) =>
    sets.some(({ exerciseId, reps }) => {
      const exercise = exerciseById(exerciseId);
      return exercise && isFor('horizontal_pull', 'vertical_pull')(exercise) && (reps ?? 0) > 3;
    })
      ? [week]
      : [],
  );
  expect([...new Set(weeks)]).toEqual([0, 1, 2, 3]);
});

it('has a day for pulls between those for presses also where the back is looked after', () => {
  const careMode = newCareMode({
    ...{
      areas: ['upper_back', 'stenosis'],
      plan: 'alongside',
      sessionsPerWeek: 1,
      sessionMinutes: 10,
      now: NOW,
    },
  });
  const body = person({
    profile: {
      goal: 'general',
      experience: 'advanced',
      daysPerWeek: 5,
      durationMinutes: 60,
      scheduledWeekdays: [0, 1, 2, 5, 6],
      trainingMix: OFF_TRAINING_MIX,
      careMode,
      adaptiveLimits: {
        ...{ seatedOnly: true, canTransfer: true, noLegWork: false, noFloor: false, noImpact: false },
      },
    },
  });
  // Days that are no workout fall out here, and exactly two of the workouts left must have the
  // focus pull or upper.
  const focuses = planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
    decision.kind === 'workout' ? [decision.plan.focus] : [],
  );
  expect(focuses.filter((focus) => focus === 'pull' || focus === 'upper')).toHaveLength(2);
});

it('gives each muscle its day before any has a second one, though calves and belly end the first', () => {
  const profile = { split: 'bro', experience: 'advanced', durationMinutes: 60, daysPerWeek: 6 } as const;
  const days = trainedDays(
    person({ profile: { ...profile, scheduledWeekdays: [0, 1, 2, 3, 4, 5] } }),
    { ...ATHLETE, benchKg: 110, bodyKg: 84 },
    1,
  );
  // The five parts come once each before chest returns on the sixth day, which shows that the
  // round starts anew only then.
  expect(days.slice(0, 6).map(({ workout }) => workout?.plan.focus)).toEqual([
    ...['chest', 'back', 'legs', 'shoulders', 'arms'],
    'chest',
  ]);
});

it('has who carries a child do many light reps, and something else once kicks against the stack are easy', () => {
  const athlete = { benchKg: 42, bodyKg: 66, weeklyGain: -0.003, rates: true };
  const { profile, ...body } = person({
    profile: { goal: 'general', experience: 'intermediate' },
    bodyweightKg: 66,
  });
  const all = trainedDays({ ...body, profile: withPregnancy(profile) }, athlete, 7)
    .filter(({ week }) => week > 2)
    .flatMap(({ workout }) => workout?.plan.blocks ?? []);
  // Nor is she told to make any of it harder.
  const isHarder = ({ reasons }: PlanBlock) => reasons.some(({ code }) => HARDER.includes(code));
  expect(all.filter(isHarder)).toEqual([]);
  const blocks = all.filter(({ suggestedLoadKg }) => suggestedLoadKg !== null);
  expect(blocks.length).toBeGreaterThan(30);
  expect(blocks.filter(({ repRange: [fewest] }) => fewest < 7)).toEqual([]);
  expect(blocks.filter(({ exerciseId }) => exerciseId === 'cable_glute_kickback').length).toBeLessThan(4);
});

it('lays nobody who carries a child on her back for whole sets, but for the short drills of care', () => {
  const careMode = newCareMode({
    ...({ areas: ['hip'], plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15 } as const),
    now: NOW,
  });
  // Gathers the exercises done on the back in workouts with the wanted focus, without blocks that
  // have a role. The call for care finds a bridge, which proves that the filter works and that the
  // empty list for full_body says something.
  const onBack = (own: Parameters<typeof person>[0]['profile'], isMeant: (focus: string) => boolean) => {
    const { profile, ...body } = person({ profile: { goal: 'general', ...own }, equipment: placeWith() });
    return trainedDays({ ...body, profile: withPregnancy(profile) }, { ...ATHLETE, benchKg: 36 }, 3)
      .flatMap(({ workout }) => workout?.plan ?? [])
      .flatMap(({ blocks, focus }) => (isMeant(focus) ? blocks.filter(({ role }) => !role) : []))
      .map(({ exerciseId }) => exerciseId)
      .filter((id) => exerciseById(id)?.demands.includes('onBack'));
  };
  expect(onBack({}, (focus) => focus === 'full_body')).toEqual([]);
  expect(onBack({ careMode }, (focus) => focus === 'care')).toContain('glute_bridge');
});

it('keeps what a pregnancy rules out from standing in for anything, too', () => {
  const { profile, ...body } = person({
    profile: { goal: 'general', durationMinutes: 30 },
    equipment: placeWith('dumbbells', 'bands', 'chair'),
  });
  const athlete = { ...ATHLETE, benchKg: 28, dumbbellsKg: [3, 5, 8] };
  const ids = trainedDays({ ...body, profile: withPregnancy(profile) }, athlete, 4)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .map(({ exerciseId }) => exerciseId);
  const isBarred = (id: string) => EXERCISES.some((each) => each.id === id && isBarredInPregnancy(each));
  expect([...new Set(ids)].filter(isBarred)).toEqual([]);
});

/**
 * Reason codes that tell somebody to make an exercise harder. They are read only while a test
 * runs, after the module has loaded, so they may stand below the test that uses them.
 */
const HARDER: readonly string[] = ['TRY_HARDER_VARIATION', 'SLOWER_REPS_FOR_LOAD'];

it('rows more and more often with the only dumbbells, once nothing else makes it harder', () => {
  const profile = { goal: 'general', durationMinutes: 20 } as const;
  const athlete = { benchKg: 30, bodyKg: 70, weeklyGain: 0.014, rates: false, dumbbellsKg: [5] };
  const rows = trainedDays(person({ profile, equipment: placeWith('dumbbells') }), athlete, 8)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'horizontal_pull');
  // The upper end of the range has to be 30 by the last row planned. Without rows the value is
  // undefined, and the check fails too.
  expect(rows.at(-1)?.repRange[1]).toBe(30);
});
