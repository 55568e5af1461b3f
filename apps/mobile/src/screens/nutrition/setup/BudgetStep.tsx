/*
 * Asks for the country, the spending level, an optional daily amount and where the user shops. The
 * country comes first because the currency and the prices on the level cards follow from it.
 * Levels, currency and shopping reach are saved through `onPrefs`, while the typed amount stays in
 * the form as text through `onChange`. Its reading comes back as `read.perDay`, which drives the
 * error under the field.
 */
import { countryName } from '@velmo/localisation';
import { countryInfo, preferencesIn } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { tierDescriptionFor } from '../../../domain/nutrition/planning/tier-description';
import { Button } from '../../../ui/controls/Button';
import { ChoiceCard } from '../../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { localMoney } from '../../../ui/food/money';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ChoiceChips } from '../ChoiceChips';
import { BUDGET_COUNTRIES, BUDGET_TIER_LABELS } from './budget-choices';
import { Question } from './Question';
import type { SetupStepProps } from './step-props';

/** What food may cost, and where it is bought. */
export function BudgetStep(props: SetupStepProps) {
  const { text } = useDisplay();
  const { form, onPrefs } = props;
  const { prefs } = form;
  // The ids are what gets saved, and they don't match the titles word for word: 'everywhere' is
  // shown as the local market.
  return (
    <>
      <Country {...props} />
      <Tiers {...props} />
      <DayBudget {...props} />
      <Question title={text('بتشتري أكلك منين؟', 'Where do you shop?')}>
        <ChoiceChips
          choices={[
            { id: 'everywhere', title: text('سوق المنطقة', 'Local market') },
            { id: 'supermarket', title: text('سوبر ماركت', 'Supermarket') },
            { id: 'specialty', title: text('هايبر ومستورد', 'Big supermarkets, imported food') },
          ]}
          isChosen={(id) => id === prefs.shoppingReach}
          onPress={(shoppingReach) => onPrefs({ shoppingReach })}
        />
      </Question>
      <Label subtle size={14}>
        {text(
          'الأسعار تقديرية وبتتغيّر. تقدر تكتب السعر اللي بتدفعه في أي أكلة من صفحتها.',
          'Prices are estimates, and they change. You can enter your own price for any food on its page.',
        )}
      </Label>
    </>
  );
}

/** Known from the phone for nearly everybody, and all prices go by it. */
function Country({ form: { prefs }, onChange, onPrefs }: SetupStepProps) {
  const { text } = useDisplay();
  const [isListOpen, setIsListOpen] = useState(false);
  // While closed, the current country is the single chip. Pressing it runs the same handler as any
  // other choice.
  const shown = isListOpen ? BUDGET_COUNTRIES : [prefs.country];
  return (
    <Question title={text('البلد', 'Country')}>
      <ChoiceChips
        choices={shown.map((id) => ({ id, title: countryName(id, text) }))}
        isChosen={(id) => id === prefs.country}
        onPress={(country) => {
          const moved = preferencesIn(country, prefs);
          // A typed amount is a bare number, so 200 would silently mean 200 of the new currency.
          // It is reset when the currency differs and kept when both countries share one.
          if (moved.budget.currency !== prefs.budget.currency) onChange({ budget: '' });
          // The whole result goes up, not just the country, because the budget's currency moves
          // with it.
          onPrefs(moved);
          setIsListOpen(false);
        }}
      />
      {!isListOpen && (
        <Button
          compact
          secondary
          icon="chevron-down"
          title={text('بلد تانية…', 'Another country…')}
          onPress={() => setIsListOpen(true)}
        />
      )}
    </Question>
  );
}

/**
 * Draws one card per entry of `BUDGET_TIER_LABELS`, filled with the chosen country's own labels,
 * prices and examples where it has them.
 */
function Tiers({ form: { prefs }, onPrefs }: SetupStepProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const title = text('بتصرف قد إيه على الأكل؟', 'How much you spend on food');
  // May be undefined for a country without an entry; the cards then use the general labels and
  // show no price.
  const info = countryInfo[prefs.country];
  return (
    <Question title={title}>
      <RadioGroup label={title}>
        {BUDGET_TIER_LABELS.map((label, index) => {
          // Tiers count from 1 and the labels from 0, so the third label is tier 3. Reordering the
          // labels would change which tier a card saves.
          const tier = info?.budgetTiers.find((each) => each.tier === index + 1);
          const [low, high] = tier?.perDayLocal ?? [];
          // Comparing with undefined lets a lower bound of 0 through, which a plain truth test
          // would reject. Bounds of 50 and 90 give "50 – 90 a day", each written as money in the
          // country's currency.
          const price =
            info && low !== undefined && high !== undefined
              ? filled('{low} – {high} في اليوم', '{low} – {high} a day', {
                  low: localMoney(low, info.currency, locale),
                  high: localMoney(high, info.currency, locale),
                })
              : '';
          const example = text(
            tierDescriptionFor(tier?.descriptionAr ?? '', 'ar', prefs),
            tierDescriptionFor(tier?.descriptionEn ?? '', 'en', prefs),
          );
          // Empty parts are dropped before joining, so a lone price or example has no stray line
          // break. Saving a tier spreads the old budget to keep its currency.
          return (
            <ChoiceCard
              compact
              key={label.en}
              title={tier ? text(tier.labelAr, tier.labelEn) : text(label.ar, label.en)}
              subtitle={[price, example].filter(Boolean).join('\n') || undefined}
              selected={prefs.budget.tier === index + 1}
              testID={`setup.tier.${index + 1}`}
              onPress={() => onPrefs({ budget: { ...prefs.budget, tier: index + 1 } })}
            />
          );
        })}
      </RadioGroup>
    </Question>
  );
}

/**
 * The text is shown back exactly as typed. Just a `perDay` of null counts as unreadable; undefined
 * wouldn't raise the error. Typing here leaves the chosen tier untouched.
 */
function DayBudget({ form: { prefs, budget }, read: { perDay }, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // A country without an entry falls back to the currency already saved, used as the name in both
  // languages.
  const { currency, currencyNameAr } = countryInfo[prefs.country] ?? {
    currency: prefs.budget.currency,
    currencyNameAr: prefs.budget.currency,
  };
  return (
    <Field
      inColumn
      keyboardType="decimal-pad"
      label={filled('أو اكتب ميزانية اليوم ({currency})', 'Or type a daily budget ({currency})', {
        currency: text(currencyNameAr, currency),
      })}
      value={budget}
      error={
        perDay === null
          ? text(
              'أرقام بس، لحد ١٠٠٬٠٠٠. لو سبت الخانة فاضية، الخطة هتمشي على المستوى اللي اخترته فوق.',
              'Digits only, up to 100,000. If you leave the box empty, the plan uses the level you chose above.',
            )
          : undefined
      }
      onChangeText={(typed) => onChange({ budget: typed })}
    />
  );
}
