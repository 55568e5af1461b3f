import type {
  CrossfitSettings,
  EquipmentProfile,
  LocalizedText,
  PowerliftingSettings,
  ProgramAdjustment,
  SetEvent,
  TrainingFormulaChange,
  TrainingProfile,
  TrainingStyle,
} from '@velmo/contracts';
import type { PreferenceProposal } from '@velmo/training-engine';
import type { LongTermPlan } from './local-result';

type Nothing = null | undefined;

/** Lines of both languages, in the same order. */
export type PairedLines = { readonly ar: readonly string[]; readonly en: readonly string[] };

export type AdjustmentAnswer = {
  readonly add: readonly ProgramAdjustment[];
  readonly endIds: readonly string[];
  readonly lines: readonly LocalizedText[];
  /** What was called by a name that no exercise has. */
  readonly unresolvedExercise: string | null;
  /** The user wants to end a focus that there isn't. */
  readonly nothingToEnd: boolean;
  readonly muscleSpecific: boolean;
};

export type FormulaAnswer = PairedLines & {
  readonly change: TrainingFormulaChange;
  readonly consumedMinutes: boolean;
};

export type CrossfitAnswer = PairedLines & { readonly change: Partial<CrossfitSettings> };

export type PowerliftingAnswer = PairedLines & {
  readonly change: Partial<PowerliftingSettings>;
  readonly clear: readonly ('meet' | 'testRequestedAtUtc' | 'testKind')[];
  readonly answerOnly: boolean;
  readonly style?: TrainingStyle;
};

type Known = {
  readonly now: string;
  readonly events?: readonly SetEvent[];
  readonly equipment?: EquipmentProfile;
};

/** Readers of one subject each. They get folded text. */
export type Specialists = {
  readonly adjustment?: (
    text: string,
    profile: TrainingProfile,
    now: string,
    options?: { readonly allowInjury?: boolean },
  ) => AdjustmentAnswer | Nothing;
  readonly formula?: (
    text: string,
    profile: TrainingProfile,
    options?: { readonly muscleSpecific?: boolean },
  ) => FormulaAnswer | Nothing;
  readonly powerlifting?: (
    text: string,
    profile: TrainingProfile,
    known: Known & { readonly events: readonly SetEvent[]; readonly unit?: 'kg' | 'lb' },
  ) => PowerliftingAnswer | Nothing;
  readonly longTermPlan?: (
    text: string,
    profile: TrainingProfile,
    known: Pick<Known, 'now' | 'events'>,
  ) => (LongTermPlan & { readonly proposal: PreferenceProposal }) | Nothing;
};

export const SPECIALISTS: Specialists = {};
