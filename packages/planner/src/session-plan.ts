/*
 * Turns the blocks of a session into its finished record and keeps the sums that depend on them:
 * the estimated time and the sets reserved for each muscle. Time is the sum of the blocks plus a
 * correction for grouped exercises, used both for a new record and when blocks are exchanged
 * later. The id starts with the day, which can be read back from it, so its form is a contract
 * between the two functions.
 */
import { type LocalizedText, type MuscleId, round1 } from '@velmo/contracts';
import { CATALOG_VERSION, exerciseById } from '@velmo/exercise-catalog';
import {
  DEFAULT_CONFIG,
  ENGINE_VERSION,
  type ExerciseGroup,
  type PlanBlock,
  type SessionPlan,
} from '@velmo/training-engine';
import type { Today } from './today';

/**
 * Blocks in these roles take time but don't count as training for a muscle; a block without a role
 * does.
 */
const ROLES_WITHOUT_EXPOSURE: readonly PlanBlock['role'][] = ['warmup', 'mobility', 'cooldown', 'finisher'];

/** The finished record of a session. */
export function sessionPlan(
  { date, profile, request }: Today,
  session: {
    readonly focus: string;
    readonly title: LocalizedText;
    readonly blocks: readonly PlanBlock[];
    readonly minutes: number;
    /** Tells apart sessions of one focus and length. */
    readonly style?: string | undefined;
    readonly warmupSeconds?: number;
    readonly bufferSeconds?: number;
    readonly exerciseGroups?: readonly ExerciseGroup[];
  },
): SessionPlan {
  const { focus, title, blocks, minutes, style, warmupSeconds = 0, bufferSeconds = 0 } = session;
  // The day must come right after "plan", because dayOfPlan reads it there. Style is left out of
  // the id when there is none, so no double hyphen arises.
  return {
    id: ['plan', date, focus, ...(style ? [style] : []), minutes, request.digest].join('-'),
    focus,
    title,
    blocks: [...blocks],
    ...(session.exerciseGroups && { exerciseGroups: [...session.exerciseGroups] }),
    warmupSeconds,
    bufferSeconds,
    estimatedSeconds: warmupSeconds + bufferSeconds + secondsOf(blocks) + groupSeconds(session),
    durationMinutes: minutes,
    createdAtUtc: request.now,
    versions: {
      engine: ENGINE_VERSION,
      catalog: CATALOG_VERSION,
      config: DEFAULT_CONFIG.version,
      preference: profile.preferenceVersion,
      inputSnapshotHash: request.digest,
      asOf: request.now,
    },
    reservedExposure: exposureOf(blocks),
  };
}

/** The day that a plan was made for, which its id names; of others the day on which they were made. */
export const dayOfPlan = ({ id, createdAtUtc }: Pick<SessionPlan, 'id' | 'createdAtUtc'>): string =>
  /^plan-(\d{4}-\d\d-\d\d)-/.exec(id)?.[1] ?? createdAtUtc.slice(0, 10);

export const secondsOf = (blocks: readonly Pick<PlanBlock, 'estimatedSeconds'>[]): number =>
  blocks.reduce((total, { estimatedSeconds }) => total + estimatedSeconds, 0);

/** What rests in supersets and circuits take beyond those of their exercises by themselves; mostly less than 0. */
export function groupSeconds({
  blocks,
  exerciseGroups = [],
}: {
  readonly blocks: readonly PlanBlock[];
  readonly exerciseGroups?: readonly ExerciseGroup[] | undefined;
}): number {
  // Two exercises of 3 sets with 90 seconds of rest, 15 between them and 90 after a round: 3 × 15
  // + 2 × 90 is 225, less 360 of their own rests, gives -135.
  return exerciseGroups.reduce((total, { exerciseIds, transitionSeconds, roundRestSeconds }) => {
    const members = blocks.filter(({ exerciseId }) => exerciseIds.includes(exerciseId));
    const rounds = Math.max(0, ...members.map(({ sets }) => sets));
    const sets = members.reduce((sum, block) => sum + block.sets, 0);
    // A block rests between its sets only, so 3 sets have 2 rests.
    const ownRests = members.reduce((sum, block) => sum + (block.sets - 1) * block.restSeconds, 0);
    return total + (sets - rounds) * transitionSeconds + (rounds - 1) * roundRestSeconds - ownRests;
  }, 0);
}

function exposureOf(blocks: readonly PlanBlock[]): Partial<Record<MuscleId, number>> {
  const exposure: Partial<Record<MuscleId, number>> = {};
  for (const { exerciseId, role, sets } of blocks) {
    if (ROLES_WITHOUT_EXPOSURE.includes(role)) continue;
    for (const { muscleId, setCredit } of exerciseById(exerciseId)?.muscles ?? []) {
      // Credits are rounded to one decimal at each step, which keeps floating-point remains out of
      // the record.
      if (setCredit > 0) exposure[muscleId] = round1((exposure[muscleId] ?? 0) + setCredit * sets);
    }
  }
  return exposure;
}

/** With other blocks, and the time that they take. */
export function withBlocks(plan: SessionPlan, blocks: readonly PlanBlock[]): SessionPlan {
  // The groups of the plan are measured against the new blocks, so exchanged sets and rests count.
  const estimatedSeconds = secondsOf(blocks) + groupSeconds({ ...plan, blocks });
  // The length only grows: 3700 seconds turn 60 minutes into 62, while 3000 leave it at 60.
  const durationMinutes = Math.max(plan.durationMinutes, Math.ceil(estimatedSeconds / 60));
  return { ...plan, blocks: [...blocks], estimatedSeconds, durationMinutes };
}
