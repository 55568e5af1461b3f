import type { RegionSignals } from '@velmo/localisation';
import { requireOptionalNativeModule } from 'expo';
import { getCalendars, getLocales } from 'expo-localization';

/** The app's own native module; it gives the country codes as the phone writes them. */
type VelmoRegion = {
  readonly countries?: () => Promise<{ readonly network?: string | null; readonly sim?: string | null }>;
};

/** What can be read at once: all but the countries of the mobile network and the SIM card. */
export function deviceRegionSignals(): RegionSignals {
  const devices = getLocales();
  return { devices, timezone: deviceTimezone(), measurementSystem: devices[0]?.measurementSystem ?? null };
}

/** The signals with those two countries, unless asking for them fails. */
export async function readRegionSignals(): Promise<RegionSignals> {
  const signals = deviceRegionSignals();
  try {
    const countries = await requireOptionalNativeModule<VelmoRegion>('VelmoRegion')?.countries?.();
    return { ...signals, networkCountry: countries?.network ?? null, simCountry: countries?.sim ?? null };
  } catch {
    // The time zone and the languages still tell where the user is.
    return signals;
  }
}

function deviceTimezone(): string | null {
  try {
    return getCalendars()[0]?.timeZone || new Intl.DateTimeFormat().resolvedOptions().timeZone || null;
  } catch {
    return null;
  }
}
