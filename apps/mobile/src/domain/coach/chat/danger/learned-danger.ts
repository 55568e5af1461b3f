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
  /** How far it is ahead of an emergency. */
  readonly beyondEmergency: number;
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
  return { danger, lead: highest - harmless, beyondEmergency: highest - emergency };
});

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
