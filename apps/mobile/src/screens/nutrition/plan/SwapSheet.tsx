/*
 * Shows a sheet with foods that can replace a planned one, each with its portion, calories, change
 * in protein and change in price. `SwapSheet` keeps no state: the options, the choice between
 * similar and cheaper, and whether it is open all come from `Swapping`, and each tap goes back
 * through a callback. `changeText` and `PriceChange` turn an option's `delta` into what the row
 * shows.
 */
import type { AppLocale } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import type { NutritionPlanItem, SwapOption } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { boughtFoods } from '../../../domain/nutrition/planning/bought-foods';
import { useAppState } from '../../../store/app-context';
import { ListRow } from '../../../ui/controls/ListRow';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Segmented } from '../../../ui/controls/Segmented';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { useBuyer } from '../../../ui/food/use-buyer';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { keepGrams } from '../keep-grams';
import { moneyChange } from './money-change';

export type SwapSheetProps = {
  readonly visible: boolean;
  /**
   * Undefined until a food has been chosen for the first time; after that `Swapping` keeps passing
   * the last one, so the title lasts while the sheet closes.
   */
  readonly item: NutritionPlanItem | undefined;
  readonly options: readonly SwapOption[];
  readonly currency: string;
  readonly onClose: () => void;
  /** Hears the option and its place in the list, from 0. */
  readonly onPick: (option: SwapOption, rank: number) => void;
  /**
   * `Swapping` ties this to one planned food, so it falls back to false when another is opened.
   */
  readonly cheaperOnly: boolean;
  readonly onCheaperOnly: (cheaperOnly: boolean) => void;
};

/** What can take the place of a planned food. */
export function SwapSheet({
  visible,
  item,
  options,
  currency,
  onClose,
  onPick,
  cheaperOnly,
  onCheaperOnly,
}: SwapSheetProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const food = useAppState((state) => item && findFood(state, item.foodId));
  const buyer = useBuyer();
  // The two ids of the switch stand for the boolean: `cheaper` is true, `closest` is false. To
  // mark an option as bought ready, `boughtFoods` is asked about a list of just that food, and any
  // result counts as yes.
  return (
    <Sheet
      visible={visible}
      title={filled('بدّل {food}', 'Swap {food}', { food: food ? foodName(food, locale) : '' })}
      onClose={onClose}
    >
      <Label subtle size={14}>
        {text(
          'بدايل على ذوقك، بنفس السعرات تقريباً.',
          'Swaps that fit your preferences, with about the same calories.',
        )}
      </Label>
      <Segmented
        onCard
        value={cheaperOnly ? 'cheaper' : 'closest'}
        testID="plan.swap"
        options={[
          { id: 'closest', title: text('الأقرب للأكلة دي', 'Most similar') },
          { id: 'cheaper', title: text('الأرخص', 'Cheaper') },
        ]}
        onChange={(id) => onCheaperOnly(id === 'cheaper')}
      />
      {options.length === 0 && (
        <Label>{text('مفيش بديل ماشي مع إعداداتك.', 'Nothing else fits your settings.')}</Label>
      )}
      {options.map((option, rank) => (
        <ListRow
          key={option.food.id}
          leading={<FoodBadge showGrade food={option.food} />}
          title={foodName(option.food, locale)}
          subtitle={[
            keepGrams(
              filled(
                '{grams} جم · {kcal} سعرة · بروتين ⁦{change}⁩ جم',
                '{grams} g · {kcal} kcal · protein {change} g',
                {
                  grams: number(option.grams, locale),
                  kcal: number(Math.round(option.kcal), locale),
                  change: changeText(option.delta.proteinG, locale),
                },
              ),
            ),
            ...(boughtFoods(buyer, [{ foodId: option.food.id }]).length > 0
              ? [text('من برا', 'Bought ready')]
              : []),
          ].join(' · ')}
          trailing={<PriceChange option={option} currency={currency} />}
          onPress={() => onPick(option, rank)}
        />
      ))}
    </Sheet>
  );
}

/**
 * Rounds before choosing the sign, so that sign and number agree: 0.4 and -0.4 both give ±0, 2.6
 * gives +3 and -2.6 gives −3. The sign is written by hand, hence the absolute value.
 */
function changeText(grams: number, locale: AppLocale): string {
  const whole = Math.round(grams);
  const sign = whole > 0 ? '+' : whole < 0 ? '−' : '±';
  return `${sign}${number(Math.abs(whole), locale)}`;
}

function PriceChange({ option, currency }: { readonly option: SwapOption; readonly currency: string }) {
  const { locale } = useDisplay();
  const { cost } = option.delta;
  // `null` is a change that can't be told, which differs from 0, so no pill is shown.
  if (cost === null) return null;
  const title = moneyChange(cost, currency, locale);
  // The option's own flag decides on the green pill, not the sign of `cost`.
  if (option.cheaper) return <QuietPill small tone="success" title={title} />;
  // Without the flag, only a rise of more than 0.5 is worth a pill: 2 shows one, while 0.3 or a
  // small drop shows nothing.
  return cost > 0.5 ? <QuietPill small title={title} /> : null;
}
