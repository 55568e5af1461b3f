/*
 * Plans whole weeks through planDays and checks the care sessions that come out: which drills they
 * hold, how many sets, reps and kilos these ask for, and how the sessions share the week with
 * lifting and rest. Each test builds a request with person, reads it with readPlanningRequest and
 * looks only at the planned days, so the selection code is exercised from the outside. Care plans
 * turn up in two places, among a day's sessions when they go beside other training and as the
 * day's own decision when they come first, and the helpers differ in which of the two they read.
 */
import { type CareCheckIn, MS_PER_DAY, type PlanBundleRequest } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { newCareMode, type PlanBlock } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { logged } from './people/history.testing';
import { NOW, PERSON_ID, person } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

type Areas = Parameters<typeof newCareMode>[0]['areas'];
type Stage = 1 | 2 | 3;

/** A week beside care sessions, by default of half an hour. */
function weekWith(
  areas: Areas,
  stage: Stage,
  profile: Partial<PlanBundleRequest['profile']> = {},
  sessionMinutes = 30,
) {
  const care = newCareMode({
    areas,
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes,
    herniaClearance: true,
    now: NOW,
  });
  // Overwrites whatever stages newCareMode gave, so that all named areas stand at the one under
  // test without any logged progress.
  const careMode = { ...care, stages: Object.fromEntries(areas.map((area) => [area, stage])) };
  return planDays(readPlanningRequest(person({ profile: { ...profile, careMode } })));
}

/**
 * Repeats are kept, as the same drill may come on several days, so the length is a count for the
 * whole week and not of distinct drills.
 */
const careDrills = (...week: Parameters<typeof weekWith>): string[] =>
  weekWith(...week).flatMap(({ sessions }) =>
    sessions.flatMap(({ kind, plan }) =>
      kind === 'care' ? plan.blocks.map(({ exerciseId }) => exerciseId) : [],
    ),
  );

it.each<[Areas[number], Areas[number], string]>([
  ['lower_back', 'hernia', 'modified_curl_up'],
  ['lower_back', 'wrist_hand', 'bird_dog'],
  ['sciatica', 'stenosis', 'prone_press_up'],
  ['stenosis', 'sciatica', 'knee_to_chest'],
])("sessions for %s leave out what %s can't take", (area, other, drill) => {
  // Looks for the first of the two stages at which the area alone gets the drill, and only there
  // adds the other area. The row then shows that the second area is what removed it.
  for (const stage of [1, 2] as const) {
    if (!careDrills([area], stage).includes(drill)) continue;
    expect(careDrills([area, other], stage)).not.toContain(drill);
    return;
  }
  // Without this, a drill that is in neither stage would let the row pass with nothing compared.
  throw new Error(`${drill} is no drill for ${area}`);
});

it('leave out what weak bones and a hurt wrist can’t take', () => {
  expect(careDrills(['stenosis'], 1)).toContain('seated_flexion_stretch');
  const limits = { adaptiveLimits: { seatedOnly: false, osteoporosis: true } };
  expect(careDrills(['stenosis'], 1, limits)).not.toContain('seated_flexion_stretch');
  const injury = { id: 'wrist', kind: 'injury', muscles: [], exerciseIds: [], regions: ['wrist'] } as const;
  // The cast gets the hand-made adjustment past the type checker, so a change of its shape won't
  // show up as a type error here.
  const programAdjustments = [{ ...injury, startsAtUtc: NOW, endsAtUtc: null, source: 'user' }] as never;
  expect(careDrills(['lower_back'], 2)).toContain('bird_dog');
  expect(careDrills(['lower_back'], 2, { programAdjustments })).not.toContain('bird_dog');
});

