/*
 * Puts whole planning requests through the planner and judges the plans that come out, by their
 * workout of the day, their reason codes and their blocks. Questions about the coming days go
 * through daysOf, which fills in a trained person in a full box; questions about progress over
 * weeks go through trainedDays, which is given an athlete's strength and a number of weeks. The
 * small readers wodsOf, codesOf and ids reduce a plan to what a test compares. A block's role
 * tells where it belongs: none for the lifts, functional for the workout of the day, skill for
 * technique. Many tests first check that there is something to judge, since a list of offenders is
 * empty for an empty plan too.
 */
import {
  type CrossfitSettings,
  type EquipmentProfile,
  MS_PER_DAY,
  muscleIdSchema,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  CROSSFIT_BOX_TEMPLATE,
  CROSSFIT_MOVEMENTS,
  crossfitMovement,
  EXERCISES,
  exerciseById,
} from '@velmo/exercise-catalog';
import { type PlanBundleDay, wodOfPlan } from '@velmo/training-engine';
import fc from 'fast-check';
import { describe, expect, it, test } from 'vitest';
import { checkedDays } from '../checked-days';
import { trainedDays } from '../people/athlete.testing';
import { type LoggedSession, logged, uuid } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { SAME_PEOPLE } from '../people/plan-once.testing';
import { anybody } from '../people/random-people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';

const BOX = placeWith(...CROSSFIT_BOX_TEMPLATE);
/**
 * Each pair is a load in kilos and the reps, with null where the body is the load. Tests whose
 * outcome hangs on strength or freshness pass events of their own, which replace these altogether.
 */
const PAST = logged(PERSON_ID, NOW, 12, [
  [2, { barbell_squat: [100, 6], kettlebell_swing: [24, 15] }],
  [5, { barbell_bench: [70, 6], pullup: [null, 8] }],
]);

/**
 * The three arguments are laid over the defaults from the inside out. A key in crossfit replaces
 * one setting, a key in profile replaces a whole field of the profile, and a key in rest replaces
 * a whole part of the person, such as all events. A key given as undefined still wipes out its
 * default.
 */
const daysOf = (
  crossfit: CrossfitSettings,
  profile: Partial<TrainingProfile> = {},
  rest: Parameters<typeof person>[0] = {},
) =>
  planDays(
    readPlanningRequest(
      person({
        profile: {
          style: 'crossfit',
          experience: 'advanced',
          durationMinutes: 60,
          scheduledWeekdays: [0, 1, 2, 4, 5],
          crossfit: { startedAtUtc: '2025-09-01T07:00:00.000Z', division: 'men', ...crossfit },
          ...profile,
        },
        equipment: BOX,
        events: PAST,
        ...rest,
      }),
    ),
  );
/**
 * Days without a workout, and workouts that hold no workout of the day, drop out. An index into
 * the result therefore counts workouts, not days; a test that means the first day slices the days
 * before it calls this.
 */
const wodsOf = (days: readonly PlanBundleDay[]) =>
  days.flatMap(({ decision }) => (decision.kind === 'workout' ? (wodOfPlan(decision.plan) ?? []) : []));
/**
 * A day without a workout yields an empty list, the same as a workout without reasons.
 */
const codesOf = ({ decision }: PlanBundleDay) =>
  decision.kind === 'workout' ? decision.reasons.map(({ code }) => code) : [];
/**
 * One string for each workout, with its movements in their order, so the same movements in another
 * order count as another workout.
 */
const ids = (days: readonly PlanBundleDay[]) =>
  wodsOf(days).map(({ movements }) => movements.map(({ exerciseId }) => exerciseId).join());

it('gives anybody a workout of the day that a phone can read, without what they exclude', () => {
  fc.assert(
    fc.property(anybody, (body) => {
      // Whatever style the random person came with is overwritten, while their exclusions,
      // equipment and the rest stay as they were drawn.
      const days = planDays(
        readPlanningRequest({ ...body, profile: { ...body.profile, style: 'crossfit' } }),
      );
      // The result is dropped, so this step can fail the run only by throwing.
      checkedDays(days);
      const movements = wodsOf(days).flatMap((wod) => wod.movements.map(({ exerciseId }) => exerciseId));
      return movements.every((id) => !body.profile.excludedExerciseIds.includes(id));
    }),
    { ...SAME_PEOPLE, numRuns: 40 },
  );
});

// The start at the very moment of planning is what makes a newcomer here. The logged squats and
// bench presses of PAST do not change that as long as no skills are named.
it('teaches the movements first, in short workouts without written loads', () => {
  const [first] = daysOf({ startedAtUtc: NOW });
  expect(first && codesOf(first)).toContain('CROSSFIT_NEWCOMER_TASTER');
  expect(wodsOf(first ? [first] : [])).toMatchObject([{ tier: 'foundations' }]);
});

it('has more than one kind of workout for who begins at home and neither runs nor jumps', () => {
  const crossfit = { startedAtUtc: NOW, movementStyle: 'low_impact' } satisfies CrossfitSettings;
  const body = person({ profile: { style: 'crossfit', crossfit }, equipment: placeWith('dumbbells') });
  // The first week, number 0, is left out of the count. Of the three that remain, at least three
  // different formats have to come, though little equipment and low impact rule out many
  // templates. The planner counts the templates that can be written and passes on whether they are
  // fewer than six.
  const formats = trainedDays(
    body,
    { benchKg: 30, bodyKg: 66, weeklyGain: 0.01, rates: true, ladders: WEAK },
    4,
  )
    .filter(({ week }) => week > 0)
    .flatMap(({ workout }) => (workout && wodOfPlan(workout.plan)?.format) ?? []);
  expect(new Set(formats).size).toBeGreaterThan(2);
});
/**
 * It may stand below the test that reads it, because a test's body runs after the whole module has
 * been evaluated.
 */
