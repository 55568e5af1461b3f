import {
  type AdjustmentKind,
  MAX_ADJUSTMENT_WEEKS,
  type ProgramAdjustment,
  type ProgramAdjustmentDraft,
  programAdjustmentSchema,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { DAY_MS } from '../basics/numbers';
import { matchExercisesByName } from './match-exercises';

/** How long an adjustment lasts unless somebody says; null is until it is removed. */
export const DEFAULT_ADJUSTMENT_WEEKS: Readonly<Record<AdjustmentKind, number | null>> = Object.freeze({
  focusMuscle: 4,
  reduceMuscle: 4,
  laggingMuscle: 6,
  avoidExercise: null,
  injury: 2,
});

const MOST_EXERCISES = 10;

export type ResolvedDraft = {
  /** Null when the draft names nothing that its kind could change. */
  readonly adjustment: ProgramAdjustment | null;
  /** What was typed and is the name of no exercise. */
  readonly unresolvedNames: readonly string[];
};

/** The adjustment that a draft asks for, starting now. */
export function resolveAdjustmentDraft(
  draft: ProgramAdjustmentDraft,
  {
    now,
    source,
    id = newId(now),
    catalog = EXERCISES,
  }: {
    readonly now: string;
    readonly source: ProgramAdjustment['source'];
    readonly id?: string | undefined;
    readonly catalog?: readonly ExerciseRecord[] | undefined;
  },
): ResolvedDraft {
  const { kind } = draft;
  const matches = draft.exerciseNames.map((name) => matchExercisesByName(name, catalog));
  const exerciseIds = [
    ...draft.exerciseIds.filter((exerciseId) => firstById(catalog).has(exerciseId)),
    ...matches.flat().map((exercise) => exercise.id),
  ];
  const weeks = draft.weeks ?? DEFAULT_ADJUSTMENT_WEEKS[kind];
  const adjustment = programAdjustmentSchema.safeParse({
    id,
    kind,
    muscles: kind === 'avoidExercise' || kind === 'injury' ? [] : unique(draft.muscles),
    exerciseIds: kind === 'avoidExercise' ? unique(exerciseIds).slice(0, MOST_EXERCISES) : [],
    regions: kind === 'injury' ? unique(draft.regions) : [],
    startsAtUtc: now,
    endsAtUtc: weeks === null ? null : weeksAfter(now, weeks),
    source,
  });
  return {
    adjustment: adjustment.success ? adjustment.data : null,
    unresolvedNames: draft.exerciseNames.filter((_, place) => matches[place]?.length === 0),
  };
}

const weeksAfter = (now: string, weeks: number): string =>
  new Date(Date.parse(now) + Math.min(MAX_ADJUSTMENT_WEEKS, weeks) * 7 * DAY_MS).toISOString();

const unique = <T>(items: readonly T[]): T[] => [...new Set(items)];

let idCount = 0;

/** Several adjustments can be made at one moment, so the moment alone doesn't tell them apart. */
function newId(now: string): string {
  const count = idCount++ % 36 ** 2;
  return `adj-${Date.parse(now).toString(36)}-${count.toString(36)}`;
}
