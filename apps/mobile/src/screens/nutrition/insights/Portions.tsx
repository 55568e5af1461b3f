/*
 * Shows the average logged energy with its probable range, then the portions behind the widest
 * uncertainty. Each portion is matched to its meal to find the day it was eaten, and has a button
 * that opens that meal for correction. An average of zero replaces the range with a note that too
 * little is logged.
 */
import type { DailyEnergyRange, MealEntry, WidePortion } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useWeekdayNames } from '../plan/use-weekday-names';
import { TitleWithTag } from './TitleWithTag';

/**
 * The meals serve here only to look up days. They should cover the same week as the range, since a
 * portion whose meal is not among them is shown without a weekday.
 */
type PortionsProps = {
  readonly range: DailyEnergyRange;
  readonly meals: readonly MealEntry[];
};

/** Between what the energy of a day lies, and which portions would tell it better. */
export function Portions({ range: { kcal, low, high, widest }, meals }: PortionsProps) {
  // The average and the explanation of the range both depend on kcal being above zero, but the
  // portions do not: whatever the range lists is rendered, in the order given.
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  return (
    <View style={{ gap: 12 }}>
      <TitleWithTag
        title={text('دقة الكميات', 'How exact the portions are')}
        tag={text('تقدير', 'Estimate')}
        tone="accent"
      />
      <Section style={{ gap: 10 }}>
        {kcal > 0 ? (
          <Label weight="medium">
            {filled(
              'متوسط اللي بتسجّله حوالي {kcal} سعرة في اليوم (غالباً {low}–{high})',
              'The food you log comes to about {kcal} kcal a day on average (probably {low}–{high})',
              { kcal: plainIn(locale, kcal), low: plainIn(locale, low), high: plainIn(locale, high) },
            )}
          </Label>
        ) : (
          <Label subtle>
            {text('لسه ما سجّلتش أكل كفاية نحسب منه.', "You haven't logged enough food for this number yet.")}
          </Label>
        )}
        {kcal > 0 && (
          <Label subtle size={14}>
            {text(
              'بنكتب رقمين عشان فيه كميات تقديرية. الأكل اللي ما سجّلتوش مش محسوب.',
              "You see a range because some portions are estimates. Food you didn't log isn't counted.",
            )}
          </Label>
        )}
        {widest.map((portion) => (
          <Portion
            key={`${portion.mealId} ${portion.index}`}
            portion={portion}
            day={meals.find(({ id }) => id === portion.mealId)?.localDay}
          />
        ))}
      </Section>
    </View>
  );
}

/**
 * One uncertain portion within a meal. A meal may contribute several, which is why the list key
 * joins the meal id with the portion's index.
 */
type PortionProps = {
  readonly portion: WidePortion;
  /** The same dish may come three times a week. */
  readonly day: string | undefined;
};

/**
 * The button passes on the meal's id alone, so the editor opens for the whole meal and not for
 * this one portion.
 */
function Portion({ portion: { mealId, names, kcal, halfWidth }, day }: PortionProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const weekday = useWeekdayNames();
  // In the Arabic text, invisible direction marks enclose the ± and its number. They keep the sign
  // in front of the number within a right-to-left line, so take care not to lose them when editing
  // the string.
  const amount = filled('{kcal} سعرة ⁦±{halfWidth}⁩', '{kcal} kcal ±{halfWidth}', {
    kcal: plainIn(locale, kcal),
    halfWidth: plainIn(locale, halfWidth),
  });
  // Each portion brings its own divider, the first included, which sets it off from the text above
  // the list.
  return (
    <>
      <Divider />
      <Row>
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="medium">{foodName(names, locale)}</Label>
          <Label subtle size={14}>
            {amount}
          </Label>
          {day && (
            <Label subtle size={14}>
              {weekday.full(day)}
            </Label>
          )}
        </View>
        <Button
          compact
          secondary
          icon="create-outline"
          title={text('صحّح الكمية', 'Correct the portion')}
          onPress={() => openPath('/meal-edit', { id: mealId })}
        />
      </Row>
    </>
  );
}
