/*
 * Turns the description of an open sheet into a title and a body, and shows them in one shared
 * Sheet. The kind of sheet decides which component fills it, and a saved meal is looked up in the
 * store by its id. Visibility follows the sheet passed in, while the content follows the last one
 * known, which keeps the text in place during closing.
 */
import type { ReactNode } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { foodName, mealName } from '../../../ui/food/food-name';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useFoodActions } from '../food-actions';
import type { OpenSheet } from '../open-sheet';
import { useShownDay } from '../shown-day';
import { CopySheet } from './CopySheet';
import { LogMethods } from './LogMethods';
import { MealSheet } from './MealSheet';
import { SavedMealSheet } from './SavedMealSheet';
import { SavedMeals } from './SavedMeals';

/** The one sheet that lies over the tab. While it closes it still shows what it was about. */
export function FoodSheets({ sheet }: { readonly sheet: OpenSheet | undefined }) {
  // Closing goes through the food actions and not through local state, as the open sheet is given
  // from outside.
  const { close } = useFoodActions();
  const content = useContent(useLastKnown(sheet));
  return (
    <Sheet
      visible={sheet !== undefined && content !== undefined}
      title={content?.title ?? ''}
      onClose={close}
    >
      {content?.body}
    </Sheet>
  );
}

/**
 * Title and body are made together, so the two can't come from different sheets.
 */
type Content = { readonly title: string; readonly body: ReactNode };

function useContent(sheet: OpenSheet | undefined): Content | undefined {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { day, isToday, nameOf } = useShownDay();
  // The sheet carries only the id, so the body shows the meal as it stands in the store now. If
  // it's deleted while open, the lookup gives undefined, no content is made and the sheet hides.
  const savedMeal = useAppState(({ savedMeals }) =>
    sheet?.kind === 'savedMeal' ? savedMeals?.find(({ id }) => id === sheet.id) : undefined,
  );
  switch (sheet?.kind) {
    case undefined:
      return undefined;
    case 'log':
      // The saved list is a view of the log sheet and not a kind of its own, so moving to it
      // changes the content inside the same sheet.
      if (sheet.view === 'saved') {
        return { title: text('وجبات محفوظة', 'Saved meals'), body: <SavedMeals slot={sheet.slot} /> };
      }
      // Names the day when it isn't today, so the user can see that the food will go elsewhere.
      return {
        title: isToday
          ? text('سجّل أكل', 'Log food')
          : filled('سجّل أكل • {day}', 'Log food · {day}', { day: nameOf(day) }),
        body: <LogMethods slot={sheet.slot} />,
      };
    case 'meal':
      return { title: mealName(sheet.meal, locale), body: <MealSheet meal={sheet.meal} /> };
    case 'copy':
      return { title: sheet.source.title, body: <CopySheet source={sheet.source} /> };
    case 'savedMeal':
      return savedMeal && { title: foodName(savedMeal, locale), body: <SavedMealSheet meal={savedMeal} /> };
  }
}
