/*
 * Lists the foods in the user's pantry basket, with a field for the grams of each and a button to
 * remove it. Basket resolves each stored id to a food and decides what its row shows; BasketRow
 * only draws and reports back. Both kinds of edit go out through onChange as a function of the
 * latest pantry, so edits that follow each other closely don't start from an outdated copy.
 */
import type { FoodRecord } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { withFoodToggled, withGramsTyped } from '../../../domain/nutrition/planning/pantry';
import { pantryFood, stapleName, whyLeftOut } from '../../../domain/nutrition/planning/pantry-foods';
import { IconButton } from '../../../ui/controls/IconButton';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { PantryPartProps } from './pantry-parts';

/** What is at home, with how much there is of it. */
export function Basket({ pantry: { basket, typedGrams }, onChange, ...eater }: PantryPartProps) {
  const filled = useFilledText();
  // An empty basket shows no title either.
  if (basket.length === 0) return null;
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={filled('سلتك ({n})', 'Your basket ({n})', { n: basket.length })} />
      <Section>
        {basket.map(({ foodId, grams }) => {
          const food = pantryFood(foodId);
          // An id that resolves to no food draws no row. Typed text wins over the stored grams,
          // even when it is empty: with 200 stored and an empty typed text, the field stays empty,
          // since ?? falls back only on null or undefined. withFoodToggled removes here because
          // the food is already in the basket.
          return (
            food && (
              <BasketRow
                key={foodId}
                food={food}
                grams={typedGrams[foodId] ?? String(grams)}
                leftOut={whyLeftOut(food, eater)}
                onGrams={(typed) => onChange((latest) => withGramsTyped(latest, foodId, typed))}
                onRemove={() => onChange((latest) => withFoodToggled(latest, foodId))}
              />
            )
          );
        })}
      </Section>
    </View>
  );
}

type BasketRowProps = {
  readonly food: FoodRecord;
  /**
   * Text and not a number, so that half-typed input such as "12." can stand in the field.
   */
  readonly grams: string;
  /**
   * A reason takes the place of the grams field; the row and its remove button stay.
   */
  readonly leftOut: ReturnType<typeof whyLeftOut>;
  readonly onGrams: (typed: string) => void;
  readonly onRemove: () => void;
};

function BasketRow({ food, grams, leftOut, onGrams, onRemove }: BasketRowProps) {
  const { largeMode, name: shown, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  const name = shown(stapleName(food));
  return (
    <Row>
      <FoodBadge food={food} size={40} />
      <View style={{ flex: 1, gap: 6 }}>
        <Label weight="medium" numberOfLines={largeMode ? undefined : 2}>
          {name}
        </Label>
        {leftOut ? (
          <Label subtle size={13}>
            {shown(leftOut)}
          </Label>
        ) : (
          <Row style={{ gap: 8 }}>
            <Field
              inColumn
              aria-label={filled('{name}: عندك كام جرام؟', '{name}: grams you have at home', { name })}
              keyboardType="decimal-pad"
              value={grams}
              onChangeText={onGrams}
              containerStyle={{ width: largeMode ? 110 : 84 }}
              style={{ textAlign: 'center' }}
            />
            <Label subtle>{text('جم', 'g')}</Label>
          </Row>
        )}
      </View>
      <IconButton
        name="close"
        size={20}
        color={muted}
        label={filled('شيل {name}', 'Remove {name}', { name })}
        onPress={onRemove}
      />
    </Row>
  );
}
