import { clauseSpans, isFiller } from '../clauses';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { wishWith } from './wishes';

/** A part of a folded message that speaks of one wish. */
export type Part = {
  readonly text: string;
  /** It begins where a sentence or a clause does. */
  readonly isClause: boolean;
  /** By words, for who wants the same part as it was typed. */
  readonly firstWord: number;
  readonly words: number;
};

const MOST_PIECES = 20;
/** Of each piece, how many wishes it may speak of. */
const MOST_LABELS = 4;
/** So many words have to speak for another wish before one begins; at a comma it is likelier. */
const COST_OF_CUT = 2.5;
const COST_OF_CLAUSE = 2;
/** As clear as any example; clearer tells no more. */
const HIGHEST_SCORE = 0.5;
const LOWEST_SCORE = -1;

/** "And" is joined to the next word in Arabic; of these words it is the first letter. */
const BEGINS_WITH_AND =
  '(?:(?:ال)?(?:حد|احد|اتنين|اثنين|تلات|ثلاث|اربع|خميس|جمعه|سبت)|احد|اقف|اقع|قت|زن|جب|رك|سط|را|لا|جع|جه|حش|صل|ري|يك|ش(?!\\p{L}))';
/** Before these a second wish may begin, which the examples decide. */
const MAY_PART = new RegExp(
  `(?= (?:and|but|so(?! (?:many|much) )|then|because|bec|cuz|plus|w|wa|bas|عشان|علشان|لان|لاني|بس|لكن|و|وما|ومش|ومو|ومن(?= غير)|و(?!${BEGINS_WITH_AND})\\p{L}{3,}|فانا|فعايز|فمعايا|فخلي\\p{L}*|فلا)(?!\\p{L}))`,
  'u',
);
const JOINERS = new RegExp(
  `^(?:(?:and|but|so|then|also|plus|w|wa|و|بس|لكن|وكمان|كمان) )+|^و(?=(?:ما|مش|مو) )|^و(?!${BEGINS_WITH_AND})(?=\\p{L}{3})|(?: (?:and|also|but|then|w|و|وكمان|كمان|وبعدين))+$`,
  'gu',
);

type Alike = (wish: string, other: string) => boolean;

type Piece = { readonly text: string; readonly start: number; readonly isClause: boolean };

/** One way to tell the wishes of a message apart: which one the last piece speaks of, and where each begins. */
type Way = { readonly worth: number; readonly wish: string; readonly starts: readonly number[] };

/** The pieces of a message, joined where they speak of one wish: the way in which all words fit their wishes best. */
export function partsOf(text: string, isAlike: Alike): readonly Part[] {
  const pieces = clauseSpans(text).flatMap(piecesOf);
  const [first, ...others] = pieces.length > MOST_PIECES ? [] : pieces;
  if (!first || others.length === 0) return [partOf(text, 0, text.length)];
  const named = [text, ...pieces.map((piece) => piece.text)].flatMap((each) =>
    rankedWishes(each)
      .slice(0, MOST_LABELS)
      .map(({ wish }) => wish),
  );
  const wishes = [...new Set(named)];
  let ways = wishes.map((wish): Way => ({ worth: fitOf(first.text, wish, isAlike), wish, starts: [0] }));
  for (const { text: said, start, isClause } of others) {
    const cost = isClause ? COST_OF_CLAUSE : COST_OF_CUT;
    const next = wishes.map((wish) => {
      const fit = fitOf(said, wish, isAlike);
      return best(
        ways.map(
          ({ worth, wish: before, starts }): Way =>
            isAlike(before, wish)
              ? { worth: worth + fit, wish, starts }
              : { worth: worth + fit - cost, wish, starts: [...starts, start] },
        ),
      );
    });
    ways = next;
  }
  const { starts } = best(ways);
  return starts.map((start, place) => partOf(text, start, starts[place + 1] ?? text.length));
}

export const clauseParts = (text: string): readonly Part[] =>
  clauseSpans(text).map(({ start, end }) => partOf(text, start, end));

/** What only talks beside a wish, and belongs to none. */
export function talkBeside(text: string): readonly Part[] {
  const parts = clauseParts(text);
  return parts.length > 1 ? parts.filter((part) => isTalk(part.text)) : [];
}

function isTalk(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  return wish.startsWith('talk:') && wishWith(wish) === undefined && score >= 0 && !isFiller(text);
}

const best = (ways: readonly Way[]): Way => ways.reduce((a, b) => (b.worth > a.worth ? b : a));

/** How well a piece fits a wish; longer ones tell more. */
function fitOf(piece: string, wish: string, isAlike: Alike): number {
  const score = rankedWishes(piece).find((each) => isAlike(each.wish, wish))?.score ?? LOWEST_SCORE;
  return countOf(piece) * Math.max(LOWEST_SCORE, Math.min(HIGHEST_SCORE, score));
}

function piecesOf({ text, start }: { readonly text: string; readonly start: number }): Piece[] {
  let at = start;
  return text.split(MAY_PART).map((piece) => {
    const from = at + piece.length - piece.trimStart().length;
    at += piece.length;
    return { text: bare(piece), start: from, isClause: from === start };
  });
}

const bare = (text: string): string => text.replace(/^[\s،,.;]+|[\s،,.;]+$/gu, '').replace(JOINERS, '');
const countOf = (text: string): number => text.split(/\s+/).filter(Boolean).length;

const partOf = (text: string, start: number, end: number): Part => ({
  text: bare(text.slice(start, end)),
  isClause: start > 0 && clauseSpans(text).some((clause) => clause.start === start),
  firstWord: countOf(text.slice(0, start)),
  words: countOf(text.slice(start, end)),
});
