/*
 * Plays the swipe games through newSwipeGame and moveSwipe, with a random source that repeats one
 * number, so that boards and scores come out the same on each run. Strings such as "urd" stand for
 * swipes, and a small search proves how short the solutions of the puzzle boards can be.
 */
import { describe, expect, it, test } from 'vitest';
import { DIRECTIONS, type Direction, type SwipeGame, type SwipeId } from '../../../state/records/game-save';
import { newSwipeGame } from './new-swipe-game';
import { neighbor, swipeDirection } from './swipe-board';
import { moveSwipe } from './swipe-moves';

const fixed = (value: number) => () => value;
const unturned = (id: SwipeId) => newSwipeGame(id, fixed(0));
const WAYS: Readonly<Record<string, Direction>> = { u: 'up', r: 'right', d: 'down', l: 'left' };

/** Plays "urd": up, right, down. */
const played = (id: SwipeId, ways: string, game = unturned(id), random = fixed(0)): SwipeGame =>
  [...ways].reduce((now, way) => moveSwipe(id, now, WAYS[way] ?? 'up', random), game);

/** The fewest moves to a win. */
function fewestMoves(id: SwipeId): number {
  // Searches in rounds: `reached` holds the boards first met after the last number of moves, so
  // the first win found is a shortest one.
  let reached = [unturned(id)];
  const seen = new Set<string>();
  for (let moves = 1; moves < 20; moves++) {
    const next: SwipeGame[] = [];
    for (const game of reached) {
      for (const direction of DIRECTIONS) {
        const moved = moveSwipe(id, game, direction, fixed(0));
        if (moved.status === 'won') return moves;
        // Moves and score stay out of the key, since they may differ for the same position and
        // would let it be searched again.
        const key = [moved.player, ...moved.pieces, ...moved.cells].join(' ');
        if (moved === game || seen.has(key)) continue;
        seen.add(key);
        next.push(moved);
      }
    }
    reached = next;
  }
  // NaN equals no expected number, so a board without a solution within 19 moves fails the test.
  return Number.NaN;
}

test.each([
  ['ice', 2],
  ['crates', 7],
  ['gravity', 10],
  ['lights', 11],
] as const)('%s can be solved, in %i moves at least', (id, moves) => {
  expect(fewestMoves(id)).toBe(moves);
});

it('has 21 ways through the stars', () => {
  // A lost game gives itself back for all four directions, so the filter leaves nothing and that
  // way counts 0.
  const waysFrom = (game: SwipeGame): number =>
    game.status === 'won'
      ? 1
      : DIRECTIONS.map((direction) => moveSwipe('trail', game, direction))
          .filter((next) => next !== game)
          .reduce((sum, next) => sum + waysFrom(next), 0);
  expect(waysFrom(unturned('trail'))).toBe(21);
});

test('scores of the solved boards', () => {
  // Two moves cost 2 points each: 100 - 2 * 2 = 96. The other two boards pay 25 for each of two
  // filled goals.
  expect(played('ice', 'ur')).toMatchObject({ status: 'won', score: 96 });
  expect(played('crates', 'urudllu')).toMatchObject({ status: 'won', score: 50 });
  expect(played('gravity', 'rdldluldrd')).toMatchObject({ status: 'won', score: 50 });
});

test('a board may begin turned, with all that lies on it', () => {
  const ice = newSwipeGame('ice', fixed(0.4));
  expect([ice.player, ice.goals]).toEqual([0, [24]]);
  // The quarter turn to the right makes "rd" out of the solution "ur".
  expect(played('ice', 'rd', ice).status).toBe('won');
  expect(newSwipeGame('shield', fixed(0.4)).cue).toBe('right');
});

test('what does nothing gives back the same game', () => {
  for (const [id, way] of [
    ['ice', 'l'],
    ['crates', 'd'],
    ['trail', 'l'],
    ['tower', 'u'],
  ] as const) {
    const game = unturned(id);
    // toBe compares identity, which play relies on to notice a swipe without effect.
    expect(played(id, way, game), id).toBe(game);
  }
  const lost = played('snake', 'l');
  expect(lost).toMatchObject({ status: 'lost', moves: 1 });
  expect(played('snake', 'u', lost)).toBe(lost);
});

describe('each game', () => {
  it('lanes: rocks and stars come down, a rock ends it', () => {
    // The star of the first board is two rows away from the ship, in the last lane.
    expect(played('lanes', 'rr').player).toBe(24);
    // The first row passed gives 1 and the star 10.
    expect(played('lanes', 'rr')).toMatchObject({ score: 11, status: 'playing' });
    // Three rows pass for 1 point each; the rock in the fourth adds nothing.
    expect(played('lanes', 'uuuu')).toMatchObject({ status: 'lost', score: 3 });
  });

  it('snake: it eats, grows, and may follow its own tail', () => {
    const fed = played('snake', 'uu');
    expect(fed).toMatchObject({ score: 10, pieces: [8, 14, 20, 19] });
    expect(fed.cells.filter((cell) => cell === 2)).toHaveLength(1);
    // The last step enters cell 14, which the tail leaves in that same step.
    expect(played('snake', 'ldr', fed).status).toBe('playing');
  });

  it('shield: a run of blocks is worth more, until a miss', () => {
    expect(played('shield', 'uuu')).toMatchObject({ score: 6 + 7 + 8, streak: 3, lives: 3 });
    // The miss costs a life and resets the run, so the last block is worth 5 + 1 again.
    expect(played('shield', 'uudu')).toMatchObject({ score: 6 + 7 + 6, streak: 1, lives: 2 });
    expect(played('shield', 'ddd')).toMatchObject({ status: 'lost', lives: 0 });
  });

  it('tower: what hangs over falls away, and five floors are a tower', () => {
    // One step to the side leaves four of five cells supported, worth 5 points each. The next
    // floor is only four wide.
    const cut = played('tower', 'rd');
    expect(cut).toMatchObject({
      score: 25 - 5,
      goals: [37, 38, 39, 40].map((cell) => cell),
      pieces: [0, 1, 2, 3],
    });
    const straight = [1, 2, 3, 4, 5].reduce(
      (game) => played('tower', 'd', game, fixed(0.4)),
      unturned('tower'),
    );
    // Five floors with all five cells kept: 5 * 5 * 5 = 125.
    expect(straight).toMatchObject({ status: 'won', score: 125 });
  });

  it('trail: the third star waits for the second', () => {
    const game = played('trail', 'rrr', unturned('trail'));
    // The third swipe is refused, so it isn't counted as a move either.
    expect([game.moves, game.player]).toEqual([2, 14]);
    expect(game.status).toBe('playing');
  });
});

test('drags', () => {
  expect(swipeDirection(21, 5)).toBeUndefined();
  expect([
    swipeDirection(30, 10),
    swipeDirection(-30, 10),
    swipeDirection(25, 25),
    swipeDirection(0, -40),
  ]).toEqual(['right', 'left', 'down', 'up']);
  expect([neighbor(4, 'right', 5), neighbor(4, 'down', 5), neighbor(20, 'down', 5)]).toEqual([-1, 9, -1]);
});
