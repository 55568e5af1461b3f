import { type LocalizedText, MAX_PAINFUL_EXERCISES, MS_PER_DAY } from '@velmo/contracts';
import { exerciseById, IMPLIED_EQUIPMENT } from '@velmo/exercise-catalog';
import { staysOutWith } from '@velmo/planner';
import {
  chosenKit,
  isEquipmentEligible,
  isWorkSet,
  performedSets,
  practisedExercises,
  setsSince,
  type WorkoutSession,
  withAdaptiveLimits,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone, pendingLogicalSets } from '../../basics/log/workout-sets';
import { withoutRestForPain, withRestForPain } from '../../person/health/check-in';
import { effectiveEquipment, setEquipmentStatus } from '../../person/places/equipment-status';
import { hasNothingHeavier } from '../../person/places/own-weights';
import { NO_LIMITS, withLimit } from '../../training/care/adaptive-limits';
import { getPlanBundleCache } from '../../training/plans/plan-cache';
import { swapBlock, swapForChosen } from '../../training/plans/swaps';
import {
  exerciseRest,
  REST_WEEKS,
  withAdjustment,
  withoutAdjustment,
} from '../../training/program/adjustment-changes';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import { standInsWith } from '../../training/session-plan/stand-ins';
import { isTechniquePractice } from '../../training/session-plan/wod-rows';
import { changeSession } from '../change-session';
import { warmupEvents } from '../planned-sets';
import { withOthersEased, withoutOthersEased } from './eased-for-pain';
import type { SwapReason } from './swap-reasons';
import { type EditMoment, newSetsOf, withoutPlannedSets, withPlan, withTimeFor } from './workout-edit';

export type Replacement = {
  readonly from: string;
  readonly to: string;
  readonly reason?: SwapReason | undefined;
  /** The old exercise isn't to be suggested any more. */
  readonly forGood?: boolean | undefined;
  /** What this place doesn't have, of the kit that the old one takes. */
  readonly missing?: readonly string[] | undefined;
  /** The user has looked the new one up; else it is one of those that were offered. */
  readonly isLookedUp?: boolean | undefined;
};

/**
 * Does another exercise in the place of one, with as many sets as were left; null when it can't be. What the reason says
 * of the old one is remembered: kit that is taken or missing, a movement that hurts or is too hard for now.
 */
export function withReplacedExercise(
  state: AppState,
  { from, to, reason, forGood = false, missing = [], isLookedUp = false }: Replacement,
  moment: EditMoment,
): AppState | null {
  const { now } = moment;
  const session = activeWorkout(state);
  if (!session || session.plan.blocks.some(({ exerciseId }) => exerciseId === to)) return null;
  const blockIndex = session.plan.blocks.findIndex(({ exerciseId }) => exerciseId === from);
  if (blockIndex < 0) return null;

  const gone = reason === 'busy' ? ownKit(state, from) : reason === 'missing' ? missing : [];
  const equipment = equipmentWithout(state, session, gone, to, reason, now);
  const told = { ...withReason(state, from, reason, forGood, moment), equipment };
  const inUse = effectiveEquipment(equipment, session.id, now, state.timezone);
  // What was offered may be taken, though with what was just said it would no longer be.
  const then = { ...state, equipment: inUse };
  const request = { plan: session.plan, blockIndex, now };
  const swapped = isLookedUp
    ? swapForChosen(then, { ...request, exerciseId: to })
    : swapBlock(then, { ...request, replacementId: to });
  if (!swapped) return null;

  const planned = withStandIn(
    withPlan(told, () => withTimeFor(withGroupDuration(swapped.plan))),
    { from, to, reason },
  );
  const old = setsOfWorkout(state.sets, session.id).filter(({ exerciseId }) => exerciseId === from);
  const isPractice = isTechniquePractice(swapped.block);
  const count = pendingLogicalSets(old.filter((set) => isWorkSet(set) || set.kind === 'technique'));
  const sets = newSetsOf(planned, session.id, moment, swapped.block, count).map((set) =>
    isPractice ? { ...set, kind: 'technique' as const } : set,
  );
  const left = withoutPlannedSets(state.sets, session.id, now, ({ exerciseId }) => exerciseId === from);
  const start = { userId: state.id, sessionId: session.id, now, unit: state.unit, id: moment.newId };
  const warmups = old.some(isDone) ? [] : warmupEvents(swapped.block, start);
  const done = { ...planned, sets: [...left, ...warmups, ...sets] };
  return reason === 'pain' ? withRestForPain(withOthersEased(done, from, now, to), now) : done;
}

