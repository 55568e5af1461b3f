import { parseNumeric } from '@velmo/localisation';
import type { PlacementAnswers } from '@velmo/training-engine';
import { namedIn, PLACEMENT_WORDS } from '../calisthenics-words';
import { loadsIn } from '../load-words';
import { DIGITS, numberOf } from '../number-words';
import { anyOf, wordOf } from '../phrases';

type Movement = (typeof PLACEMENT_WORDS)[number][0];

/** What users say of how many they can do, and the clauses that say it. */
export type LevelClaims = { readonly answers: PlacementAnswers; readonly used: readonly string[] };

const CAN = anyOf(
  wordOf(/i can(?!'?t|not)/, /i (?:do|hold|manage)/, /i'?m able to/),
  wordOf(/بعمل(?:ها|هم)?/, /[اب]قدر/, /[اب]عرف اعمل/, 'بثبت', 'بتعلق', 'استطيع'),
);
const MAX = wordOf('max', 'maximum', 'اخري', 'اقصي', 'ماكس');

const CANNOT = anyOf(
  /can(?:'?t|not)(?: even)?(?: (?:do|manage))?/,
  /(?:مش|مو) (?:(?:ب?عرف|عارفه?|ب?قدر|قادره?))(?: اعمل)?/,
  /م[اب]*(?:قدر|عرف|عمل)ش(?: اعمل)?/,
  /لا (?:استطيع|اقدر)(?: (?:عمل|اداء))?/,
);
const NOT_ONE = anyOf(
  /(?<!\p{L})(?:an?|one|1|any|single|even) (?:\p{L}+ )?(?:pull|push|chin|dip|squat)/u,
  /(?<!\p{L})yet(?!\p{L})/u,
  wordOf('لسه', 'at all', 'ولا', 'حتي', /واحده?/, 'خالص', '١'),
);
/** Without an article the Arabic word itself means a single one. */
const NOT_ANY = /(?:اعمل|عمل|اداء) (?=عقله|ضغطه?|متوازي|سكوات)/;
const ZERO = anyOf(wordOf('zero'), /(?:can|do|got) no (?:pull|push|dip)/, /ولا (?:عقله|ضغطه|متوازي)/);
/** After "I can do 15 push-ups". */
const NONE = /^(?:but )?no (?:pull|push|chin|dip)/;
/** "Can't do more than 5": then it is 5. */
const BUT = anyOf(/more than|over|(?:اكتر|اكثر) من|(?:غير|الا|سوي) /);

/** A goal, or an easier way of doing it, says nothing of the level. */
const NO_CLAIM = anyOf(
  wordOf(
    'want',
    'goal',
    'target',
    'wish',
    'hope',
    'until',
    'if',
    'when',
    /so (?:that )?i/,
    /before i/,
    /used to/,
  ),
  wordOf(/عايزه?/, /عاوزه?/, 'نفسي', 'هدفي', 'اريد', 'لحد ما', 'عشان', 'لما', 'لو', 'كنت'),
  wordOf(
    'assisted',
    'weighted',
    /band(?:s|ed)?/,
    'machine',
    'incline',
    /negatives?/,
    'jumping',
    /knees?/,
    /wall push\p{L}*/u,
  ),
  wordOf(/(?:ب)?استيك/, 'بمساعده', /(?:علي|ع) (?:ال)?رك\p{L}+/u, /(?:علي|ع) (?:ال)?حيطه/),
);
const REPS = anyOf(
  /reps?|times|in a row|bodyweight|body weight/,
  wordOf(/عد(?:ه|ات)/, /مر(?:ه|ات)/, 'وزن الجسم', 'ورا بعض'),
);
const SECONDS = anyOf(/(?:[0-9٠-٩۰-۹] ?|\s)sec/, /ثانيه|ثواني|ث(?=\s|$)/);

/** Counts of something else: "3 sets of 10". */
const OTHER_COUNT =
  /^\s*(?:sets?|x|days?|weeks?|months?|years?|times a|min|مجموع|سيت|ايام|يوم|اسبوع|اسابيع|شهر|شهور|سن|دقيق)/u;

/** "I can do 5 pull-ups", "مش بقدر أعمل عقلة". After one claim its neighbours need no "I can". */
export function levelClaims(clauses: readonly string[]): LevelClaims {
  const answers: Partial<Record<Movement, number>> = {};
  const used: string[] = [];
  for (const clause of clauses) {
    const claim = claimIn(clause, used.length > 0);
    if (!claim) continue;
    answers[claim.key] = claim.count;
    used.push(clause);
  }
  return { answers, used };
}

type Claim = { readonly key: Movement; readonly count: number };

function claimIn(clause: string, isClaiming: boolean): Claim | undefined {
  const movement = namedIn(PLACEMENT_WORDS, clause);
  if (!movement || NO_CLAIM.test(clause) || loadsIn(clause).some(({ hasUnit }) => hasUnit)) return undefined;
  const key = movement === 'pull' && SECONDS.test(clause) ? 'hang' : movement;
  const count = repsIn(clause, movement);
  if (CANNOT.test(clause) && !BUT.test(clause)) {
    const isNone = (count ?? 1) <= 1 && (NOT_ONE.test(clause) || NOT_ANY.test(clause));
    return isNone && movement !== 'handstand' ? { key, count: 0 } : undefined;
  }
  if (ZERO.test(clause) || (isClaiming && NONE.test(clause))) return { key, count: 0 };
  const isMax = MAX.test(clause);
  if (count === undefined || (movement === 'squat' && !isSquatCount(clause, count, isMax))) return undefined;
  return isClaiming || isMax || CAN.test(clause) || CANNOT.test(clause) ? { key, count } : undefined;
}

const COUNTED_SQUATS = /(?:[0-9٠-٩۰-۹]|\p{L}) (?:\p{L}+ )?(?:squats|سكوات|اسكوات)/u;
const MOST_SQUATS = 60;

/** The squat is a lift too: its max and its great numbers are loads, unless they are told as reps. */
const isSquatCount = (clause: string, count: number, isMax: boolean): boolean =>
  REPS.test(clause) || (!isMax && count <= MOST_SQUATS && COUNTED_SQUATS.test(clause));

/** The number that stands nearest before the movement, else the first one after it. */
function repsIn(clause: string, movement: Movement): number | undefined {
  const phrase = PLACEMENT_WORDS.find(([name]) => name === movement)?.[1];
  const place = phrase ? clause.search(phrase) : 0;
  return numbersIn(clause.slice(0, place)).at(-1) ?? numbersIn(clause.slice(place))[0];
}

/** They count days and rounds, never repetitions. */
const RATES: readonly string[] = ['once', 'twice', 'مره', 'مرتين', 'يوم', 'يومين'];
const NUMBERS = new RegExp(`(?<![\\p{L}\\p{N}.])(?:${DIGITS.source}|\\p{L}+)`, 'gu');

function numbersIn(text: string): number[] {
  return [...text.matchAll(NUMBERS)].flatMap(({ index, 0: word }) => {
    if (RATES.includes(word) || OTHER_COUNT.test(text.slice(index + word.length))) return [];
    return parseNumeric(word, 0, 999) ?? numberOf(word) ?? [];
  });
}
