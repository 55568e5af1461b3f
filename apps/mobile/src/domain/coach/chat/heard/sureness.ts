import { wantsAnswer } from '../questions';
import { rankedWishes } from '../wishes/likeliest-wish';
import { LEAD_OF_NEAREST, LEAST_ANSWERED, LEAST_NEAREST, LEAST_SAID } from './how-sure';
import { partsOf } from './parts';

/** What is "near" he tells as no more than that, and about a guess he asks. */
export type Sureness = 'sure' | 'near' | 'guess';

/**
 * How sure he can be that a text speaks of what he heard in it. Changes had to be ahead of all others before; what is left is
 * whether the text asks for an answer instead.
 */
export function surenessOf(heard: readonly string[], text: string, isAnswer: boolean): Sureness {
  const likeness = Math.min(...heard.map((wish) => likenessOf(wish, text)));
  if (likeness >= (isAnswer ? LEAST_ANSWERED : 0)) return 'sure';
  if (heard.every((wish) => PLAINLY_NAMED[wish]?.test(text))) return 'sure';
  const others = rankedWishes(text).filter(({ wish }) => !heard.includes(wish));
  const next = others.find(({ wish }) => isAnswer || wish.startsWith('talk:ask:'))?.score ?? LEAST_SAID;
  const isNext = likeness - next < LEAD_OF_NEAREST;
  if (!isAnswer) return isNext && wantsAnswer(text) ? 'guess' : 'sure';
  return isNext && likeness < LEAST_NEAREST ? 'guess' : 'near';
}

/** "Set my weight goal to 46." */
const PLAINLY_NAMED: Readonly<Record<string, RegExp>> = {
  'place:weight': /(?<!\p{L})(?:weight (?:goal|target)|(?:goal|target) weight)(?!\p{L})/u,
};

/** A part may say it more plainly than the whole. What no part sounds like was made of another wish, and is as sure as that. */
function likenessOf(heard: string, text: string): number {
  const scores = [text, ...partsOf(text).map((part) => part.text)].flatMap(
    (said) => rankedWishes(said).find(({ wish }) => wish === heard)?.score ?? [],
  );
  return scores.length > 0 ? Math.max(...scores) : Number.POSITIVE_INFINITY;
}
