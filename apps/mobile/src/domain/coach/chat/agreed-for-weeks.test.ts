import { MS_PER_DAY, sum } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { checkedDays, planDays, readPlanningRequest } from '@velmo/planner';
import { logged } from '@velmo/planner/testing/history';
import type { PlanBundle, PlanDecision, SessionPlan } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { preferencesEntity, profileEntity } from '../../cloud/entities';
import { checkEntity } from '../../cloud/sync/check-entity';
import { mergeEntities } from '../../cloud/sync/merge-entities';
import { withPlace } from '../../guide/onboarding/place';
import { EMPTY_PLAN_CACHE, REGULAR_PLAN, setPlanBundleCache } from '../../training/plans/plan-cache';
import { decisionOfDay } from '../../training/plans/plan-of-day';
import { planBundleRequest } from '../../training/plans/plan-request';
import { planSettingsKey } from '../../training/plans/plan-settings';
import { plannerInputForState } from '../../training/plans/planner-input';
import { withChangesEnded } from '../actions/kept-changes';
import { runningChanges } from '../actions/running-changes';
import { coachNoticesDue } from '../notices/from-coach/notices-due';
import { answerOnPhone } from './answer';
import { confirmReview } from './confirm';

const NOW = '2026-06-10T08:00:00.000Z';
const OWNER = sampleId(7, 1);
const daysLater = (days: number): string => new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString();

const FRESH = withPlace(initialState(), 'gym');
const START: AppState = {
  ...FRESH,
  id: OWNER,
  cloudOwnerId: OWNER,
  timezone: 'Africa/Cairo',
  onboardingDone: true,
  notifications: true,
  sets: logged(OWNER, NOW, 8, [
    [6, { barbell_bench: [100, 8], barbell_row: [85, 12], lat_pulldown: [75, 12] }],
    [5, { barbell_squat: [130, 8], barbell_rdl: [120, 10], leg_press: [200, 12] }],
  ]),
  profile: {
    ...FRESH.profile,
    id: OWNER,
    timezone: 'Africa/Cairo',
    experience: 'intermediate',
    birthYear: 1995,
    daysPerWeek: 4,
    scheduledWeekdays: [1, 3, 4, 6],
    durationMinutes: 55,
  },
};

/** A week as the server plans it from what the phone tells. */
function planned(state: AppState, now: string): PlanBundle {
  const input = plannerInputForState(state, now, false, REGULAR_PLAN);
  const request = planBundleRequest(input, { state, ownerId: OWNER, variant: '', previousPlans: [] });
  return {
    schemaVersion: 1,
    bundleId: now,
    userId: OWNER,
    scope: 'week',
    issuedAt: now,
    expiresAt: new Date(Date.parse(now) + 28 * MS_PER_DAY).toISOString(),
    days: checkedDays(planDays(readPlanningRequest(request))),
    signature: { alg: 'Ed25519', value: '' },
  };
}
const online = (state: AppState, now: string): readonly PlanDecision[] =>
  planned(state, now).days.map(({ decision }) => decision);

/** The coming week on a phone that has had no network since before the change. */
function offline(state: AppState): readonly PlanDecision[] {
  const stored = { bundle: BEFORE, variant: '', settings: planSettingsKey(START) };
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [stored] });
  return BEFORE.days.map((_, day) => decisionOfDay(state, daysLater(day), { askedAt: NOW }));
}
const BEFORE = planned(START, NOW);

const workoutsOf = (week: readonly PlanDecision[]): readonly SessionPlan[] =>
  week.flatMap((decision) => (decision.kind === 'workout' ? [decision.plan] : []));
const doneIn = (week: readonly PlanDecision[]) =>
  week.map((decision) =>
    decision.kind === 'workout'
      ? decision.plan.blocks.map(({ exerciseId, sets, repRange, suggestedLoadKg, targetRir }) =>
          [exerciseId, sets, repRange, suggestedLoadKg, targetRir].join(),
        )
      : decision.kind,
  );

/** Another phone of the same account, once both have synced. */
function secondPhone(first: AppState): AppState {
  const entities = [profileEntity(first), preferencesEntity(first)].flatMap(
    (entity) => checkEntity({ ...entity, revision: 2, deleted: false, updatedAt: NOW }) ?? [],
  );
  expect(entities).toHaveLength(2);
  return mergeEntities(START, entities, true);
}

