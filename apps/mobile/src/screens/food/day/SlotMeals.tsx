import type { AppLocale } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { type MealEntry, mealsKcal } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { IconButton } from '../../../ui/controls/IconButton';
import { IconCircle } from '../../../ui/food/IconCircle';
import type { SlotSection } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useFoodActions } from '../food-actions';
import { useShownDay } from '../shown-day';
import { featuredOf } from './LogArea';
import { MealRow, TEXT_INSET } from './MealRow';

export type SlotMealsProps = { readonly slot: SlotSection; readonly meals: readonly MealEntry[] };

/** One slot of the day. An empty one is like a line left free in a notebook. */
export function SlotMeals({ slot, meals }: SlotMealsProps) {
  return (
    <View style={{ gap: 12 }}>
      <Head slot={slot} meals={meals} />
      {meals.map((meal) => (
        <MealRow key={meal.id} meal={meal} />
      ))}
      {meals.length === 0 && <FreeLine slot={slot} />}
    </View>
  );
}

function Head({ slot, meals }: SlotMealsProps) {
  const { largeMode, locale, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { day, isFuture } = useShownDay();
  const { open } = useFoodActions();
  const title = text(slot.ar, slot.en);
  const english = englishOf(slot, locale);
  const kcal = mealsKcal(meals);
  return (
    <Row style={{ gap: 12 }}>
      <IconCircle icon={slot.icon} color={slot.color} size={42} />
      <View style={{ flex: 1 }}>
        <Label bold size={17} role="heading">
          {title}
        </Label>
        {meals.length > 0 && (
          <Label subtle size={13}>
            {filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) })}
          </Label>
        )}
      </View>
      {/* A long name in large text needs the space between the keys. */}
      <Row style={{ gap: largeMode ? 0 : 12 }}>
        {meals.length > 0 && (
          <IconButton
            name="copy-outline"
            color={muted}
            size={20}
            label={filled('انسخ {slot} أو احفظه', 'Copy or save {slot}', {
              slot: english ?? slots.inSentence(slot.id),
            })}
            onPress={() => open({ kind: 'copy', source: { meals, title, day, slot: slot.id } })}
          />
        )}
        {!isFuture && (
          <IconButton
            filled
            name="add"
            label={filled('ضيف على {slot}', 'Add to {slot}', { slot: english ?? slots.inSentence(slot.id) })}
            onPress={() => open({ kind: 'log', slot: slot.id, view: 'methods' })}
          />
        )}
      </Row>
    </Row>
  );
}

/** In English a section may have another name than one of its meals. */
const englishOf = ({ en }: SlotSection, locale: AppLocale) =>
  locale === 'en' ? en.toLowerCase() : undefined;

function FreeLine({ slot }: Pick<SlotMealsProps, 'slot'>) {
  const { id } = slot;
  const { locale } = useDisplay();
  const { line } = useTheme();
  const filled = useFilledText();
  const slots = useSlotNames();
  const shown = useShownDay();
  const { isToday, suggestions } = shown;
  const { logDayBefore } = useFoodActions();
  // One of them stands under the button to log already.
  const suggestion = suggestions.find((each) => each.slot === id && each !== featuredOf(shown));
  const name = { slot: englishOf(slot, locale) ?? slots.small(id) };
  return (
    <Row style={{ gap: 0 }}>
      <View style={{ width: TEXT_INSET }} />
      <View style={{ flex: 1, gap: 8, paddingTop: 8 }}>
        <View
          style={{
            position: 'absolute',
            top: 0,
            left: 0,
            right: 0,
            borderTopWidth: 1,
            borderStyle: 'dashed',
            borderColor: line,
          }}
        />
        <Label subtle size={14}>
          {isToday
            ? filled('ما سجّلتش {slot} لسه', 'No {slot} logged yet', name)
            : filled('مفيش {slot} متسجّل', 'No {slot} logged', name)}
        </Label>
        {suggestion && (
          <Row>
            <Chip
              icon="repeat"
              title={filled(
                isToday ? 'زي امبارح • {kcal} سعرة' : 'زي اليوم اللي قبله • {kcal} سعرة',
                isToday ? 'Same as yesterday · {kcal} kcal' : 'Same as the day before · {kcal} kcal',
                { kcal: plainIn(locale, suggestion.kcal) },
              )}
              onPress={() => logDayBefore(id)}
            />
          </Row>
        )}
      </View>
    </Row>
  );
}
