/** Who practises; it only decides which safety notes come first. */
export const PELVIC_FLOOR_SITUATIONS = Object.freeze([
  'postnatal',
  'prostate',
  'leaks',
  'pain',
  'unsaid',
] as const);
export type PelvicFloorSituation = (typeof PELVIC_FLOOR_SITUATIONS)[number];

export type PelvicFloorFocus = 'strength' | 'relax';

export type PelvicFloorSettings = {
  readonly enabled: boolean;
  /** 1 to 5. */
  readonly level: number;
  readonly focus: PelvicFloorFocus;
  readonly setsPerDay: number;
  readonly reminders: boolean;
  /** Local, "09:00". */
  readonly reminderTimes: readonly string[];
  readonly safetyAckAtUtc?: string;
  readonly situation?: PelvicFloorSituation;
  readonly levelChangedAtUtc?: string;
};

/** One finished set of the practice. */
export type PelvicFloorSession = {
  readonly id: string;
  readonly level: number;
  readonly focus: PelvicFloorFocus;
  readonly completedAtUtc: string;
  readonly durationSeconds: number;
  readonly rating?: 'easy' | 'ok' | 'hard';
};
