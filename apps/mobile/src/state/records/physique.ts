import type { PhysiqueCheckResult, PhysiquePose } from '@velmo/contracts';

/** A photo of the body; it never leaves the phone's own folder. */
export type ProgressPhoto = {
  readonly id: string;
  readonly date: string;
  /** The file in the app's folder "progress-photos". */
  readonly uri: string;
  readonly view: PhysiquePose;
  /** The physique check that the photo was taken for. */
  readonly checkId?: string;
};

export type PhysiqueCheckRecord = {
  readonly id: string;
  readonly date: string;
  /** The earlier check whose photos it was compared with. */
  readonly baselineCheckId: string | null;
  readonly result: PhysiqueCheckResult;
  /** The progress photo of each pose. */
  readonly photoIds: Readonly<Partial<Record<PhysiquePose, string>>>;
  /** The change of the program that was made from it. */
  readonly appliedAdjustmentId?: string;
};

export type PhysiqueSettings = {
  readonly everyWeeks: 2 | 3 | 4 | 6;
  readonly reminders: boolean;
  /** When the user switched photo analysis on; absent while it is off. */
  readonly acknowledgedAt?: string;
};
