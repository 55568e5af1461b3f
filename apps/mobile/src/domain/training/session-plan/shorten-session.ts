import type { MuscleId, SetEvent } from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord, type MovementPattern } from '@velmo/exercise-catalog';
import {
  countDoneSets,
  isExtraBlock,
  isForTrunkMuscles,
  type PlanBlock,
  plannedRepRange,
  type ReasonToken,
  type SessionPlan,
  secondsBeforeWork,
} from '@velmo/training-engine';
import { canBeShorter, FEWEST_ROUNDS, shorterBout, withSets } from './fewer-sets';
import { isAddedByUser } from './plan-blocks';

type Question = {
  readonly plan: SessionPlan;
  readonly events: readonly SetEvent[];
  readonly remainingMinutes: number;
  readonly sessionId?: string | undefined;
  /** The muscles that keep a set, however little time there is. */
  readonly selectedMuscles?: readonly MuscleId[] | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
};

export type ShorteningPreview = {
  readonly sessionId: string | null;
  readonly completedEvents: readonly SetEvent[];
  /** The blocks still to do, each with its sets that are left. */
  readonly remainingBlocks: readonly PlanBlock[];
  /** With the sets that are done. */
  readonly plan: SessionPlan;
  readonly trimmed: readonly {
    readonly exerciseId: string;
    readonly fromSets: number;
    readonly toSets: number;
  }[];
  readonly omittedExerciseIds: readonly string[];
  /** Those of the muscles to keep that have an exercise left. */
  readonly protectedMuscles: readonly MuscleId[];
  readonly estimatedRemainingSeconds: number;
  readonly budgetSeconds: number;
  readonly fitsBudget: boolean;
  readonly reasons: readonly ReasonToken[];
};

type Part = {
  readonly block: PlanBlock;
  readonly exercise: ExerciseRecord;
  readonly doneSets: number;
  readonly remainingSets: number;
  /** A drill or a stretch: these go before any lift loses a set. */
  readonly isExtra: boolean;
  /** What stays the longest has the highest. */
  readonly priority: number;
};
type KeptPart = Omit<Part, 'block'> & {
  /** A muscle has no other exercise. */
  readonly isOnlyOne: boolean;
  /** The user wants to keep its muscle, or has added it to the plan. */
  readonly isWanted: boolean;
  keptSets: number;
  /** Of a walk or a ride in one go the time can be cut too. */
  block: PlanBlock;
};

const COMPOUND_PATTERNS: readonly MovementPattern[] = [
  'horizontal_push',
  'horizontal_pull',
  'vertical_pull',
  'vertical_push',
  'squat',
  'hinge',
  'lunge',
  'dip',
];

/**
 * What stays of a running workout when the time gets short: big lifts and what is under way, each with enough sets to be worth
 * setting up for.
 */
