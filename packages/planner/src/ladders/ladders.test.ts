/*
 * Checks the weeks that the planner makes for training on ladders, alone or mixed with weights.
 * Some tests plan once from a request and its logged sets, through workoutsOf, firstOf and
 * blockOf. Others hand trainedDays a request, the strength of a made-up athlete and a number of
 * weeks, and read the workouts, sets and week numbers of the days that come back. The helpers
 * athlete and hybrid fill in a request, so that a test names just what it is about. Exercise ids
 * and reason codes are compared literally, so a change to the catalog's ladders can break a test
 * as well as one to the planner.
 */
import type { CalisthenicsSettings, PlanBundleRequest } from '@velmo/contracts';
import {
  CALISTHENICS_LADDERS,
  CALISTHENICS_PARK_TEMPLATE,
  exerciseById,
  HOME_BAR_TEMPLATE,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  hybridGroupOfLadder,
  newCareMode,
  OFF_TRAINING_MIX,
  type PlanBlock,
  type ReasonToken,
  takesExternalLoad,
} from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { trainedDays } from '../people/athlete.testing';
import { type LoggedSession, logged } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';

/**
 * Taken from the helper itself, so that a field added to person can be used here at once.
 */
type Details = Parameters<typeof person>[0];

const park = placeWith(...CALISTHENICS_PARK_TEMPLATE);
/**
 * Has to be spread after another week to win over it, as in the test of overhead presses.
 */
const threeDays = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] };
/**
 * Has no entry for overhead, unlike ADVANCED.
 */
const BEGINNER = {
  ...{ benchKg: 55, bodyKg: 72, weeklyGain: 0.012 },
  ladders: { steps: { push: 1, pull: 1, row: 2, dip: 0.5, squat: 1, hinge: 0.5, core: 0.5 }, perWeek: 0.2 },
};
const ADVANCED = {
  ...{ benchKg: 100, bodyKg: 72, weeklyGain: 0.004 },
  ladders: {
    steps: { push: 5, pull: 6.5, row: 3.6, dip: 4.8, squat: 3.8, hinge: 3.5, overhead: 1.5, core: 2.8 },
    perWeek: 0.06,
  },
};
/**
 * No skill, no known level and no added weight: a test that needs one spreads these settings and
 * replaces that field.
 */
const settings: CalisthenicsSettings = {
  skills: [],
  levels: {},
  weighted: false,
  startedAtUtc: '2025-11-02T08:00:00.000Z',
  ladderVersion: 2,
};

/**
 * Profile is taken out of the details and merged field by field, so a test that sets only the
 * experience keeps the goal and the hour. The merge is one level deep: calisthenics replaces the
 * settings as a whole, which is why tests spread settings into their own.
 */
const athlete = ({ profile, equipment = park, ...rest }: Details = {}): PlanBundleRequest =>
  person({
    ...rest,
    equipment,
    profile: {
      goal: 'calisthenics',
      experience: 'intermediate',
      durationMinutes: 60,
      trainingMix: OFF_TRAINING_MIX,
      calisthenics: settings,
      ...profile,
    },
  });

/**
 * Days that are no workout drop out, so a place in this list is not a day of the week.
 */
const workoutsOf = (body: PlanBundleRequest) =>
  planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
    decision.kind === 'workout' ? [decision] : [],
  );
/**
 * Throws where the week has no workout, so that a test stops with that message rather than on a
 * missing plan.
 */
const firstOf = (body: PlanBundleRequest) => {
  const [first] = workoutsOf(body);
  if (!first) throw new Error('No workout');
  return first;
};
/** The first block of an exercise in the week. */
const blockOf = (body: PlanBundleRequest, id: string): PlanBlock | undefined =>
  workoutsOf(body)
    .flatMap(({ plan }) => plan.blocks)
    .find(({ exerciseId }) => exerciseId === id);
/**
 * Takes whatever carries reasons: a block of a plan as well as the decision for a day.
 */
const codesOf = ({ reasons }: { readonly reasons: readonly ReasonToken[] }) =>
  reasons.map(({ code }) => code);
