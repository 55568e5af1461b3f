/** The reasons that are cues for performing the sets; the set screen shows them. */
export const CALISTHENICS_CUE_CODES: readonly string[] = Object.freeze([
  'CALI_EARLY_LEVEL_UP',
  'CALI_WELCOME_BACK',
  'CALI_WELCOME_BACK_STEP',
  'CALI_TWO_SETS_FIRST',
  'CALI_CONSOLIDATION',
  'CALI_WRIST_WARMUP',
  'CALI_EXTRA_SET',
  'CALI_GOAL_BEFORE_KIT',
  'CALI_NEXT_NEEDS_KIT',
  'CALI_CONFIRM_EXIT',
  'CALI_WAITS_TO_RETRY',
  'CALI_STALE_LADDER',
]);

/** The reasons that fix the dose of the block that carries them: nothing adds sets to it. */
export const CALISTHENICS_FIXED_DOSE_CODES: ReadonlySet<string> = new Set([
  'CALI_TWO_SETS_FIRST',
  'CALI_EASIER_TODAY',
  'CALI_LIGHTER_WEEK',
]);
