/*
 * Works out how much of each listed nutrient a portion holds and shows it beside the user's daily
 * need. The portion gives the grams and the scaled nutrients, while the need is derived from the
 * body and profile in the store. The list joins both by nutrient key and hands each row a plain
 * amount and need, so a row knows nothing of foods or people. An amount that isn't known stays
 * undefined down to the row, which then says so in words instead of showing 0.
 */
import { number } from '@velmo/localisation';
import { dietaryReferenceIntakes, type FoodRecord } from '@velmo/nutrition';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { ageFromBody } from '../../../domain/person/body/age';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import {
  amountPrecision,
  KEY_NUTRIENTS,
  NUTRIENT_INFO,
  type NutrientKey,
  unitLabel,
} from '../../../ui/food/nutrients';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Portion } from './use-portion';

const ALL_NUTRIENTS = Object.keys(NUTRIENT_INFO) as NutrientKey[];

/** How much of a nutrient the amount has; undefined where nobody knows. */
export function nutrientIn(
  { micros }: FoodRecord,
  { grams, nutrients }: Pick<Portion, 'grams' | 'nutrients'>,
  key: NutrientKey,
): number | undefined {
  // Sodium is read from the portion's nutrients, which are already scaled to its grams, so it must
  // not be multiplied again. A null there becomes undefined, the one sign for "not known" that
  // callers get.
  if (key === 'sodiumMg') return nutrients?.sodiumMg ?? undefined;
  const per100 = micros?.[key];
  // The other values are kept per 100 g: 40 per 100 g in a portion of 150 g gives 60.
  return per100 === undefined ? undefined : (per100 * grams) / 100;
}

/** The vitamins and minerals of the amount, against what the user needs a day. */
export function NutrientList({ food, portion }: { readonly food: FoodRecord; readonly portion: Portion }) {
  const { text } = useDisplay();
  const [showsAll, setShowsAll] = useState(false);
  const needs = useDailyNeeds();
  return (
    <View style={{ gap: 12 }}>
      {(showsAll ? ALL_NUTRIENTS : KEY_NUTRIENTS).map((key) => {
        // A recommended amount wins over an adequate intake, and the upper limit stands in when
        // neither exists. With none of them the need is 0, which the row takes as "no share to
        // work out".
        const { rda, ai, limit } = needs.get(key) ?? {};
        return (
          <NutrientRow
            key={key}
            nutrient={key}
            amount={nutrientIn(food, portion, key)}
            need={rda ?? ai ?? limit ?? 0}
          />
        );
      })}
      <Button
        compact
        variant="ghost"
        title={
          showsAll
            ? text('اعرض أقل', 'Show less')
            : text('كل الفيتامينات والمعادن', 'All vitamins & minerals')
        }
        onPress={() => setShowsAll(!showsAll)}
      />
      <Label subtle size={13}>
        {text(
          'النسب بتوريك الكمية دي بتغطي قد إيه من احتياجك اليومي، حسب سنك ونوعك.',
          'The percentages show how much of your daily need this covers, going by your age and sex.',
        )}
      </Label>
    </View>
  );
}

function useDailyNeeds() {
  const body = useAppState((state) => state.nutritionBody);
  const profile = useAppState((state) => state.profile);
  return useMemo(() => {
    // An age that can't be worked out counts as 30. The lookup gets at least 14, so a user of 12
    // is measured by the needs of a 14-year-old.
    const age = ageFromBody(body, { profile }, new Date().toISOString()) ?? 30;
    return dietaryReferenceIntakes({
      age: Math.max(14, age),
      sex: body?.sex ?? 'male',
      context: body?.context,
    });
  }, [body, profile]);
}

type NutrientRowProps = {
  readonly nutrient: NutrientKey;
  readonly amount: number | undefined;
  readonly need: number;
};

function NutrientRow({ nutrient, amount, need }: NutrientRowProps) {
  const { locale, name, text } = useDisplay();
  const { accent, success } = useTheme();
  const { unit } = NUTRIENT_INFO[nutrient];
  // The check on need keeps a division by 0 out of the bar and the text. 30 of a needed 120 gives
  // 0.25, shown as 25%; the share isn't capped here, so 150 of 100 reads 150%.
  const share = amount !== undefined && need > 0 ? amount / need : 0;
  const value =
    amount === undefined
      ? text('مش معروف', 'unknown')
      : `${number(amount, locale, amountPrecision(amount))} ${unitLabel(unit, locale)} · ${number(Math.round(share * 100), locale)}${text('٪', '%')}`;
  return (
    <View style={{ gap: 5 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={15} style={{ flexShrink: 1 }}>
          {name(NUTRIENT_INFO[nutrient])}
        </Label>
        <Label subtle size={14}>
          {value}
        </Label>
      </Row>
      <ProgressBar height={4} value={share} color={nutrient === 'sodiumMg' ? accent : success} />
    </View>
  );
}
