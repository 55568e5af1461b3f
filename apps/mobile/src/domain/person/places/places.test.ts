/*
 * Checks the marks on equipment that is taken, and the list of places where a user trains. The
 * first half sets a mark at a fixed time and reads the status back for another moment, since
 * whether a mark counts depends on when and in which workout it is read. The second half passes
 * whole app states through the functions for places, and looks at the current equipment as well as
 * the stored list.
 */
import type { EquipmentProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import {
  bindBusyToWorkout,
  effectiveEquipment,
  finishEquipmentSession,
  normalizeEquipment,
  setEquipmentStatus,
} from './equipment-status';
import { addGym, deleteGym, gymsForState, renameGym, switchGym } from './gyms';

const ZONE = 'Africa/Cairo';
const MORNING = '2026-03-02T08:00:00.000Z';
const WORKOUT = sampleId(2, 1);
const OTHER = sampleId(2, 2);

const gym: EquipmentProfile = {
  id: 'gym',
  name: 'Gym',
  availability: { barbell: 'present', cable: 'absent', bench: 'temporarilyBusy' },
  confirmedOnly: true,
  incrementsKg: {},
};
/**
 * The result holds the item as present with a mark beside it, so its status must be read through
 * statusOf to show as taken.
 */
const taken = (at: string, sessionId: string | null = null, item = 'barbell') =>
  setEquipmentStatus(gym, item, 'temporarilyBusy', sessionId, at, ZONE);
const statusOf = (equipment: EquipmentProfile, sessionId: string | null, now: string, item = 'barbell') =>
  effectiveEquipment(equipment, sessionId, now, ZONE).availability[item];

describe('an item that is taken', () => {
  // Cairo is two hours ahead of UTC on this date, so 21:00Z is 23:00 there and 22:30Z is half past
  // midnight: the day has changed though 8 hours haven't passed. A mark bound to a workout isn't
  // held to its day.
  it.each<[string, EquipmentProfile, string | null, string, string]>([
    ['counts as taken for a while', taken(MORNING), null, '2026-03-02T15:59:59.000Z', 'temporarilyBusy'],
    ['is free after 8 hours', taken(MORNING), null, '2026-03-02T16:00:00.000Z', 'present'],
    ['is free at midnight', taken('2026-03-02T21:00:00.000Z'), null, '2026-03-02T22:30:00.000Z', 'present'],
    [
      'stays taken over midnight in its workout',
      taken('2026-03-02T21:00:00.000Z', WORKOUT),
      WORKOUT,
      '2026-03-02T22:30:00.000Z',
      'temporarilyBusy',
    ],
    ['is free in another workout', taken(MORNING, WORKOUT), OTHER, MORNING, 'present'],
    ['does not count for a workout that it was not bound to', taken(MORNING), WORKOUT, MORNING, 'present'],
    ['is not taken before that was seen', taken(MORNING), null, '2026-03-02T07:59:59.000Z', 'present'],
  ])('%s', (_case, equipment, sessionId, now, status) => {
    expect(statusOf(equipment, sessionId, now)).toBe(status);
  });

  // The sound mark runs from 08:00 to 16:00. A time that can't be parsed becomes NaN and fails the
  // comparisons, an end one millisecond later makes the span longer than 8 hours, and cable is
  // absent here, so no mark may stand on it.
  it.each([
    [{ observedAtUtc: 'then' }],
    [{ expiresAtUtc: 'later' }],
    [{ expiresAtUtc: '2026-03-02T16:00:00.001Z' }],
    [{ equipmentId: 'cable' }],
  ])('needs a sound mark, without %j', (change) => {
    const equipment = taken(MORNING);
    const busyOverrides = (equipment.busyOverrides ?? []).map((busy) => ({ ...busy, ...change }));
    // The unchanged mark must survive, or the empty list below would prove nothing.
    expect(normalizeEquipment(equipment, null, MORNING, ZONE).busyOverrides).toHaveLength(1);
    expect(normalizeEquipment({ ...equipment, busyOverrides }, null, MORNING, ZONE).busyOverrides).toEqual(
      [],
    );
  });

  it('is there after all, whatever was known of it', () => {
    // The gym lists cable as absent, but marking it as taken writes present. Setting it to absent
    // again drops the mark too.
    const equipment = taken(MORNING, null, 'cable');
    expect(equipment.availability.cable).toBe('present');
    expect(statusOf(equipment, null, MORNING, 'cable')).toBe('temporarilyBusy');
    const gone = setEquipmentStatus(equipment, 'cable', 'absent', null, MORNING, ZONE);
    expect(gone).toMatchObject({ availability: { cable: 'absent' }, busyOverrides: [] });
  });

  it('moves into the workout that begins, and is free when that ends', () => {
    // Binding at 10:00 changes only the workout of the mark, so it still ends 8 hours after 08:00.
    const bound = bindBusyToWorkout(taken(MORNING), WORKOUT, '2026-03-02T10:00:00.000Z', ZONE);
    expect(statusOf(bound, WORKOUT, '2026-03-02T15:00:00.000Z')).toBe('temporarilyBusy');
    expect(statusOf(bound, WORKOUT, '2026-03-02T16:00:00.000Z')).toBe('present');
    expect(finishEquipmentSession(bound, WORKOUT).busyOverrides).toEqual([]);
    expect(finishEquipmentSession(gym, WORKOUT)).toBe(gym);
  });

  it('is stored as a mark, never as a status', () => {
    // Bench is said to be taken, with no mark to tell until when, so it is stored as unknown.
    const stored = normalizeEquipment(gym, null, MORNING, ZONE);
    expect(stored.availability.bench).toBe('unknown');
    expect('busyOverrides' in stored).toBe(false);
    expect(() => normalizeEquipment(gym, null, 'now', ZONE)).toThrow('Invalid equipment clock');
  });
});

describe('places', () => {
  const first = initialState();
  const two = addGym(first, 'home', `  ${'x'.repeat(50)}`, 'home');

  it('begin with the one that the user has, and keep what each has', () => {
    expect(gymsForState(first)).toEqual([
      { id: first.equipment.id, name: 'My gym', equipment: first.equipment },
    ]);
    expect(two).toMatchObject({ equipment: { id: 'home' }, profile: { equipmentProfileId: 'home' } });
    expect(two.gymProfiles?.map(({ name }) => name)).toEqual(['My gym', 'x'.repeat(40)]);
    // The edit touches the current equipment and not the list, so it survives the round trip only
    // if switching away saves it.
    const changed: AppState = { ...two, equipment: { ...two.equipment, confirmedOnly: false } };
    const back = switchGym(switchGym(changed, first.equipment.id), 'home');
    expect(back.equipment).toMatchObject({ id: 'home', confirmedOnly: false, busyOverrides: [] });
  });

  it('can be renamed and deleted, but for the last', () => {
    const renamed = renameGym(two, 'home', 'البيت');
    expect(renamed.gymProfiles?.[1]?.name).toBe('البيت');
    const one = deleteGym(renamed, 'home');
    expect([one.equipment.id, one.gymProfiles?.length]).toEqual([first.equipment.id, 1]);
    // The deleted place isn't the current one here, so home stays current.
    expect(deleteGym(two, first.equipment.id).equipment.id).toBe('home');
    expect(() => deleteGym(one, first.equipment.id)).toThrow('INVALID_GYM');
  });

  it('are at most ten, each with a name and an id of its own', () => {
    // Nine additions to the one place of a new state make ten. All nine are named "a", so only the
    // ids must differ.
    const ten = Array.from({ length: 9 }).reduce<AppState>(
      (state, _, at) => addGym(state, `${at}`, 'a'),
      first,
    );
    expect(gymsForState(ten)).toHaveLength(10);
    expect(() => addGym(ten, 'more', 'a')).toThrow('INVALID_GYM');
    expect(() => addGym(first, 'home', '  ')).toThrow('INVALID_GYM');
    expect(() => addGym(two, 'home', 'a')).toThrow('INVALID_GYM');
    expect(() => switchGym(two, 'nowhere')).toThrow('GYM_NOT_FOUND');
  });

  it('stay as they are during a workout', () => {
    const training = { ...two, sessions: [sampleSession(1, { status: 'active' })] };
    // Even a switch to home, which is already the current place, is refused.
    const changes = [
      () => addGym(training, 'b', 'b'),
      () => switchGym(training, 'home'),
      () => renameGym(training, 'home', 'b'),
      () => deleteGym(training, 'home'),
    ];
    for (const change of changes) expect(change).toThrow('WORKOUT_ACTIVE');
  });
});
