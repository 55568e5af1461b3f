import { type EquipmentProfile, remembered, type TrainingProfile } from '@velmo/contracts';
import {
  type ExerciseRecord,
  exerciseById,
  IMPLIED_EQUIPMENT,
  isUnloaded,
  leansOnWall,
} from '@velmo/exercise-catalog';
import { careAlternativesNow, staysOutWith } from '@velmo/planner';
import {
  askedBeside,
  type BlockAlternative,
  barEquivalentOf,
  chosenKit,
  isBigLift,
  isEquipmentEligible,
  isTrainingStopped,
  lightestLoadKg,
  mainMuscle,
  needsFloor,
  type PlanBundleDay,
  painfulLately,
  practisedExercises,
  type SessionPlan,
  setsOfExercise,
  sparesWhatHurts,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { plannerBodyweightKg } from '../../person/body/bodyweight';
import { placeAsKnown } from '../../person/places/equipment-status';
import { hasWeightBeside } from '../../person/places/own-weights';
import { alternativesFor } from './bundle-days';
import { type Ease, easeBeside, isKnownToPlans } from './ease-beside';
import { lastLoadKg } from './first-loads';
import { othersLike, ownOnesLike, suitsBody, suitsNow, usualOnesLike } from './others-like';
import { getPlanBundleCache } from './plan-cache';
import { requestNow } from './request-now';
import { bundleDayFor } from './todays-plan';

export type SwapRequest = {
  readonly plan: SessionPlan;
  readonly blockIndex: number;
  readonly now?: string;
};

export const present = () => new Date().toISOString();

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
  const isAsHard = staysOutWith(from, practisedExercises(state.sets, now));
  const isTooHeavy = (exerciseId: string) =>
    reason === 'tooHard' &&
    (isAsHard(exerciseId) || isSurelyHeavier(exerciseId, from, liftedKg, state.equipment));
  const beside = (exerciseId: string) => bodyBesideLoad(exerciseId, from, liftedKg, state);
  const asksLess = (exerciseId: string) => beside(exerciseId) === 'muchLess';
  const isTooLittle = (exerciseId: string) =>
    reason === 'tooEasy'
      ? ['muchLess', 'less'].includes(beside(exerciseId))
      : // Who presses a weight finds nothing in a wall.
        !FOR_LESS.includes(reason) && asksLess(exerciseId) && isWall(exerciseId);
  // The only dumbbells of a home tell of nobody what else they can do.
  const isAllThereIs =
    exercise === undefined || !hasWeightBeside(liftedKg, 'heavier', exercise, state.equipment);
  const isTooMuch = (exerciseId: string) =>
    !isAllThereIs &&
    beside(exerciseId) === 'muchMore' &&
    setsOfExercise(state.sets, now, exerciseId).length === 0;
  // Where the same lift gets heavier, another that is as hard is no answer, nor is another machine.
  const isNoHarder = ({ exerciseId, fit }: Fitting) =>
    reason === 'tooEasy' &&
    liftedKg !== null &&
    !isAllThereIs &&
    (isBare(exerciseId)
      ? isSmall(exerciseId) && !isBare(from)
      : fit === 'some' || [exerciseId, from].every(isOnMachine));
  const { ofPlan, others: like } = offersFor(state, plan, blockIndex, now);
  const alternatives = [...ofPlan, ...like]
    .map(({ exerciseId, kind }) => ({ exerciseId, fit: fitFor(reason, exerciseId, from, kind) }))
    .filter(({ exerciseId, fit }) => fit !== 'no' && !isPlanned(plan, exerciseId))
    .filter(({ exerciseId }) => isPossibleWithout(missing, exerciseId) && !isTooHeavy(exerciseId))
    .filter((each) => !isTooLittle(each.exerciseId) && !isTooMuch(each.exerciseId) && !isNoHarder(each))
    .filter(({ exerciseId }) => !waitsForSame(taken, exerciseId) && !repeatsOther(plan, from, exerciseId));
  const sore = painfulLately(state.profile, now);
  // Nobody whose pulldown is taken does a small exercise first, be its kit as free as can be.
  const isLess = ({ exerciseId }: Fitting) =>
    (KIT_REASONS.includes(reason) && exercise !== undefined && isBigLift(exercise) && isSmall(exerciseId)) ||
    (!FOR_LESS.includes(reason) && asksLess(exerciseId));
  const placeOf = (each: Fitting) =>
    (each.fit === 'best' && !isLess(each) ? 0 : 1) +
    (sore.some((id) => isLikeSore(each.exerciseId, id)) ? 2 : 0);
  const isOfPlan = ({ exerciseId }: Fitting) => ofPlan.some((each) => each.exerciseId === exerciseId);
  // Whoever is bored wants something else than what they always do.
  const own = reason === 'bored' ? [] : ownOnesLike(from, state, now);
  const isOwn = ({ exerciseId }: Fitting) => own.includes(exerciseId);
  const ranked = [...alternatives].sort(
    (one, other) =>
      placeOf(one) - placeOf(other) ||
      Number(isLess(one)) - Number(isLess(other)) ||
      Number(isOwn(other)) - Number(isOwn(one)) ||
      Number(isOfPlan(other)) - Number(isOfPlan(one)) ||
      nextFirst(one, other, WANTED[reason]),
  );
  const others = ranked.filter((each) => !isOfPlan(each) && !isOwn(each));
  const added = others.slice(0, Math.max(0, FEWEST_OFFERED - ranked.length + others.length));
  return ranked
    .filter((each) => !others.includes(each) || added.includes(each))
    .map(({ exerciseId }) => exerciseId);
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

/** Nobody does a leg curl in the place of a deadlift with another leg curl still to come. */
function repeatsOther({ blocks }: SessionPlan, from: string, exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  if (!exercise || isBigLift(exercise) || exercise.pattern === exerciseById(from)?.pattern) return false;
  return blocks.some((block) => {
    const other = block.exerciseId === from ? undefined : exerciseById(block.exerciseId);
    return other?.pattern === exercise.pattern && mainMuscle(other) === mainMuscle(exercise);
  });
}

type Fit = 'best' | 'some' | 'no';
/** Those for which something else on other kit is wanted. */
const KIT_REASONS = ['busy', 'missing'];
/** Those for which as much as before would be too much. */
const FOR_LESS = ['tooHard', 'pain'];
const WANTED: Readonly<Record<string, Ease>> = { tooHard: 'easier', tooEasy: 'harder' };

function fitFor(reason: string, exerciseId: string, from: string, kind: BlockAlternative['kind']): Fit {
  if (KIT_REASONS.includes(reason)) return kind === 'busy' ? 'best' : 'some';
  if (reason === 'pain') return isSparing(exerciseId, from) ? 'best' : 'no';
  if (reason === 'floor') return isOnFloor(exerciseId) ? 'no' : 'best';
  const wanted = WANTED[reason];
  const ease = easeBeside(exerciseId, from);
  if (reason === 'tooEasy') {
    if (standsWithoutLoad(exerciseId, from)) return isOnOneLeg(exerciseId) ? 'some' : 'no';
    // Nor is a small exercise any harder than what a workout is built on, and plans have to go on with what takes its place.
    const exercise = exerciseById(exerciseId);
    if ((isSmall(exerciseId) && !isSmall(from)) || (exercise && !isKnownToPlans(exercise))) return 'no';
  }
  // Who lifts a weight there, and wants something else, doesn't want to do without it. Who lifts none can't make a harder move
  // any lighter.
  const isUnwanted = isBare(exerciseId) && ease === (isBare(from) ? 'harder' : 'easier');
  if (!wanted) return isUnwanted ? 'some' : 'best';
  if (ease === 'alike') return 'some';
  return ease === wanted ? 'best' : 'no';
}

function isSmall(exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && !isBigLift(exercise);
}

const MACHINES: readonly (string | undefined)[] = ['machineStack', 'plateLoadedPerSide'];
const isOnMachine = (exerciseId: string): boolean =>
  MACHINES.includes(exerciseById(exerciseId)?.loadSemantics);

function isOnFloor(exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && needsFloor(exercise);
}

function isWall(exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && leansOnWall(exercise);
}

/** Both legs that find a weight too easy need no squat without any, and one leg rather takes a weight, too. */
function standsWithoutLoad(exerciseId: string, from: string): boolean {
  const exercise = exerciseById(exerciseId);
  return (
    exercise !== undefined && LEG_PATTERNS.includes(exercise.pattern) && isBare(exerciseId) && !isBare(from)
  );
}
const isOnOneLeg = (exerciseId: string): boolean => exerciseById(exerciseId)?.unilateral === true;
const LEG_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'squat',
  'lunge',
  'hinge',
  'hip_extension',
  'plantar_flexion',
];

