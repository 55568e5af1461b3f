/*
 * Shows one recognised food with its amount, calories, protein and any allergen warning, and the
 * controls to change it. The row keeps no state: a tap builds a new item with withLess or withMore
 * and hands it to onEdit, and the row then shows whatever item comes back as a prop. Calling
 * onEdit with nothing removes the item. Changing the food is only asked for through onChange, as
 * the sheet for it belongs to the parent. Once the meal is saved, isOpen is false and every
 * control is gone, leaving a plain record.
 */
import { number } from '@velmo/localisation';
import { guessFoodIcon, nutrientsForGrams } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { itemFood, withLess, withMore } from '../../../domain/nutrition/meals/meal-scan';
import type { ScannedItem } from '../../../state/records/scan-history';
import { useAppState } from '../../../store/app-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

export type ItemRowProps = {
  readonly item: ScannedItem;
  /** It can still be changed. */
  readonly isOpen: boolean;
  /** Nothing takes the item away. */
  readonly onEdit: (item: ScannedItem | undefined) => void;
  /** The user looks for another food. */
  readonly onChange: () => void;
};

/** A food on the plate: what it was taken for, and how much of it there is. */
export function ItemRow({ item, isOpen, onEdit, onChange }: ItemRowProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const customFoods = useAppState((state) => state.customFoods);
  // One food record feeds the nutrients, the allergen warning and the name in the "Found" pill, so
  // these agree with each other. The user's own foods are passed in because an item may stand for
  // one of them.
  const food = itemFood({ customFoods }, item, '');
  // Worked out from the grams at each render, so a tap on plus or minus shows in the calories and
  // protein at once.
  const { energyKcal, proteinG } = nutrientsForGrams(food, item.grams);
  // The name on the row is the item's own, not that of the matched food. The two may differ, which
  // is why the pill below names the food that was found.
  const names = { ar: item.nameAr, en: item.nameEn };
  const grams = text('جم', 'g');
  // Rounds to a whole number in the user's digits: 12.6 becomes 13. A nutrient that is null, so
  // not known, is shown as 0.
  const whole = (value: number | null) => number(Math.round(value ?? 0), locale);
  const facts = `${filled('{kcal} سعرة', '{kcal} kcal', { kcal: whole(energyKcal) })} · ${whole(proteinG)} ${text('جم بروتين', 'g protein')}`;
  const amount = `${whole(item.grams)} ${grams}`;
  // Chooses the pill at the foot of the row: the AI's figures count either because the user asked
  // for them in the food sheet, or because no food is linked. Otherwise the pill names the food
  // found.
  const isEstimate = item.useEstimate === true || item.foodId === null;
  // The low and high grams under the amount show only until the item is confirmed; after that the
  // amount stands alone. The amount has a minimum width, so the minus and plus buttons stay put
  // under the finger when 95 g turns into 105 g.
  return (
    <Section style={{ gap: 8, paddingVertical: 14 }}>
      <Row>
        {item.useEstimate ? (
          <FoodBadge icon={guessFoodIcon(names)} size={42} />
        ) : (
          <FoodBadge food={food} size={42} />
        )}
        <View style={{ flex: 1 }}>
          <Label weight="semibold">{foodName(names, locale)}</Label>
          <Label subtle size={14}>
            {facts}
          </Label>
          <AllergenWarning foods={[food]} />
        </View>
        {isOpen && (
          <IconButton
            name="trash-outline"
            size={20}
            color={muted}
            label={text('شيل', 'Remove')}
            onPress={() => onEdit(undefined)}
          />
        )}
      </Row>
      <Row style={{ justifyContent: 'center' }}>
        {isOpen && (
          <IconButton
            everyTap
            filled
            name="remove"
            label={text('كمية أقل', 'A smaller amount')}
            onPress={() => onEdit(withLess(item))}
          />
        )}
        <View style={{ minWidth: 110 }}>
          <Label center bold>
            {amount}
          </Label>
          {!item.confirmed && (
            <Label center subtle size={13}>
              {filled('من {low} لـ{high}', '{low} to {high}', {
                low: Math.round(item.range[0]),
                high: Math.round(item.range[1]),
              })}
            </Label>
          )}
        </View>
        {isOpen && (
          <IconButton
            everyTap
            filled
            name="add"
            label={text('كمية أكبر', 'A larger amount')}
            onPress={() => onEdit(withMore(item))}
          />
        )}
      </Row>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        {/* A long name wraps inside the card. */}
        <View style={{ maxWidth: '100%' }}>
          {isEstimate ? (
            <QuietPill icon="sparkles" title={text('تقدير الـAI', 'AI estimate')} />
          ) : (
            <QuietPill
              icon="checkmark-circle"
              tone="success"
              title={filled('لقيناها عندنا: {food}', 'Found: {food}', {
                food: foodName(food, locale),
              })}
            />
          )}
        </View>
        {isOpen && <TextLink role="button" size={14} title={text('غيّر', 'Change')} onPress={onChange} />}
      </Row>
    </Section>
  );
}