export function previewActiveSessionShortening(question: Question): ShorteningPreview {
  const { plan, events, remainingMinutes, sessionId } = question;
  const budgetSeconds = Number.isFinite(remainingMinutes)
    ? Math.max(0, Math.round(remainingMinutes * 60))
    : 0;
  const completedEvents = events.filter(
    (event) =>
      event.completion === 'completed' &&
      !event.deletedAtUtc &&
      (sessionId === undefined || event.sessionId === sessionId),
  );
  const parts = partsOf(question, completedEvents);
  const lifts = parts.filter(({ isExtra }) => !isExtra);
  const { exercises: onlyOnes } = onePerMuscle(
    lifts,
    lifts.flatMap(({ exercise }) => directMuscles(exercise)),
  );
  const { exercises: wanted, muscles: protectedMuscles } = onePerMuscle(
    lifts,
    question.selectedMuscles ?? [],
  );
  // Whoever has put the whole workout together wants none of it more than the rest.
  const hasOthers = lifts.some((part) => !isAddedByUser(part.block));
  const kept = fitted(
    parts.map((part) => ({
      ...part,
      isOnlyOne: onlyOnes.has(part),
      isWanted: wanted.has(part) || (hasOthers && isAddedByUser(part.block)),
      keptSets: part.remainingSets,
    })),
    budgetSeconds,
  );
  const estimatedRemainingSeconds = totalSeconds(kept);
  const fitsBudget = estimatedRemainingSeconds <= budgetSeconds;
  return {
    sessionId: sessionId ?? null,
    completedEvents,
    remainingBlocks: kept
      .filter(({ keptSets }) => keptSets > 0)
      .map((part) => ({ ...part.block, sets: part.keptSets, estimatedSeconds: secondsLeft(part) })),
    plan: shortenedPlan(plan, kept),
    trimmed: kept
      .filter(({ keptSets, remainingSets }) => keptSets < remainingSets)
      .map(({ block, remainingSets, keptSets }) => ({
        exerciseId: block.exerciseId,
        fromSets: remainingSets,
        toSets: keptSets,
      })),
    omittedExerciseIds: [...unknownExercises(plan, parts), ...droppedExercises(kept)],
    protectedMuscles,
    estimatedRemainingSeconds,
    budgetSeconds,
    fitsBudget,
    reasons: [
      { code: 'SHORT_SESSION_PRIORITIZED_ESSENTIALS' },
      ...(protectedMuscles.length > 0 ? [{ code: 'SELECTED_MUSCLE_KEPT_MINIMUM' }] : []),
      ...(fitsBudget ? [] : [{ code: 'PROTECTED_MINIMUM_EXCEEDS_TIME' }]),
    ],
  };
}

function partsOf({ plan, catalog = EXERCISES }: Question, completedEvents: readonly SetEvent[]): Part[] {
  return plan.blocks.flatMap((block, position): Part[] => {
    const exercise = catalog.find(({ id }) => id === block.exerciseId);
    if (!exercise) return [];
    const events = completedEvents.filter(({ exerciseId }) => exerciseId === block.exerciseId);
    const doneSets = Math.min(block.sets, countDoneSets(events));
    const priority = (isCompound(exercise) ? 10 : 0) + (doneSets > 0 ? 5 : 0) - position / 10;
    return [
      {
        block: { ...block, repRange: plannedRepRange(block.repRange) },
        exercise,
        doneSets,
        remainingSets: block.sets - doneSets,
        isExtra: isExtraBlock(block),
        priority,
      },
    ];
  });
}

/** A crunch for the belly and its sides is no big lift for training both. */
const isCompound = (exercise: ExerciseRecord): boolean =>
  COMPOUND_PATTERNS.includes(exercise.pattern) ||
  (directMuscles(exercise).length > 1 && !isForTrunkMuscles(exercise));

/** The best exercise for each muscle, unless one that is under way trains it already. */
function onePerMuscle(
  parts: readonly Part[],
  muscles: readonly MuscleId[],
): { readonly exercises: ReadonlySet<Part>; readonly muscles: readonly MuscleId[] } {
  const started = parts.filter(({ doneSets }) => doneSets > 0);
  const covered = new Set(started.flatMap(({ exercise }) => directMuscles(exercise)));
  const exercises = new Set<Part>();
  const served: MuscleId[] = [];
  for (const muscle of muscles) {
    if (covered.has(muscle)) continue;
    const [best] = parts
      .filter(({ remainingSets, exercise }) => remainingSets > 0 && directMuscles(exercise).includes(muscle))
      .sort((one, other) => other.priority - one.priority);
    if (!best) continue;
    exercises.add(best);
    served.push(muscle);
    for (const trained of directMuscles(best.exercise)) covered.add(trained);
  }
  return { exercises, muscles: served };
}