/**
 * Sessions are pairs of days ago and sets: [3, { pullup: [null, 6] }] stands for six pull-ups
 * three days before NOW, with null in the place of a load.
 */
const log = (...sessions: (readonly [daysAgo: number, session: LoggedSession])[]) =>
  logged(PERSON_ID, NOW, 1, sessions);

/**
 * Built from the catalog, so a ladder added there starts on step 3 too, without a change here.
 */
const LADDERS = { steps: Object.fromEntries(CALISTHENICS_LADDERS.map(({ id }) => [id, 3])), perWeek: 0.1 };

it('leaves weeks on the ladders one exercise a day for the trunk, and lowers the whole body twice', () => {
  const body = athlete();
  const days = trainedDays(
    body,
    { benchKg: 75, bodyKg: 72, weeklyGain: 0.005, rates: true, ladders: LADDERS },
    4,
  );
  const workouts = days.flatMap(({ workout, week }) =>
    workout ? [{ week, blocks: workout.plan.blocks }] : [],
  );
  const stepsOf = (blocks: readonly PlanBlock[]) =>
    blocks.flatMap((block) => {
      // Exercises that stand on no ladder have no place and drop out.
      const place = ladderStepOf(block.exerciseId);
      return place ? [{ ...place, sets: block.sets }] : [];
    });
  for (const { blocks } of workouts) {
    const core = stepsOf(blocks).filter(({ ladder }) => hybridGroupOfLadder(ladder.id) === 'core');
    // Compares the whole list to check two things at once: a workout without a trunk exercise
    // gives [], one with two gives two entries, and one with four sets gives [false].
    expect(core.map(({ sets }) => sets <= 3)).toEqual([true]);
  }
  // Notes the week once for each workout with the exercise, however many sets it has, so [1, 1, 2,
  // 2, 3, 3] means two days in each week after the first.
  const pulls = workouts.flatMap(({ blocks, week }) =>
    blocks.some(({ exerciseId }) => exerciseId === 'negative_pullup') ? [week] : [],
  );
  // In the first week they find out where they stand.
  expect(pulls.filter((week) => week > 0)).toEqual([1, 1, 2, 2, 3, 3]);
});

it('has pull-ups in the first week of who has always done them and never a row', () => {
  // Neither session holds a row, so nothing in the log speaks of one.
  const events = logged(PERSON_ID, NOW, 4, [
    [5, { pullup: [null, 9], pushup: [null, 20] }],
    [2, { pullup: [null, 8] }],
  ]);
  const profile = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 6] };
  expect(blockOf(athlete({ profile, events }), 'pullup')).toBeDefined();
});

it('tries a row that hardly goes, with nothing easier there, once a week, and trains the back on the other days', () => {
  const body = athlete({
    profile: { experience: 'beginner', durationMinutes: 30 },
    equipment: placeWith('chair', 'table'),
  });
  // No ladder is given a step and nothing is gained per week, so the row stays as hard as it was
  // for all three weeks.
  const weak = {
    benchKg: 30,
    bodyKg: 60,
    weeklyGain: 0.005,
    rates: true,
    ladders: { steps: {}, perWeek: 0 },
  };
  const days = trainedDays(body, weak, 3).flatMap(({ workout }) => workout?.plan.blocks ?? []);
  // Counts planned blocks, not sets. Several ids share one total, so it doesn't matter which of
  // the two raises a day gets.
  const timesOf = (...ids: string[]) => days.filter(({ exerciseId }) => ids.includes(exerciseId)).length;
  // Three weeks with one try each make 3; the raises on two other days a week make 6.
  expect(timesOf('table_inverted_row')).toBe(3);
  expect(timesOf('prone_t_raise', 'prone_y_raise')).toBe(6);
});

