/*
 * Checks how equipment is sorted into areas and what switching an area on or off does to a place.
 * An area counts as there when it is stored or when something of it is available, so the tests
 * look at both the stored list and the availability of single items. Most go through one helper
 * that passes the listed items, without those that are implied.
 */
import type { EquipmentArea, EquipmentProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import {
  areaStarterKit,
  EQUIPMENT_AREAS,
  equipmentArea,
  equipmentAreas,
  IMPLIED_EQUIPMENT,
  setEquipmentArea,
} from './areas';
import { EQUIPMENT, isListedEquipment } from './equipment';
import { createDefaultEquipment } from './places';

const LISTED = EQUIPMENT.map(({ id }) => id).filter(
  (id) => isListedEquipment(id) && !IMPLIED_EQUIPMENT.has(id),
);
const switched = (profile: EquipmentProfile, area: EquipmentArea, on: boolean): EquipmentProfile =>
  setEquipmentArea(profile, area, on, LISTED);

// The word "bench" in an id doesn't settle the area, and an unknown id lands in "machines".
test.each([
  ['preacher_bench', 'weights'],
  ['competition_bench', 'powerlifting'],
  ['machine_bench', 'machines'],
  ['rope_handle', 'machines'],
  ['no_such_item', 'machines'],
])('%s stands in the area %s', (id, area) => {
  expect(equipmentArea(id)).toBe(area);
});

describe('the areas of a place', () => {
  it('are those stored and those of which something is there', () => {
    // Without the stored areas, only the availability can speak for an area.
    const { areas: _areas, ...place } = createDefaultEquipment('gym', 'bodyweight');
    expect(equipmentAreas(place)).toEqual([]);
    // A busy tire still counts for strongman, but an unknown chair brings no area. The result
    // doesn't follow the stored order, in which the pool came first.
    const availability = { tire: 'temporarilyBusy', rower: 'present', chair: 'unknown' } as const;
    expect(equipmentAreas({ areas: ['pool', 'weights'], availability })).toEqual([
      'weights',
      'cardio',
      'strongman',
      'pool',
    ]);
  });
});

describe('switching an area on', () => {
  it('brings its starter kit and leaves the rest to be found out', () => {
    const gym = createDefaultEquipment();
    const place = { ...gym, availability: { ...gym.availability, sled: 'absent' as const } };
    const { areas, availability } = switched(place, 'functional', true);
    expect(areas).toEqual(['weights', 'machines', 'cardio', 'bars', 'functional']);
    // The comparison is with the default gym, not with the changed place, so a sled that ended up
    // in another state than the gym's would be listed too.
    const added = Object.keys(availability).filter((id) => availability[id] !== gym.availability[id]);
    expect(added.sort()).toEqual(['abmat', 'bumper_plates', 'slam_ball', 'wall_ball']);
  });

  it('takes only things of the area itself', () => {
    const strays = EQUIPMENT_AREAS.flatMap((area) =>
      areaStarterKit(area).filter((id) => equipmentArea(id) !== area),
    );
    expect(strays).toEqual([]);
    expect(areaStarterKit('strongman')).toEqual(['yoke', 'farmer_handles', 'atlas_stone', 'log_bar']);
    expect(areaStarterKit('weights')).toEqual([]);
  });
});

describe('switching an area off', () => {
  const gym = createDefaultEquipment();

  it('takes away its things, but never what every place has', () => {
    const off = switched(gym, 'weights', false);
    expect(off.areas).toEqual(['machines', 'cardio', 'bars']);
    expect(off.availability).toMatchObject({ dumbbells: 'absent', kettlebell: 'absent', wall: 'present' });
    // The gym is shared by the tests below, so switching must return a new profile and leave its
    // input alone.
    expect(gym.availability.dumbbells).toBe('present');

    const on = switched(off, 'weights', true);
    expect(on.areas).toEqual(gym.areas);
    // Switching back on doesn't restore what was there: the dumbbells come back as unknown, not
    // present.
    expect(on.availability).toMatchObject({ dumbbells: 'unknown', bodyweight: 'present' });
  });

  it('touches only the given items', () => {
    const off = setEquipmentArea(gym, 'cardio', false, ['bike']);
    expect(off.availability).toMatchObject({ bike: 'absent', treadmill: 'present' });
    expect(off.areas).not.toContain('cardio');
    // The treadmill wasn't among the given items and is still present, so cardio is still reported
    // although it has left the stored list.
    expect(equipmentAreas(off)).toContain('cardio');
  });

  it('forgets who uses its things just now', () => {
    const busy = (equipmentId: string) => ({
      equipmentId,
      sessionId: null,
      observedAtUtc: '2026-03-01T10:00:00.000Z',
      expiresAtUtc: '2026-03-01T10:20:00.000Z',
      localDay: '2026-03-01',
    });
    const place = { ...gym, busyOverrides: [busy('bike'), busy('cable')] };
    expect(switched(place, 'cardio', false).busyOverrides).toEqual([busy('cable')]);
    // Switching on hands back the very same array; switching off drops only the bike's entry, and
    // adds no key where there was none.
    expect(switched(place, 'cardio', true).busyOverrides).toBe(place.busyOverrides);
    expect(switched(gym, 'cardio', false)).not.toHaveProperty('busyOverrides');
  });
});
