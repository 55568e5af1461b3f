import type { LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { withNamedFoods } from '../../domain/nutrition/foods/named-foods';
import { useAppState } from '../../store/app-context';

/** A text that names foods, with those that the user may eat. Empty where it says nothing without them. */
export function useNamedFoods({ ar, en }: LocalizedText): string {
  const { name } = useDisplay();
  return name(useAppState((state) => withNamedFoods({ ar, en }, state, new Date().toISOString())));
}