describe('a calisthenics workout', () => {
  // Six reps keep the user on pull-ups with three sets. Eight move them to the next step, which
  // starts with two sets because it is new to them.
  it.each([
    [
      'stays on a step until every set is full',
      { pullup: [null, 6] },
      'pullup',
      { sets: 3 },
      'CALI_REP_GOAL',
    ],
    ['then moves up with two sets', { pullup: [null, 8] }, 'l_sit_pullup', { sets: 2 }, 'CALI_LEVEL_UP'],
  ] as const)('%s', (_what, session, id, expected, code) => {
    // A block that isn't planned is undefined and fails the match. Other reasons may stand beside
    // the expected code.
    expect(blockOf(athlete({ events: log([3, session]) }), id)).toMatchObject({
      ...expected,
      reasons: expect.arrayContaining([expect.objectContaining({ code })]),
    });
  });

  it('adds weight to pull-ups for who wants it', () => {
    const events = log([3, { weighted_pullup: [10, 8] }]);
    const calisthenics = { ...settings, weighted: true };
    const equipment = placeWith(...CALISTHENICS_PARK_TEMPLATE, 'dip_belt', 'plates');
    const body = athlete({ events, equipment, profile: { calisthenics } });
    // Eight reps with 10 kg reach the top of the range of 5 to 8, so the load goes up by 2.5 kg to
    // 12.5.
    expect(blockOf(body, 'weighted_pullup')).toMatchObject({ repRange: [5, 8], suggestedLoadKg: 12.5 });
  });

  it('begins with a skill, then with what was left out for a week', () => {
    // Dips lie nine days back and the rest two, so dips alone have waited for more than a week.
    const events = log(
      [9, { dip: [null, 6] }],
      [2, { pullup: [null, 6], pushup: [null, 6], split_squat: [null, 8] }],
    );
    const calisthenics = { ...settings, skills: ['handstand' as const] };
    const { plan } = firstOf(athlete({ events, profile: { calisthenics } }));
    expect(plan.blocks.slice(0, 2)).toMatchObject([{ role: 'skill' }, { exerciseId: 'dip' }]);
    // The empty fallback satisfies the types; without a second block the check still fails, as no
    // code is found.
    expect(codesOf(plan.blocks[1] ?? { reasons: [] })).toContain('CALI_STALE_LADDER');
  });

  it('trains pull, push, legs and trunk in each session of a short week, the partners of a pair together', () => {
    for (const { plan } of workoutsOf(athlete())) {
      const ladders = plan.blocks.map(({ exerciseId }) => exerciseId);
      for (const { exerciseIds } of plan.exerciseGroups ?? []) {
        const places = exerciseIds.map((id) => ladders.indexOf(id));
        // Partners have to follow each other in the order of their group: a pair that starts at
        // place 3 must give [3, 4], and [3, 5] fails.
        expect(places).toEqual(places.map((_, index) => (places[0] ?? 0) + index));
      }
      for (const muscle of ['lats', 'chest', 'abs'] as const) {
        expect(plan.reservedExposure[muscle]).toBeGreaterThan(0);
      }
      // Either muscle will do for the legs, since a step for the hips may leave the knees out. A
      // muscle without an entry counts as 0.
      expect((plan.reservedExposure.quadriceps ?? 0) + (plan.reservedExposure.glutes ?? 0)).toBeGreaterThan(
        0,
      );
    }
  });

  it('has nobody walk up a wall on their hands who has only called themselves intermediate', () => {
    // Both cases ask for the same skill and differ only in what is known about the user's level.
    const firstSkill = (levels: CalisthenicsSettings['levels']) => {
      const calisthenics = { ...settings, skills: ['handstand' as const], levels };
      return firstOf(athlete({ profile: { calisthenics } })).plan.blocks[0]?.exerciseId;
    };
    // Without a level the starting step is a guess, and skillPractice takes the step below a
    // guess. A level from a check is no guess, so its own step stands.
    expect(firstSkill({})).toBe('wall_plank');
    expect(firstSkill({ handstand: { step: 1, atUtc: NOW, source: 'check' } })).toBe('wall_walk');
  });

  it('lets a step that hardly went take turns with the one before', () => {
    // Looks for the first exercise of the week on the squat ladder, whichever step it is, so that
    // the answer shows whose turn it is.
    const squatAfter = (...sessions: Parameters<typeof log>) =>
      workoutsOf(athlete({ events: log(...sessions) }))
        .flatMap(({ plan }) => plan.blocks.map(({ exerciseId }) => exerciseId))
        .find((id) => ladderStepOf(id)?.ladder.id === 'squat');
    // Three reps are few enough to count as a step that hardly went.
    const tried = [5, { archer_squat: [null, 3] }] as const;
    const easier = [3, { bodyweight_bulgarian_split_squat: [null, 9] }] as const;
    expect(squatAfter(tried)).toBe('bodyweight_bulgarian_split_squat');
    // The easier step was done two days after the hard one, so the turn goes back to the hard one.
    expect(squatAfter(tried, easier)).toBe('archer_squat');
  });

  it('lets a step of three reps take turns with the one before until they leave what is to be left', () => {
    const rowAfter = (rir: number) => {
      const sessions = log([7, { archer_row: [null, 8] }], [5, { tuck_front_lever_row: [null, 3] }]);
      // Puts the same reported reps in reserve on the sets of both sessions, so the two runs
      // differ in nothing else.
      const events = sessions.map((set) => ({ ...set, rir, effortSource: 'reportedRir' as const }));
      return workoutsOf(athlete({ events }))
        .flatMap(({ plan }) => plan.blocks.map(({ exerciseId }) => exerciseId))
        .find((id) => ladderStepOf(id)?.ladder.id === 'row');
    };
    // With one rep left the easier row comes next; with two left the user may stay on the harder
    // one, though both runs logged three reps.
    expect([1, 2].map(rowAfter)).toEqual(['archer_row', 'tuck_front_lever_row']);
  });

  it('comes closer to the last rep only on the way to another step', () => {
    const rirAfter = (id: string, reps: number) =>
      blockOf(athlete({ events: log([3, { [id]: [null, reps] }]) }), id)?.targetRir;
    // The leg raise leads on to another step, so its target drops to one rep in reserve. The other
    // exercise keeps two.
    expect([rirAfter('hanging_leg_raise', 11), rirAfter('wger_1743', 8)]).toEqual([1, 2]);
  });

  it('holds two sets of each exercise after short nights, however much time is left', () => {
    // The largest number of sets in the workout stands for all blocks: if it is 2, none has more.
    const setsAfter = (poorSleepNights: number) =>
      Math.max(...firstOf(athlete({ feedback: { poorSleepNights } })).plan.blocks.map(({ sets }) => sets));
    // Shows that the hour has room for more than two sets, so the 2 after three poor nights comes
    // from the sleep and not from the time.
    expect(setsAfter(0)).toBeGreaterThan(2);
    expect(setsAfter(3)).toBe(2);
  });

  it('leaves out what no longer makes the user stronger, and what is beyond them', () => {
    const body = (events: PlanBundleRequest['events']) =>
      athlete({ events, equipment: placeWith('chair'), profile: { experience: 'beginner' } });
    // With an empty log the dip is planned, which proves that its absence below comes from the
    // fifteen reps and not from the kit.
    expect(blockOf(body([]), 'bench_dip')).toBeDefined();
    // Fifteen bench dips are too easy to go on with, while nine push-ups on an incline don't open
    // the pike push-up yet.
    const done = log([3, { bench_dip: [null, 15], incline_pushup: [null, 9] }]);
    expect(blockOf(body(done), 'bench_dip')).toBeUndefined();
    expect(blockOf(body(done), 'pike_pushup')).toBeUndefined();
  });

  it('trains with weights what no ladder trains here, or not yet', () => {
    // Counts rows with resistance only; a row with the user's own weight has another modality or
    // it would hide what is tested here.
    const rows = (body: PlanBundleRequest) =>
      workoutsOf(body)
        .flatMap(({ plan }) => plan.blocks)
        .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
        .filter(({ pattern, modality }) => pattern === 'horizontal_pull' && modality === 'resistance');
    const equipment = placeWith('dumbbells', 'bench');
    // Without a bar the back has no ladder to train on, so weights take over with more than one
    // row in the week.
    expect(rows(athlete({ equipment })).length).toBeGreaterThan(1);
    // Beside pull-ups that nobody has tried yet a row is no luxury.
    const profile = { experience: 'advanced' as const };
    const withBar = placeWith('dumbbells', 'bench', 'pullup_bar');
    expect(rows(athlete({ profile, equipment: withBar }))).toEqual([]);
  });

  it('keeps who begins at 67 upright, and from lowering the whole weight', () => {
    // Asks for the handstand on purpose: the wish must not win over the age.
    const calisthenics = { ...settings, skills: ['handstand' as const] };
    // The birth year gives the 67 of the title together with NOW, so the two have to move
    // together.
    const profile = { calisthenics, birthYear: 1959, experience: 'beginner' as const };
    const ids = workoutsOf(athlete({ profile })).flatMap(({ plan }) =>
      plan.blocks.map((each) => each.exerciseId),
    );
    expect(ids).toContain('wall_plank');
    // The names are matched in part, so negative_pullup and wall_walk would be caught, while
    // wall_plank passes.
    expect(ids.filter((id) => /negative|handstand|wall_walk/.test(id))).toEqual([]);
  });

  it('blames the kit for what is missing only where it is', () => {
    // Care for the shoulder takes exercises away too, in a park that has the kit for them.
    const careMode = newCareMode({
      areas: ['shoulder'],
      plan: 'alongside',
      sessionsPerWeek: 1,
      sessionMinutes: 10,
      now: '2026-02-20T08:00:00.000Z',
    });
    const calisthenics = { ...settings, skills: ['front_lever' as const] };
    // Keeps the codes about kit and drops the others, so a new reason of another kind doesn't
    // break the lists below.
    const codes = (body: PlanBundleRequest) =>
      codesOf(firstOf(body)).filter((code) => /KIT|EQUIPMENT/.test(code));
    expect(codes(athlete({ profile: { careMode, calisthenics } }))).toEqual([]);
    // Nothing to train with at all: here the kit is the cause, for the pulls as well as for the
    // skill. The order of the codes counts.
    expect(codes(athlete({ equipment: placeWith(), profile: { calisthenics } }))).toEqual([
      'CALI_NO_PULL_KIT',
      'CALI_SKILL_NO_EQUIPMENT',
    ]);
  });
});