const WEAK = { steps: { push: 1 }, perWeek: 0.2 };

it('teaches no movements to who names what is learnt in a box, unless they come back from a break', () => {
  const learnt = { startedAtUtc: NOW, skills: ['pull_up', 'kipping'] } satisfies CrossfitSettings;
  // The settings are the same both times and just the log differs. Named skills count together
  // with recent training and give rx; with an empty log the same person starts at foundations.
  const tiers = [PAST, []].map((events) => wodsOf(daysOf(learnt, {}, { events }))[0]?.tier);
  expect(tiers).toEqual(['rx', 'foundations']);
});

// The planner falls back to templates of other formats when none of the wished format can be
// written, so each row also shows that such a template is possible for this person.
it.each(['for_time', 'interval', 'chipper', 'emom'] as const)(
  'has the format that was asked for: %s',
  (format) => {
    const events = logged(PERSON_ID, NOW, 3, [
      [2, { pushup: [null, 15], barbell_squat: [80, 8], pullup: [null, 6] }],
    ]);
    // The choice is dated by its end: 18 hours before 01:00 on 2 March is 07:00 on 1 March. A set
    // performed after that moment would count as the workout that followed, and the choice would
    // be over.
    const today = { untilUtc: '2026-03-02T01:00:00.000Z', format };
    const days = daysOf({ today }, { experience: 'intermediate' }, { events });
    // The choice holds for one workout, so just the first day is looked at; the days after it are
    // free to have other formats.
    expect(wodsOf(days.slice(0, 1))[0]?.format).toBe(format);
  },
);

it('asks for no hundred hard landings in as many rounds as possible', () => {
  const today = { untilUtc: '2026-03-02T01:00:00.000Z', format: 'amrap' } as const;
  // With squats and lunges gone, the places for the legs are left to other movements, which brings
  // a jump into the workout.
  const excludedExerciseIds = Object.entries(CROSSFIT_MOVEMENTS).flatMap(([id, { slot }]) =>
    slot === 'squat' || slot === 'lunge' ? [id] : [],
  );
  const [first] = daysOf({ level: 'scaled', today }, { excludedExerciseIds });
  // Sets times the lower end of the rep range gives the landings of the whole workout: 5 rounds of
  // 12 make 60, which is still allowed, and 5 of 13 make 65, which is not.
  const landings = (first?.decision.kind === 'workout' ? first.decision.plan.blocks : [])
    .filter(({ exerciseId, role }) => role === 'functional' && crossfitMovement(exerciseId)?.slot === 'jump')
    .map(({ sets, repRange }) => sets * repRange[0]);
  // There has to be exactly one jump, or the limit below would be checked against nothing or
  // against a part of the landings.
  expect(landings).toHaveLength(1);
  expect(landings[0]).toBeLessThan(61);
});

it('has nobody hang from the bar for a long list before it is known how often that goes', () => {
  const today = { untilUtc: '2026-03-02T01:00:00.000Z', format: 'chipper' } as const;
  const isHanging = (id: string) => exerciseById(id)?.demands.includes('hanging');
  // Core movements that do not hang are excluded, and so is the slot for the full body, so that a
  // hanging one has to fill the place in the long list.
  const excludedExerciseIds = Object.entries(CROSSFIT_MOVEMENTS).flatMap(([id, { slot }]) =>
    slot === 'full' || (slot === 'core' && !isHanging(id)) ? [id] : [],
  );
  const [first] = daysOf({ level: 'scaled', today }, { excludedExerciseIds });
  const hangs = (first?.decision.kind === 'workout' ? first.decision.plan.blocks : []).filter(
    ({ exerciseId, role }) => role === 'functional' && isHanging(exerciseId),
  );
  expect(hangs).toHaveLength(1);
  for (const { exerciseId, repRange } of hangs) {
    // The reps are compared with the second number of the movement's own dose in the catalog, not
    // with a fixed number, so the test follows when the catalog changes.
    expect(repRange[0]).toBe(crossfitMovement(exerciseId)?.dose[1]);
  }
});

it('takes nobody for new for ever, though the start was never stored', () => {
  // The key has to be passed as undefined. Leaving it out would keep the start date that daysOf
  // fills in.
  const [first] = daysOf({ startedAtUtc: undefined });
  expect(first && codesOf(first)).not.toContain('CROSSFIT_NEWCOMER_TASTER');
});

// Each row holds a name, the settings to try, and a test that recognises a forbidden movement by
// its tags or its slot. Jumping needs both, since a movement can have the tag without filling the
// slot for jumps.
test.each<[string, CrossfitSettings, (tags: readonly string[], slot: string) => boolean]>([
  ['jumping', { movementStyle: 'no_jumping' }, (tags, slot) => tags.includes('jump') || slot === 'jump'],
  ['running', { movementStyle: 'no_running' }, (tags) => tags.includes('run')],
  ['running without a place for it', { runSpace: false }, (tags) => tags.includes('run')],
  ['the bar without strict pull-ups', { skills: [] }, (tags) => tags.includes('kipping')],
])('keeps %s out', (_, settings, isOut) => {
  const movements = wodsOf(daysOf({ level: 'rx', ...settings })).flatMap((wod) => wod.movements);
  // The loop below checks nothing when there are no movements, so a fair number of them is asked
  // for first.
  expect(movements.length).toBeGreaterThan(5);
  for (const { exerciseId } of movements) {
    const { tags = [], slot } = crossfitMovement(exerciseId) ?? { slot: '' };
    expect(isOut(tags, slot)).toBe(false);
  }
});

