import type { EquipmentArea, EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { equipmentAreas, setEquipmentArea } from '@velmo/exercise-catalog';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { plannedAnew } from '../../basics/planned-anew';
import { effectiveEquipment, setEquipmentStatus } from './equipment-status';
import { areaKit, LISTED_KIT_IDS } from './listed-kit';

/** What the place has right now: what is taken says so. */
export const equipmentNow = (
  state: Pick<AppState, 'equipment' | 'sessions' | 'timezone'>,
  now: string,
): EquipmentProfile =>
  effectiveEquipment(state.equipment, activeWorkout(state)?.id ?? null, now, state.timezone);

export const withKitStatus = (
  state: AppState,
  equipmentId: string,
  status: EquipmentStatus,
  now: string,
): AppState => ({
  ...state,
  equipment: setEquipmentStatus(
    state.equipment,
    equipmentId,
    status,
    activeWorkout(state)?.id ?? null,
    now,
    state.timezone,
  ),
});

/** The state with kit that came or went at the current place. The next workout is planned anew. */
export function withKitStatuses(
  state: AppState,
  statuses: EquipmentProfile['availability'],
  now: string,
): AppState {
  return Object.entries(statuses).reduce(
    (changed, [item, status]) => withKitStatus(changed, item, status, now),
    plannedAnew(state),
  );
}

/** Marks an item as taken for now, or free again. */
export function withBusyToggled(state: AppState, equipmentId: string, now: string): AppState {
  const isBusy = equipmentNow(state, now).availability[equipmentId] === 'temporarilyBusy';
  return withKitStatus(state, equipmentId, isBusy ? 'present' : 'temporarilyBusy', now);
}

export type AreaSwitch = (equipment: EquipmentProfile, area: EquipmentArea) => EquipmentProfile;

/**
 * Switches areas of a place on and off. An area that was switched off here comes back as it was: a slip of the finger
 * must not cost what the user had ticked.
 */
export function createAreaSwitch(): AreaSwitch {
  const switchedOff = new Map<string, EquipmentProfile['availability']>();
  return (equipment, area) => {
    const key = `${equipment.id} ${area}`;
    const isOn = equipmentAreas(equipment).includes(area);
    const switched = setEquipmentArea(equipment, area, !isOn, LISTED_KIT_IDS);
    if (isOn) {
      switchedOff.set(key, statusesOf(area, equipment.availability));
      return switched;
    }
    return { ...switched, availability: { ...switched.availability, ...switchedOff.get(key) } };
  };
}

const statusesOf = (area: EquipmentArea, availability: EquipmentProfile['availability']) =>
  Object.fromEntries(areaKit(area).map(({ id }) => [id, availability[id] ?? 'unknown'] as const));
