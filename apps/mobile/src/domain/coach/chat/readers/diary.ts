import type { LocalizedText } from '@velmo/contracts';
import { filledText } from '../../lines/filled-text';
import { clausesOf } from '../clauses';
import { askedFigureIn } from '../figures/asked-figure';
import { loadsIn, loadText } from '../load-words';
import { liftsIn } from '../powerlifting/lift-words';
import { asksWhichOfTwo, IS_IT_BAD } from '../questions';
import type { Reader } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { foundAt, placeNamedIn, placeWith } from './app-places';
import { MAY_BE_UNWELL } from './diary-words';
import { erasesUnasked } from './erasing';
import { explained } from './questions';

/** "How much did I lift last week?" */
export const readFigure: Reader = ({ text, context: { figure } }, { readers }) => {
  if (!figure || readers.length > 0) return undefined;
  for (const clause of clausesOf(text)) {
    const asked = askedFigureIn(clause);
    // Which days are meant may stand in another clause.
    const told = asked && figure(asked, text);
    if (!told) continue;
    // Whose weight is missing is told to log it, and may go there at once.
    const place = asked.kind.startsWith('weight') ? placeWith('weight') : undefined;
    return { ...explained(told), ...(place && { place: place.href }) };
  }
  return undefined;
};

/** "I'd kill for a burger, does it fit today?" */
export const readFoodFits: Reader = ({ text, context: { foodFits } }, { readers }) => {
  const told = readers.length > 0 ? undefined : foodFits?.(text);
  return told && explained(told);
};

/** "Rice or pasta, which is better?" */
export const readFoodsCompared: Reader = ({ text, context: { foodsCompared } }, { readers }) => {
  const isAsked = asksWhichOfTwo(text) || ASKS_OF_FOOD.test(likeliestWish(text).wish);
  if (!foodsCompared || readers.length > 0 || !isAsked) return undefined;
  const told = foodsCompared(text);
  return told && explained(told);
};
const ASKS_OF_FOOD = /^(?:talk:question|foodfacts)$/;

/** "Squat 160, bench 120, deadlift 190: what's my total?" */
export const readTotal: Reader = ({ text, context: { unit } }) => {
  const loads = TOTAL.test(text) ? loadsIn(text, unit) : [];
  const isSum = loads.length > 1 && loads.length === liftsIn(text).length;
  return isSum
    ? explained(
        filledText(IN_ALL, {
          load: loadText(
            loads.reduce((sum, { kg }) => sum + kg, 0),
            unit,
          ),
        }),
      )
    : undefined;
};
const TOTAL =
  /(?<!\p{L})(?:total|in all|altogether|add(?:s|ed)? up|(?:ال)?(?:توتال|مجموع(?:هم|هن|ها|ي)?|اجمالي))(?!\p{L})/u;
const IN_ALL: LocalizedText = { ar: 'المجموع {load}.', en: "That's {load} in total." };

/** The last resort of whoever looks for something: its name. */
export const readDiary: Reader = ({ text }, { readers }) => {
  if (readers.length > 0 || MAY_BE_UNWELL.test(text)) return undefined;
  for (const clause of clausesOf(text.replace(IS_IT_BAD, ''))) {
    const named = placeNamedIn(clause);
    const place = placeWith(named ?? '');
    if (place && !erasesUnasked(`place:${named}`, text)) return foundAt(place);
  }
  return undefined;
};