function agree(state: AppState, message: string, now: string): AppState {
  const review = answerOnPhone(state, { message, now, forCloud: false })?.review;
  if (!review) throw new Error(`No answer to ${message}`);
  return confirmReview(state, review, { now, newId: () => 'id' }).state;
}

type Week = readonly SessionPlan[];
const hasNo =
  (isMeant: (exerciseId: string) => boolean) =>
  (week: Week): boolean =>
    week.every(({ blocks }) => !blocks.some(({ exerciseId }) => isMeant(exerciseId)));
const patternOf = (exerciseId: string): string => exerciseById(exerciseId)?.pattern ?? '';

/** Sets for the chest. */
const pressesIn = (week: Week): number =>
  sum(
    week.flatMap(({ blocks }) =>
      blocks.map(({ exerciseId, sets }) => (patternOf(exerciseId) === 'horizontal_push' ? sets : 0)),
    ),
  );

const USUAL_PRESSES = pressesIn(workoutsOf(BEFORE.days.map(({ decision }) => decision)));

it.each<[says: string, days: number, back: string, isKept: (week: Week) => boolean]>([
  ['no squats for 3 weeks', 21, 'squats again', hasNo((id) => /squat/.test(id))],
  ['nothing overhead for 2 weeks', 14, 'undo', hasNo((id) => patternOf(id) === 'vertical_push')],
  ['no leg press for 2 weeks', 14, 'رجّع الليج برس', hasNo((id) => id === 'leg_press')],
  [
    '40 minutes for the next two weeks',
    14,
    'undo',
    (week) => week.every((plan) => plan.durationMinutes <= 40),
  ],
  ['3 days a week for 3 weeks', 21, 'undo', ({ length }) => length === 3],
  ['focus on chest for 2 weeks', 14, 'undo', (week) => pressesIn(week) > USUAL_PRESSES],
  [
    'lighter week',
    7,
    'cancel the lighter week',
    (week) => week.every(({ blocks }) => blocks.every(({ sets, targetRir }) => sets <= 2 && targetRir >= 4)),
  ],
])(
  'keeps "%s" with and without a network, and on another phone, and not a day longer',
  (says, days, back, isKept) => {
    expect(isKept(workoutsOf(offline(START)))).toBe(false);
    const agreed = agree(START, says, NOW);
    for (const state of [agreed, secondPhone(agreed)]) {
      expect(isKept(workoutsOf(offline(state)))).toBe(true);
      expect(isKept(workoutsOf(online(state, NOW)))).toBe(true);
    }
    const end = daysLater(days);
    expect(runningChanges(agreed, NOW)).toMatchObject([{ endsAtUtc: end }]);
    const told = coachNoticesDue(agreed, daysLater(days - 3)).filter(({ atUtc }) => atUtc === end);
    expect(told).toHaveLength(1);

    const after = withChangesEnded(agreed, end);
    expect(runningChanges(after, end)).toEqual([]);
    // The second phone hears of it with the next sync.
    const usual = doneIn(online(START, end));
    for (const state of [after, secondPhone(after)]) expect(doneIn(online(state, end))).toEqual(usual);

    const third = daysLater(3);
    const takenBack = agree(agreed, back, third);
    expect(doneIn(online(takenBack, third))).toEqual(doneIn(online(START, third)));
    expect(coachNoticesDue(takenBack, third)).toEqual([]);
  },
);

it.each<[says: string, hurts: readonly string[]]>([
  ['ركبتي بتوجعني لما بنزل سكوات', ['squat', 'lunge', 'jump', 'knee_extension']],
  ['my shoulder hurts on the bench', ['horizontal_push', 'vertical_push', 'dip']],
  ['my back hurts when I deadlift', ['hinge', 'trunk_extension']],
])('after "%s" keeps out whatever moves and loads the joint that way, for two weeks', (says, hurts) => {
  const isSpared = hasNo((id) => hurts.includes(patternOf(id)));
  const agreed = agree(START, says, NOW);
  expect(isSpared(workoutsOf(offline(agreed)))).toBe(true);
  for (const day of [0, 7]) expect(isSpared(workoutsOf(online(agreed, daysLater(day))))).toBe(true);
  expect(isSpared(workoutsOf(online(agreed, daysLater(14))))).toBe(false);
});
