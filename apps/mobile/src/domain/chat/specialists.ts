import type {
  CrossfitSettings,
  PowerliftingSettings,
  SetEvent,
  TrainingProfile,
  TrainingStyle,
} from '@velmo/contracts';
import type { PreferenceProposal } from '@velmo/training-engine';
import type { LongTermPlan } from './local-result';

/** Lines of both languages, in the same order. */
export type PairedLines = { readonly ar: readonly string[]; readonly en: readonly string[] };

export type CrossfitAnswer = PairedLines & { readonly change: Partial<CrossfitSettings> };

export type PowerliftingAnswer = PairedLines & {
  readonly change: Partial<PowerliftingSettings>;
  readonly clear: readonly ('meet' | 'testRequestedAtUtc' | 'testKind')[];
  readonly answerOnly: boolean;
  readonly style?: TrainingStyle;
};

/** Readers that are still to come. They get folded text. */
export type Specialists = {
  readonly longTermPlan?: (
    text: string,
    profile: TrainingProfile,
    known: { readonly now: string; readonly events?: readonly SetEvent[] },
  ) => (LongTermPlan & { readonly proposal: PreferenceProposal }) | null | undefined;
};

export const SPECIALISTS: Specialists = {};
