/** A folded word of a meal, and which of the typed words it comes from. */
export type Word = {
  readonly text: string;
  readonly place: number;
  /** The last of them, where it stands for several. */
  readonly until?: number;
  /** It was typed otherwise, and what was meant is a guess. */
  readonly isMeant?: boolean;
  /** It was written with the letter of "and". */
  readonly isBehindAnd?: boolean;
  /** It is the comma for a bracket. */
  readonly isBracket?: boolean;
  /** It is the comma for the end of one. */
  readonly isBracketEnd?: boolean;
  /** It is the comma for the end of a line. */
  readonly isLine?: boolean;
  /** It was eaten at a time of its own, and tells nothing of what was before. */
  readonly isAnew?: boolean;
  /** What was eaten of it by oneself. */
  readonly share?: number;
  /** Nobody said how large that share was. */
  readonly isShareGuessed?: boolean;
  /** What all that was told with it weighs. */
  readonly gramsOfAll?: number;
  /** What was eaten of it where it stood on the table for all. */
  readonly ofTable?: number;
};

export const textOf = (words: readonly Word[]): string => words.map(({ text }) => text).join(' ');

/** How a food was joined to the one before it. */
export type Joint = 'and' | 'with';

/** What joins one food to the next. */
export const AND: ReadonlySet<string> = new Set(
  'و وي ويا ويه w wa wi we and plus then alongside بعدين كمان وكمان وبعدين'.split(' '),
);
export const WITH: ReadonlySet<string> = new Set(
  'مع ma3 ma3a معاه معاها معه معها معاهم جوه جوا عليه عليها فوقه فوقيه فوقها فوقيها فوقهم فوقيهم عليهم جنبهم جنبه جنبها جمبه جمبها علي ع with on over each'.split(
    ' ',
  ),
);
export const isJoint = (word: string | undefined): boolean =>
  word === undefined || word === ',' || AND.has(word) || WITH.has(word);

/** Whether two foods are joined there; "mac and cheese" and "ام علي" are one. */
export const isJointAt = (words: readonly Word[], place: number): boolean =>
  isJoint(words[place]?.text) &&
  !NAMES_WITH.test(
    words
      .slice(Math.max(0, place - 1), place + 2)
      .map(({ text }) => text)
      .join(' '),
  );
const NAMES_WITH =
  /^(?:mac(?:aroni)? and chees|ben and jerr|fish and (?:chip|frie)|(?:sweet|hot) and sour|cookies and cream|ام علي|corns? on)/;

/** Where the phrase around a word begins, and where the one from a word on ends. */
export const startOf = (words: readonly Word[], place: number): number =>
  words.slice(0, place).findLastIndex((_, at) => isJointAt(words, at)) + 1;
export function endOf(words: readonly Word[], place: number): number {
  const length = words.slice(place).findIndex((_, at) => isJointAt(words, place + at));
  return length < 0 ? words.length : place + length;
}

export const bareOf = (word: string): string => (/^ال../.test(word) ? word.slice(2) : word);