it('does a chosen benchmark as it is written, with what stands in for the rest', () => {
  const today = { untilUtc: '2026-03-02T01:00:00.000Z', benchmarkId: 'helen' };
  const [helen] = daysOf({ today });
  expect(helen && codesOf(helen)).toContain('CROSSFIT_BENCHMARK_DAY');
  // Just the named keys are compared, but the list must have exactly three movements in this
  // order. The pull-up is the one movement checked by its id; the run and the swing are checked by
  // amount, and the swing by its load as well.
  expect(wodsOf(helen ? [helen] : [])[0]).toMatchObject({
    benchmarkId: 'helen',
    rounds: 3,
    movements: [{ amount: 400 }, { amount: 21, loadKg: 24 }, { exerciseId: 'pullup', amount: 12 }],
  });
  expect(helen?.crossfitBenchmarks).toContain('helen');

  // A benchmark fits when its estimate and 420 seconds of warm-up stay within the session. In 20
  // minutes that leaves 1200 - 420 = 780 seconds, too little for this one, so the planner writes
  // another workout and gives the reason for it.
  const [other] = daysOf({ today: { ...today, benchmarkId: 'murph' } }, { durationMinutes: 20 });
  expect(other?.crossfitBenchmarks).not.toContain('murph');
  expect(other && codesOf(other)).toContain('CROSSFIT_BENCHMARK_UNAVAILABLE');
});

it('squats with a load in each week, whatever the workouts of the day hold', () => {
  const profile = { style: 'crossfit', durationMinutes: 60, crossfit: { startedAtUtc: NOW } } as const;
  const athlete = { benchKg: 60, bodyKg: 90, weeklyGain: 0.01, rates: true };
  // Blocks with a role are passed over, so a squat inside the workout of the day does not count. A
  // week gets its number once for each day with such a lift, and the set below reduces that to
  // one.
  const weeks = trainedDays(person({ profile, equipment: BOX }), athlete, 6).flatMap(({ week, workout }) =>
    (workout?.plan.blocks ?? []).some(
      ({ exerciseId, role }) => !role && ['goblet_squat', 'barbell_squat'].includes(exerciseId),
    )
      ? [week]
      : [],
  );
  // Weeks count from 0, so six of them end at 5. One week without a loaded squat leaves a gap and
  // fails.
  expect([...new Set(weeks)]).toEqual([0, 1, 2, 3, 4, 5]);
});

it('does it today on any day and in any style, and once', () => {
  // Chosen an hour before.
  const chosenUtc = new Date(Date.parse(NOW) - 3_600_000).toISOString();
  // The end lies 18 hours after the choice, 17 hours from now. The planner takes the same 18 hours
  // off again to find when the choice was made, so both numbers have to agree.
  const today = {
    untilUtc: new Date(Date.parse(chosenUtc) + 18 * 3_600_000).toISOString(),
    benchmarkId: 'helen',
  };
  // Without the CrossFit style and with two training days a week, a workout of the day can come
  // from the choice alone. The list therefore holds one entry while the choice stands and none
  // once it is spent.
  const planned = (events = PAST, startedAtUtc?: string) =>
    wodsOf(
      daysOf(
        { startedAtUtc, today },
        { style: undefined, daysPerWeek: 2, scheduledWeekdays: [2, 4] },
        { events },
      ),
    );
  expect(planned()).toMatchObject([{ benchmarkId: 'helen' }]);
  // Who has lifted for weeks may begin with one.
  expect(planned(PAST, chosenUtc)).toMatchObject([{ benchmarkId: 'helen' }]);
  const [set] = PAST;
  if (!set) throw new Error('Nothing logged');
  // A copy of a logged set, moved to one minute ago and thus 59 minutes after the choice. It gets
  // an id of its own so that it is a further event beside the one it was copied from.
  const sinceThen = {
    ...set,
    id: uuid(9, 1),
    occurredAtUtc: new Date(Date.parse(NOW) - 60_000).toISOString(),
  };
  expect(planned([...PAST, sinceThen])).toEqual([]);
});

// The order of the templates is drawn from the date, the variant and the template's id, not from
// chance at run time. That is why equal requests give equal plans.
it('gives the same plan for the same request, and another one when asked for it', () => {
  const first = daysOf({});
  expect(daysOf({})).toEqual(first);
  // When templates are put in order the variant is used as plain text in that draw; any other text
  // would also give another order.
  const another = daysOf({}, {}, { options: { variant: '{"generation":1}' } });
  expect(ids(another)[0]).not.toBe(ids(first)[0]);
  // Within one plan no two workouts may have the same movements in the same order.
  expect(new Set(ids(first)).size).toBe(ids(first).length);
});