describe('a hybrid week', () => {
  // Unlike athlete, this sets no ladder settings and no equipment, so person decides on both
  // unless a test does. Profile comes after the details, or theirs would replace the defaults
  // instead of being merged with them.
  const hybrid = (details: Details = {}) =>
    person({
      ...details,
      profile: {
        style: 'hybrid_calisthenics',
        experience: 'intermediate',
        durationMinutes: 60,
        trainingMix: OFF_TRAINING_MIX,
        ...details.profile,
      },
    });

  test('has ladders and weights in each session, each for its own parts of the body', () => {
    for (const { plan, reasons } of workoutsOf(hybrid())) {
      expect(codesOf({ reasons })).toContain('HYBRID_MIXED_DAY');
      // Tells ladder blocks by the reason for their goal, in reps or in seconds held, and not by
      // their id. Whatever has no such reason counts as a lift.
      const ladders = plan.blocks.filter((block) =>
        codesOf(block).some((code) => /^CALI_(REP|HOLD)_GOAL/.test(code)),
      );
      const lifts = plan.blocks.filter((block) => !ladders.includes(block));
      // At least three blocks on ladders and one big lift have to share each session.
      expect(ladders.length).toBeGreaterThan(2);
      expect(lifts.map(({ exerciseId }) => exerciseId)).toContainEqual(
        expect.stringMatching(/squat|press|thrust|rdl|deadlift/),
      );
    }
  });

  test('presses overhead with weights until whole push-ups lead there on the ladder', () => {
    const week = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 45 };
    const weighted = (experience: 'beginner' | 'intermediate') =>
      workoutsOf(hybrid({ profile: { ...week, experience } }))
        .flatMap(({ plan }) => plan.blocks)
        .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
        .filter(
          ({ loadSemantics, pattern }) => pattern === 'vertical_push' && loadSemantics !== 'bodyweightOnly',
        );
    expect(weighted('beginner').length).toBeGreaterThan(0);
    // The same week and kit for both, so only the experience decides whether weights press
    // overhead.
    expect(weighted('intermediate')).toEqual([]);
    // Nor does an hour for more ladders leave them out.
    const body = hybrid({ profile: { ...week, ...threeDays, experience: 'beginner', durationMinutes: 60 } });
    const weeks = trainedDays(body, { ...BEGINNER, rates: true }, 4).flatMap(({ sets, week: place }) =>
      sets.some(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'vertical_push') ? [place] : [],
    );
    // A week with two such days counts once, so the list shows that no week goes without.
    expect([...new Set(weeks)]).toEqual([0, 1, 2, 3]);
  });

  test('has a heavy press once a week, unless push-ups were chosen for all of it', () => {
    // Only presses that take an external load are counted; push-ups have the same pattern and
    // would hide the difference.
    const pressesOf = (hybridCalisthenics: PlanBundleRequest['profile']['hybridCalisthenics']) =>
      workoutsOf(hybrid({ profile: { hybridCalisthenics } }))
        .flatMap(({ plan }) => plan.blocks)
        .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
        .filter((each) => each.pattern === 'horizontal_push' && takesExternalLoad(each));
    expect(pressesOf({}).length).toBeGreaterThan(0);
    // Choosing push for bodyweight moves that part of the body to the ladders, and the heavy press
    // goes with it.
    expect(pressesOf({ bodyweightPatterns: ['pull', 'push', 'core'] })).toEqual([]);
  });

  test('practises skills beside the lifts only with who has chosen some', () => {
    const skillsOf = (profile: Partial<PlanBundleRequest['profile']>) =>
      workoutsOf(hybrid({ profile }))
        .flatMap(({ plan }) => plan.blocks)
        .filter(({ role }) => role === 'skill');
    expect(skillsOf({})).toEqual([]);
    // Settings with a skill are what makes the difference; the style and the time stay the same.
    expect(skillsOf({ calisthenics: { ...settings, skills: ['handstand'] } })).not.toEqual([]);
  });

  test('gives both kinds days of their own where the user wants that', () => {
    const workouts = workoutsOf(
      hybrid({
        profile: {
          daysPerWeek: 4,
          scheduledWeekdays: [0, 1, 3, 4],
          hybridCalisthenics: { layout: 'alternating' },
        },
      }),
    );
    // Compares the first reason of each day, so the kind of day has to lead the list, and the days
    // have to come in the order of the schedule.
    expect(workouts.map(({ plan, reasons }) => [codesOf({ reasons })[0], plan.title.en])).toEqual([
      ['HYBRID_CALISTHENICS_DAY', 'Calisthenics: upper body'],
      ['HYBRID_GYM_DAY', 'Lower body'],
      ['HYBRID_GYM_DAY', 'Upper body'],
      // The legs are kept in the gym.
      ['HYBRID_CALISTHENICS_DAY', 'Lower body'],
    ]);
  });

  test('fills a day of calisthenics with weights while the pull-ups hardly go', () => {
    const week = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 60 };
    const workouts = workoutsOf(
      hybrid({ profile: { ...week, hybridCalisthenics: { layout: 'alternating' } } }),
    );
    const pull = workouts.find(({ plan }) => plan.title.en === 'Calisthenics: pull');
    // More than 50 of the 60 minutes must be filled. A missing pull day counts as 0 minutes and
    // fails here.
    expect((pull?.plan.estimatedSeconds ?? 0) / 60).toBeGreaterThan(50);
  });

  test('takes weights where the ladders lack their kit', () => {
    // Dumbbells and a bench offer nothing to pull oneself up on, so no ladder for pulling has its
    // kit.
    const equipment = placeWith('dumbbells', 'bench');
    const { reasons } = firstOf(hybrid({ equipment }));
    // Arguments are compared in full, so both names of the group, Arabic and English, have to
    // match what partsOfBody takes from hybridGroupName.
    expect(reasons).toContainEqual({
      code: 'HYBRID_NO_KIT_FALLBACK',
      args: { group: 'سحب', groupEn: 'Pull' },
    });
  });
});

