import { number } from '@velmo/localisation';
import type { PantryAnswer, PantrySuggestion } from '@velmo/nutrition';
import { router } from 'expo-router';
import { useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { pantryFood, stapleName } from '../../../domain/nutrition/planning/pantry-foods';
import { pantryMealName, withPantryMeal } from '../../../domain/nutrition/planning/pantry-meal';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

const MOST_SHOWN = 4;

type MealIdeasProps = {
  readonly answer: PantryAnswer;
  /** Hears where on the page they stand, once they do. */
  readonly onShown: (y: number) => void;
};

/** What can be cooked, each meal with a button that logs it. */
export function MealIdeas({ answer, onShown }: MealIdeasProps) {
  const { text } = useDisplay();
  const isShown = useRef(false);
  const tellPlace = ({ nativeEvent }: LayoutChangeEvent) => {
    // What is typed above moves it again, which is no reason to leave the field.
    if (!isShown.current) onShown(nativeEvent.layout.y);
    isShown.current = true;
  };
  const log = useLog();
  if (answer.status === 'no_feasible_plan') {
    return (
      <View onLayout={tellPlace}>
        <Notice
          text={text(
            'المكونات اللي عندك مش كفاية للهدف ده. زوّد مكونات أو عدّل الهدف.',
            "What you have at home isn't enough for this goal. Add ingredients or change the goal.",
          )}
        />
      </View>
    );
  }
  return (
    <View onLayout={tellPlace} style={{ gap: 12 }}>
      <Label subtle size={13}>
        {text(
          'المقادير تقديرية. لو عندك حساسية، راجع المكونات على العبوات.',
          'The amounts are estimates. If you have an allergy, check the ingredients on the packs.',
        )}
      </Label>
      {answer.suggestions.slice(0, MOST_SHOWN).map((meal) => (
        <MealIdea key={meal.recipeId} meal={meal} onLog={() => log(meal)} />
      ))}
    </View>
  );
}

function MealIdea({ meal, onLog }: { readonly meal: PantrySuggestion; readonly onLog: () => void }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { nutrients, ingredients } = meal;
  const whole = (amount: number | null) => number(amount === null ? null : Math.round(amount), locale);
  return (
    <Section testID="pantry.idea">
      <Label bold size={17} role="heading">
        {name(pantryMealName(meal))}
      </Label>
      <Row wrap>
        <QuietPill
          icon="flame"
          title={filled('{kcal} سعرة', '{kcal} kcal', { kcal: whole(nutrients.energyKcal) })}
        />
        <QuietPill
          icon="barbell"
          title={filled('{protein} جم بروتين', '{protein} g protein', { protein: whole(nutrients.proteinG) })}
        />
      </Row>
      {ingredients.map(({ foodId, grams }) => {
        const food = pantryFood(foodId);
        return (
          food && (
            <Row key={foodId} style={{ gap: 10 }}>
              <FoodBadge food={food} size={32} />
              <Label size={15} style={{ flex: 1 }}>
                {name(stapleName(food))}
              </Label>
              <Label subtle size={15}>
                {[whole(grams), text('جم', 'g')].join(' ')}
              </Label>
            </Row>
          )
        );
      })}
      <Button
        secondary
        icon="checkmark"
        testID="pantry.log"
        title={text('عملتها • سجّل الوجبة', 'I made this · log the meal')}
        onPress={onLog}
      />
    </Section>
  );
}

function useLog() {
  const { update } = useAppActions();
  return async (meal: PantrySuggestion) => {
    const moment = { now: new Date().toISOString(), newId: uuid };
    const saved = await isSaved(update((state) => withPantryMeal(state, meal, moment)));
    if (saved) router.dismissTo('/food');
  };
}
