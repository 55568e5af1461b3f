import { dayOrUtcDay } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { undoNutritionProposal } from '../../../domain/nutrition/reviews/trend-review';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { formatDayOnly } from '../../../ui/dates';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { ChangeAndTell } from './change-and-tell';

/** The change that was accepted last, which can be taken back. */
export function LastAdjustment({ change }: { readonly change: ChangeAndTell }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const last = useAppState(({ nutritionReview }) => nutritionReview?.adjustments.at(-1));
  if (!last) return null;
  const dayOf = (instant: string) => formatDayOnly(dayOrUtcDay(instant, timezone), locale);
  const undo = () =>
    change((state) => undoNutritionProposal(state, last.id, new Date().toISOString()), {
      failed: text(
        'غيّرت أهدافك بعد التعديل ده، فمش هينفع نتراجع عنه. غيّرها بنفسك من «أهدافي».',
        "You've changed your targets since then, so we can't undo this. Change them yourself in “My targets”.",
      ),
    });
  return (
    <Section>
      <Label weight="semibold">
        {filled('آخر تعديل • {day}', 'Last change · {day}', { day: dayOf(last.acceptedAtUtc) })}
      </Label>
      <Label bold size={18}>
        {filled('من {before} لـ{after} سعرة', '{before} → {after} kcal', {
          before: plainIn(locale, last.before.energyKcal),
          after: plainIn(locale, last.after.energyKcal),
        })}
      </Label>
      <Label subtle size={14}>
        {filled('ميعاد المراجعة: {day}', 'Next check: {day}', { day: dayOf(last.reviewAtUtc) })}
      </Label>
      {last.undoneAtUtc ? (
        <Label subtle size={14}>
          {text('تراجعنا عن التعديل.', 'Change undone.')}
        </Label>
      ) : (
        <Button
          secondary
          title={text('تراجع عن آخر تعديل', 'Undo last change')}
          testID="review.undo"
          onPress={undo}
        />
      )}
    </Section>
  );
}