it('has more than push-ups on a day for pushing', () => {
  const profile = { goal: 'calisthenics', experience: 'intermediate', daysPerWeek: 5 } as const;
  const body = person({
    profile: { ...profile, scheduledWeekdays: [0, 1, 2, 4, 5] },
    equipment: placeWith(...HOME_BAR_TEMPLATE),
  });
  const [first] = planDays(readPlanningRequest(body));
  const blocks = first?.decision.kind === 'workout' ? first.decision.plan.blocks : [];
  const pushes = blocks.flatMap(({ exerciseId, role }) => {
    // Blocks with a role, such as a skill, don't count as pushing, even where their exercise
    // stands on a ladder.
    const ladder = role ? undefined : ladderStepOf(exerciseId)?.ladder.id;
    return ladder && ['push', 'dip', 'overhead'].includes(ladder) ? [ladder] : [];
  });
  expect(pushes.length).toBeGreaterThan(1);
});

it('pushes in each session of who begins, whose dips are no more than a hold', () => {
  const heavy = { benchKg: 74, bodyKg: 110, weeklyGain: 0.013, rates: false };
  const steps = { push: 1, pull: 1, row: 2, dip: 0.5, squat: 1, hinge: 0.5 };
  const body = person({
    profile: { goal: 'calisthenics', durationMinutes: 50 },
    equipment: park,
    bodyweightKg: 110,
  });
  // Goes by the English title, so days of another kind are left out before the pushes are counted.
  const sessions = trainedDays(body, { ...heavy, ladders: { steps, perWeek: 0.2 } }, 6).flatMap(
    ({ workout }) => (workout?.plan.title.en.startsWith('Calisthenics') ? [workout.plan.blocks] : []),
  );
  const pushes = sessions.map((blocks) =>
    blocks.some(({ exerciseId }) => {
      const place = ladderStepOf(exerciseId);
      // A dip that is only held has a step of another type than reps, so it doesn't make a session
      // one with a push.
      return ['push', 'dip'].includes(place?.ladder.id ?? '') && place?.step.type === 'reps';
    }),
  );
  // Has to hold for the next line to mean something: with no sessions at all, none would lack a
  // push either.
  expect(pushes.length).toBeGreaterThan(12);
  // One session without a push is allowed, two are not.
  expect(pushes.filter((has) => !has).length).toBeLessThan(2);
});

