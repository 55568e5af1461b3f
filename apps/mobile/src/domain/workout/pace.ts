/*
 * Turns a distance and its time into a pace and writes it as minutes and seconds.
 */
import { KM_PER_MILE, type LengthUnit } from '../person/body/body-units';

const SHORTEST_METERS = 10;

export function paceSecondsPerKm(
  seconds: number | null | undefined,
  meters: number | null | undefined,
): number | null {
  if (!seconds || !meters || seconds <= 0 || meters < SHORTEST_METERS) return null;
  return seconds / (meters / 1000);
}

/** Minutes and seconds for a kilometre or a mile. */
export function formatPace(secondsPerKm: number, length: LengthUnit): string {
  // Rounded before it is split, so that 299.6 seconds become 5:00 and not 4:60.
  const seconds = Math.round(length === 'imperial' ? secondsPerKm * KM_PER_MILE : secondsPerKm);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
