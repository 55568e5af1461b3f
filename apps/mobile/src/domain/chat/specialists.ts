import type {
  CrossfitSettings,
  EquipmentProfile,
  PowerliftingSettings,
  SetEvent,
  TrainingProfile,
  TrainingStyle,
} from '@velmo/contracts';
import type { PreferenceProposal } from '@velmo/training-engine';
import type { LongTermPlan } from './local-result';

type Nothing = null | undefined;

/** Lines of both languages, in the same order. */
export type PairedLines = { readonly ar: readonly string[]; readonly en: readonly string[] };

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
