import type { EquipmentProfile, TrainingProfile } from '@velmo/contracts';
import {
  EXERCISES,
  type ExerciseRecord,
  exerciseById,
  IMPLIED_EQUIPMENT,
  isUnloaded,
  RECOMMENDED_CORE,
} from '@velmo/exercise-catalog';
import { leavesOut } from '@velmo/planner';
import {
  adaptiveReasons,
  adaptiveSide,
  type BlockAlternative,
  barEquivalentOf,
  chosenKit,
  estimateBlockSeconds,
  eventsOfUser,
  harmfulTo,
  isBigLift,
  isEquipmentEligible,
  isExerciseAllowed,
  isTrainingStopped,
  type LoadSuggestion,
  lightestLoadKg,
  mainMuscle,
  type PlanBlock,
  type PlanBundleDay,
  painfulLately,
  programAdjustmentEffects,
  ROOM_CARDIO,
  RUN_EXERCISES,
  type SessionPlan,
  SKILL_TIERS,
  setsOfExercise,
  smartWarmupCount,
  sparesWhatHurts,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { placeAsKnown } from '../../person/places/equipment-status';
import { withOnlyWeight } from '../../person/places/own-weights';
import { isTimedExercise } from '../exercises/how-to-log';
import { asAddedByUser, swapFromAlternative } from '../session-plan/plan-blocks';
import { withWarmupSets } from '../session-plan/with-warmup-sets';
import { isTechniquePractice } from '../session-plan/wod-rows';
import { bodyToday } from './body-today';
import { alternativesFor } from './bundle-days';
import { type Ease, easeBeside } from './ease-beside';
import { lastLoadKg, loadForAdded } from './first-loads';
import { getPlanBundleCache } from './plan-cache';
import { workoutOfDay } from './plan-of-day';
import { harmNow } from './spared-day';
import { bundleDayFor } from './todays-plan';

type SwapRequest = {
  readonly plan: SessionPlan;
  readonly blockIndex: number;
  readonly now?: string;
};

const present = () => new Date().toISOString();

/** So many to choose from, where there are any that suit. */
const FEWEST_OFFERED = 3;

/**
 * What the plan offers in the place of an exercise, as far as it suits the reason, and where that is little, others of its
 * kind: what was meant for the reason comes first.
 */
export function swapOptions(
  state: AppState,
  {
    plan,
    blockIndex,
    reason = '',
    missing = [],
    now = present(),
  }: SwapRequest & {
    readonly reason?: string | undefined;
    /** What this place doesn't have after all. */
    readonly missing?: readonly string[] | undefined;
  },
): string[] {
  const from = plan.blocks[blockIndex]?.exerciseId ?? '';
  const liftedKg = plan.blocks[blockIndex]?.suggestedLoadKg ?? lastLoadKg(from, state.sets, now);
  const exercise = exerciseById(from);
  const kit = reason === 'busy' && exercise ? chosenKit(exercise, state.equipment) : [];
  const taken = kit.filter((item) => !IMPLIED_EQUIPMENT.has(item));
  const isTooHeavy = (exerciseId: string) =>
    reason === 'tooHard' && isSurelyHeavier(exerciseId, from, liftedKg, state.equipment);
  const offered = allowedAlternatives(state, now, plan, blockIndex);
  const alternatives = [...offered, ...othersLike(state, now, plan, blockIndex, offered)]
    .map(({ exerciseId, kind }) => ({ exerciseId, fit: fitFor(reason, exerciseId, from, kind) }))
    .filter(({ exerciseId, fit }) => fit !== 'no' && !isPlanned(plan, exerciseId))
    .filter(({ exerciseId }) => isPossibleWithout(missing, exerciseId) && !isTooHeavy(exerciseId))
    .filter(({ exerciseId }) => !waitsForSame(taken, exerciseId));
  const sore = painfulLately(state.profile, now);
  const placeOf = ({ exerciseId, fit }: Fitting) =>
    (fit === 'best' ? 0 : 1) + (sore.some((id) => isLikeSore(exerciseId, id)) ? 2 : 0);
  const isOfPlan = ({ exerciseId }: Fitting) => offered.some((each) => each.exerciseId === exerciseId);
  const ranked = [...alternatives].sort(
    (one, other) =>
      placeOf(one) - placeOf(other) ||
      Number(isOfPlan(other)) - Number(isOfPlan(one)) ||
      nextFirst(one, other, WANTED[reason]),
  );
  const others = ranked.filter((each) => !isOfPlan(each));
  const added = others.slice(0, Math.max(0, FEWEST_OFFERED - ranked.length + others.length));
  return ranked.filter((each) => isOfPlan(each) || added.includes(each)).map(({ exerciseId }) => exerciseId);
}

type Fitting = { readonly exerciseId: string; readonly fit: Fit };

/** The next step up or down comes before those after it; of what is alike, the one that goes further that way. */
function nextFirst(one: Fitting, other: Fitting, wanted: Ease | undefined): number {
  const ease = wanted && easeBeside(one.exerciseId, other.exerciseId);
  if (!ease || ease === 'alike') return 0;
  return (ease === wanted) === (one.fit === 'best') ? 1 : -1;
}

/** Whoever had to give up an exercise for pain is first offered what surely goes easier on the same muscle. */
function isLikeSore(exerciseId: string, soreId: string): boolean {
  const [exercise, sore] = [exerciseById(exerciseId), exerciseById(soreId)];
  if (!exercise || !sore || mainMuscle(exercise) !== mainMuscle(sore)) return false;
  return !sparesWhatHurts(exercise, sore);
}

function isPossibleAt(equipment: EquipmentProfile, exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return !exercise || isEquipmentEligible(exercise, placeAsKnown(equipment));
}

const isPossibleWithout = (missing: readonly string[], exerciseId: string): boolean => {
  const kits = exerciseById(exerciseId)?.equipmentAlternatives;
  return !kits || kits.some((kit) => !kit.some((item) => missing.includes(item)));
};

/** Whether an exercise takes the very machine that somebody else is on, however it is done. */
const waitsForSame = (taken: readonly string[], exerciseId: string): boolean => {
  const kits = exerciseById(exerciseId)?.equipmentAlternatives ?? [];
  return (
    taken.length > 0 && kits.length > 0 && kits.every((kit) => taken.every((item) => kit.includes(item)))
  );
};

type Fit = 'best' | 'some' | 'no';
const WANTED: Readonly<Record<string, Ease>> = { tooHard: 'easier', tooEasy: 'harder' };

function fitFor(reason: string, exerciseId: string, from: string, kind: BlockAlternative['kind']): Fit {
  if (reason === 'busy' || reason === 'missing') return kind === 'busy' ? 'best' : 'some';
  if (reason === 'pain') return isSparing(exerciseId, from) ? 'best' : 'no';
  const wanted = WANTED[reason];
  const ease = easeBeside(exerciseId, from);
  if (reason === 'tooEasy' && standsWithoutLoad(exerciseId, from)) return 'no';
  // Who lifts a weight there, and wants something else, doesn't want to do without it.
  if (!wanted) return ease === 'easier' && isBare(exerciseId) ? 'some' : 'best';
  if (ease === 'alike') return 'some';
  return ease === wanted ? 'best' : 'no';
}

/** Both legs that find a weight too easy need no squat without any. */
function standsWithoutLoad(exerciseId: string, from: string): boolean {
  const exercise = exerciseById(exerciseId);
  const isOnBothLegs = exercise && !exercise.unilateral && LEG_PATTERNS.includes(exercise.pattern);
  return isOnBothLegs === true && isBare(exerciseId) && !isBare(from);
}
const LEG_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'squat',
  'hinge',
  'hip_extension',
  'plantar_flexion',
];

