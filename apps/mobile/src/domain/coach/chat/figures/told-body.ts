import { bmiCategory, bodyMassIndex } from '@velmo/nutrition';
import { toKg } from '../../../basics/units/load-units';
import { anyOf } from '../phrases';

const CM_PER_INCH = 2.54;

/** "170 cm", "170 tall", "1.70 m", "5'7", "طولي 170". */
const IN_CM =
  /(?<![\d.,])(?:1[4-9]|20)\d(?=(?: ?(?:cms?|سم|سنتي?))? tall|(?: ?(?:cms?|سم|سنتي))(?!\p{L}))|(?<=(?:طول\p{L}*|height|tall)(?: is)? )(?:1[4-9]|20)\d(?!\d)/u;
const IN_METRES =
  /(?<![\d.,])(?:1[.,][4-9]\d|2[.,]0\d)(?!\d)(?= ?(?:m|metres?|meters?|متر)(?!\p{L})| tall)|(?<=طول\p{L}* )1[.,][4-9]\d(?!\d)/u;
const METRE_AND = /(?<!\p{L})متر و ?([4-9]\d)(?!\d)/u;
const IN_FEET = /(?<![\d.,])([4-7]) ?(?:'|’|′|ft|feet|foot) ?(\d{1,2})?(?!\d)/u;

/** The height that a message tells. */
export function toldHeightCm(text: string): number | undefined {
  const [cm] = IN_CM.exec(text) ?? [];
  if (cm) return Number(cm);
  const [, besideOneMetre] = METRE_AND.exec(text) ?? [];
  if (besideOneMetre) return 100 + Number(besideOneMetre);
  const [metres] = IN_METRES.exec(text) ?? [];
  if (metres) return Math.round(Number(metres.replace(',', '.')) * 100);
  const [, feet, inches = 0] = IN_FEET.exec(text) ?? [];
  return feet ? (Number(feet) * 12 + Number(inches)) * CM_PER_INCH : undefined;
}

/** What somebody weighs, not their age, nor what they want to lose or to weigh. */
const WEIGHT = anyOf(
  /(?<=(?<!\p{L})(?:و?وزني|و?ازن|i weigh|my weight(?: is)?) (?:(?:now|only|just|about|around|دلوقتي|حاليا|حوالي|بس) )?)\d{2,3}(?:[.,]\d)?(?!\d| ?(?:cms?|سم))(?: ?(?:pounds|lbs?|رطل|باوند))?/u,
  /(?<=(?:^|(?<!\p{L})(?:i'?m|i am|im|and|at|و|انا)|,|،) ?)\d{2,3}(?:[.,]\d)? ?(?:kgs?|kilos?|كيلو|كجم|pounds|lbs?|رطل|باوند)(?!\p{L}| (?:\p{L}+ )?(?:press|bench|squat|dead ?lift|row|curls?|lifts?|pulldown|dumb+ells?|clean|snatch|بنش|سكوات|ديد ?ليفت|دي?دلي?فت|كيرل|دمبل|تجديف|ضغط)(?!\p{L}))/u,
);
const IN_POUNDS = /pound|lb|رطل|باوند/;

/** Whether the weight and the height that a message tells make somebody who weighs too little. */
export function tellsTooLight(text: string): boolean {
  const heightCm = toldHeightCm(text);
  const [weight] = WEIGHT.exec(text) ?? [];
  if (!heightCm || !weight) return false;
  const told = parseFloat(weight.replace(',', '.'));
  const kg = IN_POUNDS.test(weight) ? toKg(told, 'lb') : told;
  return kg >= LEAST_KG && bmiCategory(bodyMassIndex(kg, heightCm)) === 'underweight';
}
/** Less is a barbell, or what is to be lost. */
const LEAST_KG = 25;
