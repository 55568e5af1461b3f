import type { LocalizedText } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { SETTINGS_INDEX } from '../../../guide/settings/settings-index';
import { TOOL_GROUPS } from '../../../guide/tool-catalog';
import { filledText } from '../../lines/filled-text';
import { usualExercisesIn } from '../exercise-nicknames';
import { APP_PARTS } from '../heard/subjects/app-parts';
import { APP_QUESTIONS } from '../heard/subjects/app-questions';
import type { CommonQuestion } from '../heard/subjects/newcomers-questions';
import { anyOf } from '../phrases';
import type { Finding } from '../reading';
import { rankedWishes } from '../wishes/likeliest-wish';
import { foundAt, LOOKS_FOR, type Place, placeWith } from './app-places';
import { explained } from './questions';

/** What a page, a setting or a part of a screen is called, and in which words people ask for it. */
type Entry = {
  readonly wish: string;
  readonly says?: RegExp | undefined;
  readonly words: ReadonlyMap<string, number>;
};

/** They ask for a way, a place, what something is, or whether there is such a thing. */
const ASKS_OF_APP = anyOf(
  /(?<!\p{L})(?:where|how (?:do|can|to|does|did)|what(?:'?s| is| are| does| do)|is there|are there|does (?:it|this|the|velmo)|can(?!not)|do you have|show me|open|find|why (?:can'?t|is|does)|which (?:button|page|tab))(?!\p{L})/u,
  /(?<!\p{L})(?:و|ف)?(?:فين|وين|منين|من وين|اين|ازاي|كيف|شلون|كيفاش|ايه|ايش|وش|شو|شنو|شنوه|ما (?:هو|هي|هذا|هذه|فايده|معني)|ماذا|يعني|هل|فيه?|في|ينفع|ممكن|(?<!(?:ما|لا|مش|مو) )اقدر|يمكن(?:ني)?|الاقي|القي|بلاقي|مش لاقيه?|افتح|وريني)(?!\p{L})/u,
);
export const ASKS_WHAT = anyOf(
  /what(?:'?s| is| are| does| do| kind)(?!\p{L})(?! my)|what.* (?:for|mean|do)(?= *$)|(?<!\p{L})(?:explain|purpose|use of)(?!\p{L})/u,
  /يعني (?:ايه|ايش|شو|وش)|(?<!\p{L})(?:ايه|وش|شو|ايش) (?:هو|هي|يعني|فايد|لازمه|ده|دي|هذا|هذي)|(?:ايه|شو|وش|ايش)(?= *$)|ما (?:هو|هي|هذا|هذه|فايده|معني)|بتاع ايه|(?<!\p{L})(?:فايد|لازمت|وظيف)\p{L}*|بيعمل ايه|بتعمل ايه|لايه(?!\p{L})/u,
);

/** They stand in questions about anything. */
const LITTLE = new RegExp(
  `^(?:${[
    'the|and|for|you|your|all|can|app|velmo|this|that|there|with|from|have|has|does|did|how|what|where|which|who|why|when|are|was|get|got|find|see|show|open|put|make|use|want|need|know|tell|please|thing|things|page|button|tab|screen|one|any|some|here|into|out|not|dont|cant|able|would|like|just|also|than|then|its|it|my|me|to|do|is|in|on|of|or|at|an|im|fast|quickly|stop|asking|today|point|time',
    'فين|وين|منين|اين|ازاي|كيف|شلون|ايه|ايش|وش|شو|شنو|ما|ماذا|هل|هو|هي|ده|دي|دا|هذا|هذه|هذي|هاد|اللي|الي|من|في|علي|عن|مع|انا|انت|عايز|عايزه|عاوز|ابي|ابغي|بدي|اريد|ممكن|ينفع|اقدر|يمكن|يمكنني|الاقي|القي|بلاقي|لاقي|اجد|اشوف|اعرف|اعمل|اسوي|احط|اضع|افتح|وريني|يعني|فيه|بتاع|بتاعي|بتاعتي|التطبيق|تطبيق|ابلكيشن|فيلمو|زر|زرار|صفحه|حاجه|شي|كل|لو|ولا|لا|مش|مو|بس|كمان|هنا|هناك|عندي|عندكم|عندك|كان|يكون|معني|فايده|لازمه|دلوقتي|تاني|اني|ان|او|انه|بسرعه|اوقف|وقف|النهارده|اليوم',
  ].join('|')})$`,
);
const SHORTEST = 2;

/** Without what Arabic joins to a word, and without an ending that only counts or owns. */
function stemOf(word: string): string {
  if (/^[a-z]/.test(word)) return word.length > 4 ? word.replace(/(?:ing|ed|es|s)$/, '') : word;
  const bare = word.replace(
    /^(?:و(?=ال))?(?:ال|لل|بال|وال|فال|ب(?=\p{L}{4})|ل(?=\p{L}{4}))(?=\p{L}{2})/u,
    '',
  );
  return bare.length > 4
    ? bare.replace(/(?:ات[يك]?|اته|تي|ين|ون|يه|ها|هم|نا|كم|ه|ي|ك)$/u, '')
    : bare.replace(/[هي]$/u, '');
}

const stemsOf = (text: string): readonly string[] => [
  ...new Set(
    (normalizeSearch(text).match(/[\p{L}\p{N}]+/gu) ?? [])
      .filter((word) => word.length >= SHORTEST && !LITTLE.test(word))
      .map(stemOf),
  ),
];

const OF_TITLE = 1.5;
/** Who asks for a part of a screen is told more than a way. */
const OF_PARTS = 1.7;
const OF_KEYWORDS = 1.2;
const OF_DESCRIPTION = 0.7;

function entryOf(wish: string, ...parts: readonly (readonly [string, number])[]): Entry {
  const words = new Map<string, number>();
  for (const [text, worth] of parts)
    for (const stem of stemsOf(text)) words.set(stem, Math.max(worth, words.get(stem) ?? 0));
  return { wish, words };
}

const both = ({ ar, en }: LocalizedText): string => `${ar} ${en}`;

/** A setting may be a tool as well. */
function joined(all: readonly Entry[]): readonly Entry[] {
  const byWish = new Map<string, Map<string, number>>();
  for (const { wish, words } of all) {
    const known = byWish.get(wish) ?? new Map<string, number>();
    for (const [word, worth] of words) known.set(word, Math.max(worth, known.get(word) ?? 0));
    byWish.set(wish, known);
  }
  return [...byWish].map(([wish, words]) => ({ wish, words }));
}

/** Before the name of a part that no example of its own speaks for. */
const PART = 'part:';
export const ANY_PART = 'talk:ask:apppart';

type Guide = { readonly entries: readonly Entry[]; readonly rarity: ReadonlyMap<string, number> };
let guide: Guide | undefined;

function guideOf(): Guide {
  if (guide) return guide;
  const settings = SETTINGS_INDEX.map(({ id, title, subtitle, keywords = [] }) =>
    entryOf(
      `place:${id}`,
      [both(title), OF_TITLE],
      [keywords.join(' '), OF_KEYWORDS],
      [both(subtitle), OF_DESCRIPTION],
    ),
  );
  const tools = TOOL_GROUPS.flatMap((group) => group.tools).map(({ id, title, about, keywords }) =>
    entryOf(`place:${id}`, [both(title), OF_TITLE], [keywords, OF_KEYWORDS], [both(about), OF_DESCRIPTION]),
  );
  const questions = [
    ...Object.entries(APP_QUESTIONS).map(([id, question]) => [`talk:ask:${id}`, question] as const),
    ...Object.entries(APP_PARTS).map(([id, question]) => [PART + id, question] as const),
  ];
  const parts = questions.map(([wish, { name, words = '', says }]) => ({
    ...entryOf(wish, [both(name), OF_TITLE], [words, OF_PARTS]),
    says,
  }));
  const entries = [...joined([...settings, ...tools]), ...parts];
  const times = new Map<string, number>();
  for (const { words } of entries)
    for (const word of words.keys()) times.set(word, (times.get(word) ?? 0) + 1);
  const rarity = new Map([...times].map(([word, count]) => [word, Math.log((1 + entries.length) / count)]));
  guide = { entries, rarity };
  return guide;
}

type Guided = { readonly wish: string; readonly score: number };

/** What a word that stands nowhere in the guide weighs. */
const UNKNOWN = 2.5;
/** A part of a question that the examples take for a page speaks for that page. */
const OF_EXAMPLES = 0.6;
const OF_ONE_WORD = 0.5;

/** The pages, settings and parts of screens that a question may be about, the likeliest first. */
function guidedBy(folded: string): readonly Guided[] {
  const { entries, rarity } = guideOf();
  const asked = stemsOf(folded);
  const all = asked.reduce((sum, stem) => sum + (rarity.get(stem) ?? UNKNOWN), 0);
  if (all === 0) return [];
  const learned = new Map(rankedWishes(folded).map(({ wish, score }) => [wish, score]));
  return entries
    .filter(({ says }) => says?.test(folded) !== false)
    .map(({ wish, words }) => {
      const named = asked.filter((stem) => words.has(stem));
      const found = named.reduce((sum, stem) => sum + (words.get(stem) ?? 0) * (rarity.get(stem) ?? 0), 0);
      // One rare word of many says little.
      const share = OF_ONE_WORD + (1 - OF_ONE_WORD) * (named.length / asked.length);
      const likeness = Math.max(0, 1 + (learned.get(wish.startsWith(PART) ? ANY_PART : wish) ?? -1));
      return { wish, score: (share * found) / all + OF_EXAMPLES * likeness };
    })
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score)
    .slice(0, 4);
}

