import type { CrossfitTier, MuscleId, WodFormat } from '@velmo/contracts';
import { type CrossfitMovement, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { finite } from '../../basics/numbers';
import type { ReasonToken } from '../../basics/reason-token';
import type { PlanBlock, SessionPlan } from '../../basics/session';
import {
  SCORING,
  TIER_NAMES,
  type TimeDomain,
  timeDomainOf,
  type WodScoring,
  type WodUnit,
  wodScoring,
} from './wod-formats';

/** The workout of the day, as a session plan carries it. */
export type Wod = {
  readonly format: WodFormat;
  /** The level that it was written for. */
  readonly tier: CrossfitTier;
  readonly templateId: string;
  readonly benchmarkId?: string;
  readonly minutes?: number;
  readonly rounds?: number;
  /** Reps of each round, such as 21, 15 and 9. */
  readonly scheme?: readonly number[];
  /** How often the next round of an every-minute workout starts. */
  readonly everySeconds?: number;
  /** One interval's work; its rest comes with it. */
  readonly workSeconds?: number;
  readonly restSeconds?: number;
  readonly timeCapSeconds?: number;
  readonly scoring: WodScoring;
  readonly timeDomain: TimeDomain;
  readonly modality: string;
  readonly movements: readonly WodMovement[];
  readonly estimatedSeconds: number;
};

export type WodMovement = {
  readonly exerciseId: string;
  /** For a round or an interval, in `unit`; a rep scheme gives its own reps. */
  readonly amount: number;
  readonly unit: WodUnit;
  readonly loadKg: number | null;
  /** The written load or height for men and women. */
  readonly rx?: NonNullable<CrossfitMovement['rx']>;
  /** The movement in whose place it stands. */
  readonly substitutedFrom?: string;
};

type Arguments = NonNullable<ReasonToken['args']>;

const USUAL_SECONDS = 600;
const UNITS: readonly WodUnit[] = ['reps', 'seconds', 'meters', 'calories'];

/** Null when the plan holds no workout of the day that can be read. */
export function wodOfPlan({ blocks }: Pick<SessionPlan, 'blocks'>): Wod | null {
  const marker = blocks.flatMap(({ reasons }) => reasons).find(({ code }) => code === 'CROSSFIT_WOD');
  const args = marker?.args ?? {};
  const format = textOf(args, 'format');
  if (!isKeyOf(SCORING, format)) return null;
  const tier = textOf(args, 'tier');
  const estimatedSeconds = numberOf(args, 'est') ?? USUAL_SECONDS;
  const movements = blocks.flatMap(movementsOf);
  return {
    format,
    tier: isKeyOf(TIER_NAMES, tier) ? tier : 'scaled',
    templateId: textOf(args, 'template') ?? 'unknown',
    ...shapeOf(args),
    scoring: wodScoring(format, movements),
    timeDomain: timeDomainOf(estimatedSeconds),
    modality: textOf(args, 'modality') ?? 'mixed',
    movements,
    estimatedSeconds,
  };
}

/** The exercises of the workout of the day, in the plan's order; one that comes twice stays twice. */
export const wodExerciseIds = ({ blocks }: Pick<SessionPlan, 'blocks'>): string[] =>
  blocks.filter(({ reasons }) => reasons.some(isMove)).map(({ exerciseId }) => exerciseId);

/** The muscles that the workout trains directly. */
export function wodDirectMuscles(
  { movements }: Pick<Wod, 'movements'>,
  lookup: (exerciseId: string) => Pick<ExerciseRecord, 'muscles'> | undefined = exerciseById,
): MuscleId[] {
  const credits = movements.flatMap(({ exerciseId }) => lookup(exerciseId)?.muscles ?? []);
  const direct = credits.filter(({ role, setCredit }) => role === 'direct' && setCredit > 0);
  return [...new Set(direct.map(({ muscleId }) => muscleId))];
}

/** What only some formats have. */
function shapeOf(args: Arguments): Partial<Wod> {
  const benchmarkId = textOf(args, 'benchmark');
  const minutes = numberOf(args, 'minutes');
  const rounds = numberOf(args, 'rounds');
  const scheme = schemeOf(textOf(args, 'scheme') ?? '');
  const everySeconds = numberOf(args, 'every');
  const workSeconds = numberOf(args, 'work');
  const timeCapSeconds = numberOf(args, 'cap');
  return {
    ...(benchmarkId && { benchmarkId }),
    ...(minutes !== undefined && { minutes }),
    ...(rounds !== undefined && { rounds }),
    ...(scheme.length > 0 && { scheme }),
    ...(everySeconds && { everySeconds }),
    ...(workSeconds && { workSeconds, restSeconds: numberOf(args, 'rest') ?? 0 }),
    ...(timeCapSeconds && { timeCapSeconds }),
  };
}

function movementsOf({ exerciseId, reasons, suggestedLoadKg }: PlanBlock): WodMovement[] {
  const args = reasons.find(isMove)?.args;
  if (!args) return [];
  const unit = textOf(args, 'unit');
  const rx = writtenStandard(args);
  const substitutedFrom = textOf(args, 'from');
  return [
    {
      exerciseId,
      amount: numberOf(args, 'amount') ?? 1,
      unit: UNITS.find((known) => known === unit) ?? 'reps',
      loadKg: numberOf(args, 'load') ?? suggestedLoadKg,
      ...(rx && { rx }),
      ...(substitutedFrom && { substitutedFrom }),
    },
  ];
}

function writtenStandard(args: Arguments): WodMovement['rx'] {
  const [m, f, unit] = [numberOf(args, 'rxM'), numberOf(args, 'rxF'), textOf(args, 'rxUnit')];
  const isWhole = m !== undefined && f !== undefined && (unit === 'kg' || unit === 'cm');
  return isWhole ? { m, f, unit } : undefined;
}

const schemeOf = (text: string): number[] =>
  text
    .split('-')
    .map(Number)
    .filter((reps) => finite(reps) && reps > 0);

const isMove = ({ code }: ReasonToken): boolean => code === 'CROSSFIT_MOVE';

function textOf(args: Arguments, name: string): string | undefined {
  const value = args[name];
  return typeof value === 'string' ? value : undefined;
}

function numberOf(args: Arguments, name: string): number | undefined {
  const value = args[name];
  return finite(value) ? value : undefined;
}

const isKeyOf = <Key extends string>(table: Readonly<Record<Key, unknown>>, key = ''): key is Key =>
  Object.hasOwn(table, key);
