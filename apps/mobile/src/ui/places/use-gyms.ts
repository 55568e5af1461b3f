/*
 * Joins the held equipment and the gym profiles into one list, worked out again when either of the
 * two changes; profiles that are missing are left out of the argument.
 */
import { useMemo } from 'react';
import { gymsForState } from '../../domain/person/places/gyms';
import type { GymProfile } from '../../state/records/gym-profile';
import { useAppState } from '../../store/app-context';

/** All places of the user. */
export function useGyms(): readonly GymProfile[] {
  const equipment = useAppState((state) => state.equipment);
  const gymProfiles = useAppState((state) => state.gymProfiles);
  return useMemo(
    () => gymsForState({ equipment, ...(gymProfiles && { gymProfiles }) }),
    [equipment, gymProfiles],
  );
}
