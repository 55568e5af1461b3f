/** How far the guided tour has come on this phone. */
export type TourProgress = {
  /** A stored record of another version is replaced when the app starts. */
  readonly version: 1;
  readonly status: 'notStarted' | 'inProgress' | 'postponed' | 'skipped' | 'done';
  /** The stop shown last, from 1; 0 before the first start. */
  readonly step: number;
  /** The stops shown since the last start. */
  readonly stops: readonly string[];
  readonly postponedCount: number;
  /** "existing" had trained with the app before there was a tour. */
  readonly audience: 'new' | 'existing';
  readonly startedAtUtc?: string;
  readonly postponedAtUtc?: string;
  /** Of the first finish. */
  readonly finishedAtUtc?: string;
  readonly setupDoneAtUtc?: string;
  /** The user declined to go on with an interrupted tour. */
  readonly resumeOffered?: boolean;
  readonly whatsNewOfferedAtUtc?: string;
  /** What the user chose at the end of the onboarding. */
  readonly handoff?: 'tour' | 'workout' | 'explore';
};
