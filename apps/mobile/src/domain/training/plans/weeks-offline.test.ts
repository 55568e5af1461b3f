import {
  MS_PER_DAY,
  MS_PER_HOUR,
  type PlanBundleRequest,
  type ProgramAdjustment,
  sum,
} from '@velmo/contracts';
import { CALISTHENICS_LADDERS, CALISTHENICS_PARK_TEMPLATE } from '@velmo/exercise-catalog';
import { planDays, readPlanningRequest } from '@velmo/planner';
import { type Athlete, trainedDays } from '@velmo/planner/testing/athlete';
import { logged, uuid } from '@velmo/planner/testing/history';
import { person, placeWith } from '@velmo/planner/testing/people';
import {
  type PlanBlock,
  type PlanBundleDay,
  type PlanDecision,
  startDeloadWeek,
} from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withAnswer } from '../../person/health/check-in';
import { withAdjustment } from '../program/adjustment-changes';
import { EMPTY_PLAN_CACHE, REGULAR_PLAN, setPlanBundleCache } from './plan-cache';
import { decisionOfDay } from './plan-of-day';
import { planBundleRequest } from './plan-request';
import { planSettingsKey } from './plan-settings';
import { plannerInputForState } from './planner-input';
import { swapOptions } from './swap-options';
import { swapBlock } from './swaps';

const WEEKS = 4;

/** What the server would plan now. */
function plannedDays(state: AppState, now: string, todayOnly: boolean): readonly PlanBundleDay[] {
  const input = plannerInputForState(state, now, false, REGULAR_PLAN);
  const request = planBundleRequest(input, { state, ownerId: state.id, variant: '', previousPlans: [] });
  return planDays(readPlanningRequest({ ...request, options: { ...request.options, todayOnly } }));
}

/** The week that a phone keeps when its network goes. */
function keepWeek(state: AppState, now: string): void {
  const bundle = {
    schemaVersion: 1 as const,
    bundleId: 'week',
    userId: state.id,
    scope: 'week' as const,
    issuedAt: now,
    expiresAt: new Date(Date.parse(now) + 100 * MS_PER_DAY).toISOString(),
    days: plannedDays(state, now, false),
    signature: { alg: 'Ed25519', value: '' },
  };
  const stored = { bundle, variant: '', settings: planSettingsKey(state) };
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [stored] });
}

/** Without any weight, they are what the first two are in a harder form. */
const SQUATS = ['barbell_squat', 'goblet_squat', 'wall_sit'];
const isSquat = (id: string): boolean => [...SQUATS, 'bodyweight_squat'].includes(id);

/** A week of bad nights in the third week, and wishes for the fourth. */
function lived(state: AppState, day: number, now: string): AppState {
  const wish = (kind: ProgramAdjustment['kind'], more: Partial<ProgramAdjustment>): ProgramAdjustment => ({
    ...{ id: kind, kind, muscles: [], exerciseIds: [], regions: [], source: 'user', startsAtUtc: now },
    endsAtUtc: new Date(Date.parse(now) + 14 * MS_PER_DAY).toISOString(),
    ...more,
  });
  if (day === 10 || day === 11) return withAnswer(state, { energy: 'low' }, now);
  if (day >= 14 && day < 18) return withAnswer(state, { sleep: 'poor' }, now);
  if (day !== 21) return state;
  const lessChest = withAdjustment(state.profile, wish('reduceMuscle', { muscles: ['chest'] }), now);
  const noSquats = wish('avoidExercise', { exerciseIds: SQUATS });
  return { ...state, profile: withAdjustment(lessChest, noSquats, now) };
}

const lifter = (
  equipment?: PlanBundleRequest['equipment'],
  goal: 'hypertrophy' | 'calisthenics' = 'hypertrophy',
) =>
  person({
    bodyweightKg: 80,
    ...(equipment && { equipment }),
    profile: { goal, experience: 'intermediate', daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] },
  });
const ATHLETE: Athlete = { benchKg: 90, bodyKg: 80, weeklyGain: 0.007, rates: true };
const LADDERS = { steps: Object.fromEntries(CALISTHENICS_LADDERS.map(({ id }) => [id, 2])), perWeek: 0.3 };

const liftsOf = (decision: PlanDecision | undefined): readonly PlanBlock[] =>
  decision?.kind === 'workout' ? decision.plan.blocks.filter(({ role }) => role === undefined) : [];
const setsOf = (blocks: readonly PlanBlock[]): number => sum(blocks.map(({ sets }) => sets));
/** What the planner's rules say of an exercise. On a usual day its sets depend on the others, which may be new ones. */
const askedOf =
  (isLight: boolean) =>
  ({ exerciseId, sets, repRange, targetRir, suggestedLoadKg, restSeconds }: PlanBlock): string =>
    [exerciseId, ...repRange, targetRir, suggestedLoadKg, restSeconds, isLight && sets].join(' ');
const LIGHT_DAYS = ['PERIODIZATION_DELOAD_WEEK', 'POOR_SLEEP_STREAK_REDUCED_DOSE'];
const isLightDay = (decision: PlanDecision): boolean =>
  decision.kind === 'workout' && decision.reasons.some(({ code }) => LIGHT_DAYS.includes(code));

