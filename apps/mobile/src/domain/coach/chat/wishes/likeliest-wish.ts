import { remembering } from '../remembering';
import { asLearned } from './kinds';
import { scoresOf, unpack } from './learned';
import { LEARNED } from './learned.generated';
import { piecesOf, weighed } from './pieces';

export type Scored = {
  readonly wish: string;
  /** 0 and more: as clear as the examples. Below -0.5 it is a guess. */
  readonly score: number;
};

export type Likeliest = Scored & {
  /** How far the next wish is behind. */
  readonly lead: number;
};

export const learnedWishes = unpack(LEARNED);

const MOST_RANKED = 8;

/** The known wishes that a folded message may speak of, the likeliest first, told by its likeness to examples. */
export const rankedWishes = remembering((folded): readonly Scored[] => {
  const { names, rarityOf } = learnedWishes;
  const scores = scoresOf(weighed(piecesOf(asLearned(folded)), rarityOf), learnedWishes);
  const best: number[] = [];
  scores.forEach((score, wish) => {
    const place = best.findIndex((other) => score > (scores[other] ?? 0));
    if (place >= 0) best.splice(place, 0, wish);
    else if (best.length < MOST_RANKED) best.push(wish);
    if (best.length > MOST_RANKED) best.pop();
  });
  return best.map((wish) => ({ wish: names[wish] ?? '', score: scores[wish] ?? 0 }));
});

/** The same for some wishes alone, however far behind others they are. */
export function rankedAmong(folded: string, wishes: readonly string[]): readonly Scored[] {
  const { names, rarityOf } = learnedWishes;
  const scores = scoresOf(weighed(piecesOf(asLearned(folded)), rarityOf), learnedWishes);
  return wishes
    .map((wish) => ({ wish, score: scores[names.indexOf(wish)] ?? -1 }))
    .sort((one, other) => other.score - one.score);
}

/** Which of the known wishes a folded message speaks of. */
export function likeliestWish(folded: string): Likeliest {
  const [{ wish, score } = { wish: '', score: -1 }, next] = rankedWishes(folded);
  return { wish, score, lead: score - (next?.score ?? 0) };
}
