import { MS_PER_DAY, mean } from '@velmo/contracts';
import type { BodyMeasurement, MeasurementSite } from '../../state/records/body-measurement';
import type { Bodyweight } from '../../state/records/bodyweight';
import type { ProgressPhoto } from '../../state/records/physique';

type Dated = { readonly date: string };

/** The most progress photos that the phone keeps. */
export const PROGRESS_PHOTO_MAX = 48;

const FEWEST_WEIGHTS = 3;
const MS_PER_WEEK = 7 * MS_PER_DAY;

/** By how many centimetres a site has changed since it was first measured; null with one entry or none. */
export function measurementChange(
  measurements: readonly BodyMeasurement[],
  site: MeasurementSite,
): number | null {
  const entries = ofSite(measurements, site);
  const [first, last] = [entries[0], entries.at(-1)];
  return first && last && entries.length > 1 ? Math.round((last.cm - first.cm) * 10) / 10 : null;
}

/** The last values of a site in centimetres, oldest first. */
export const measurementSeries = (
  measurements: readonly BodyMeasurement[],
  site: MeasurementSite,
  count = 20,
): number[] => (count > 0 ? ofSite(measurements, site).slice(-count) : []).map(({ cm }) => cm);

/** Kilograms that the body gains a week, or loses; null where too little is known. */
export function weightTrend(bodyweights: readonly Bodyweight[], now: string, days = 28): number | null {
  const nowMs = Date.parse(now);
  const points = bodyweights
    .map(({ date, kg }) => ({ ageMs: nowMs - Date.parse(date), kg }))
    .filter(({ ageMs }) => ageMs >= 0 && ageMs <= days * MS_PER_DAY);
  const ages = points.map(({ ageMs }) => ageMs);
  const spanMs = Math.max(...ages) - Math.min(...ages);
  if (points.length < FEWEST_WEIGHTS || spanMs < MS_PER_WEEK) return null;

  const meanAge = mean(ages);
  const meanKg = mean(points.map(({ kg }) => kg));
  const rise = points.reduce((sum, { ageMs, kg }) => sum + (meanAge - ageMs) * (kg - meanKg), 0);
  const run = ages.reduce((sum, ageMs) => sum + (ageMs - meanAge) ** 2, 0);
  return Math.round((rise / run) * MS_PER_WEEK * 100) / 100;
}

/** The first and the latest photo of a view, and the days between them. */
export function photoComparison(
  photos: readonly ProgressPhoto[],
  view: ProgressPhoto['view'],
): { readonly before: ProgressPhoto; readonly after: ProgressPhoto; readonly days: number } | null {
  const ofView = byDate(photos.filter((photo) => photo.view === view));
  const [before, after] = [ofView[0], ofView.at(-1)];
  if (!before || !after || ofView.length < 2) return null;
  return { before, after, days: Math.round((Date.parse(after.date) - Date.parse(before.date)) / MS_PER_DAY) };
}

const ofSite = (
  measurements: readonly BodyMeasurement[],
  site: MeasurementSite,
): readonly BodyMeasurement[] => byDate(measurements.filter((measurement) => measurement.site === site));

/** Oldest first. Dates are compared as texts; of two alike the one entered last stands last. */
export const byDate = <Entry extends Dated>(entries: readonly Entry[]): readonly Entry[] =>
  [...entries].sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date));