it('fills the time that was asked for, with strength from strength', () => {
  // The deadlift was done for time, half as heavy as it goes.
  const events = logged(PERSON_ID, NOW, 12, [
    [2, { barbell_bench: [80, 8], barbell_row: [70, 8] }],
    [5, { barbell_squat: [100, 8], barbell_deadlift: [60, 8] }],
  ]).map((set) => (set.exerciseId === 'barbell_deadlift' ? { ...set, restBeforeSeconds: 5 } : set));
  const plans = daysOf({}, {}, { events }).flatMap(({ decision }) =>
    decision.kind === 'workout' && decision.plan.focus === 'crossfit' ? [decision.plan] : [],
  );
  const minutes = plans.map(({ estimatedSeconds }) => estimatedSeconds / 60);
  // The shortest session decides: each one has to fill more than 40 of the 60 minutes.
  expect(Math.min(...minutes)).toBeGreaterThan(40);
  const lifts = plans.flatMap(({ blocks }) => blocks).filter(({ role }) => !role);
  const deadlifts = lifts.filter(({ exerciseId }) => exerciseId === 'barbell_deadlift');
  // The expected list has as many nulls as there are deadlifts. The 60 kg were lifted after five
  // seconds of rest, so they must not become the basis for a load in the strength piece.
  expect(deadlifts.map(({ suggestedLoadKg }) => suggestedLoadKg)).toEqual(deadlifts.map(() => null));
});

it('asks for no pull-ups of who has shown that they do one, nor for tired muscles', () => {
  const today = { untilUtc: '2026-03-02T01:00:00.000Z', benchmarkId: 'helen' };
  // Gives the third movement of the chosen benchmark, the place where the pull-ups are written.
  // The log holds a single kind of exercise, so nothing but the reps can change what stands there.
  const pullsAfter = (reps: number) => {
    const events = logged(PERSON_ID, NOW, 3, [[3, { pullup: [null, reps] }]]);
    return wodsOf(daysOf({ today }, {}, { events }).slice(0, 1))[0]?.movements[2];
  };
  expect(pullsAfter(8)).toMatchObject({ exerciseId: 'pullup' });
  // After a single rep another movement takes the place and names the pull-up as what it stands in
  // for.
  expect(pullsAfter(1)).toMatchObject({ substitutedFrom: 'pullup' });

  // Every muscle is given the same soreness, so there is no fresh one to turn to. The swap to pure
  // endurance comes when more than half of the movements are tiring: of three, two are enough and
  // one is not.
  const soreness = Object.fromEntries(muscleIdSchema.options.map((muscle) => [muscle, 2]));
  const [sore] = daysOf({}, {}, { feedback: { soreness } });
  expect(sore && codesOf(sore)).toContain('CROSSFIT_ENGINE_SWAP');
});

it('writes for the level that is safe', () => {
  // The wish for rx stands in the profile, yet the birth year limits it to scaled, and the plan
  // must say so in its reasons.
  const [older] = daysOf({ level: 'rx' }, { birthYear: 1955 });
  expect(older && codesOf(older)).toContain('CROSSFIT_TIER_CAPPED');
  expect(wodsOf(older ? [older] : [])[0]?.tier).toBe('scaled');

  const tiersOf = (startedAtUtc: string) =>
    wodsOf(daysOf({ level: 'rx', startedAtUtc }, { experience: 'intermediate' })).map(({ tier }) => tier);
  // A start months ago leaves rx in all workouts of the plan; for one a few days before, no
  // workout may have it, though the wish is the same.
  expect(new Set(tiersOf('2025-09-01T07:00:00.000Z'))).toEqual(new Set(['rx']));
  expect(new Set(tiersOf('2026-02-27T07:00:00.000Z'))).not.toContain('rx');
});

it('puts nobody on their knees for push-ups who benches nearly their weight', () => {
  // Returns two answers: whether push-ups on the knees came up, and whether any of the three whole
  // kinds did. Left out, onKnees adds no exercise to the log at all, which is not the same as zero
  // reps.
  const pushUpsAfter = (benchKg: number, onKnees?: number) => {
    const knees: LoggedSession = onKnees === undefined ? {} : { knee_pushup: [null, onKnees] };
    const events = logged(PERSON_ID, NOW, 8, [
      [3, { barbell_bench: [benchKg, 8], barbell_squat: [60, 8], barbell_row: [40, 8], ...knees }],
    ]);
    // A single plan need not hold any push-up. Four variants give four draws of the workouts,
    // enough for one kind or the other to show up.
    const weeks = ['1', '2', '3', '4'].flatMap((variant) =>
      daysOf({}, { experience: 'intermediate' }, { events, bodyweightKg: 80, options: { variant } }),
    );
    const done = wodsOf(weeks).flatMap(({ movements }) => movements.map(({ exerciseId }) => exerciseId));
    const whole = ['pushup', 'hand_release_pushup', 'pike_pushup'];
    return [done.includes('knee_pushup'), whole.some((id) => done.includes(id))];
  };
  // The body weighs 80 kg. Benching all of it for eight reps leads to whole push-ups, benching
  // half of it to those on the knees.
  expect(pushUpsAfter(80)).toEqual([false, true]);
  expect(pushUpsAfter(40)).toEqual([true, false]);
  // Six on the knees tell nothing of whole ones, fifteen do.
  expect([6, 15].map((reps) => pushUpsAfter(40, reps)[1])).toEqual([false, true]);
});

