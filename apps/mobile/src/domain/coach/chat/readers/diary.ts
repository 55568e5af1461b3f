import type { LocalizedText } from '@velmo/contracts';
import { TRAINS_IN_RAMADAN } from '../actions/food-words';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { askedFigureIn } from '../figures/asked-figure';
import type { Finding, Reader } from '../reading';
import { remembering } from '../remembering';
import { foundAt, placeWith } from './app-places';
import { DIARY, FASTING_TODAY, MAY_BE_UNWELL, placeNamedIn, TELLS } from './diary-words';

/** "How much did I lift last week?" */
export const readFigure: Reader = ({ text, context: { figure } }, { readers }) => {
  if (!figure || readers.length > 0) return undefined;
  for (const clause of clausesOf(text)) {
    const asked = askedFigureIn(clause);
    // Which days are meant may stand in another clause.
    if (asked) return explained(figure(asked, text));
  }
  return undefined;
};

/** Food eaten, steps walked, photos taken: what nothing is to change for has its place in the app. */
export const readDiary: Reader = ({ text }, { readers }) => {
  if (readers.length > 0 || MAY_BE_UNWELL.test(text)) return undefined;
  if (says(text, FASTING_TODAY) && !TRAINS_IN_RAMADAN.test(text)) return explained(TRAIN_AND_FAST);
  for (const clause of clausesOf(text)) {
    const place = placeWith(placeOf(clause));
    if (place) return TELLS.test(clause) ? foundAt(place, LOGGED_HERE) : foundAt(place);
  }
  return undefined;
};

/** Empty where a clause is about nothing that is kept. */
const placeOf = remembering(
  (clause): string => DIARY.find(([, words]) => words.test(clause))?.[0] ?? placeNamedIn(clause) ?? '',
);

const explained = (line: LocalizedText): Finding => ({ kind: 'explain', lines: [line] });

const LOGGED_HERE: LocalizedText = { ar: 'تقدر تسجّله هنا: {path}.', en: 'You can log it here: {path}.' };
const TRAIN_AND_FAST: LocalizedText = {
  ar: 'وانت صايم، الأريح تتمرن بعد الفطار. ولو قبله، خلّيه خفيف وقريب من الفطار. لو حسيت بدوخة، وقّف.',
  en: 'While fasting, training after you break the fast is easiest. If before, keep it light and close to it. If you feel dizzy, stop.',
};
