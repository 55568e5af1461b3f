import type { MicronutrientAssessment } from '@velmo/nutrition';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useAmount } from './use-amount';

/** The most that is safe a day, and of what. */
export function UpperLevel({ row: { nutrient, dri } }: { readonly row: MicronutrientAssessment }) {
  const filled = useFilledText();
  const write = useAmount();
  if (!dri.ul) return null;
  const [ar, en] = SENTENCES[nutrient === 'folateUg' ? 'folicAcid' : (dri.ulSource ?? 'total')];
  const { amount: ul, unit } = write(dri.ul, NUTRIENT_INFO[nutrient].unit);
  return (
    <Label subtle size={14}>
      {filled(ar, en, { ul, unit })}
    </Label>
  );
}

const SENTENCES = {
  total: [
    'الحد الآمن: {ul} {unit} في اليوم من كل المصادر. دي مش جرعة بننصح بيها، ولا ضمان إنها آمنة.',
    'Upper intake level: {ul} {unit}/day from total intake. This is not a recommended dose or a guarantee of safety.',
  ],
  supplements: [
    'الحد الآمن: {ul} {unit} في اليوم من المكملات والأكل المدعّم، وبيانات المدعّم ممكن تكون ناقصة. دي مش جرعة بننصح بيها، ولا ضمان إنها آمنة.',
    'Upper intake level: {ul} {unit}/day from supplemental/fortified sources; fortification data may be incomplete. This is not a recommended dose or a guarantee of safety.',
  ],
  preformed: [
    'الحد الآمن: {ul} {unit} في اليوم من فيتامين أ الجاهز (ريتينول) بس، وبياناتنا مش بتفرّق بين أنواعه بالكامل. دي مش جرعة بننصح بيها، ولا ضمان إنها آمنة.',
    'Upper intake level: {ul} {unit}/day of preformed vitamin A only; food and supplement forms are not fully distinguished. This is not a recommended dose or a guarantee of safety.',
  ],
  folicAcid: [
    'الحد الآمن: {ul} {unit} في اليوم من حمض الفوليك في المكملات والأكل المدعّم، مش بوحدة DFE. اللي في الأكل المدعّم مش محسوب لوحده. دي مش جرعة بننصح بيها، ولا ضمان إنها آمنة.',
    'Upper intake level: {ul} {unit}/day of folic acid from supplements and fortification, not DFE. Fortified-food folic acid is not separately tracked. This is not a recommended dose or a guarantee of safety.',
  ],
} as const;
