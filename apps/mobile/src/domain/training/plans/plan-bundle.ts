import type { PlanBlock, ReasonToken, SessionPlan } from '@velmo/training-engine';

/** The server's answer for one day. Members that aren't named here are passed on. */
export type PlanDecision =
  | {
      readonly kind: 'workout';
      readonly plan: SessionPlan;
      readonly reasons: readonly ReasonToken[];
      readonly versions: SessionPlan['versions'];
    }
  | {
      readonly kind: 'rest';
      readonly options: readonly unknown[];
      readonly reasons: readonly ReasonToken[];
      readonly reconsiderAfter: string | null;
    }
  | {
      readonly kind: 'needsClarification';
      readonly questionCode: string;
      readonly affectedScope: string;
      readonly safeInterimOptions: readonly unknown[];
    }
  | {
      readonly kind: 'constraintsConflict';
      readonly conflicts: readonly { readonly code: string; readonly detail: unknown }[];
      readonly permittedChanges: readonly unknown[];
    }
  | { readonly kind: 'safetyStop'; readonly copyKey: string };

/** An exercise that may stand in for a planned one, with its complete block. */
export type BlockAlternative = {
  readonly exerciseId: string;
  /** "busy" is meant for when the kit is taken. */
  readonly kind: string;
  readonly block: PlanBlock;
};

/** A session that is ready to start beside the day's own. */
export type BundleSession = {
  readonly kind: string;
  readonly style?: string;
  readonly minutes: number;
  readonly recovering?: boolean;
  readonly plan: SessionPlan;
};

export type PlanBundleDay = {
  readonly date: string;
  readonly decision: PlanDecision;
  /** One list for each block of the planned session. */
  readonly alternatives: readonly (readonly BlockAlternative[])[];
  readonly sessions?: readonly BundleSession[];
  /** A shorter version of the session, for whoever asks for it. */
  readonly short?: unknown;
  readonly crossfitBenchmarks?: readonly string[];
};

/** The days that the server has planned for one account, with its signature over all of it. */
export type PlanBundle = {
  readonly schemaVersion: number;
  readonly bundleId: string;
  readonly userId: string;
  /** The days of a "week" stand in for those of later weeks. */
  readonly scope: string;
  readonly issuedAt: string;
  readonly expiresAt: string;
  readonly days: readonly PlanBundleDay[];
  readonly signature: { readonly alg: string; readonly value: string };
};
