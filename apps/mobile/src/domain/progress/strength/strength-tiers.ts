import { MS_PER_DAY, remembered, round1, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { comparableExerciseHistory, estimatedOneRepMax, loadToKg } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { bodyweightAt } from '../../person/body/bodyweight';
import {
  MOST_POINTS,
  positionForRatio,
  positionOfPoints,
  RATIO_TOLERANCE,
  ratioForPoints,
  type StrengthPosition,
} from './strength-position';
import {
  RANKED_EXERCISE_IDS,
  STRENGTH_RULES_VERSION,
  type StrengthTable,
  type TierThresholds,
  thresholdsOf,
} from './strength-tier-table';

/** Sets of more reps say too little about strength. */
export const MAX_RANKED_REPS = 10;
export const MIN_LIFTS_FOR_OVERALL = 3;

const WINDOW_MS = 365 * MS_PER_DAY;

/** How strong the user is at a lift, or what is missing to tell it. */
export type StrengthRating =
  | RatedLift
  | {
      readonly status: 'unsupported' | 'needsTable' | 'needsBodyweight' | 'noEligibleSets';
      readonly version: string;
    };

export type RatedLift = {
  readonly status: 'rated';
  readonly version: string;
  readonly position: StrengthPosition;
  /** What the best set says could be lifted once, as a multiple of the bodyweight at that time. */
  readonly ratio: number;
  readonly e1rmKg: number;
  readonly bodyweightKg: number;
  readonly best: {
    readonly eventId: string;
    readonly sessionId: string;
    readonly kg: number;
    readonly reps: number;
    readonly occurredAtUtc: string;
  };
  /** Where the next division begins; null in the highest. */
  readonly nextE1rmKg: number | null;
  /** Where this one began; 0 in the lowest. */
  readonly divisionStartE1rmKg: number;
};

type RankedLift<Rating> = { readonly id: string; readonly rating: Rating };

export type StrengthSummary = {
  readonly version: string;
  readonly lifts: readonly RankedLift<StrengthRating>[];
  readonly rated: readonly RankedLift<RatedLift>[];
  /** The mean of the rated lifts; null while there are too few. */
  readonly overall: StrengthPosition | null;
  /** How many more rated lifts that takes. */
  readonly missing: number;
};

type Rateable = Pick<AppState, 'sets' | 'id' | 'bodyweights' | 'strengthTable'>;

/** Where the user stands in all lifts that are rated. */
export const strengthSummary = rememberedAnswer(
  ['sets', 'id', 'bodyweights', 'strengthTable'],
  (state, asOf): StrengthSummary => {
    const lifts = RANKED_EXERCISE_IDS.map((id) => ({ id, rating: rateStateLift(state, id, asOf) }));
    const rated = lifts.flatMap(({ id, rating }) => (rating.status === 'rated' ? [{ id, rating }] : []));
    const points = rated.reduce((sum, { rating }) => sum + rating.position.points, 0) / rated.length;
    return {
      version: STRENGTH_RULES_VERSION,
      lifts,
      rated,
      overall:
        rated.length < MIN_LIFTS_FOR_OVERALL ? null : positionOfPoints(Math.floor(points + RATIO_TOLERANCE)),
      missing: Math.max(0, MIN_LIFTS_FOR_OVERALL - rated.length),
    };
  },
  withinTheHour,
);

export function rateStateLift(
  { sets, id, bodyweights, strengthTable }: Rateable,
  exerciseId: string,
  asOf: string,
  windowEnd?: string,
): StrengthRating {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return { status: 'unsupported', version: STRENGTH_RULES_VERSION };
  return rateLift({ exercise, events: sets, userId: id, bodyweights, table: strengthTable, asOf, windowEnd });
}

/** Rates the best set of the year that ends at `windowEnd`, in the log as it was at `asOf`. */
export function rateLift({
  exercise,
  events,
  userId,
  bodyweights,
  table,
  asOf,
  windowEnd = asOf,
}: {
  readonly exercise: ExerciseRecord;
  readonly events: readonly SetEvent[];
  readonly userId: string;
  readonly bodyweights: readonly Bodyweight[];
  readonly table?: StrengthTable | undefined;
  readonly asOf: string;
  readonly windowEnd?: string | undefined;
}): StrengthRating {
  const version = STRENGTH_RULES_VERSION;
  const thresholds = thresholdsOf(exercise.id);
  if (!thresholds || exercise.loadSemantics !== 'barTotal') return { status: 'unsupported', version };
  if (!table) return { status: 'needsTable', version };
  const weighings = possibleWeights(bodyweights);
  if (weighings.length === 0) return { status: 'needsBodyweight', version };

  const endMs = Date.parse(windowEnd);
  const sinceMs = endMs - WINDOW_MS;
  const isInWindow = ({ occurredAtUtc }: SetEvent) => {
    const atMs = Date.parse(occurredAtUtc);
    return atMs > sinceMs && atMs <= endMs;
  };
  const history = comparableExerciseHistory({ exercise, events, now: asOf, userId, sinceMs }).filter(
    isInWindow,
  );
  const best = bestOf(history.flatMap((set) => attemptOf(set, weighings) ?? []));
  return best ? ratingOf(best, thresholds[table]) : { status: 'noEligibleSets', version };
}

type Attempt = Pick<RatedLift, 'ratio' | 'e1rmKg' | 'bodyweightKg' | 'best'>;

function attemptOf(set: SetEvent, weighings: readonly Bodyweight[]): Attempt | undefined {
  const { id: eventId, sessionId, occurredAtUtc, reps } = set;
  const kg = loadToKg(set.load);
  // The weighing of the same day counts, also when it was later than the set.
  const bodyweightKg = bodyweightAt(weighings, `${occurredAtUtc.slice(0, 10)}~`);
  if (!kg || !bodyweightKg || reps === null || reps > MAX_RANKED_REPS) return undefined;
  const e1rmKg = estimatedOneRepMax(kg, reps);
  const best = { eventId, sessionId, kg, reps, occurredAtUtc };
  return { ratio: e1rmKg / bodyweightKg, e1rmKg, bodyweightKg, best };
}

/** The lightest set that reaches the next division, from the load of the best one on; null in the highest. */
export function setForNextDivision(
  { best, nextE1rmKg }: RatedLift,
  stepKg: number,
): { readonly kg: number; readonly reps: number } | null {
  if (nextE1rmKg === null) return null;
  for (let { kg } = best; ; kg += stepKg) {
    for (let reps = 1; reps <= MAX_RANKED_REPS; reps += 1) {
      if (estimatedOneRepMax(kg, reps) >= nextE1rmKg) return { kg, reps };
    }
  }
}

/** The greatest ratio; of equal ones the earliest. */
function bestOf(attempts: readonly Attempt[]): Attempt | undefined {
  let best: Attempt | undefined;
  for (const attempt of attempts) {
    const gain = attempt.ratio - (best?.ratio ?? 0);
    const isEarlier = !best || attempt.best.occurredAtUtc < best.best.occurredAtUtc;
    if (gain > RATIO_TOLERANCE || (gain >= -RATIO_TOLERANCE && isEarlier)) best = attempt;
  }
  return best;
}

function ratingOf({ ratio, e1rmKg, bodyweightKg, best }: Attempt, thresholds: TierThresholds): RatedLift {
  const position = positionForRatio(ratio, thresholds);
  const { points } = position;
  const loadAt = (step: number) => ratioForPoints(step, thresholds) * bodyweightKg;
  return {
    status: 'rated',
    version: STRENGTH_RULES_VERSION,
    position,
    ratio: Math.round(ratio * 1000) / 1000,
    e1rmKg: round1(e1rmKg),
    bodyweightKg,
    best,
    // Who lifts that is there.
    nextE1rmKg: points === MOST_POINTS ? null : Math.ceil(loadAt(points + 1) * 10 - 1e-6) / 10,
    divisionStartE1rmKg: points === 0 ? 0 : round1(loadAt(points)),
  };
}

const possibleWeights = remembered((bodyweights: readonly Bodyweight[]) =>
  bodyweights.filter(({ kg }) => kg > 0),
);
