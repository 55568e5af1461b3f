/*
 * Lets the user say which food an item really is, or pick one to add. FoodSheet shows the sheet
 * and mounts Foods only while something is being changed; Foods holds the typed words, and
 * useFoods turns them into a list. A picked food becomes a whole ScannedItem that goes out through
 * onDone. The sheet stores nothing itself: the parent puts the item into the meal and closes the
 * sheet by clearing changed.
 */
import { type FoodRecord, searchFoodsV2 } from '@velmo/nutrition';
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { appFoods, findFood } from '../../../domain/nutrition/foods/app-foods';
import { addedItem, withFood } from '../../../domain/nutrition/meals/meal-scan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import type { ScannedItem } from '../../../state/records/scan-history';
import { uuid } from '../../../state/uuid';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { FoodRow } from '../../../ui/food/FoodRow';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { Sheet } from '../../../ui/page/Sheet';

export type FoodSheetProps = {
  /** The item whose food is sought; closed without one. */
  readonly changed: ScannedItem | 'new' | undefined;
  /**
   * For an existing item the result must keep its key, since Result finds the item to replace by
   * it.
   */
  readonly onDone: (item: ScannedItem) => void;
  readonly onClose: () => void;
};

/** Which food it really is. */
export function FoodSheet({ changed, onDone, onClose }: FoodSheetProps) {
  const { text } = useDisplay();
  const isNew = changed === 'new';
  // The key gives each item its own Foods, so the search field starts from that item's name and
  // not from words typed for another.
  return (
    <Sheet
      visible={changed !== undefined}
      title={isNew ? text('ضيف أكلة', 'Add an item') : text('اختار الأكلة الصح', 'Pick the right food')}
      onClose={onClose}
    >
      {changed && <Foods key={isNew ? 'new' : changed.key} changed={changed} onDone={onDone} />}
    </Sheet>
  );
}

type FoodsProps = Pick<FoodSheetProps, 'onDone'> & { readonly changed: ScannedItem | 'new' };

function Foods({ changed, onDone }: FoodsProps) {
  const { locale, text } = useDisplay();
  const item = changed === 'new' ? undefined : changed;
  // An existing item opens with its own name as the search; a new one opens empty. The initial
  // value counts only on mount.
  const [typed, setTyped] = useState(item ? foodName({ ar: item.nameAr, en: item.nameEn }, locale) : '');
  const foods = useFoods(typed, item);
  const search = text('دوّر', 'Search');
  // An existing item is changed to the food; a new one is built from the food, with uuid handed
  // over as a function.
  const pick = (food: FoodRecord) => onDone(item ? withFood(item, food) : addedItem(food, uuid));
  return (
    <>
      <SearchField label={search} placeholder={search} value={typed} onChange={setTyped} />
      {item && (
        <Row>
          <Button
            compact
            secondary
            icon="sparkles"
            title={text('استخدم تقدير الـAI', 'Use the AI estimate')}
            onPress={() => onDone({ ...item, useEstimate: true })}
          />
        </Row>
      )}
      <View>
        {foods.map((food) => (
          <FoodRow key={food.id} food={food} onPick={pick} />
        ))}
      </View>
    </>
  );
}

/** What the words find; without words, what the item may be beside what it was taken for. */
function useFoods(typed: string, item: ScannedItem | undefined): readonly FoodRecord[] {
  const customFoods = useAppState((state) => state.customFoods);
  // Only the country leaves the selector, so the fresh timestamp never becomes a dependency of the
  // memo below.
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  // Deferring lets the field keep up with typing while the list follows. Trimming makes a field of
  // mere spaces count as empty.
  const query = useDeferredValue(typed).trim();
  return useMemo(() => {
    const state = { customFoods };
    if (query !== '') {
      return searchFoodsV2(query, appFoods(state), { country, limit: 12 }).map(({ food }) => food);
    }
    // Alternatives are ids; one that no longer leads to a food drops out of the list. A new item
    // has none, so its list is empty until something is typed.
    return (item?.alternatives ?? []).flatMap((id) => findFood(state, id) ?? []);
  }, [query, item, customFoods, country]);
}