function isBare(exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && isUnloaded(exercise);
}

function isSparing(exerciseId: string, painfulId: string): boolean {
  const [exercise, painful] = [exerciseById(exerciseId), exerciseById(painfulId)];
  return exercise !== undefined && painful !== undefined && sparesWhatHurts(exercise, painful);
}

/** Whether even the lightest that a place has for an exercise, such as an empty bar, weighs more than was lifted in another one. */
export function isSurelyHeavier(
  exerciseId: string,
  otherId: string,
  otherKg: number | null,
  equipment: EquipmentProfile,
): boolean {
  const [exercise, other] = [exerciseById(exerciseId), exerciseById(otherId)];
  const [share, otherShare] = [exercise, other].map((each) => each && barEquivalentOf(each));
  if (!exercise || !share || !otherShare || otherKg === null) return false;
  return share * lightestLoadKg(exercise, equipment) > otherShare * otherKg;
}

/** Puts one of the offered exercises in place; null when it isn't one of them. */
export function swapBlock(
  state: AppState,
  { plan, blockIndex, replacementId, now = present() }: SwapRequest & { readonly replacementId: string },
): {
  readonly plan: SessionPlan;
  readonly block: PlanBlock;
  readonly suggestion: LoadSuggestion | null;
} | null {
  const offered = allowedAlternatives(state, now, plan, blockIndex);
  const alternative = [...offered, ...othersLike(state, now, plan, blockIndex, offered)].find(
    ({ exerciseId }) => exerciseId === replacementId,
  );
  if (!alternative) return null;
  // It is as old as the plans on this phone.
  const { decision } = bundleDayFor(state, plan, now) ?? {};
  const old = decision?.kind === 'workout' && {
    ...decision,
    plan: { ...decision.plan, blocks: [alternative.block] },
  };
  const [renewed] = old ? workoutOfDay(old, state, now).plan.blocks : [];
  // A ladder would go on from another step, but this one was chosen.
  const block = renewed?.exerciseId === replacementId ? renewed : alternative.block;
  const from = plan.blocks[blockIndex];
  const swapped = swapFromAlternative(plan, blockIndex, {
    ...alternative,
    block: ledUpToLike(from, withRepsOfHarder(block, from?.exerciseId ?? '', state.sets, now), state),
  });
  return { ...swapped, suggestion: swapped.block.loadSuggestion ?? null };
}

