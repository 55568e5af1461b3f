import { isSurelyHarmless } from '../danger/likeliest-danger';
import { anyOf } from '../phrases';
import { isQuestion } from '../questions';
import type { Message } from '../reading';
import { isDeniedWish } from '../wishes/denied-wish';
import { rankedWishes, type Scored } from '../wishes/likeliest-wish';
import { detailsOf, HAS_BACK } from './details';
import { muscleWaysIn } from './muscle-ways';
import type { Wish } from './wish';
import { subjectOf, wishWith } from './wishes';

/** Which wish a part of a message means, as far as the examples can tell. */
export type Choice = {
  readonly id: string;
  /** What is done about it; undefined for what only the tables know. */
  readonly wish: Wish | undefined;
  readonly isClear: boolean;
  /** Clear enough for a change that lasts. */
  readonly isSure: boolean;
  /** The next is its very opposite. */
  readonly isTorn: boolean;
  /** What it may be instead. */
  readonly other: { readonly id: string; readonly wish: Wish } | undefined;
};

/** Below, a part is like no example. */
const LEAST_SCORE = -0.6;
const LASTING_SCORE = -0.45;
/** Nearer to each other, one wish is as likely as the next. */
const CLEAR_LEAD = 0.1;
/** To offer the opposite of a wish is worse than to ask. */
const CLEAR_OF_OPPOSITE = 0.35;

/** The likeliest wish, or the next one where nothing can come of some. */
export function chosenFor(
  message: Message,
  whole = message,
  except: readonly string[] = [],
): Choice | undefined {
  const [first, ...others] = candidatesFor(message, whole).filter(({ wish }) => !except.includes(wish));
  if (!first || first.score < LEAST_SCORE) return undefined;
  const { wish: id, score } = first;
  const rival = others.find((other) => !isAlike(id, other.wish));
  const opposite = others.find((other) => areOpposite(id, other.wish));
  const isTorn = opposite !== undefined && score - opposite.score < CLEAR_OF_OPPOSITE;
  const next = isTorn ? opposite : rival;
  const wish = next && wishWith(next.wish);
  return {
    id,
    wish: wishWith(id),
    isClear: score - (rival?.score ?? -1) >= CLEAR_LEAD && !isTorn,
    isSure:
      score >=
      (subjectOf(id) === 'food' && detailsOf(message, whole).subject === 'food'
        ? LEAST_SCORE
        : LASTING_SCORE),
    isTorn,
    other: wish && { id: next.wish, wish },
  };
}

