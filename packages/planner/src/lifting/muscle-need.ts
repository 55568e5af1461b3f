import type { MuscleId } from '@velmo/contracts';
import type { ReasonToken } from '@velmo/training-engine';

/** What a muscle still lacks this week, and what it can take today. */
export type MuscleNeed = {
  readonly muscleId: MuscleId;
  /** More for what the user wants to bring up, less for what is still tired. */
  readonly weight: number;
  readonly isWished: boolean;
  /** Whether it does without an exercise once it has had its week. */
  readonly isSpared: boolean;
  readonly weeklySets: number;
  readonly doneSets: number;
  /** Whether an exercise of this week was there for it. */
  readonly wasServed: boolean;
  /** Sets of those exercises. */
  readonly ownSets: number;
  /** Whether it is due for one today that only some goals owe it. */
  readonly isDue: boolean;
  /** Whether the week owes it an exercise as much as it owes the trunk one, though it's a small muscle. */
  readonly isOwed: boolean;
  /** Whether it moves the arms of somebody who wants them bigger. */
  readonly isForSize: boolean;
  /** Whether light drills are all that the place has for it. */
  readonly hasNoLift: boolean;
  readonly state: 'fresh' | 'taxed' | 'sore';
  readonly reasons: readonly ReasonToken[];
};
