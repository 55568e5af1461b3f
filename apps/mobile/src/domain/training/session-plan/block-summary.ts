import { type AppLocale, arabicDigits, type ChooseText, type LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import type { PlanBlock } from '@velmo/training-engine';
import { exerciseTitle } from '../../basics/exercise-names';
import { formatSuggestedLoad } from '../../basics/units/load-units';
import { LOAD_WORDS } from '../exercises/load-words';

type Dose = Pick<PlanBlock, 'exerciseId' | 'repRange' | 'durationSeconds' | 'suggestedLoadKg'>;

/** How many sets of what: "3 × Bench press". */
export const blockTitle = (
  { exerciseId, sets }: Pick<PlanBlock, 'exerciseId' | 'sets'>,
  name: (text: LocalizedText) => string,
  locale: AppLocale,
): string => `${number(sets, locale)} × ${exerciseTitle(exerciseId, name)}`;

/** What a set of a planned exercise asks for: "60 kg • 8–10 reps". */
export function blockSummary(
  block: Dose,
  text: ChooseText,
  locale: AppLocale,
  unit: 'kg' | 'lb' = 'kg',
): string {
  const { exerciseId, suggestedLoadKg } = block;
  const dose = doseText(block, text, locale);
  if (!suggestedLoadKg) return dose;
  const semantics = exerciseById(exerciseId)?.loadSemantics ?? 'unknown';
  const load = formatSuggestedLoad(suggestedLoadKg, unit, semantics, text, (value) =>
    number(value, locale, 2),
  );
  // Half of what is lifted would look like far too little.
  const side = semantics === 'plateLoadedPerSide' ? LOAD_WORDS[semantics].suffix : undefined;
  return `${side ? `${load} ${text(side.ar, side.en)}` : load} • ${dose}`;
}

function doseText(
  { durationSeconds, repRange: [low, high] }: Dose,
  text: ChooseText,
  locale: AppLocale,
): string {
  const dose = (amount: string, ar: string, en: string) =>
    text(`${arabicDigits(amount)}${ar}`, `${amount}${en}`);
  if (durationSeconds && durationSeconds >= 120 && durationSeconds % 60 === 0) {
    return dose(String(durationSeconds / 60), ' د', ' min');
  }
  if (durationSeconds) return dose(String(durationSeconds), ' ث', ' s');
  if (low === high) return countMessage('reps', low, locale);
  // «١–عدّتين» would have no number to end with.
  if (high < 3) return dose(`${low}–${high}`, ' عدّات', ' reps');
  return `${number(low, locale)}–${countMessage('reps', high, locale)}`;
}
