import { pelvicLevel } from './levels';

/** Who practises; it only decides which safety notes come first. */
export const PELVIC_FLOOR_SITUATIONS = Object.freeze([
  'postnatal',
  'prostate',
  'leaks',
  'pain',
  'unsaid',
] as const);
export type PelvicFloorSituation = (typeof PELVIC_FLOOR_SITUATIONS)[number];

/** The whole script, or breathing alone. */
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
  /** When the safety notes were first accepted. */
  readonly safetyAckAtUtc?: string;
  readonly situation?: PelvicFloorSituation;
  /** When the level was last set or confirmed. */
  readonly levelChangedAtUtc?: string;
};

export const DEFAULT_PELVIC_FLOOR: PelvicFloorSettings = Object.freeze({
  enabled: false,
  level: 1,
  focus: 'strength',
  setsPerDay: 3,
  reminders: false,
  reminderTimes: Object.freeze(['09:00', '14:00', '21:00']),
});

type SettingsState = { readonly pelvicFloor?: Partial<PelvicFloorSettings> };

export const pelvicSettings = ({ pelvicFloor }: SettingsState): PelvicFloorSettings => ({
  ...DEFAULT_PELVIC_FLOOR,
  ...pelvicFloor,
});

/** Also confirms a level that stays: the sets that count towards the next suggestion start afresh. */
export function setPelvicLevel<State extends SettingsState>(
  state: State,
  level: number,
  atUtc: string,
): State {
  const pelvicFloor: PelvicFloorSettings = {
    ...pelvicSettings(state),
    level: pelvicLevel(level).level,
    levelChangedAtUtc: atUtc,
  };
  return { ...state, pelvicFloor };
}

/** The stored times that are real ones, each once, as many as there are sets a day. */
export function activeReminderTimes({
  reminderTimes,
  setsPerDay,
}: Pick<PelvicFloorSettings, 'reminderTimes' | 'setsPerDay'>): string[] {
  return [...new Set(reminderTimes)].filter((time) => reminderClock(time)).slice(0, setsPerDay);
}

/** Reads "07:30"; undefined where the text isn't a time in just that form. */
export function reminderClock(time: string): { hour: number; minute: number } | undefined {
  const [, hour, minute] = /^([01]\d|2[0-3]):([0-5]\d)$/.exec(time) ?? [];
  return hour && minute ? { hour: Number(hour), minute: Number(minute) } : undefined;
}
