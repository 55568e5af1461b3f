import { type EquipmentProfile, MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  autoregulateNextSet,
  bodyKgBesideLoad,
  DAYS_TO_TRY_AGAIN,
  emptyImplementKg,
  estimateOneRepMax,
  hasListedLoads,
  LOST_REPS,
  loadClassOf,
  loadInUnitKg,
  loadStepAtKg,
  loadToKg,
  MOST_REPS,
  movedKg,
  type NextSetChange,
  needsCalibration,
  type PlanBlock,
  REPS_TO_DOUBLE,
  REPS_UNCOUNTED,
  RIR_OF_CAREFUL,
  RIR_UNCOUNTED,
  repsAtLoad,
  repsLeaving,
  repsThatTell,
  resolveTrainingFormula,
  stepInUnitKg,
  tooHeavyKg,
} from '@velmo/training-engine';
import { changeWorkoutSets, setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';
import { type LoadUnit, prefillLoad } from '../basics/units/load-units';
import { isWodMovement } from '../training/session-plan/wod-rows';
import { mayTryOut } from './may-try-out';
import { plannedSetLoadKg, plannedSetReps } from './planned-sets';

type LoggedSet = Pick<EquipmentProfile, 'incrementsKg' | 'implementWeightsKg' | 'availableLoadsKg'> & {
  /** The set log, with the logged set in it. */
  readonly sets: readonly SetEvent[];
  readonly completed: SetEvent;
  /** The exercise in the session's plan. */
  readonly block?: PlanBlock | undefined;
  readonly profile: TrainingProfile;
  readonly availability?: EquipmentProfile['availability'] | undefined;
  readonly now: string;
  /** Whether it was done before, with other numbers: what followed from those doesn't count. */
  readonly isPutRight?: boolean;
};

/** From most kettlebells to the next. */
const KETTLEBELL_STEP_KG = 4;
/** The nearest load may be so much heavier than what an easy set allows; small dumbbells lie further apart than that. */
const MOST_ABOVE = 0.05;
/** A load is worth a try that goes as often at the least. */
const FEWEST_TO_TRY = 4;
const SMALL_STEP = 0.1;
/** Of the reps that were left beyond the wished reserve, by who has one set less in them by then. */
const SHARE_OF_SPARE = 2 / 3;
/** Of the reps with a much lighter load, by a few with the one before. */
const SHARE_SURE = 0.5;

/**
 * The remaining sets take the load that was lifted in the place of the planned one, with as many reps. After an easy set
 * they get heavier than that, after missed repetitions lighter. Two sides that lift the same stay together: the weaker
 * one decides.
 */
export function autoregulatePlannedSets(logged: LoggedSet): readonly SetEvent[] {
  const { sets, completed, block, now } = logged;
  if (!block || !isFollowed(completed, block) || !isDone(completed)) return sets;
  const working = setsOfWorkout(sets, completed.sessionId).filter(
    ({ exerciseId, kind }) => exerciseId === completed.exerciseId && kind === completed.kind,
  );
  const following = setsThatFollow(working, completed, block);
  const isNext = (set: SetEvent) => set.side === completed.side || isLaterRound(working, set, completed);
  const next = following.find(isNext);
  const verdict = (done: SetEvent): Verdict => {
    const isJudged =
      next && !isHeavierByChoice(done, block) && isRegulated({ ...logged, completed: done }, block);
    const change = isJudged ? nextLoad({ ...logged, completed: done }, block, next) : null;
    return { done, change: change && hasFailedLately(change, logged, block) ? null : change };
  };
  const twin = doneTwinOf(working, completed);
  const judged =
    twin && isSameLoad(twin, completed)
      ? [withReserveOf(twin, completed), withReserveOf(completed, twin)]
      : [completed];
  const decisive = judged.map(verdict).reduce(weaker);

  const mayRise = isRegulated({ ...logged, completed: decisive.done }, block);
  const asPlanned = (set: SetEvent): SetEvent =>
    logged.isPutRight && set.reps !== null
      ? { ...set, reps: plannedSetReps(block, roundOf(working, set)) }
      : set;
  const askedNext = mayRise && next ? asPlanned(next).reps : null;

  return changeWorkoutSets(sets, completed.sessionId, (set) => {
    if (!following.includes(set)) return set;
    const isTwin = !isNext(set);
    const { done, change } = isTwin ? { done: completed, change: null } : decisive;
    const lifted = withLoadOf(set, done);
    const value = change && changedValue(lifted, change);
    const load = value === null ? lifted.load : { ...lifted.load, value };
    const isNewLoad = !logged.isPutRight && !isSameLoad(set, done);
    const reps = repsThatFollow(asPlanned({ ...lifted, load }), done, block, {
      isTwin,
      isNewLoad,
      isFirst: roundOf(working, completed) === 0,
      wentBefore: mostDone(working, { ...lifted, load }),
      askedNext,
    });
    const durationSeconds = secondsThatFollow(set, done, block);
    if (load === set.load && reps === set.reps && durationSeconds === set.durationSeconds) return set;
    return { ...set, load, reps, durationSeconds, recordedAtUtc: now, revision: set.revision + 1 };
  });
}

/** What keeps a trunk or a shoulder steady is practice, and gets harder all the same; drills and what is done with care don't. */
const isFollowed = ({ kind }: SetEvent, { role, targetRir }: PlanBlock): boolean =>
  kind === 'working' || (kind === 'skill' && role === undefined && targetRir < RIR_OF_CAREFUL);

/** What a set that was done means for the next ones. */
type Verdict = { readonly done: SetEvent; readonly change: NextSetChange | null };

function weaker(a: Verdict, b: Verdict): Verdict {
  const loadOf = ({ done, change }: Verdict) => change?.loadKg ?? loadToKg(done.load) ?? 0;
  const difference = loadOf(a) - loadOf(b) || (a.done.reps ?? 0) - (b.done.reps ?? 0);
  return difference <= 0 ? a : b;
}

const OTHER_SIDE: Readonly<Partial<Record<SetEvent['side'], SetEvent['side']>>> = {
  left: 'right',
  right: 'left',
};

const roundOf = (working: readonly SetEvent[], set: SetEvent): number =>
  working.filter(({ side }) => side === set.side).findIndex(({ id }) => id === set.id);

const isLaterRound = (working: readonly SetEvent[], set: SetEvent, done: SetEvent): boolean =>
  set.side === OTHER_SIDE[done.side] && roundOf(working, set) > roundOf(working, done);

/** The same set of the other side, once it is done. */
function doneTwinOf(working: readonly SetEvent[], set: SetEvent): SetEvent | undefined {
  const twin = working.filter(({ side }) => side === OTHER_SIDE[set.side])[roundOf(working, set)];
  return twin && isDone(twin) ? twin : undefined;
}

/** One side tells for both: who is asked once how many were left doesn't say it again of as many on the other side. */
const withReserveOf = (told: SetEvent, set: SetEvent): SetEvent =>
  set.rir === null && set.reps === told.reps ? { ...set, rir: told.rir } : set;

const mostDone = (working: readonly SetEvent[], set: SetEvent): number =>
  Math.max(
    0,
    ...working.map((each) =>
      isDone(each) && each.side === set.side && isSameLoad(each, set) ? (each.reps ?? 0) : 0,
    ),
  );

const isSameLoad = (a: SetEvent, b: SetEvent): boolean => loadToKg(a.load) === loadToKg(b.load);

type Following = {
  /** Whether it is the other side of the set that was done. */
  readonly isTwin: boolean;
  /** Whether another load was lifted than the set was planned with. */
  readonly isNewLoad: boolean;
  /** Whether it was the first one of its exercise. */
  readonly isFirst: boolean;
  /** How often its load went earlier in the workout; 0 where it wasn't tried. */
  readonly wentBefore: number;
  /** By the very next set; null for who doesn't want the others to follow. */
  readonly askedNext: number | null;
};

/**
 * Nobody who did 8 is asked for 10 right after, nor for 8 that leave two after 8 that left none. Whoever did more than was asked
 * for isn't sent back to that, be it with the same load or with a heavier one. Where much was left and the load stays, it comes
 * as more reps. The other side of the same set does as many, however hard they were.
 */
function repsThatFollow(
  set: SetEvent,
  completed: SetEvent,
  block: PlanBlock,
  { isTwin, isNewLoad, isFirst, wentBefore, askedNext }: Following,
): number | null {
  const { reps: asked } = set;
  const { reps: done, rir } = completed;
  if (asked === null || done === null || block.setPlan || isWodMovement(block)) return asked;
  if (isTwin) return done;
  const ratio = ratioOf(set, completed);
  const exercise = exerciseById(set.exerciseId);
  const { targetRir } = block;
  const [fewest, most] = block.repRange;
  if (ratio < 1) {
    // What was too heavy left nothing, unless somebody says so.
    const possible = wholeReps(repsAtLoad(ratio, done + (rir ?? 0), 0)) - targetRir;
    // The next smaller dumbbell may go far more often than the one that was tried.
    const sure = Math.min(MOST_REPS, Math.floor(possible * SHARE_SURE));
    const again = Math.min(MOST_REPS, wentBefore - LOST_REPS);
    return Math.max(sure, again, Math.min(fewest, Math.max(asked, possible)));
  }
  const reps = withReserve(completed, block).reps ?? done;
  const spare = Math.max(0, (rir ?? targetRir) - targetRir);
  if (ratio > 1) {
    const counted = Math.min(reps + spare, REPS_UNCOUNTED);
    const possible = wholeReps(repsAtLoad(ratio, counted, targetRir));
    // More than the fewest was asked of the lighter load, and of a far heavier one even those may not go.
    const goes = Math.max(possible + targetRir, FEWEST_TO_TRY);
    const likely = Math.min(possible - LOST_REPS, MOST_REPS);
    const telling =
      exercise && isStillSought(block, exercise, [completed]) ? repsThatTell(block.repRange) : 0;
    return Math.max(Math.min(asked, fewestOfRange(block), goes), likely, Math.min(telling, possible));
  }
  if (exercise && spare > 0) {
    // Nobody rates to the rep, and a load that is known is hardly off by one.
    const likely = SHARE_OF_SPARE * spare;
    const more = needsCalibration(block, exercise) ? Math.round(likely) : Math.floor(likely);
    // Whoever stopped early still has the planned reps ahead, as far as they go.
    const planned = Math.min(asked, reps + spare);
    // Where nothing heavier is near, sets get longer than their range.
    const longest = reps >= most ? MOST_REPS : most;
    return Math.max(Math.min(reps, MOST_REPS), planned, Math.min(reps + more, longest));
  }
  // Who ended a set that was to find the load, and says nothing, may have had none left: one less still goes then.
  const isSought = isFirst && exercise !== undefined && needsCalibration(block, exercise);
  if (rir === null && isSought && done > fewest && done < repsThatTell(block.repRange))
    return Math.max(fewest, done - LOST_REPS);
  if (isNewLoad) return Math.min(reps, MOST_REPS);
  // Who is far from the plan does as many again; a single rep more is lost in the next set.
  const isFarMore = reps - LOST_REPS > (askedNext ?? asked);
  const again = Math.min(isFarMore ? reps : reps - LOST_REPS, MOST_REPS);
  if (rir !== null && again > asked) return again;
  const more = rir === null && askedNext !== null ? Math.max(0, again - askedNext) : 0;
  return Math.min(asked + more, reps);
}

/** The last bits of a number take no rep away. */
const wholeReps = (reps: number): number => Math.floor(reps + 1e-9);

/** Whether the sets so far were too light to tell a load, so that the next one goes on as far as it goes, too. */
export const isStillSought = (
  block: PlanBlock,
  exercise: ExerciseRecord,
  done: readonly SetEvent[],
): boolean =>
  block.targetRir < RIR_OF_CAREFUL &&
  needsCalibration(block, exercise) &&
  done.length > 0 &&
  done.every(({ reps }) => (reps ?? 0) >= REPS_UNCOUNTED);

/** So many reps beyond the longest sets make one of those too easy to stop there. */
const FAR_BEYOND = 4;
/** Whether a set with the load of the one before it asks for far fewer reps than that had, since no set asks for more. */
export const isCutShort = (set: SetEvent, before: SetEvent): boolean =>
  set.reps === MOST_REPS && (before.reps ?? 0) >= MOST_REPS + FAR_BEYOND && isSameLoad(set, before);

/** How many times as heavy a set is as the one before it, with what is moved of the body. */
function ratioOf(set: SetEvent, completed: SetEvent): number {
  const [fromKg, toKg, liftedKg] = [loadToKg(completed.load), loadToKg(set.load), liftedKgOf(completed)];
  if (fromKg === null || toKg === null || liftedKg === null || fromKg === toKg) return 1;
  return (liftedKg + toKg - fromKg) / liftedKg;
}

/** With what is lifted of the body. */
function liftedKgOf(set: SetEvent): number | null {
  const [kg, exercise] = [movedKg(set), exerciseById(set.exerciseId)];
  return kg === null || !exercise ? kg : kg + bodyKgBesideLoad(exercise);
}

/** A hold goes on with what the last one showed, longer or shorter. */
function secondsThatFollow(set: SetEvent, completed: SetEvent, block: PlanBlock): number | null {
  const isHold = set.durationSeconds !== null && completed.durationSeconds !== null && !isWodMovement(block);
  return isHold ? completed.durationSeconds : set.durationSeconds;
}

/** A set as it would have ended with as much left as it was to leave: what went beyond that is no measure for the next. */
function withReserve(completed: SetEvent, { targetRir }: PlanBlock): SetEvent {
  const { reps, rir } = completed;
  if (reps === null || rir === null || rir >= targetRir) return completed;
  return { ...completed, reps: repsLeaving(reps, rir, targetRir), rir: targetRir };
}

/** Fewer repetitions than planned were missed by nobody who took more weight for them, and was as strong as the plan has it. */
function isHeavierByChoice(completed: SetEvent, block: PlanBlock): boolean {
  const { load, reps } = completed;
  const [loadKg, liftedKg, plannedKg] = [loadToKg(load), liftedKgOf(completed), block.suggestedLoadKg];
  const [fewest] = block.repRange;
  if (loadKg === null || liftedKg === null || plannedKg === null || reps === null) return false;
  if (loadKg <= plannedKg || reps >= fewest) return false;
  const bodyKg = liftedKg - loadKg;
  return estimateOneRepMax(liftedKg, reps) >= estimateOneRepMax(bodyKg + plannedKg, fewest);
}

const isRegulated = ({ profile, completed, now }: LoggedSet, block: PlanBlock): boolean =>
  !isWodMovement(block) && !completed.painReported && resolveTrainingFormula(profile, now).autoregulateSets;

/** Sets that were planned with another load keep theirs, and so does an arm that has lifted one of its own. */
function setsThatFollow(
  working: readonly SetEvent[],
  completed: SetEvent,
  block: PlanBlock,
): readonly SetEvent[] {
  const ofSide = (side: SetEvent['side']) => working.filter((set) => set.side === side);
  // An earlier set was put right: what comes next goes on from the last one.
  const isLast = ofSide(completed.side).every(
    (set) => !isDone(set) || set.occurredAtUtc <= completed.occurredAtUtc,
  );
  if (!isLast) return [];
  const plannedKg = (set: SetEvent) => plannedSetLoadKg(block, roundOf(working, set));
  const liftedKg = plannedKg(completed);
  const isApart = working.some((set) => {
    const twin = isDone(set) ? doneTwinOf(working, set) : undefined;
    return twin !== undefined && !isSameLoad(twin, set);
  });
  return working.filter(
    (set) =>
      set.completion === 'planned' &&
      !set.deletedAtUtc &&
      plannedKg(set) === liftedKg &&
      (set.side === completed.side || (set.side === OTHER_SIDE[completed.side] && !isApart)),
  );
}

/** A set that is still to do, with the load of another one. */
export function withLoadOf(set: SetEvent, { load: { value, unit, bandId } }: SetEvent): SetEvent {
  const load = { ...set.load, value, unit, bandId };
  return loadToKg(load) === loadToKg(set.load) && bandId === set.load.bandId ? set : { ...set, load };
}

function nextLoad(logged: LoggedSet, block: PlanBlock, next: SetEvent): NextSetChange | null {
  const { completed, profile, now } = logged;
  const { incrementsKg, availability = {}, availableLoadsKg = {}, implementWeightsKg } = logged;
  const exercise = exerciseById(completed.exerciseId);
  const loadKg = loadToKg(completed.load);
  if (exercise?.logging !== 'repsLoad' || loadKg === null || completed.reps === null) return null;
  const [mainItem = ''] = exercise.equipmentAlternatives[0] ?? [];
  const fewest = fewestOfRange(block);
  const place = { incrementsKg, availability, availableLoadsKg };
  const unit = next.load.unit ?? 'kg';
  // The next set may ask for more than this one did, as many as it had last time, or for fewer, since some were missed before:
  // neither tells whether the load is too heavy.
  const reps = block.setPlan ? Math.min(next.reps ?? fewest, fewest) : fewest;
  const isUnknown = needsCalibration(block, exercise);
  const isUncounted = exercise.loadSemantics !== 'assistance' && (completed.rir ?? 0) >= RIR_UNCOUNTED;
  const isTold = completed.reps >= reps && completed.rir !== null && (isUnknown || isUncounted);
  const isFree = mayTryOut(block, exercise, profile, now);
  const reserved = withReserve(completed, block);
  const repsDone = reserved.reps ?? completed.reps;
  // Who did all that shows a load, and tells nothing, has left what was planned, or one less where they went on beyond that.
  const telling = repsThatTell(block.repRange);
  const isShown = isUnknown && repsDone >= telling;
  // Where care is asked for, what went beyond that doesn't count.
  const untold = isFree
    ? { rir: block.targetRir - Number(repsDone > telling) }
    : { reps: Math.min(completed.reps, telling), rir: block.targetRir };
  const asPlanned = completed.rir === null ? { ...completed, ...untold } : completed;
  const found = isTold || isShown ? loadFound(asPlanned, block, exercise, place, unit, isFree) : null;
  if (found) return found;
  const change = autoregulateNextSet({
    // What was left beyond the wished reserve would have been reps too.
    completed: {
      loadKg,
      reps: repsDone + Math.max(0, (reserved.rir ?? 0) - block.targetRir),
      rir: reserved.rir,
    },
    planned: { loadKg, reps },
    repRange: [fewest, block.repRange[1]],
    incrementKg: stepFrom(loadKg, exercise, place, unit),
    ...(hasListedLoads(exercise, place) && {
      atHand: (kg, direction) => loadInUnitKg(kg, exercise, place, unit, direction),
    }),
    emptyImplementKg: emptyImplementKg(implementWeightsKg && { implementWeightsKg }, mainItem),
    assistance: exercise.loadSemantics === 'assistance',
  });
  // An estimate that went too seldom was too high; a single rep is no matter.
  const isMissed = isUnknown && repsDone < fewest - 1;
  return change ?? (isMissed ? loadFound(asPlanned, block, exercise, place, unit, isFree) : null);
}

/** What hardly went not long ago isn't tried again in the middle of a workout, unless it is only a small step. */
function hasFailedLately(
  { loadKg, reason }: NextSetChange,
  { sets, completed, now }: LoggedSet,
  { repRange: [fewest] }: PlanBlock,
): boolean {
  if (reason !== 'EASY_SET_HEAVIER_NEXT_SET' || loadKg <= (1 + SMALL_STEP) * (loadToKg(completed.load) ?? 0))
    return false;
  const since = new Date(Date.parse(now) - DAYS_TO_TRY_AGAIN * MS_PER_DAY).toISOString();
  const done = sets.flatMap((set) => {
    const isMeant = set.exerciseId === completed.exerciseId && set.kind === completed.kind && isDone(set);
    const kg = isMeant && set.occurredAtUtc >= since ? loadToKg(set.load) : null;
    return kg === null || set.reps === null ? [] : [{ kg, reps: set.reps, rir: set.rir }];
  });
  const failedKg = tooHeavyKg(done, fewest);
  return failedKg !== undefined && loadKg >= failedKg;
}

/** Who is asked for the top of a range since they did as many before hasn't fallen out of it with a few less. */
const fewestOfRange = ({ repRange: [fewest, most] }: PlanBlock): number =>
  Math.min(fewest, Math.ceil((most * 2) / 3));

type Place = Pick<EquipmentProfile, 'incrementsKg' | 'availability' | 'availableLoadsKg'>;

/** The load that a set tells by its reps and those that were left, where nobody knew it; null where it stays. */
function loadFound(
  completed: SetEvent,
  { repRange: [fewest], targetRir }: PlanBlock,
  exercise: ExerciseRecord,
  place: Place,
  unit: LoadUnit,
  isFree: boolean,
): NextSetChange | null {
  const loadKg = loadToKg(completed.load);
  if (loadKg === null || completed.reps === null) return null;
  const liftedKg = liftedKgOf(completed) ?? loadKg;
  const goes = Math.min(completed.reps + (completed.rir ?? 0), REPS_UNCOUNTED);
  const changeKg = liftedKg * ((REPS_TO_DOUBLE + goes) / (REPS_TO_DOUBLE + fewest + targetRir) - 1);
  const stepKg = stepFrom(loadKg, exercise, place, unit);
  const wishedKg = loadKg + changeKg;
  const nearestKg = wishedKg > 0 ? loadInUnitKg(wishedKg, exercise, place, unit) : 0;
  // Many light reps tell of a heavier load only roughly, as long as they are all that went.
  const isRough = goes > MOST_REPS && (completed.rir ?? 0) < RIR_UNCOUNTED;
  const mostAboveKg = isFree && !isRough ? MOST_ABOVE * liftedKg : 0;
  const isTooHeavy = changeKg > 0 && nearestKg > wishedKg + mostAboveKg;
  const foundKg = isTooHeavy ? loadInUnitKg(wishedKg, exercise, place, unit, 'down') : nearestKg;
  const differenceKg = foundKg - loadKg;
  if (isFree && (completed.rir ?? 0) >= RIR_UNCOUNTED && foundKg <= loadKg) {
    // Where the loads lie far apart, the next one is the only way to learn of reps that nobody has counted.
    const nextKg = loadInUnitKg(loadKg + stepKg, exercise, place, unit, 'up');
    const ratio = (liftedKg + nextKg - loadKg) / liftedKg;
    if (nextKg > loadKg && Math.round(repsAtLoad(ratio, goes, 0)) >= FEWEST_TO_TRY)
      return { loadKg: nextKg, reason: 'EASY_SET_HEAVIER_NEXT_SET' };
  }
  // Where there are dumbbells of 12 kg, none weighs 12.5.
  const isSameDumbbell = exercise.loadSemantics === 'perDumbbell' && Math.abs(differenceKg) < stepKg / 2;
  // The same one for more reps, or for fewer, is the better step then.
  if (isSameDumbbell || changeKg === 0 || (changeKg > 0 && foundKg <= loadKg)) return null;
  const reason = changeKg > 0 ? 'EASY_SET_HEAVIER_NEXT_SET' : 'MISSED_REPS_LIGHTER_NEXT_SET';
  return foundKg > 0 ? { loadKg: foundKg, reason } : null;
}

/** How far the next load is away; of certain ones, as far as they usually lie apart. */
function stepFrom(loadKg: number, exercise: ExerciseRecord, place: Place, unit: LoadUnit): number {
  const isKettlebell = loadClassOf(exercise, place) === 'kettlebell';
  const usualKg = isKettlebell ? KETTLEBELL_STEP_KG : loadStepAtKg(loadKg, exercise, place);
  return stepInUnitKg(loadKg, exercise, place, unit) ?? usualKg;
}

/** The new load in the set's own unit; null where the steps of that unit allow none in the wanted direction. */
function changedValue({ load }: SetEvent, { loadKg, reason }: NextSetChange): number | null {
  const { value } = prefillLoad(loadKg, load.unit ?? 'kg', load.semantics);
  if (value === null || load.value === null) return null;
  const isWanted = reason === 'EASY_SET_HEAVIER_NEXT_SET' ? value > load.value : value < load.value;
  return isWanted ? value : null;
}
