import { type MealEntry, zonedNoonIso } from '@velmo/nutrition';
import { useCallback, useRef } from 'react';
import { useDisplay } from '../../display/display-context';
import { withoutMeals } from '../../domain/nutrition/meals/log-meals';
import { useAppActions } from '../../store/app-context';
import { useWhileShown } from '../../store/visibility';
import type { Told } from './use-told';

/** A meal that is older came from elsewhere, such as another phone. */
const JUST_MS = 30_000;

/** Who logs on another screen ends here, and finds the same answer as to a tap here, with its way back. */
export function useLoggedElsewhere(tell: (told: Told) => void): void {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const left = useRef<readonly MealEntry[]>(undefined);
  const message = text('اتسجّلت ✓', 'Logged ✓');
  useWhileShown(
    useCallback(() => {
      const logged = left.current && onlyNewMeal(left.current, current().meals);
      if (logged) tell({ message, undo: (state) => withoutMeals(state, [logged.id]) });
      return () => {
        left.current = current().meals;
      };
    }, [current, tell, message]),
  );
}

/** The one meal that a log has just gained. One for another day is logged at its noon, whatever the time. */
function onlyNewMeal(before: readonly MealEntry[], after: readonly MealEntry[]): MealEntry | undefined {
  const last = after.at(-1);
  if (!last || after.length !== before.length + 1 || after.at(-2) !== before.at(-1)) return undefined;
  const { occurredAt, localDay, localTimeZone } = last;
  const isJustNow = Date.now() - Date.parse(occurredAt) < JUST_MS;
  return isJustNow || occurredAt === zonedNoonIso(localDay, localTimeZone) ? last : undefined;
}
