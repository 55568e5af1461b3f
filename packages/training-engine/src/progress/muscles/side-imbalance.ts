/*
 * Finds exercises on which one side lags behind the other, and picks one-sided exercises for a
 * muscle. Detection narrows the sets to recent, completed, one-sided work, groups them by
 * exercise, reduces each session to its best left and right value, and judges the gap over those
 * sessions. A finding needs enough sessions with both sides, a steady direction and a large enough
 * median gap. The choice of exercises is separate and works from the catalogue, the profile, the
 * kit and today's pain.
 */
import {
  type EquipmentProfile,
  groupBy,
  type LocalizedText,
  localeOrder,
  type MuscleId,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { arNum, DAY_MS, median } from '../../basics/numbers';
import { estimateOneRepMax } from '../../load/one-rep-max';
import { isExerciseEligible, type PainToday } from '../../selection/eligibility';
import { isMistyped } from '../../set-log/mistyped-loads';
import { setsSince } from '../../set-log/performed-sets';
import { isMobilityModality, isOneSided, loadToKg } from '../../set-log/set-log';
import { isCompletedWork } from '../../set-log/strength-history';
import { ownSets } from '../own-sets';
import { tellsOfNow, workoutTimes } from '../strength/evidence';

type Side = 'left' | 'right';

/** An exercise on which one side is weaker, session after session. */
export type SideImbalance = {
  readonly exerciseId: string;
  readonly weakerSide: Side;
  /**
   * A share of the stronger side, rounded to whole percent: 34 against 40 is 15.
   */
  readonly gapPercent: number;
  /** How many were compared. */
  readonly sessions: number;
  readonly level: 'notable' | 'large';
  /** Those that the exercise trains directly. */
  readonly muscles: readonly MuscleId[];
  readonly advice: LocalizedText;
};

type Measure = 'seconds' | 'kg' | 'reps';
type Performance = { readonly measure: Measure; readonly value: number };
/**
 * The sides are raised in place as sets are read; 0 means that a side has no result yet.
 */
type SessionBests = { readonly measure: Measure; left: number; right: number };

const WINDOW_DAYS = 56;
const NOTABLE_GAP = 0.1;
/**
 * Gaps are shares of the stronger side. 1 - 80 / 100 comes out just below 0.2 in floating point,
 * so comparisons with these bounds allow for `TOLERANCE`.
 */
const LARGE_GAP = 0.2;
/** The last bits of a number, which change nothing. */
const TOLERANCE = 1e-9;

const SIDE_TEXT: Readonly<Record<Side, LocalizedText>> = {
  left: { ar: 'الشمال', en: 'left' },
  right: { ar: 'اليمين', en: 'right' },
};

/** The exercises of the last eight weeks with a weaker side, the largest gap first. */
export function detectSideImbalances({
  events,
  now,
  userId,
  catalog = EXERCISES,
  minSessions = 3,
}: {
  readonly events: readonly SetEvent[];
  readonly now: string;
  /** Without it the sets of every user count. */
  readonly userId?: string | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  /**
   * Counts sessions with a result on both sides, not all sessions of the exercise.
   */
  readonly minSessions?: number | undefined;
}): SideImbalance[] {
  const recent = setsSince(ownSets(events, userId, now), Date.parse(now) - WINDOW_DAYS * DAY_MS);
  const oneSided = recent.filter((set) => isOneSided(set) && isCompletedWork(set));
  return [...groupBy(oneSided, ({ exerciseId }) => exerciseId)]
    .filter(([, sets]) => tellsOfNow(workoutTimes(sets), Date.parse(now)))
    .flatMap(([exerciseId, sets]) => {
      // A session with one side missing would look like a gap of 100%, so it is dropped before the
      // sessions are counted.
      const sessions = sessionBests(sets).filter(({ left, right }) => left > 0 && right > 0);
      // The second check matters when `minSessions` is 0: `gapOf` would take an empty list as
      // steady, since 0 >= 0, and have no gaps for a median.
      const gap = sessions.length >= minSessions && sessions.length > 0 ? gapOf(sessions) : undefined;
      if (!gap) return [];
      // An exercise that the catalogue lacks is still reported, with no muscles.
      const exercise = firstById(catalog).get(exerciseId);
      return [{ exerciseId, ...gap, muscles: exercise ? directMuscles(exercise) : [] }];
    })
    .sort((a, b) => b.gapPercent - a.gapPercent);
}

/** One-sided exercises that the user can do for a muscle, well-known ones first. */
export const unilateralOptionsFor = ({
  muscleId,
  profile,
  equipment,
  feedback,
  catalog = EXERCISES,
  limit = 3,
}: {
  readonly muscleId: MuscleId;
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly feedback: PainToday;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  readonly limit?: number | undefined;
}): string[] =>
  catalog
    .filter(
      (exercise) =>
        exercise.unilateral &&
        exercise.autoPlan !== false &&
        // A stretch makes no side stronger.
        !isMobilityModality(exercise.modality) &&
        directMuscles(exercise).includes(muscleId) &&
        isExerciseEligible(exercise, profile, equipment, feedback),
    )
    .sort(
      (a, b) =>
        Number(b.staple ?? false) - Number(a.staple ?? false) ||
        a.setupSeconds - b.setupSeconds ||
        localeOrder(a.id, b.id),
    )
    .slice(0, limit)
    .map(({ id }) => id);

/** Each session's best of both sides, by the measure of its first set: kilograms say nothing about repetitions. */
function sessionBests(sets: readonly SetEvent[]): readonly SessionBests[] {
  const sessions = new Map<string, SessionBests>();
  for (const set of sets) {
    const performance = performanceOf(set);
    // Skipped before the session is entered in the map, so that a set without a usable result
    // can't fix its measure.
    if (!performance || (set.side !== 'left' && set.side !== 'right')) continue;
    const { measure, value } = performance;
    const bests = sessions.get(set.sessionId) ?? { measure, left: 0, right: 0 };
    sessions.set(set.sessionId, bests);
    // Sets in another measure are ignored, not converted. After a first set in kilograms, a later
    // one in repetitions leaves both bests as they are.
    if (bests.measure === measure) bests[set.side] = Math.max(bests[set.side], value);
  }
  return [...sessions.values()];
}

/** Nothing for a set whose load was mistyped, or hung from a belt on a body of unknown weight. */
function performanceOf(set: SetEvent): Performance | undefined {
  if (isMistyped(set)) return undefined;
  const { reps, durationSeconds, load, rir } = set;
  // Time counts just where there are no repetitions; a set with both is judged by the repetitions
  // and the load.
  if (durationSeconds && !reps) return { measure: 'seconds', value: durationSeconds };
  const loadKg = loadToKg(load);
  // With assistance a larger load means more help, so the repetitions alone are compared.
  if (!loadKg || !reps || load.semantics === 'assistance') return { measure: 'reps', value: reps ?? 0 };
  if (load.semantics !== 'addedToBodyweight') {
    return { measure: 'kg', value: estimateOneRepMax(loadKg, reps, rir) };
  }
  // The body belongs to the strength: at 80 kg, single repetitions with 10 and 20 kg added compare
  // as about 90 to 100, a gap of 10% and not of half.
  const { bodyweightKg } = load;
  return bodyweightKg
    ? { measure: 'kg', value: estimateOneRepMax(bodyweightKg + loadKg, reps, rir) }
    : undefined;
}

/** Undefined when the sides are about even, or take turns. */
function gapOf(sessions: readonly SessionBests[]): Omit<SideImbalance, 'exerciseId' | 'muscles'> | undefined {
  // Even sessions count for neither side, but stay in the total that steadiness is measured
  // against.
  const weakerLeft = sessions.filter(({ left, right }) => left < right).length;
  const weakerRight = sessions.filter(({ left, right }) => right < left).length;
  // Takes the size of each gap whichever side is weaker. The divisor is above 0 because the caller
  // keeps just sessions with both sides positive.
  const gap = median(sessions.map(({ left, right }) => 1 - Math.min(left, right) / Math.max(left, right)));
  // One side must be weaker in at least two thirds of the sessions, put in whole numbers to avoid
  // a rounded fraction: 2 of 3 gives 6 >= 6, 3 of 5 gives 9 < 10.
  const isSteady = 3 * Math.max(weakerLeft, weakerRight) >= 2 * sessions.length;
  if (!isSteady || gap < NOTABLE_GAP - TOLERANCE) return undefined;
  // Equal counts don't get this far, as each would be at most half of the sessions.
  const weakerSide = weakerLeft >= weakerRight ? 'left' : 'right';
  const gapPercent = Math.round(gap * 100);
  return {
    weakerSide,
    gapPercent,
    sessions: sessions.length,
    level: gap >= LARGE_GAP - TOLERANCE ? 'large' : 'notable',
    advice: adviceFor(SIDE_TEXT[weakerSide], gapPercent),
  };
}

/**
 * Takes the rounded percentage, so the text and `gapPercent` show the same number.
 */
const adviceFor = (side: LocalizedText, gapPercent: number): LocalizedText => ({
  ar: `الناحية ${side.ar} أضعف بحوالي ${arNum(gapPercent)}٪. ابدأ كل مجموعة بيها، وخلّي الناحية التانية تعمل نفس العدّات بس. الفرق البسيط طبيعي؛ ولو فيه ألم أو الفرق بيزيد، روح لدكتور أو أخصائي علاج طبيعي.`,
  en: `Your ${side.en} side is about ${gapPercent}% weaker. Start each set with it and do the same number of reps on the other side. Some difference is normal; if there's pain or the gap grows, see a doctor or physiotherapist.`,
});
