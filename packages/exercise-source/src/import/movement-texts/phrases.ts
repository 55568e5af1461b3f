/** One sentence or phrase in Arabic and in English. */
export type Phrase = readonly [ar: string, en: string];

/** What the hands hold, as far as instructions tell it apart. */
export type Tool =
  | 'band'
  | 'bar'
  | 'cable'
  | 'dumbbell'
  | 'kettlebell'
  | 'machine'
  | 'medicineBall'
  | 'none'
  | 'smith'
  | 'straps'
  | 'weight';

export type Position =
  | 'ballIncline'
  | 'ballLying'
  | 'ballSeated'
  | 'bent'
  | 'chestOnPad'
  | 'decline'
  | 'flat'
  | 'floor'
  | 'incline'
  | 'kneeling'
  | 'machine'
  | 'prone'
  | 'seated'
  | 'standing';

type Choice = {
  /** A pattern for the normal form of the English name. */
  readonly when?: RegExp;
  readonly tools?: readonly Tool[];
};

/** Where an exercise begins; what the hands hold is told behind it, unless the place tells it already. */
export type Start = Choice & { readonly at: Phrase; readonly loaded?: true };

/**
 * How an exercise goes. Steps may name {weight}, the thing that is held, and {it}; a start may name {hold}, the words
 * for holding it, or {take}, a sentence in front that tells to take it up.
 */
export type Move = Choice & {
  /** Where it begins unless the name says so itself. */
  readonly at?: Position | Phrase;
  /** The whole first sentence, whatever the name says. */
  readonly start?: Phrase;
  readonly steps: readonly Phrase[];
};

/** The texts of a family of movements; the first that fits an exercise is taken, so the last fits all. */
export type FamilyTexts = {
  readonly starts?: readonly Start[];
  readonly moves: readonly Move[];
  /** How a bar is carried when it isn't held in front. */
  readonly barCarried?: Phrase;
  /** Where the cables are for who lies or leans on a bench, and what is held of them. */
  readonly cables?: Readonly<Record<'one' | 'both', Phrase>>;
  /** The hands are on the floor. */
  readonly emptyHands?: true;
};