it('goes back to no push-ups at the wall that went twenty times, and pulls down in turns with rows in a gym', () => {
  const steps = { push: 1, pull: 1, row: 2, dip: 0.5, squat: 1, hinge: 0.5 };
  // Hides the helper of the same name in this test: here it is the strength of the person, not a
  // request.
  const athlete = {
    benchKg: 29,
    bodyKg: 64,
    weeklyGain: 0.012,
    rates: true,
    ladders: { steps, perWeek: 0.2 },
  };
  const body = person({ profile: { style: 'hybrid_calisthenics' }, bodyweightKg: 64 });
  const setsOf = trainedDays(body, athlete, 4).map(({ sets }) => sets);
  // One number for each day with push-ups at the wall: the fewest reps of its sets, so 20 means
  // that each set reached twenty.
  const wallReps = setsOf.flatMap((sets) => {
    const reps = sets.flatMap((set) => (set.exerciseId === 'wall_pushup' ? (set.reps ?? 0) : []));
    return reps.length > 0 ? [Math.min(...reps)] : [];
  });
  // The last such day may reach twenty, for that is what ends them. Twenty on an earlier day would
  // mean that they came back afterwards.
  expect(wallReps.slice(0, -1).filter((reps) => reps >= 20)).toEqual([]);
  const pulldowns = setsOf.filter((sets) => sets.some(({ exerciseId }) => exerciseId === 'lat_pulldown'));
  expect(pulldowns.length).toBeGreaterThan(2);
});

