import { groupBy, type LoadSemantics, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { comparableExerciseHistory, setsOfExercise } from '@velmo/training-engine';
import { lastSession } from './exercise-rows';
import { heaviestSet } from './heaviest-set';

/** What the workouts before this one say of an exercise. */
export type ExercisePast = {
  /** All its sets. */
  readonly events: readonly SetEvent[];
  /** The newest that were done, oldest first: enough to judge a load by, however long the past is. */
  readonly recent: readonly SetEvent[];
  /** The working sets of the last workout with it. */
  readonly last: readonly SetEvent[];
  readonly best: SetEvent | undefined;
};

/** These show no strength that could be compared, but how it went last time is worth knowing. */
const isHoldOrSkill = ({ completion, kind, durationSeconds }: SetEvent): boolean =>
  completion === 'completed' && kind !== 'warmup' && (kind === 'skill' || durationSeconds !== null);

/** More than anybody does of one exercise in two months. */
const JUDGED_SETS = 400;

/**
 * The log as it was when a workout was opened. What is logged meanwhile doesn't change the past, so years of sets are
 * gone through once, not with each set.
 */
export class WorkoutPast {
  private readonly known = new Map<string, ExercisePast>();
  private logs: ReadonlyMap<string, readonly SetEvent[]> | undefined;

  constructor(
    private readonly log: readonly SetEvent[],
    private readonly sessionId: string,
    private readonly now: string,
  ) {}

  readonly of = (exerciseId: string): ExercisePast => {
    const known = this.known.get(exerciseId) ?? this.read(exerciseId);
    this.known.set(exerciseId, known);
    return known;
  };

  /** The last set of the nearest exercise that was done with the same kind of load: something to go by the first time. */
  readonly nearestTo = (exercise: ExerciseRecord): SetEvent | undefined =>
    this.lastAlike(exercise, exercise.loadSemantics)[0]?.at(-1);

  /** The last sets of the same lift with a bar. */
  readonly withBar = (exercise: ExerciseRecord): readonly SetEvent[] =>
    this.lastAlike(exercise, 'barTotal').flat();

  /** The last working sets of each exercise like this one, the latest first. */
  private lastAlike(exercise: ExerciseRecord, semantics: LoadSemantics): readonly (readonly SetEvent[])[] {
    const latestMs = (sets: readonly SetEvent[]) => Date.parse(sets.at(-1)?.occurredAtUtc ?? '');
    return [...this.logged().keys()]
      .filter((id) => {
        const other = exerciseById(id);
        return other?.loadSemantics === semantics && id !== exercise.id && isAlike(other, exercise);
      })
      .map((id) => this.of(id).last)
      .filter(({ length }) => length > 0)
      .sort((one, other) => latestMs(other) - latestMs(one));
  }

  private logged(): ReadonlyMap<string, readonly SetEvent[]> {
    this.logs ??= groupBy(
      this.log.filter(({ sessionId }) => sessionId !== this.sessionId),
      (set) => set.exerciseId,
    );
    return this.logs;
  }

  private read(exerciseId: string): ExercisePast {
    const events = this.logged().get(exerciseId) ?? [];
    const exercise = exerciseById(exerciseId);
    const history = exercise ? comparableExerciseHistory({ events, now: this.now, exercise }) : [];
    const recent = setsOfExercise(events, this.now, exerciseId).slice(-JUDGED_SETS);
    const alike = history.length > 0 ? history : recent.filter(isHoldOrSkill);
    return { events, recent, last: lastSession(alike, this.sessionId), best: heaviestSet(history) };
  }
}

/** Whether two exercises are the same movement for the same muscle. */
export const isAlike = (one: ExerciseRecord, other: ExerciseRecord): boolean =>
  one.pattern === other.pattern && mainMuscle(one.muscles) === mainMuscle(other.muscles);

const mainMuscle = (muscles: ExerciseRecord['muscles']): string | undefined =>
  muscles.find(({ role }) => role === 'direct')?.muscleId;
