import { type MealEntry, mealSlot } from '@velmo/nutrition';
import { router } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  NOTHING_TYPED,
  readCalories,
  type TypedCalories,
  typedFrom,
  withTypedCalories,
} from '../../../domain/nutrition/meals/typed-calories';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { SlotPicker } from '../../../ui/choices/SlotPicker';
import { Button } from '../../../ui/controls/Button';
import { dayName } from '../../../ui/food/meal-dates';
import { slotsWith, USUAL_SLOTS } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { goBack } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { Field } from '../../../ui/page/Field';
import { NavTitle } from '../../../ui/page/NavTitle';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { useLogTarget } from '../use-log-target';
import { MacroFields } from './MacroFields';
import { MacroSum } from './MacroSum';

/** The fields of a quick add; without an entry, those of a new one. */
export function QuickAddForm({ edited }: { readonly edited: MealEntry | undefined }) {
  const { locale, text } = useDisplay();
  const { muted } = useTheme();
  const slots = useSlotNames();
  const target = useLogTarget();
  const today = useLocalDay();
  const [slot, setSlot] = useState(() => (edited ? mealSlot(edited) : target.slot));
  const [firstSlot] = useState(slot);
  const [typed, setTyped] = useState<TypedCalories>(() => (edited ? typedFrom(edited) : NOTHING_TYPED));
  const read = readCalories(typed);
  const { kcal, macros, isReady } = read;
  const change = (changed: Partial<TypedCalories>) => setTyped((held) => ({ ...held, ...changed }));
  const save = useSave(edited?.id);
  const dayText = edited ? dayName(edited.localDay, today, locale) : target.dayText;
  return (
    <DockedPage
      gap={18}
      edges={['left', 'right', 'bottom']}
      dock={
        <Button
          icon={edited ? 'checkmark' : 'add'}
          title={edited ? text('احفظ', 'Save') : text('سجّل', 'Log it')}
          disabled={!isReady}
          testID="quick-add.save"
          onPress={() => isReady && save({ kcal, macros, name: typed.name }, { slot, day: target.day })}
        />
      }
    >
      <NavTitle
        title={edited ? text('عدّل السعرات', 'Edit calories') : text('سعرات بس', 'Calories only')}
        sub={slots.withDay(slot, dayText)}
      />
      <Label subtle>
        {text(
          'لما تعرف السعرات بس (من الملصق أو المطعم).',
          'When you only know the calories (label or restaurant).',
        )}
      </Label>
      <Field
        inColumn
        autoFocus={!edited}
        keyboardType="decimal-pad"
        label={text('السعرات', 'Calories')}
        placeholder={text('مثلاً ٤٥٠', 'e.g. 450')}
        value={typed.kcal}
        error={
          typed.kcal.trim() !== '' && kcal === null
            ? text('اكتب السعرات من ١ لـ٢٠٬٠٠٠.', 'Enter calories from 1 to 20,000.')
            : undefined
        }
        onChangeText={(next) => change({ kcal: next })}
        style={LARGE_DIGITS}
      />
      <Field
        inColumn
        maxLength={80}
        label={text('اسم (اختياري)', 'Name (optional)')}
        placeholder={text('مثلاً: سندوتش من الكافيه', 'e.g. café sandwich')}
        value={typed.name}
        onChangeText={(name) => change({ name })}
      />
      <MacroFields typed={typed} hasError={read.hasMacroError} onChange={change} />
      <MacroSum read={read} onUse={(next) => change({ kcal: String(next) })} />
      <SlotPicker
        label={text('في:', 'Meal:')}
        value={slot}
        slots={slots.choices(USUAL_SLOTS.includes(firstSlot) ? USUAL_SLOTS : slotsWith(firstSlot))}
        onChange={setSlot}
      />
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="information-circle-outline" size={18} color={muted} />
        <Label subtle size={13} style={{ flex: 1 }}>
          {text(
            'السعرات لوحدها مش بتعرّفنا الفيتامينات ولا وزن الأكل، فهتلاقي مكانهم «مش معروف» في التقارير.',
            "From calories alone we can't tell what the food weighed or which vitamins it had, so your reports show those as “unknown”.",
          )}
        </Label>
      </Row>
    </DockedPage>
  );
}

const LARGE_DIGITS = { minHeight: 72, fontSize: 34, textAlign: 'center' } as const;

function useSave(id: string | undefined) {
  const { update } = useAppActions();
  return async (
    entry: Parameters<typeof withTypedCalories>[1],
    target: Omit<Parameters<typeof withTypedCalories>[2], 'id'>,
  ) => {
    const moment = { now: new Date().toISOString(), newId: uuid };
    const change = update((state) => withTypedCalories(state, entry, { ...target, id }, moment));
    if (!(await isSaved(change))) return;
    if (id !== undefined) return goBack('/food');
    track('food_logged', { kind: 'quick_add', source: 'quick_add', slot: target.slot });
    router.dismissTo('/food');
  };
}
