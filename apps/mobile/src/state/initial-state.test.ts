/*
 * Tests the state of a new user against a phone whose region signals are made up. Each test sets
 * what `deviceRegionSignals` answers, then calls `initialState` and looks at ids, equipment, plain
 * data, and the language, units and zone that follow from the signals.
 */
import { equipmentSnapshotSchema, trainingProfileSnapshotSchema, uuidSchema } from '@velmo/contracts';
import type { RegionSignals } from '@velmo/localisation';
import { beforeEach, expect, it, vi } from 'vitest';
import * as region from '../device/region';
import { initialState } from './initial-state';

/**
 * The spy replaces the function that `initialState` itself calls, so the machine that runs the
 * tests has no say in the results.
 */
const signals = vi.spyOn(region, 'deviceRegionSignals');

/** A phone whose first language is `languageTag`. */
function phoneOf(languageTag: string, timezone: string | null): RegionSignals {
  // "ar-EG" gives "EG"; a bare "en" has no second part and gives null, which is how the last test
  // gets a phone without a region.
  const regionCode = languageTag.split('-')[1] ?? null;
  return {
    devices: [{ languageTag, regionCode, measurementSystem: null }],
    timezone,
    measurementSystem: null,
  };
}

beforeEach(() => {
  // A returned value set by one test would last into the next, so the Egyptian phone is put back
  // before each.
  signals.mockReturnValue(phoneOf('ar-EG', 'Africa/Cairo'));
});

it('gives every user and installation ids of their own', () => {
  const states = [initialState(), initialState()];
  const ids = states.flatMap((state) => [state.id, state.deviceId, state.preferencesId, state.equipment.id]);
  // Two states with four ids each: eight different values mean that none is shared, neither within
  // a state nor between them.
  expect(new Set(ids).size).toBe(8);
  expect(ids.every((id) => uuidSchema.safeParse(id).success)).toBe(true);
});

it('trains in a gym of which only the floor and the wall are known to be there', () => {
  const { id, profile, equipment } = initialState();
  expect([profile.id, profile.equipmentProfileId]).toEqual([id, equipment.id]);
  const { bodyweight, wall, ...others } = equipment.availability;
  expect([bodyweight, wall]).toEqual(['present', 'present']);
  expect(Object.keys(others).length).toBeGreaterThan(20);
  // A set of one value proves that no other item counts as present, whatever the catalogue lists.
  expect(new Set(Object.values(others))).toEqual(new Set(['unknown']));
  expect(equipment).toMatchObject({ name: 'Gym', confirmedOnly: true, incrementsKg: {} });
  expect(trainingProfileSnapshotSchema.safeParse(profile).success).toBe(true);
  expect(equipmentSnapshotSchema.safeParse(equipment).success).toBe(true);
});

it('is plain data without empty keys, and leaves the tour to the start of the app', () => {
  const state = initialState();
  // JSON drops keys that hold undefined, and the strict comparison notices it, so an optional key
  // must be left out and not set to undefined.
  expect(JSON.parse(JSON.stringify(state))).toStrictEqual(state);
  expect(state).not.toHaveProperty('tourProgress');
  expect(state).not.toHaveProperty('seenTips');
});

it.each([
  ['ar-EG', 'Africa/Cairo', { locale: 'ar-EG', languageTag: 'ar-EG', country: 'EG', unit: 'kg' }],
  ['ar-SA', 'Asia/Riyadh', { languageTag: 'ar-SA', country: 'SA', unit: 'kg' }],
  ['en-US', 'America/New_York', { locale: 'en', languageTag: 'en-US', country: 'US', unit: 'lb' }],
  ['en-GB', 'Europe/London', { languageTag: 'en-GB', country: 'GB', unit: 'kg', lengthUnit: 'imperial' }],
])('follows a phone in %s and %s', (languageTag, timezone, { country, ...expected }) => {
  signals.mockReturnValue(phoneOf(languageTag, timezone));
  const state = initialState();
  // The country is taken out of the expected fields because it stands one level deeper, and in two
  // places: the region in use and the one detected.
  expect(state).toMatchObject({ ...expected, timezone, region: { country }, detectedCountry: { country } });
  expect(state.profile.timezone).toBe(timezone);
  expect(state).toMatchObject({
    countryPreference: 'auto',
    timezonePreference: 'auto',
    unitPreference: 'auto',
  });
});

// A missing zone and one that doesn't exist must end alike, with the zone and unit that
// `initialState` starts from.
it.each([null, 'Mars/Olympus'])('knows no region when the phone names none (zone %s)', (timezone) => {
  signals.mockReturnValue(phoneOf('en', timezone));
  const state = initialState();
  expect(state).not.toHaveProperty('region');
  expect(state).not.toHaveProperty('detectedCountry');
  expect(state).toMatchObject({ timezone: 'Africa/Cairo', unit: 'kg' });
});
