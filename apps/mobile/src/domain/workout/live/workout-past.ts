import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  comparableExerciseHistory,
  groupedByExercise,
  performedSets,
  setsOfExercise,
  setToBeat,
} from '@velmo/training-engine';
import { isWarmup } from '../../basics/log/workout-sets';
import { lastSession } from './exercise-rows';
import { heaviestSet } from './heaviest-set';

/** What the workouts before this one say of an exercise. */
export type ExercisePast = {
  /** The newest that were done, oldest first: enough to judge a load by, however long the past is. */
  readonly recent: readonly SetEvent[];
  /** The working sets of the last workout with it. */
  readonly last: readonly SetEvent[];
  /** What led up to them. */
  readonly lastWarmups: readonly SetEvent[];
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
  private readonly bests = new Map<string, SetEvent | undefined>();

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

  /** The set of an exercise that a new record has to beat. Only this takes looking at each set of many years. */
  readonly bestOf = (exerciseId: string): SetEvent | undefined => {
    if (!this.bests.has(exerciseId)) {
      const history = this.comparable(exerciseId, this.done(exerciseId));
      this.bests.set(exerciseId, setToBeat(history) ?? heaviestSet(history));
    }
    return this.bests.get(exerciseId);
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
    return [...groupedByExercise(performedSets(this.log, this.now)).keys()]
      .filter((id) => {
        const other = exerciseById(id);
        return other?.loadSemantics === semantics && id !== exercise.id && isAlike(other, exercise);
      })
      .map((id) => this.of(id).last)
      .filter(({ length }) => length > 0)
      .sort((one, other) => latestMs(other) - latestMs(one));
  }

  private read(exerciseId: string): ExercisePast {
    const recent = this.done(exerciseId).slice(-JUDGED_SETS);
    const history = this.comparable(exerciseId, recent);
    const alike = history.length > 0 ? history : recent.filter(isHoldOrSkill);
    const last = lastSession(alike, this.sessionId);
    const lastWarmups = recent.filter((set) => isWarmup(set) && set.sessionId === last[0]?.sessionId);
    return { recent, last, lastWarmups };
  }

  private done(exerciseId: string): readonly SetEvent[] {
    return setsOfExercise(this.log, this.now, exerciseId).filter(
      ({ sessionId }) => sessionId !== this.sessionId,
    );
  }

  private comparable(exerciseId: string, events: readonly SetEvent[]): readonly SetEvent[] {
    const exercise = exerciseById(exerciseId);
    return exercise ? comparableExerciseHistory({ events, now: this.now, exercise }) : [];
  }
}

/** Whether two exercises are the same movement for the same muscle. */
export const isAlike = (one: ExerciseRecord, other: ExerciseRecord): boolean =>
  one.pattern === other.pattern && mainMuscle(one.muscles) === mainMuscle(other.muscles);

const mainMuscle = (muscles: ExerciseRecord['muscles']): string | undefined =>
  muscles.find(({ role }) => role === 'direct')?.muscleId;
