import { type EquipmentProfile, remembered, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isGym, workoutAgain } from '@velmo/planner';
import {
  hasListedLoads,
  isEquipmentEligible,
  loadedEquipmentId,
  loadInUnitKg,
  loadToKg,
  type PlanBlock,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone, isWarmup } from '../../basics/log/workout-sets';
import { plannedAnew } from '../../basics/planned-anew';
import { prefillLoad } from '../../basics/units/load-units';
import { isSameWeight } from '../../person/places/own-weights';
import { requestNow } from '../../training/plans/request-now';
import { isPlanned, withoutPlannedSets, withPlan } from '../live/workout-edit';
import { WorkoutPast } from '../live/workout-past';
import { setsAfter } from '../log-set';
import { withRepsAsked } from '../reps-of-last-time';

const isAmong = (kgs: readonly number[], kg: number | null): boolean =>
  kgs.some((each) => isSameWeight(each, kg ?? 0));

/** Dumbbells or kettlebells, of which a home has only some; undefined for what is lifted otherwise. */
function heldItem(exerciseId: string, equipment: EquipmentProfile): string | undefined {
  const exercise = exerciseById(exerciseId);
  return exercise?.loadSemantics === 'perDumbbell' ? loadedEquipmentId(exercise, equipment) : undefined;
}

/** What was lifted in workouts that the place has everything for, lightest first. */
const weightsLifted = remembered(
  (log: readonly SetEvent[], equipment: EquipmentProfile, item: string): readonly number[] => {
    const done = log.filter(isDone);
    const isElsewhere = (exerciseId: string) => {
      const exercise = exerciseById(exerciseId);
      return exercise !== undefined && !isEquipmentEligible(exercise, equipment);
    };
    const exerciseIds = [...new Set(done.map(({ exerciseId }) => exerciseId))];
    const others = new Set(exerciseIds.filter(isElsewhere));
    const held = new Set(exerciseIds.filter((id) => heldItem(id, equipment) === item));
    const elsewhere = new Set(
      done.flatMap(({ exerciseId, sessionId }) => (others.has(exerciseId) ? sessionId : [])),
    );
    const here = done.filter((set) => held.has(set.exerciseId) && !elsewhere.has(set.sessionId));
    return [...new Set(here.flatMap(({ load }) => loadToKg(load) || []))].sort((one, other) => one - other);
  },
);

/**
 * The weight of a set to come that a home may not have: nobody has told which ones there are, and it was never lifted there.
 * Null for any other.
 */
export function unsureWeightKg({ equipment, sets }: AppState, set: SetEvent | undefined): number | null {
  const exercise = set && exerciseById(set.exerciseId);
  const item = set && heldItem(set.exerciseId, equipment);
  const kg = loadToKg(set?.load);
  if (!exercise || !item || !kg || isGym(equipment) || hasListedLoads(exercise, equipment)) return null;
  return isAmong(weightsLifted(sets, equipment, item), kg) ? null : kg;
}

/**
 * The state once the user has said that a weight isn't there: the place has those that were lifted, and the sets to come go on
 * with them. Where there were none, or only heavier ones, the user finds their own.
 */
export function withoutWeight(state: AppState, exerciseId: string, missingKg: number, now: string): AppState {
  const session = activeWorkout(state);
  const item = heldItem(exerciseId, state.equipment);
  if (!session || !item) return state;
  const lifted = weightsLifted(state.sets, state.equipment, item).filter((kg) => !isAmong([missingKg], kg));
  // Lighter ones may lie beside those: what somebody squats with is no weight to raise their arms with.
  const own = lifted.some((kg) => kg < missingKg) ? lifted : [];
  const availableLoadsKg = { ...state.equipment.availableLoadsKg, ...(own.length > 0 && { [item]: own }) };
  const told: AppState = { ...plannedAnew(state), equipment: { ...state.equipment, availableLoadsKg } };
  const isMissing = (set: SetEvent) =>
    isPlanned(set) &&
    heldItem(set.exerciseId, state.equipment) === item &&
    set.load.value !== null &&
    (own.length > 0 ? !isAmong(own, loadToKg(set.load)) : isAmong([missingKg], loadToKg(set.load)));
  const hit = new Set(
    setsOfWorkout(told.sets, session.id)
      .filter(isMissing)
      .map((set) => set.exerciseId),
  );
  const planned = own.length > 0 ? planAgain(told, session) : session.plan;
  return session.plan.blocks
    .filter((block) => hit.has(block.exerciseId))
    .reduce((changed, block) => {
      const again = planned.blocks.find((each) => each.exerciseId === block.exerciseId) ?? block;
      return withLoadThere(changed, session, own.length > 0 ? again : withoutLoad(block), isMissing, now);
    }, told);
}