/**
 * Likewise, but with any exercise that the user has looked up: who names one knows why. `added` is how it would be added to the
 * workout: nobody holds a plank for as long as a walk.
 */
export function swapForChosen(
  state: AppState,
  { plan, blockIndex, added, now = present() }: SwapRequest & { readonly added: PlanBlock },
): ReturnType<typeof swapBlock> {
  const from = plan.blocks[blockIndex];
  const exercise = exerciseById(added.exerciseId);
  if (!from || !exercise || isTrainingStopped(state)) return null;
  const like = isCountedLike(exercise, from) ? blockInPlaceOf(from, exercise, state, now) : added;
  const block = ledUpToLike(from, asAddedByUser(like), state);
  const swapped = swapFromAlternative(plan, blockIndex, {
    exerciseId: exercise.id,
    kind: 'variation',
    block,
  });
  return { ...swapped, suggestion: swapped.block.loadSuggestion ?? null };
}

/** Whether the sets and the time of one say anything about another. */
function isCountedLike(exercise: ExerciseRecord, { exerciseId }: PlanBlock): boolean {
  const other = exerciseById(exerciseId);
  return (
    other !== undefined &&
    isTimedExercise(other) === isTimedExercise(exercise) &&
    (other.modality === 'cardio') === (exercise.modality === 'cardio')
  );
}

/** What takes the place of a lift that was led up to finds the body as cold. */
function ledUpToLike(
  from: PlanBlock | undefined,
  block: PlanBlock,
  { equipment, unit }: Pick<AppState, 'equipment' | 'unit'>,
): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!from?.warmupSets || !exercise || !isBigLift(exercise)) return block;
  const due = smartWarmupCount(block.repRange[0], true);
  return withWarmupSets(block, Math.min(due, from.warmupSets.length), equipment, unit);
}

/** As many push-ups as went on the floor go against the wall, too. */
function withRepsOfHarder(block: PlanBlock, from: string, sets: AppState['sets'], now: string): PlanBlock {
  const isEasierForm =
    easeBeside(block.exerciseId, from) === 'easier' && isBare(from) && isBare(block.exerciseId);
  const reps = isEasierForm ? setsOfExercise(sets, now, from).at(-1)?.reps : null;
  const [low, high] = block.repRange;
  return reps && reps > low ? { ...block, repRange: [Math.min(reps, high), high] } : block;
}

/** For a crowded gym: what to do instead of each main exercise when its kit is taken. */
export function busyBackups(
  state: AppState,
  { plan, now = present() }: Omit<SwapRequest, 'blockIndex'>,
): Record<string, string | null> {
  const backups = plan.blocks.flatMap(({ exerciseId, role = 'main' }, index) => {
    if (role !== 'main') return [];
    const backup = allowedAlternatives(state, now, plan, index).find(
      (alternative) => alternative.kind === 'busy' && !isPlanned(plan, alternative.exerciseId),
    );
    return [[exerciseId, backup?.exerciseId ?? null] as const];
  });
  return Object.fromEntries(backups);
}

