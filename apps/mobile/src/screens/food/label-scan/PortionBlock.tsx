/*
 * Asks for the weight that was eaten and offers two ways to keep the product: save(true) logs the
 * portion as well, save(false) doesn't. The portion is text in the shared scan state, written by
 * both the chips and the field, so typing a chip's weight also selects that chip. Both buttons
 * wait for the review tick.
 */
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { LabelScanState } from './use-label-scan';

/** How much was eaten, and the buttons that keep the product. */
export function PortionBlock({ scan }: { readonly scan: LabelScanState }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { extras, portion, setPortion, grams, kcal, isReviewed, saved, busy, save } = scan;
  // The product's portions come first and the 100 g chip closes the list, so there is something to
  // pick even when extras has no portions.
  const portions = [
    ...(extras.portions ?? []).map((each) => ({
      id: each.id,
      title: foodName(each, locale),
      grams: each.grams,
    })),
    { id: '100', title: text('١٠٠ جم', '100 g'), grams: 100 },
  ];
  // Once saved is set, both buttons stay off, which keeps a second press from storing the same
  // thing again. An edit of the draft clears the saved state and the tick together, so the new
  // values have to be checked before the next save.
  const canSave = isReviewed && !saved;
  return (
    <Section>
      <Label bold>{text('أكلت قد إيه؟', 'How much did you have?')}</Label>
      <Row wrap>
        {portions.map(({ id, title, grams: each }) => {
          // The same rounded text is both written and compared, otherwise a chip with a fraction
          // would never look selected: 257.5 g writes 258 and matches 258.
          const whole = String(Math.round(each));
          return (
            <Chip key={id} title={title} selected={portion === whole} onPress={() => setPortion(whole)} />
          );
        })}
      </Row>
      <Field
        inColumn
        label={text('وزن الحصة اللي أكلتها (جم)', 'Weight of what you ate (g)')}
        keyboardType="decimal-pad"
        value={portion}
        onChangeText={setPortion}
      />
      <Button
        icon="add"
        testID="label-scan.log"
        title={
          kcal === undefined || grams === null
            ? text('احفظ المنتج وسجّل الحصة', 'Save product & log portion')
            : filled('سجّل {grams} جم • {kcal} سعرة', 'Log {grams} g · {kcal} kcal', { grams, kcal })
        }
        disabled={!canSave}
        busy={busy}
        onPress={() => save(true)}
      />
      {/* Who has just pressed the button looks here, not at the top of the page. */}
      {scan.isOfSave && <Notice tone={saved ? 'success' : 'error'} text={scan.message} />}
      {!isReviewed && !saved && (
        <Label subtle center size={13}>
          {text('علّم على «راجعت الأرقام» الأول.', 'Tick “I checked the numbers” first.')}
        </Label>
      )}
      <Button
        compact
        variant="ghost"
        title={text('احفظ المنتج من غير ما تسجّله', 'Save the product only, without logging')}
        disabled={!canSave || busy}
        onPress={() => save(false)}
      />
    </Section>
  );
}