/** What plans make of the old exercise from now on. */
function withReason(
  state: AppState,
  exerciseId: string,
  reason: SwapReason | undefined,
  forGood: boolean,
  { now, newId }: EditMoment,
): AppState {
  if (reason === 'pain') return withExerciseThatHurts(state, exerciseId, now);
  // A care drill could go on in bed, but another one was preferred.
  if (reason === 'floor') {
    const above = withFloor(state, false);
    const isDrill = exerciseById(exerciseId)?.modality === 'rehab';
    return isDrill ? withReason(above, exerciseId, 'dislike', false, { now, newId }) : above;
  }
  if (reason === 'dislike' && forGood) return withExcludedExercise(state, exerciseId);
  if (reason === undefined || reason === 'busy' || reason === 'missing') return state;
  const origin = { now, id: newId(), source: 'user' } as const;
  const rest = exerciseRest(exerciseId, reason, origin, weeksOut(state, exerciseId, reason));
  return rest ? { ...state, profile: withAdjustment(state.profile, rest, now) } : state;
}

/** Whether the user gets down to the floor and up again. Plans follow until they say otherwise. */
const withFloor = (state: AppState, canGetDown: boolean): AppState =>
  withAdaptiveLimits(state, withLimit(state.profile.adaptiveLimits ?? NO_LIMITS, 'noFloor', !canGetDown));

/** For so many weeks plans do without an exercise of the workout; null for good, where it stays as easy as it is. */
export function weeksOut(
  state: AppState,
  exerciseId: string,
  reason: keyof typeof REST_WEEKS,
): number | null {
  const block = activeWorkout(state)?.plan.blocks.find((each) => each.exerciseId === exerciseId);
  const exercise = exerciseById(exerciseId);
  const isOutgrown =
    reason === 'tooEasy' && block && exercise && hasNothingHeavier(block, exercise, state.equipment);
  return isOutgrown ? null : REST_WEEKS[reason];
}

const LATELY_DAYS = 28;
const MOST_NAMED = 3;

/** What else plans then do without, of what they hold now and what was done lately, where an exercise is too hard. */
export function alsoOut(state: AppState, exerciseId: string, now: string): readonly string[] {
  const staysOut = staysOutWith(exerciseId, practisedExercises(state.sets, now));
  const sinceMs = Date.parse(now) - LATELY_DAYS * MS_PER_DAY;
  const done = setsSince(performedSets(state.sets, now), sinceMs).map((set) => set.exerciseId);
  const planned = getPlanBundleCache()
    .bundles.at(-1)
    ?.bundle.days.flatMap(({ decision }) => (decision.kind === 'workout' ? decision.plan.blocks : []))
    .map((block) => block.exerciseId);
  return [...new Set([...done, ...(planned ?? [])])].filter(staysOut).slice(0, MOST_NAMED);
}

/** Notes what is done only because the kit was taken: the next plan has the old exercise again. */
function withStandIn(state: AppState, { from, to, reason }: Replacement): AppState {
  const session = activeWorkout(state);
  if (!session || reason !== 'busy') return state;
  const standIns = standInsWith(session.standIns, from, to);
  return { ...state, sessions: changeSession(state.sessions, session.id, (each) => ({ ...each, standIns })) };
}

/** No plan holds the exercise from now on. */
function withExcludedExercise(state: AppState, exerciseId: string): AppState {
  const { profile } = state;
  if (profile.excludedExerciseIds.includes(exerciseId)) return state;
  return {
    ...state,
    profile: { ...profile, excludedExerciseIds: [...profile.excludedExerciseIds, exerciseId] },
  };
}

/** Nor, for some weeks, any other form of it that strains the body as much. */
function withExerciseThatHurts(state: AppState, exerciseId: string, now: string): AppState {
  const without = withExcludedExercise(state, exerciseId);
  const { painfulExercises = [] } = without.profile;
  const others = painfulExercises.filter((each) => each.exerciseId !== exerciseId);
  return {
    ...without,
    profile: {
      ...without.profile,
      painfulExercises: [...others, { exerciseId, atUtc: now }].slice(-MAX_PAINFUL_EXERCISES),
    },
  };
}

/** An exercise hurts: it is out of later plans, and after a workout with it the body gets a rest. */
export function withPainfulExercise(state: AppState, exerciseId: string, now: string): AppState {
  const without = withExerciseThatHurts(state, exerciseId, now);
  const isInWorkout = activeWorkout(state)?.plan.blocks.some((block) => block.exerciseId === exerciseId);
  return isInWorkout ? withRestForPain(withOthersEased(without, exerciseId, now), now) : without;
}

export const EXERCISE_HURTS_TEXT: LocalizedText = {
  ar: 'وقّف الحركة اللي بتوجعك. هتفضل برا خططك لحد ما ترجّعها من «البرنامج والأيام». وكمان هنبعد كام أسبوع عن الحركات اللي شبهها وبتتعبك زيها. لو الألم ما راحش، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "Stop this movement. It stays out of your plans until you allow it again under “Program & schedule”. For a few weeks we also leave out similar ones that strain you as much. If the pain doesn't go away, see a doctor or physiotherapist.",
};

