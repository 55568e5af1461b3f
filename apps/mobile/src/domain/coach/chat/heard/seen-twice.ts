import { NOTICES } from '../by-subject';
import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { resultOf } from '../result-of';
import { rankedAmong } from '../wishes/likeliest-wish';
import { saidBy } from './account';
import { isAlike } from './alike';
import { holds } from './is-same';
import { understand } from './understand';
import { subjectChanged } from './unkept';
import { partOf } from './wished';

/*
 * How like its examples a wish is no longer tells which changes are wanted: all that are offered are like enough. These two
 * do. Of 277 changes that strangers were offered 35 fail one of them, and 23 of these weren't wished for; of the others one in
 * six.
 */

/** How much a word has to say for a wish, and how many may say nothing. */
const LEAST_OF_A_WORD = 0.05;
const MOST_IDLE = 6;

const QUARTERS = [0, 1, 2, 3];
/** Where only the same wish is heard, the details may have come of what was left out. */
const WORTH_OF_WISH = 0.5;
const LEAST_ALIKE = 2;

/**
 * Whether a change comes of most of a message, or hangs on every word of it: the same has to come of it also where one or the
 * other quarter is left out.
 */
export function comesOfMost(change: CoachLocalResult, heard: readonly string[], asked: Message): boolean {
  const words = asked.text.split(' ');
  if (words.length <= MOST_IDLE || idleIn(words, heard) <= MOST_IDLE) return true;
  const alike = QUARTERS.map((quarter): number => {
    const [from, to] = [quarter, quarter + 1].map((end) =>
      Math.floor((words.length * end) / QUARTERS.length),
    );
    const rest = partOf(asked, [...words.slice(0, from), ...words.slice(to)].join(' '));
    const { found, ids = [] } = understand(rest);
    const result = found && resultOf(found, rest);
    if (result && (holds(change, result) || holds(result, change))) return 1;
    const isHeard = heard.length > 0 && heard.every((wish) => ids.some((id) => isAlike(id, wish)));
    return isHeard ? WORTH_OF_WISH : 0;
  });
  return alike.reduce((sum, each) => sum + each, 0) >= LEAST_ALIKE;
}

/** How many words say nothing for any wish that was heard. */
function idleIn(words: readonly string[], heard: readonly string[]): number {
  const scores = (text: string) => new Map(rankedAmong(text, heard).map(({ wish, score }) => [wish, score]));
  const whole = scores(words.join(' '));
  return words.filter((_, place) => {
    const rest = scores([...words.slice(0, place), ...words.slice(place + 1)].join(' '));
    return heard.every((wish) => (whole.get(wish) ?? 0) - (rest.get(wish) ?? 0) <= LEAST_OF_A_WORD);
  }).length;
}

/** What a change of training knows nothing of, unless it says so itself. */
const MATTERS: readonly { readonly named: RegExp; readonly held: RegExp }[] = [
  { named: NOTICES, held: /notif|remind/i },
  {
    named:
      /(?<!\p{L})(?:mornings?|afternoons?|evenings?|lunchtime|noon|(?:after|before) work|\p{N}+ ?[ap]m)(?!\p{L})|(?<!من )(?<!\p{L})(?:و|ف|ب|ل)?(?:ال|لل)?(?:صبح|صباح|عصر|مغرب|مسا|مساء|فجر)ا?(?!\p{L})/u,
    held: /reminderTime|quiet/,
  },
  {
    named:
      /(?<!\p{L})(?:runs?|running|jog(?:ging)?|(?<!a )walks?|walking|swim(?:s|ming)?|boxing|bike|cycling)(?!\p{L})|(?<!\p{L})(?:و|ف|ب)?(?:ال|لل)?(?:مشي|جري|ركض|سباحه|عوم|عجله|ملاكمه)(?!\p{L})/u,
    held: /cardio|run|walk/i,
  },
];

/** "Move my long run to Sunday" asks for no other training days, nor "remind me a quarter of an hour later" for a short workout. */
export const isOfAnother = (change: CoachLocalResult, { text }: Message): boolean =>
  subjectChanged(change) === 'training' &&
  MATTERS.some(({ named, held }) => named.test(text) && !held.test(saidBy(change)));