it('gives a lift that was heavy some days of rest', () => {
  // The position in the plan serves as the day's number, so days without a workout still count and
  // neighbours in the numbers are neighbours in the calendar.
  const days = daysOf({}).flatMap(({ decision }, day) =>
    decision.kind === 'workout'
      ? decision.plan.blocks
          .filter(({ role }) => !role)
          .map(({ exerciseId }) => ({ day, pattern: exerciseById(exerciseId)?.pattern }))
      : [],
  );
  expect(days.length).toBeGreaterThan(4);
  // A shoulder that has pressed rests from presses at every angle.
  const partOf = (pattern = '') => (/_push$|^dip$/.test(pattern) ? 'press' : pattern);
  for (const { day, pattern } of days) {
    // A vertical_push on day 1 forbids a horizontal_push or a dip on day 2, as all three become
    // press. A squat_press matches neither part of the expression and is compared under its own
    // name.
    expect(days.filter((one) => one.day === day + 1 && partOf(one.pattern) === partOf(pattern))).toEqual([]);
  }
});

it('asks again for what was done for as many reps, within what is written', () => {
  // Logs one set of deadlifts and returns the load that the chosen benchmark then writes for them,
  // or undefined if they are not in it.
  const loadAfter = (kg: number, reps: number) => {
    const events = logged(PERSON_ID, NOW, 3, [[2, { barbell_deadlift: [kg, reps] }]]);
    const today = { untilUtc: '2026-03-02T01:00:00.000Z', benchmarkId: 'dt' };
    const [wod] = wodsOf(daysOf({ level: 'rx', today }, {}, { events }).slice(0, 1));
    return wod?.movements.find(({ exerciseId }) => exerciseId === 'barbell_deadlift')?.loadKg;
  };
  expect(loadAfter(50, 12)).toBe(50);
  // Rested, for few reps: that says less.
  expect(loadAfter(50, 5)).toBeLessThan(40);
  // Strength raises the load no further than what is written: 180 kg for twelve reps still gives
  // 70.
  expect(loadAfter(180, 12)).toBe(70);
});

it('never asks for a bar that is lighter than an empty one', () => {
  for (const level of ['foundations', 'scaled'] as const) {
    const loads = wodsOf(daysOf({ level, division: 'women' }, { experience: 'intermediate' }))
      .flatMap(({ movements }) => movements)
      .filter(({ exerciseId }) => exerciseById(exerciseId)?.loadSemantics === 'barTotal')
      .map(({ loadKg }) => loadKg ?? 20);
    // The minimum stays at 20 unless some load lies below it. Movements without a written load
    // were counted as 20 above, so they cannot fail this.
    expect(Math.min(20, ...loads)).toBe(20);
  }
});

it('leaves less to do by the clock in a lighter week', () => {
  const deloadWeek = { startsAtUtc: NOW, endsAtUtc: '2026-03-08T07:00:00.000Z', source: 'user' } as const;
  const today = { untilUtc: '2026-03-02T01:00:00.000Z', format: 'amrap' } as const;
  // Both plans come from the same choice and differ in the lighter week alone. The first workout
  // of each is taken, which is the one the choice applies to.
  const [[usual], [light]] = [{}, { deloadWeek }].map((profile) => wodsOf(daysOf({ today }, profile))) as [
    ReturnType<typeof wodsOf>,
    ReturnType<typeof wodsOf>,
  ];
  // Minutes can be compared only between workouts of the same format, so that is made sure of
  // first.
  expect([usual?.format, light?.format]).toEqual(['amrap', 'amrap']);
  expect(light?.minutes).toBeLessThan(usual?.minutes ?? 0);
});

