import { NUMBER_WORDS } from '@velmo/localisation';
import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { fatInWords } from '../search/fat-in-words';
import { isArabicWord } from '../search/normalize-food-search';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { oneOfTwo } from '../search/typed-amount';
import { bareOf, textOf, type Word } from './joints';
import { partOf } from './numbers-said';
import { numbersIn } from './other-numbers';
import { isOfAmounts, lostBetween } from './told-of-food';
import { breadOf } from './word-kinds';

/** A typed meal cut into words, once. What stands between two foods is a word too: a comma. */
export type MealWords = {
  readonly text: string;
  /** Where each typed word ends, and where it begins; the words tell their places in them. */
  readonly typed: readonly { readonly start: number; readonly end: number }[];
  readonly words: readonly Word[];
  /** The places of words that told of amounts before a colon. */
  readonly lost: readonly number[];
};

/** Prices, times, shares of fat, laughter and the numbers of a list say nothing of what was eaten. */
const NOISE: readonly (readonly [RegExp, string])[] = [
  [/[~≈](?= ?[\d٠-٩])/g, ' '],
  // "Soup (carrot and coriander) 400 ml"
  [
    /\bsoup ?\((?![^()]*\b(?:half|quarter|third|all|most|one|two|an?|cups?|bowls?|cans?|tins?|small|large|no|without|with)\b)([^()\d,]+)\)/gi,
    '$1 soup',
  ],
  // "Cereal (corn flakes) 40 g"
  [/\(([^()\d]+)\) ?(\d+ ?(?:g|ml|جم|جرام))(?![a-z\u0600-\u06ff])/gi, '($1, $2)'],
  [/[\d٠-٩][\d٠-٩.,٫]* ?[%٪](?: ?(?:دهن|دهون|دسم|fat)(?=\s|$))?|\b\d{2}\/\d{1,2}\b(?!\/)/gi, ' '],
  // "١٢/٥" and "5/12/26" are days.
  [/(?<![\d٠-٩/])(?:[\d٠-٩]{2}\/[\d٠-٩]{1,2}|[2-9٢-٩]\/[1١][\d٠-٩])(?:\/[\d٠-٩]{2,4})?(?![\d٠-٩/])/g, ' '],
  [
    /\b(?:(?:then|after|before|and) )?(?:an? |my )?\d+(?:\.\d+)? ?(?:km?|miles?) (?:run|walk|jog|ride|swim|cycle|race)\b/gi,
    ' ',
  ],
  [/\b(?:2day|2nite|2night|2moro)\b|\b4 (?=(?:breakfast|brekkie|lunch|dinner|tea|supper|me)\b)/gi, ' '],
  [/(?<=\S) = (?=\S)/g, ': '],
  // "ب٣٥ج"
  [/(?<=\s)ب ?[\d٠-٩]+ ?ج(?=[\s،,.]|$)/g, ' '],
  [/(?<=[£$€])\s(?=\d)/g, ''],
  [/(?<=\d ?)([ap])\.m\b\.?/gi, '$1m'],
  [/\bo['’]clock\b/gi, 'oclock'],
  // "٨ص لبن، ٢م كشري", where "٢م سكر" by itself are spoons
  [/(?<=[\d٠-٩] ?[صظ][\s:،,].*)(?<![\d٠-٩])[\d٠-٩]{1,2} ?م(?=[\s:،,])/g, ', '],
  [/(?<![\d٠-٩.])[\d٠-٩]{1,2}(?:[:.][\d٠-٩]{2})? ?[صظ](?=[\s:،,])/g, ', '],
  // A pizza is sold by them, a sandwich isn't.
  [/\b1[12] ?(?:inch(?:es)?|")(?= [^,\n]*pizza)|(?<=pizza[^,\n]*)\b1[12] ?(?:inch(?:es)?|")/gi, ' medium '],
  [/\b1[3-6] ?(?:inch(?:es)?|")(?= [^,\n]*pizza)|(?<=pizza[^,\n]*)\b1[3-6] ?(?:inch(?:es)?|")/gi, ' large '],
  [/\b6 ?(?:inch(?:es)?|")(?= [^,\n]*\bsubs?\b)/gi, ' half footlong '],
  [/\b1[12] ?(?:inch(?:es)?|")(?= [^,\n]*\bsubs?\b)/gi, ' footlong '],
  [/(?<![\d٠-٩])[\d٠-٩]{1,2} ?(?:inch(?:es)?|cm|سم|انش|بوصة|بوصه)(?=[\s,،;.)]|$)/gi, ' '],
  [/(?<=^|\s)(?:[:;=]['-]?[dpo)(*/|]+|xd+|ه{3,}|خ{3,}|(?:ha){2,}h?|lo+l|lmao)(?=[\s,،.!]|$)/gi, ' '],
  [
    /([\d٠-٩])[,،]([\d٠-٩]{1,2})(?= ?(?:kg|kilos?|l|lit\w*|cups?|كيلو|كجم|لتر|كوب|معلق|ملعق|رغيف|طبق))/gi,
    '$1.$2',
  ],
  [/\b(?:7|seven) up\b/gi, '7up'],
  [/(?<=^|\s)[7٧] ?[اأ]ب(?=\s|$)/g, 'سفن'],
  [/\bm ?(?:&|and|n) ?m['’]?s?\b/gi, 'mnms'],
  [/\p{Extended_Pictographic}(?:\p{Extended_Pictographic}|\p{Emoji_Modifier}|\u{fe0f}|\u{200d})*/gu, ', '],
  [/\b(did|could|was|do|does|would|have|has)nt\b/gi, "$1n't"],
  [/\b(?:two|three|four|five|\d)[- ]course (?=meal|lunch|dinner)/gi, ' '],
  // "١ م.ك زيت"
  [/(?<=[\d٠-٩] ?)م ?\. ?ك\.?(?=\s|$)/g, ' معلقة كبيرة'],
  [/(?<=[\d٠-٩] ?)م ?\. ?ص\.?(?=\s|$)/g, ' معلقة صغيرة'],
  // "100 gr. rice", where "rice 100 g. Chicken" ends a sentence
  [/((?:^|[,،\n+&]|\band )\s*\d+ ?(?:gr?|gms?|kg|ml|oz|lb|tbsp|tsp))\.(?= ?[a-z\u0600-\u06ff])/gi, '$1 '],
  // "1 T oil, 1 t sugar"
  [/(?<=(?:^|[\s,/.])\d+ ?)T(?= [a-z])/g, ' tbsp'],
  [/(?<=(?:^|[\s,/.])\d+ ?)t(?= [a-z])/g, ' tsp'],
  [/(?<=\s)[×*] ?(?=[\d٠-٩])/g, 'x'],
  // "Eggs (3)"
  [/(?<=\S) ?\( ?(\d{1,2}|[٠-٩]{1,2}) ?\)/g, ' x$1'],
  // "شاي بسكر (معلقتين)"
  [/(?<=سكر) ?\(([^()]+)\)/g, ' $1 '],
  // "Sausages (grilled) x2"
  [/\(([^()\d]+)\) ?[x×] ?(\d{1,2})(?!\d)/gi, ' x$2 ($1)'],
  // "2x eggs 1x toast"
  [/(?<=[a-z] )(\d{1,2})[x×] (?=[a-z]{2})/gi, ', $1 '],
  [/(?<![\d.])(\d{1,2}) ?[x×](?= ?[a-z]{2})/gi, '$1 '],
  [/\bw\/o\b/gi, ' without '],
  [/\bw\/(?= ?[a-z])/gi, ' with '],
  [/&|(?<=[a-z]) ['‘’]?n['‘’]? (?=[a-z\d])/gi, ' and '],
  // "فول/عيش/بصل"
  [/(?<=[\u0600-\u06ff]{2})\/(?=[\u0600-\u06ff]{2})|(?<=\S) \/ (?=\S)/g, '، '],
  [/اً|ًا/g, ''],
  // "re3'eef", "7'obz"
  [/3['’](?=[a-z])/gi, 'gh'],
  [/7['’](?=[a-z])/gi, 'kh'],
];
const NUMBERED = /^\s*[1١] ?[.)-](?!\d).+\n\s*[2٢] ?[.)-](?!\d)/m;
const NUMBER_OF_LINE = /^\s*[\d٠-٩]{1,2} ?[.)-](?!\d)/gm;
/** "1) eggs 2) toast", "١- فول ٢- عيش" */
const NUMBERED_IN_LINE = /^\s*[1١] ?(?:\)|[-.](?! ?[\d٠-٩])) ?[^()\n]+\s[2٢] ?(?:\)|[-.](?! ?[\d٠-٩])) ?\S/;
const NUMBER_IN_LINE = /(?<=^|\s)[\d٠-٩]{1,2} ?(?:\)|[-.](?! ?[\d٠-٩])) ?(?=\S)/g;

const TYPED =
  /[,،;+\n()؟?]|\.(?=\s|$)|:(?=\s)|(?<=\s)[-–](?=\s)|[^\s,،;+()؟?]+?(?=[,،;+()؟?\s]|\.(?:\s|$)|:\s|$)/g;
/** "ب٤", "و٢" and "x3" */
const AT_NUMBER = /^(وب|[وبلx])(?=\d)/;
/** "٤م" are spoons. */
const A_SPOON = 'م';
/** "250ml" */
const UNIT_AT_NUMBER = /^(\d+(?:\.\d+)?)(\D+)$/;
const COMMA = /^[,،;+\n().–-]$/;

/** "2 x 200 g" */
const SO_MANY_OF =
  /(?<![\d.])(\d{1,2}) ?[x×*] ?(\d+(?:\.\d+)?)(?= ?(?:g|gr|gm|gms|grams?|ml|oz|جم|جرام|غ|غم|مل)(?![a-z\u0600-\u06ff]))/gi;

/** "Two 30 g slices" */
const SO_MANY_PIECES_OF =
  /(?<![\d.])(\d|two|three|four) (\d+)(?= ?(?:g|ml) (?:slices|pieces|bags|packs|packets|scoops|cans|bottles|tins|bars|fillets|steaks|sausages|portions))/gi;
const COUNTS: Readonly<Record<string, string>> = { two: '2', three: '3', four: '4' };

/** "1 1/2 cups", "2 and 1/2 slices" */
const AND_A_FRACTION = /(?<![\d.,/])(\d{1,2}) (?:and |& ?)?([1-7])\/([2-8])(?![\d/])/gi;
const withFraction = (_: string, whole: string, part: string, of: string): string =>
  String(Math.round(100 * (Number(whole) + Number(part) / Number(of))) / 100);

/** "50% of a burrito" */
const PERCENT_OF = /(?<![\d.,])([1-9]\d)(?: ?%| per ?cent) (?:of|من) /gi;
const percentOf = (_: string, percent: string): string => `${Number(percent) / 100} `;

const timesOf = (_: string, count: string, one: string): string =>
  String(Number(COUNTS[count.toLowerCase()] ?? count) * Number(one));

const withoutNumbers = (text: string): string =>
  NUMBERED_IN_LINE.test(text)
    ? text.replace(NUMBER_IN_LINE, ', ')
    : NUMBERED.test(text)
      ? text.replace(NUMBER_OF_LINE, '')
      : text;

/** Reads a meal as words; `isDish` knows what may have others in it, as they stand behind a colon. */
export function mealWords(text: string, isDish: (name: string) => boolean): MealWords {
  const plain = NOISE.reduce(
    (said, [form, by]) => said.replace(form, by),
    withoutNumbers(fatInWords(text))
      .replace(AND_A_FRACTION, withFraction)
      .replace(PERCENT_OF, percentOf)
      .replace(SO_MANY_OF, timesOf)
      .replace(SO_MANY_PIECES_OF, timesOf),
  );
  const tokens = [...plain.matchAll(TYPED)];
  let words: Word[] = [];
  for (const [place, [token]] of tokens.entries()) {
    // "Chicken salad - chicken 120 g, lettuce"
    const isList =
      (DASH.test(token) || (token === '(' && isListIn(tokens, place + 1))) &&
      (PLATE.test(words.at(-1)?.text ?? '') ||
        (MADE_OF.test(words.at(-1)?.text ?? '') && isWeighed(tokens, place + 1)));
    if (isList) words.push({ text: ':', place });
    else if (COMMA.test(token))
      words.push({
        text: ',',
        place,
        isBracket: token === '(',
        isBracketEnd: token === ')',
        isLine: token === '\n',
      });
    else if (token === ':') words.push({ text: ':', place });
    else if (/[?؟]/.test(token)) words.push({ text: '?', place });
    else for (const folded of wordsIn(token)) if (folded) words.push({ text: folded, place });
  }
  const listed = withListsInBrackets(withoutDenied(words), isDish);
  words = withoutHeadings(listed);
  const typed = tokens.map(({ 0: token, index }) => ({ start: index, end: index + token.length }));
  return {
    text: plain,
    typed,
    lost: lostBetween(listed, words, isOfAll),
    words: withRanges(withCountsGuessed(inDigits(words))),
  };
}

/** "Half of my lunch: …" */
const isOfAll = (word: Word): boolean => isOfAmounts(word) || partOf(word.text) !== undefined;

const TO = /^(?:to|or|الي|ل|لحد|لغايه|حتي|او)$/;
const BETWEEN = /^(?:between|بين|مابين|from|من)$/;
/** Nobody is so unsure of what they ate. */
const WIDEST = 3;

/** "2-3 slices" and "between 150 and 200 g" are what lies in the middle. */
function withRanges(words: readonly Word[]): readonly Word[] {
  for (const [place, word] of words.entries()) {
    const isLed = BETWEEN.test(words[place - 1]?.text ?? '');
    const next = words[place + 1];
    const isOneWord = next?.place === word.place;
    const isApart = TO.test(next?.text ?? '') || (isLed && /^(?:and|و)$/.test(next?.text ?? ''));
    const end = isOneWord ? place + 1 : isApart ? place + 2 : -1;
    const last = words[end];
    const [, most, unit] = /^(\d+(?:\.\d+)?)(\D*)$/.exec(last?.text ?? '') ?? [];
    const [least, top] = [Number(word.text), Number(most)];
    if (!last || !(least > 0 && top > least && top <= WIDEST * least)) continue;
    const middle = { ...word, text: String((least + top) / 2), until: last.place };
    return [
      ...words.slice(0, isLed ? place - 1 : place),
      middle,
      ...(unit ? [{ ...last, text: unit }] : []),
      ...withRanges(words.slice(end + 1)),
    ];
  }
  return words;
}

/** "تلات اربع معالق" are three or four, and "تلات اربع طبق" is the most of one. */
const withCountsGuessed = (words: readonly Word[]): readonly Word[] =>
  words.flatMap((word, place) => {
    const countOf = (at: number) => {
      const { text = '' } = words[at] ?? {};
      return isArabicWord(text) ? (NUMBER_WORDS.get(text) ?? 0) : 0;
    };
    const isOneMore = (at: number) => countOf(at) > 1 && countOf(at + 1) === countOf(at) + 1;
    if (isOneMore(place - 1)) return [];
    const next = bareOf(words[place + 2]?.text ?? '');
    const isOfOne = countOf(place) === 3 && (MEASURE_WORDS.get(next) === next || next === 'رغيف');
    return isOneMore(place)
      ? {
          ...word,
          text: isOfOne ? '0.75' : String(countOf(place) + 0.5),
          until: words[place + 1]?.place ?? word.place,
        }
      : word;
  });

const DASH = /^[-–]$/;
/** It is nothing but what follows. */
const PLATE = /^(?:grill|مشويات)$/;
const MADE_OF =
  /^(?:salad|fry|smoothie|sandwich|wrap|bowl|shake|english|breakfast|dinner|platter|سلطه|سموذي|سموثي|سندوتش)$/;
/** Whether a bracket tells of several foods. */
const isListIn = (tokens: readonly RegExpMatchArray[], start: number): boolean =>
  tokens.slice(start).find(([token]) => /^[,،)]$/.test(token))?.[0] !== ')';
/** Whether a food with its amount comes next. */
const isWeighed = (tokens: readonly RegExpMatchArray[], start: number): boolean => {
  const end = tokens.findIndex(([token], place) => place > start && COMMA.test(token));
  const next = tokens.slice(start, end < 0 ? start : end).map(([token]) => token);
  return next.length > 1 && next.some((token) => /[\d٠-٩]/.test(token));
};

/** "10pc" are so many pieces. */
const isUnit = (word: string): boolean =>
  WEIGHT_WORDS.has(word) ||
  VOLUME_WORDS.has(word) ||
  word === A_SPOON ||
  /^(?:pcs?|tb?sps?)$/.test(word) ||
  (word.length > 2 && MEASURE_WORDS.has(word));

/** "8:30", "9am", "7.15pm" */
const CLOCK = /^([\d٠-٩]{1,2})(?::[\d٠-٩]{2}(?:[ap]m)?|\.\d\d[ap]m|[ap]m)$/i;
const PRICE = /^[£$€](\d+(?:\.\d+)?)$/;

/** Written Arabic says "كوبا من الحليب" and "150 غراما". */
const wordsIn = (token: string): readonly string[] =>
  normalizeKeepingDecimals(token.replace(CLOCK, '$1 pm').replace(PRICE, '$1 quid'))
    .replace(/^ال(?=\d)/, '')
    // "٣في١"
    .replace(/(?<=^\d)(?:في|in)(?=\d$)/, ' $& ')
    // "باميااا"
    .replace(/(?<!فاك)([اويه])\1+$/, '$1')
    .replace(AT_NUMBER, '$1 ')
    // "توست2", "رز200جم" and "2بيضه"
    .replace(/^(?!و|ال\d)([\u0600-\u06ff]{2,})(\d+(?:\.\d+)?)([\u0600-\u06ff]*)$/, '$2 $3 $1')
    .replace(/(?<=\d)(?=[\u0600-\u06ff]{2})|(?<=[\u0600-\u06ff]{3})(?=\d)/g, ' ')
    .replace(UNIT_AT_NUMBER, (all, number: string, unit: string) =>
      isUnit(unit) ? `${number} ${unit}` : all,
    )
    .split(' ')
    .map((word) => (isUnit(/^و?([\u0600-\u06ff]{2,})ا$/.exec(word)?.[1] ?? '') ? word.slice(0, -1) : word));

/** "وجبة بروستد؟ لا، سمك", and not "مكرونة نص كيلو؟ لا، 300 جرام" */
function withoutDenied(words: readonly Word[]): readonly Word[] {
  const at = words.findIndex(
    ({ text }, place) =>
      text === '?' &&
      /^(?:لا|no)$/.test(words[place + 1]?.text ?? '') &&
      !isAmount(words.slice(words[place + 2]?.text === ',' ? place + 3 : place + 2)),
  );
  const plain = words.slice(at < 0 ? 0 : at + 2);
  return plain.map((word) => (word.text === '?' ? { ...word, text: ',' } : word));
}

const SANDWICHES = /^سا?ند[او]?و?[يت]*شات$/;

/** "Koshary: rice, lentils, pasta" is "koshary (rice, lentils, pasta)". */
function withListsInBrackets(words: readonly Word[], isDish: (name: string) => boolean): readonly Word[] {
  const colon = words.findIndex(({ text }) => text === ':');
  const start = words.slice(0, Math.max(0, colon)).findLastIndex(({ text }) => text === ',') + 1;
  const isHolder = breadOf(words[colon - 1]?.text ?? '') !== undefined;
  if (colon <= start || !(isHolder || isDish(textOf(words.slice(start, colon))))) return words;
  const length = words.slice(colon).findIndex(({ isLine }) => isLine);
  const end = length < 0 ? words.length : colon + length;
  const listed = words.slice(colon + 1, end);
  if (listed.some(({ text, isBracket }) => isBracket || (!isHolder && isHowMuch(text)))) return words;
  const { place } = words[colon] as Word;
  return [
    ...words.slice(0, colon),
    { text: ',', place, isBracket: true },
    ...listed,
    { text: ',', place, isBracketEnd: true },
    ...withListsInBrackets(words.slice(end), isDish),
  ];
}

/** What stands before a colon is no food, as "lunch: rice" is, unless an amount of it follows: "rice: 200 g". */
function withoutHeadings(words: readonly Word[]): Word[] {
  let said: Word[] = [];
  for (const [place, word] of words.entries()) {
    if (word.text !== ':') said.push(word);
    // "سندوتشات: ٢ فول، ١ طعمية" are all sandwiches.
    else if (SANDWICHES.test(said.at(-1)?.text ?? '') && /^\d/.test(words[place + 1]?.text ?? '')) continue;
    else {
      // "Chicken with two sides: …"
      const start = said.findLastIndex(({ text }) => text === ',' || text === 'with' || text === 'مع') + 1;
      const isCount =
        said.slice(start, -1).some(({ text }) => /^\d/.test(text)) ||
        (!MEASURE_WORDS.has(said.at(-1)?.text ?? '') && oneOfTwo(said.at(-1)?.text ?? '') !== undefined);
      // "A little of everything: …"
      if (LITTLE_OF_ALL.test(textOf(said.slice(start)))) said.push({ ...word, text: ',' });
      else if (said.slice(start).some(({ text }) => EATEN_WITH.test(text))) {
        // "Toast: 2 slices with butter"
        if (!isHowMuch(words[place + 1]?.text ?? '')) said.push({ ...word, text: 'with' });
      } else if (!isCount && !isAmount(words.slice(place + 1))) said = said.slice(0, start);
      // "For 4 people: …"
      else if (isCount) said.push({ ...word, text: ',' });
    }
  }
  return said;
}

const LITTLE_OF_ALL =
  /(?:^| )(?:من (?:كل|كله|كلهم) .*شويه?|شويه? من كل.*|(?:little|bit|taste|some) of (?:each|everything|all).*)$/;

/** "Toast: butter and jam", where the bread is no heading. */
const EATEN_WITH =
  /^(?:toast|bagels?|crumpets?|pancakes?|waffles?|crackers|yogh?urt|porridge|potato|توست|زبادي|بقسماط)$/;

const ABOUT = new Set('تقريبا حوالي about around like'.split(' '));
const isAmount = (words: readonly Word[]): boolean => {
  const end = words.findIndex(({ text }) => text === ',');
  return words.slice(0, end < 0 ? undefined : end).every(({ text }) => isHowMuch(text) || ABOUT.has(text));
};
const isHowMuch = (word: string): boolean =>
  /^\d/.test(word) ||
  [MEAL_TEXT_NUMBER_WORDS, PART_WORDS, MEASURE_WORDS, WEIGHT_WORDS, VOLUME_WORDS].some((words) =>
    words.has(word),
  );

/** "ميه وخمسين جرام" and "two hundred grams". Only a unit tells: "ميه" is also water. */
function inDigits(words: readonly Word[]): readonly Word[] {
  const said: Word[] = [];
  let done = 0;
  for (const { value, start, end } of /جر|غ|جم|كيلو|مل|g|l|o/.test(textOf(words)) ? numbersIn(words) : []) {
    const unit = words[end]?.text ?? '';
    const isWeight = value >= 10 && (WEIGHT_WORDS.has(unit) || VOLUME_WORDS.has(unit));
    const isTyped = /\d/.test(textOf(words.slice(start, end)));
    if (!isWeight || start < done || MEASURE_WORDS.has(words[start - 1]?.text ?? '') || isTyped) continue;
    said.push(...words.slice(done, start), { text: String(value), place: words[start]?.place ?? 0 });
    done = end;
  }
  return [...said, ...words.slice(done)];
}

/** What somebody typed for some words. */
export function asTyped(words: readonly Word[], { text, typed }: Pick<MealWords, 'text' | 'typed'>): string {
  const places = words.flatMap(({ text: word, place, until = place }) =>
    word === ',' ? [] : [place, until],
  );
  const { start = 0 } = typed[Math.min(...places)] ?? {};
  const { end = 0 } = typed[Math.max(...places)] ?? {};
  const said = text.slice(start, end).trim().replace(/\s+/g, ' ');
  const whole = said.includes('(') && !said.includes(')') ? `${said})` : said;
  return words[0]?.isBehindAnd || /^و[\d٠-٩]/.test(whole) ? whole.replace(/^و/, '') : whole;
}
