/*
 * Answers what people of a given height usually weigh, in Arabic and English. The height comes
 * from the question or else from the saved profile, and two BMI bounds turn it into a range of
 * weights. The user's latest weight and BMI follow only where they belong to that same height,
 * with advice to ask a professional if the BMI is low.
 */
import type { LocalizedText } from '@velmo/contracts';
import { bmiCategory, bodyMassIndex } from '@velmo/nutrition';
import { arabicNumber } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { isMinorAge } from '../../../person/body/age';
import { effectiveLengthUnit, formatHeight } from '../../../person/body/body-units';
import { latestBodyweightKg } from '../../../person/body/bodyweight';
import { mayAimAtWeight } from '../../../person/body/weight-goal';
import { filledText } from '../../lines/filled-text';
import { loadText } from '../load-words';
import { joinTexts } from '../reading';
import { toldHeightCm } from './told-body';

/**
 * What people of the user's height usually weigh, and where they are; undefined where their height isn't known, or where no
 * table of adults holds: under age, in a pregnancy and soon after it.
 */
export function usualWeight(
  state: AppState,
  age: number | null,
  question: string,
): LocalizedText | undefined {
  const ownCm = state.bodyFacts?.heightCm ?? state.nutritionBody?.heightCm;
  // A height told in the question wins over the saved one, but ownCm is kept for the comparison
  // below.
  const heightCm = toldHeightCm(question) ?? ownCm;
  if (!heightCm || isMinorAge(age) || !mayAimAtWeight(state)) return undefined;
  const lengthUnit = effectiveLengthUnit(state);
  // Kilograms for one BMI point. At 170 cm that is 2.89, so the bounds are 53.465 and 72.25;
  // rounding inwards to 54 and 72 keeps both ends within the range.
  const perPoint = (heightCm / 100) ** 2;
  const usual = filledText(USUAL, {
    height: {
      ar: formatHeight(heightCm, lengthUnit, (ar) => ar, arabicNumber),
      en: formatHeight(heightCm, lengthUnit, (_, en) => en, String),
    },
    least: loadText(Math.ceil(LEAST_BMI * perPoint), state.unit),
    most: loadText(Math.floor(MOST_BMI * perPoint), state.unit),
  });
  const kg = latestBodyweightKg(state);
  // The last weight is the user's own, so it gives no meaningful BMI with a height that differs
  // from their saved one.
  if (kg === null || heightCm !== ownCm) return usual;
  // Rounded before it is categorised, so that the advice rests on the same figure that the user
  // reads.
  const bmi = Math.round(bodyMassIndex(kg, heightCm) * 10) / 10;
  const isLow = bmiCategory(bmi) === 'underweight';
  const own = filledText(OWN, {
    load: loadText(kg, state.unit),
    bmi: { ar: arabicNumber(bmi), en: String(bmi) },
  });
  return joinTexts([usual, own, ...(isLow ? [ASK_WHY_LOW] : [])]);
}

const LEAST_BMI = 18.5;
const MOST_BMI = 25;

const USUAL: LocalizedText = {
  ar: 'طولك {height}، والوزن المعتاد لطولك من {least} لـ{most}.',
  en: "You're {height} tall; the usual weight for that height is {least} to {most}.",
};
const OWN: LocalizedText = {
  ar: 'آخر وزن ليك {load}، يعني BMI {bmi}. الرقم ده مش بيفرّق بين العضل والدهون.',
  en: "You last weighed {load}, which is a BMI of {bmi}. BMI can't tell muscle from fat.",
};
const ASK_WHY_LOW: LocalizedText = {
  ar: 'ده أقل من المعتاد: اسأل دكتور أو أخصائي تغذية.',
  en: "That's below the usual range: ask a doctor or dietitian.",
};
