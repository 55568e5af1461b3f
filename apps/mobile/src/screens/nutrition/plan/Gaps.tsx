import type { NutritionPlan } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { NO_B12_IN_PLANTS, VITAMIN_D_FROM_SUN } from '../../../domain/nutrition/reviews/nutrient-notes';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { foodName } from '../../../ui/food/food-name';
import { NUTRIENT_INFO, type NutrientInfo } from '../../../ui/food/nutrients';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

const MAX_GAPS = 5;
/** A plan so low has nothing of animals. */
const HARDLY = 30;
const NUTRIENTS: Readonly<Record<string, NutrientInfo>> = NUTRIENT_INFO;

/** The vitamins and minerals that the plan leaves short, with foods that have them. */
export function Gaps({ plan: { gaps } }: { readonly plan: NutritionPlan }) {
  const { name, text } = useDisplay();
  // What is added to soy milk differs from maker to maker.
  const isVegan = useAppState((state) => state.nutritionPrefs?.diet === 'vegan');
  if (gaps.length === 0) return null;
  const lacksB12 = gaps.some(
    ({ nutrient, percentOfTarget }) => nutrient === 'vitB12Ug' && percentOfTarget < HARDLY,
  );
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={19} title={text('أكلات تكمّل خطتك', 'Foods that complete your plan')} />
      <Section>
        {gaps.slice(0, MAX_GAPS).map((gap) => (
          <Gap key={gap.nutrient} gap={gap} />
        ))}
        {gaps.some(({ nutrient }) => nutrient === 'vitDUg') && (
          <Label subtle size={14}>
            {name(VITAMIN_D_FROM_SUN)}
          </Label>
        )}
        {(isVegan || lacksB12) && (
          <Label subtle size={14}>
            {name(NO_B12_IN_PLANTS)}
          </Label>
        )}
      </Section>
      <Button
        secondary
        title={text('تفاصيل الفيتامينات والمعادن', 'Vitamin & mineral details')}
        onPress={linkTo('/nutrition-micros')}
      />
    </View>
  );
}

function Gap({ gap }: { readonly gap: NutritionPlan['gaps'][number] }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const customFoods = useAppState((state) => state.customFoods);
  const info = NUTRIENTS[gap.nutrient];
  const foods = gap.suggestions.flatMap((id) => findFood({ customFoods }, id) ?? []);
  return (
    <View style={{ gap: 6 }}>
      <Row>
        <Label weight="medium" style={{ flex: 1 }}>
          {info ? name(info) : gap.nutrient}
        </Label>
        <Label subtle size={15}>
          {filled('{percent}٪ من احتياجك', '{percent}% of what you need', {
            percent: Math.round(gap.percentOfTarget),
          })}
        </Label>
      </Row>
      <Row style={{ flexWrap: 'wrap', gap: 6 }}>
        {foods.map((food) => (
          <QuietPill key={food.id} small title={foodName(food, locale)} />
        ))}
      </Row>
    </View>
  );
}
