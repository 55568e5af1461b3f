import { groupBy, MS_PER_DAY, muscleIdSchema } from '@velmo/contracts';
import {
  CROSSFIT_MOVEMENTS,
  type CrossfitMovement,
  type CrossfitTag,
  crossfitMovement,
  directMuscles,
  type ExerciseRecord,
  exerciseById,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  emptyBarKg,
  isEquipmentEligible,
  isHeadDown,
  lightestLoadKg,
  loadToKg,
  olderAdult,
  performedSets,
  setsSince,
  takesExternalLoad,
  worksSoreArea,
} from '@velmo/training-engine';
import { muscleNeeds } from '../lifting/muscle-needs';
import { isPull } from '../lifting/stand-ins';
import { bodyKgOf, mostBenchedKg, tooHeavyIds, unprovenIds } from '../lifting/too-heavy';
import { setsOfTheWeek } from '../lifting/week-of-sets';
import type { Today } from '../today';
import { didAllAsked } from '../usual-pace';
import { type Athlete, hasLearntElsewhere } from './athlete';
import { isTooHeavyHere } from './wod-load';

/** A movement that the athlete can do here. */
export type PossibleMovement = {
  readonly exercise: ExerciseRecord;
  readonly movement: CrossfitMovement;
  /** How much of it one unit of the written movement becomes. */
  readonly factor: number;
  /** The written movement in whose place it stands. */
  readonly from?: string;
  /** The most reps of a set in the last weeks; 0 for what hasn't been done. */
  readonly mostReps: number;
};

export type Movements = {
  /** Whether it trains a muscle that hasn't recovered. */
  readonly isTiring: (exercise: ExerciseRecord) => boolean;
  /** The movement itself or the nearest easier one; undefined where nothing will do. */
  readonly possible: (exerciseId: string) => PossibleMovement | undefined;
  /** Those for a place in a workout, the best first. */
  readonly forSlot: (
    slots: readonly CrossfitMovement['slot'][],
    prefer: readonly CrossfitMovement['modality'][],
    taken: readonly PossibleMovement[],
  ) => PossibleMovement[];
};

const POINTS = {
  preferred: 2,
  seen: -3,
  lately: -2,
  /** The own body can't be made lighter: who begins gets the movement that others fall back on. */
  hardForBeginners: -4,
  replaced: -4,
  tired: -3,
  /** The week has had none: presses come by themselves. */
  missing: 2.5,
  /** It is all that the place has for heavy squats, which are done with time. */
  onlySquat: -3,
  /** The week has had nearly enough of it. */
  full: -4,
};
const SETS_OF_FULL_WEEK = 8;

/** Nobody writes them down for who can do the other one. */
const STANDS_IN_FOR: Readonly<Record<string, string>> = {
  ring_row: 'pullup',
  band_assisted_pullup: 'pullup',
  jumping_pullup: 'pullup',
  knee_pushup: 'pushup',
  hanging_knee_raise: 'knees_to_elbows',
  jumping_jack: 'jump_rope',
  step_up: 'wger_1373',
};
const LATELY_DAYS = 6;
/** For what was done in the last workouts. */
export const DAYS_OF_REST = 2;
const HARD_ON_SHOULDERS: readonly CrossfitTag[] = ['handstand', 'kipping'];
/** Who does fewer in a row than this share of the written reps isn't there yet, whatever skill they told. */
const LEAST_SHARE = 0.5;
const TIMES_WRITTEN = 3;
const FORM_DAYS = 60;
const FEWEST_REPS = 3;
/** Who is new or past sixty gets up with a weight, and down between two bars, with all the time they need. */
const NOT_IN_A_HURRY: readonly ExerciseRecord['pattern'][] = ['getup', 'dip'];
/**
 * Nobody who begins has forty of these in them: they hang and lift their knees at first, or skip the rope once a jump, and whip a
 * kettlebell or dumbbell overhead only in practice.
 */
