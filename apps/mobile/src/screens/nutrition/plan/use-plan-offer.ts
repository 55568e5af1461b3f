import type { NutritionPlan, NutritionTargets } from '@velmo/nutrition';
import { useState } from 'react';
import { withOldWeek } from '../../../domain/nutrition/planning/new-week';
import { useAppActions, useAppState } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';

type Offer = {
  readonly old: NutritionPlan;
  readonly message: string;
  /** What the old plan was made for. */
  readonly prefs: unknown;
  readonly allergies: unknown;
  readonly targets: NutritionTargets;
};

/** The way back to the plan from before the last great change, for as long as it still suits the user. */
export function usePlanOffer() {
  const { current, update } = useAppActions();
  const [offer, setOffer] = useState<Offer>();
  const isValid = useAppState(
    (state) =>
      offer !== undefined &&
      state.nutritionPrefs === offer.prefs &&
      state.allergies === offer.allergies &&
      state.targets === offer.targets,
  );
  return {
    message: isValid ? offer?.message : undefined,
    show: (old: NutritionPlan, message: string) => {
      const { nutritionPrefs: prefs, allergies, targets } = current();
      setOffer({ old, message, prefs, allergies, targets });
    },
    takeBack: () => {
      if (offer) void isSaved(update((state) => withOldWeek(state, offer.old)));
      setOffer(undefined);
    },
  };
}
