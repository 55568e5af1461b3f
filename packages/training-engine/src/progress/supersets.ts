/*
 * Proposes supersets for a running workout by pairing exercises that train different muscles. The
 * plan's blocks are narrowed to candidates, two candidates without a shared muscle become a scored
 * pair, and the pairs are walked from the best score down. One set of exercise ids steers the
 * choice: what is already grouped, started or paired stays out of later groups.
 */
import type { MuscleId } from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import type { ExerciseGroup, PlanBlock, SessionPlan } from '../basics/session';
import { isMainLift } from './strength/main-lifts';

export type SupersetSuggestion = { readonly groups: readonly ExerciseGroup[]; readonly savedSeconds: number };

type Candidate = { readonly block: PlanBlock; readonly muscles: readonly MuscleId[] };
type Pair = { readonly one: Candidate; readonly other: Candidate; readonly score: number };

/** While one side works, the other rests. */
const ANTAGONISTS: readonly (readonly [readonly MuscleId[], readonly MuscleId[]])[] = [
  [
    ['chest', 'deltoid_anterior', 'triceps'],
    ['lats', 'upper_back', 'biceps', 'deltoid_posterior'],
  ],
  [['biceps'], ['triceps']],
  [['quadriceps'], ['hamstrings']],
  [['deltoid_lateral'], ['abs', 'obliques', 'calves']],
];

const FEWEST_SETS = 2;
const TRANSITION_SECONDS = 15;
/** Less isn't worth the trouble. */
const LEAST_SAVING_SECONDS = 30;
const LONGEST_ID = 100;

/** Exercises of the running workout that can take turns, and the rest that this saves. */
export function suggestSupersets({
  plan,
  catalog = EXERCISES,
  startedExerciseIds = [],
}: {
  readonly plan: Pick<SessionPlan, 'blocks' | 'exerciseGroups'>;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  readonly startedExerciseIds?: readonly string[] | undefined;
}): SupersetSuggestion {
  const grouped = (plan.exerciseGroups ?? []).flatMap(({ exerciseIds }) => exerciseIds);
  const taken = new Set([...grouped, ...startedExerciseIds]);
  const groups: ExerciseGroup[] = [];
  let savedSeconds = 0;
  for (const { one, other } of pairsOf(candidatesOf(plan.blocks, catalog, taken))) {
    const exerciseIds = [one.block.exerciseId, other.block.exerciseId];
    // An exercise can stand in several pairs, so a better one may have taken it since the list was
    // made.
    if (exerciseIds.some((id) => taken.has(id))) continue;
    for (const id of exerciseIds) taken.add(id);
    const saving = savingOf(one.block, other.block);
    if (saving <= LEAST_SAVING_SECONDS) continue;
    savedSeconds += saving;
    groups.push({
      id: `auto-${exerciseIds.join('-')}`.slice(0, LONGEST_ID),
      kind: 'superset',
      exerciseIds,
      transitionSeconds: TRANSITION_SECONDS,
      roundRestSeconds: roundRestOf(one.block, other.block),
    });
  }
  return { groups, savedSeconds };
}

function candidatesOf(
  blocks: readonly PlanBlock[],
  catalog: readonly ExerciseRecord[],
  taken: ReadonlySet<string>,
): readonly Candidate[] {
  const exercises = firstById(catalog);
  return blocks.flatMap((block) => {
    const exercise = exercises.get(block.exerciseId);
    // A block without a role counts as main.
    const isFree =
      (block.role ?? 'main') === 'main' && block.sets >= FEWEST_SETS && !taken.has(block.exerciseId);
    if (!exercise || !isFree || isMainLift(exercise)) return [];
    if (exercise.modality !== 'resistance' && exercise.modality !== 'calisthenics') return [];
    return [{ block, muscles: directMuscles(exercise) }];
  });
}

/** Those that share no muscle, the best first. */
function pairsOf(candidates: readonly Candidate[]): readonly Pair[] {
  // Slicing after the candidate's own place gives two exercises one pair instead of two. The sort
  // is stable, so equal scores keep the plan's order.
  return candidates
    .flatMap((one, place) => candidates.slice(place + 1).map((other) => ({ one, other })))
    .filter(({ one, other }) => !one.muscles.some((muscle) => other.muscles.includes(muscle)))
    .map((pair) => ({ ...pair, score: scoreOf(pair.one, pair.other) }))
    .sort((a, b) => b.score - a.score);
}

/**
 * Opposites with 4 and 3 sets score 2 - 0.25 = 1.75. With four sets between them they fall to 1,
 * level with an unrelated pair of equal sets.
 */
const scoreOf = (one: Candidate, other: Candidate): number =>
  (areAntagonists(one.muscles, other.muscles) ? 2 : 1) - 0.25 * Math.abs(one.block.sets - other.block.sets);

function areAntagonists(muscles: readonly MuscleId[], others: readonly MuscleId[]): boolean {
  const has = (trained: readonly MuscleId[], side: readonly MuscleId[]) =>
    trained.some((muscle) => side.includes(muscle));
  // Tried both ways round, because the order within a pair comes from the plan.
  return ANTAGONISTS.some(
    ([front, back]) =>
      (has(muscles, front) && has(others, back)) || (has(muscles, back) && has(others, front)),
  );
}

/**
 * Three sets with 90 s of rest and three with 60 s rest 180 + 120 = 300 s apart. Together they
 * need 3 × 15 s of transitions and 2 × 90 s between rounds, which saves 75 s. Uneven pairs can
 * come out negative: 4 sets at 60 s with 2 at 120 s give 300 - 30 - 360 = -90.
 */
function savingOf(one: PlanBlock, other: PlanBlock): number {
  const apart = (one.sets - 1) * one.restSeconds + (other.sets - 1) * other.restSeconds;
  const rounds = Math.max(one.sets, other.sets);
  const transitions = Math.min(one.sets, other.sets) * TRANSITION_SECONDS;
  return apart - transitions - (rounds - 1) * roundRestOf(one, other);
}

/**
 * The longer rest wins, so neither exercise recovers for less than its plan says between rounds.
 */
const roundRestOf = (one: PlanBlock, other: PlanBlock): number =>
  Math.max(one.restSeconds, other.restSeconds);
