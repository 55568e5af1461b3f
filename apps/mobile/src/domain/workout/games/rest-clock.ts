export type RestClock = {
  /** Whole seconds of rest left. */
  readonly remaining: number;
  /** Whole seconds since its end. */
  readonly overrun: number;
  readonly paused: boolean;
};

/** How the rest between two sets stands. A paused workout stops it. */
export function restClock(endsAt: string | null, pausedAt: string | null, nowMs: number): RestClock {
  const atMs = pausedAt === null ? nowMs : Date.parse(pausedAt);
  const seconds = endsAt === null ? 0 : Math.ceil((Date.parse(endsAt) - atMs) / 1000);
  return { remaining: Math.max(0, seconds), overrun: Math.max(0, -seconds), paused: pausedAt !== null };
}

export type PauseReason = 'background' | 'workout' | 'rest-ended' | 'manual';

export type PlayMoment = {
  /** The player has paused, or the screen has lost sight of them. */
  readonly manual: boolean;
  readonly foreground: boolean;
  readonly focused: boolean;
  /** A workout runs. */
  readonly active: boolean;
  readonly endsAt: string | null;
  readonly pausedAt: string | null;
  readonly autoPause: boolean;
  readonly now: number;
};

/** Why nobody may play now; null when they may. */
export function gamePauseReason(moment: PlayMoment): PauseReason | null {
  const { manual, foreground, focused, active, endsAt, pausedAt, autoPause, now } = moment;
  if (!foreground || !focused) return 'background';
  if (pausedAt !== null) return 'workout';
  if (active && autoPause && restClock(endsAt, pausedAt, now).remaining === 0) return 'rest-ended';
  return manual ? 'manual' : null;
}