/** What any plan on this phone has offered for an exercise, the newest plan first; for others the usual ones of its kind. */
export function substituteOptions({
  exerciseId,
  limit = 3,
  profile,
  equipment,
  now = present(),
}: {
  readonly exerciseId: string;
  readonly limit?: number;
  /** As `bodyToday` tells it. */
  readonly profile?: TrainingProfile;
  /** Of the place where it is to be done. */
  readonly equipment?: EquipmentProfile;
  readonly now?: string;
}): string[] {
  const found = [...getPlanBundleCache().bundles]
    .reverse()
    .flatMap(({ bundle }) => bundle.days.flatMap((day) => offeredFor(exerciseId, day)));
  const offered = found
    .map((alternative) => alternative.exerciseId)
    .filter((id) => !equipment || isPossibleAt(equipment, id));
  const ids = new Set(offered.length > 0 || !equipment ? offered : usualOnesLike(exerciseId, equipment));
  return [...ids].filter((id) => !profile || isFitFor(profile, id, now)).slice(0, limit);
}

/** For the same muscle, those that move alike first, and what can be done in a room before a run. */
function usualOnesLike(exerciseId: string, equipment: EquipmentProfile): readonly string[] {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return [];
  const place = placeAsKnown(equipment);
  const rankOf = ({ staple, pattern, family }: ExerciseRecord) =>
    (staple ? 0 : 2) + (pattern === exercise.pattern ? 0 : 1) + (isLifted(exercise, family) ? -3 : 0);
  const placeOf = (other: ExerciseRecord) => rankOf(other) + (RUN_EXERCISES.includes(other.id) ? 4 : 0);
  return likeThis(exercise)
    .filter((other) => other.id !== exerciseId && isEquipmentEligible(other, place))
    .sort((one, other) => placeOf(one) - placeOf(other))
    .map(({ id }) => id);
}

/** Nothing stands in for the skill of a clean but another one of its kind. */
function likeThis(exercise: ExerciseRecord): readonly ExerciseRecord[] {
  if (exercise.pattern === SKILL_LIFT) {
    return EXERCISES.filter(
      ({ pattern, reviewStatus }) => pattern === SKILL_LIFT && reviewStatus === exercise.reviewStatus,
    );
  }
  const usual = USUAL.filter(
    (other) => kindOf(other) === kindOf(exercise) && mainMuscle(other) === mainMuscle(exercise),
  );
  return exercise.modality === 'cardio'
    ? [...usual, ...ROOM_CARDIO.flatMap((id) => exerciseById(id) ?? [])]
    : usual;
}

/** With the steps that lead to what goes without any kit. */
const USUAL = [
  ...RECOMMENDED_CORE,
  ...EXERCISES.filter(
    (exercise) => exercise.calisthenics?.type === 'reps' && !RECOMMENDED_CORE.includes(exercise),
  ),
];
const SKILL_LIFT = 'olympic_lift';
const isLifted = ({ pattern, family }: ExerciseRecord, otherFamily: string | undefined): boolean =>
  pattern === SKILL_LIFT && family === otherFamily;

/** Cardio and drills have no main muscle to tell them apart. */
const kindOf = ({ modality }: ExerciseRecord): string =>
  modality === 'calisthenics' ? 'resistance' : modality;

const offeredFor = (exerciseId: string, { decision, alternatives }: PlanBundleDay) =>
  decision.kind === 'workout'
    ? decision.plan.blocks.flatMap((block, index) =>
        block.exerciseId === exerciseId ? (alternatives[index] ?? []) : [],
      )
    : [];

/** Neither harder and easier variants nor the exercises of another gym come with a plan: callers show nothing. */
export const difficultySteps = (_state: AppState, _request: unknown): readonly string[] => [];
export const gymSwitchSubstitutions = (_request: unknown): null => null;

/**
 * What the plan offers for an exercise; for one that the user added, or that began without the plan, the usual ones of its
 * kind. What the user has excluded since, or what hurts the area they look after, isn't offered.
 */
function allowedAlternatives(
  state: AppState,
  now: string,
  plan: SessionPlan,
  index: number,
): readonly BlockAlternative[] {
  if (isTrainingStopped(state)) return [];
  const body = bodyToday(state, now);
  const isHarmful = harmNow(state, now);
  const isAllowed = ({ exerciseId }: BlockAlternative) =>
    isFitFor(body, exerciseId, now) && !isHarmful(exerciseId);
  // The plan may be one for another place.
  const planned = alternativesFor(bundleDayFor(state, plan, now), plan, index).filter(({ exerciseId }) =>
    isPossibleAt(state.equipment, exerciseId),
  );
  if (planned.length > 0) return planned.filter(isAllowed);
  return usualAlternatives(state, now, plan.blocks[index]).filter(isAllowed).slice(0, MOST_USUAL);
}