describe('weeks of CrossFit', () => {
  // Six simulated weeks of three sessions for the same athlete; equipment, length and division are
  // what the tests vary.
  const lifeIn = (equipment: EquipmentProfile, durationMinutes: number, division: 'men' | 'women') => {
    const body = person({
      profile: {
        ...{ style: 'crossfit', experience: 'intermediate', durationMinutes, daysPerWeek: 3 },
        crossfit: { startedAtUtc: '2025-09-01T07:00:00.000Z', division },
      },
      equipment,
    });
    return trainedDays(body, { benchKg: 80, bodyKg: 80, weeklyGain: 0.005, rates: true }, 6);
  };

  it.each([
    ['a box', BOX, 60],
    ['a room with dumbbells', placeWith('dumbbells', 'pullup_bar'), 45],
  ])('have a heavy squat in %s, whatever the workouts of the day ask of the legs', (_place, ...place) => {
    // The two remaining columns of the row, equipment and minutes, are spread into the first two
    // parameters.
    const weeks = lifeIn(...place, 'men').flatMap(({ week, workout }) =>
      (workout?.plan.blocks ?? []).flatMap(({ exerciseId, role }) =>
        role === undefined && exerciseById(exerciseId)?.pattern === 'squat' ? [week] : [],
      ),
    );
    expect([...new Set(weeks)]).toEqual([0, 1, 2, 3, 4, 5]);
  });

  it.each([
    ['a band', BOX, 'band_assisted_pullup'],
    ['slow ways down', placeWith('kettlebell', 'pullup_bar'), 'negative_pullup'],
  ])('are led up to the bar by %s once a pull-up was too hard', (_way, place, wayId) => {
    const pulls = lifeIn(place, 60, 'men').flatMap(({ week, workout }) =>
      (workout?.plan.blocks ?? []).flatMap(({ exerciseId, role }) =>
        role === undefined && exerciseById(exerciseId)?.pattern === 'vertical_pull'
          ? [{ week, exerciseId }]
          : [],
      ),
    );
    // The whole pull-up comes first and is found too hard. From the third week on, week 2 in this
    // count, the easier way must appear, and nothing else may stand beside it but pull-ups and
    // chin-ups.
    expect(pulls[0]?.exerciseId).toBe('pullup');
    const later = pulls.filter(({ week }) => week > 1).map(({ exerciseId }) => exerciseId);
    expect(later).toContain(wayId);
    expect(later.filter((id) => ![wayId, 'pullup', 'chin_up'].includes(id))).toEqual([]);
  });

  it('teach a beginner the bar, and bring no workout for time again within a week', () => {
    const body = person({
      profile: { style: 'crossfit', durationMinutes: 60, crossfit: { startedAtUtc: NOW, division: 'men' } },
      equipment: BOX,
    });
    const days = trainedDays(body, { benchKg: 62, bodyKg: 78, weeklyGain: 0.01, rates: true }, 4);
    const withBar = days.flatMap(({ week, workout }) =>
      (workout?.plan.blocks ?? []).flatMap(({ exerciseId }) => {
        const exercise = exerciseById(exerciseId);
        return exercise?.loadSemantics === 'barTotal' ? [`${week} ${exercise.pattern}`] : [];
      }),
    );
    // Each entry joins the week and the pattern, so this asks for a loaded bar in both patterns in
    // the second week, not just at some time.
    expect(withBar).toEqual(expect.arrayContaining(['1 squat', '1 hinge']));
    const wods = days.flatMap(({ date, workout }) => {
      const moves = workout && wodOfPlan(workout.plan)?.movements;
      const patterns = moves?.map(({ exerciseId }) => exerciseById(exerciseId)?.pattern);
      return patterns ? [{ atMs: Date.parse(date), patterns }] : [];
    });
    // A workout counts as brought again when all its patterns were in one less than six days
    // before, even if that one had more: squat and jump after squat, jump and hinge. The planner
    // is stricter and minds it from a share of 0.6, which is two movements of three.
    const again = wods.filter(({ atMs, patterns }, place) =>
      wods
        .slice(0, place)
        .some(
          (before) =>
            atMs - before.atMs < 6 * MS_PER_DAY && patterns.every((each) => before.patterns.includes(each)),
        ),
    );
    expect(again).toEqual([]);
  });

  it('bring the same form of workout again after a week at the earliest', () => {
    // The form is the template's name, kept in the arguments of the reason CROSSFIT_WOD. One block
    // with that reason is enough, so just the first is taken for each day.
    const forms = lifeIn(BOX, 60, 'women').flatMap(({ date, workout }) => {
      const [wod] = (workout?.plan.blocks ?? [])
        .flatMap(({ reasons }) => reasons)
        .filter(({ code }) => code === 'CROSSFIT_WOD');
      return wod ? [{ atMs: Date.parse(date), form: wod.args?.template }] : [];
    });
    // Three sessions in each of six weeks make 18, so nearly all of them must have a workout of
    // the day.
    expect(forms.length).toBeGreaterThan(15);
    // The same template is allowed again from six full days on.
    const again = forms.filter(({ atMs, form }, place) =>
      forms.slice(0, place).some((one) => one.form === form && atMs - one.atMs < 6 * MS_PER_DAY),
    );
    expect(again).toEqual([]);
  });

  it('have nothing for two kettlebells where they may own one', () => {
    const done = lifeIn(placeWith('kettlebell', 'pullup_bar'), 60, 'men').flatMap(({ workout }) =>
      (workout?.plan.blocks ?? []).flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []),
    );
    const held = done.filter(({ loadSemantics }) => loadSemantics === 'perDumbbell');
    expect(held.length).toBeGreaterThan(10);
    // A load given for each dumbbell would mean a pair. It is fine where the exercise takes one
    // implement or works one side at a time.
    expect(held.filter(({ oneImplement, unilateral }) => !oneImplement && !unilateral)).toEqual([]);
  });

  it('practise a lift with more once it is easy, and never with much', () => {
    const kettlebells = placeWith('kettlebell', 'pullup_bar');
    // After 12 kg the next kettlebell weighs 24, twice as much. The loads must start below 12,
    // reach it and stop there, so the test catches both a lift that gets stuck and a leap to 24.
    const loads = lifeIn({ ...kettlebells, availableLoadsKg: { kettlebell: [8, 10, 12, 24] } }, 60, 'women')
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .flatMap(({ exerciseId, reasons, suggestedLoadKg }) =>
        exerciseId === 'dataset_0542' && reasons.some(({ code }) => code === 'CROSSFIT_TECHNIQUE')
          ? [suggestedLoadKg ?? 0]
          : [],
      );
    expect(loads[0]).toBeLessThan(12);
    expect(Math.max(...loads)).toBe(12);
  });
});

it('names a dumbbell for each movement of a workout for time, tried before or not', () => {
  const crossfit = { startedAtUtc: '2025-09-01T08:00:00.000Z', level: 'rx', division: 'men' } as const;
  const profile = { style: 'crossfit', experience: 'advanced', durationMinutes: 60, crossfit } as const;
  const weekdays = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5] };
  const body = person({ profile: { ...profile, ...weekdays }, equipment: BOX, events: PAST });
  const athlete = { benchKg: 95, bodyKg: 84, weeklyGain: 0.004, rates: true };
  const held = trainedDays(body, athlete, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ reasons }) => reasons.some(({ code }) => code === 'CROSSFIT_MOVE'))
    .filter(({ exerciseId }) => {
      // Carries are left out, so they may stay without a load; any other movement held in the
      // hands needs one.
      const exercise = exerciseById(exerciseId);
      return exercise?.loadSemantics === 'perDumbbell' && exercise.pattern !== 'carry';
    });
  expect(held.length).toBeGreaterThan(5);
  expect(held.filter(({ suggestedLoadKg }) => suggestedLoadKg === null)).toEqual([]);
});

