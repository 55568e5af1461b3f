import {
  clamp,
  type LocalizedText,
  MS_PER_DAY,
  type MuscleId,
  onceEach,
  type SetEvent,
  type StartingLift,
} from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, isEasier } from '@velmo/exercise-catalog';
import {
  activeStartingLifts,
  adaptiveReasons,
  adaptiveSide,
  emptyBarKg,
  estimateBlockSeconds,
  FREE_WEIGHT_STEP_KG,
  groupedByExercise,
  isBigLift,
  isEasedToday,
  type LoadSuggestion,
  mainMuscle,
  type PlanBlock,
  performedSets,
  plannedLoadStepKg,
  type ReasonToken,
  reasonsThatHold,
  repsEased,
  sameStartingLiftMovement,
  smartWarmupCount,
  startingLiftPrescription,
  takesExternalLoad,
  type WarmupSet,
  warmupSetsFor,
} from '@velmo/training-engine';
import { holdOnReasons } from '../steadiness';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseSeconds } from './dose';
import { FEWEST_REPS } from './heavier-load';
import { isSameLift, isWeighed } from './lift-kinds';
import { loadAtHand, trainsInPounds, warmupLoadAtHand } from './loads-at-hand';
import { mostHeldInCare } from './most-held';
import { asDone, isOutgrown } from './outgrown';
import { type OwnLoad, ownLoad } from './own-load';
import { ownReps } from './own-reps';
import { lastLoadKg, pastSessions } from './past-sessions';
import type { PlannedLift } from './planned-lift';
import { loadLikeTold, relatedLoad } from './related-load';
import type { RepDay } from './rep-days';
import { HOPELESS_REPS, RETRY_DAYS } from './reps-lately';
import { hasHealedSince } from './time-away';
import { turnTold } from './turns-told';
import { dumbbellsUsed, mayHaveOneWeight } from './weights-at-home';

type Load = {
  readonly kg: number | null;
  readonly repRange: [number, number];
  readonly reasons: readonly ReasonToken[];
  readonly suggestion?: LoadSuggestion;
};

const REP_DAY_CODES: Readonly<Record<RepDay, string>> = {
  heavy: 'UNDULATION_HEAVY_DAY',
  volume: 'UNDULATION_VOLUME_DAY',
};

const LABELS = {
  history: { ar: 'من سجلك', en: 'From your own log' },
  self_report: { ar: 'من أوزان البداية', en: 'From your starting weights' },
  related: { ar: 'تقدير من تمرين مشابه', en: 'Estimated from a similar exercise' },
} satisfies Record<string, LocalizedText>;

export function loadedBlocks(
  picks: readonly PlannedLift[],
  today: Today,
  demand: Demand,
  before: readonly PlannedLift[] = [],
): PlanBlock[] {
  return picks.map((pick, index) => {
    const { exercise, dose } = pick;
    const loaded = loadedBlock(exercise, dose, today, demand);
    const turn = turnTold(pick, picks, today, demand);
    const block = turn
      ? { ...loaded, reasons: [...loaded.reasons, turn] }
      : withPlaceTold(loaded, exercise, picks, today, demand);
    const done = [...before, ...picks.slice(0, index)];
    if (!isLedUpTo(exercise, done)) return block;
    const { suggestedLoadKg, reasons } = block;
    const reps = repsToLeadUpTo(exercise, block, dose, today, demand);
    const warmupSets = warmupSetsOf(suggestedLoadKg, reps, reasons, exercise, today, demand);
    return ledUpTo(block, exercise, besideOthers(warmupSets, done, demand));
  });
}

