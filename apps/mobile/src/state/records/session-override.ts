import type { PainRegion, TrainingSplit, TrainingStyle } from '@velmo/contracts';

/** A change to the session of one day; what is absent stays as planned. */
export type SessionOverride = {
  readonly localDay: string;
  readonly durationMinutes?: number;
  readonly split?: TrainingSplit;
  readonly style?: TrainingStyle;
  /** Movement patterns that hurt that day. */
  readonly painPatterns?: readonly string[];
  readonly painRegions?: readonly PainRegion[];
  readonly crowdedGym?: boolean;
};