it('teaches who has done CrossFit for a while to clean, from the empty bar on', () => {
  const crossfit = { startedAtUtc: '2025-11-02T08:00:00.000Z', division: 'men' } as const;
  const body = person({
    profile: { style: 'crossfit', experience: 'intermediate', durationMinutes: 60, crossfit },
    equipment: BOX,
    events: logged(PERSON_ID, NOW, 8, [[3, { barbell_squat: [100, 5] }]]),
  });
  const athlete = { benchKg: 90, bodyKg: 82, weeklyGain: 0.005, rates: true };
  const cleans = trainedDays(body, athlete, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ exerciseId }) => ['hang_power_clean', 'wger_683'].includes(exerciseId));
  expect(cleans.length).toBeGreaterThan(3);
  expect(cleans.filter(({ role }) => role !== 'skill')).toEqual([]);
  // The cleans are in the order they were done: the first with 20 kg, the last with more, and none
  // with 45 or above, though the athlete squats 100.
  expect(cleans[0]?.suggestedLoadKg).toBe(20);
  expect(cleans.at(-1)?.suggestedLoadKg).toBeGreaterThan(20);
  expect(Math.max(...cleans.map(({ suggestedLoadKg }) => suggestedLoadKg ?? 0))).toBeLessThan(45);
});

it('lifts what a box is for before the workout, and leads to the pull-up that somebody has no skill for yet', () => {
  const body = person({
    profile: {
      style: 'crossfit',
      experience: 'intermediate',
      durationMinutes: 60,
      daysPerWeek: 5,
      scheduledWeekdays: [0, 1, 2, 4, 5],
      crossfit: { startedAtUtc: NOW, skills: ['double_under'] },
    },
    equipment: BOX,
    bodyweightKg: 63,
  });
  const blocks = trainedDays(body, { benchKg: 60, bodyKg: 63, weeklyGain: 0.01, rates: true }, 4).flatMap(
    ({ workout }) => workout?.plan.blocks.filter(({ role }) => !role) ?? [],
  );
  const patterns = blocks.map(({ exerciseId }) => exerciseById(exerciseId)?.pattern);
  expect(patterns.length).toBeGreaterThan(30);
  expect(
    patterns.filter((pattern) => pattern === 'plantar_flexion' || pattern === 'shoulder_extension'),
  ).toEqual([]);
  // Both lists come from the same blocks without any filter between them, so a position in one is
  // valid in the other.
  const pulls = blocks.filter((_, place) => patterns[place] === 'vertical_pull');
  expect(pulls[0]?.exerciseId).toBe('band_assisted_pullup');
});

it('still uses the lighter dumbbells once the heavy ones hardly went up, in whatever order they are listed', () => {
  const movements = EXERCISES.filter(
    ({ id, loadSemantics }) => loadSemantics === 'perDumbbell' && crossfitMovement(id),
  );
  const usesDumbbells = (loadsKg: number[], triedKg: number) => {
    // Every dumbbell movement of the catalog gets the same log, two reps with the tried weight, so
    // there is no untried one to fall back on.
    const tried = Object.fromEntries(movements.map(({ id }) => [id, [triedKg, 2] as const]));
    const days = daysOf(
      {},
      { experience: 'intermediate', durationMinutes: 45 },
      {
        equipment: { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: loadsKg } },
        events: logged(PERSON_ID, NOW, 2, [[3, tried]]),
      },
    );
    return wodsOf(days).some((wod) =>
      wod.movements.some(({ exerciseId }) => movements.some(({ id }) => id === exerciseId)),
    );
  };
  expect([usesDumbbells([5, 10], 10), usesDumbbells([10, 5], 10)]).toEqual([true, true]);
  // When the lightest pair was already too hard, nothing lighter is left and no dumbbell movement
  // may appear. With 10 kg tried, the 5 kg pair remains.
  expect([usesDumbbells([5, 10], 5), usesDumbbells([10, 5], 5)]).toEqual([false, false]);
});

it('lifts no empty bar overhead by the clock with who presses small dumbbells', () => {
  const barsOverhead = (dumbbellKg: number) =>
    [0, 7, 14, 21].flatMap((daysAhead) => {
      // Planning starts from four different weeks, so that the result does not hang on what one
      // week happens to contain. The log moves along with the date and is equally fresh each time.
      const now = new Date(Date.parse(NOW) + daysAhead * MS_PER_DAY).toISOString();
      const body = person({
        profile: {
          ...{ style: 'crossfit', experience: 'intermediate', durationMinutes: 60 },
          scheduledWeekdays: [0, 1, 2, 4, 5],
          crossfit: { startedAtUtc: '2025-09-01T07:00:00.000Z', division: 'women' },
        },
        equipment: BOX,
        events: logged(PERSON_ID, now, 2, [[3, { db_bench: [dumbbellKg, 10] }]]),
      });
      return wodsOf(planDays(readPlanningRequest({ ...body, now })))
        .flatMap(({ movements }) => movements.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []))
        .filter(({ loadSemantics }) => loadSemantics === 'barTotal')
        .filter(({ pattern }) => pattern === 'vertical_push' || pattern === 'squat_press');
    });
  expect(barsOverhead(6)).toEqual([]);
  // Shows that such lifts do come up for somebody stronger, so the empty list above is due to the
  // small dumbbells.
  expect(barsOverhead(20).length).toBeGreaterThan(0);
});

