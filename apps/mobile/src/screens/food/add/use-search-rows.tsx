import type { LocalizedText } from '@velmo/contracts';
import { type ReactElement, useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { eatableFoods } from '../../../domain/nutrition/foods/allowed-foods';
import { type FoundGroup, popularFoodsAt, usualFoodsAt } from '../../../domain/nutrition/foods/find-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { GradeTip } from '../../../ui/food/GradeTip';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import type { LogTarget } from '../use-log-target';
import { type FinderRow, foodRows } from './finder-row';
import { SourceLabel } from './SourceLabel';
import type { useFoodSearch } from './use-food-search';

/** Before a letter is typed: what one eats at this meal, and what people around eat. */
export function useOfferedRows({ slot }: Pick<LogTarget, 'slot'>): readonly FinderRow[] {
  const { text } = useDisplay();
  const meals = useAppState((state) => state.meals);
  const customFoods = useAppState((state) => state.customFoods);
  const prefs = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  const eatable = useAppState((state) => eatableFoods(state, new Date().toISOString()));
  return useMemo(() => {
    // What they made themselves is theirs to judge.
    const usual = usualFoodsAt({ meals, customFoods }, slot, new Date().toISOString()).filter(
      (food) => !food.meta || eatable.includes(food),
    );
    const popular = popularFoodsAt(eatable, prefs, slot, usual);
    const title = (key: string, ar: string, en: string) => ({
      key,
      view: <SectionTitle size={19} title={text(ar, en)} />,
    });
    const rows = [
      ...(usual.length > 0 ? [title('usual', 'من سجلك', 'From your log'), ...foodRows('usual', usual)] : []),
      title('popular', 'أشهر الأكلات في بلدك', 'Popular in your country'),
      ...foodRows('popular', popular),
    ];
    // It never pushes the first foods under the keyboard.
    return [
      ...rows.slice(0, ROWS_BEFORE_TIP),
      { key: 'tip', view: <GradeTip /> },
      ...rows.slice(ROWS_BEFORE_TIP),
    ];
  }, [meals, customFoods, prefs, slot, text, eatable]);
}

const ROWS_BEFORE_TIP = 7;

type Source = FoundGroup['id'] | 'products';

const SOURCES: Readonly<Record<Source, LocalizedText & { readonly icon: IconName }>> = {
  dishes: { icon: 'restaurant', ar: 'أطباق ووجبات • راجعناها', en: 'Dishes & meals · checked by us' },
  basics: { icon: 'leaf', ar: 'أكل أساسي', en: 'Basic foods' },
  own: { icon: 'person', ar: 'أكلاتك', en: 'Your foods' },
  others: { icon: 'library', ar: 'أكلات أكتر • مرجع USDA', en: 'More foods · USDA reference' },
  products: {
    icon: 'cube',
    ar: 'منتجات معبّأة • Open Food Facts • راجع العبوة',
    en: 'Packaged products · Open Food Facts · check the pack',
  },
};

/** What was found, by where it comes from; the products come last, since they come late. */
export function useFoundRows(
  { groups, products }: ReturnType<typeof useFoodSearch>,
  /** Said where nothing was found; a barcode has its own way. */
  nothing: ReactElement | undefined,
): readonly FinderRow[] {
  const { name } = useDisplay();
  const rows = useMemo(() => {
    const labelled = (id: Source, rows: readonly FinderRow[]) => {
      const { icon, ...title } = SOURCES[id];
      return rows.length === 0
        ? []
        : [{ key: id, view: <SourceLabel icon={icon} title={name(title)} /> }, ...rows];
    };
    return [
      ...groups.flatMap(({ id, foods }) => labelled(id, foodRows(id, foods))),
      ...labelled(
        'products',
        products.map((product) => ({ key: `product ${product.barcode}`, product })),
      ),
    ];
  }, [groups, products, name]);
  return rows.length > 0 || !nothing ? rows : [{ key: 'nothing', view: nothing }];
}
