import { toLocaleDigits } from '@velmo/localisation';
import { nutrientsForGrams, parseMealTextLocal } from '@velmo/nutrition';
import { router } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import {
  componentOfDescribed,
  type DescribedFood,
  describedGrams,
  withDescribedMeal,
} from '../../../domain/nutrition/meals/described-meal';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { SlotPicker } from '../../../ui/choices/SlotPicker';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { GradeTip } from '../../../ui/food/GradeTip';
import { MacroLine } from '../../../ui/food/MacroLine';
import { USUAL_SLOTS } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { DockedPage } from '../../../ui/page/DockedPage';
import { Field } from '../../../ui/page/Field';
import { NavTitle } from '../../../ui/page/NavTitle';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useTextParam } from '../../../ui/use-text-param';
import { type LogTarget, useLogTarget } from '../use-log-target';
import { DescribedItem, type ReviewedFood } from './DescribedItem';
import { Unmatched } from './Unmatched';
import { useFoodApart } from './use-food-apart';

type Reading = {
  readonly items: readonly ReviewedFood[];
  readonly unmatched: readonly string[];
  /** What was looked up and logged by itself. */
  readonly loggedApart?: string;
};

/** Turns what somebody says they ate into a meal, on the phone alone. */
export function QuickLog() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const given = useTextParam('text');
  const target = useLogTarget();
  const [description, setDescription] = useState(given);
  /** Absent until the user asks for the foods of this very description. */
  const [reading, setReading] = useState<Reading>();
  const read = useReader();
  const log = useLog(target);
  const items = reading?.items ?? [];
  const edit = (changed: readonly ReviewedFood[]) => {
    const isOver = changed.length === 0 && reading?.unmatched.length === 0;
    setReading(reading && !isOver ? { ...reading, items: changed } : undefined);
  };
  const unmatched = reading?.unmatched ?? [];
  const search = useFoodApart(target, items.length + unmatched.length - 1, ({ id, phrase }) =>
    setReading({
      items: items.filter(({ key }) => key !== id),
      unmatched: unmatched.filter((other) => other !== id),
      loggedApart: phrase,
    }),
  );
  const grams = items.map(({ gramsText }) => describedGrams(gramsText));
  const canLog = !grams.includes(null) && grams.some((each) => each !== 0);
  return (
    <DockedPage
      gap={16}
      edges={['left', 'right', 'bottom']}
      dock={
        items.length > 0 ? (
          <Button
            icon="add"
            testID="quick-log.log"
            title={filled('سجّل الوجبة في {slot}', 'Log as {slot}', {
              slot: slots.inSentence(target.slot),
            })}
            disabled={!canLog}
            onPress={() => canLog && log(items)}
          />
        ) : (
          <Button
            icon="list"
            testID="quick-log.find"
            title={text('اعرض الأكلات', 'Find the foods')}
            disabled={description.trim() === ''}
            onPress={() => {
              Keyboard.dismiss();
              setReading(read(description));
            }}
          />
        )
      }
    >
      <NavTitle
        title={text('اوصف أكلك', 'Describe your food')}
        sub={slots.withDay(target.slot, target.dayText)}
      />
      <Label subtle>
        {text(
          'ببلاش ومن غير نت • اكتب أو دوس مايك الكيبورد',
          'Free, works offline · type it or use the keyboard mic',
        )}
      </Label>
      <Field
        autoFocus
        multiline
        aria-label={text('اوصف أكلك', 'Describe your food')}
        placeholder={text(
          'مثلاً: بيضتين وعيش بلدي وحتة جبنة بيضا',
          'e.g. 2 eggs, 2 slices of toast and some cheese',
        )}
        value={description}
        onChangeText={(next) => {
          setDescription(next);
          setReading(undefined);
        }}
        style={{ minHeight: 96, textAlignVertical: 'top' }}
      />
      {!reading && <Hint />}
      {reading?.loggedApart !== undefined && (
        <Notice
          tone="success"
          text={filled('اتسجّل: {food}', 'Logged: {food}', {
            food: toLocaleDigits(reading.loggedApart, locale),
          })}
        />
      )}
      {items.length > 0 && <Totals items={items} />}
      {reading && reading.unmatched.length > 0 && (
        <Unmatched
          phrases={reading.unmatched}
          description={description}
          target={target}
          onSearch={(phrase) => search({ id: phrase, phrase })}
        />
      )}
      {items.length > 0 && <GradeTip />}
      {items.map((item) => (
        <DescribedItem
          key={item.key}
          item={item}
          onSearch={() => search({ id: item.key, phrase: item.phrase })}
          onGrams={(gramsText) =>
            edit(items.map((each) => (each === item ? { ...item, gramsText, isAmountSet: true } : each)))
          }
          onRemove={() => edit(items.filter((each) => each !== item))}
        />
      ))}
      {items.length > 0 && (
        <SlotPicker
          label={text('في:', 'Meal:')}
          value={target.slot}
          slots={slots.choices(USUAL_SLOTS)}
          onChange={target.setSlot}
        />
      )}
      {reading && items.length === 0 && reading.unmatched.length === 0 && (
        <Label>
          {text('ما عرفناش الأكلات دي. جرّب اسم أوضح.', "We don't know these foods. Try clearer names.")}
        </Label>
      )}
    </DockedPage>
  );
}