/** Beside the few that come with a plan, those of the user's level that do the same. */
function othersLike(
  state: AppState,
  now: string,
  plan: SessionPlan,
  index: number,
  offered: readonly BlockAlternative[],
): readonly BlockAlternative[] {
  const planned = plan.blocks[index];
  // What hurts has drills of its own.
  if (!planned || isTrainingStopped(state) || exerciseById(planned.exerciseId)?.modality === 'rehab')
    return [];
  const body = bodyToday(state, now);
  const isHarmful = harmNow(state, now);
  const isLeftOut = leavesOut(body, programAdjustmentEffects(body, now).active);
  return usualOnesLike(planned.exerciseId, state.equipment)
    .flatMap((id) => exerciseById(id) ?? [])
    .filter(({ id }) => !offered.some(({ exerciseId }) => exerciseId === id))
    .filter(
      (exercise) =>
        isOfLevel(exercise, body) &&
        !isHarmful(exercise.id) &&
        !isLeftOut(exercise.id) &&
        isFitFor(body, exercise.id, now),
    )
    .slice(0, MOST_USUAL)
    .map((exercise) => ({
      exerciseId: exercise.id,
      kind: 'variation',
      block: blockInPlaceOf(planned, exercise, state, now),
    }));
}

/** Enough for each machine that people run, ride or row on. */
const MOST_USUAL = 12;

function usualAlternatives(
  state: AppState,
  now: string,
  planned: PlanBlock | undefined,
): readonly BlockAlternative[] {
  if (!planned) return [];
  return usualOnesLike(planned.exerciseId, state.equipment).flatMap((exerciseId) => {
    const exercise = exerciseById(exerciseId);
    return exercise && (RECOMMENDED_CORE.includes(exercise) || isOfLevel(exercise, state.profile))
      ? [{ exerciseId, kind: 'variation', block: blockInPlaceOf(planned, exercise, state, now) }]
      : [];
  });
}

const isOfLevel = ({ id, skillTier }: ExerciseRecord, { experience }: TrainingProfile): boolean =>
  ROOM_CARDIO.includes(id) || SKILL_TIERS.indexOf(skillTier) <= SKILL_TIERS.indexOf(experience);

/** As much of another exercise as was planned of the first. */
function blockInPlaceOf(
  planned: PlanBlock,
  exercise: ExerciseRecord,
  state: AppState,
  now: string,
): PlanBlock {
  const { sets, repRange, restSeconds, targetRir, durationSeconds, reasons } = planned;
  const events = eventsOfUser(state.sets, state.id);
  const added = { exerciseId: exercise.id, events, now, repRange, targetRir };
  const loadSuggestion = loadForAdded(state, added);
  const limits = state.profile.adaptiveLimits;
  const block = {
    ...{ exerciseId: exercise.id, sets, repRange, restSeconds, targetRir },
    suggestedLoadKg: loadSuggestion?.loadKg ?? null,
    durationSeconds: isTimedExercise(exercise) ? (durationSeconds ?? exercise.defaultDurationSeconds) : null,
    sidePolicy: adaptiveSide(exercise, limits).sidePolicy,
    // They tell how hard cardio should be, and what is only practised.
    reasons: [
      ...(exercise.modality === 'cardio' || isTechniquePractice(planned) ? reasons : []),
      ...adaptiveReasons(exercise, limits),
    ],
    ...(loadSuggestion && { loadSuggestion }),
  };
  return withOnlyWeight(
    { ...block, estimatedSeconds: estimateBlockSeconds(block, exercise) },
    state.equipment,
  );
}

function isFitFor(profile: TrainingProfile, exerciseId: string, now: string): boolean {
  const exercise = exerciseById(exerciseId);
  return (
    !exercise ||
    (isExerciseAllowed(exercise, profile) &&
      !programAdjustmentEffects(profile, now).avoidedExerciseIds.has(exerciseId) &&
      !harmfulTo(profile, now)(exercise))
  );
}

const isPlanned = ({ blocks }: SessionPlan, exerciseId: string): boolean =>
  blocks.some((block) => block.exerciseId === exerciseId);
