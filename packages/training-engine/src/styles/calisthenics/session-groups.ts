import { ladderStepOf } from '@velmo/exercise-catalog';
import type { ExerciseGroup, PlanBlock } from '../../basics/session';
import { type HybridPattern, hybridGroupOfLadder } from './hybrid-groups';

/** Rest between the exercises of a group, and after each of its rounds. */
export const PAIR_TRANSITION_SECONDS = 60;
export const PAIR_ROUND_REST_SECONDS = 90;
export const CORE_TRANSITION_SECONDS = 30;
export const CORE_ROUND_REST_SECONDS = 60;

type Block = Pick<PlanBlock, 'exerciseId' | 'role' | 'sets' | 'restSeconds'>;
const FAMILIES = ['pull', 'legs', 'push'] as const satisfies readonly HybridPattern[];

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

/**
 * Partners that leave each other fresh, which after dips no push-up is. The family with the most blocks looks for one first, so
 * that as few as possible stay alone. Knees and hips may take turns.
 */
function pairUp(blocks: readonly Block[], groups: readonly ExerciseGroup[] = []): ExerciseGroup[] {
  const families = FAMILIES.map((family) => blocks.filter((block) => familyOf(block) === family));
  const [most = [], next = []] = families.sort((one, other) => other.length - one.length);
  const first = most[0];
  const second = next[0] ?? (first && familyOf(first) === 'legs' ? most[1] : undefined);
  if (!first || !second) return [...groups];
  const pair: ExerciseGroup = {
    id: `cali-pair-${groups.length + 1}`,
    kind: 'superset',
    exerciseIds: [first.exerciseId, second.exerciseId],
    transitionSeconds: PAIR_TRANSITION_SECONDS,
    roundRestSeconds: PAIR_ROUND_REST_SECONDS,
  };
  const others = blocks.filter((block) => block !== first && block !== second);
  return pairUp(others, [...groups, pair]);
}

/** What a block's ladder trains; undefined for skills and for exercises without a ladder. */
const familyOf = ({ exerciseId }: Block): HybridPattern | undefined =>
  hybridGroupOfLadder(ladderStepOf(exerciseId)?.ladder.id ?? '');
