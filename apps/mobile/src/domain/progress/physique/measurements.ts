import type { BodyMeasurement, MeasurementSite } from '../../../state/records/body-measurement';

type Dated = { readonly date: string };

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

const ofSite = (
  measurements: readonly BodyMeasurement[],
  site: MeasurementSite,
): readonly BodyMeasurement[] => byDate(measurements.filter((measurement) => measurement.site === site));

/** Oldest first. Dates are compared as texts; of two alike the one entered last stands last. */
export const byDate = <Entry extends Dated>(entries: readonly Entry[]): readonly Entry[] =>
  [...entries].sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date));
