import type { GameId, GameSave } from './records/game-save';
import type { MediaPrefs } from './records/media-prefs';
import { isOneOf } from './sound-values';
import { stateKeys } from './state-key';

/** How the app looks, and what makes a workout comfortable. */
export type DisplayState = {
  /** Absent is "dark". */
  readonly theme?: 'dark' | 'light' | 'system';
  readonly largeMode?: boolean;
  /** Absent is on. */
  readonly mascot?: boolean;
  readonly voiceCues?: boolean;
  readonly workoutHaptics?: boolean;
  /** Absent is on. */
  readonly workoutKeypad?: boolean;
  /** Absent is "rir", repetitions in reserve. */
  readonly workoutEffortScale?: 'rir' | 'rpe';
  readonly liveRestTimer?: boolean;
  readonly watchCompanionEnabled?: boolean;
  /** Absent is on. */
  readonly restGamesAutoPause?: boolean;
  /** Absent is on. */
  readonly restGamesOverrunTips?: boolean;
  /** The game opened last is the last key. */
  readonly gameSaves?: { readonly [Id in GameId]?: GameSave };
  /** What was ever set. */
  readonly mediaDownloads?: Partial<MediaPrefs>;
  /** Absent until the user was asked. */
  readonly analyticsConsent?: 'granted' | 'denied';
  /** Absent is on. */
  readonly crashReports?: boolean;
};

export const displayKeys = stateKeys<DisplayState>({
  theme: { kind: 'text?', isSound: isOneOf('dark', 'light', 'system') },
  largeMode: { kind: 'switch?' },
  mascot: { kind: 'switch?' },
  voiceCues: { kind: 'switch?' },
  workoutHaptics: { kind: 'switch?' },
  workoutKeypad: { kind: 'switch?' },
  workoutEffortScale: { kind: 'text?' },
  liveRestTimer: { kind: 'switch?' },
  watchCompanionEnabled: { kind: 'switch?' },
  restGamesAutoPause: { kind: 'switch?' },
  restGamesOverrunTips: { kind: 'switch?' },
  gameSaves: { kind: 'record?', stored: 'record' },
  mediaDownloads: { kind: 'record?' },
  analyticsConsent: { kind: 'text?' },
  crashReports: { kind: 'switch?' },
});