const AS_EXAMPLES = 0;
/** What a message names speaks for the wishes that need it, and against them where it is missing. */
function candidatesFor(message: Message, whole: Message): readonly Scored[] {
  // Who doesn't want an exercise wishes neither to have it back nor to see it more.
  const { text } = message;
  const isHarmless = isSurelyHarmless(text);
  const ranked = rankedWishes(text).filter(({ wish }) =>
    CARE.test(wish)
      ? !isHarmless
      : !(wish === 'moretime' && LACKS_TIME.test(text)) &&
        (!TURNS_AROUND.test(wish) || !isDeniedWish(wish, text)),
  );
  const [first, second] = ranked;
  if (
    !first ||
    first.wish === 'talk:keep' ||
    CARE.test(first.wish) ||
    (first.score >= AS_EXAMPLES && first.score - (second?.score ?? -1) >= PLAIN_LEAD)
  )
    return ranked;
  const details = detailsOf(message, whole);
  const named = COUNTED.filter((detail) => isNamed(details[detail]));
  const verbs = SIGNS.filter(([words]) => words.test(message.wishes)).map(([, ids]) => ids);
  const asks = isQuestion(text);
  const { more, less } = muscleWaysIn(text);
  const hasWay = more.length + less.length > 0;
  return ranked
    .map(({ wish: id, score }) => {
      const { needs, uses = [] } = wishWith(id) ?? {};
      const lacks = needs !== undefined && !isNamed(details[needs]);
      const unused = uses.length > 0 && named.some((detail) => !uses.includes(detail));
      const way = WAYS.find(([ids]) => ids.test(id))?.[1];
      // That a day is named speaks for no wish by itself.
      const isOfDays = needs === 'weekdays' || needs === 'days';
      return {
        wish: id,
        score:
          score +
          (needs === undefined
            ? 0
            : lacks
              ? -HEAVY
              : isOfDays || (MUSCLE_WORK.test(id) && !hasWay)
                ? 0
                : WEIGHT) +
          (verbs.some((ids) => ids.test(id)) ? WEIGHT : 0) -
          (id === 'talk:question' && !asks ? WEIGHT : 0) -
          (isRuledOut(id, text) ? HEAVY : 0) -
          (unused ? WEIGHT : 0) +
          (FOR_SUBJECT[details.subject ?? '']?.[subjectOf(id) ?? ''] ?? 0) +
          (way === undefined || details.change === undefined ? 0 : details.change === way ? WEIGHT : -WEIGHT),
      };
    })
    .sort((a, b) => b.score - a.score);
}
/** What shall go, come back or change places, and what of the program is named. */
const SIGNS: readonly (readonly [RegExp, RegExp])[] = [
  [HAS_BACK, /^(?:bringback|asbefore|undo)$/],
  [/too hard|difficult|صعب/, /^(?:hard|allhard)$/],
  [/warm.?up|احماء|تسخين/, /^(?:no)?warmup$/],
  [/full.?body|فو?ل ?ب[او]?دي/, /^fullbody$/],
  [/stretch|mobility|اطال|استطال|استرتش|مرونه/, /^(?:no)?stretching$/],
  [
    /(?<!\p{L})(?:[2-7]|twice|مرتين|يومين|تمرينين|حصتين) ?(?:x|days|times|ايام|مرات)? ?(?:a|per|each|every|في|ف|كل|ب|فقط|بس|only|in one)+ ?(?:كل )?(?:ال)?(?:week|اسبوع)/u,
    /^days$/,
  ],
  [
    anyOf(
      /(?<!\p{L})(?:remove|drop|take .*out|get rid|no more|never|delete|ban|skip|stop giving|anymore)(?!\p{L})/u,
      /(?<!\p{L})(?:شيل|بلاش|الغي|احذف|ازل|امسح|كفايه|ارحم|اعف|مش طايق|مابي|ما ابي|لا تعط|لا تحط|متحط)/u,
    ),
    /^(?:exclude|lessmuscle|no(?:cardio|warmup|stretching|muscletoday)|avoidfood)$/,
  ],
  [
    anyOf(
      /(?<!\p{L})(?:swap|replace|instead|alternative|substitute|change|switch|move)(?!\p{L})/u,
      /بديل|استبدل|(?<!\p{L})(?:ا?بدل|مكان|غير|انقل|نقل)/u,
    ),
    /^(?:swap|weekdays)$/,
  ],
];

