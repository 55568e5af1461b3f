import { cutText, type EquipmentProfile } from '@velmo/contracts';
import { createDefaultEquipment, type EquipmentTemplate } from '@velmo/exercise-catalog';
import type { AppState } from '../../../state/app-state';
import type { GymProfile } from '../../../state/records/gym-profile';
import { activeWorkout } from '../../basics/log/active-workout';
import { plannedAnew } from '../../basics/planned-anew';

export const MAX_GYMS = 10;
export const LONGEST_GYM_NAME = 40;

/** The name under which a user's first place is stored; screens show it in the user's language. */
export const FIRST_GYM_NAME = 'My gym';

/** All places of the user. The equipment that the app works with belongs to the current one. */
export function gymsForState(state: Pick<AppState, 'equipment' | 'gymProfiles'>): GymProfile[] {
  const { equipment, gymProfiles = [] } = state;
  const isCurrent = (gym: GymProfile) => gym.id === equipment.id;
  const gyms = gymProfiles.map((gym) => (isCurrent(gym) ? { ...gym, equipment } : gym));
  return gyms.some(isCurrent) ? gyms : [...gyms, { id: equipment.id, name: FIRST_GYM_NAME, equipment }];
}

/** Makes a new place, which becomes the current one. */
export function addGym(
  state: AppState,
  id: string,
  name: string,
  template: EquipmentTemplate = 'gym',
): AppState {
  refuseDuringWorkout(state);
  const gyms = gymsForState(state);
  if (gyms.length >= MAX_GYMS || gyms.some((gym) => gym.id === id)) throw new Error('INVALID_GYM');
  const named = { id, name: gymName(name) };
  const equipment = { ...createDefaultEquipment(id, template), ...named };
  return moveTo({ ...state, gymProfiles: [...gyms, { ...named, equipment }] }, equipment);
}

export function switchGym(state: AppState, gymId: string): AppState {
  refuseDuringWorkout(state);
  const gymProfiles = gymsForState(state);
  const target = gymProfiles.find((gym) => gym.id === gymId);
  if (!target) throw new Error('GYM_NOT_FOUND');
  return moveTo({ ...state, gymProfiles }, withNothingBusy(target.equipment));
}

export function renameGym(state: AppState, gymId: string, name: string): AppState {
  refuseDuringWorkout(state);
  const gyms = gymsForState(state);
  if (!gyms.some((gym) => gym.id === gymId)) throw new Error('INVALID_GYM');
  const renamed = { name: gymName(name) };
  return { ...state, gymProfiles: gyms.map((gym) => (gym.id === gymId ? { ...gym, ...renamed } : gym)) };
}

/** The last place can't go. After the current one, the first of the others is current. */
export function deleteGym(state: AppState, gymId: string): AppState {
  refuseDuringWorkout(state);
  const gyms = gymsForState(state);
  const gymProfiles = gyms.filter((gym) => gym.id !== gymId);
  const [first] = gymProfiles;
  if (!first || gymProfiles.length === gyms.length) throw new Error('INVALID_GYM');
  const shorter = { ...state, gymProfiles };
  return gymId === state.equipment.id ? moveTo(shorter, withNothingBusy(first.equipment)) : shorter;
}

/** What a switch would change in the next workout. Nothing tells that yet, so screens switch at once. */
export const gymSwitchPreview = (_state: AppState, _gymId: string, _now: string): null => null;

const withNothingBusy = (equipment: EquipmentProfile): EquipmentProfile => ({
  ...equipment,
  busyOverrides: [],
});

const moveTo = (state: AppState, equipment: EquipmentProfile): AppState => ({
  ...plannedAnew(state),
  equipment,
  profile: { ...state.profile, equipmentProfileId: equipment.id },
});

function gymName(name: string): string {
  const short = cutText(name.trim(), LONGEST_GYM_NAME).trim();
  if (!short) throw new Error('INVALID_GYM');
  return short;
}

/** A workout keeps the equipment that it was planned with. */
function refuseDuringWorkout(state: AppState): void {
  if (activeWorkout(state)) throw new Error('WORKOUT_ACTIVE');
}
