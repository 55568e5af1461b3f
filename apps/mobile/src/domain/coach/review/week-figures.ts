import type { MuscleId } from '@velmo/contracts';

/** A week in numbers. */
export type WeekFigures = {
  /** The first day of this week. */
  readonly weekStart: string;
  /** Whether that is today. */
  readonly isFirstDay: boolean;
  /** Workouts so far, without the cardio and mobility between them. */
  readonly sessions: number;
  /** Those that the user aims at. */
  readonly goal: number;
  /** Of the planned workouts: those that are still to come, and whether one went by. */
  readonly workoutsLeft: number;
  readonly hasMissed: boolean;
  /** Whether the user has trained at all. */
  readonly hasTrained: boolean;
  readonly workingSets: number;
  /** Of who follows a program of running or has lifted nothing; else 0. */
  readonly cardioMinutes: number;
  /** Personal ones. */
  readonly records: number;
  /** The muscles that lack the most sets. */
  readonly belowTarget: readonly {
    readonly muscleId: MuscleId;
    /** A week, on average over the last three. */
    readonly sets: number;
    readonly target: number;
  }[];
  /** Exercise ids. */
  readonly improving: readonly string[];
  readonly stalled: readonly string[];
  /** Grams a day, over the last complete food days. */
  readonly protein: {
    readonly average: number;
    readonly target: number;
    readonly days: number;
    /** Less than they need, whatever the target asks for. */
    readonly isShort: boolean;
  } | null;
};