it.each<[string, PlanBundleRequest, Athlete]>([
  ['in a gym', lifter(), ATHLETE],
  [
    'at home, in pounds',
    lifter(placeWith('dumbbells', 'bench')),
    { ...ATHLETE, benchKg: 45, unit: 'lb', rates: false, ticks: true },
  ],
  [
    'on bars',
    lifter(placeWith(...CALISTHENICS_PARK_TEMPLATE), 'calisthenics'),
    { ...ATHLETE, ladders: LADDERS },
  ],
])('asks of who trains %s without a network what the server would ask', (_where, body, athlete) => {
  const { id } = body.profile;
  let state: AppState = {
    ...initialState(),
    ...{ id, cloudOwnerId: id, timezone: 'Africa/Cairo', unit: athlete.unit ?? 'kg' },
    equipment: body.equipment,
    profile: startDeloadWeek(body.profile, body.now),
  };
  keepWeek(state, body.now);
  let day = 0;
  const sets: (readonly [own: number, servers: number])[] = [];
  trainedDays({ ...body, unit: state.unit }, athlete, WEEKS, ({ now, events }) => {
    state = lived({ ...state, sets: [...events] }, day, now);
    const here = decisionOfDay(state, now);
    const [there] = plannedDays(state, now, true);
    const [own, servers] = [liftsOf(here), liftsOf(there?.decision)];
    const where = `day ${day}`;
    const asked = askedOf(isLightDay(here));
    expect(here.kind, where).toBe(there?.decision.kind);
    const ids = own.map(({ exerciseId }) => exerciseId);
    expect(new Set(ids).size, where).toBe(ids.length);
    const isShared = ({ exerciseId }: PlanBlock) => servers.some((each) => each.exerciseId === exerciseId);
    const isOwn = ({ exerciseId }: PlanBlock) => ids.includes(exerciseId);
    expect(own.filter(isShared).map(asked).sort(), where).toEqual(servers.filter(isOwn).map(asked).sort());
    expect(isLightDay(here), where).toBe(there && isLightDay(there.decision));
    sets.push([setsOf(own), setsOf(servers)]);
    if (day >= 21) expect(ids.filter(isSquat), where).toEqual([]);
    if (here.kind === 'workout') {
      const startedMs = Date.parse(now) + 9 * MS_PER_HOUR;
      const done = {
        ...sampleSession(1),
        ...{ id: uuid(4, day), plan: here.plan, startedAt: new Date(startedMs).toISOString() },
        finishedAt: new Date(startedMs + 3 * MS_PER_HOUR).toISOString(),
      };
      state = { ...state, sessions: [...state.sessions, done] };
    }
    day += 1;
    return here.kind === 'workout' ? { ...here, alternatives: [] } : null;
  });
  const [own, servers] = [sum(sets.map(([each]) => each)), sum(sets.map(([, each]) => each))];
  expect(Math.abs(own / servers - 1)).toBeLessThan(0.1);
});

it('puts the exercise in place that was chosen, whichever step a ladder would go on from', () => {
  const { profile, equipment, now } = lifter(placeWith(...CALISTHENICS_PARK_TEMPLATE), 'calisthenics');
  const { id } = profile;
  const told = { ...initialState(), id, cloudOwnerId: id, timezone: 'Africa/Cairo', equipment, profile };
  keepWeek(told, now);
  // They have changed something since the plan came, so that it is brought up to date.
  const state = { ...told, profile: { ...profile, preferenceVersion: profile.preferenceVersion + 1 } };
  const decision = decisionOfDay(state, now);
  if (decision.kind !== 'workout') throw new Error('No workout');
  const { plan } = decision;
  const swaps = plan.blocks.flatMap((_, blockIndex) =>
    swapOptions(state, { plan, blockIndex, now }).map((replacementId) => [
      replacementId,
      swapBlock(state, { plan, blockIndex, replacementId, now })?.block.exerciseId,
    ]),
  );
  expect(swaps.length).toBeGreaterThan(5);
  for (const [chosen, placed] of swaps) expect(placed).toBe(chosen);
});

it('asks for as many reps of an easier form as went of the harder one', () => {
  const { profile, equipment, now } = person({
    equipment: placeWith(),
    profile: { goal: 'general', experience: 'beginner', daysPerWeek: 3 },
  });
  const { id } = profile;
  const sets = logged(id, now, 1, [[2, { incline_pushup: [null, 9] }]]);
  const state = { ...initialState(), id, cloudOwnerId: id, timezone: 'UTC', equipment, profile, sets };
  keepWeek(state, now);
  const decision = decisionOfDay(state, now);
  if (decision.kind !== 'workout') throw new Error('No workout');
  const { plan } = decision;
  const blockIndex = plan.blocks.findIndex(({ exerciseId }) => exerciseId === 'incline_pushup');
  const swapped = swapBlock(state, { plan, blockIndex, replacementId: 'wall_pushup', now });
  expect(swapped?.block.repRange[0]).toBe(9);
});