it('has other squats between those that go only to the last rep, and leaves a push-up alone that hardly went', () => {
  const body = person({
    profile: { goal: 'calisthenics', birthYear: 2010, durationMinutes: 45 },
    equipment: placeWith(...HOME_BAR_TEMPLATE),
    bodyweightKg: 62,
  });
  const days = trainedDays(body, { benchKg: 50, bodyKg: 62, weeklyGain: 0.013, rates: true }, 6);
  // Lists what was done on each day with sets, so that timesOf counts days and not sets.
  const trained = days.flatMap(({ sets }) =>
    sets.length > 0 ? [sets.map(({ exerciseId }) => exerciseId)] : [],
  );
  const timesOf = (id: string) => trained.filter((ids) => ids.includes(id)).length;
  expect(timesOf('archer_squat')).toBeGreaterThan(1);
  // Two to seven days in six weeks: the squat comes back, but with others between.
  expect(timesOf('archer_squat')).toBeLessThan(8);
  expect(timesOf('pike_pushup')).toBeLessThan(3);
});

it('leaves the last day for a part of the body as much of its week as the first', () => {
  const week = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 75 };
  const profile = { ...week, goal: 'calisthenics', experience: 'advanced' } as const;
  const body = person({ profile, equipment: park, bodyweightKg: 72 });
  // Planned minutes of the sessions for the upper body; other days have another length and would
  // blur the comparison.
  const minutes = trainedDays(body, { ...ADVANCED, rates: true }, 1).flatMap(({ workout }) =>
    workout?.plan.title.en.includes('upper body') ? [workout.plan.estimatedSeconds / 60] : [],
  );
  // Also guards the next line, which would hold for an empty list.
  expect(minutes.length).toBe(3);
  // If the longest takes 60 minutes, the shortest must take more than 51.
  expect(Math.min(...minutes)).toBeGreaterThan(0.85 * Math.max(...minutes));
});

