/*
 * Writes one sentence on the daily upper limit of a nutrient and on which sources count towards
 * it. The nutrient and its dri choose a pair of texts from SENTENCES, useAmount prepares the
 * figure and unit, and useFilledText puts them into the text.
 */
import type { MicronutrientAssessment } from '@velmo/nutrition';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useAmount } from './use-amount';

/** The most that is safe a day, and of what. */
export function UpperLevel({ row: { nutrient, dri } }: { readonly row: MicronutrientAssessment }) {
  const filled = useFilledText();
  const write = useAmount();
  // Without an upper limit there is nothing to say, and a limit of 0 is treated the same way.
  if (!dri.ul) return null;
  // Folate goes first, so its own sentence wins over whatever ulSource says. Other nutrients use
  // their ulSource, or total when it is missing.
  const [ar, en] = SENTENCES[nutrient === 'folateUg' ? 'folicAcid' : (dri.ulSource ?? 'total')];
  const { amount: ul, unit } = write(dri.ul, NUTRIENT_INFO[nutrient].unit);
  return (
    <Label subtle size={14}>
      {filled(ar, en, { ul, unit })}
    </Label>
  );
}

/**
 * Each pair is Arabic first, then English, the order in which it is taken apart above. Apart from
 * folicAcid, the keys have to match the values of ulSource, because they are looked up by it.
 */
const SENTENCES = {
  total: [
    'الحد الآمن: {ul} {unit} في اليوم من كل المصادر. الحد ده مش جرعة بننصح بيها، ولا ضمان إن الكمية دي آمنة ليك.',
    'Upper limit: {ul} {unit} a day, from food and supplements together. This limit is neither a dose to aim for nor a guarantee of safety.',
  ],
  supplements: [
    'الحد الآمن: {ul} {unit} في اليوم من المكملات والأكل المدعّم بالعنصر ده، وبيانات الأكل ده ممكن تكون ناقصة. الحد ده مش جرعة بننصح بيها، ولا ضمان إن الكمية دي آمنة ليك.',
    "Upper limit: {ul} {unit} a day, from supplements and from foods that have this nutrient added. We may not know all of those foods. This limit isn't a dose to aim for or a guarantee of safety.",
  ],
  preformed: [
    'الحد الآمن: {ul} {unit} في اليوم من فيتامين أ الجاهز (ريتينول) بس، زي اللي في الكبدة ومكملات كتير. بياناتنا مش دايماً بتفرّق بينه وبين فيتامين أ اللي في النباتات. الحد ده مش جرعة بننصح بيها، ولا ضمان إن الكمية دي آمنة ليك.',
    "Upper limit: {ul} {unit} a day, counting only ready-made vitamin A (retinol), as in liver and many supplements. We can't always tell it apart from the vitamin A in plants. This limit isn't a dose to aim for or a guarantee of safety.",
  ],
  folicAcid: [
    'الحد الآمن: {ul} {unit} في اليوم من حمض الفوليك اللي في المكملات والمضاف للأكل. بنحسب اللي في مكملاتك بس، مش المضاف للأكل. الحد ده مش جرعة بننصح بيها، ولا ضمان إن الكمية دي آمنة ليك.',
    "Upper limit: {ul} {unit} of folic acid a day, from supplements and from foods that have it added. We count only what's in your supplements, not what's added to foods. This limit isn't a dose to aim for or a guarantee of safety.",
  ],
} as const;
