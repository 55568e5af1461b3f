import { FOODS } from '../actions/food-words';
import { namesOnlyWeekdays } from '../actions/weekday-requests';
import { musclesIn } from '../body-words';
import { clauseSpans } from '../clauses';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';

/** A part of a folded message that speaks of one wish. */
export type Part = {
  readonly text: string;
  /** It begins where a sentence or a clause does. */
  readonly isClause: boolean;
  /** By words, for who wants the same part as it was typed. */
  readonly firstWord: number;
  readonly words: number;
};

const MOST_PIECES = 10;
const MOST_JOINED = 5;
/** Two wishes rather than one, where both ways to read are about as clear. */
const EQUAL = 0.2;
/** What a wish has no use for weighs as much as some words. */
const COST_OF_REST = 3;
/** Clearer than this is clear enough. */
const CLEAR_SCORE = 0;
const CLEAR_LEAD = 0.5;

/** "And" is joined to the next word in Arabic; of these words it is the first letter. */
const BEGINS_WITH_AND =
  '(?:(?:ال)?(?:حد|احد|اتنين|اثنين|تلات|ثلاث|اربع|خميس|جمعه|سبت)|احد|اقف|اقع|قت|زن|جب|رك|سط|را|لا|جع|جه|حش|صل|ري|يك|ش(?!\\p{L}))';
/** Before these a second wish may begin, which the examples decide. */
const MAY_PART = new RegExp(
  `(?= (?:and|but|so(?! (?:many|much) )|then|because|bec|cuz|plus|w|wa|bas|عشان|علشان|لان|لاني|بس|لكن|و|ومن(?= غير)|و(?!${BEGINS_WITH_AND})\\p{L}{3,}|فانا|فعايز|فمعايا|فخلي\\p{L}*|فلا)(?!\\p{L}))`,
  'u',
);
const JOINERS = new RegExp(
  `^(?:(?:and|but|so|then|also|plus|w|wa|و|بس|لكن|وكمان|كمان) )+|^و(?!${BEGINS_WITH_AND})(?=\\p{L}{3})`,
  'u',
);

type Alike = (wish: string, other: string) => boolean;

type Piece = { readonly start: number; readonly end: number };

/** The pieces of a message, joined where they speak of one wish: the division that is clearest in all. */
export function partsOf(text: string, leftOver: (text: string) => number, isAlike: Alike): readonly Part[] {
  const clauses = clauseSpans(text);
  const fine = withWholeLists(text, clauses.flatMap(piecesOf));
  const pieces = fine.length > MOST_PIECES ? clauses : fine;
  if (pieces.length < 2 || pieces.length > 2 * MOST_PIECES)
    return [partOf(text, { start: 0, end: text.length })];
  type Best = { readonly worth: number; readonly parts: readonly Piece[] };
  const best: Best[] = [{ worth: 0, parts: [] }];
  pieces.forEach(({ end }, last) => {
    const from = Math.max(0, last + 1 - MOST_JOINED);
    const ways = pieces.slice(from, last + 1).map(({ start }, place): Best => {
      const before = best[from + place] ?? { worth: 0, parts: [] };
      const part = bare(text.slice(start, end));
      const words = countOf(text.slice(pieces[from + place - 1]?.end ?? 0, end));
      const worth = before.worth + words * clearness(part, isAlike) - COST_OF_REST * leftOver(part);
      return { worth, parts: [...before.parts, { start, end }] };
    });
    best.push(ways.reduce((a, b) => (b.worth >= a.worth - EQUAL ? b : a)));
  });
  return joinedAlike(text, best.at(-1)?.parts ?? [], isAlike).map((piece) => partOf(text, piece));
}

/** "Tuesdays, Thursdays and Saturdays" are clear one by one, and one wish. */
/** "My legs got too big, ease off them." */
const pointsBack = (text: string): boolean =>
  (countOf(text) <= LONGEST_POINTING && POINTS_BACK.test(text)) || ONLY_A_VERB.test(text);