it('rows each week with who has a kettlebell and a quarter of an hour', () => {
  const body = person({
    profile: { style: 'calisthenics', durationMinutes: 15 },
    equipment: placeWith('kettlebell', 'bench'),
  });
  const athlete = { benchKg: 60, bodyKg: 72, weeklyGain: 0.007, rates: true, kettlebellsKg: [8, 16] };
  // Reads the sets that were done and not the blocks that were planned, so a row has to make it
  // into the quarter of an hour.
  const weeks = trainedDays(body, athlete, 4).flatMap(({ sets, week }) =>
    sets.some(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'horizontal_pull') ? [week] : [],
  );
  expect([...new Set(weeks)]).toEqual([0, 1, 2, 3]);
});

it('rows each week with who has bands beside their pull-up bar, and nothing to row themselves up to', () => {
  const body = athlete({ equipment: placeWith('pullup_bar', 'bands', 'chair') });
  // Replaces four of the threes from LADDERS; the row stays at 3.
  const steps = { ...LADDERS.steps, push: 5, pull: 5, dip: 4, squat: 5 };
  const own = { benchKg: 80, bodyKg: 70, weeklyGain: 0.005, rates: true, ladders: { steps, perWeek: 0.13 } };
  const days = trainedDays(body, own, 5);
  // Gives the week of each set, so its length counts sets, while a Set of it shows which weeks had
  // some.
  const setsOf = (...patterns: readonly string[]) =>
    days.flatMap(({ sets, week }) =>
      sets.flatMap((set) => (patterns.includes(exerciseById(set.exerciseId)?.pattern ?? '') ? [week] : [])),
    );
  // With no kit for the row ladder, the rows have to come from the bands, in all five weeks.
  expect([...new Set(setsOf('horizontal_pull'))]).toEqual([0, 1, 2, 3, 4]);
  // Sets for pushing may outnumber those for pulling by less than a fifth: beside 50 pulls, 59
  // pushes pass and 60 fail.
  expect(setsOf('horizontal_push', 'vertical_push').length).toBeLessThan(
    1.2 * setsOf('horizontal_pull', 'vertical_pull').length,
  );
});
