/*
 * Shows the head of a food's page: its name, the energy and macros of the chosen portion, and
 * short facts that may decide whether someone eats it. Figures come ready from the portion and are
 * formatted here, with a dash where a value is missing. Allergens are told in two steps: a pill
 * among the facts gives the warning, and small lines at the end explain it, using the eater's
 * allergies from the store.
 */
import { number } from '@velmo/localisation';
import { type FoodRecord, foodDescription, foodProteinQuality } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { allergiesOf } from '../../../domain/nutrition/allergies';
import { allergensIn } from '../../../domain/nutrition/foods/allergens';
import { useAppState } from '../../../store/app-context';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Dot } from '../../../ui/food/MacroBar';
import { MACRO_COLORS, MACRO_GLOSS, MACRO_NAMES, type Macro } from '../../../ui/food/macros';
import { roughMoney } from '../../../ui/food/money';
import { QualityBadge } from '../../../ui/food/QualityBadge';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Portion } from './use-portion';

export type SummaryProps = { readonly food: FoodRecord; readonly portion: Portion };

/**
 * The order here is the order of the tiles. The names double as keys into the portion's nutrients,
 * so an entry must exist there as well as in the colour, name and gloss tables.
 */
const MACROS: readonly Macro[] = ['proteinG', 'carbG', 'fatG'];

/** What it is, and what the chosen amount comes to. */
export function Summary({ food, portion }: SummaryProps) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const { primary } = useTheme();
  const { grams, nutrients } = portion;
  // No nutrients at all and an unknown energy both end as null, which is shown as a dash. A real 0
  // stays 0, so water would read 0 and not "unknown".
  const energy = nutrients?.energyKcal ?? null;
  return (
    <View style={{ alignItems: 'center', gap: 8, marginTop: -12 }}>
      <FoodBadge food={food} size={72} />
      <Label bold center size={22}>
        {foodName(food, locale)}
      </Label>
      <Label subtle center size={15}>
        {name(foodDescription(food, name))}
      </Label>
      <Row wrap style={{ alignItems: 'baseline', justifyContent: 'center' }}>
        <Label bold size={36} color={primary} style={{ lineHeight: 46 }}>
          {energy === null ? '—' : number(Math.round(energy), locale)}
        </Label>
        <Label subtle size={15}>
          {filled('سعرة في {grams} جم', 'kcal in {grams} g', {
            grams: locale === 'en' ? String(Math.round(grams)) : Math.round(grams),
          })}
        </Label>
      </Row>
      <Row style={{ alignItems: 'stretch', alignSelf: 'stretch', gap: 8 }}>
        {MACROS.map((macro) => (
          <MacroTile key={macro} macro={macro} grams={nutrients?.[macro] ?? null} />
        ))}
      </Row>
      <Facts food={food} portion={portion} />
      <AboutAllergens food={food} />
    </View>
  );
}

function MacroTile({ macro, grams }: { readonly macro: Macro; readonly grams: number | null }) {
  // In large mode the gloss may wrap over several lines; otherwise it is held to one line and its
  // font shrinks to fit.
  const { largeMode, locale, name, text } = useDisplay();
  const { surface } = useTheme();
  const gloss = MACRO_GLOSS[macro];
  // The test is for null and not for a falsy value, because 0 g of fat is a fact worth showing.
  const amount = grams === null ? '—' : `${number(grams, locale, 1)} ${text('جم', 'g')}`;
  return (
    <View
      accessible
      style={{
        flex: 1,
        alignItems: 'center',
        gap: 1,
        paddingHorizontal: 4,
        paddingVertical: 10,
        borderRadius: 16,
        backgroundColor: surface,
      }}
    >
      <Row style={{ gap: 6 }}>
        <Dot color={MACRO_COLORS[macro]} />
        <Label bold size={16}>
          {amount}
        </Label>
      </Row>
      <Label center size={14} weight="semibold">
        {name(MACRO_NAMES[macro])}
      </Label>
      <Label subtle center adjustsFontSizeToFit size={11} numberOfLines={largeMode ? undefined : 1}>
        {name(gloss)}
      </Label>
    </View>
  );
}

/** What decides for some: an allergen, the price, whether it is plant food. */
function Facts({ food, portion: { cost, currency } }: SummaryProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // A food can carry both tags. Vegan is checked first and rules out the vegetarian pill below, so
  // at most one of the two appears.
  const isVegan = food.dietaryTags.includes('vegan');
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 6 }}>
      <AllergenWarning foods={[food]} />
      <QualityBadge compact quality={foodProteinQuality(food)} />
      {cost !== null && (
        <QuietPill
          icon="pricetag-outline"
          title={filled('حوالي {price}', 'about {price}', { price: roughMoney(cost, currency, locale) })}
        />
      )}
      {isVegan && <QuietPill tone="success" icon="leaf" title={text('نباتي بالكامل', 'Vegan')} />}
      {!isVegan && food.dietaryTags.includes('vegetarian') && (
        <QuietPill tone="success" icon="leaf-outline" title={text('نباتي', 'Vegetarian')} />
      )}
    </Row>
  );
}

/** What is behind the warning, or that nobody knows: it is said in passing. */
function AboutAllergens({ food }: Pick<SummaryProps, 'food'>) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const eater = useAppState(({ allergies, nutritionPrefs }) => ({ allergies, nutritionPrefs }));
  // The three lists mean different things: the food may hold the allergen, it sets off the same
  // allergy, or nothing is known. An allergen that is surely in the food needs no explanation
  // here, as the pill has said it.
  const { mayContain, alike, unknown } = allergensIn([food], allergiesOf(eater));
  // Several unknown allergens share one sentence: milk and tree nuts become "milk or tree nuts".
  const named = unknown.map((allergen) => name(allergen).toLowerCase()).join(text(' أو ', ' or '));
  // Each case adds one line however many allergens fall under it, and more than one case can hold
  // at once. A case that doesn't hold leaves false in its place.
  const lines = [
    mayContain.length > 0 &&
      text(
        'ده بيختلف من مكان لمكان. اقرا المكونات أو اسأل اللي عمله.',
        'That depends on who made it. Read the ingredients, or ask.',
      ),
    alike.length > 0 &&
      text('الترمس بيتعب كتير من اللي عندهم حساسية فول سوداني.', 'Lupin sets off many peanut allergies.'),
    unknown.length > 0 &&
      filled(
        'مش عارفين الأكلة فيها {allergen} ولا لأ. راجع المكونات.',
        "We don't know whether it has {allergen}. Check the ingredients.",
        { allergen: named },
      ),
  ];
  // React renders nothing for the false entries. The sentence itself can serve as the key, since
  // the three texts differ.
  return lines.map(
    (line) =>
      line && (
        <Label key={line} subtle center size={13}>
          {line}
        </Label>
      ),
  );
}