it('leave out drills that are ruled out, and fill their time with others', () => {
  const hurt = ['quad_set', 'straight_leg_raise'];
  const before = careDrills(['knee'], 1);
  const after = careDrills(['knee'], 1, { excludedExerciseIds: hurt });
  expect(before).toEqual(expect.arrayContaining(hurt));
  expect(after.filter((drill) => hurt.includes(drill))).toEqual([]);
  // Leaving out two drills may cost less than 30% of the week's count, so others must have moved
  // into the time they freed.
  expect(after.length).toBeGreaterThan(0.7 * before.length);
});

it('have a quarter of an hour for the work of each area, however many there are', () => {
  // Of these 900 seconds, 300 are held back where there is a walk, which leaves 600 for drills.
  // With all areas at stage 3, the main core drills are put right behind the first core drill;
  // otherwise the preparing ones could use up that time.
  const drills = careDrills(['knee', 'shoulder', 'lower_back'], 3, {}, 15);
  expect(drills).toEqual(
    expect.arrayContaining(['lateral_step_down', 'sidelying_external_rotation', 'hip_hinge_dowel']),
  );
});

it('are for the knee on a chair too', () => {
  const seated = careDrills(['knee'], 1, { adaptiveLimits: { seatedOnly: true } });
  expect(new Set(seated)).toEqual(
    new Set(['seated_ankle_circles', 'seated_knee_extension', 'seated_knee_lift']),
  );
});

describe('one set of each exercise', () => {
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 20,
    now: '2026-02-01T08:00:00.000Z',
  });
  // What is told replaces whole top-level fields of the request; it isn't merged into them.
  const weekOf = (told: Partial<PlanBundleRequest>) =>
    planDays(readPlanningRequest({ ...person({ profile: { careMode } }), ...told }));
  // Reads the first day only. With no care session there, Math.max gets no arguments and gives
  // -Infinity, which fails both kinds of expectation below.
  const mostSets = (told: Partial<PlanBundleRequest>): number => {
    const ofCare = weekOf(told)[0]?.sessions.find(({ kind }) => kind === 'care');
    return Math.max(...(ofCare?.plan.blocks.map(({ sets }) => sets) ?? []));
  };
  // Pain before is fixed at 2, so a painAfter of 5 is a rise of three and one of 2 is no rise.
  const session = (daysAgo: number, painAfter: number): CareCheckIn => ({
    sessionId: `${daysAgo} days ago`,
    atUtc: new Date(Date.parse(NOW) - daysAgo * MS_PER_DAY).toISOString(),
    painBefore: 2,
    painAfter,
    redFlag: false,
  });

  it('is enough where something hurts today, and after a session that was too much, however long ago', () => {
    expect(mostSets({})).toBeGreaterThan(1);
    expect(mostSets({ feedback: { painPatterns: ['squat'] } })).toBe(1);
    expect(mostSets({ careCheckIns: [session(9, 5)] })).toBe(1);
    // The later session went well, which ends the effect of the bad one two days before it.
    expect(mostSets({ careCheckIns: [session(3, 5), session(1, 2)] })).toBeGreaterThan(1);
  });

  it('takes as long as the day of rest says', () => {
    const [dayOfRest] = weekOf({ careCheckIns: [session(3, 5)], feedback: { restRequested: true } });
    const options = dayOfRest?.decision.kind === 'rest' ? dayOfRest.decision.options : [];
    const ofCare = dayOfRest?.sessions.find(({ kind }) => kind === 'care');
    // Seconds are rounded up to whole minutes: 610 would be told as 11.
    expect(options[0]?.minutes).toBe(Math.ceil((ofCare?.plan.estimatedSeconds ?? 0) / 60));
    expect(options[0]?.minutes).toBeLessThan(careMode.sessionMinutes);
  });
});

/** Sessions in the place of all other training. */
const careFirst = newCareMode({
  areas: ['knee'],
  plan: 'careFirst',
  sessionsPerWeek: 3,
  sessionMinutes: 20,
  now: NOW,
});

