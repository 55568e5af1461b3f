import type { RegionSignals } from '@velmo/localisation';
import { requireOptionalNativeModule } from 'expo';
import { getCalendars, getLocales } from 'expo-localization';

/** The app's own native module; it gives the country codes as the phone writes them. */
type VelmoRegion = {
  readonly countries?: () => Promise<{ readonly network?: string | null; readonly sim?: string | null }>;
};

/** What can be read at once: all but the countries of the mobile network and the SIM card. */
export function deviceRegionSignals(): RegionSignals {
  const devices = getLocales().map((locale) => ({
    ...locale,
    languageTag: withoutSettings(locale.languageTag),
  }));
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

/** Newer phones add the user's first weekday or digits: "ar-AE-u-nu-latn". The app has settings of its own for them. */
const withoutSettings = (tag: string): string => tag.replace(/-u(?:-[a-z\d]{2,8})+/i, '');

function deviceTimezone(): string | null {
  try {
    return getCalendars()[0]?.timeZone || new Intl.DateTimeFormat().resolvedOptions().timeZone || null;
  } catch {
    return null;
  }
}