const LEARNT_IN_WEEKS: readonly string[] = [
  ...['knees_to_elbows', 'toes_to_bar', 'double_under'],
  ...['dataset_0542', 'wger_1947'],
];
const PULLS_AND_DIPS: readonly string[] = ['pullup', 'dip'];
const BEFORE_PULLUPS: readonly string[] = ['band_assisted_pullup', 'jumping_pullup', 'ring_row'];
/** Who presses that share of their weight once does some push-ups in a row. */
const BENCH_OF_PUSHUPS = 0.9;
/** So many on the knees in a row do so too. */
const KNEE_PUSHUPS = 12;
const WHOLE_PUSHUPS: readonly string[] = ['pushup', 'hand_release_pushup', 'pike_pushup'];

/** Tendons need weeks before they land again and again, the more so after squats with a bar. */
const isHighJump = ({ minTier, slot }: CrossfitMovement): boolean => slot === 'jump' && minTier > 0;

export function movementsFor(today: Today, athlete: Athlete): Movements {
  const { request, equipment, isFirst } = today;
  const { settings, level } = athlete;
  // Its long way down makes the fittest sore for a week.
  const isNew = athlete.share < 1;
  const isBeginner = level === 0 && today.profile.experience === 'beginner';
  // Old joints neither sprint nor jump in a hurry, and nobody turns upside down on them.
  const isOlder = olderAdult(today.profile, today.now);
  const style = isOlder ? { ...settings, movementStyle: 'low_impact' as const } : settings;
  const lately = exercisesOfLastDays(today, LATELY_DAYS);
  const justDone = exercisesOfLastDays(today, DAYS_OF_REST);
  const repsLately = repsOfLastWeeks(today);
  const needs = new Map(muscleNeeds(today, muscleIdSchema.options).map((need) => [need.muscleId, need]));
  const statesOf = (exercise: ExerciseRecord) =>
    directMuscles(exercise).map((muscle) => needs.get(muscle)?.state);
  const isTiring = (exercise: ExerciseRecord) => statesOf(exercise).some((state) => state !== 'fresh');

  const setsDone = setsOfTheWeek(today);
  const isFull = (exercise: ExerciseRecord) =>
    directMuscles(exercise).some((muscle) => (setsDone.get(muscle) ?? 0) >= SETS_OF_FULL_WEEK);
  /** A push-up is a push-up, whatever the hands do at the bottom of it. */
  const mostShown = (exerciseId: string): number =>
    repsLately.get(exerciseId)?.most ??
    (WHOLE_PUSHUPS.includes(exerciseId) ? repsLately.get('pushup')?.most : undefined) ??
    0;
  const fellShort = (exerciseId: string): boolean => {
    const done = repsLately.get(exerciseId);
    const { dose } = crossfitMovement(exerciseId) ?? { dose: [0, 0, 0] };
    // Who did the same in every set may have been asked for no more.
    const wasAsked = done?.hasFaded || (!done?.hasDoneAll && (done?.most ?? 0) < LEAST_SHARE * dose[0]);
    // Tired arms after seventy push-ups tell of no arms that can't do any.
    const isShort = done !== undefined && done.mostInAll < TIMES_WRITTEN * dose[level];
    return isShort && wasAsked && done.most < LEAST_SHARE * dose[level];
  };
  // Who can't do a push-up on the knees needn't try a full one.
  const isBeyond = ({ id }: ExerciseRecord): boolean => {
    const easierIds = (crossfitMovement(id)?.down ?? []).map(([easierId]) => easierId);
    const standsFor = [id, ...easierIds, ...(id === 'wall_walk' ? ['pushup'] : [])];
    return standsFor.some((each) => {
      const place = ladderStepOf(each);
      const easier = place?.ladder.steps.slice(0, place.index) ?? [];
      return fellShort(each) || easier.some((step) => fellShort(step.exerciseId));
    });
  };
  // Nor need anybody find out in a hurry whether they can: an easier form tells it, as long as the reps don't get fewer.
  const wentWell = (exerciseId: string) => repsLately.get(exerciseId)?.hasFaded === false;
  const unproven = unprovenIds(request);
  const tooHeavy = tooHeavyIds(request);
  const isUnproven = ({ id }: ExerciseRecord): boolean =>
    // Rings only make a dip harder.
    (id === 'ring_dip' && !repsLately.has(id) && tooHeavy.has('dip')) ||
    (today.profile.experience !== 'advanced' &&
      level < 2 &&
      (mostBenchedKg(request) ?? 0) < BENCH_OF_PUSHUPS * bodyKgOf(request) &&
      (WHOLE_PUSHUPS.includes(id) || id === 'wall_walk') &&
      !WHOLE_PUSHUPS.some((each) => repsLately.has(each)) &&
      !(wentWell('knee_pushup') && (repsLately.get('knee_pushup')?.most ?? 0) >= KNEE_PUSHUPS)) ||
    (PULLS_AND_DIPS.includes(id) &&
      (unproven.has(id) || tooHeavy.has(id)) &&
      !(id === 'pullup' && BEFORE_PULLUPS.some(wentWell)));
  const isUnlearnt = ({ id }: ExerciseRecord): boolean =>
    isNew && LEARNT_IN_WEEKS.includes(id) && !repsLately.has(id) && !hasLearntElsewhere(today.profile);
  const isFadingOnBands = repsLately.get('band_assisted_pullup')?.hasFaded === true;
  /** Nor a load that nobody has written, or one that hardly went up though there is none lighter. */
  const isUnknownLoad = (exercise: ExerciseRecord, { rx }: CrossfitMovement): boolean => {
    const done = repsLately.get(exercise.id);
    if (done === undefined) return emptyBarKg(exercise, today.equipment) > 0 && rx === undefined;
    return done.most < FEWEST_REPS && done.lightestKg <= lightestLoadKg(exercise, equipment);
  };
  const isPossible = (exercise: ExerciseRecord, movement: CrossfitMovement): boolean =>
    movement.minTier <= level &&
    !isUnproven(exercise) &&
    !isUnlearnt(exercise) &&
    !((isOlder || isNew) && NOT_IN_A_HURRY.includes(exercise.pattern)) &&
    !(exercise.id === 'pullup' && !repsLately.has('pullup') && isFadingOnBands) &&
    !(isNew && (movement.tags?.includes('ghd') || isHighJump(movement))) &&
    !(isOlder && (isHeadDown(exercise) || movement.tags?.some((tag) => HARD_ON_SHOULDERS.includes(tag)))) &&
    (movement.skill === undefined || settings.skills.has(movement.skill)) &&
    suitsStyle(exercise.id, movement, style) &&
    !isTooHeavyHere(exercise, movement, today, athlete) &&
    !isUnknownLoad(exercise, movement) &&
    (movement.unit !== 'reps' || takesExternalLoad(exercise) || !isBeyond(exercise)) &&
    !statesOf(exercise).includes(undefined) &&
    // A load that is moved in a hurry is nothing for a healing joint, nor is the same hurry on most days.
    !(worksSoreArea(exercise, today) && (takesExternalLoad(exercise) || justDone.has(exercise.id))) &&
    isEquipmentEligible(exercise, { ...equipment, confirmedOnly: true }) &&
    // What somebody has learnt beside the workouts of the day is open in them too.
    (today.allows(exercise) || today.lifts.includes(exercise));

  const possible = (written: string): PossibleMovement | undefined => {
    // The nearest first; some movements stand in for each other.
    const ways: (readonly [exerciseId: string, factor: number])[] = [[written, 1]];
    for (const [exerciseId, factor] of ways) {
      const exercise = exerciseById(exerciseId);
      const movement = crossfitMovement(exerciseId);
      if (!exercise || !movement) continue;
      if (isPossible(exercise, movement)) {
        const mostReps = mostShown(exerciseId);
        return { exercise, movement, factor, mostReps, ...(exerciseId !== written && { from: written }) };
      }
      for (const [easier, more] of movement.down ?? []) {
        if (!ways.some(([known]) => known === easier)) ways.push([easier, factor * more]);
      }
    }
    return undefined;
  };
  const all = Object.keys(CROSSFIT_MOVEMENTS).flatMap((id) => {
    const found = possible(id);
    return found && !found.from ? [found] : [];
  });

  const isReplaced = (exerciseId: string): boolean => {
    const written = STANDS_IN_FOR[exerciseId];
    return !isBeginner && written !== undefined && possible(written)?.from === undefined;
  };
  const isWithoutPull = !hasPulledLately(today);
  const [squat, ...otherSquats] = today.lifts.filter(
    (lift) => lift.pattern === 'squat' && takesExternalLoad(lift),
  );
  const points = ({ exercise, movement }: PossibleMovement, prefer: readonly string[]): number =>
    (prefer.includes(movement.modality) ? POINTS.preferred - prefer.indexOf(movement.modality) : 0) +
    (isFirst && request.seenExerciseIds.has(exercise.id) ? POINTS.seen : 0) +
    (lately.has(exercise.id) ? POINTS.lately : 0) +
    (isBeginner && movement.modality === 'G' && movement.down ? POINTS.hardForBeginners : 0) +
    (isReplaced(exercise.id) ? POINTS.replaced : 0) +
    (isWithoutPull && movement.slot === 'pull' ? POINTS.missing : 0) +
    (exercise === squat && otherSquats.length === 0 ? POINTS.onlySquat : 0) +
    (isTiring(exercise) ? POINTS.tired : 0) +
    (isFull(exercise) ? POINTS.full : 0) +
    shuffled(`${today.date} ${request.options.variant ?? ''} ${exercise.id}`) * 1.5;
  return {
    isTiring,
    possible,
    forSlot: (slots, prefer, taken) =>
      all
        .filter(
          ({ exercise, movement }) =>
            slots.includes(movement.slot) &&
            !taken.some(
              (one) => one.exercise.id === exercise.id || one.exercise.pattern === exercise.pattern,
            ),
        )
        .map((one) => ({ one, points: points(one, prefer) }))
        .sort((a, b) => b.points - a.points)
        .map(({ one }) => one),
  };
}

