import { remembering } from '../remembering';
import { type Learned, scoresOf, unpack } from './learned';
import { LEARNED } from './learned.generated';
import { piecesOf, weighed } from './pieces';

export type Likeliest = {
  readonly wish: string;
  /** 0 and more: as clear as the examples. Below -0.5 it is a guess. */
  readonly score: number;
  /** How far the next wish is behind. */
  readonly lead: number;
};

let learned: Learned | undefined;

/** Which of the known wishes a folded message speaks of, told by its likeness to examples. */
export const likeliestWish = remembering((folded): Likeliest => {
  learned ??= unpack(LEARNED);
  const scores = scoresOf(weighed(piecesOf(folded), learned.rarityOf), learned);
  let best = 0;
  let next = 1;
  scores.forEach((score, wish) => {
    if (score > (scores[best] ?? 0)) {
      next = best;
      best = wish;
    } else if (wish !== best && score > (scores[next] ?? 0)) next = wish;
  });
  const score = scores[best] ?? 0;
  return { wish: learned.wishes[best] ?? '', score, lead: score - (scores[next] ?? 0) };
});
