/*
 * Checks how kit is switched by area, marked as taken, counted and searched, on the catalogue's
 * default gym. The tests share one gym and one state and derive changed copies from them, so
 * neither may be mutated.
 */
import type { EquipmentArea, EquipmentProfile } from '@velmo/contracts';
import { createDefaultEquipment, equipmentAreas } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { createAreaSwitch, equipmentNow, withBusyToggled, withKitStatus } from './kit-changes';
import { areaCounts, kitGroups, searchKit, statusCounts } from './kit-view';

/**
 * Marks are made and read at this same instant, 10:00 in Cairo, so none can expire or change its
 * day within a test.
 */
const NOW = '2026-03-02T08:00:00.000Z';
const gym = createDefaultEquipment();
const state = { ...initialState(), timezone: 'Africa/Cairo', equipment: gym };

describe('an area that is switched', () => {
  it('comes back as it was after a slip of the finger, at each place for itself', () => {
    const toggle = createAreaSwitch();
    // The default has no absent kettlebell, so only a true restore, not the area's basic kit, can
    // equal this profile later.
    const marked: EquipmentProfile = { ...gym, availability: { ...gym.availability, kettlebell: 'absent' } };
    const off = toggle(marked, 'weights');
    expect(off.availability).toMatchObject({ dumbbells: 'absent', cable: 'present' });
    expect(equipmentAreas(off)).not.toContain('weights');
    expect(toggle(off, 'weights')).toEqual(marked);
    // Statuses are remembered by place id and area. Under another id nothing was kept, so the
    // dumbbells come back as 'unknown'.
    const elsewhere = toggle({ ...off, id: 'home' }, 'weights');
    expect(elsewhere.availability.dumbbells).toBe('unknown');
  });

  it('begins with its basic kit', () => {
    expect(createAreaSwitch()(gym, 'pool').availability.pool).toBe('present');
  });
});

it('marks kit as taken, and frees it again', () => {
  const at = (changed: typeof state) => equipmentNow(changed, NOW).availability.rack;
  const training = { ...state, sessions: [sampleSession(1, { status: 'active' })] };
  const busy = withBusyToggled(training, 'rack', NOW) as typeof state;
  expect(at(busy)).toBe('temporarilyBusy');
  expect(at(withBusyToggled(busy, 'rack', NOW) as typeof state)).toBe('present');
  expect(at(withKitStatus(busy, 'rack', 'present', NOW) as typeof state)).toBe('present');
  // The mark carries the session's id. Without an active session it no longer matches and is
  // dropped, which leaves the stored 'present'.
  expect(at({ ...busy, sessions: [] })).toBe('present');
});

it('counts what the place has in its areas', () => {
  const areas: EquipmentArea[] = ['cardio', 'pool'];
  const { availability } = withKitStatus(state, 'rower', 'absent', NOW).equipment;
  // The sum is 9: 7 cardio items and 2 of the pool. The bike is overlaid by hand, since a stored
  // profile keeps taken kit as 'present'.
  expect(statusCounts({ ...availability, bike: 'temporarilyBusy' }, areas)).toEqual({
    present: 2,
    temporarilyBusy: 1,
    absent: 1,
    unknown: 5,
  });
  expect(areaCounts(gym.availability)).toMatchObject({ cardio: { have: 3, total: 7 }, pool: { have: 0 } });
  expect(kitGroups(areas).map(({ popular, rest }) => [popular.length, rest.length])).toEqual([
    [5, 2],
    [2, 0],
  ]);
});

// Query and names pass through the same normalizeSearch before a substring match, so case, hyphens
// and Arabic vowel marks don't get in the way.
it.each([
  ['T-BAR', ['t_bar_row']],
  ['كُورة طبيه', ['medicine_ball']],
  ['no such thing', []],
])('finds %s', (text, found) => {
  expect(searchKit(text).map(({ id }) => id)).toEqual(found);
});