function suitsStyle(
  exerciseId: string,
  { impact, slot, tags = [] }: CrossfitMovement,
  { movementStyle, runSpace }: Athlete['settings'],
): boolean {
  const isRun = tags.includes('run') || tags.includes('sprint');
  const isJump = tags.includes('jump') || slot === 'jump' || tags.includes('burpee');
  if (!runSpace && isRun && exerciseId !== 'treadmill_run') return false;
  switch (movementStyle) {
    case 'standard':
      return true;
    case 'no_running':
      return !isRun;
    case 'no_jumping':
      return !isJump;
    case 'low_impact':
      return impact !== 'high' && !isJump && !isRun;
  }
}

/** The most reps in a set and in a workout, and whether they became fewer within a workout, or were all that was asked for. */
function repsOfLastWeeks({ log, now, workouts: plans }: Today) {
  const sinceMs = Date.parse(now) - FORM_DAYS * MS_PER_DAY;
  const sets = setsSince(performedSets(log, now), sinceMs).filter(({ reps }) => reps !== null);
  return new Map(
    [...groupBy(sets, ({ exerciseId }) => exerciseId)].map(([id, ofExercise]) => {
      const workouts = [...groupBy(ofExercise, ({ sessionId }) => sessionId).values()].map((workout) =>
        workout.map(({ reps }) => reps ?? 0),
      );
      return [
        id,
        {
          most: Math.max(...workouts.flat()),
          mostInAll: Math.max(...workouts.map((reps) => reps.reduce((total, each) => total + each, 0))),
          lightestKg: Math.min(...ofExercise.map(({ load }) => loadToKg(load) ?? Number.POSITIVE_INFINITY)),
          hasDoneAll: ofExercise.every((set) => didAllAsked(set, plans)),
          hasFaded: workouts.some((reps) => Math.min(...reps) < Math.max(...reps)),
        },
      ] as const;
    }),
  );
}

export function exercisesOfLastDays({ log, now }: Today, days: number): ReadonlySet<string> {
  const sinceMs = Date.parse(now) - days * MS_PER_DAY;
  return new Set(setsSince(performedSets(log, now), sinceMs).map(({ exerciseId }) => exerciseId));
}

const DAYS_WITHOUT_PULL = 4;

/** Whether something was pulled to the body in the last days, for time or not. */
export const hasPulledLately = (today: Today): boolean =>
  [...exercisesOfLastDays(today, DAYS_WITHOUT_PULL)].some((id) => {
    const exercise = exerciseById(id);
    return exercise !== undefined && isPull(exercise);
  });

/** From 0 to 1, the same for the same text: each day, and each wish for another workout, brings other movements. */
export function shuffled(text: string): number {
  let hash = 2_166_136_261;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16_777_619);
  return ((hash >>> 0) % 10_007) / 10_007;
}
