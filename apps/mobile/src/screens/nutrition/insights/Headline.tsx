/*
 * Puts the week into one heading, followed by the average intake beside its target when that is
 * known. The share of the energy target is judged first, and the flagged nutrients are named only
 * if that share is within bounds. The same share decides whether the advice to log or eat more
 * appears below.
 */
import type { DeficiencyRisk } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import type { EatenADay } from '../../../domain/nutrition/reviews/weekly-insights';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';

/**
 * The cap covers shortages and excesses together, since the list is cut before it is split. With
 * four flagged nutrients the last in the given order goes unnamed, whichever side it is on.
 */
const MAX_NAMES = 3;

/**
 * Bounds on energy eaten divided by the target. Both comparisons are strict, so exactly 0.8 or 1.1
 * still counts as on target.
 */
const LEAST_SHARE = 0.8;
const MOST_SHARE = 1.1;

type HeadlineProps = {
  readonly risks: readonly DeficiencyRisk[];
  readonly eaten?: EatenADay | undefined;
};

/** The week in a sentence. */
export function Headline({ risks, eaten }: HeadlineProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const listed = useListed();
  const flagged = risks.filter(({ risk }) => risk === 'high' || risk === 'moderate').slice(0, MAX_NAMES);
  // No matching nutrient must give an empty, falsy result here, because the branches below test
  // the names themselves to pick a sentence.
  const namesOf = (isShown: (risk: DeficiencyRisk) => boolean) =>
    listed(flagged.filter(isShown).map(({ nutrient }) => name(NUTRIENT_INFO[nutrient])));
  const above = namesOf(isTooMuch);
  const below = namesOf((risk) => !isTooMuch(risk));
  // Without an average the share is 1, which lies between the bounds, so the sentence then depends
  // on the risks alone. For 1024 of 1965 kcal it is about 0.52, and the week reads as far below
  // target.
  const share = eaten ? eaten.energyKcal / eaten.targetKcal : 1;
  // The order matters: an energy verdict hides the nutrient names, and the case with both sides
  // must come before the cases with one.
  const sentence = () => {
    if (share < LEAST_SHARE)
      return text('اللي سجّلته أقل من هدفك بكتير.', 'You logged much less than your target.');
    if (share > MOST_SHARE) return text('أكلت أكتر من هدفك.', 'You ate more than your target.');
    if (below && above) {
      return filled(
        'أسبوعك: {below} تحت الكمية المرجعية، و{above} فوق الحد الأقصى.',
        'Your week: {below} below the reference amount, {above} above the limit.',
        { below, above },
      );
    }
    if (above) {
      return filled('أسبوعك: {names} أعلى من الحد.', 'Above the limit this week: {names}.', { names: above });
    }
    if (below) {
      return filled(
        'أسبوعك: {names} أقل من الكمية المرجعية.',
        'Below the reference amount this week: {names}.',
        {
          names: below,
        },
      );
    }
    return text(
      'أسبوعك: مفيش حاجة تلفت النظر في اللي سجّلته.',
      'Nothing unusual in what you logged this week.',
    );
  };
  return (
    <>
      <Label bold size={24} role="heading">
        {sentence()}
      </Label>
      {eaten && <BesideTarget eaten={eaten} />}
      {share < LEAST_SHARE && (
        <Label size={15}>
          {text(
            'لو أكلت أكتر من كده، سجّل الباقي. لو لأ، قرّب من هدفك: الأكل القليل أوي بيضيّع عضل.',
            'If you ate more than this, log the rest. If not, eat closer to your target: too little food costs you muscle.',
          )}
        </Label>
      )}
    </>
  );
}

/**
 * Protein is left out only when it is null. An average of 0 g is still written beside its target.
 */
function BesideTarget({ eaten }: { readonly eaten: EatenADay }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { energyKcal, targetKcal, proteinG, targetProteinG } = eaten;
  const kcal = { kcal: plainIn(locale, energyKcal), targetKcal: plainIn(locale, targetKcal) };
  return (
    <Label weight="medium">
      {proteinG === null
        ? filled(
            'في المتوسط: {kcal} من {targetKcal} سعرة في اليوم.',
            'On average, {kcal} of {targetKcal} kcal a day.',
            kcal,
          )
        : filled(
            'في المتوسط: {kcal} من {targetKcal} سعرة، و{protein} من {targetProtein} جم بروتين في اليوم.',
            'On average, {kcal} of {targetKcal} kcal and {protein} of {targetProtein} g of protein a day.',
            {
              ...kcal,
              protein: plainIn(locale, proteinG),
              targetProtein: plainIn(locale, targetProteinG),
            },
          )}
    </Label>
  );
}

/** There can be too much of a nutrient as well as too little. */
const isTooMuch = ({ status }: DeficiencyRisk): boolean =>
  status === 'above_upper_limit' || status === 'high_sodium';
