/*
 * Turns the written portions of a food into entries that a typed amount can be compared with. Each
 * Arabic or English name is normalized, parted from its size word by `typedSize`, then read by
 * `typedAmount`, the same steps that suit a typed phrase. Names that state grams or millilitres
 * themselves are dropped at the end, so what remains is counted in pieces, measures or sizes.
 */
import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { MEASURE_WORDS } from '../search/amount-words';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { type TypedAmount, typedAmount } from '../search/typed-amount';
import { SIZE_WORDS } from './meal-text-words';

export type SizedAmount = TypedAmount & { readonly size: string | undefined };

/** One name of a portion, with the grams of one where it is several, as "12 fingers". */
export type NamedPortion = Omit<SizedAmount, 'measure'> & {
  readonly measure: string | undefined;
  /**
   * Shared by the entries of one portion, which has up to two: one for each language it is named
   * in.
   */
  readonly id: string;
  readonly name: string;
  /**
   * Grams of a single piece: "12 fingers" at 240 g gives 20 here and 240 in `all`.
   */
  readonly one: number;
  readonly all: number;
  readonly isWhole: boolean;
};

/** "كشري كبير" is a koshary, in its large box, and "معلقة شاي" a small spoon. */
export function typedSize(phrase: string): Pick<SizedAmount, 'rest' | 'size'> {
  const words = spoonsBySize(phrase).split(' ');
  const said = words.find(
    (word, place) => SIZE_WORDS.has(word) && !NAMED_BY_SIZE.test(`${word} ${words[place + 1]}`),
  );
  // A size word alone has nothing to be the size of, so it stays in `rest`.
  if (said === undefined || words.length === 1) return { rest: phrase, size: undefined };
  return { rest: words.filter((word) => word !== said).join(' '), size: SIZE_WORDS.get(said) };
}

/** They are called so. */
const NAMED_BY_SIZE =
  /^big (?:macs?|tasty|kings?)$|^(?:mini|ميني) (?:burgers?|cheeseburgers?|برجر)$|^medium (?:sweet|rare|well)$/;

/**
 * "شاي" becomes a size only when another word follows; at the end of the phrase it stays as it is.
 */
const spoonsBySize = (phrase: string): string =>
  phrase
    .replace(/((?:معلق|ملعق|معالق|ملاعق)\S*) (?:اكل|طعام)/, '$1 كبيره')
    .replace(/((?:معلق|ملعق|معالق|ملاعق)\S*) شاي(?= )/, '$1 صغيره')
    .replace(/(?:tbsp|tablespoons?)(?= |$)/, 'large spoon')
    .replace(/(?:tsp|teaspoons?)(?= |$)/, 'small spoon');

/** Whether a food is sold, served or cut so. */
export const comesIn = (measure: string | undefined, food: FoodRecord): boolean =>
  namedPortions(food).some((portion) => portion.measure === measure);

export const namedPortions = onceEach(({ portions }: FoodRecord): readonly NamedPortion[] =>
  portions
    .flatMap(({ id, names, grams }) => {
      const both = [names.ar, names.en].filter(Boolean).map((written) => {
        const name = normalizeKeepingDecimals(written)
          .replace(/^(?:من|from) |(?<=كوبايه|cup) (?:انصاص|halves)$/g, '')
          .replace(OF_SEVERAL, '$2 $1');
        const { rest, size } = typedSize(name);
        const typed = typedAmount(rest);
        // Without a measure from `typedAmount`, the first measure word anywhere in the name
        // counts.
        const measure = typed.measure ?? rest.split(' ').flatMap((word) => MEASURE_WORDS.get(word) ?? [])[0];
        return {
          ...typed,
          measure,
          size,
          id,
          name: name.replace(/^1 /, ''),
          one: grams / typed.quantity,
          all: grams,
        };
      });
      // "Family" is a box where "علبة عائلي" is one.
      const known = both.find(({ measure }) => measure !== undefined)?.measure;
      const isWhole = both.some(({ name }) => WHOLE.test(name));
      // Runs before the filter, so even a name that is dropped can lend its measure to the other.
      return both.map((portion) => ({ ...portion, measure: portion.measure ?? known, isWhole }));
    })
    .filter((portion) => portion.grams === undefined && portion.ml === undefined),
);

/** "Omelette of 3 eggs" */
const OF_SEVERAL = /^(اومليت|omelette of) (\d \S+|\S+)$/;

export const WHOLE = /كامل|whole/;
