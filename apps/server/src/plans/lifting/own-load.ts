import { groupBy, MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  bestEstimatedOneRepMax,
  comparableExerciseHistory,
  detrainingFactor,
  FREE_WEIGHT_STEP_KG,
  loadForReps,
  loadsRegion,
  loadToKg,
  performedSets,
  plannedLoadStepKg,
  type ReasonToken,
  roundPlannedLoadKg,
  SHORTEST_INJURY_DAYS,
  setsSince,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { isBigLift, mainMuscle } from './lift-kinds';

/** What the user's log says about the next load of an exercise. */
export type OwnLoad = {
  readonly kg: number;
  readonly repRange: [number, number];
  readonly reason: ReasonToken;
  /** The set that it rests on. */
  readonly last: LastSession;
};

/** The heaviest load of a session, with the reps of its first set and the fewest done at it. */
type LastSession = {
  readonly kg: number;
  readonly firstReps: number;
  readonly reps: number;
  readonly atMs: number;
  readonly isInPounds: boolean;
};

/** Later sets lose a few reps to the earlier ones, however strong somebody gets. */
const MOST_REPS_LOST = 2;
const hasReached = ({ firstReps, reps }: LastSession, top: number): boolean =>
  firstReps >= top && reps >= top - MOST_REPS_LOST;

/** After so many days the first session back starts lighter. */
const BREAK_DAYS = 21;
const AFTER_BREAK_SHARE = 0.95;
/** The first session with what an injury has kept out. */
const AFTER_INJURY_SHARE = 0.8;
/** A set is worth so much of one to a muscle that it really trains. */
const LEAST_CREDIT = 0.5;
const LIGHT_WEEK_PERCENT = 10;
/** Where the next lighter load is further away than this, a lighter week keeps the load and does with fewer reps. */
const LEAST_LIGHT_SHARE = 0.8;
/** A load that rises by more than this waits for some extra reps. */
const MOST_RISE = 0.1;
/** What a pull-up moves at least before any weight is added. */
const LIGHTEST_BODY_KG = 45;
const EXTRA_REPS = 4;
const MOST_REPS = 20;
/** Sets get this long only where the next load is far away. */
const MOST_REPS_BEFORE_BIG_STEP = 25;
/** A new load that allows fewer is out of reach. */
const FEWEST_REPS = 5;
/** A load that can be lifted so often is half of what can be lifted once. */
const REPS_TO_DOUBLE = 30;
/** From here on the smallest plates would let a load grow by next to nothing. */
const HEAVY_KG = 50;
/** Dumbbells, plates and stacks with pounds on them go up by five. */
const POUND_STEP_KG = 5 * 0.453_592_37;

/** Rep by rep, then load by load: more weight once the sets have reached the top of the range. */
export function ownLoad(exercise: ExerciseRecord, dose: Dose, today: Today, demand: Demand): OwnLoad | null {
  const last = lastSession(exercise, today, demand);
  if (!last) return null;
  const [low, high] = dose.repRange;
  const next = (kg: number, code: string, repRange = dose.repRange): OwnLoad => ({
    kg,
    repRange,
    reason: { code },
    last,
  });

  const daysAgo = (Date.parse(today.now) - last.atMs) / MS_PER_DAY;
  const wasAway = daysAgo > BREAK_DAYS;
  const restDays = wasAway ? longestRestDays(exercise, last.atMs, today) : daysAgo;
  const hasRested = restDays > BREAK_DAYS;
  const restedShare = hasRested ? detrainingFactor(restDays) * AFTER_BREAK_SHARE : 1;
  if (hasHealedSince(last, exercise, today)) {
    const kg = easier(last.kg, Math.min(AFTER_INJURY_SHARE, restedShare), exercise, today);
    return next(kg, 'LOAD_REDUCED_AFTER_BREAK');
  }
  const lightShare = 1 - LIGHT_WEEK_PERCENT / 100;
  if (demand.isLightOn(today.now) && lightShare < restedShare) {
    const kg = easier(last.kg, lightShare, exercise, today);
    if (!isAssisted(exercise) && kg < last.kg * LEAST_LIGHT_SHARE) {
      return next(last.kg, 'LOAD_FROM_OWN_HISTORY');
    }
    const percent = Math.round(Math.abs(1 - kg / last.kg) * 100);
    const reason = { code: 'LOAD_ESTIMATE_DELOAD', args: { percent } };
    return { ...next(kg, reason.code), reason };
  }
  if (hasRested) {
    const kg = slightlyEasier(last.kg, restedShare, exercise, today);
    return next(kg, kg === last.kg ? 'LOAD_HELD_FOR_REP_PROGRESSION' : 'LOAD_REDUCED_AFTER_BREAK');
  }
  if (last.reps < low && overshootsWithLess(last, dose, exercise, today)) {
    return next(last.kg, 'LOAD_HELD_FOR_REP_PROGRESSION', [last.reps, high]);
  }
  // Nobody comes back to more than they left. Who always trains this rarely has been held back once already.
  const isReturn = wasAway || demand.isBack;
  const wasAlso = (fits: (session: LastSession) => boolean): boolean => {
    const earlier = lastSession(exercise, today, demand, last.atMs);
    return earlier?.kg === last.kg && fits(earlier);
  };
  // One bad day takes no weight away again, unless the session was about other reps.
  const isShort = (session: LastSession) => !hasReached(session, low);
  const isTooHeavy = isShort(last) && (last.firstReps < low - MOST_REPS_LOST || wasAlso(isShort));
  if (isTooHeavy || (last.reps > high + EXTRA_REPS && !isReturn)) {
    const kg = loadForOtherReps(exercise, dose, today);
    // Never against what the last session has shown.
    if (kg !== null && kg > last.kg === last.reps > high) return next(kg, 'LOAD_FROM_OWN_HISTORY');
  }
  if (!hasReached(last, high) || (isReturn && !wasAlso((session) => hasReached(session, high)))) {
    return next(last.kg, 'LOAD_HELD_FOR_REP_PROGRESSION');
  }
  const isMissing = (top: number) => isMissingHere(last, top, exercise, today, demand);
  return afterFullRange(last, dose, exercise, today, next, isMissing);
}

/** Nothing can be added to one's own body: more reps once every set reached the top, and then a harder exercise. */
export function ownReps(
  exercise: ExerciseRecord,
  { repRange }: Dose,
  today: Today,
  demand: Demand,
): Pick<OwnLoad, 'repRange'> & { readonly reason?: ReasonToken } {
  const usual = { repRange, reason: { code: 'BODYWEIGHT_REPS_PROGRESSION' } };
  const sets = lastSets(exercise, today, demand);
  if (sets.length === 0) return { repRange };
  const reps = Math.min(...sets.map((set) => set.reps ?? 0));
  const isRecent =
    Date.parse(today.now) - Date.parse(sets[0]?.occurredAtUtc ?? '') <= BREAK_DAYS * MS_PER_DAY;
  if (!isRecent || reps < repRange[1] || demand.isLightOn(today.now)) return usual;
  return {
    repRange: [Math.min(repRange[1], MOST_REPS - EXTRA_REPS), MOST_REPS],
    reason: reps < MOST_REPS ? usual.reason : { code: 'TRY_HARDER_VARIATION' },
  };
}

/**
 * The longest time since a moment for which nothing kept the strength for an exercise. Small ones take turns: nobody gets
 * weaker while others train the same muscle. A big lift has to be done itself.
 */
function longestRestDays(exercise: ExerciseRecord, sinceMs: number, { request, now }: Today): number {
  const muscle = mainMuscle(exercise);
  const trains = (id: string): boolean =>
    exerciseById(id)?.muscles.some(
      ({ muscleId, setCredit }) => muscleId === muscle && setCredit >= LEAST_CREDIT,
    ) ?? false;
  const others = isBigLift(exercise) ? [] : setsSince(performedSets(request.events, now), sinceMs);
  let [lastMs, longestMs] = [sinceMs, 0];
  for (const { completion, exerciseId, kind, occurredAtUtc } of others) {
    if (completion !== 'completed' || kind !== 'working' || !trains(exerciseId)) continue;
    const atMs = Date.parse(occurredAtUtc);
    longestMs = Math.max(longestMs, atMs - lastMs);
    lastMs = atMs;
  }
  return Math.max(longestMs, Date.parse(now) - lastMs) / MS_PER_DAY;
}

/** Whether the last session lies before an injury, now over, that the exercise would have strained. */
const hasHealedSince = ({ atMs }: LastSession, exercise: ExerciseRecord, { request, now }: Today): boolean =>
  (request.profile.programAdjustments ?? []).some(
    ({ kind, regions, startsAtUtc, endsAtUtc }) =>
      kind === 'injury' &&
      endsAtUtc !== null &&
      Date.parse(endsAtUtc) - Date.parse(startsAtUtc) >= SHORTEST_INJURY_DAYS * MS_PER_DAY &&
      Date.parse(endsAtUtc) > atMs &&
      Date.parse(endsAtUtc) <= Date.parse(now) &&
      regions.some((region) => loadsRegion(exercise, region)),
  );

const TIMES_DUE = 2;

/** Whether heavier dumbbells were due more than once, and never came: the place hasn't got them. */
function isMissingHere(
  last: LastSession,
  top: number,
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): boolean {
  if (exercise.loadSemantics !== 'perDumbbell') return false;
  let timesDue = 0;
  let session = lastSession(exercise, today, demand, last.atMs);
  while (session?.kg === last.kg && timesDue < TIMES_DUE) {
    if (hasReached(session, top)) timesDue += 1;
    session = lastSession(exercise, today, demand, session.atMs);
  }
  return timesDue === TIMES_DUE;
}

function afterFullRange(
  last: LastSession,
  { repRange: [low, high], targetRir }: Dose,
  exercise: ExerciseRecord,
  today: Today,
  next: (kg: number, code: string, repRange?: [number, number]) => OwnLoad,
  isMissing: (top: number) => boolean,
): OwnLoad {
  const { kg, reps } = last;
  const harderKg = oneStepHarder(last, exercise, today);
  const rise = Math.abs(harderKg - kg) / movedKg(kg, exercise);
  const repsAfterStep = (repsBefore: number) => Math.floor(repsWith(1 + rise, repsBefore, targetRir));
  const repsForLow = Math.ceil(repsWith(1 / (1 + rise), low, targetRir));
  const extraReps = Math.min(MOST_REPS_BEFORE_BIG_STEP, Math.max(high + EXTRA_REPS, repsForLow));
  const top = rise <= MOST_RISE ? high : extraReps;
  const isFar = harderKg === kg || repsAfterStep(MOST_REPS_BEFORE_BIG_STEP) < FEWEST_REPS;
  if (isFar || isMissing(top)) {
    // Nothing heavier is within reach, which leaves more reps and then a harder exercise.
    const code = reps < MOST_REPS ? 'REPS_EXTENDED_SMALL_STEPS' : 'TRY_HARDER_VARIATION';
    return next(kg, code, [Math.min(high, MOST_REPS - EXTRA_REPS), MOST_REPS]);
  }
  if (rise <= MOST_RISE) {
    const args = { reps: Math.min(high, Math.max(low, repsAfterStep(reps))) };
    const reason = { code: 'LOAD_STEP_FROM_ESTIMATED_MAX', args };
    return { ...next(harderKg, reason.code), reason };
  }
  return hasReached(last, extraReps)
    ? next(harderKg, 'LOAD_STEP_AFTER_EXTRA_REPS', [Math.min(low, repsAfterStep(reps)), high])
    : next(kg, 'REPS_EXTENDED_SMALL_STEPS', [Math.min(high, reps), extraReps]);
}

/** Help takes off less than the body weighs, so that a little less of it makes no great difference. */
function movedKg(kg: number, exercise: ExerciseRecord): number {
  if (isAssisted(exercise)) return LIGHTEST_BODY_KG;
  return exercise.loadSemantics === 'addedToBodyweight' ? LIGHTEST_BODY_KG + kg : kg;
}

/** Whether the next lighter load would be as far above the range as this one is below it: no use to go back to. */
function overshootsWithLess(
  { kg, reps }: LastSession,
  { repRange: [, high], targetRir }: Dose,
  exercise: ExerciseRecord,
  { equipment }: Today,
): boolean {
  if (reps < FEWEST_REPS || isAssisted(exercise)) return false;
  const lighterKg = roundPlannedLoadKg(kg - 0.01, exercise, equipment, 'down');
  return lighterKg < kg && repsWith(lighterKg / kg, reps, targetRir) > high;
}

/** How often a load of this ratio to another can be lifted by who has lifted that one so many times. */
const repsWith = (ratio: number, reps: number, rir: number): number =>
  REPS_TO_DOUBLE * ((1 + (reps + rir) / REPS_TO_DOUBLE) / ratio - 1) - rir;

function lastSession(
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
  beforeMs?: number,
): LastSession | null {
  const sets = lastSets(exercise, today, demand, beforeMs).flatMap(({ load, reps, occurredAtUtc }) => {
    const kg = loadToKg(load);
    if (kg === null || kg <= 0 || reps === null) return [];
    return [{ kg, reps, atMs: Date.parse(occurredAtUtc), isInPounds: load.unit === 'lb' }];
  });
  const [first, ...others] = sets;
  if (!first) return null;
  const hardest = others.reduce((best, set) => (isHarder(exercise, set.kg, best.kg) ? set : best), first);
  const reps = sets.filter(({ kg }) => kg === hardest.kg).map((set) => set.reps);
  return { ...hardest, firstReps: reps[0] ?? 0, reps: Math.min(...reps), atMs: first.atMs };
}

/** Of the last session that had the exercise. Weeks for recovery were meant to be easy and show nothing. */
function lastSets(
  exercise: ExerciseRecord,
  { request }: Today,
  demand: Demand,
  beforeMs = Number.POSITIVE_INFINITY,
): readonly SetEvent[] {
  const history = comparableExerciseHistory({
    events: request.events,
    now: request.now,
    exercise,
    userId: request.profile.id,
  });
  const sessions = [...groupBy(history, ({ sessionId }) => sessionId).values()].filter(
    ([first]) => first && Date.parse(first.occurredAtUtc) < beforeMs,
  );
  const hard = sessions.findLast(([first]) => first && !demand.isLightOn(first.occurredAtUtc));
  return hard ?? sessions.at(-1) ?? [];
}

/** What the user's strength allows for reps that the last session wasn't about. */
function loadForOtherReps(
  exercise: ExerciseRecord,
  dose: Dose,
  { request, equipment }: Today,
): number | null {
  // Of a weighted pull-up the log knows only the added weight.
  if (exercise.loadSemantics === 'addedToBodyweight') return null;
  const best = bestEstimatedOneRepMax({ events: request.events, now: request.now, exerciseId: exercise.id });
  if (!best) return null;
  return roundPlannedLoadKg(
    loadForReps(best.kg, dose.repRange[0], dose.targetRir),
    exercise,
    equipment,
    'down',
  );
}

const isAssisted = ({ loadSemantics }: ExerciseRecord): boolean => loadSemantics === 'assistance';

/** Help makes an exercise easier: less of it is more work. */
const isHarder = (exercise: ExerciseRecord, kg: number, than: number): boolean =>
  isAssisted(exercise) ? kg < than : kg > than;

const easier = (kg: number, share: number, exercise: ExerciseRecord, { equipment }: Today): number =>
  isAssisted(exercise)
    ? roundPlannedLoadKg(kg / share, exercise, equipment, 'up')
    : roundPlannedLoadKg(kg * share, exercise, equipment, 'down');

/** As `easier`, but where the steps are big a few percent don't cost a whole one. */
function slightlyEasier(kg: number, share: number, exercise: ExerciseRecord, today: Today): number {
  const easierKg = easier(kg, share, exercise, today);
  const isFar = !isAssisted(exercise) && easierKg < kg * share * (1 - MOST_RISE);
  const nearestKg = roundPlannedLoadKg(kg * share, exercise, today.equipment);
  return isFar && nearestKg <= kg * share * (1 + MOST_RISE) ? nearestKg : easierKg;
}

function oneStepHarder(
  { kg, isInPounds }: LastSession,
  exercise: ExerciseRecord,
  { equipment }: Today,
): number {
  // A step of whole kilograms would come back to the same load in pounds.
  if (isInPounds && !isAssisted(exercise)) return kg + POUND_STEP_KG;
  const rounded = (wishedKg: number, direction: 'up' | 'down') =>
    roundPlannedLoadKg(wishedKg, exercise, equipment, direction);
  const stepKg = plannedLoadStepKg(exercise, equipment);
  if (isAssisted(exercise)) return kg > stepKg ? rounded(kg - stepKg, 'down') : kg;
  const harderKg = rounded(kg + (kg >= HEAVY_KG ? Math.max(stepKg, FREE_WEIGHT_STEP_KG) : stepKg), 'down');
  return harderKg > kg ? harderKg : Math.max(kg, rounded(kg + 0.01, 'up'));
}
