import { type CareCheckIn, checks } from '@velmo/contracts';
import { type BodyMeasurement, bodyMeasurementSchema } from './records/body-measurement';
import { type Bodyweight, bodyweightSchema, type WeightGoal } from './records/bodyweight';
import type { CareSetupDraft } from './records/care-setup-draft';
import type { CheckInFeedback } from './records/check-in-feedback';
import type { HealthObservation } from './records/health-observation';
import type { PelvicFloorSession, PelvicFloorSettings } from './records/pelvic-floor';
import type { PhysiqueCheckRecord, PhysiqueSettings, ProgressPhoto } from './records/physique';
import type { Pregnancy } from './records/pregnancy';
import { isTime } from './sound-values';
import { stateKeys } from './state-key';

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
  readonly careSetupDraft?: CareSetupDraft;
  /** Whether it lasts is for Food to know, where that has been set up. Other phones hear of it from there alone. */
  readonly pregnancy?: Pregnancy;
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

const MAX_BODYWEIGHTS = 10_000;
/** The most measurements of the body that are kept. */
export const MAX_MEASUREMENTS = 1000;

export const bodyKeys = stateKeys<BodyState>({
  feedback: {
    kind: 'record',
    isSound: ({ answeredAtUtc = {} }) => Object.values(answeredAtUtc).every(isTime),
  },
  feedbackReportedAtUtc: { kind: 'text?', isSound: isTime },
  sleepReportedAtUtc: { kind: 'text?', isSound: isTime },
  cycleCheckIn: { kind: 'switch?' },
  bodyweights: {
    kind: 'records',
    isSound: ({ date }) => isTime(date),
    inProfile: () => checks.listOf(bodyweightSchema, 0, MAX_BODYWEIGHTS),
    newest: MAX_BODYWEIGHTS,
  },
  bodyMeasurements: {
    kind: 'records?',
    stored: 'record',
    inProfile: () => checks.listOf(bodyMeasurementSchema, 0, MAX_MEASUREMENTS),
    newest: MAX_MEASUREMENTS,
  },
  weightGoal: { kind: 'record?' },
  progressPhotos: { kind: 'records?' },
  physiqueChecks: { kind: 'records?', stored: 'record' },
  physiqueSettings: { kind: 'record?' },
  careCheckIns: { kind: 'records?', stored: 'record' },
  careSetupDraft: {
    kind: 'record?',
    isSound: ({ choices, signs }) =>
      [choices?.areas, signs?.general, signs?.ofAreas, signs?.cleared].every(Array.isArray),
  },
  pregnancy: { kind: 'record?' },
  careHelpersLinked: { kind: 'switch?' },
  careStatusSentKey: { kind: 'text?' },
  pelvicFloor: { kind: 'record?' },
  pelvicFloorSessions: { kind: 'records?', stored: 'record' },
  healthImportEnabled: { kind: 'switch?' },
  healthImports: { kind: 'records?', stored: 'record' },
  healthExportEnabled: { kind: 'switch?' },
  healthExported: { kind: 'texts?' },
  wearableReadiness: { kind: 'switch?' },
});
