import { dayOrUtcDay, MS_PER_DAY, type MuscleId, onceEach, type SetEvent, shiftDate } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { mainMuscle, performedSets, setsByMuscle, setsSince } from '@velmo/training-engine';
import { withoutCareSessions } from '../care-session';
import type { Today } from '../today';
import { isStrengthWork } from './lift-kinds';

/**
 * The sets of the last six days, which with today make a week. Where a muscle has a day of its own, that is a whole one though the
 * last stood a day late.
 */
const loggedThisWeek = onceEach(({ log, now, date, profile, request }: Today) => {
  const lastWeek = shiftDate(date, profile.split === 'bro' ? -6 : -7);
  const sets = setsSince(performedSets(log, now), Date.parse(now) - 8 * MS_PER_DAY);
  return sets.filter(({ occurredAtUtc }) => dayOrUtcDay(occurredAtUtc, request.timezone) > lastWeek);
});

/** Drills that look after a sore part are easy, as a circuit for the pulse is, and leave some of the week's work. */
const trainedThisWeek = onceEach((today: Today) =>
  withoutCareSessions(loggedThisWeek(today), today.profile).filter(
    ({ sessionId }) => !today.workouts.get(sessionId)?.light,
  ),
);

export const exercisesThisWeek = onceEach(
  (today: Today): ReadonlySet<string> => new Set(trainedThisWeek(today).map(({ exerciseId }) => exerciseId)),
);

/** A set of each side is one of both. */
const countOf = ({ side }: SetEvent): number => (side === 'bilateral' ? 1 : 0.5);

/** Sets of this week's exercises that were there for a muscle itself, rather than a part in those for others. */
export const ownSetsThisWeek = onceEach((today: Today): ReadonlyMap<MuscleId | undefined, number> => {
  const total = new Map<MuscleId | undefined, number>();
  for (const set of trainedThisWeek(today)) {
    const exercise = exerciseById(set.exerciseId);
    const muscleId = exercise && isStrengthWork(exercise) ? mainMuscle(exercise) : undefined;
    total.set(muscleId, (total.get(muscleId) ?? 0) + countOf(set));
  }
  return total;
});

/** Working sets of each muscle this week. */
export const setsOfTheWeek = onceEach((today: Today): ReadonlyMap<MuscleId, number> => {
  const ofWeek = loggedThisWeek(today);
  const total = new Map(setsByMuscle(ofWeek));
  const trained = new Set(trainedThisWeek(today));
  for (const [muscleId, sets] of setsByMuscle(ofWeek.filter((set) => !trained.has(set)))) {
    total.set(muscleId, (total.get(muscleId) ?? 0) - sets / 2);
  }
  for (const set of trained) {
    const exercise = exerciseById(set.exerciseId);
    if (!exercise) continue;
    for (const muscle of exercise.muscles) {
      if (muscle.setCredit > 0) continue;
      total.set(muscle.muscleId, (total.get(muscle.muscleId) ?? 0) + workOf(muscle, exercise) * countOf(set));
    }
  }
  return total;
});

/**
 * What only holds still builds little, so that no set of it counts. Still, a trunk that was held steady on one day has had its
 * turn, and doesn't ask for it on each. Who practises handstands each day still has to press.
 */
const HOLD = 0.5;

type Muscle = ExerciseRecord['muscles'][number];

const workOf = ({ role, setCredit }: Muscle, { id, modality, sessionRole }: ExerciseRecord): number => {
  const isHold = role === 'direct' && setCredit === 0 && !sessionRole && modality !== 'cardio';
  return isHold && ladderStepOf(id)?.ladder.kind !== 'skill' ? HOLD : setCredit;
};

/** What one set of an exercise is worth to a muscle. */
export function workFor(muscleId: MuscleId, exercise: ExerciseRecord): number {
  const muscle = exercise.muscles.find((each) => each.muscleId === muscleId);
  return muscle ? workOf(muscle, exercise) : 0;
}
