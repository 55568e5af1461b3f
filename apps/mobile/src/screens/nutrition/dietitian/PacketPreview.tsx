/*
 * Turns a review packet into the bulleted list a user reads before sending it. Numbers are written
 * for the locale, weight change is converted to the user's unit, and parts too long to show are
 * named rather than listed. Lines that don't apply become false and are dropped at the end. The
 * packet is only read here, so the same object can be shown and then sent.
 */
import type { LocalizedText, NutritionReviewPacket } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { fromKg, unitWord } from '../../../domain/basics/units/load-units';
import { useAppState } from '../../../store/app-context';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { keepGrams } from '../keep-grams';
import { signed } from '../review/signed';
import { Bullets } from './Bullets';

/**
 * Typed with plain string keys so that looking up a nutrient the table lacks counts as possibly
 * undefined, which the fallback below relies on.
 */
const NAMES: Readonly<Record<string, LocalizedText>> = NUTRIENT_INFO;

/** Names everything that a packet holds. What joins the packet joins these lines. */
export function PacketPreview({ packet }: { readonly packet: NutritionReviewPacket }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  // The trend is in kilograms a week whatever unit the user weighs in.
  const { averages, targets, risks, topFoods, loggedDays, weightTrendKgPerWeek: trend } = packet;
  const plain = (value: number) => plainIn(locale, value);
  // Null means the average isn't known and becomes a dash. Zero is a real amount and is still
  // written as a number.
  const orDash = (value: number | null) => (value === null ? '—' : plain(value));
  // A nutrient without an entry in the table goes by its own key in both languages, so it is still
  // listed rather than left out.
  const compared = risks.map(({ nutrient }) => name(NAMES[nutrient] ?? { ar: nutrient, en: nutrient }));
  // Shared by the two wordings of the average, with and without a target.
  const eaten = {
    kcal: plain(averages.energyKcal),
    low: plain(averages.energyLow),
    high: plain(averages.energyHigh),
  };
  // An energy target of 0 counts as having none, so the line stops after the range. For the weight
  // change, the size and the sign go separate ways: a trend of -0.5 is converted as 0.5, and
  // signed gets the original -0.5 along with the written number. A trend of null says unknown,
  // which is not the same as no change.
  const lines = [
    filled('الأيام المسجّلة: {loggedDays} من ٧', 'Logged days: {loggedDays} of 7', { loggedDays }),
    targets.energyKcal === 0
      ? filled('المتوسط {kcal} سعرة ({low}–{high})', 'Average {kcal} kcal ({low}–{high})', eaten)
      : filled(
          'المتوسط {kcal} سعرة ({low}–{high})، والهدف {target}',
          'Average {kcal} kcal ({low}–{high}), target {target}',
          { ...eaten, target: plain(targets.energyKcal) },
        ),
    filled(
      'بروتين {protein} · كارب {carbs} · دهون {fat} · ألياف {fibre} جم',
      'Protein {protein} g · carbs {carbs} g · fat {fat} g · fibre {fibre} g',
      {
        protein: orDash(averages.proteinG),
        carbs: orDash(averages.carbG),
        fat: orDash(averages.fatG),
        fibre: orDash(averages.fiberG),
      },
    ),
    trend === null
      ? text('تغيّر الوزن: مش معروف', 'Weight change: unknown')
      : filled('تغيّر الوزن: ⁦{trend}⁩ {unit} في الأسبوع', 'Weight change: {trend} {unit} a week', {
          trend: signed(trend, number(fromKg(Math.abs(trend), unit), locale, 2)),
          unit: unitWord(unit, text),
        }),
    filled(
      'نظام أكلك وحساسيتك وميزانيتك، وأكتر أكلات بتاكلها ({count})، بالاسم والكمية والتقييم',
      'Your diet, allergies and budget, and the foods you eat most ({count}) with their names, amounts and grades',
      { count: topFoods.length },
    ),
    text(
      'هدفك وأهداف يومك، وإعدادات خطتك، وتقييم أكلك، والعناصر الغذائية اللي بياناتها ناقصة',
      'Your goal, daily targets, plan settings and food grades, and the nutrients we have too little data for',
    ),
    compared.length > 0 &&
      filled(
        'العناصر الغذائية مقارنة بالمرجع: {names}',
        'Nutrients compared with the reference amount: {names}',
        {
          names: compared.join(text('، ', ', ')),
        },
      ),
  ];
  // The filter must come before keepGrams, because the nutrient line is false when there is
  // nothing to compare.
  return <Bullets lines={lines.filter((line) => line !== false).map(keepGrams)} />;
}