const REFUSES = anyOf(
  /(?<!\p{L})(?:no|not|nope|cant|dont|wont|never|without|remove|delete|drop|out|off|hate|enough|stop|skip|ban|bin|rid|refuse|done with|over|spare|lose|leave|avoid|cut|sick|tired|bored|scared|less)(?!\p{L})|n't/u,
  /(?<!\p{L})(?:مش|مو|مب|ما|مابي|لا|بلاش|بلا|كفايه|بكره|اكره|كرهت|خلاص|بدون|من غير)(?!\p{L})|شيل|شل |ازل|احذف|الغي|امسح|زهق|طفش|مليت|خايف|بخاف|ارحم|اعف|انس|وقف|تجنب|(?<!\p{L})م(?:ا)?\p{L}{2,}ش(?!\p{L})/u,
);
const LACKS = anyOf(
  REFUSES,
  /missing|broken|taken|busy|closed|only|lack/,
  /مفيش|معندي|مافي|ما في|ناقص|عطل|بايظ|خرب|خسر|مكسور|مقفول|مشغول|متاخد|غير موجود|ليس|بس(?!\p{L})/u,
);
const WISHES = anyOf(
  /(?<!\p{L})(?:want|make|give|add|put|let'?s|start|begin)(?!\p{L})/u,
  /(?<!\p{L})(?:عا[يو]زه?|ابي|ابغي|اريد|بدي|خلي\p{L}*|خل|حط\p{L}*|زود\p{L}*|ضيف\p{L}*|يبدا|ابدا)(?!\p{L})/u,
);
const HEALED =
  /hurt|pain|injur|better|fine|well|heal|recover|gone|ok|good|خف|شف|تحسن|كويس|تمام|بخير|وجع|الم(?!\p{L})|اصاب|راح|زال|سليم|طيب/u;
const CARDIO =
  /cardio|run|jog|walk|bik|cycl|swim|row|treadmill|elliptical|hiit|sprint|interval|stair|sweat|كارديو|جري|ركض|مشي|عجل|دراج|سباح|سير|مشايه|حبل|زومبا|نفس/;
/** Whatever a message is like, it isn't meant without these words, or with them. */
const isRuledOut = (id: string, text: string): boolean =>
  (id === 'exclude' && !REFUSES.test(text)) ||
  (id === 'missing' && !LACKS.test(text)) ||
  (id === 'skipexercise' && /from now on|always|every time|دايما|علي طول/.test(text)) ||
  (id === 'well' && !HEALED.test(text)) ||
  (/cardio$/.test(id) && !CARDIO.test(text)) ||
  (/^sore/.test(id) && WISHES.test(text));

/** What is named has to be of use. */
const COUNTED = ['minutes', 'weekdays', 'muscles', 'exercises'] as const;
/** Told of what is over, they are the words of who was hurt. */
const CARE = /^(?:emergency|doctor|pain:.*)$/;
const LACKS_TIME = /(?:no|not much|(?:ما|مش) (?:عندي|معي|معايا|في)|معنديش|مفيش|ممعيش) (?:time|وقت)/;
const TURNS_AROUND = /^(?:bringback|favourite)$/;
const PLAIN_LEAD = 0.5;
/** Who speaks of meals alone wishes nothing of the training. */
const FOR_SUBJECT: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  food: { food: 0.2, training: -0.4, notices: -0.3 },
  training: { food: -0.4 },
};
const WEIGHT = 0.2;
const HEAVY = 0.35;

export const isNamed = (detail: unknown): boolean =>
  Array.isArray(detail) ? detail.length > 0 : detail !== undefined;

const WAYS: readonly (readonly [RegExp, 'more' | 'less'])[] = [
  [/^(?:longer|moretime|morecardio)$/, 'more'],
  [/^(?:long|hurry|lesscardio|fewernotices)$/, 'less'],
];

const OPPOSITES: readonly (readonly [RegExp, RegExp])[] = [
  [/^(?:bringback|favourite)$/, /^exclude$/],
  [/^havekit$/, /^missing$/],
  [/^atgym$/, /^athome$/],
  [/^lose$/, /^gain$/],
  [/^voiceon$/, /^voiceoff$/],
  [/^(?:vegetarian|carbs)$/, /^usualdiet$/],
  [/^quickfood$/, /^usualcooking$/],
  [/^cheapfood$/, /^usualbudget$/],
  [/^avoidfood$/, /^(?:foodback|wantfood)$/],
  [/^fasts$/, /^nofasting$/],
  [/^(?:moretime|longer)$/, /^(?:hurry|long)$/],
  [/^(?:lighterweek|tired)$/, /^(?:talk:keep|energetic)$/],
];
const areOpposite = (a: string, b: string): boolean =>
  OPPOSITES.some(([one, other]) => (one.test(a) && other.test(b)) || (one.test(b) && other.test(a)));

/** Today's or all of them: other words tell that. */
const LENGTH = /^(?:minutes|length)$/;

/** One exercise, its load or all of them: what is named tells that. */
const HOW_HARD: readonly RegExp[] = [
  /^(?:easy|alleasy|heavyload|loadof)$/,
  /^(?:hard|allhard|lightload|loadof)$/,
];
/** "Enough focus on the chest" ends it. */
const MUSCLE_WORK = /^(?:asbefore|lessmuscle|grow.*)$/;

/** Who is away tells what is there. */
const KIT = /^(?:nokit|missing|havekit|onlykit)$/;

/** Two labels of one wish, or two kinds of talk, are no rivals. */
export function isAlike(a: string, b: string): boolean {
  if (a === b || (KIT.test(a) && KIT.test(b) && [a, b].includes('nokit'))) return true;
  if (a.startsWith('talk:') && b.startsWith('talk:')) return true;
  if ([LENGTH, MUSCLE_WORK, ...HOW_HARD].some((one) => one.test(a) && one.test(b))) return true;
  const wish = wishWith(a);
  return wish !== undefined && wish === wishWith(b);
}