const KNOWN_OTHERWISE = -0.45;
const LEAST = 0.6;
const LEAD = 0.15;

/** "I'm a woman, is this for me?" */
const isOfApp = (folded: string): boolean =>
  /[؟?]/.test(folded) && OF_APP.test(rankedWishes(folded)[0]?.wish ?? '');

/** "Why does my back round when I deadlift?" asks for no page. */
const isOfExercise = (folded: string): boolean =>
  usualExercisesIn(folded).length > 0 && !LOOKS_FOR.test(folded);

/** The one that a question about the app is surely about. */
export function wishGuidedTo(folded: string): string | undefined {
  if (!ASKS_OF_APP.test(folded) && !isOfApp(folded)) return undefined;
  const [learned] = rankedWishes(folded);
  // "Am I too old for all this talk?" asks for no part of the app.
  if (learned && learned.score >= KNOWN_OTHERWISE && !OF_APP.test(learned.wish) && !LOOKS_FOR.test(folded))
    return undefined;
  if (isOfExercise(folded)) return undefined;
  const [first, second] = guidedBy(folded);
  const isClear = first && first.score >= LEAST && first.score - (second?.score ?? 0) >= LEAD;
  return isClear ? first.wish : undefined;
}

const LEAST_OFFERED = 0.3;
/** What a question about the app may be about, where it isn't clear. */
export const wishesNear = (folded: string): readonly string[] =>
  ASKS_OF_APP.test(folded) && !isOfExercise(folded)
    ? guidedBy(folded).flatMap(({ wish, score }) => (score >= LEAST_OFFERED ? wish : []))
    : [];

