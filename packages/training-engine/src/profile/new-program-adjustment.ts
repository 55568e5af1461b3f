import {
  type AdjustmentKind,
  MAX_ADJUSTMENT_WEEKS,
  type ProgramAdjustment,
  type ProgramAdjustmentDraft,
  programAdjustmentSchema,
} from '@velmo/contracts';
import { WEEK_MS } from '../basics/numbers';

/** How long a change of the program lasts unless somebody says otherwise; null lasts until it is ended. */
export const DEFAULT_ADJUSTMENT_WEEKS: Readonly<Record<AdjustmentKind, number | null>> = Object.freeze({
  focusMuscle: 4,
  reduceMuscle: 4,
  laggingMuscle: 6,
  avoidExercise: null,
  injury: 2,
});

const MOST_EXERCISES = 10;
/** Two digits of 36 letters and numbers. */
const IDS_A_MOMENT = 36 ** 2;
let idsMade = 0;

/** The adjustment that a draft asks for, from now on; null when it lacks what its kind needs. */
export function newProgramAdjustment(
  draft: Pick<ProgramAdjustmentDraft, 'kind' | 'muscles' | 'exerciseIds' | 'regions' | 'weeks'>,
  {
    now,
    source,
    reason,
    id = newId(now),
  }: Pick<ProgramAdjustment, 'source' | 'reason'> & {
    readonly now: string;
    readonly id?: string | undefined;
  },
): ProgramAdjustment | null {
  const { kind } = draft;
  const isSparing = kind === 'avoidExercise' || kind === 'injury';
  const weeks = draft.weeks ?? DEFAULT_ADJUSTMENT_WEEKS[kind];
  const adjustment = programAdjustmentSchema.safeParse({
    id,
    kind,
    muscles: isSparing ? [] : [...new Set(draft.muscles)],
    exerciseIds: isSparing ? [...new Set(draft.exerciseIds)].slice(0, MOST_EXERCISES) : [],
    regions: kind === 'injury' ? [...new Set(draft.regions)] : [],
    startsAtUtc: now,
    endsAtUtc: weeks === null ? null : endAfter(now, weeks),
    source,
    ...(reason && { reason }),
  });
  return adjustment.success ? adjustment.data : null;
}

const endAfter = (now: string, weeks: number): string =>
  new Date(Date.parse(now) + Math.min(MAX_ADJUSTMENT_WEEKS, weeks) * WEEK_MS).toISOString();

function newId(now: string): string {
  const id = `adj-${Date.parse(now).toString(36)}-${(idsMade % IDS_A_MOMENT).toString(36)}`;
  idsMade += 1;
  return id;
}
