import type { SessionPlan } from '@velmo/training-engine';

/** What the user has made of a day's workout before its start. */
export type EditedPlan = {
  readonly localDay: string;
  /** The planned work that it was made from. Another workout isn't changed by it. */
  readonly madeFrom: string;
  readonly plan: SessionPlan;
};
