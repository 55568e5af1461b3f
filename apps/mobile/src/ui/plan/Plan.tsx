import type { PlanDecision } from '@velmo/training-engine';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import { isPlanNeeded } from '../../domain/training/plans/plan-needed';
import { PlanNeeded } from './PlanNeeded';
import { PlannedWorkout } from './PlannedWorkout';
import { PlanPause } from './PlanPause';

export type PlanProps = {
  readonly decision: PlanDecision;
  /** A short preview. */
  readonly compact?: boolean | undefined;
  /** Does this in place of starting the workout. */
  readonly onStart?: (() => void) | undefined;
  /** What was asked for, unless it is the regular plan: where the plan is missing, this is fetched. */
  readonly request?: PlanRequest | undefined;
};

/** What a plan says for the day. */
export function Plan({ decision, compact = false, onStart, request }: PlanProps) {
  if (decision.kind === 'workout') {
    return <PlannedWorkout decision={decision} compact={compact} onStart={onStart} />;
  }
  if (isPlanNeeded(decision)) return <PlanNeeded {...request} decision={decision} />;
  return <PlanPause decision={decision} />;
}
