import { type CheaperSwap, cheaperSwaps, type NutritionPlan } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood, foodsToSuggest } from '../../../domain/nutrition/foods/app-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { bodyForProtein } from '../../../domain/nutrition/targets/body-for-protein';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { moneyChange } from './money-change';

type CheaperSheetProps = {
  readonly plan: NutritionPlan;
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly onApply: (swaps: readonly CheaperSwap[]) => void;
};

const MAX_SWAPS = 8;

/** What would make the week cost less. */
export function CheaperSheet({ plan, visible, onClose, onApply }: CheaperSheetProps) {
  const { text } = useDisplay();
  const state = useAppState((whole) => (visible ? whole : undefined));
  const foods = state && foodsToSuggest(state);
  const prefs = state && nutritionPrefs(state, new Date().toISOString());
  const { priceOverrides: prices, bodyweights, nutritionBody, nutritionFormula } = state ?? {};
  const found = useMemo(
    () =>
      foods && prefs && bodyweights
        ? cheaperSwaps(
            plan,
            foods,
            prefs,
            prices,
            MAX_SWAPS,
            bodyForProtein({ bodyweights, nutritionBody, nutritionFormula }),
          )
        : undefined,
    [plan, foods, prefs, prices, bodyweights, nutritionBody, nutritionFormula],
  );
  const swaps = useLastKnown(found) ?? [];
  return (
    <Sheet visible={visible} title={text('خطة أرخص', 'A cheaper plan')} onClose={onClose}>
      {swaps.length === 0 ? (
        <Label>
          {text(
            'مفيش بدايل أرخص تكفّيك بروتين زي أكلك ده. لو تحب خطة أرخص، اختار ميزانية أقل.',
            'Nothing cheaper is left that gives you as much protein. For a cheaper plan, choose a lower budget.',
          )}
        </Label>
      ) : (
        <>
          {swaps.map((swap) => (
            <SwapRow key={swap.itemId} swap={swap} currency={plan.currency} />
          ))}
          <Button
            title={text('طبّق البدايل على الأسبوع', 'Use the swaps all week')}
            testID="plan.cheaper.apply"
            onPress={() => onApply(swaps)}
          />
        </>
      )}
      <Button
        secondary
        title={text('غيّر الميزانية', 'Change budget')}
        onPress={() => {
          onClose();
          openPath('/nutrition-setup', { only: 'budget' });
        }}
      />
    </Sheet>
  );
}

type SwapRowProps = { readonly swap: CheaperSwap; readonly currency: string };

function SwapRow({ swap: { from, option }, currency }: SwapRowProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const food = useAppState((state) => findFood(state, from.foodId));
  return (
    <Row>
      <FoodBadge food={food} size={40} />
      <Label style={{ flex: 1 }}>
        {filled('{from} ← {to}', '{from} → {to}', {
          from: food ? foodName(food, locale) : '',
          to: foodName(option.food, locale),
        })}
      </Label>
      {option.delta.cost !== null && (
        <View>
          <QuietPill small tone="success" title={moneyChange(option.delta.cost, currency, locale)} />
        </View>
      )}
    </Row>
  );
}
