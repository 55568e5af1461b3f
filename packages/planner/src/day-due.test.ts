/*
 * Plans the same person at several moments around a missed workout and checks that the exercises
 * stay the ones first shown. Within a case the logged sets are fixed and the clock moves, so a
 * changed list comes from the time or from the one make-up day. planDays gives an entry for each
 * day from the moment's own day on: entry 2 seen on Sunday and entry 0 seen on Tuesday are the
 * same date.
 */
import { MS_PER_DAY, MS_PER_HOUR, type PlanBundleRequest } from '@velmo/contracts';
import { newCareMode, type PlanBundleDay } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type LoggedSession, logged } from './people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

/**
 * Weekday 0 is Sunday here, so these are Sunday, Tuesday and Thursday.
 */
const THREE_DAYS = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] };
const WHOLE_BODY: LoggedSession = {
  leg_press: [120, 10],
  chest_press: [50, 10],
  cable_row: [50, 10],
  db_rdl: [20, 10],
};
const KNEE = newCareMode({
  areas: ['knee'],
  plan: 'careFirst',
  sessionsPerWeek: 3,
  sessionMinutes: 20,
  now: '2026-02-20T08:00:00.000Z',
});

/**
 * A block without a role counts as main. A day that holds no workout gives an empty list, which is
 * why the tests first ask for more than one shown exercise: two empty lists would be equal.
 */
const exercisesOf = (day: PlanBundleDay | undefined): readonly string[] =>
  day?.decision.kind === 'workout'
    ? day.decision.plan.blocks
        .filter(({ role = 'main' }) => role === 'main')
        .map(({ exerciseId }) => exerciseId)
    : [];

/** On a Sunday evening after the workout, with that of Tuesday in sight. */
it.each<[string, Partial<PlanBundleRequest['profile']>, LoggedSession, PlanBundleRequest['equipment']?]>([
  ['in a gym', { experience: 'intermediate' }, WHOLE_BODY],
  ['in parts', { experience: 'advanced', split: 'upper_lower' }, WHOLE_BODY],
  ['with bands', {}, { band_row: [null, 12] }, placeWith('bands', 'chair')],
  ['of calisthenics', { goal: 'calisthenics' }, { pushup: [null, 9] }],
  ['of care', { careMode: KNEE }, { quad_set: [null, 10] }],
])('a workout %s that is missed comes back as it was shown', (_kind, details, done, equipment) => {
  const events = logged(PERSON_ID, NOW, 2, [
    [0, done],
    [3, done],
    [5, done],
  ]);
  const daysAfter = (days: number, hours: number, profile = {}) =>
    planDays(
      readPlanningRequest(
        person({
          events,
          ...(equipment && { equipment }),
          now: new Date(Date.parse(NOW) + days * MS_PER_DAY + hours * MS_PER_HOUR).toISOString(),
          profile: { ...THREE_DAYS, ...details, ...profile },
        }),
      ),
    );
  const shown = exercisesOf(daysAfter(0, 12)[2]);
  expect(shown.length).toBeGreaterThan(1);
  expect(exercisesOf(daysAfter(2, 0)[0])).toEqual(shown);
  // Wednesday is not among the three weekdays, so it is added as a make-up day. For lifting,
  // workoutDue plans as of the missed Tuesday's morning and puts Wednesday's date into the plan's
  // id in place of Tuesday's.
  const [made] = daysAfter(3, 1, { makeUpDays: ['2026-03-04'] });
  expect(made).toMatchObject({
    date: '2026-03-04',
    decision: { plan: { id: expect.stringContaining('2026-03-04') } },
  });
  expect(exercisesOf(made)).toEqual(shown);
  expect(exercisesOf(daysAfter(3, 1)[1])).toEqual(shown);
});

it('the first workout of who brings a log along stays the one that was shown, however late it is done', () => {
  const lower: LoggedSession = { barbell_squat: [100, 6], lying_leg_curl: [45, 10], cable_row: [65, 10] };
  // The source matters: dayMissed starts its search one day after an imported set, but two days
  // after another set that was done on a day not meant for lifting.
  const events = logged(PERSON_ID, NOW, 8, [
    [1, WHOLE_BODY],
    [3, lower],
    [5, WHOLE_BODY],
  ]).map((set) => ({ ...set, source: 'imported' }));
  const daysAfter = (days: number) => {
    const now = new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString();
    return planDays(readPlanningRequest(person({ events, now, profile: { ...THREE_DAYS } })));
  };
  const shown = exercisesOf(daysAfter(0)[0]);
  expect(shown.length).toBeGreaterThan(1);
  expect(exercisesOf(daysAfter(1)[1])).toEqual(shown);
  expect(exercisesOf(daysAfter(2)[0])).toEqual(shown);
  expect(exercisesOf(daysAfter(3)[1])).toEqual(shown);
});
