import { MEASURE_WORDS } from '../search/amount-words';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind } from './food-names';
import { AND, bareOf, endOf, isJoint, type Word } from './joints';
import { isAmountWord } from './phrase-words';
import { matchIn, saidIn, sayings } from './sayings';
import { deedIn } from './told-of-food';
import { JOINING_WORDS } from './word-kinds';

/** How somebody goes on who had some of what they told. */
const HAD = sayings(`
  ,|بس|لكن|و? انا? اكلت|كلت|خلصت|خدت|اخدت منها|منهم|منه? = x
  ,|but|and i? only|just? ate|had|finished|took only|just? = x
`);
const ONE_OR_TWO = /^(?!ال)[^a-z]+(?:ايه|يضه|تين)$/;
const ONLY = /^(?:بس|فقط|only|just)$/;
const WHOLE = /^(?:كامله?|full|whole)$/;

/** "Pizza, wings and fries, ate 2 slices and the fries" had no wings: each thing that is named again is one of those before. */
export function withSomeOfSeveral(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const saying of saidIn(words, HAD)) {
    const had = matchIn(words, saying, 1);
    const before = had ? clausesOf(words.slice(0, had.start)) : [];
    const length = had ? words.slice(had.end).findIndex(({ text }) => text === ',') : 0;
    const end = had && length >= 0 ? had.end + length : words.length;
    const eaten = (had ? clausesOf(words.slice(had.end, end)) : []).filter(
      (one) => namedIn(one).length > 0 || one.some(({ text }) => isAmountWord(text)),
    );
    if (before.length < 2 || eaten.length < 2 || words.slice(had?.end).some(({ isAnew }) => isAnew)) continue;
    // Who had eggs and rice after eggs and toast had eggs twice.
    const isKnown = eaten.some(
      (one) =>
        namedIn(one).length === 0 || one.some(({ text }) => /^(?:the|ال..+)$/.test(text) || ONLY.test(text)),
    );
    const told = eaten.map((one) => toldBefore(one, before, pantry));
    // "Molokhia, rice and chicken, I had a plate of molokhia and half a plate of rice"
    const isMeasured = eaten.every((one) => one.some(({ text }) => MEASURE_WORDS.has(text)));
    if (!(isKnown || isMeasured) || told.some((one) => !one)) continue;
    const comma = { ...(words[had?.start ?? 0] as Word), text: ',' };
    return [
      ...told.flatMap((one, at) => (at > 0 ? [comma, ...(one ?? [])] : (one ?? []))),
      ...words.slice(endOfLeft(words, end)),
    ];
  }
  return words;
}

/** Where a clause ends that names what was left as a whole, as it isn't among what was eaten. */
function endOfLeft(words: readonly Word[], start: number): number {
  const length = words.slice(start + 1).findIndex(({ text }) => text === ',');
  const end = length < 0 ? words.length : start + 1 + length;
  const [deed, ...others] = words.slice(start + 1, end);
  const isLeft = deed !== undefined && deedIn(deed.text)?.includes('left') === true;
  return isLeft && !others.some(({ text }) => isAmountWord(text)) ? end : start;
}

/** One of the foods before, in the amount that was eaten of it. */
function toldBefore(
  eaten: readonly Word[],
  before: readonly (readonly Word[])[],
  { foods }: Pantry,
): readonly Word[] | undefined {
  const { rootOf } = foodNames(foods);
  const name = namedIn(eaten).map(({ text }) => rootOf(bareOf(text)));
  const isFood = (one: readonly Word[]) => one.some(({ text }) => foodWordKind(text, foods) === 'food');
  const whole = before.find((one) => {
    const roots = one.map(({ text }) => rootOf(bareOf(text)));
    return isFood(one) && name.every((root) => roots.includes(root));
  });
  const amount = eaten.filter(({ text }) => isAmountWord(text));
  if (!whole || amount.length > 0) return whole && [...amount, ...namedIn(whole)];
  // "بيضه" is one of them.
  return eaten.some(({ text }) => ONE_OR_TWO.test(text)) ? eaten : whole;
}

/** The words that say which food it is. */
const namedIn = (words: readonly Word[]): readonly Word[] =>
  words.filter(
    ({ text }) =>
      !isAmountWord(text) &&
      !JOINING_WORDS.has(text) &&
      !EVERYDAY_WORDS.has(text) &&
      !ONLY.test(text) &&
      !WHOLE.test(text),
  );

function clausesOf(words: readonly Word[]): readonly (readonly Word[])[] {
  const clauses: (readonly Word[])[] = [];
  for (let start = 0; start < words.length; ) {
    const end = isJoint(words[start]?.text) ? start : endOf(words, start);
    if (end > start) clauses.push(words.slice(start, end));
    start = end + 1;
  }
  // "الرز والسلطه" is written in one word each.
  return clauses.map((clause) => clause.filter(({ text }) => !AND.has(text)));
}