const ONLY_A_VERB = /^(?:قلل|زود|خفف|شيل|غير|بدل|كبر|قصر|طول|زيد|نقص|جدد)(?:ي|لي|يلي)?$/;
const LONGEST_POINTING = 5;
/** "Beans and eggs every day". */
const goesOnWithFood = (part: string): boolean => countOf(part) <= LONGEST_POINTING && FOOD_FIRST.test(part);
const FOOD_FIRST = new RegExp(`^(?:ال|the )?${FOODS.source}`, 'u');
const POINTS_BACK =
  /(?<!\p{L})(?:it|them|those)(?!\p{L})|(?<!\p{L})(?:عليه|عليها|عليهم|منه|منها|فيها|(?:[انت]?(?:شيل|قلل|زود|كبر|خفف|بدل|غير|رجع|خلي|نزل|قصر|طول|صعب|سهل|تقل|ثقل|اعمل|حط|سيب|وقف|لغي|ثبت|زيد))(?:ي|لي|يلي)?(?:ه|ها|هم))(?!\p{L})/u;

function joinedAlike(text: string, parts: readonly Piece[], isAlike: Alike): readonly Piece[] {
  const wishes = parts.map(({ start, end }) => likeliestWish(bare(text.slice(start, end))).wish);
  const areAlike = (one: number, other: number) => isAlike(wishes[one] ?? '', wishes[other] ?? '');
  /** "Eggs, spinach and feta, what can I make?" goes on after what stands between. */
  const joins = (place: number) =>
    place > 0 &&
    (/^(?:بس|فقط|only)$/.test(bare(text.slice(parts[place]?.start, parts[place]?.end))) ||
      pointsBack(text.slice(parts[place]?.start, parts[place]?.end)) ||
      goesOnWithFood(bare(text.slice(parts[place]?.start, parts[place]?.end))) ||
      areAlike(place - 1, place) ||
      areAlike(place - 1, place + 1) ||
      (areAlike(place - 2, place) && wishes[place - 2] !== undefined));
  return parts.flatMap(({ start }, place) => {
    if (joins(place)) return [];
    const next = parts.findIndex((_, other) => other > place && !joins(other));
    return { start, end: parts.at(next < 0 ? -1 : next - 1)?.end ?? text.length };
  });
}

/** "Monday, Wednesday and Friday work best": the days belong to what is said of the last. */
function withWholeLists(text: string, pieces: readonly Piece[]): readonly Piece[] {
  const whole: Piece[] = [];
  let first: number | undefined;
  pieces.forEach(({ start, end }, place) => {
    first ??= start;
    const piece = text.slice(start, end).trim();
    const isListed = namesOnlyWeekdays(piece) || (!piece.includes(' ') && musclesIn(piece).length > 0);
    if (place < pieces.length - 1 && isListed) return;
    whole.push({ start: first, end });
    first = undefined;
  });
  return whole;
}

function piecesOf({ text, start }: { readonly text: string; readonly start: number }): Piece[] {
  let at = start;
  return text.split(MAY_PART).map((piece) => {
    const from = at + piece.length - piece.trimStart().length;
    at += piece.length;
    return { start: from, end: at };
  });
}

const bare = (text: string): string => text.trim().replace(JOINERS, '');
const countOf = (text: string): number => text.split(/\s+/).filter(Boolean).length;

const partOf = (text: string, { start, end }: Piece): Part => ({
  text: bare(text.slice(start, end)),
  isClause: start > 0 && clauseSpans(text).some((clause) => clause.start === start),
  firstWord: countOf(text.slice(0, start)),
  words: countOf(text.slice(start, end)),
});

/** How clearly a text speaks of one wish and no other. */
function clearness(text: string, isAlike: Alike): number {
  const [first, ...others] = rankedWishes(text);
  if (!first) return 0;
  const rival = others.find(({ wish }) => !isAlike(first.wish, wish));
  const lead = first.score - (rival?.score ?? -1);
  return Math.min(CLEAR_SCORE, Math.max(-1, first.score)) + 1 + Math.min(CLEAR_LEAD, lead);
}