it('practises a lift with more once it is easy, and with what was hard only after some time', () => {
  const body = person({
    profile: {
      ...{ style: 'crossfit', experience: 'advanced', durationMinutes: 60 },
      scheduledWeekdays: [0, 1, 2, 4, 5],
      crossfit: { startedAtUtc: '2025-09-01T07:00:00.000Z', division: 'men', level: 'rx' },
    },
    equipment: BOX,
    events: PAST,
  });
  const athlete = { benchKg: 100, bodyKg: 82, weeklyGain: 0.004, rates: true };
  const practised = trainedDays(body, athlete, 6)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .filter(({ reasons }) => reasons.some(({ code }) => code === 'CROSSFIT_TECHNIQUE'));
  // Collects the loads of each practised exercise in order of time, without those that have none.
  // Exercises with fewer than three loads are dropped, as they show no trend.
  const loads = [...new Set(practised.map(({ exerciseId }) => exerciseId))]
    .map((id) => practised.flatMap((block) => (block.exerciseId === id ? (block.suggestedLoadKg ?? []) : [])))
    .filter(({ length }) => length > 2);
  expect(loads.length).toBeGreaterThan(3);
  // Compares the last load with the first: 20, 20, 25 passes, while 20, 25, 20 counts as no
  // progress.
  expect(loads.filter(([first = 0, ...later]) => (later.at(-1) ?? 0) <= first)).toEqual([]);
});

describe('somebody with four pull-ups and a strong back', () => {
  const events = logged(PERSON_ID, NOW, 8, [
    [6, { barbell_squat: [95, 5], pullup: [null, 4] }],
    [4, { barbell_deadlift: [100, 5] }],
    [2, { barbell_ohp: [47.5, 5], front_squat: [75, 5] }],
  ]);
  // The weeks are simulated once, while the tests are being collected, and both tests read the
  // result. Days without a workout stay in the list as undefined, which keeps neighbours in it
  // neighbours in the calendar.
  const days = trainedDays(
    person({
      events,
      equipment: BOX,
      bodyweightKg: 81,
      profile: {
        ...{ style: 'crossfit', experience: 'intermediate', durationMinutes: 60, daysPerWeek: 5 },
        scheduledWeekdays: [0, 1, 2, 4, 5],
        crossfit: { startedAtUtc: '2025-11-02T08:00:00.000Z', division: 'men' },
      },
    }),
    { benchKg: 88, bodyKg: 81, weeklyGain: 0.006, rates: true },
    6,
  ).map(({ workout }) => workout?.plan);

  it('meets no forty of them in a workout for time', () => {
    const schemes = days.flatMap((plan) => {
      const wod = plan && wodOfPlan(plan);
      return wod?.format === 'rep_scheme' ? [wod.movements.map(({ exerciseId }) => exerciseId)] : [];
    });
    expect(schemes.length).toBeGreaterThan(2);
    expect(schemes.filter((ids) => ids.includes('pullup'))).toEqual([]);
  });

  it('extends no back on the day after it has hinged', () => {
    const patterns = days.map((plan) =>
      (plan?.blocks ?? []).flatMap(({ exerciseId, role }) =>
        role ? [] : (exerciseById(exerciseId)?.pattern ?? []),
      ),
    );
    // The first day looks at position -1, finds nothing and so follows no hinge. This has to
    // filter the full list first, because a filter before it would shift the positions.
    const isAfterHinge = (_: unknown, day: number) => patterns[day - 1]?.includes('hinge');
    expect(patterns.flat()).toContain('hinge');
    expect(patterns.filter(isAfterHinge).filter((each) => each.includes('trunk_extension'))).toEqual([]);
  });
});

it('has nobody jump high again and again in their first weeks, nor lift their knees to the elbows', () => {
  const profile = {
    style: 'crossfit',
    experience: 'intermediate',
    daysPerWeek: 5,
    scheduledWeekdays: [0, 1, 2, 4, 5],
    crossfit: { startedAtUtc: NOW, division: 'women', focus: 'balanced' },
  } as const;
  // The same beginner is planned under three ids, and lifts, technique and workouts of the day are
  // all searched. The weekdays are copied because the constant profile is read-only.
  const hardIn = (id: string) =>
    trainedDays(
      person({
        profile: { ...profile, scheduledWeekdays: [...profile.scheduledWeekdays], id },
        equipment: BOX,
      }),
      { benchKg: 37, bodyKg: 62, weeklyGain: 0.007, rates: false },
      3,
    )
      .flatMap(({ workout }) => workout?.plan.blocks ?? [])
      .filter(({ exerciseId }) => HARD_AT_FIRST.includes(exerciseId));
  expect([PERSON_ID, uuid(9, 1), uuid(9, 2)].flatMap(hardIn)).toEqual([]);
});
const HARD_AT_FIRST: readonly string[] = [
  'knees_to_elbows',
  'double_under',
  'tuck_jump',
  'broad_jump',
  'jumping_lunge',
  'wger_1373',
  'box_jump_over',
];
