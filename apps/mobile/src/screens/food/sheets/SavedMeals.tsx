/*
 * Builds the saved view of the log sheet: a slot picker, a link back to all methods, the saved
 * meals, and on today the meals eaten often. The slot comes in from the open sheet and is passed
 * down to the rows, so changing it in LogSlots changes where the add buttons log. Saved meals go
 * through logSavedMeal by id, while frequent meals are logged entries and go through repeat. Both
 * kinds of row share About for the badge and the name.
 */
import type { MealSlot } from '@velmo/contracts';
import { countMessage, number, spokenLabel } from '@velmo/localisation';
import {
  type FrequentMeal,
  frequentShortcuts,
  mealKcal,
  type SavedMeal,
  savedMealKcal,
  sortSavedMeals,
} from '@velmo/nutrition';
import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { foodName, mealName } from '../../../ui/food/food-name';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { MealBadge, type MealBadgeProps } from '../day/MealRow';
import { useFoodActions } from '../food-actions';
import { useShownDay } from '../shown-day';
import { AddButton } from './AddButton';
import { LogSlots } from './LogSlots';

/**
 * Caps the list after frequentShortcuts has put it in order: of seven shortcuts, the first four
 * are shown.
 */
const MAX_SHORTCUTS = 4;

/** The meals that log in one tap: those the user has saved, and on today what they eat most. */
export function SavedMeals({ slot }: { readonly slot: MealSlot }) {
  // Only the icon depends on rtl: "back" points right in a right-to-left layout.
  const { rtl, text } = useDisplay();
  const { isToday } = useShownDay();
  const { open } = useFoodActions();
  const savedMeals = useAppState((state) => state.savedMeals);
  // Sorted again only when the stored list changes, not when another slot is picked.
  const saved = useMemo(() => sortSavedMeals(savedMeals), [savedMeals]);
  // The frequent meals are left out on other days. They are logged with repeat, which is given no
  // day, and MealSheet labels that same action "Repeat meal today".
  return (
    <View testID="food.log-sheet" style={{ gap: 10 }}>
      <LogSlots slot={slot} view="saved" />
      <TextLink
        atStart
        role="button"
        icon={rtl ? 'chevron-forward' : 'chevron-back'}
        title={text('كل طرق التسجيل', 'All ways to log food')}
        onPress={() => open({ kind: 'log', slot, view: 'methods' })}
      />
      {saved.map((meal) => (
        <Saved key={meal.id} meal={meal} slot={slot} />
      ))}
      {saved.length === 0 && (
        <Label subtle>
          {text(
            'لسه ما حفظتش وجبات. افتح أي وجبة متسجّلة ← «انسخها ليوم تاني أو احفظها».',
            'No saved meals yet. Open any logged meal and tap “Copy to another day or save”.',
          )}
        </Label>
      )}
      {isToday && <Again slot={slot} />}
    </View>
  );
}

/**
 * One saved meal with two separate targets: the text opens its own sheet, where another slot can
 * be picked or the meal deleted, and the add button logs it at once under the current slot.
 */
function Saved({ meal, slot }: { readonly meal: SavedMeal; readonly slot: MealSlot }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { open, logSavedMeal } = useFoodActions();
  const name = foodName(meal, locale);
  const kcal = savedMealKcal(meal);
  // The slot here is the one saved with the meal, not the one being logged to. A meal without a
  // slot gets two parts, calories and item count, rather than an empty part between separators.
  const details = [
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) }),
    ...(meal.slot ? [slots.name(meal.slot)] : []),
    countMessage('items', meal.components.length, locale),
  ];
  // The spoken label ends in "options" to tell this target from the add button beside it, whose
  // label names the slot that the meal will go to.
  return (
    <Row>
      <Pressable
        role="button"
        aria-label={spokenLabel(
          filled('{name}، {kcal} سعرة، اختيارات', '{name}, {kcal} kcal, options', {
            name,
            kcal: number(kcal, locale),
          }),
        )}
        onPress={() => open({ kind: 'savedMeal', id: meal.id })}
        style={({ pressed }) => ({ flex: 1, opacity: pressed ? 0.7 : 1 })}
      >
        <About meal={meal} name={name} lines={1}>
          <Label subtle size={13}>
            {details.join(' · ')}
          </Label>
        </About>
      </Pressable>
      <AddButton
        label={filled('سجّل {name} في {slot}', 'Log {name} as {slot}', {
          name,
          slot: slots.inSentence(slot),
        })}
        onPress={() => logSavedMeal(meal.id, slot)}
      />
    </Row>
  );
}

/**
 * The heading is part of this component, so with no shortcuts the whole section disappears.
 */
function Again({ slot }: { readonly slot: MealSlot }) {
  const { text } = useDisplay();
  const { meals, id } = useAppState((state) => ({ meals: state.meals, id: state.id }));
  // The hooks stand above the early return because React needs them to run in the same order on
  // each render.
  const shortcuts = useMemo(() => frequentShortcuts(meals, id).slice(0, MAX_SHORTCUTS), [meals, id]);
  if (shortcuts.length === 0) return null;
  return (
    <>
      <SectionTitle size={19} title={text('أكلات بتسجّلها كتير', 'Foods you often log')} />
      {shortcuts.map((shortcut) => (
        <Eaten key={shortcut.meal.id} {...shortcut} slot={slot} />
      ))}
    </>
  );
}

/**
 * Unlike a saved meal, the text can't be pressed: a frequent meal has just the add button, which
 * repeats it under the chosen slot and not the slot it was first logged in.
 */
function Eaten({ meal, count, slot }: FrequentMeal & { readonly slot: MealSlot }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { repeat } = useFoodActions();
  const name = mealName(meal, locale);
  // English shows the bare form, so a count of 3 reads "3×"; other locales use a counted phrase.
  // The pill is left out for a count of 1, which would say nothing useful.
  const times = locale === 'en' ? `${count}×` : countMessage('times', count, locale);
  return (
    <Row>
      <About meal={meal} name={name} lines={2}>
        <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 4 }}>
          <Label subtle size={13}>
            {filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(mealKcal(meal), locale) })}
          </Label>
          {count > 1 && <QuietPill small title={times} />}
        </Row>
      </About>
      <AddButton
        label={filled('سجّل {name} في {slot}', 'Log {name} as {slot}', {
          name,
          slot: slots.inSentence(slot),
        })}
        onPress={() => repeat(meal, slot)}
      />
    </Row>
  );
}

/**
 * Extends the badge's props, so whatever meal MealBadge accepts can be shown, be it saved or
 * logged.
 */
type AboutProps = MealBadgeProps & {
  readonly name: string;
  readonly lines: number;
  readonly children: ReactNode;
};

/**
 * The shared left part of both rows. It grows to fill the row, which keeps the add button at the
 * end.
 */
function About({ meal, name, lines, children }: AboutProps) {
  // Large mode lifts the limit on lines, so a long name wraps in full instead of being cut after
  // one line (saved) or two (frequent).
  const { largeMode } = useDisplay();
  return (
    <Row style={{ flex: 1, minHeight: 52 }}>
      <MealBadge meal={meal} />
      <View style={{ flex: 1, gap: 2 }}>
        <Label size={15} weight="medium" numberOfLines={largeMode ? undefined : lines}>
          {name}
        </Label>
        {children}
      </View>
    </Row>
  );
}