/** What an exercise without a weight asks for, beside so much in another one. */
function bodyBesideLoad(
  exerciseId: string,
  otherId: string,
  otherKg: number | null,
  { bodyweights }: Pick<AppState, 'bodyweights'>,
): ReturnType<typeof askedBeside> {
  const [exercise, other] = [exerciseById(exerciseId), exerciseById(otherId)];
  const bodyKg = plannerBodyweightKg({ bodyweights }) ?? USUAL_BODY_KG;
  return exercise && other ? askedBeside(exercise, other, otherKg, bodyKg) : 'alike';
}
const USUAL_BODY_KG = 75;

export function isBare(exerciseId: string): boolean {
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

/** For a crowded gym: what to do instead of each main exercise when its kit is taken. */
export function busyBackups(
  state: AppState,
  { plan, now = present() }: Omit<SwapRequest, 'blockIndex'>,
): Record<string, string | null> {
  const suits = suitsNow(state, now);
  const backups = plan.blocks.flatMap(({ exerciseId, role = 'main' }, index) => {
    if (role !== 'main') return [];
    const backup = plannedFor(state, plan, index, now).find(
      (other) => other.kind === 'busy' && !isPlanned(plan, other.exerciseId) && suits(other.exerciseId),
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
  sets = [],
  now = present(),
}: {
  readonly exerciseId: string;
  readonly limit?: number;
  /** As `bodyToday` tells it. */
  readonly profile?: TrainingProfile;
  /** Of the place where it is to be done. */
  readonly equipment?: EquipmentProfile;
  readonly sets?: AppState['sets'];
  readonly now?: string;
}): string[] {
  const found = [...getPlanBundleCache().bundles]
    .reverse()
    .flatMap(({ bundle }) => bundle.days.flatMap((day) => offeredFor(exerciseId, day)));
  const offered = found
    .map((alternative) => alternative.exerciseId)
    .filter((id) => !equipment || isPossibleAt(equipment, id));
  const ids = new Set(offered.length > 0 || !equipment ? offered : usualOnesLike(exerciseId, equipment));
  return [...ids].filter(profile ? suitsBody(profile, sets, now) : Boolean).slice(0, limit);
}

const offeredFor = (exerciseId: string, { decision, alternatives }: PlanBundleDay) =>
  decision.kind === 'workout'
    ? decision.plan.blocks.flatMap((block, index) =>
        block.exerciseId === exerciseId ? (alternatives[index] ?? []) : [],
      )
    : [];

type Offers = { readonly ofPlan: readonly BlockAlternative[]; readonly others: readonly BlockAlternative[] };

/**
 * What may take the place of an exercise: what the plan has for it, and beside that others of its kind. One that the user
 * added, or that began without the plan, has those alone.
 */
export const offersFor = remembered(
  (state: AppState, plan: SessionPlan, blockIndex: number, now: string): Offers => {
    const planned = plan.blocks[blockIndex];
    if (!planned || isTrainingStopped(state)) return { ofPlan: [], others: [] };
    const found = plannedFor(state, plan, blockIndex, now);
    const suits = suitsNow(state, now);
    const ofPlan = found.filter(({ exerciseId }) => suits(exerciseId));
    const like = othersLike(state, planned, now);
    const others = like.filter(({ exerciseId }) => !ofPlan.some((each) => each.exerciseId === exerciseId));
    return found.length > 0 ? { ofPlan, others } : { ofPlan: others, others: [] };
  },
);

/** The plan may be one for another place. */
function plannedFor(
  state: AppState,
  plan: SessionPlan,
  blockIndex: number,
  now: string,
): readonly BlockAlternative[] {
  const isOwnCare = !state.cloudOwnerId && plan.focus === 'care';
  const offered = isOwnCare
    ? (ownCareAlternatives(plan, state, now)[blockIndex] ?? [])
    : alternativesFor(bundleDayFor(state, plan, now), plan, blockIndex);
  return offered.filter(({ exerciseId }) => isPossibleAt(state.equipment, exerciseId));
}

const ownCareAlternatives = remembered((plan: SessionPlan, state: AppState, now: string) =>
  careAlternativesNow(plan, requestNow(state, now)),
);

function isPossibleAt(equipment: EquipmentProfile, exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return !exercise || isEquipmentEligible(exercise, placeAsKnown(equipment));
}

const isPlanned = ({ blocks }: SessionPlan, exerciseId: string): boolean =>
  blocks.some((block) => block.exerciseId === exerciseId);
