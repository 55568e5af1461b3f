/*
 * Lets the user replace the estimated price of a food with their own. The state hook holds the
 * typed text apart from the stored price, and the field edits that text without touching the store
 * until Save is pressed. The caller creates the state and passes it in, so the text belongs to the
 * caller and not to the field.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { isPriceTooHigh, MOST_PRICE, withFoodPrice } from '../../../domain/nutrition/foods/food-price';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { currencyName } from '../../../ui/food/money';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** The user's own price of a food, as it is typed and as it is stored. */
export function usePriceState(foodId: string) {
  const stored = useAppState(({ priceOverrides }) => priceOverrides?.[foodId]);
  const { update } = useAppActions();
  // The stored price seeds the text once, on the first render. A later change in the store doesn't
  // overwrite what is being typed.
  const [typed, setTyped] = useState(() => (stored === undefined ? '' : String(stored)));
  return {
    typed,
    setTyped,
    isOwn: stored !== undefined,
    // The store tells of a failure.
    save: () => isSaved(update((state) => withFoodPrice(state, foodId, typed))),
  };
}

export type PriceFieldProps = {
  readonly price: ReturnType<typeof usePriceState>;
  readonly currency: string;
};

export function PriceField({ price: { typed, setTyped, save }, currency }: PriceFieldProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // One check drives both the message and the disabled button, so a price over the limit can't be
  // sent from here. Empty text may be saved: it takes the user's price away.
  const isTooHigh = isPriceTooHigh(typed);
  const placeholder = filled('لكل ١٠٠ جم ({currency})', 'Per 100 g ({currency})', {
    currency: currencyName(currency, locale),
  });
  return (
    <>
      <Row style={{ alignItems: 'flex-start' }}>
        <Field
          aria-label={placeholder}
          placeholder={placeholder}
          keyboardType="decimal-pad"
          value={typed}
          error={
            isTooHigh
              ? filled('اكتب سعر ما يعدّيش {max}.', 'Enter a price up to {max}.', { max: MOST_PRICE })
              : undefined
          }
          onChangeText={setTyped}
        />
        <Button
          compact
          title={text('احفظ', 'Save')}
          secondary
          disabled={isTooHigh}
          onPress={save}
          style={{ marginTop: 5 }}
        />
      </Row>
      <Label subtle size={13}>
        {text(
          'الخطة هتتحسب بالسعر اللي كتبته بدل التقدير.',
          'Plans will use your price instead of the estimate.',
        )}
      </Label>
    </>
  );
}
