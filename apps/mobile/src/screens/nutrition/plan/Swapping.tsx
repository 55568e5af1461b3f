import { type SwapOption, swapOptions } from '@velmo/nutrition';
import { useMemo, useState } from 'react';
import { foodsToSuggest } from '../../../domain/nutrition/foods/app-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { SwapSheet } from './SwapSheet';
import type { PlannedItem } from './use-plan-actions';

type SwappingProps = {
  /** The food that is to make room; the sheet is open for as long as there is one. */
  readonly planned: PlannedItem | undefined;
  readonly currency: string;
  readonly onClose: () => void;
  readonly onPick: (option: SwapOption, rank: number) => void;
};

const NONE: readonly SwapOption[] = [];

/** Looks for alternatives while the sheet is open. */
export function Swapping({ planned, ...props }: SwappingProps) {
  const state = useAppState((whole) => (planned ? whole : undefined));
  const foods = state && foodsToSuggest(state);
  const prefs = state && nutritionPrefs(state, new Date().toISOString());
  const { priceOverrides, nutritionPlan: plan } = state ?? {};
  // Every food is asked first for the closest ones.
  const [cheaperFor, setCheaperFor] = useState<PlannedItem>();
  const cheaperOnly = planned !== undefined && cheaperFor === planned;
  const options = useMemo(
    () =>
      planned && foods && prefs
        ? swapOptions({
            item: planned.item,
            slot: planned.meal.slot,
            foods,
            prefs,
            plan,
            priceOverrides,
            cheaperOnly,
            limit: 12,
          })
        : undefined,
    [planned, foods, prefs, plan, priceOverrides, cheaperOnly],
  );
  // What is shown stays while the sheet slides away.
  const shown = useLastKnown(planned);
  return (
    <SwapSheet
      {...props}
      visible={planned !== undefined}
      item={shown?.item}
      options={useLastKnown(options) ?? NONE}
      cheaperOnly={cheaperOnly}
      onCheaperOnly={(isCheaper) => setCheaperFor(isCheaper ? planned : undefined)}
    />
  );
}
