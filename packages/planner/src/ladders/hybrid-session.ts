import { daysBetween, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  HYBRID_MIXED_MAX_SKILLS,
  HYBRID_MIXED_SKILL_MINUTES,
  type HybridPattern,
  type HybridSessionKind,
  hybridDayKind,
  hybridGymFilter,
  hybridSettings,
  mainMuscle,
  type ReasonToken,
} from '@velmo/training-engine';
import { isWeighed } from '../lifting/lift-kinds';
import { liftingSession } from '../lifting/lifting-session';
import { PULL } from '../lifting/pillars';
import type { SlotOfTheDay } from '../lifting/slot-of-the-day';
import { isPull } from '../lifting/stand-ins';
import { titleOf } from '../lifting/titles';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { isOwnBodyWork, partsInTurn, titled } from './calisthenics-session';
import { isHang, type LadderDay, ladderDay } from './ladder-day';
import { ladderWorkout } from './ladder-workout';
import { isRow, leavesRows, partsOfBody } from './parts-of-body';

/** Arms and shoulders have small exercises in the gym, whatever the ladders are for. */
const MOST_ON_LADDERS = 0.75;

const DAY_REASONS: Readonly<Record<HybridSessionKind, ReasonToken>> = {
  mixed: { code: 'HYBRID_MIXED_DAY' },
  calisthenics: { code: 'HYBRID_CALISTHENICS_DAY' },
  gym: { code: 'HYBRID_GYM_DAY' },
};

/** Bodyweight ladders and gym lifts, in one workout or on days of their own. */
export function hybridSession(today: Today): PlannedWorkout | null {
  const kind = kindOfDay(today);
  if (kind === 'gym') return gymDay(today);
  const day = ladderDay(today);
  const patterns = hybridSettings(today.profile).bodyweightPatterns;
  const parts = partsInTurn(today);
  const isPulledDown = kind === 'mixed' && isPulldownDue(today, day);
  const isHeavyDay = kind === 'mixed' && isHeavyPressDue(today, day, parts[0]);
  const isWithWeights = (group: HybridPattern) =>
    (group === 'pull' && isPulledDown) || (group === 'push' && isHeavyDay);
  const chosen = patterns.filter((group) => !isWithWeights(group));
  for (const part of parts) {
    const ofBody = partsOfBody(part, today, day, chosen);
    const { onLadders, withWeights, placesOfOthers, ladders, ladderShare, reasons } = ofBody;
    // Who keeps their legs in the gym has no calisthenics on a day for them, whatever the trunk does.
    const isForWeights =
      kind === 'calisthenics' &&
      [...onLadders].every((group) => group === 'core') &&
      !withWeights.some((group) => chosen.includes(group));
    const isGymWork = hybridGymFilter(kind, onLadders);
    const hasNoRow = kind === 'mixed' && leavesRows(ofBody, day);
    // Until whole push-ups go, so do the presses overhead.
    const hasNoPress = kind === 'mixed' && onLadders.has('push') && day.positions.overhead.isClosed === true;
    const isPress = ({ pattern }: ExerciseRecord) => pattern === 'vertical_push';
    const isLeft = (exercise: ExerciseRecord) =>
      (hasNoRow && isRow(exercise)) || (hasNoPress && isPress(exercise));
    // About once a week the push-ups give way to them, and so does whatever else works the chest.
    const isPressDue =
      hasNoPress && today.lifts.some(isPress) && daysSincePress(today, isPress) > DAYS_BETWEEN_PRESSES;
    const laddersOfDay = isPressDue ? new Set([...ladders].filter((id) => id !== 'push')) : ladders;
    // Overhead the ladder goes on, on another day.
    const isForDay = (exercise: ExerciseRecord) =>
      !(isPressDue && mainMuscle(exercise) === 'chest') && !(isHeavyDay && isPress(exercise));
    const passes = (exercise: ExerciseRecord) =>
      isGymWork(exercise) || isLeft(exercise) || (kind === 'calisthenics' && isOwnBodyWork(exercise));
    /** What is trained with weights today may have its steps of the own weight beside them. */
    const isOnLadder = ({ id }: ExerciseRecord) => {
      const ladder = ladderStepOf(id)?.ladder.id;
      return ladder !== undefined && (kind !== 'mixed' || laddersOfDay.has(ladder));
    };
    const style = kind === 'mixed' ? { ar: 'هايبرد', en: 'Hybrid' } : { ar: 'كالستنكس', en: 'Calisthenics' };
    const workout = ladderWorkout(today, part, day, {
      title: isForWeights ? titleOf(part.slot) : titled(style, part),
      ladders: laddersOfDay,
      ladderShare: Math.min(kind === 'mixed' ? MOST_ON_LADDERS : 1, ladderShare),
      others: today.lifts.filter(
        (exercise) => passes(exercise) && isForDay(exercise) && !isOnLadder(exercise),
      ),
      placesOfOthers:
        placesOfOthers +
        Number(hasNoRow && today.lifts.some(isRow)) +
        Number(hasNoPress && today.lifts.some(isPress)),
      ...(kind === 'mixed' && { maxSkills: skillsBesideLifts(today) }),
      // A step that goes only a few times leaves time for the same movement with weights.
      spares: today.lifts.filter((exercise) => !ladderStepOf(exercise.id) && isForDay(exercise)),
      reasons: [DAY_REASONS[kind], ...reasons],
    });
    const isHeavy = isHeavyDay && workout?.plan.blocks.some(isOf(isHeavyPress));
    if (workout) return isHeavy ? { ...workout, reasons: [...workout.reasons, HEAVY_PRESS] } : workout;
  }
  return gymDay(today);
}