it.each<[string, Partial<PlanBundleRequest['profile']>, Partial<PlanBundleRequest['options']>]>([
  ['a missed one is made up', { makeUpDays: [NOW.slice(0, 10)] }, {}],
  ['somebody wants to train on a day of rest', {}, { ignoreScheduledDay: true }],
])('stand in the place of lifting where %s', (_when, profile, options) => {
  // The row's profile is spread after the weekday and before careMode, so a row can change the
  // schedule but not the care plan.
  const body = person({ options, profile: { scheduledWeekdays: [3], ...profile, careMode: careFirst } });
  const [today] = planDays(readPlanningRequest(body));
  expect(today?.decision).toMatchObject({ kind: 'workout', plan: { focus: 'care' } });
});

it('give way to a missed workout where they go beside other training', () => {
  const alongside = { ...careFirst, plan: 'alongside' } as const;
  const focusesWith = (makeUpDays: string[]) => {
    const body = person({ profile: { scheduledWeekdays: [3], makeUpDays, careMode: alongside } });
    const days = planDays(readPlanningRequest(body));
    return new Map(days.map((day) => [day.date, day.decision.kind === 'workout' && day.decision.plan.focus]));
  };
  // The first run finds a date that care takes by itself; the second names that same date as a
  // missed workout and expects lifting there.
  const [dayOfCare = ''] = [...focusesWith([])].find(([, focus]) => focus === 'care') ?? [];
  expect(focusesWith([dayOfCare]).get(dayOfCare)).toBe('full_body');
});

it('the days between them are for rest after one that hurt', () => {
  const kindsAfter = (painAfter: number) => {
    const checkIn = { sessionId: 'last', atUtc: NOW, painBefore: 2, painAfter, redFlag: false };
    const profile = { scheduledWeekdays: [0, 3, 5], careMode: careFirst };
    const body = person({ careCheckIns: [checkIn], profile });
    const days = planDays(readPlanningRequest(body)).map(({ decision }) => decision);
    // Puts the focus of workouts and the kind of all other decisions into one set, so more than
    // two members means that something besides care and rest was planned.
    return new Set(days.map((day) => (day.kind === 'workout' ? day.plan.focus : day.kind)));
  };
  expect(kindsAfter(2).size).toBeGreaterThan(2);
  expect(kindsAfter(6)).toEqual(new Set(['care', 'rest']));
});

it('the days between them ask no more of the area, until it is strong', () => {
  // Takes in the day's own workout as well as the sessions beside it, since either could strain
  // the area.
  const blocksAt = (stage: Stage): PlanBlock[] =>
    weekWith(['sciatica'], stage).flatMap(({ decision, sessions }) => [
      ...(decision.kind === 'workout' ? decision.plan.blocks : []),
      ...sessions.flatMap(({ plan }) => plan.blocks),
    ]);
  const walks = (stage: Stage) =>
    blocksAt(stage).flatMap((block) => (block.exerciseId === 'walking' ? (block.durationSeconds ?? 0) : []));
  const balancing = (stage: Stage) =>
    blocksAt(stage).filter(({ exerciseId }) => exerciseById(exerciseId)?.demands.includes('onOneLeg'));
  // At stage 1 the longest walk is 600 seconds, ten minutes, and nothing is done on one leg; at
  // stage 3 a walk must pass twenty minutes.
  expect([Math.max(...walks(1)), balancing(1)]).toEqual([600, []]);
  expect(Math.max(...walks(3))).toBeGreaterThan(1200);
  expect(balancing(3).length).toBeGreaterThan(0);
});

