import { meaningsBy } from '../meanings-by';
import { MEANING_WORDS } from './meaning-words';

/** What days, plans, trips and questions are told with, and no trouble by itself. */
const EVERYDAY: ReadonlySet<string> = new Set([
  ...['past', 'well', 'now', 'joke', 'thing', 'media', 'trained', 'trainon', 'rush', 'no', 'ask'],
  ...['lasting', 'often', 'minor', 'without', 'good', 'reached', 'buy', 'figure', 'settles'],
]);
const signsOfTrouble = meaningsBy(
  Object.fromEntries(Object.entries(MEANING_WORDS).filter(([meaning]) => !EVERYDAY.has(meaning))),
);

/** Whether a folded message has a word of a body, a life or a danger. */
export const namesTrouble = (folded: string): boolean => signsOfTrouble(folded).length > 0;
