export { ambulanceNumber } from '../ambulance';
export {
  ARAB_COUNTRIES,
  COUNTRY_NAMES,
  countryFromTimezone,
  countryName,
  type DetectedCountry,
  detectCountry,
  isArabCountry,
  normalizeCountry,
  OTHER_COUNTRIES,
  type RegionSignals,
  signalsKey,
  validTimezone,
} from '../country';
export {
  applyLocaleSettings,
  applyRegionalDefaults,
  defaultFoodPacks,
  defaultRegion,
  defaultUnitsFor,
  type PreferenceMode,
  type RegionalSettings,
  regionalSettingsSchema,
  selectedFoodCountries,
} from '../regional-defaults';
export { calendarWeekStart, weekendIn, weekStartsIn } from '../week-start';