/** Whoever did the most with the heaviest that they have would wonder where that lift has gone. */
function withPlaceTold(
  block: PlanBlock,
  exercise: ExerciseRecord,
  picks: readonly PlannedLift[],
  today: Today,
  demand: Demand,
): PlanBlock {
  const { now, request } = today;
  const sinceMs = Date.parse(now) - DAYS_TO_WONDER * MS_PER_DAY;
  const done = groupedByExercise(performedSets(request.events, now));
  const isNewForMuscle = (each: PlannedLift) =>
    !done.has(each.exercise.id) && mainMuscle(each.exercise) === mainMuscle(exercise);
  if (picks.find(isNewForMuscle)?.exercise !== exercise) return block;
  const alike = [...done].flatMap(([id, sets]) => {
    const [other, last] = [exerciseById(id), sets.at(-1)];
    const isAlike = other && last && isBigLift(other) && mainMuscle(other) === mainMuscle(exercise);
    return isAlike ? [{ other, sessionId: last.sessionId, atMs: Date.parse(last.occurredAtUtc) }] : [];
  });
  // What has had its place since may have left it for another reason.
  const latest = alike.reduce((one, each) => (each.atMs > one.atMs ? each : one), alike[0] ?? NONE);
  const gone = alike.find(
    ({ other, sessionId }) =>
      sessionId === latest.sessionId &&
      !picks.some((pick) => pick.exercise.id === other.id) &&
      !isSameLift(other, exercise) &&
      !isEasier(exercise, other) &&
      isOutgrown(other, today, demand),
  );
  if (!gone || latest.atMs < sinceMs) return block;
  const { name } = gone.other;
  const reason = { code: 'IN_PLACE_OF_EASY_LIFT', args: { nameAr: name.ar, nameEn: name.en } };
  return { ...block, reasons: [...block.reasons, reason] };
}
const DAYS_TO_WONDER = 14;
const NONE = { sessionId: '', atMs: 0 };

/** On a lighter day a body that is warm already has no more sets before the few easy ones than one. */
const besideOthers = (
  warmupSets: readonly WarmupSet[],
  before: readonly PlannedLift[],
  { fewerSets }: Demand,
): readonly WarmupSet[] => (before.length > 0 && fewerSets > 0 ? warmupSets.slice(-1) : warmupSets);

/** The first big lift for a muscle is led up to; what follows finds it warm. */
const isLedUpTo = (exercise: ExerciseRecord, before: readonly PlannedLift[]): boolean =>
  isBigLift(exercise) && !before.some((earlier) => mainMuscle(earlier.exercise) === mainMuscle(exercise));

/** With more reps a lift is light enough to begin at once. */
const MOST_REPS_WITH_WARMUP = 12;

/** Sets that got long only because nothing heavier is near still have one before them, and short ones after a big step no more. */
function repsToLeadUpTo(
  exercise: ExerciseRecord,
  planned: Pick<PlanBlock, 'repRange'>,
  dose: Dose,
  today: Today,
  demand: Demand,
): number {
  // The sets of who is tired are short, and no heavier than on any other day.
  const { repRange } = isEasedToday(dose.reasons) ? loadOfRested(exercise, dose, today, demand) : planned;
  const [fewest] = dose.repRange;
  return clamp(repRange[0], fewest, Math.max(MOST_REPS_WITH_WARMUP, fewest));
}

/** For so many days after an injury the movements that it kept out leave so much in reserve. */
const HEALED_DAYS = 7;
const HEALED_RIR = 3;

/** A dose that knows how many reps the log leads to, and what leads up to its load after the lifts before: both take their time. */
export function withOwnTime(
  exercise: ExerciseRecord,
  dose: Dose,
  today: Today,
  demand: Demand,
  before: readonly PlannedLift[],
): Dose {
  const { kg, repRange, reasons } = loadFor(exercise, dose, today, demand);
  const reps = repsToLeadUpTo(exercise, { repRange }, dose, today, demand);
  const isLed = isLedUpTo(exercise, before);
  const warmupSets = isLed ? warmupSetsOf(kg, reps, reasons, exercise, today, demand) : [];
  return {
    ...dose,
    mostReps: repRange[1],
    suggestedLoadKg: kg,
    warmupSets: [...besideOthers(warmupSets, before, demand)],
  };
}

