/*
 * Shapes answers as Arabic and English lines paired by position, together with the partial
 * settings change they carry; a powerlifting answer can also list fields to clear.
 */
import type { CrossfitSettings, PowerliftingSettings, TrainingStyle } from '@velmo/contracts';

/** Lines of both languages, in the same order. */
export type PairedLines = { readonly ar: readonly string[]; readonly en: readonly string[] };

export type CrossfitAnswer = PairedLines & { readonly change: Partial<CrossfitSettings> };

export type PowerliftingAnswer = PairedLines & {
  readonly change: Partial<PowerliftingSettings>;
  readonly clear: readonly ('meet' | 'testRequestedAtUtc' | 'testKind')[];
  readonly answerOnly: boolean;
  readonly style?: TrainingStyle;
};
