import type {
  EquipmentProfile,
  LocalizedText,
  PowerliftingLift,
  PowerliftingSettings,
  SetEvent,
  TrainingProfile,
} from '@velmo/contracts';
import type { ScoreSex } from '@velmo/training-engine';
import type { LoadUnit } from '../../../basics/units/load-units';

export type PowerliftingContext = {
  readonly now?: string;
  readonly events?: readonly SetEvent[];
  readonly equipment?: EquipmentProfile;
  /** In which a bare number is meant; kilograms when none is given. */
  readonly unit?: LoadUnit;
  readonly bodyweightKg?: number;
  readonly sex?: ScoreSex;
};

/** One request of a message, and what is known around it. */
export type Clause = PowerliftingContext & {
  readonly text: string;
  readonly message: string;
  readonly isQuestion: boolean;
  /** The one lift that the clause is about, else the message. */
  readonly lift: PowerliftingLift | undefined;
  readonly profile: TrainingProfile;
  /** As stored, with what the clauses before have changed. */
  readonly settings: PowerliftingSettings;
  readonly isPowerlifter: boolean;
  readonly now: string;
  readonly events: readonly SetEvent[];
};

export type ClearedField = 'meet' | 'testRequestedAtUtc' | 'testKind';

/** What a clause comes to. One that sets and clears nothing was only answered. */
export type Finding = {
  readonly lines: readonly LocalizedText[];
  readonly set?: PowerliftingSettings;
  readonly clear?: readonly ClearedField[];
  /** It is a wish to train as a powerlifter, whatever the style was. */
  readonly switchesStyle?: boolean;
};

export type ClauseReader = (clause: Clause) => Finding | undefined;
