import { MEAL_TEXT_NUMBER_WORDS, PART_WORDS } from '../search/amount-words';
import { bareOf } from './joints';

/** How many a word says, as "two", "2" and "واحدة" do; 0 where it says none. "A" may say nothing. */
export const numberOf = (text: string): number => {
  if (/^(?:واحده?|one)$/.test(text)) return 1;
  return /^an?$/.test(text) ? 0 : (MEAL_TEXT_NUMBER_WORDS.get(text) ?? (Number(text) || 0));
};

const MOST = /^(?:most|معظم(?:ه|ها|هم)?)$/;

/** The part of a whole that a word says, as "0.5", "half", "النص" and "نصها" do. */
export const partOf = (text: string): number | undefined => {
  const bare = bareOf(text);
  if (MOST.test(text)) return 0.75;
  if (Number(text) > 0 && Number(text) < 1) return Number(text);
  return PART_WORDS.get(bare) ?? PART_WORDS.get(bare.replace(/(?<=..)(?:ها|هم|ه|و)$/, ''));
};