/** Takes away what does the least until the rest fits, and fills the time that this leaves with what still has room in it. */
function fitted(parts: readonly KeptPart[], budgetSeconds: number): readonly KeptPart[] {
  while (totalSeconds(parts) > budgetSeconds) {
    const bout = boutToCut(parts);
    if (bout) {
      bout.block = shorterBout(bout.block, totalSeconds(parts) - budgetSeconds);
      continue;
    }
    const [part, sets] = nextToCut(parts) ?? [];
    if (!part || !sets) break;
    part.keptSets -= sets;
  }
  let next = nextToFill(parts, budgetSeconds);
  while (next) {
    next.keptSets += setsToAdd(next);
    next = nextToFill(parts, budgetSeconds);
  }
  return parts.map((part) =>
    isTooFewRounds(part) ? inOneGo(part, budgetSeconds - totalSeconds(parts)) : part,
  );
}

const isTooFewRounds = ({ block, doneSets, keptSets, remainingSets }: KeptPart): boolean =>
  block.intensity === 'intervals' &&
  doneSets === 0 &&
  keptSets > 0 &&
  keptSets < Math.min(FEWEST_ROUNDS, remainingSets);

/** An easy run or ride for all of the time that the rounds had, and that is left. */
function inOneGo(part: KeptPart, spareSeconds: number): KeptPart {
  const seconds = 60 * Math.floor((secondsLeft(part) + Math.max(0, spareSeconds)) / 60);
  const block: PlanBlock = {
    ...part.block,
    ...{ sets: 1, restSeconds: 0, durationSeconds: seconds, estimatedSeconds: seconds },
    intensity: 'zone2',
    reasons: [{ code: 'CARDIO_ZONE2' }],
  };
  return { ...part, block, remainingSets: 1, keptSets: 1 };
}

/**
 * What goes next, and how many of its sets. Drills go first, then the small exercises for muscles that keep another one. The
 * lifts share the rest of the loss, whether under way or not; rather than do one set of each, whole ones go next: those whose
 * muscles have another lift, and then the last ones.
 */
function nextToCut(parts: readonly KeptPart[]): readonly [part: KeptPart, sets: number] | undefined {
  const leastFirst = parts
    .filter(({ keptSets }) => keptSets > 0)
    .sort((one, other) => one.priority - other.priority);
  const lifts = leastFirst.filter(({ isExtra }) => !isExtra);
  // The only exercise is no workout less for having little time.
  const isAll = lifts.length === 1 && parts.every(({ doneSets }) => doneSets === 0);
  const open = lifts.filter(({ doneSets, isWanted }) => doneSets === 0 && !isWanted && !isAll);
  const spare = open.filter(({ isOnlyOne }) => !isOnlyOne);
  const small = spare.filter(({ exercise }) => !isCompound(exercise));
  const whole = (part: KeptPart | undefined) => part && ([part, part.keptSets] as const);
  const oneSet = (part: KeptPart | undefined) => part && ([part, 1] as const);
  return (
    whole(leastFirst.find(({ isExtra }) => isExtra)) ??
    oneSet(small.find(({ keptSets }) => keptSets > FEWEST_SETS)) ??
    whole(small[0]) ??
    oneSet(leastWorth(lifts, FEWEST_SETS)) ??
    whole(spare[0]) ??
    whole(lifts.length > 1 ? open[0] : undefined) ??
    oneSet(leastWorth(lifts, 1))
  );
}

/** What is done in one go gets shorter before any lift loses a set, once the drills are gone. */
const boutToCut = (parts: readonly KeptPart[]): KeptPart | undefined =>
  parts.some(({ isExtra, keptSets }) => isExtra && keptSets > 0)
    ? undefined
    : parts.find(({ block, exercise, keptSets }) => keptSets > 0 && canBeShorter(block, exercise));