/** The place with what was lifted in a workout beside the weights that it is known to have: somebody has bought new ones. */
export function withWeightsOfWorkout(
  { equipment, sets }: Pick<AppState, 'equipment' | 'sets'>,
  sessionId: string,
): EquipmentProfile {
  const done = setsOfWorkout(sets, sessionId).filter(isDone);
  const withNew = (item: string, known: readonly number[]) => {
    const kgs = done.flatMap((set) =>
      heldItem(set.exerciseId, equipment) === item ? loadToKg(set.load) || [] : [],
    );
    const added = [...new Set(kgs)].filter((kg) => !isAmong(known, kg));
    return [...known, ...(known.length > 0 ? added : [])].sort((one, other) => one - other);
  };
  const { availableLoadsKg } = equipment;
  if (!availableLoadsKg) return equipment;
  const items = Object.entries(availableLoadsKg).map(([item, known]) => [item, withNew(item, known)]);
  return { ...equipment, availableLoadsKg: Object.fromEntries(items) };
}

/** The workout as it would have been planned with the weights that are known by now. */
function planAgain(state: AppState, { id, plan, startedAt }: WorkoutSession): WorkoutSession['plan'] {
  const before = {
    ...state,
    sets: state.sets.filter(({ sessionId }) => sessionId !== id),
    sessions: state.sessions.filter((session) => session.id !== id),
  };
  return workoutAgain({ plan, reasons: [] }, requestNow(before, startedAt)).plan;
}

const withoutLoad = ({ loadSuggestion: _load, ...block }: PlanBlock): PlanBlock => ({
  ...block,
  suggestedLoadKg: null,
});

/** The sets to come of an exercise with a weight that is there: after one that was done as that tells, else as they are planned now. */
function withLoadThere(
  state: AppState,
  session: WorkoutSession,
  { exerciseId, loadSuggestion, reasons, repRange, suggestedLoadKg }: PlanBlock,
  isMissing: (set: SetEvent) => boolean,
  now: string,
): AppState {
  const own = (set: SetEvent) => set.exerciseId === exerciseId;
  // Nobody needs to get warm with what isn't there.
  const sets = withoutPlannedSets(
    state.sets,
    session.id,
    now,
    (set) => own(set) && isWarmup(set) && isMissing(set),
  );
  const last = setsOfWorkout(sets, session.id).findLast((set) => own(set) && isDone(set) && !isWarmup(set));
  if (last) return { ...state, sets: setsAfter({ ...state, sets }, last, true) };
  const exercise = exerciseById(exerciseId);
  const replanned = withPlan(state, (plan) => ({
    ...plan,
    blocks: plan.blocks.map((block) =>
      block.exerciseId === exerciseId
        ? {
            ...withoutLoad(block),
            reasons,
            repRange,
            suggestedLoadKg,
            ...(loadSuggestion && { loadSuggestion }),
          }
        : block,
    ),
  }));
  const block = activeWorkout(replanned)?.plan.blocks.find((each) => each.exerciseId === exerciseId);
  if (!exercise || !block) return replanned;
  const loaded = changeWorkoutSets(sets, session.id, (set) => {
    if (!own(set) || !isMissing(set)) return set;
    const unit = set.load.unit ?? 'kg';
    const kg = suggestedLoadKg && loadInUnitKg(suggestedLoadKg, exercise, state.equipment, unit);
    const { value } = prefillLoad(kg, unit, set.load.semantics);
    const reps = set.reps === null ? null : repRange[0];
    return { ...set, load: { ...set.load, value }, reps, recordedAtUtc: now, revision: set.revision + 1 };
  });
  const past = new WorkoutPast(loaded, session.id, now);
  return { ...replanned, sets: withRepsAsked(loaded, [block], past, replanned) };
}
