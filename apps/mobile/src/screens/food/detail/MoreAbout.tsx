import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { complementHint, type FoodRecord, foodProteinQuality, mainIngredients } from '@velmo/nutrition';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Fold } from '../../../ui/choices/Fold';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { KEY_NUTRIENTS } from '../../../ui/food/nutrients';
import { QualityBadge } from '../../../ui/food/QualityBadge';
import { useNamedFoods } from '../../../ui/food/use-named-foods';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { NutrientList, nutrientIn } from './NutrientList';
import { PriceField, usePriceState } from './PriceField';
import type { Portion } from './use-portion';

type FoldProps = { readonly food: FoodRecord; readonly portion: Portion };

/** What few look up: each opens at its line. */
export function MoreAbout({ food, portion }: FoldProps) {
  const hasQuality = foodProteinQuality(food) !== undefined;
  return (
    <Section style={{ gap: 0, paddingVertical: 8 }}>
      <Divided>
        <Vitamins food={food} portion={portion} />
        {hasQuality && <ProteinQuality food={food} portion={portion} />}
        {(food.meta?.ingredients?.length ?? 0) > 0 && <Ingredients food={food} />}
        <Price food={food} portion={portion} />
      </Divided>
    </Section>
  );
}

const Divided = ({ children }: { readonly children: ReactNode }) =>
  Children.toArray(children).flatMap((child, place) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the lines keep their places
    place === 0 ? [child] : [<Divider key={`line ${place}`} />, child],
  );

function Vitamins({ food, portion }: FoldProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const known = KEY_NUTRIENTS.filter((key) => nutrientIn(food, portion, key) !== undefined).length;
  return (
    <Fold
      leading={<Glyph name="nutrition-outline" />}
      title={text('الفيتامينات والمعادن', 'Vitamins & minerals')}
      value={
        known > 0
          ? filled(
              'القيم المعروفة في الكمية دي: {known} من {all}',
              '{known} of {all} values known for this portion',
              {
                known,
                all: KEY_NUTRIENTS.length,
              },
            )
          : text('القيم الغذائية للأكلة دي مش معروفة', 'Values unknown for this food')
      }
      testID="food-detail.micros"
    >
      <NutrientList food={food} portion={portion} />
    </Fold>
  );
}

function ProteinQuality({ food, portion: { grams } }: FoldProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const quality = foodProteinQuality(food);
  if (!quality) return null;
  const isLow = quality.band === 'low';
  const hint = isLow && complementHint(quality.limiting);
  const leucine = Math.round((quality.leucineG * grams) / 10) / 10;
  return (
    <Fold
      leading={<Glyph name="barbell-outline" />}
      title={text('جودة البروتين', 'Protein quality')}
      value={
        isLow
          ? text('كُل معاها مصدر بروتين تاني', 'Pair it with another protein')
          : quality.band === 'good'
            ? text('بروتين جودته متوسطة (تقدير)', 'Medium-quality protein (estimate)')
            : text('بروتين كويس لبناء العضل', 'Good muscle-building protein')
      }
      testID="food-detail.protein"
    >
      <QualityBadge quality={quality} />
      {hint && <Complement hint={hint} />}
      <Label subtle size={13}>
        {filled(
          'جسمك يقدر يستفيد من حوالي {leucine} جم ليوسين في الكمية دي. الليوسين هو اللي بيبدأ بناء العضل، بس مش لازم يبقى كتير في كل وجبة. الرقم تقدير، مش قياس.',
          'This portion has about {leucine} g of leucine that your body can use. Leucine triggers muscle building, but not every meal needs a lot of it. This is an estimate.',
          { leucine },
        )}
      </Label>
    </Fold>
  );
}

function Complement({ hint }: { readonly hint: LocalizedText }) {
  const said = useNamedFoods(hint);
  return said ? <Label subtle>{said}</Label> : null;
}

function Ingredients({ food }: { readonly food: FoodRecord }) {
  const { locale, name, text } = useDisplay();
  const ingredients = food.meta?.ingredients ?? [];
  const main = mainIngredients(ingredients).map(({ names }) => name(names));
  return (
    <Fold
      leading={<Glyph name="list-outline" />}
      title={text('المكونات في الحصة الواحدة', "What's in a serving")}
      value={main.join(text('، ', ', '))}
      testID="food-detail.ingredients"
    >
      <View style={{ gap: 8 }}>
        {ingredients.map(({ names, g }) => {
          const amount = `${number(g, locale, g < 10 ? 1 : 0)} ${text('جم', 'g')}`;
          return (
            <Row key={names.en} style={{ justifyContent: 'space-between' }}>
              <Label size={15} style={{ flexShrink: 1 }}>
                {name(names)}
              </Label>
              <Label subtle size={15}>
                {amount}
              </Label>
            </Row>
          );
        })}
      </View>
      <Label subtle size={13}>
        {text(
          'وصفة تقديرية محسوبة من بيانات USDA. لو أكلك زيته أكتر، سجّل كمية أكبر شوية.',
          'Estimated from a typical recipe and USDA data. If yours is oilier, log a bit more.',
        )}
      </Label>
    </Fold>
  );
}

function Price({ food, portion: { currency } }: FoldProps) {
  const { text } = useDisplay();
  // What is typed stays while the line is closed.
  const price = usePriceState(food.id);
  return (
    <Fold
      leading={<Glyph name="pricetag-outline" />}
      title={text('سعرها عندك', 'Your local price')}
      value={
        price.isOwn
          ? text('الخطة بتحسب بالسعر اللي كتبته', 'Plans use your price')
          : text(
              'الخطة هتتحسب بالسعر اللي كتبته بدل التقدير',
              'Plans will use your price instead of the estimate',
            )
      }
      testID="food-detail.price"
    >
      <PriceField price={price} currency={currency} />
    </Fold>
  );
}

function Glyph({ name }: { readonly name: IconName }) {
  const { muted } = useTheme();
  return <Icon name={name} size={20} color={muted} />;
}
