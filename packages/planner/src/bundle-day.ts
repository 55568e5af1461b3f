import type { LocalizedText } from '@velmo/contracts';
import type { PlanBlock, ReasonToken, SessionPlan } from '@velmo/training-engine';

/** What a day of rest offers to whoever wants to move all the same. */
export type RestOption = {
  readonly activityId:
    | 'walking'
    | 'mobility_flow'
    | 'stretch_session'
    | 'functional_session'
    | 'care_session';
  readonly title: LocalizedText;
  readonly minutes: number;
};

/** The answer for one day. */
export type PlanDecision =
  | {
      readonly kind: 'workout';
      readonly plan: SessionPlan;
      readonly reasons: readonly ReasonToken[];
      readonly versions: SessionPlan['versions'];
    }
  | {
      readonly kind: 'rest';
      readonly options: readonly RestOption[];
      readonly reasons: readonly ReasonToken[];
      readonly reconsiderAfter: null;
    }
  | {
      readonly kind: 'needsClarification';
      readonly questionCode: string;
      readonly affectedScope: string;
      readonly safeInterimOptions: readonly RestOption[];
    }
  | {
      readonly kind: 'constraintsConflict';
      readonly conflicts: readonly { readonly code: string; readonly detail: string }[];
      readonly permittedChanges: readonly string[];
    }
  | { readonly kind: 'safetyStop'; readonly copyKey: string };

/** An exercise that may take a planned one's place; "busy" stands on other kit. */
export type BlockAlternative = {
  readonly exerciseId: string;
  readonly kind: 'busy' | 'variation';
  readonly block: PlanBlock;
};

/** A session that is ready to start beside the day's own. */
export type ReadySession = {
  readonly kind: 'cardio' | 'mobility' | 'stretch' | 'functional' | 'chair' | 'care';
  readonly style?: 'easy' | 'zone2';
  readonly minutes: number;
  readonly plan: SessionPlan;
};

/** A workout for a day, with what may stand in for each of its blocks. */
export type PlannedWorkout = {
  readonly plan: SessionPlan;
  readonly alternatives: readonly (readonly BlockAlternative[])[];
  readonly reasons: readonly ReasonToken[];
};

export type PlanBundleDay = {
  readonly date: string;
  readonly decision: PlanDecision;
  /** The day's workout for who has half the time. */
  readonly short?: Pick<PlannedWorkout, 'plan' | 'reasons'>;
  /** One list for each block of the day's workout. */
  readonly alternatives: readonly (readonly BlockAlternative[])[];
  readonly sessions: readonly ReadySession[];
  /** The benchmark workouts that the user could do on the day. */
  readonly crossfitBenchmarks?: readonly string[];
};
