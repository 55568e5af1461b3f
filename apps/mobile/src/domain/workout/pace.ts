import type { LoadUnit } from '../basics/units/load-units';
import { KM_PER_MILE } from '../person/body/body-units';

const SHORTEST_METERS = 10;

export function paceSecondsPerKm(
  seconds: number | null | undefined,
  meters: number | null | undefined,
): number | null {
  if (!seconds || !meters || seconds <= 0 || meters < SHORTEST_METERS) return null;
  return seconds / (meters / 1000);
}

/** Minutes and seconds for a kilometre, or for a mile where loads are in pounds. */
export function formatPace(secondsPerKm: number, unit: LoadUnit = 'kg'): string {
  const seconds = Math.round(unit === 'lb' ? secondsPerKm * KM_PER_MILE : secondsPerKm);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
