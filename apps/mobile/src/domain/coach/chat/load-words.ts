import { type LocalizedText, round2 } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import { arabicNumber } from '@velmo/training-engine';
import { fromKg, type LoadUnit, toKg, unitWord } from '../../basics/units/load-units';
import { filledText } from '../lines/filled-text';
import { anyOf, without } from './phrases';

export type NamedLoad = {
  /** To 0.01, as typed loads are kept. */
  readonly kg: number;
  /** Whether it was called a load: "100 kg", not only "100". */
  readonly hasUnit: boolean;
  /** Where it stands in the text. */
  readonly start: number;
  readonly end: number;
};

const POUNDS = 'lbs?|pounds?|رطل|ارطال|باوند|ليبره?';
const KILOS = 'kgs?|kilos?|kilograms?|كيلو(?:جرام|غرام|هات)?|كجم|كل?غم?|ك';

/** What a number may count instead of a load. */
const COUNTED = [
  '%|٪|percent|في الميه|بالميه|ميه في الميه',
  'reps?|sets?|times|rounds?|days?|weeks?|months?|years?|min|sec|hours?|cm|km',
  'عد|تكرار|مجموع|مرات|مره|جول|يوم|ايام|اسبوع|اسابيع|شهر|شهور|اشهر|سن|دقي|دقايق|ثاني|ثواني|ساع|سم|كم',
].join('|');

const LOAD = new RegExp(
  `(?<![\\d.:/]|rpe ?|ار بي اي ?)(\\d{1,4}(?:\\.\\d+)?)(?![\\d:/])(?:\\s*(?:(${POUNDS})|(${KILOS}))(?!\\p{L})|(?!\\.?\\d)(?!\\s*-?\\s*(?:${COUNTED})))`,
  'gu',
);

/** The loads that a text names. A bare number is in the user's unit. */
export const loadsIn = (text: string, unit: LoadUnit = 'kg'): NamedLoad[] =>
  [...entryText(text).matchAll(LOAD)].map(({ 0: found, 1: amount, 2: pounds, 3: kilos, index }) => {
    const namedUnit = pounds ? 'lb' : kilos ? 'kg' : undefined;
    return {
      kg: round2(toKg(Number(amount), namedUnit ?? unit)),
      hasUnit: namedUnit !== undefined,
      start: index,
      end: index + found.length,
    };
  });

const AMOUNT = `\\s*(?:about |around |حوالي )?[\\d.]+\\s*(?:${POUNDS}|${KILOS})?(?!\\p{L})`;
/** What the user weighs or wants to weigh, and what a change starts from. */
const OTHER_LOADS = anyOf(
  `(?<!\\p{L})(?:i weigh|weight is|bodyweight|lose|losing|gain|drop|from)${AMOUNT}`,
  `(?<!\\p{L})(?:وزني|اخس|انزل|ازيد|اتخن|(?<!اكتر |اكبر )من)${AMOUNT}`,
);

/** A text without loads that aren't lifted: "I weigh 80 kg", "from 80 to …". */
export const withoutOtherLoads = (text: string): string => without(entryText(text), OTHER_LOADS);

/** "102.5 kg", or what it is in the user's pounds. Those who speak say "كيلو". */
export function loadText(kg: number, unit: LoadUnit = 'kg', kilos = 'كجم'): LocalizedText {
  const value = Math.round(fromKg(kg, unit) * 10) / 10;
  // Of so much only whole ones count: "89,070 kg".
  const amount =
    value >= 1000 ? filledText(AMOUNT_ALONE, { value }) : { ar: arabicNumber(value), en: String(value) };
  return {
    ar: `${amount.ar} ${unit === 'kg' ? kilos : unitWord(unit, (ar) => ar)}`,
    en: `${amount.en} ${unitWord(unit, (_, en) => en)}`,
  };
}
const AMOUNT_ALONE: LocalizedText = { ar: '{value}', en: '{value}' };
