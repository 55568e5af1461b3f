/*
 * Builds a drop set for a planned block and ties its segments to working sets already logged. The
 * exercise is checked first, then each drafted segment looks up its anchor. The log is rewritten
 * after all segments have found one, so a null result comes before any change.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { changeWorkoutSets } from '../basics/log/workout-in-log';
import { draftSet } from './planned-sets';

/** Hangs a drop set on the last working set of an exercise; null where there is none, or no load to drop. */
export function appendDropSet(
  log: readonly SetEvent[],
  block: PlanBlock,
  profile: Pick<TrainingProfile, 'id'>,
  sessionId: string,
  recordedAt: string,
  id: () => string,
): readonly SetEvent[] | null {
  if (!canDrop(block.exerciseId)) return null;
  const anchors = new Map<string, SetEvent>();
  const segments: SetEvent[] = [];
  for (const segment of draftSet(block, profile, sessionId, recordedAt, id, 'dropSegment')) {
    const anchor = log.findLast((set) => isAnchorOf(set, segment));
    if (!anchor) return null;
    // A second drop joins the cluster the anchor already has; otherwise the paired set's id or the
    // anchor's own id names a new one.
    const parentClusterId = anchor.parentClusterId ?? anchor.pairedSetId ?? anchor.id;
    segments.push({ ...segment, parentClusterId });
    // An anchor whose cluster is null is written again one revision up, say 3 to 4; one already in
    // a cluster stays as it is.
    if (anchor.parentClusterId === null) {
      anchors.set(anchor.id, {
        ...anchor,
        parentClusterId,
        recordedAtUtc: recordedAt,
        revision: anchor.revision + 1,
      });
    }
  }
  return [...changeWorkoutSets(log, sessionId, (set) => anchors.get(set.id) ?? set), ...segments];
}

function canDrop(exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return (
    exercise?.logging === 'repsLoad' &&
    (exercise.modality === 'resistance' || exercise.modality === 'calisthenics')
  );
}

const isAnchorOf = (set: SetEvent, segment: SetEvent): boolean =>
  set.sessionId === segment.sessionId &&
  set.exerciseId === segment.exerciseId &&
  set.side === segment.side &&
  set.kind === 'working' &&
  !set.deletedAtUtc;
