import { ladderStepOf } from '@velmo/exercise-catalog';
import type { ExerciseGroup, PlanBlock } from '../../basics/session';
import { type HybridPattern, hybridGroupOfLadder } from './hybrid-groups';

/** Rest between the exercises of a group, and after each of its rounds. */
export const PAIR_TRANSITION_SECONDS = 60;
export const PAIR_ROUND_REST_SECONDS = 90;
export const CORE_TRANSITION_SECONDS = 30;
export const CORE_ROUND_REST_SECONDS = 60;

type Block = Pick<PlanBlock, 'exerciseId' | 'role' | 'sets' | 'restSeconds'>;
/** Best partners first: those that tire each other the least. */
const PARTNERS: readonly (readonly [HybridPattern, HybridPattern])[] = [
  ['pull', 'legs'],
  ['push', 'legs'],
  ['push', 'pull'],
  ['pull', 'pull'],
  ['push', 'push'],
  ['legs', 'legs'],
];

/** Pairs of ladder blocks, the core ones together, as far as they don't make the session longer. */
export function calisthenicsGroups(blocks: readonly Block[]): ExerciseGroup[] {
  const eligible = blocks.filter(
    ({ exerciseId, role = 'main', sets }) => role === 'main' && sets >= 2 && ladderStepOf(exerciseId),
  );
  const core = eligible.filter((block) => familyOf(block) === 'core');
  const groups = pairUp(eligible);
  if (core.length >= 2) {
    groups.push({
      id: 'cali-core',
      kind: core.length === 2 ? 'superset' : 'circuit',
      exerciseIds: core.map(({ exerciseId }) => exerciseId),
      transitionSeconds: CORE_TRANSITION_SECONDS,
      roundRestSeconds: CORE_ROUND_REST_SECONDS,
    });
  }
  return groups.filter((group) => groupTimeDelta(blocks, [group]) <= 0);
}

/** Seconds that groups add to a session of straight sets; below 0 when they save time. */
export function groupTimeDelta(
  blocks: readonly Pick<Block, 'exerciseId' | 'sets' | 'restSeconds'>[],
  groups: readonly ExerciseGroup[],
): number {
  return groups.reduce((total, { exerciseIds, transitionSeconds, roundRestSeconds }) => {
    const members = exerciseIds.flatMap((id) => blocks.find(({ exerciseId }) => exerciseId === id) ?? []);
    const rounds = Math.max(0, ...members.map(({ sets }) => sets));
    let delta = Math.max(0, rounds - 1) * roundRestSeconds;
    for (const { sets, restSeconds } of members) delta -= Math.max(0, sets - 1) * restSeconds;
    for (let round = 0; round < rounds; round++) {
      const inRound = members.filter(({ sets }) => sets > round).length;
      delta += Math.max(0, inRound - 1) * transitionSeconds;
    }
    return total + delta;
  }, 0);
}

function pairUp(blocks: readonly Block[]): ExerciseGroup[] {
  const groups: ExerciseGroup[] = [];
  let pool = blocks;
  for (const partners of PARTNERS) {
    for (let pair = findPair(pool, partners); pair; pair = findPair(pool, partners)) {
      const [first, second] = pair;
      pool = pool.filter((block) => block !== first && block !== second);
      groups.push({
        id: `cali-pair-${groups.length + 1}`,
        kind: 'superset',
        exerciseIds: [first.exerciseId, second.exerciseId],
        transitionSeconds: PAIR_TRANSITION_SECONDS,
        roundRestSeconds: PAIR_ROUND_REST_SECONDS,
      });
    }
  }
  return groups;
}

function findPair(
  pool: readonly Block[],
  [firstFamily, secondFamily]: readonly [HybridPattern, HybridPattern],
): readonly [Block, Block] | undefined {
  const first = pool.find((block) => familyOf(block) === firstFamily);
  const second = pool.find((block) => block !== first && familyOf(block) === secondFamily);
  return first && second && [first, second];
}

/** What a block's ladder trains; undefined for skills and for exercises without a ladder. */
const familyOf = ({ exerciseId }: Block): HybridPattern | undefined =>
  hybridGroupOfLadder(ladderStepOf(exerciseId)?.ladder.id ?? '');
