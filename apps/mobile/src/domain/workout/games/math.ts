/*
 * Rules of a quiz of sums and products that lasts 60 ticks. Any answer, right or wrong, counts a
 * round and brings the next question, while time moves by tick actions alone, so the caller has to
 * send one each second.
 */
import type { GameSave } from '../../../state/records/game-save';
import { type GameRules, shuffled } from './game-rules';
import { pick, type Random } from './swipe-board';

export const MATH_SECONDS = 60;
const FARTHEST = 10;
const WRONG_ANSWERS = 3;

function question(random: Random): Pick<GameSave, 'target' | 'answer' | 'choices'> {
  const a = 2 + pick(random, 18);
  const b = 2 + pick(random, 12);
  const isProduct = random() < 0.3;
  const answer = isProduct ? a * b : a + b;
  // Wrong answers lie within 10 of the right one. Even for the smallest answer, 4, the values 0 to
  // 14 without it leave 14 to choose from.
  const near = Array.from({ length: 2 * FARTHEST + 1 }, (_, place) => answer - FARTHEST + place);
  const wrong = shuffled(
    near.filter((value) => value >= 0 && value !== answer),
    random,
  );
  return {
    target: `${a} ${isProduct ? '×' : '+'} ${b}`,
    answer,
    choices: shuffled([answer, ...wrong.slice(0, WRONG_ANSWERS)], random),
  };
}

export const math: GameRules = {
  start: ({ random }) => question(random),

  play({ answer, elapsed, round, score }, action, random) {
    if (action.type === 'tick') return { elapsed: Math.min(MATH_SECONDS, elapsed + 1) };
    if (action.type !== 'answer') return undefined;
    return { round: round + 1, score: score + Number(action.value === answer), ...question(random) };
  },

  isOver: ({ elapsed }) => elapsed >= MATH_SECONDS,
};