const SURELY = { score: 1, lead: 0.4 };
const RATHER = { score: 0.65, lead: 0.2 };
/** How well the examples know a question. */
const WELL_KNOWN = 0.15;
const HARDLY_KNOWN = -0.1;
const OF_APP = new RegExp(
  `^(?:place:|talk:ask:(?:home|logging|logset|apppart|${Object.keys(APP_QUESTIONS).join('|')})$)`,
);

const AMOUNT = /\p{N} ?(?:kgs?|kilos?|lbs?|pounds?|كيلو|كجم|رطل)(?!\p{L})/u;

/** Where the examples lead to a page without knowing the question well, its own words may name another one. */
export function wishRatherGuidedTo(folded: string): string | undefined {
  // "How do I get to 46 kg" asks for no other unit.
  if (AMOUNT.test(folded)) return undefined;
  const [learned] = rankedWishes(folded);
  const isUnsure =
    learned && learned.score < WELL_KNOWN && (OF_APP.test(learned.wish) || LOOKS_FOR.test(folded));
  const wish = isUnsure && ASKS_OF_APP.test(folded) ? wishGuidedTo(folded) : undefined;
  if (!wish || wish === learned?.wish) return undefined;
  const [first, second] = guidedBy(folded);
  const least = (learned?.score ?? -1) < HARDLY_KNOWN ? RATHER : SURELY;
  const isSure = first && first.score >= least.score && first.score - (second?.score ?? 0) >= least.lead;
  return isSure ? wish : undefined;
}

const ABOUT: LocalizedText = {
  ar: '{about}. من هنا: {path}.',
  en: "{about}. You'll find it here: {path}.",
};

/** Who asks what something is wants more than the way to it. */
export function toldAbout(id: string, { path }: Place): LocalizedText | undefined {
  const tool = TOOL_GROUPS.flatMap(({ tools }) => tools).find((entry) => entry.id === id);
  const about = tool?.about ?? SETTINGS_INDEX.find((entry) => entry.id === id)?.subtitle;
  return about && filledText(ABOUT, { about, path });
}

export const partWith = (wish: string): CommonQuestion | undefined =>
  wish.startsWith(PART) ? APP_PARTS[wish.slice(PART.length)] : undefined;

/** More than the way to a page, for who has plainly asked for one thing on it. */
export function toldOnTheWay(placeId: string, folded: string): Finding | undefined {
  const part = Object.entries(APP_PARTS).find(
    ([, { isToldOnTheWay, placeId: page, says }]) => isToldOnTheWay && page === placeId && says?.test(folded),
  );
  return part && guidedAnswer(PART + part[0]);
}

/** The part of a screen that a question known to be about one speaks of. */
export function partAsked(folded: string): Finding | undefined {
  const [first] = guidedBy(folded).filter(({ wish }) => wish.startsWith(PART));
  return first && first.score >= LEAST_OF_PART ? guidedAnswer(first.wish) : undefined;
}
const LEAST_OF_PART = 0.45;

/** What there is to say of a part of the app that has no page of its own, or of one that no wish knows. */
export function guidedAnswer(wish: string): Finding | undefined {
  const question = APP_QUESTIONS[wish.replace('talk:ask:', '')] ?? partWith(wish);
  const place = placeWith(question?.placeId ?? wish.replace('place:', ''));
  if (!question) return place && foundAt(place);
  return { ...explained(question.answer), ...(place && { place: place.href }) };
}
