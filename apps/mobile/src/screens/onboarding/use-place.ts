import { resolveTrainingStyle } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { useMemo } from 'react';
import { isPlaceOpen, likeliestPlace, placesFor, withPlace } from '../../domain/guide/onboarding/place';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import type { Setup } from './use-setup';

export type PlaceAnswer = {
  /** The kind of place that is chosen, by its equipment where nobody chose one since the app was opened; absent until one does. */
  readonly place: EquipmentTemplate | undefined;
  readonly choose: (place: EquipmentTemplate) => void;
};

export function usePlace({ held, hold }: Pick<Setup, 'held' | 'hold'>): PlaceAnswer {
  const { update } = useAppActions();
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const equipment = useAppState((state) => state.equipment);
  const isOpen = useAppState(isPlaceOpen);
  const likeliest = useMemo(() => likeliestPlace(equipment, style), [equipment, style]);
  const isHeld = held.place !== undefined && placesFor(style).includes(held.place);
  const place = isHeld ? held.place : isOpen ? undefined : likeliest;
  const choose = (chosen: EquipmentTemplate) => {
    // What the user has ticked there stays.
    if (chosen === place) return;
    hold({ place: chosen });
    isSaved(update((state) => withPlace(state, chosen)));
  };
  return { place, choose };
}