it('begin with a light weight, whatever was squatted before, and keep to what the last one had', () => {
  const care = { areas: ['lower_back' as const], plan: 'alongside' as const, sessionsPerWeek: 2 };
  const careMode = {
    ...newCareMode({ ...care, sessionMinutes: 30, now: NOW }),
    stages: { lower_back: 3 as const },
  };
  const squatOf = (events: PlanBundleRequest['events']) =>
    planDays(readPlanningRequest(person({ bodyweightKg: 84, events, profile: { careMode } })))
      .flatMap(({ sessions }) => sessions.filter(({ kind }) => kind === 'care'))
      .flatMap(({ plan }) => plan.blocks)
      .find(({ exerciseId }) => exerciseId === 'goblet_squat')?.suggestedLoadKg;
  // The bench press makes this a lifting session, so its 35 kg squat is not counted as care. The
  // next log holds the squat alone and does count.
  const lifted = logged(PERSON_ID, NOW, 2, [[3, { goblet_squat: [35, 10], barbell_bench: [60, 8] }]]);
  const cared = logged(PERSON_ID, NOW, 1, [[3, { goblet_squat: [10, 10] }]]);
  // A tenth of 84 kg is 8.4, taken down to the 7.5 at hand. The 35 kg lifted elsewhere leave that
  // as it is, while the 10 kg of a care session are carried over.
  expect([squatOf([]), squatOf(lifted), squatOf(cared)]).toEqual([7.5, 7.5, 10]);
});

// The numbers are the reps done, the reps left in reserve and the reps asked next, each against 8
// asked before. Four with none left stays at 4, four with two left becomes 5, and zero is raised
// to the least of 1.
it.each([
  ['as many as went, where not another one would have', 4, 0, 4],
  ['one more, where some were left', 4, 2, 5],
  ['one, where none went', 0, 0, 1],
  ['what is written, once it went', 8, 3, 8],
])('ask who did fewer reps than were due for %s', (_what, done, rir, expected) => {
  const careMode = newCareMode({
    ...{ areas: ['gentle_strength'], plan: 'careFirst', sessionsPerWeek: 3, sessionMinutes: 20, now: NOW },
  });
  const events = logged(PERSON_ID, NOW, 1, [[2, { wall_pushup: [null, done] }]]).map((set) => ({
    ...set,
    rir,
  }));
  // Tells what the logged session had asked for. Without it the asked reps count as 0, no session
  // falls short and the program's own number would come back.
  const workouts = [{ sessionId: events[0]?.sessionId ?? '', light: true, reps: { wall_pushup: 8 } }];
  const days = planDays(readPlanningRequest({ ...person({ events, profile: { careMode } }), workouts }));
  const [pushUps] = days
    .flatMap(({ decision }) => (decision.kind === 'workout' ? decision.plan.blocks : []))
    .filter(({ exerciseId }) => exerciseId === 'wall_pushup');
  expect(pushUps?.repRange).toEqual([expected, expected]);
});

it.each(['knee', 'lower_back', 'shoulder'] as const)(
  'a %s drill that hurts has the stand-in at hand that the next plan gives it',
  (area) => {
    const careMode = newCareMode({
      areas: [area],
      plan: 'careFirst',
      sessionsPerWeek: 3,
      sessionMinutes: 20,
      now: NOW,
    });
    const firstWith = (excludedExerciseIds: string[]) =>
      planDays(readPlanningRequest(person({ profile: { careMode, excludedExerciseIds } }))).find(
        ({ decision }) => decision.kind === 'workout',
      );
    const day = firstWith([]);
    const drills = day?.decision.kind === 'workout' ? day.decision.plan.blocks : [];
    // Rules out one drill at a time and checks whether the first alternative offered for it is in
    // the new plan. Alternatives are matched to blocks by place; a drill without any, such as the
    // walk, adds nothing to the list.
    const found = drills.flatMap(({ exerciseId }, place) => {
      const next = firstWith([exerciseId])?.decision;
      const [other] = day?.alternatives[place] ?? [];
      return other && next?.kind === 'workout'
        ? [next.plan.blocks.some((block) => block.exerciseId === other.exerciseId)]
        : [];
    });
    // An empty list would pass the next expectation, so at least two drills must really have been
    // compared.
    expect(found.length).toBeGreaterThan(1);
    expect(found).not.toContain(false);
  },
);