/** The lift whose next sets do the most, of those that still fit; after these what was left out first. */
function nextToFill(parts: readonly KeptPart[], budgetSeconds: number): KeptPart | undefined {
  const isWarm = parts.some(({ isExtra, doneSets }) => !isExtra && doneSets > 0);
  const spareSeconds = budgetSeconds - totalSeconds(parts);
  const secondsOfNext = (part: KeptPart) =>
    secondsLeft({ ...part, keptSets: part.keptSets + setsToAdd(part) }) - secondsLeft(part);
  const worthOfNext = (part: KeptPart) => worthOfSet(part, setsOf(part) + 1);
  const fitting = parts.filter(
    (part) => part.keptSets < part.remainingSets && secondsOfNext(part) <= spareSeconds,
  );
  const [best] = fitting
    .filter(({ isExtra }) => !isExtra)
    .sort((one, other) => worthOfNext(other) - worthOfNext(one));
  return best ?? fitting.find(({ block }) => !isWarm || block.role !== 'warmup');
}

/** An exercise is hardly worth setting up for less. */
const FEWEST_SETS = 2;

/** A lift that went comes back with as many as it is worth setting up for. */
const setsToAdd = (part: KeptPart): number =>
  setsOf(part) > 0 ? 1 : Math.min(FEWEST_SETS, part.remainingSets);

/** The lift whose last set does the least, of those with more than so many. */
const leastWorth = (lifts: readonly KeptPart[], fewest: number): KeptPart | undefined =>
  lifts
    .filter((part) => setsOf(part) > fewest)
    .sort((one, other) => worthOfSet(one, setsOf(one)) - worthOfSet(other, setsOf(other)))[0];

const setsOf = ({ doneSets, keptSets }: KeptPart): number => doneSets + keptSets;

/** The first set does the most, and those of a big lift do twice as much. */
const worthOfSet = ({ exercise }: KeptPart, place: number): number => (isCompound(exercise) ? 2 : 1) / place;

const totalSeconds = (parts: readonly KeptPart[]): number =>
  parts.reduce((sum, part) => sum + secondsLeft(part), 0);

/** An exercise that is under way needs no setting up, but a rest before its next set. */
function secondsLeft({ block, exercise, doneSets, keptSets }: KeptPart): number {
  if (keptSets === 0) return 0;
  const seconds = withSets(block, exercise, keptSets).estimatedSeconds;
  if (doneSets === 0) return seconds;
  return seconds - secondsBeforeWork(block, exercise) + block.restSeconds;
}

function shortenedPlan(plan: SessionPlan, parts: readonly KeptPart[]): SessionPlan {
  const blocks: PlanBlock[] = [];
  const reservedExposure: SessionPlan['reservedExposure'] = {};
  let workSeconds = 0;
  for (const { block, exercise, doneSets, keptSets } of parts) {
    const sets = doneSets + keptSets;
    if (sets === 0) continue;
    const kept = withSets(block, exercise, sets);
    blocks.push(kept);
    workSeconds += kept.estimatedSeconds;
    for (const { muscleId, setCredit } of exercise.muscles) {
      reservedExposure[muscleId] = (reservedExposure[muscleId] ?? 0) + setCredit * sets;
    }
  }
  const whole = plan.blocks.reduce((sum, block) => sum + block.estimatedSeconds, 0);
  // What nobody plans takes its share of the time, however long that is.
  const bufferSeconds = Math.round(plan.bufferSeconds * Math.min(1, workSeconds / Math.max(1, whole)));
  const estimatedSeconds = plan.warmupSeconds + bufferSeconds + workSeconds;
  return { ...plan, blocks, bufferSeconds, estimatedSeconds, reservedExposure };
}

const unknownExercises = (plan: SessionPlan, parts: readonly Part[]): string[] => {
  const known = new Set(parts.map(({ exercise }) => exercise.id));
  return plan.blocks.map(({ exerciseId }) => exerciseId).filter((id) => !known.has(id));
};

const droppedExercises = (parts: readonly KeptPart[]): string[] =>
  parts
    .filter(({ remainingSets, keptSets }) => remainingSets > 0 && keptSets === 0)
    .map(({ exercise }) => exercise.id);
