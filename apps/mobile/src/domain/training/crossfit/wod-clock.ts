import type { Wod } from '@velmo/training-engine';

/** Where a running workout of the day stands. */
export type ClockPhase = {
  /** From 1. */
  readonly round: number;
  /** From 1: which movement of a Tabata. */
  readonly station: number;
  readonly phase: 'minute' | 'work' | 'rest' | 'station_rest';
  /** What is left of the phase. */
  readonly secondsLeft: number;
};

const TABATA_ROUNDS = 8;
const STATION_REST_SECONDS = 60;

/** Null where the clock only counts. */
export function wodClockPhase(
  { format, everySeconds, workSeconds, restSeconds = 0 }: Wod,
  elapsedSeconds: number,
): ClockPhase | null {
  if (format === 'emom') {
    const every = everySeconds || 60;
    const round = Math.floor(elapsedSeconds / every) + 1;
    return { round, station: 1, phase: 'minute', secondsLeft: round * every - elapsedSeconds };
  }
  if (!workSeconds) return null;
  const intervals = { workSeconds, cycleSeconds: workSeconds + restSeconds };
  if (format !== 'tabata') return { station: 1, ...intervalAt(elapsedSeconds, intervals) };

  const block = TABATA_ROUNDS * intervals.cycleSeconds;
  const period = block + STATION_REST_SECONDS;
  const station = Math.floor(elapsedSeconds / period) + 1;
  const inStation = elapsedSeconds % period;
  if (inStation < block) return { station, ...intervalAt(inStation, intervals) };
  return { round: TABATA_ROUNDS, station, phase: 'station_rest', secondsLeft: period - inStation };
}

/** How the clock of a workout runs: down from its length, or up to its time cap, if it has one. */
export function wodClockLength({ format, minutes, estimatedSeconds, timeCapSeconds }: Wod): {
  readonly countsDown: boolean;
  /** 0 where nothing ends it. */
  readonly totalSeconds: number;
} {
  const countsDown = ['amrap', 'emom', 'tabata', 'interval'].includes(format);
  const totalSeconds = countsDown
    ? (minutes ?? Math.round(estimatedSeconds / 60)) * 60
    : (timeCapSeconds ?? 0);
  return { countsDown, totalSeconds };
}

/** Minutes and seconds, however many minutes: an hour is "60:00". */
export function wodTime(seconds: number): string {
  const rest = String(Math.floor(seconds % 60)).padStart(2, '0');
  return `${Math.floor(seconds / 60)}:${rest}`;
}

type Intervals = { readonly workSeconds: number; readonly cycleSeconds: number };

function intervalAt(seconds: number, { workSeconds, cycleSeconds }: Intervals) {
  const round = Math.floor(seconds / cycleSeconds) + 1;
  const inRound = seconds % cycleSeconds;
  return inRound < workSeconds
    ? { round, phase: 'work' as const, secondsLeft: workSeconds - inRound }
    : { round, phase: 'rest' as const, secondsLeft: cycleSeconds - inRound };
}
