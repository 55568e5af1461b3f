import { groupBy, type SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useMemo, useRef } from 'react';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { nextTrainingSet, type TrainingSetStep } from '../../domain/workout/set-order';
import { hasWorkLeft } from '../../domain/workout/workout-progress';
import { useAppState } from '../../store/app-context';
import { isSameList, useSame } from '../../ui/use-same';

export type LiveSets = {
  /** The workout's sets, without deleted ones. */
  readonly all: readonly SetEvent[];
  /** Each exercise's list stays the same until one of its own sets changes. */
  readonly of: (exerciseId: string) => readonly SetEvent[];
  readonly next: TrainingSetStep | undefined;
  /** More than a stretch or another optional part is still to be done. */
  readonly hasWorkLeft: boolean;
};

/** The sets of the running workout. */
export function useLiveSets({ id, plan }: WorkoutSession): LiveSets {
  const log = useAppState((state) => state.sets);
  const excluded = useAppState(({ profile }) => profile.excludedExerciseIds);
  const known = useRef<ReadonlyMap<string, readonly SetEvent[]>>(new Map());
  const sessionSets = useSame(useMemo(() => setsOfWorkout(log, id), [log, id]));
  return useMemo(() => {
    const all = sessionSets.filter(({ deletedAtUtc }) => !deletedAtUtc);
    const groups = new Map(
      [...groupBy(all, ({ exerciseId }) => exerciseId)].map(([exerciseId, sets]) => {
        const before = known.current.get(exerciseId);
        return [exerciseId, before && isSameList(before, sets) ? before : sets];
      }),
    );
    known.current = groups;
    return {
      all,
      of: (exerciseId) => groups.get(exerciseId) ?? NONE,
      next: nextTrainingSet(plan, sessionSets, excluded) ?? undefined,
      hasWorkLeft: hasWorkLeft(plan, sessionSets, excluded),
    };
  }, [sessionSets, plan, excluded]);
}

const NONE: readonly SetEvent[] = [];