/** Plans make of an exercise what they did before something was said of it; the rest for pain goes with the last that hurt. */
export function withReasonTakenBack(
  told: AppState,
  exerciseId: string,
  before: AppState,
  now: string,
): AppState {
  const couldGetDown = !before.profile.adaptiveLimits?.noFloor;
  const state = couldGetDown && told.profile.adaptiveLimits?.noFloor ? withFloor(told, true) : told;
  const { painfulExercises = [], programAdjustments = [], excludedExerciseIds } = state.profile;
  const known = new Set(before.profile.programAdjustments?.map(({ id }) => id));
  const rested = programAdjustments.filter(
    ({ id, exerciseIds }) => exerciseIds.includes(exerciseId) && !known.has(id),
  );
  const profile = rested.reduce((held, { id }) => withoutAdjustment(held, id, now), state.profile);
  const welcome = before.profile.excludedExerciseIds.includes(exerciseId)
    ? profile
    : { ...profile, excludedExerciseIds: excludedExerciseIds.filter((id) => id !== exerciseId) };
  const painOf = (of: AppState) =>
    of.profile.painfulExercises?.find((each) => each.exerciseId === exerciseId);
  const [pain, earlier] = [painOf(state), painOf(before)];
  if (!pain || pain.atUtc === earlier?.atUtc) return { ...state, profile: welcome };

  const others = painfulExercises.filter((each) => each !== pain);
  const startedAt = activeWorkout(state)?.startedAt ?? now;
  const hurtsElsewhere = others.some(({ atUtc }) => atUtc >= startedAt);
  const unhurt = {
    ...(hurtsElsewhere ? state : withoutOthersEased(state, before, now)),
    profile: { ...welcome, painfulExercises: earlier ? [earlier, ...others] : others },
  };
  // Only what hurts in a workout brings a rest.
  const isRestKept = pain.atUtc < startedAt || hurtsElsewhere;
  return isRestKept ? unhurt : withoutRestForPain(unhurt, before, now);
}

/** An exercise was left out by mistake. Who knows how things stood before has that back, too. */
export function withExerciseWelcome(
  state: AppState,
  exerciseId: string,
  before: AppState | undefined,
  now: string,
): AppState {
  const { profile, feedback } = state;
  const untold = {
    ...state,
    feedback: { ...feedback, restRequested: false },
    profile: {
      ...profile,
      excludedExerciseIds: profile.excludedExerciseIds.filter((id) => id !== exerciseId),
      painfulExercises: profile.painfulExercises?.filter((each) => each.exerciseId !== exerciseId),
      restDays: [],
    },
  };
  return withReasonTakenBack(state, exerciseId, before ?? untold, now);
}

/** What the new exercise doesn't need either is taken, or isn't there. */
function equipmentWithout(
  { equipment, timezone }: AppState,
  { id: sessionId }: WorkoutSession,
  items: readonly string[],
  to: string,
  reason: SwapReason | undefined,
  now: string,
): AppState['equipment'] {
  const kept = kitAt(equipment, to);
  const status = reason === 'busy' ? 'temporarilyBusy' : 'absent';
  return items
    .filter((item) => !kept.includes(item))
    .reduce((marked, item) => setEquipmentStatus(marked, item, status, sessionId, now, timezone), equipment);
}

/**
 * What somebody may mean who says that an exercise can't be done here: the kit of every way to do it here, since plans would
 * go on with another one; not what they lifted with a moment ago.
 */
export function possiblyMissing(
  state: Pick<AppState, 'equipment' | 'sets'>,
  { id: sessionId }: Pick<WorkoutSession, 'id'>,
  exerciseId: string,
): readonly string[] {
  const done = setsOfWorkout(state.sets, sessionId).filter(isDone);
  const inUse = new Set(done.flatMap((set) => ownKit(state, set.exerciseId)));
  const isOpen = (item: string) => !inUse.has(item) && !IMPLIED_EQUIPMENT.has(item);
  const own = kitAt(state.equipment, exerciseId).filter(isOpen);
  if (own.length === 0) return own;
  const { equipmentAlternatives = [] } = exerciseById(exerciseId) ?? {};
  const ways = equipmentAlternatives.filter((kit) =>
    isEquipmentEligible({ equipmentAlternatives: [kit] }, state.equipment),
  );
  return [...new Set([...own, ...ways.flat().filter(isOpen)])];
}

const ownKit = ({ equipment }: Pick<AppState, 'equipment'>, exerciseId: string): readonly string[] =>
  kitAt(equipment, exerciseId).filter((item) => !IMPLIED_EQUIPMENT.has(item));

const kitAt = (equipment: AppState['equipment'], exerciseId: string): readonly string[] => {
  const exercise = exerciseById(exerciseId);
  return exercise ? chosenKit(exercise, equipment) : [];
};
