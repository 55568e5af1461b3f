import type { ChooseText, LocalizedText } from '@velmo/contracts';
import { ARAB_COUNTRIES, COUNTRY_NAMES, ENGLISH_REGION_NAMES, OTHER_COUNTRIES } from './countries';
import { type DeviceLocale, deviceRegion } from './resolve-language';
import { TIMEZONE_COUNTRIES, TIMEZONE_PREFIXES } from './time-zones';

export { ARAB_COUNTRIES, COUNTRY_NAMES, OTHER_COUNTRIES };

/** What the phone says about where its user is. */
export type RegionSignals = {
  readonly devices: readonly DeviceLocale[];
  readonly timezone: string | null;
  readonly measurementSystem: DeviceLocale['measurementSystem'];
  /** Absent until the mobile network has been asked; null when it names no country. */
  readonly networkCountry?: string | null;
  /** As `networkCountry`, of the SIM card. */
  readonly simCountry?: string | null;
};

export type DetectedCountry = {
  readonly country: string;
  readonly source: 'network' | 'sim' | 'timezone' | 'device';
};

/** The country of the first signal that names one, the surest signal first. */
export function detectCountry(signals: RegionSignals): DetectedCountry | null {
  const countries = [
    ['network', normalizeCountry(signals.networkCountry)],
    ['sim', normalizeCountry(signals.simCountry)],
    ['timezone', countryFromTimezone(signals.timezone)],
    ['device', normalizeCountry(deviceRegion(signals.devices))],
  ] as const;
  for (const [source, country] of countries) {
    if (country) return { country, source };
  }
  return null;
}

/** Two capital letters, or nothing when the text is no country code. */
export function normalizeCountry(text: string | null | undefined): string | undefined {
  const code = text?.trim().toUpperCase();
  return code && /^[A-Z]{2}$/.test(code) && code !== 'ZZ' ? code : undefined;
}

export function countryFromTimezone(zone: string | null | undefined): string | undefined {
  if (!zone) return undefined;
  return TIMEZONE_COUNTRIES.get(zone) ?? TIMEZONE_PREFIXES.find(([prefix]) => zone.startsWith(prefix))?.[1];
}

/** Whether the phone can tell the time in this zone. */
export function validTimezone(zone: string | null | undefined): zone is string {
  if (!zone) return false;
  try {
    new Intl.DateTimeFormat('en', { timeZone: zone }).format(0);
    return true;
  } catch {
    return false;
  }
}

export function isArabCountry(code: string): boolean {
  return ARAB_COUNTRIES.includes(code);
}

/** The name to show; countries outside the picker's list have only their English one. */
export function countryName(code: string, text: ChooseText): string {
  const name: LocalizedText | undefined = code === 'OTHER' ? ANOTHER_COUNTRY : COUNTRY_NAMES[code];
  return name ? text(name.ar, name.en) : (ENGLISH_REGION_NAMES[code] ?? code);
}

/** The same text for two readings exactly when they say the same; "unread" is not the same as "names no country". */
export function signalsKey(signals: RegionSignals): string {
  const { networkCountry = UNREAD, simCountry = UNREAD, timezone, measurementSystem, devices } = signals;
  const locales = devices.map(({ languageTag, regionCode }) => [languageTag, regionCode]);
  return JSON.stringify([networkCountry, simCountry, timezone, measurementSystem, locales]);
}

const ANOTHER_COUNTRY: LocalizedText = { ar: 'بلد تانية', en: 'Another country' };
const UNREAD = 'unread';
