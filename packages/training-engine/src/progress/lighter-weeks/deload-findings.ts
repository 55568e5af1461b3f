/** Signs that a lighter week is due, in the order in which they are told. */
export const DELOAD_SIGNALS = [
  'longBlock',
  'effortDrift',
  'performanceDecline',
  'manyPlateaus',
  'poorSleep',
  'lowEnergy',
] as const;
export type DeloadSignal = (typeof DELOAD_SIGNALS)[number];

export type DeloadFindings = {
  readonly level: 'none' | 'consider' | 'recommended' | 'active';
  /** Up to now, in a row. */
  readonly hardWeeks: number;
  /** After so many hard weeks a lighter one is due. */
  readonly blockWeeks: number;
  readonly signals: readonly DeloadSignal[];
  readonly driftExerciseIds: readonly string[];
  readonly declineExerciseIds: readonly string[];
  readonly plateauExerciseIds: readonly string[];
  /** On which the user gets stronger. */
  readonly risingExerciseIds: readonly string[];
  /** Only while a lighter week runs. */
  readonly activeUntilUtc: string | null;
};
