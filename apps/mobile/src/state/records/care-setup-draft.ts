import type { CareMode } from '@velmo/contracts';

/** What the user decides in the set-up of care mode. */
export type CareChoices = Pick<CareMode, 'areas' | 'plan' | 'sessionMinutes' | 'sessionsPerWeek'> & {
  readonly herniaClearance: boolean;
};

/** The marked signs, by their ids in the order of marking. */
export type CareSigns = {
  readonly general: readonly string[];
  readonly ofAreas: readonly string[];
  /** Of which of the two the user has said that there is none. Older set-ups don't tell. */
  readonly denied?: readonly ('general' | 'ofAreas')[];
  /** What a doctor has cleared, marked or not. */
  readonly cleared: readonly string[];
};

/** What was answered in a set-up of care mode, and how far it had come. */
export type CareAnswers = {
  readonly step: 'signs' | 'areas' | 'plan';
  readonly isAgreed: boolean;
  readonly choices: CareChoices;
  readonly signs: CareSigns;
};

/** A set-up that isn't done yet. */
export type CareSetupDraft = CareAnswers & { readonly answeredAtUtc: string };
