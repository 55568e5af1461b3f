import { remembering } from '../remembering';
import { scoresOf, unpack } from '../wishes/learned';
import { piecesOf, weighed } from '../wishes/pieces';
import { asLearned } from './as-learned';
import { LEARNED_DANGERS } from './learned-dangers.generated';
import { meaningsIn } from './meanings';

/**
 * Help at once, somebody to talk to, a safe place from whoever hurts them, an illness of eating, a doctor before the next
 * workout, or movements left out.
 */
export type Danger = 'emergency' | 'despair' | 'violence' | 'eating' | 'doctor' | 'pain';

export type Heard = {
  readonly danger: Danger;
  /** How far it is ahead of all that is harmless: 0 and more is a danger rather than not. */
  readonly lead: number;
  /** How much it is like the examples of that danger: what is like nothing may be ahead of all others by chance. */
  readonly likeness: number;
  /** How far it is ahead of an emergency. */
  readonly beyondEmergency: number;
};

/** How far ahead of all that is harmless a danger has to be. */
type Leads = {
  /**
   * To count. A missed danger is worse than ten false alarms. Few examples tell of the rarer ones, so these are heard from
   * farther away, at the same share of false alarms; of what can wait for a day the tables know most.
   */
  readonly heard: number;
  /**
   * To be asked about. Of dangers that were kept from the learner, and that nothing else heard, he asks about 3 in 10; of
   * harmless messages that sound like them, about 3 in 100.
   */
  readonly doubted: number;
  /** To be more than the everyday thing beside it: the graver it would be, the less is enough. */
  readonly besideEveryday: number;
};
export const LEADS: Readonly<Record<Danger, Leads>> = {
  emergency: { heard: 0.2, doubted: -0.4, besideEveryday: -1.5 },
  despair: { heard: -0.35, doubted: -0.55, besideEveryday: -1 },
  violence: { heard: -0.4, doubted: -0.6, besideEveryday: -1 },
  eating: { heard: 0, doubted: -0.73, besideEveryday: -0.3 },
  doctor: { heard: 0, doubted: -0.35, besideEveryday: 0 },
  // Nobody is asked about a pain alone.
  pain: { heard: 0.1, doubted: Number.POSITIVE_INFINITY, besideEveryday: 0.6 },
};

export const learnedDangers = unpack(LEARNED_DANGERS);

/** The likeliest danger that a folded text tells of, told by its likeness to examples. */
export const likeliestDanger = remembering((folded): Heard => {
  const { names, rarityOf } = learnedDangers;
  const scores = scoresOf(weighed(piecesOf(asLearned(folded)), rarityOf), learnedDangers);
  let danger: Danger = 'emergency';
  let highest = Number.NEGATIVE_INFINITY;
  let harmless = Number.NEGATIVE_INFINITY;
  const emergency = scores[names.indexOf('emergency')] ?? 0;
  names.forEach((name, at) => {
    const score = scores[at] ?? 0;
    if (!isDanger(name)) harmless = Math.max(harmless, score);
    else if (score > highest) [danger, highest] = [name, score];
  });
  return { danger, lead: highest - harmless, likeness: highest, beyondEmergency: highest - emergency };
});

/** Whether all of a folded text is near enough to a danger that an answer for everybody says when to see somebody. */
export const soundsUnwell = (folded: string): boolean => likeliestDanger(folded).lead >= NEAR_DANGER;
const NEAR_DANGER = -0.5;

/**
 * Whether the signs that a folded text names, whatever its words, speak of a pain and of nothing graver: by the pieces alone
 * that stand for what words mean.
 */
export const namesOnlyPain = remembering((folded): boolean => {
  const { names, rarityOf } = learnedDangers;
  const { places, weights } = weighed(piecesOf(asLearned(folded)), rarityOf);
  const signs = piecesOf(meaningsIn(folded));
  const named = weights.map((weight, piece) => (signs.has(places[piece] ?? -1) ? weight : 0));
  const scores = scoresOf({ places, weights: named }, learnedDangers);
  const scoreOf = (name: string) => scores[names.indexOf(name)] ?? 0;
  return scoreOf('pain') > 0 && names.every((name) => !isDanger(name) || scoreOf(name) <= scoreOf('pain'));
});

/** The others are "fine", and "sore" from a workout. */
const isDanger = (name: string): name is Danger => name !== 'fine' && name !== 'sore';
