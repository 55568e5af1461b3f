import type { SessionPlan } from '@velmo/training-engine';
import { useMemo, useSyncExternalStore } from 'react';
import { notedPlansVersion, subscribeNotedPlans } from '../../domain/training/media/noted-plans';
import { weekRemoteSpecs } from '../../domain/training/media/upcoming-media';
import { useAppState } from '../../store/app-context';

/** The media keys of this week's exercises, those of the given plans first. */
export function useWeekSpecs(plans: readonly SessionPlan[] = NONE): readonly string[] {
  const sessions = useAppState((state) => state.sessions);
  const notedVersion = useSyncExternalStore(subscribeNotedPlans, notedPlansVersion);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the noted plans count too
  return useMemo(
    () => weekRemoteSpecs({ sessions }, new Date().toISOString(), plans),
    [sessions, plans, notedVersion],
  );
}

const NONE: readonly SessionPlan[] = [];
