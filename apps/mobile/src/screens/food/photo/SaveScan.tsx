/*
 * Ends the scan: the user picks the meal slot and then logs the meal, or keeps it as a check that
 * doesn't count. Both go through the scan's save and differ only in the outcome they name. When
 * the scan has an outcome, Saved takes the place of all the buttons, so the same result can't be
 * saved again from here. The third button opens the correction and saves nothing.
 */
import { router } from 'expo-router';
import { useDisplay } from '../../../display/display-context';
import { SlotPicker } from '../../../ui/choices/SlotPicker';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { USUAL_SLOTS } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { ScanPartProps } from './ConsentCard';

export type SaveScanProps = ScanPartProps & { readonly onCorrect: () => void };

/** Logs the meal or keeps it as a check; then says which. */
export function SaveScan({ scan, target, onCorrect }: SaveScanProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const names = useSlotNames();
  // What is being corrected isn't logged as it was.
  const { items, outcome, busy, save } = scan;
  // The slot belongs to the target shared by the page, so a choice here also changes the page's
  // subtitle.
  const { slot, setSlot, day } = target;
  // Stands after the hooks, as they must run at every render. A missing day means today.
  if (outcome) return <Saved outcome={outcome} hasDay={day !== undefined} />;
  // Logging needs at least one item, while a check can be kept without any. Both wait while the
  // scan is busy.
  return (
    <>
      <SlotPicker
        label={text('في:', 'Meal:')}
        slots={names.choices(USUAL_SLOTS)}
        value={slot}
        onChange={setSlot}
      />
      <Button
        icon="add"
        testID="photo.log"
        title={filled('سجّلها في {slot}', 'Log it as {slot}', { slot: names.inSentence(slot) })}
        disabled={items.length === 0 || busy}
        onPress={() => save('logged', slot, day)}
      />
      <Button
        secondary
        icon="eye-outline"
        title={text('بشوف بس (مش هتتحسب)', "Just checking (won't count)")}
        disabled={busy}
        onPress={() => save('checked', slot, day)}
      />
      <Button
        compact
        variant="ghost"
        icon="construct-outline"
        title={text('حاجة مش مظبوطة؟ صحّحها بالكلام', 'Anything wrong? Tell us in your own words')}
        onPress={onCorrect}
      />
    </>
  );
}

type SavedProps = { readonly outcome: 'logged' | 'checked'; readonly hasDay: boolean };

function Saved({ outcome, hasDay }: SavedProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  // Matters only for a logged meal: with a day chosen the text speaks of that day, otherwise of
  // today.
  const logged = hasDay
    ? text('الوجبة اتسجّلت في أكل اليوم ده', "Added to that day's food")
    : text('الوجبة اتسجّلت في أكل النهارده', "Added to today's food");
  // Spoken as a status, because it replaces the button the user has just pressed. The way back
  // dismisses the screens down to the food page instead of opening a second one on top.
  return (
    <Section role="status" aria-live="polite">
      <Row>
        <Icon name="checkmark-circle" size={32} color={success} />
        <Label bold style={{ flex: 1 }}>
          {outcome === 'logged'
            ? logged
            : text(
                'الوجبة اتحفظت مع آخر تقديراتك، بس مش محسوبة في أكلك',
                'Saved with your recent estimates, but not counted in your food',
              )}
        </Label>
      </Row>
      <Row>
        <Button
          compact
          secondary
          title={text('رجوع للأكل', 'Back to food')}
          onPress={() => router.dismissTo('/food')}
        />
      </Row>
    </Section>
  );
}