/** The finished block of an exercise, with the load that the user's own past tells. */
export function loadedBlock(exercise: ExerciseRecord, usual: Dose, today: Today, demand: Demand): PlanBlock {
  const hasJustHealed = hasHealedSince(Date.parse(today.now) - HEALED_DAYS * MS_PER_DAY, exercise, today);
  const dose = hasJustHealed ? { ...usual, targetRir: Math.max(HEALED_RIR, usual.targetRir) } : usual;
  const { kg, repRange, reasons, suggestion } = loadFor(exercise, dose, today, demand);
  const isFirstTime = hasCode(reasons, FIRST_TIME) || hasCode(reasons, RELATED);
  return {
    exerciseId: exercise.id,
    sets: dose.sets,
    repRange,
    restSeconds: dose.restSeconds,
    targetRir: isFirstTime ? Math.max(FIRST_TIME_RIR, dose.targetRir) : dose.targetRir,
    suggestedLoadKg: kg,
    durationSeconds: dose.durationSeconds,
    ...(dose.tempo && { tempo: dose.tempo }),
    estimatedSeconds: doseSeconds({ ...dose, mostReps: repRange[1], warmupSets: [] }, exercise),
    sidePolicy: adaptiveSide(exercise, today.profile.adaptiveLimits).sidePolicy,
    reasons: [
      ...dose.reasons,
      ...reasonsThatHold(
        [...repDayReason(dose, repRange), ...reasons],
        exercise,
        kg,
        lastLoadKg(exercise, today, demand),
      ),
      ...(isFirstTime && standsInForAnother(exercise, today) ? [{ code: 'NEW_EXERCISE_TO_TRY' }] : []),
      ...holdOnReasons(exercise, today),
      ...adaptiveReasons(exercise, today.profile.adaptiveLimits),
    ],
    ...(suggestion && { loadSuggestion: suggestion }),
  };
}

/** Whoever has trained a muscle for weeks would wonder where its small exercise has gone. */
function standsInForAnother(exercise: ExerciseRecord, { now, request }: Today): boolean {
  const weeksAgo = new Date(Date.parse(now) - WEEKS_OF_HABIT * 7 * MS_PER_DAY).toISOString();
  const since = isBigLift(exercise) ? undefined : smallWorkSince(request.events).get(mainMuscle(exercise));
  return since !== undefined && since < weeksAgo;
}

const WEEKS_OF_HABIT = 2;

/** When each muscle was first trained by a small exercise. */
const smallWorkSince = onceEach((events: readonly SetEvent[]): ReadonlyMap<MuscleId | undefined, string> => {
  const first = new Map<MuscleId | undefined, string>();
  for (const { exerciseId, kind, occurredAtUtc } of events) {
    const exercise = kind === 'working' ? exerciseById(exerciseId) : undefined;
    if (!exercise || isBigLift(exercise)) continue;
    const muscle = mainMuscle(exercise);
    const known = first.get(muscle);
    if (known === undefined || occurredAtUtc < known) first.set(muscle, occurredAtUtc);
  }
  return first;
});

/** What a day is called, as long as a heavy one has few reps. */
const repDayReason = (
  { repDay, repRange: [, mostOfHeavyDay] }: Dose,
  [fewest]: Load['repRange'],
): ReasonToken[] =>
  repDay && (repDay === 'volume' || fewest <= mostOfHeavyDay) ? [{ code: REP_DAY_CODES[repDay] }] : [];

/** The block with lighter sets that lead up to its load, and the time that they take. */
export function withWarmupSets(
  block: PlanBlock,
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
  reps = block.repRange[0],
): PlanBlock {
  const { suggestedLoadKg, reasons } = block;
  return ledUpTo(block, exercise, warmupSetsOf(suggestedLoadKg, reps, reasons, exercise, today, demand));
}

export function ledUpTo(
  block: PlanBlock,
  exercise: ExerciseRecord,
  warmupSets: readonly WarmupSet[],
): PlanBlock {
  if (warmupSets.length === 0) return block;
  const led = { ...block, warmupSets: [...warmupSets] };
  return { ...led, estimatedSeconds: estimateBlockSeconds(led, exercise) };
}

function warmupSetsOf(
  loadKg: number | null,
  reps: number,
  reasons: readonly ReasonToken[],
  exercise: ExerciseRecord,
  today: Today,
  { formula }: Demand,
): WarmupSet[] {
  const { equipment } = today;
  // A careful estimate is light enough for a single one.
  const most = hasCode(reasons, RELATED) ? 1 : Number.POSITIVE_INFINITY;
  const warmupSets = warmupSetsFor({
    count: Math.min(
      most,
      formula.smartWarmupSets ? smartWarmupCount(reps, isBigLift(exercise)) : formula.warmupSets,
    ),
    workingLoadKg: loadKg,
    exercise,
    incrementKg: Math.max(FREE_WEIGHT_STEP_KG, plannedLoadStepKg(exercise, equipment)),
    emptyImplementKg: emptyBarKg(exercise, equipment),
    unit: trainsInPounds(today) ? 'lb' : 'kg',
    atHand: (kg) => warmupLoadAtHand(kg, exercise, today),
  });
  return mayHaveOneWeight(exercise, equipment)
    ? warmupSets.filter((set) => dumbbellsUsed(today.request).includes(set.loadKg))
    : warmupSets;
}

