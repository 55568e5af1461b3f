/*
 * Offers two things to do with the same set of meals: copy them to another day, or save them under
 * a name. The total at the top covers all the meals in the source. Each half keeps its own choices
 * in local state and hands them to the food actions when its button is pressed, so nothing is
 * stored before that.
 */
import { cutText, type MealSlot, shiftDate } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { mealsKcal } from '@velmo/nutrition';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Divider } from '../../../ui/controls/Divider';
import { mealName } from '../../../ui/food/food-name';
import { slotsWith } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useFoodActions } from '../food-actions';
import type { CopySource } from '../open-sheet';
import { useShownDay } from '../shown-day';

type CopySheetProps = { readonly source: CopySource };

/** Puts meals on another day, or keeps them to be logged in one tap. */
export function CopySheet({ source }: CopySheetProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { meals } = source;
  const kcal = mealsKcal(meals);
  // Counts foods and not meals: two meals with three and two components give 5 items.
  const items = meals.reduce((sum, { components }) => sum + components.length, 0);
  return (
    <View style={{ gap: 14 }}>
      <Label subtle center size={15}>
        {[
          filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) }),
          countMessage('items', items, locale),
        ].join(' · ')}
      </Label>
      <CopyTo source={source} />
      <Divider />
      <SaveAs source={source} />
    </View>
  );
}

/** Tomorrow, today and the six days before. */
const OFFSETS = [1, 0, -1, -2, -3, -4, -5, -6];

function CopyTo({ source }: CopySheetProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { today, nameOf } = useShownDay();
  const { copy } = useFoodActions();
  const { meals, day, slot } = source;
  // Begins on a day other than the source: tomorrow when copying from today, otherwise today. The
  // list below leaves out just the source day, so this first target has a chip to show as
  // selected.
  const [target, setTarget] = useState(day === today ? shiftDate(today, 1) : today);
  // Undefined means the slot wasn't changed, and tapping the source's own slot sets it back to
  // that. The copy then gets no slot to move to, while the details sent with it still name the
  // real one: the chosen slot, else the source's, else 'auto'.
  const [chosen, setChosen] = useState<MealSlot>();
  // A source day within the range leaves seven chips, and an older one leaves all eight.
  const days = OFFSETS.map((offset) => shiftDate(today, offset)).filter((each) => each !== day);
  // Counts as a whole day only with several meals and no slot. Several meals from one slot are
  // still a meal copy, and so is a single meal without a slot.
  const kind = meals.length > 1 && !slot ? 'copy_day' : 'copy_meal';
  return (
    <>
      <Label weight="medium">{text('انسخ ليوم:', 'Copy to:')}</Label>
      <Row wrap>
        {days.map((each) => (
          <Chip key={each} title={nameOf(each)} selected={each === target} onPress={() => setTarget(each)} />
        ))}
      </Row>
      {slot ? (
        <>
          <Label weight="medium">{text('في وجبة:', 'Meal:')}</Label>
          <Row wrap>
            {slots.choices(slotsWith(slot)).map(({ id, ...look }) => (
              <Chip
                key={id}
                {...look}
                selected={id === (chosen ?? slot)}
                onPress={() => setChosen(id === slot ? undefined : id)}
              />
            ))}
          </Row>
        </>
      ) : (
        <Label subtle size={14}>
          {text('الفطار بيتنسخ فطار، والغدا غدا.', 'Breakfast stays breakfast, lunch stays lunch.')}
        </Label>
      )}
      <Button
        icon="copy-outline"
        title={filled('انسخ ليوم {day}', 'Copy to {day}', { day: nameOf(target) })}
        onPress={() => copy(meals, target, slot && chosen, { source: kind, slot: chosen ?? slot ?? 'auto' })}
      />
    </>
  );
}

/**
 * Limits both the field and the name it starts with, so a long proposal is cut to fit before the
 * user types anything.
 */
const LONGEST_NAME = 80;

function SaveAs({ source: { meals, title, slot } }: CopySheetProps) {
  const { locale, text } = useDisplay();
  const { save } = useFoodActions();
  const [only, ...others] = meals;
  // A single meal proposes its own name. Several meals, or none, fall back on the source's title.
  const proposed = only && others.length === 0 ? mealName(only, locale) : title;
  // The proposal is read on the first render only, so later renders don't overwrite what the user
  // has typed.
  const [name, setName] = useState(() => cutText(proposed, LONGEST_NAME));
  return (
    <>
      <Label weight="medium">
        {text('أو احفظها وجبة جاهزة تسجّلها بدوسة:', 'Or save it as a meal you can log in one tap:')}
      </Label>
      <Field
        inColumn
        maxLength={LONGEST_NAME}
        value={name}
        onChangeText={setName}
        aria-label={text('اسم الوجبة', 'Meal name')}
        placeholder={text('اسم الوجبة، مثلاً: فطاري المعتاد', 'Meal name, e.g. My usual breakfast')}
      />
      <Button
        secondary
        icon="bookmark-outline"
        title={text('احفظ الوجبة', 'Save meal')}
        disabled={name.trim() === ''}
        onPress={() => save(meals, name, slot)}
      />
    </>
  );
}
