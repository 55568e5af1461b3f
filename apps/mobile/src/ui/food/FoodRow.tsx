import { CUISINE_NAMES, type FoodRecord, GROUP_NAMES } from '@velmo/nutrition';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { ListRow } from '../controls/ListRow';
import { type FilledText, useFilledText } from '../text/use-filled-text';
import { FoodBadge } from './FoodBadge';
import { foodName } from './food-name';
import { whyNotBetter } from './grade-letter';
import { useAllergenWarning } from './use-allergen-warning';

export type FoodRowProps = {
  readonly food: FoodRecord;
  /** A function that stays the same: else the row is drawn anew at each key press. */
  readonly onPick: (food: FoodRecord) => void;
};

/** A food to choose: what it is, or why its letter isn't better, and what one portion of it comes to. */
export const FoodRow = memo(function FoodRow({ food, onPick }: FoodRowProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const warning = useAllergenWarning([food]);
  const { cuisine, group = '' } = food.meta ?? {};
  const kind = (cuisine && CUISINE_NAMES[cuisine]) || GROUP_NAMES[group];
  const kindText = kind ? name(kind) : food.meta ? '' : text('ضفتها بنفسك', 'Added by you');
  const why = whyNotBetter(food);
  return (
    <ListRow
      leading={<FoodBadge food={food} showGrade />}
      title={foodName(food, locale)}
      subtitle={[warning, why ? name(why) : kindText, energyText(food, filled)].filter(Boolean).join(' · ')}
      chevron
      onPress={() => onPick(food)}
    />
  );
});

function energyText({ meta, nutrientsPer100g: { energyKcal } }: FoodRecord, filled: FilledText): string {
  const per100 = energyKcal ?? 0;
  if (!meta?.servingG)
    return filled('{kcal} سعرة في ١٠٠ جم', '{kcal} kcal/100 g', { kcal: Math.round(per100) });
  const kcal = Math.round((per100 * meta.servingG) / 100);
  return filled('{kcal} سعرة في الحصة', '{kcal} kcal / serving', { kcal });
}