/** Who is tired does a rep less with the load of any other day, rather than as many with a lighter one. */
function loadFor(exercise: ExerciseRecord, dose: Dose, today: Today, demand: Demand): Load {
  const usual = loadOfRested(exercise, dose, today, demand);
  if (!isEasedToday(dose.reasons)) return usual;
  const last = pastSessions(exercise, today, demand).find(({ kg }) => kg === (usual.kg ?? 0));
  const [low, high] = usual.repRange;
  const repRange: [number, number] = [repsEased(low, last?.fewestReps), repsEased(high)];
  const { targetRir } = dose;
  return {
    ...usual,
    repRange,
    ...(usual.suggestion && { suggestion: { ...usual.suggestion, repRange, targetRir } }),
  };
}

const loadOfRested = (exercise: ExerciseRecord, dose: Dose, today: Today, demand: Demand): Load =>
  usualLoad(
    exercise,
    isEasedToday(dose.reasons) ? { ...dose, targetRir: dose.targetRir - 1 } : dose,
    today,
    demand,
  );

function usualLoad(exercise: ExerciseRecord, dose: Dose, today: Today, demand: Demand): Load {
  if (dose.durationSeconds !== null && !takesExternalLoad(exercise)) {
    return { kg: null, repRange: dose.repRange, reasons: [] };
  }
  if (!isWeighed(exercise)) {
    const { repRange, reason } = ownReps(exercise, dose, today, demand);
    return { kg: null, repRange, reasons: reason ? [reason] : [] };
  }
  const own = ownLoad(exercise, dose, today, demand);
  if (own) {
    const [low, high] = dose.repRange;
    const repRange: Load['repRange'] = isAnotherTry(own, today)
      ? [Math.min(low, FEWEST_REPS), high]
      : own.repRange;
    return {
      kg: own.kg,
      repRange,
      reasons: [own.reason],
      suggestion: {
        ...suggestionFor(exercise, { ...dose, repRange }, own.kg, 'history', {
          loadKg: own.last.kg,
          // The most tired set may be one more than are planned, and isn't shown beside them.
          reps: asDone(own.last).firstReps,
        }),
        ...(own.isSought && repRange[1] <= dose.repRange[1] && { confidence: 'low' as const }),
      },
    };
  }
  return (
    firstLoadOf(exercise, dose, today, demand) ?? {
      kg: null,
      repRange: dose.repRange,
      reasons: [{ code: FIRST_TIME }],
    }
  );
}

/** What hardly went once, and has waited until its user got stronger, tells nothing of how often it goes now. */
const isAnotherTry = ({ kg, last }: OwnLoad, { now }: Today): boolean =>
  kg >= last.kg && last.firstReps < HOPELESS_REPS && Date.parse(now) - last.atMs >= RETRY_DAYS * MS_PER_DAY;

type Asked = Pick<Dose, 'repRange' | 'targetRir'>;

/** What somebody begins with who has never logged a lift: as they told it, or by others like it that they logged or told. */
export const firstLoadOf = (
  exercise: ExerciseRecord,
  asked: Asked,
  today: Today,
  demand: Demand,
): Load | null => {
  const told = reportedLoad(exercise, asked, today) ?? loadLikeOthers(exercise, asked, today, demand);
  if (told) return told;
  const like = loadLikeTold(exercise, asked, today);
  return like && estimatedLoad(exercise, asked, like.kg, like.lift);
};

/** Without any past the user finds the load; a guess would be worse than none. */
const FIRST_TIME = 'FIRST_TIME_CALIBRATION_SET';
const RELATED = 'LOAD_ESTIMATED_FROM_RELATED';
const hasCode = (reasons: readonly ReasonToken[], code: string): boolean =>
  reasons.some((reason) => reason.code === code);