function Hint() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <Row style={{ alignItems: 'flex-start', gap: 8 }}>
      <Icon name="mic-outline" size={18} color={muted} />
      <Label subtle size={13} style={{ flex: 1 }}>
        {text(
          'افصل بين الأكلات بفاصلة أو «و». تقدر تكتب الكمية: ٢٠٠ جم رز، نص بيتزا، ٣ طعمية.',
          'Put commas or “and” between foods. You can add amounts too: 200 g rice, half a pizza, 3 falafel.',
        )}
      </Label>
    </Row>
  );
}

function Totals({ items }: { readonly items: readonly DescribedFood[] }) {
  const { locale, text } = useDisplay();
  const eaten = items.map(({ food, gramsText }) => nutrientsForGrams(food, describedGrams(gramsText) ?? 0));
  const sum = (key: 'energyKcal' | 'proteinG' | 'carbG' | 'fatG') =>
    eaten.reduce((total, { [key]: value }) => total + (value ?? 0), 0);
  return (
    <Section style={{ gap: 6, padding: 14 }}>
      <MacroLine
        kcal={sum('energyKcal')}
        p={sum('proteinG')}
        c={sum('carbG')}
        f={sum('fatG')}
        locale={locale}
      />
      <Label subtle size={13}>
        {text(
          'راجع الجرامات قبل ما تسجّل؛ الكميات اللي ما كتبتش وزنها تقديرية.',
          'Check the grams before logging; amounts without a weight are estimates.',
        )}
      </Label>
    </Section>
  );
}

function useReader(): (description: string) => Reading {
  const { locale } = useDisplay();
  const { current } = useAppActions();
  return (description) => {
    const state = current();
    const { country } = nutritionPrefs(state, new Date().toISOString());
    const { items, unmatched } = parseMealTextLocal(description, appFoods(state), { country });
    track('food_search', {
      results: items.length,
      length_bucket: lengthOf(description),
      source: 'quick_log',
    });
    const shown = (phrase: string) => toLocaleDigits(phrase, locale);
    return {
      items: items.map((item) => ({
        ...item,
        key: uuid(),
        phrase: shown(item.phrase),
        gramsText: String(item.grams),
      })),
      unmatched: unmatched.map(shown),
    };
  };
}

function lengthOf({ length }: string): string {
  if (length < 30) return 'short';
  return length < 80 ? 'medium' : 'long';
}

function useLog({ slot, day }: LogTarget) {
  const { update } = useAppActions();
  return async (items: readonly DescribedFood[]) => {
    const components = items.flatMap((item) => componentOfDescribed(item) ?? []);
    if (components.length === 0) return;
    const moment = { now: new Date().toISOString(), newId: uuid };
    const change = update((state) => withDescribedMeal(state, components, { slot, day }, moment));
    if (!(await isSaved(change))) return;
    track('food_logged', { kind: 'meal', source: 'quick_log', slot });
    router.dismissTo('/food');
  };
}
