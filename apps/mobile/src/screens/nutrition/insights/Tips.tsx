/*
 * Shows each tip as a card with its title, its text and buttons for suggested foods. A tip carries
 * only food ids, which are looked up among the app's foods together with the user's own before
 * anything is drawn. Tapping a food opens its detail page. When there are no tips, a short note
 * takes their place.
 */
import { spokenLabel } from '@velmo/localisation';
import type { FoodRecord, FoodTip } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

/** Small steps from what the user eats already, with foods to try. */
export function Tips({ tips }: { readonly tips: readonly FoodTip[] }) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={19} title={text('نصايح على حسب أكلك', 'Tips based on your food')} />
      {tips.length === 0 && (
        <Label subtle>{text('مفيش نصايح جديدة دلوقتي.', 'No new tips right now.')}</Label>
      )}
      {tips.map((tip) => (
        <Tip key={tip.id} tip={tip} />
      ))}
    </View>
  );
}

/**
 * Title and body come with the tip in more than one language, and name picks the one to show.
 */
function Tip({ tip: { title, body, suggestFoodIds } }: { readonly tip: FoodTip }) {
  const { name } = useDisplay();
  const customFoods = useAppState((state) => state.customFoods);
  // An id that finds no food becomes an empty list, which flatMap removes. Three ids with one
  // unknown give two buttons, and if none is found the whole row is left out, so the tip still
  // reads as plain advice.
  const foods = suggestFoodIds.flatMap((id) => findFood({ customFoods }, id) ?? []);
  return (
    <Section style={{ gap: 8 }}>
      <Label bold>{name(title)}</Label>
      <Label size={15}>{name(body)}</Label>
      {foods.length > 0 && (
        <Row wrap>
          {foods.map((food) => (
            <FoodToTry key={food.id} food={food} />
          ))}
        </Row>
      )}
    </Section>
  );
}

/**
 * The button passes on the id of the food that was found.
 */
function FoodToTry({ food }: { readonly food: FoodRecord }) {
  const { locale } = useDisplay();
  const { surface2 } = useTheme();
  // One localised name serves both the visible label and the spoken one, so the two can't drift
  // apart. The spoken form replaces the button's content for screen readers, so the grade on the
  // badge is not read out from there.
  const title = foodName(food, locale);
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      onPress={() => openPath('/food-detail', { id: food.id })}
      style={({ pressed }) => [
        { maxWidth: '100%', borderRadius: radius.pill, backgroundColor: surface2 },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Row style={{ gap: 8, minHeight: 48, paddingHorizontal: 10, paddingVertical: 6 }}>
        <FoodBadge food={food} size={30} showGrade />
        <Label size={14} weight="medium" style={{ flexShrink: 1 }}>
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
