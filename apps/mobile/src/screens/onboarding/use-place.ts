import { resolveTrainingStyle } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { useMemo } from 'react';
import { likeliestPlace, placesFor, withPlace } from '../../domain/guide/onboarding/place';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import type { Setup } from './use-setup';

/** The kind of place that is chosen, by its equipment where nobody chose one since the app was opened. */
export function usePlace({
  held,
  hold,
}: Pick<Setup, 'held' | 'hold'>): readonly [EquipmentTemplate, (place: EquipmentTemplate) => void] {
  const { update } = useAppActions();
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const equipment = useAppState((state) => state.equipment);
  const likeliest = useMemo(() => likeliestPlace(equipment, style), [equipment, style]);
  const place = held.place && placesFor(style).includes(held.place) ? held.place : likeliest;
  const choose = (chosen: EquipmentTemplate) => {
    // What the user has ticked there stays.
    if (chosen === place) return;
    hold({ place: chosen });
    isSaved(update((state) => withPlace(state, chosen)));
  };
  return [place, choose];
}