/** Nobody learns a lift at its hardest, however hard the week is. */
const FIRST_TIME_RIR = 2;

/** Who has never done a lift, but one like it, begins with a careful share of that. */
function loadLikeOthers(exercise: ExerciseRecord, dose: Asked, today: Today, demand: Demand): Load | null {
  const related = relatedLoad(exercise, dose, today, demand);
  if (!related) return null;
  const { kg, repRange, exerciseId, done } = related;
  const suggestion = suggestionFor(exercise, { ...dose, repRange }, kg, 'related', done);
  return {
    kg,
    repRange,
    reasons: [{ code: RELATED }],
    suggestion: { ...suggestion, relatedExerciseId: exerciseId },
  };
}

/** What the user told of this lift, or of the same one with a bar or with dumbbells, until a log tells more of that. */
function reportedLoad(exercise: ExerciseRecord, dose: Asked, today: Today): Load | null {
  const { profile, equipment, request } = today;
  const lifts = activeStartingLifts(profile, request.events, request.now);
  const own = lifts.find((each) => sameStartingLiftMovement(each, exercise, equipment.id));
  const isLogged = (id: string) =>
    performedSets(request.events, request.now).some(({ exerciseId }) => exerciseId === id);
  const lift =
    own ??
    lifts.find(
      ({ exerciseId }) => isOnOtherWeights(exercise, exerciseById(exerciseId)) && !isLogged(exerciseId),
    );
  if (!lift) return null;
  const { startKg } = startingLiftPrescription(lift, {
    profile,
    equipment,
    now: request.now,
    bodyweightKg: request.bodyweightKg,
    exercise,
    reps: dose.repRange[0],
    rir: dose.targetRir,
  });
  if (startKg === null) return null;
  const toldKg = Math.min(own ? startKg : startKg * ESTIMATE_SHARE, mostHeldInCare(exercise, today));
  const kg = loadAtHand(toldKg, exercise, today, 'down');
  const estimate = estimatedLoad(exercise, dose, kg, lift);
  return own ? { ...estimate, reasons: [{ code: 'LOAD_FROM_SELF_REPORT' }] } : estimate;
}

/** A load by what the user told of another lift. */
function estimatedLoad(exercise: ExerciseRecord, dose: Asked, kg: number, lift: StartingLift): Load {
  const name = exerciseById(lift.exerciseId)?.name;
  const args = { liftAr: name?.ar ?? '', liftEn: name?.en ?? '' };
  return {
    kg,
    repRange: dose.repRange,
    reasons: [{ code: 'LOAD_ESTIMATED_FROM_SELF_REPORT', args }],
    suggestion: suggestionFor(exercise, dose, kg, 'self_report', lift),
  };
}

/** Dumbbells ask for more balance than a bar. */
const ESTIMATE_SHARE = 0.9;
const FREE_WEIGHTS: readonly ExerciseRecord['loadSemantics'][] = ['barTotal', 'perDumbbell'];

const isOnOtherWeights = (exercise: ExerciseRecord, told: ExerciseRecord | undefined): boolean =>
  told !== undefined &&
  told.progressionFamily === exercise.progressionFamily &&
  told.angle === exercise.angle &&
  told.loadSemantics !== exercise.loadSemantics &&
  [told, exercise].every(
    ({ loadSemantics, oneImplement, unilateral }) =>
      FREE_WEIGHTS.includes(loadSemantics) && !oneImplement && !unilateral,
  );

const CONFIDENCE = { history: 'high', self_report: 'medium', related: 'low' } as const;

function suggestionFor(
  { id, loadSemantics }: ExerciseRecord,
  { repRange, targetRir }: Asked,
  loadKg: number,
  source: keyof typeof LABELS,
  reference: { readonly loadKg: number; readonly reps: number | null },
): LoadSuggestion {
  return {
    exerciseId: id,
    loadKg,
    repRange,
    targetRir,
    loadSemantics,
    source,
    confidence: CONFIDENCE[source],
    relatedExerciseId: null,
    label: LABELS[source],
    reasons: [],
    basis: {
      referenceLoadKg: reference.loadKg,
      referenceReps: reference.reps,
      conversionFactor: null,
      discount: null,
      roundedTo: null,
      capKg: null,
    },
  };
}
