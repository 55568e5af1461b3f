import type { CareCheckIn } from '@velmo/contracts';
import type { BodyMeasurement } from './records/body-measurement';
import type { Bodyweight, WeightGoal } from './records/bodyweight';
import type { CheckInFeedback } from './records/check-in-feedback';
import type { HealthObservation } from './records/health-observation';
import type { PelvicFloorSession, PelvicFloorSettings } from './records/pelvic-floor';
import type { PhysiqueCheckRecord, PhysiqueSettings, ProgressPhoto } from './records/physique';

/** Recovery, the body, care, and the phone's health store. */
export type BodyState = {
  readonly feedback: CheckInFeedback;
  readonly feedbackReportedAtUtc?: string;
  readonly sleepReportedAtUtc?: string;
  /** The check-in asks about cycle symptoms. */
  readonly cycleCheckIn?: boolean;
  readonly bodyweights: readonly Bodyweight[];
  readonly bodyMeasurements?: readonly BodyMeasurement[];
  readonly weightGoal?: WeightGoal;
  readonly progressPhotos?: readonly ProgressPhoto[];
  readonly physiqueChecks?: readonly PhysiqueCheckRecord[];
  readonly physiqueSettings?: PhysiqueSettings;
  readonly careCheckIns?: readonly CareCheckIn[];
  /** Someone helps with the user's care through the community service. */
  readonly careHelpersLinked?: boolean;
  /** Tells whether the helpers have the latest summary. */
  readonly careStatusSentKey?: string;
  readonly pelvicFloor?: PelvicFloorSettings;
  readonly pelvicFloorSessions?: readonly PelvicFloorSession[];
  readonly healthImportEnabled?: boolean;
  readonly healthImports?: readonly HealthObservation[];
  readonly healthExportEnabled?: boolean;
  /** The sessions already written to the health store. */
  readonly healthExported?: readonly string[];
  /** Readings count for readiness; absent is on. */
  readonly wearableReadiness?: boolean;
};
