/*
 * Checks the games through the shared newGame, play and gameOver, then the rest clock and the
 * choice of the game to offer again. Boards and targets are overwritten where a test needs a known
 * position, and a fixed random source is passed where the draw matters. Many expectations use
 * toBe(save): an action that doesn't count has to give back the very same object, not an equal
 * copy.
 */
import { describe, expect, it, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { GAME_IDS, type GameSave } from '../../../state/records/game-save';
import { canPlace } from './blocks';
import type { GameAction } from './game-rules';
import { gameToPickUp, withOpened, withSave } from './game-saves';
import { gameOver, newGame, play } from './play';
import { gamePauseReason, type PlayMoment, restClock } from './rest-clock';
import { sudokuSolutions } from './sudoku';
import { WORDS } from './word-list';
import { normalizeWord, wordMarks } from './words';

/**
 * With this source a new tile in merge is a 2, and a drawn block is shape 2, as 0.4 × 7 is 2.8.
 */
const steady = () => 0.4;
const move = (direction: 'left' | 'right'): GameAction => ({ type: 'move', direction });

test('numbers merge once a move, and nothing comes where nothing moved', () => {
  // The first tile takes place 6 of 16 free cells (0.4 × 16 = 6.4). The second takes place 6 of
  // the 15 left, which is cell 7 now that cell 6 is filled.
  expect(newGame('merge', steady).board.flatMap((value, cell) => (value ? [cell] : []))).toEqual([6, 7]);
  const withRow = (...row: number[]) => ({
    ...newGame('merge', steady),
    board: [...row, ...Array(12).fill(0)],
  });
  // Four 2s give two 4s, not an 8, and a fresh 8 doesn't merge with the 8 beside it. The last row
  // shows that a gap doesn't keep equal tiles apart.
  for (const [row, first, score] of [
    [[2, 2, 2, 2], [4, 4], 8],
    [[4, 4, 8, 0], [8, 8], 8],
    [[2, 0, 0, 2], [4, 0], 4],
  ] as const) {
    // Comparing the first two cells is enough, since the new tile lands further on, in cell 7.
    const next = play('merge', withRow(...row), move('left'), steady);
    expect([next.board.slice(0, 2), next.score]).toEqual([first, score]);
  }
  const still = withRow(2, 4, 0, 0);
  expect(play('merge', still, move('left'))).toBe(still);
  // Full, with no equal neighbours. Turning the last cell into a 4 matches it with the 4s to its
  // left and above, so a move is possible again.
  const full = { ...still, board: [2, 4, 2, 4, 4, 2, 4, 2, 2, 4, 2, 4, 4, 2, 4, 2] };
  expect(gameOver('merge', full)).toBe(true);
  expect(gameOver('merge', { ...full, board: full.board.with(15, 4) })).toBe(false);
});

test.each([
  [6, 17],
  [9, 41],
])('a sudoku of %i has %i digits and one solution', (side, given) => {
  // Real randomness, so each run tests another puzzle, and a failure may not show again on the
  // next run.
  const save = newGame('sudoku', Math.random, side);
  expect(save.board.filter(Boolean)).toHaveLength(given);
  expect(sudokuSolutions(save.board, side)).toBe(1);
  const cell = save.board.indexOf(0);
  // Each call starts from the untouched save, so these moves don't build on each other.
  const set = (index: number, value: number) => play('sudoku', save, { type: 'cell', index, value });
  expect(set(cell, side + 1)).toBe(save);
  // A given digit can't be overwritten.
  expect(set(save.board.findIndex(Boolean), 1)).toBe(save);
  // The puzzle is random, so 3 is often the wrong digit here; it has to be entered all the same.
  expect(set(cell, 3).board[cell]).toBe(3);
  expect(gameOver('sudoku', { ...save, board: save.solution })).toBe(true);
});

test('full rows and columns go together, and three new shapes come at once', () => {
  const start = newGame('blocks', steady);
  // Row 0 and column 0 lack the corner alone.
  const board = start.board.map((_, cell) => Number(cell < 8 !== (cell % 8 === 0)));
  const save = { ...start, board, choices: [-1, -1, 0] };
  // The single cell in the last unused slot completes the row and the column: 1 point for the
  // cell, 150 for the 15 cleared, and then a new draw.
  const next = play('blocks', save, { type: 'cell', index: 0, value: 2 }, steady);
  expect([next.board.filter(Boolean), next.score, next.choices]).toEqual([[], 1 + 150, [2, 2, 2]]);
  // Shape 4 is two by two. At cell 7 it would run on into the next row, at cell 57 below the
  // board.
  expect(canPlace(start.board, 4, 7)).toBe(false);
  expect(canPlace(start.board, 4, 57)).toBe(false);
  expect(play('blocks', save, { type: 'cell', index: 0, value: 0 })).toBe(save);
});

describe('the hidden word', () => {
  it('comes from a list of 93, no two of them alike', () => {
    // Normalized before counting, so two spellings of one word would show up as a duplicate.
    expect([WORDS.length, new Set(WORDS.map(normalizeWord)).size]).toEqual([93, 93]);
    // 71 + 22 = 93, so every word has four or five letters.
    expect([4, 5].map((length) => WORDS.filter((word) => word.length === length).length)).toEqual([71, 22]);
  });

  it('is the same for everybody on a day', () => {
    // The random source differs from call to call, so equal targets show that the day decides.
    const of = (day: string) => newGame('words', Math.random, 6, day).target;
    expect(of('2026-03-02')).toBe(of('2026-03-02'));
    expect(new Set(['2026-03-02', '2026-03-03', '2026-03-04'].map(of)).size).toBeGreaterThan(1);
  });

  it('is found however its alef is written, and the first try is worth the most', () => {
    const save = { ...newGame('words'), target: 'أرنب' };
    const guess = (word: string, from: GameSave = save) => play('words', from, { type: 'word', word });
    expect(guess('أرنب')).toMatchObject({ guesses: ['ارنب'], score: 7 });
    // Five letters against a target of four: the guess isn't taken and costs no try.
    expect(guess('ليمون')).toBe(save);
    const second = guess('حديد');
    // Nor does a repeated guess cost one, so the right word after it is still worth 6.
    expect(guess('حديد', second)).toBe(second);
    expect(guess('أرنب', second).score).toBe(6);
  });

  it('marks a letter as often as it has it', () => {
    expect(wordMarks('حديد', 'جديد')).toEqual(['absent', 'exact', 'exact', 'exact']);
    // The first word is the target, the second the guess. The target's one dal goes to the exact
    // match, so even the dals before it are absent.
    expect(wordMarks('وردة', 'دددد')).toEqual(['absent', 'absent', 'exact', 'absent']);
    expect(wordMarks('قديم', 'ميدا')).toEqual(['present', 'present', 'present', 'absent']);
  });
});

test('sums last a minute', () => {
  let save = newGame('math');
  expect(new Set(save.choices).size).toBe(4);
  save = play('math', save, { type: 'answer', value: save.answer });
  save = play('math', save, { type: 'answer', value: save.answer + 1 });
  // A wrong answer counts as a round but takes no point away.
  expect([save.score, save.round]).toEqual([1, 2]);
  for (let second = 0; second < 61; second++) save = play('math', save, { type: 'tick' });
  expect([save.elapsed, gameOver('math', save)]).toEqual([60, true]);
  // The rules in math.ts don't look at the time when an answer comes, so this refusal has to come
  // from the shared play.
  expect(play('math', save, { type: 'answer', value: save.answer })).toBe(save);
});

test('two cards that differ stay in view until the next one', () => {
  // Cells 0 and 2 match, as do 1 and 3; from cell 4 on, pairs lie side by side.
  const save = { ...newGame('memory'), board: [1, 2, 1, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8] };
  const turn = (from: GameSave, ...cards: number[]) =>
    cards.reduce((now, index) => play('memory', now, { type: 'cell', index }), from);
  expect(turn(save, 0, 0).choices).toEqual([0]);
  expect(turn(save, 0, 1).choices).toEqual([0, 1]);
  expect(turn(save, 0, 1, 2).choices).toEqual([2]);
  expect(turn(save, 0, 2)).toMatchObject({ choices: [], score: 1, round: 1 });
  expect(gameOver('memory', turn(save, 0, 2, 1, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15))).toBe(true);
});

describe('the rest', () => {
  const NOW = Date.parse('2026-03-02T18:00:00Z');
  const inMs = (ms: number) => new Date(NOW + ms).toISOString();

  it('rounds up what is left, and counts whole seconds past its end', () => {
    const clock = (ms: number) => restClock(inMs(ms), null, NOW);
    // 999 ms left still shows 1, while 500 ms past the end isn't yet a second of overrun.
    expect(
      [clock(999), clock(0), clock(-500), clock(-1200)].map((one) => [one.remaining, one.overrun]),
    ).toEqual([
      [1, 0],
      [0, 0],
      [0, 0],
      [0, 1],
    ]);
    // Paused with five seconds left and read a minute later, the clock still stands at five.
    expect(restClock(inMs(5000), inMs(0), NOW + 60_000)).toEqual({ remaining: 5, overrun: 0, paused: true });
  });

  it('says why nobody may play', () => {
    // A moment at which play is allowed; each case below changes just what it tests.
    const playing: PlayMoment = {
      manual: false,
      foreground: true,
      focused: true,
      active: true,
      endsAt: inMs(10_000),
      pausedAt: null,
      autoPause: true,
      now: NOW,
    };
    const reason = (changes: Partial<PlayMoment>) => gamePauseReason({ ...playing, ...changes });
    const over = { endsAt: inMs(-1) };
    // Several cases hold two reasons at once and so fix which one wins: background over a paused
    // workout, a paused workout over a rest that ended, and that over a manual pause.
    expect([
      reason({}),
      reason({ foreground: false, pausedAt: inMs(0) }),
      reason({ ...over, pausedAt: inMs(0) }),
      reason({ ...over, manual: true }),
      reason({ endsAt: null }),
      reason({ ...over, autoPause: false }),
      reason({ active: false, endsAt: null, manual: true }),
    ]).toEqual([null, 'background', 'workout', 'rest-ended', 'rest-ended', null, 'manual']);
  });
});

test('the game opened last is offered again, unless it is over', () => {
  let state = initialState();
  for (const id of GAME_IDS) state = withOpened(state, id);
  // This holds while 'memory' is the last of GAME_IDS, as the loop opened it last.
  expect(withOpened(state, 'memory')).toBe(state);
  state = withOpened(withOpened(state, 'ice'), 'math');
  expect(gameToPickUp(state.gameSaves)).toBe('math');
  const over = { ...newGame('math'), elapsed: 60 };
  // Saving over an existing key keeps its place, so math is still the latest; being over, it is
  // passed by for ice.
  expect(gameToPickUp(withSave(state, 'math', over).gameSaves)).toBe('ice');
});
