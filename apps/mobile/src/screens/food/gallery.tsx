/*
 * Shows the food pages and their building blocks with sample data, for looking at rather than for
 * use. Each whole page sits in a phone frame inside its own sample store, the first of them filled
 * with a plan for today. The separate parts get fixed values, apart from the portion picker, whose
 * amount is kept in local state so that it can be tried out.
 */
import { localDay } from '@velmo/contracts';
import {
  databaseFood,
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionPlanMeal,
  resolveNutritionFormula,
} from '@velmo/nutrition';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { Collapsible } from '../../ui/food/Collapsible';
import { MacroLine } from '../../ui/food/MacroLine';
import { NutrientBar } from '../../ui/food/NutrientBar';
import { PortionPicker } from '../../ui/food/PortionPicker';
import { foodQuality, QualityBadge } from '../../ui/food/QualityBadge';
import { PhoneFrame } from '../../ui/gallery/PhoneFrame';
import { Specimens } from '../../ui/gallery/Specimens';
import { SampleStore } from '../developer/SampleStore';
import { withSampleFood } from '../developer/sample-food';
import { FoodDay } from './FoodDay';
import { NutritionOff } from './NutritionOff';

/** The Food tab as a whole page, and the parts that other food screens are made of. */
export function FoodGallery() {
  // The function is passed, not called, so the state is built once, when the gallery mounts.
  // Building it on each render would hand the store a new plan and a new time every time.
  const [planned] = useState(withPlan);
  return (
    <>
      <Specimens name="A day with a meal plan">
        <SampleStore changes={planned}>
          <PhoneFrame height={2600}>
            <FoodDay />
          </PhoneFrame>
        </SampleStore>
      </Specimens>
      <Specimens name="Nutrition switched off">
        <SampleStore>
          <PhoneFrame height={760}>
            <NutritionOff />
          </PhoneFrame>
        </SampleStore>
      </Specimens>
      <Parts />
    </>
  );
}

/**
 * The amount is kept as text, the way the picker passes it back. Both hooks run before the early
 * return, because React needs the same hooks in the same order on each render. If the sample food
 * is missing, this whole group is left out.
 */
function Parts() {
  const { locale, text } = useDisplay();
  const [grams, setGrams] = useState('200');
  const ful = databaseFood('eg-ful-hot-oil');
  if (!ful) return null;
  return (
    <Specimens name="Amounts">
      <MacroLine kcal={560} p={31} c={72} f={17} locale={locale} />
      <PortionPicker food={ful} grams={grams} onChange={setGrams} sex="male" />
      <View style={{ gap: 8 }}>
        <QualityBadge quality={foodQuality(ful)} />
        <QualityBadge compact quality={{ band: 'good' }} />
        <QualityBadge quality={{ band: 'low' }} />
      </View>
      <Collapsible
        initiallyOpen
        icon="nutrition"
        title={text('فيتامينات ومعادن', 'Vitamins & minerals')}
        sub={text('شوف التفاصيل', 'See details')}
      >
        <NutrientBar label={text('حديد', 'Iron')} value={0.456} target={8} unit="mg" tone="accent" />
        <NutrientBar
          label={text('فيتامين سي', 'Vitamin C')}
          value={123.45}
          target={90}
          unit="mg"
          tone="success"
        />
      </Collapsible>
    </Specimens>
  );
}

/** Somebody whose day is planned. */
function withPlan(): AppState {
  // The day of the plan is worked out in the eater's own time zone. Taken from the UTC string, it
  // could be a day off near midnight, and the plan would then miss the day on show. The eater's
  // targets serve as the totals too, with fibre added.
  const eater = withSampleFood(initialState());
  const { targets, timezone } = eater;
  const now = new Date().toISOString();
  const day: NutritionPlanDay = {
    day: localDay(now, timezone),
    dayType: 'rest',
    targets,
    meals: PLANNED,
    totals: { ...targets, fiberG: 30 },
    cost: 170,
    qualityProteinShare: null,
  };
  const nutritionPlan: NutritionPlan = {
    id: 'sample',
    version: 1,
    createdAtUtc: now,
    engineVersion: 'sample',
    country: 'EG',
    currency: 'EGP',
    preferencesFingerprint: '',
    formula: resolveNutritionFormula(undefined, 'maintain'),
    days: [day],
    weekCost: null,
    gaps: [],
    notes: [],
  };
  return { ...eater, nutritionPlan };
}

/**
 * Three meals of the same three foods. The slot is part of each item's id, as in "lunch
 * eg-white-rice", because the food alone would repeat across meals. withPlan stands above this
 * constant but runs at render, when it is already set.
 */
const PLANNED = (['breakfast', 'lunch', 'dinner'] as const).map((slot): NutritionPlanMeal => {
  const amounts = { kcal: 690, proteinG: 52, carbG: 70, fatG: 18, cost: 85 };
  const items = ['eg-chicken-grilled', 'eg-white-rice', 'eg-salad-baladi'].map((foodId) => ({
    ...amounts,
    id: `${slot} ${foodId}`,
    foodId,
    grams: 150,
    portion: { value: 150, unit: 'g' as const },
  }));
  return { ...amounts, id: slot, slot, items };
});