/** Who can only hang from the bar pulls its load down in the gym, in turns with the rows of their own weight. */
function isPulldownDue({ lifts, log }: Today, { positions }: LadderDay): boolean {
  const isPulldown = (exercise: ExerciseRecord) =>
    exercise.pattern === 'vertical_pull' && isWeighed(exercise);
  const last = log.findLast(isOf(isPull));
  const isAfterRow = last !== undefined && ladderStepOf(last.exerciseId)?.ladder.id === 'row';
  return isAfterRow && isHang(positions.pull) && lifts.some(isPulldown);
}

const HEAVY_PRESS: ReasonToken = { code: 'HYBRID_HEAVY_PRESS' };
const isHeavyPress = (exercise: ExerciseRecord): boolean =>
  exercise.pattern === 'horizontal_push' && isWeighed(exercise);

/**
 * Who has come to whole push-ups, and hasn't chosen them for all of their pushing, presses weights about once a week: on the day for
 * pushing alone, where they have one.
 */
function isHeavyPressDue(today: Today, { positions }: LadderDay, part: SlotOfTheDay | undefined): boolean {
  const { lifts, profile } = today;
  const isPushDay = part !== undefined && !part.slot.muscles.some((muscle) => PULL.includes(muscle));
  return (
    profile.hybridCalisthenics?.bodyweightPatterns === undefined &&
    positions.overhead.isClosed !== true &&
    lifts.some(isHeavyPress) &&
    daysSincePress(today, isHeavyPress) > (isPushDay ? DAYS_TO_PUSH_DAY : DAYS_BETWEEN_PRESSES)
  );
}
const DAYS_TO_PUSH_DAY = 2.5;

const isOf =
  (isMeant: (exercise: ExerciseRecord) => boolean) =>
  ({ exerciseId }: Pick<SetEvent, 'exerciseId'>): boolean => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && isMeant(exercise);
  };

/** Since the last such press, or as if it had been long ago for who has done push-ups alone. */
function daysSincePress({ log, now }: Today, isPress: (exercise: ExerciseRecord) => boolean): number {
  const isPushUp = ({ exerciseId }: SetEvent) => ladderStepOf(exerciseId)?.ladder.id === 'push';
  const last = log.findLast(isOf(isPress));
  return last ? daysBetween(last.occurredAtUtc, now) : log.some(isPushUp) ? Number.POSITIVE_INFINITY : 0;
}
const DAYS_BETWEEN_PRESSES = 4.5;

/** As the week's preview in the app counts its days; who wants something else than ladders gets both. */
function kindOfDay({ date, profile, isFirst, request }: Today): HybridSessionKind {
  const kind = hybridDayKind(profile, date, hybridSettings(profile).layout);
  const wantsOther = isFirst && request.seenExerciseIds.size > 0;
  return wantsOther && kind === 'calisthenics' ? 'mixed' : kind;
}

function gymDay(today: Today): PlannedWorkout | null {
  const workout = liftingSession(today);
  return workout && { ...workout, reasons: [DAY_REASONS.gym, ...workout.reasons] };
}

/** Who lifts as well has other things to do than a handstand that they never asked for. */
const skillsBesideLifts = ({ profile: { calisthenics, durationMinutes } }: Today): number =>
  calisthenics && durationMinutes >= HYBRID_MIXED_SKILL_MINUTES ? HYBRID_MIXED_MAX_SKILLS : 0;
