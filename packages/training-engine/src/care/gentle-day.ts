import { groupBy, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { token } from '../basics/reason-token';
import type { PlanBlock, WorkoutSession } from '../basics/session';
import { CARE_MIN_WALK_SECONDS } from './care-thresholds';

type WorkoutState = { readonly sessions: readonly WorkoutSession[]; readonly sets: readonly SetEvent[] };

/** Marks the blocks that a gentle day has changed. */
const GENTLE_DAY = token('CARE_GENTLE_DAY');

/** One set of each drill, and a closing walk of half the time; the very same list when nothing gets shorter. */
export function careGentleBlocks(blocks: readonly PlanBlock[]): readonly PlanBlock[] {
  const gentle = blocks.map((block) => (isWalk(block) ? halvedWalk(block) : singleSet(block)));
  return gentle.every((block, index) => block === blocks[index]) ? blocks : gentle;
}

/** Makes the running session a gentle one. Sets already begun stay as they are. */
export function withGentleCareDay<State extends WorkoutState>(
  state: State,
  sessionId: string,
  atUtc: string,
): State {
  const session = state.sessions.find(({ id, status }) => id === sessionId && status === 'active');
  if (!session) return state;
  const blocks = careGentleBlocks(session.plan.blocks);
  const sets = gentleSets(state.sets, sessionId, blocks, atUtc);
  if (blocks === session.plan.blocks && sets === state.sets) return state;
  const estimatedSeconds = blocks.reduce((sum, block) => sum + block.estimatedSeconds, 0);
  const gentle = { ...session, plan: { ...session.plan, blocks: [...blocks], estimatedSeconds } };
  return { ...state, sets, sessions: state.sessions.map((each) => (each === session ? gentle : each)) };
}

/** At the end of a session, or all of it. */
const isWalk = ({ exerciseId, role, durationSeconds }: PlanBlock): boolean =>
  (role === 'finisher' || exerciseById(exerciseId)?.modality === 'cardio') && !!durationSeconds;

function halvedWalk(block: PlanBlock): PlanBlock {
  const seconds = block.durationSeconds ?? 0;
  const durationSeconds = Math.max(CARE_MIN_WALK_SECONDS, Math.round(seconds / 2 / 60) * 60);
  if (durationSeconds >= seconds) return block;
  const estimatedSeconds = Math.round((block.estimatedSeconds * durationSeconds) / seconds);
  return { ...block, durationSeconds, estimatedSeconds, reasons: [...block.reasons, GENTLE_DAY] };
}

function singleSet(block: PlanBlock): PlanBlock {
  if (block.sets <= 1) return block;
  const estimatedSeconds = Math.round(block.estimatedSeconds / block.sets);
  return { ...block, sets: 1, estimatedSeconds, reasons: [...block.reasons, GENTLE_DAY] };
}

/** The set log without the planned sets that the blocks no longer hold, and with the walk's new length. */
function gentleSets(
  sets: readonly SetEvent[],
  sessionId: string,
  blocks: readonly PlanBlock[],
  atUtc: string,
): readonly SetEvent[] {
  const open = sets.filter(
    (set) => set.sessionId === sessionId && !set.deletedAtUtc && set.kind !== 'warmup',
  );
  const changes = new Map<SetEvent, Partial<SetEvent>>();
  for (const block of blocks) {
    const own = open.filter(({ exerciseId }) => exerciseId === block.exerciseId);
    if (isWalk(block)) {
      const { durationSeconds } = block;
      for (const set of own.filter((each) => isPlanned(each) && each.durationSeconds !== durationSeconds))
        changes.set(set, { durationSeconds });
    } else {
      for (const set of surplusSets(own, block.sets)) changes.set(set, { deletedAtUtc: atUtc });
    }
  }
  if (changes.size === 0) return sets;
  return sets.map((set) => {
    const change = changes.get(set);
    return change ? { ...set, ...change, recordedAtUtc: atUtc, revision: set.revision + 1 } : set;
  });
}

/** The planned sets beyond `count`, where the two sides of a set count as one and sets begun go first. */
function surplusSets(sets: readonly SetEvent[], count: number): SetEvent[] {
  const pairs = groupBy(sets, ({ pairedSetId, id }) => pairedSetId ?? id);
  const untouched = [...pairs.values()].filter((pair) => pair.every(isPlanned));
  const begun = pairs.size - untouched.length;
  return untouched.slice(Math.max(0, count - begun)).flat();
}

const isPlanned = ({ completion }: SetEvent): boolean => completion === 'planned';
