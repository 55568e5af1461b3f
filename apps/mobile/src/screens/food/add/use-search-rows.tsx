import { type ReactElement, useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { popularFoodsAt, usualFoodsAt } from '../../../domain/nutrition/find-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import type { LogTarget } from '../use-log-target';
import { type FinderRow, foodRows } from './finder-row';
import { GradeTip } from './GradeTip';
import { SourceLabel } from './SourceLabel';
import type { useFoodSearch } from './use-food-search';

/** Before a letter is typed: what one eats at this meal, and what people around eat. */
export function useOfferedRows({ slot }: Pick<LogTarget, 'slot'>): readonly FinderRow[] {
  const { text } = useDisplay();
  const meals = useAppState((state) => state.meals);
  const customFoods = useAppState((state) => state.customFoods);
  const prefs = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  return useMemo(() => {
    const usual = usualFoodsAt({ meals, customFoods }, slot, new Date().toISOString());
    const popular = popularFoodsAt({ customFoods }, prefs, slot, usual);
    const title = (key: string, ar: string, en: string) => ({
      key,
      view: <SectionTitle size={19} title={text(ar, en)} />,
    });
    const tip = { key: 'tip', view: <GradeTip /> };
    const popularTitle = title('popular', 'أشهر الأكلات عندك', 'Popular near you');
    // The tip never pushes the first foods under the keyboard.
    if (usual.length === 0) return [popularTitle, ...foodRows('popular', popular), tip];
    return [
      title('usual', 'أكلاتك المعتادة دلوقتي', 'Your usual foods now'),
      ...foodRows('usual', usual),
      tip,
      popularTitle,
      ...foodRows('popular', popular),
    ];
  }, [meals, customFoods, prefs, slot, text]);
}

/** What was found, by where it comes from; the products come last, since they come late. */
export function useFoundRows(
  { dishes, basics, own, others, products }: ReturnType<typeof useFoodSearch>,
  nothing: ReactElement,
): readonly FinderRow[] {
  const { text } = useDisplay();
  const rows = useMemo(() => {
    const group = (id: string, icon: IconName, title: string, rows: readonly FinderRow[]) =>
      rows.length === 0 ? [] : [{ key: id, view: <SourceLabel icon={icon} title={title} /> }, ...rows];
    return [
      ...group(
        'dishes',
        'restaurant',
        text('أطباق ووجبات • مراجَعة', 'Dishes & meals · reviewed'),
        foodRows('dish', dishes),
      ),
      ...group('basics', 'leaf', text('أكل أساسي', 'Basic foods'), foodRows('basic', basics)),
      ...group('own', 'person', text('أكلاتك', 'Your foods'), foodRows('own', own)),
      ...group(
        'others',
        'library',
        text('أكلات أكتر • مرجع USDA', 'More foods · USDA reference'),
        foodRows('other', others),
      ),
      ...group(
        'products',
        'cube',
        text(
          'منتجات معبّأة • Open Food Facts • راجع العلبة',
          'Packaged products · Open Food Facts · check the pack',
        ),
        products.map((product) => ({ key: `product ${product.barcode}`, product })),
      ),
    ];
  }, [dishes, basics, own, others, products, text]);
  return rows.length > 0 ? rows : [{ key: 'nothing', view: nothing }];
}
