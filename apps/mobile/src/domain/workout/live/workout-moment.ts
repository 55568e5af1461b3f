import type { SetEvent } from '@velmo/contracts';
import {
  isFarTooFew,
  otherBandReason,
  type ReasonToken,
  repsThatTell,
  type SessionPlan,
} from '@velmo/training-engine';
import { isDone } from '../../basics/log/workout-sets';
import { restAfterTrainingSet } from '../set-order';

const USUAL_REST_SECONDS = 90;

/** What was done last in a workout. */
export function lastDoneSet(liveSets: readonly SetEvent[]): SetEvent | undefined {
  let last: SetEvent | undefined;
  for (const set of liveSets) {
    if (isDone(set) && (!last || set.occurredAtUtc >= last.occurredAtUtc)) last = set;
  }
  return last;
}

/** How long the running rest was meant to be. */
export function restTotalSeconds(plan: SessionPlan, sessionSets: readonly SetEvent[]): number {
  const last = lastDoneSet(sessionSets);
  const planned = last ? restAfterTrainingSet(plan, sessionSets, last.id) : 0;
  const block = plan.blocks.find(({ exerciseId }) => exerciseId === last?.exerciseId);
  return planned || (block?.restSeconds ?? USUAL_REST_SECONDS);
}

/** What is worth telling of how the next set was changed just now, because of how the last one went. */
export function setJustChanged(
  last: SetEvent | undefined,
  next: SetEvent | undefined,
  { blocks }: Pick<SessionPlan, 'blocks'>,
):
  | 'heavier'
  | 'allDone'
  | 'outdone'
  | 'lighter'
  | 'moreReps'
  | 'fewerReps'
  | 'asMany'
  | 'asDone'
  | 'asDoneUnloaded'
  | undefined {
  if (!last || !next || last.exerciseId !== next.exerciseId) return undefined;
  if (last.kind !== 'working' || next.kind !== 'working' || next.revision <= 1) return undefined;
  const apartMs = Math.abs(Date.parse(last.recordedAtUtc) - Date.parse(next.recordedAtUtc));
  const [before, after] = [last.load, next.load];
  if (!(apartMs < 5000) || before.unit !== after.unit) return undefined;
  const block = blocks.find(({ exerciseId }) => exerciseId === last.exerciseId);
  const toLeave = block?.targetRir ?? 0;
  if (before.value === after.value) {
    if (last.reps === null || next.reps === null) return undefined;
    if (last.reps === next.reps) {
      if (block && !block.setPlan && next.reps > block.repRange[0]) return 'asMany';
      if (next.reps >= (block?.repRange[0] ?? 0)) return undefined;
      return after.value ? 'asDone' : 'asDoneUnloaded';
    }
    if (next.reps > last.reps) return 'moreReps';
    // A rep less than in the set before is nothing to tell of a set that left enough, or of which nobody knows.
    return last.rir === null || last.rir >= toLeave ? undefined : 'fewerReps';
  }
  if (before.value === null || after.value === null) return undefined;
  if (after.value < before.value) return 'lighter';
  // Nobody has said that it was easy.
  if (last.rir === null)
    return block && (last.reps ?? 0) > repsThatTell(block.repRange) ? 'outdone' : 'allDone';
  // Nor would anybody who could hardly do more.
  return last.rir <= toLeave ? 'outdone' : 'heavier';
}

/** What to do about the band of the last set, where only a few of the planned reps went and more sets with it follow. */
export function otherBandDue(
  last: SetEvent | undefined,
  next: SetEvent | undefined,
  { blocks }: SessionPlan,
): ReasonToken | undefined {
  if (!last || last.exerciseId !== next?.exerciseId || last.load.semantics !== 'band') return undefined;
  const fewest = blocks.find(({ exerciseId }) => exerciseId === last.exerciseId)?.repRange[0] ?? 0;
  return last.reps !== null && isFarTooFew(last.reps, fewest) ? otherBandReason(last.exerciseId) : undefined;
}
