import { type EquipmentProfile, MS_PER_DAY } from '@velmo/contracts';
import { createDefaultEquipment, RECOMMENDED_CORE } from '@velmo/exercise-catalog';
import { planDays } from '@velmo/planner';
import { placeWith } from '@velmo/planner/testing/people';
import {
  isExtraBlock,
  isLightPlan,
  type PlanBundle,
  type PlanBundleDay,
  type SessionPlan,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { activeWorkout } from '../basics/log/active-workout';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../training/plans/plan-cache';
import { swapOptions } from '../training/plans/swap-options';
import { withExerciseGroup } from '../training/session-plan/exercise-groups';
import { withAddedExercise, withoutExercise } from './live/change-exercise';
import { withPainfulExercise, withReplacedExercise } from './live/replace-exercise';
import { type EditMoment, withPlan } from './live/workout-edit';
import { groupableExercises, newGroup } from './new-group';

/** What happens to somebody beside their sets: in some weeks nothing, in others this. */
export type Turns = {
  /** Days without any training, be it a journey or a cold. */
  readonly away?: { readonly from: number; readonly days: number };
  /** Shares of the workouts in which a machine is taken, an exercise hurts, one is added or two are done in turns. */
  readonly busy: number;
  readonly hurts: number;
  readonly adds: number;
  readonly pairs: number;
  /** Of those that are done in another place. */
  readonly elsewhere: number;
};

export const NO_TURNS: Turns = { busy: 0, hurts: 0, adds: 0, pairs: 0, elsewhere: 0 };

const FIRST_DAY_AWAY = 15;
const LONGEST_WAIT = 10;
const MOST_WEEKS_AWAY = 5;

export function randomTurns(random: () => number): Turns {
  const days = Math.round(7 * (1 + random() * (MOST_WEEKS_AWAY - 1)));
  const from = FIRST_DAY_AWAY + Math.floor(LONGEST_WAIT * random());
  const share = (most: number) => (random() < 0.5 ? most : 0);
  return {
    ...(random() < 0.5 && { away: { from, days } }),
    ...{ busy: share(0.15), hurts: share(0.04), adds: share(0.1), pairs: share(0.2), elsewhere: share(0.06) },
  };
}

export const isAway = ({ away }: Turns, day: number): boolean =>
  away !== undefined && day >= away.from && day < away.from + away.days;

const HOME: EquipmentProfile = { ...placeWith('dumbbells', 'bench', 'bands'), id: 'elsewhere' };

/** For a day they are where the others are: at home with some dumbbells, or in a gym. */
export function elsewhere(state: AppState): AppState {
  const isInGym = state.equipment.id === createDefaultEquipment().id;
  const equipment = isInGym ? HOME : { ...createDefaultEquipment(), id: 'elsewhere' };
  return { ...state, equipment, profile: { ...state.profile, equipmentProfileId: equipment.id } };
}

/** How an exercise came into a workout that hadn't been planned with it. */
export type Origin = 'swapped' | 'added';

/** The running workout as the user changes it before the first set. */
export function withTurns(
  state: AppState,
  day: PlanBundleDay,
  turns: Turns,
  random: () => number,
  moment: EditMoment,
): { readonly state: AppState; readonly origins: ReadonlyMap<string, Origin> } {
  const origins = new Map<string, Origin>();
  const planOf = (of: AppState) => activeWorkout(of)?.plan as SessionPlan;
  const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(random() * list.length)];
  const isDue = (share: number) => random() < share;
  let changed = state;
  if (isDue(turns.busy)) {
    keepInPhone(state, day, moment.now);
    const lifts = planOf(changed).blocks.filter((block) => !isExtraBlock(block) && !block.setPlan);
    const from = oneOf(lifts)?.exerciseId ?? '';
    const blockIndex = planOf(changed).blocks.findIndex(({ exerciseId }) => exerciseId === from);
    const [to] = swapOptions(changed, { plan: planOf(changed), blockIndex, reason: 'busy', now: moment.now });
    const swapped = to && withReplacedExercise(changed, { from, to, reason: 'busy' }, moment);
    if (swapped) {
      changed = swapped;
      origins.set(to, 'swapped');
    }
    setPlanBundleCache(EMPTY_PLAN_CACHE);
  }
  if (isDue(turns.adds)) {
    const known = new Set(changed.sets.map(({ exerciseId }) => exerciseId));
    const planned = new Set(planOf(changed).blocks.map(({ exerciseId }) => exerciseId));
    const more = RECOMMENDED_CORE.filter((each) => takesExternalLoad(each) && known.has(each.id));
    const added = oneOf(more.filter(({ id }) => !planned.has(id)));
    if (added) {
      changed = withAddedExercise(changed, added.id, moment);
      origins.set(added.id, 'added');
    }
  }
  const session = activeWorkout(changed);
  if (session && isDue(turns.pairs)) {
    const pair = groupableExercises(session, changed.sets).slice(-2);
    const group = newGroup('pair', 'superset', pair, '15', '90');
    if (group) changed = withPlan(changed, (plan) => withExerciseGroup(plan, group));
  }
  return { state: changed, origins };
}

/** An exercise hurts and is given up: nothing takes its place. */
export function withPain(state: AppState, exerciseId: string, now: string): AppState {
  const marked = withPainfulExercise(state, exerciseId, now);
  return withoutExercise(marked, exerciseId, now)?.state ?? marked;
}

/** What Home says after a workout of the next one. */
export const announcedAfter = (request: Parameters<typeof planDays>[0]): SessionPlan | undefined =>
  planDays(request)
    .slice(1)
    .flatMap(({ decision }) =>
      decision.kind === 'workout' && !isLightPlan(decision.plan) ? decision.plan : [],
    )[0];

function keepInPhone({ cloudOwnerId }: AppState, day: PlanBundleDay, now: string): void {
  const bundle: PlanBundle = {
    ...{ schemaVersion: 1, bundleId: 'lived', userId: cloudOwnerId ?? '', scope: 'week', issuedAt: now },
    expiresAt: new Date(Date.parse(now) + MS_PER_DAY).toISOString(),
    days: [day],
    signature: { alg: 'ed25519', value: '' },
  };
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
}
