// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { newGame } from '../../domain/workout/games/play';
import type { AppState } from '../../state/app-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, press, router } from '../testing';
import { RestGames } from './RestGames';

afterEach(closeApp);

/**
 * Gives an active session whose rest ends this many seconds from now by the real clock; with -600
 * it ended ten minutes ago. It carries the whole sessions list, so spreading it over a state
 * replaces the sessions there.
 */
const resting = (seconds: number): Partial<AppState> => ({
  sessions: [
    {
      ...sampleSession(1),
      status: 'active',
      startedAt: new Date().toISOString(),
      finishedAt: null,
      pausedAt: null,
      restEndsAt: new Date(Date.now() + seconds * 1000).toISOString(),
    },
  ],
});
/**
 * The constant callback lets the tests count on one known board, which Up and then Right solve.
 */
const ice = () => ({ gameSaves: { ice: newGame('ice', () => 0) } });

it('plays fast swipes one by one, and keeps each', async () => {
  const { current } = await openInApp(<RestGames />, ice());
  press('Carry on where you left off: Ice slide');
  await screen.findByText(/Moves: 0/);
  // Nothing is awaited between the two swipes, so the second may come before the screen has
  // settled from the first. Both must count, or the puzzle stays unsolved.
  press('Up');
  press('Right');
  await screen.findByText('Nice! Puzzle solved');
  expect(current().gameSaves?.ice).toMatchObject({ score: 96, round: 2 });
  press('New round');
  await screen.findByText(/Moves: 0/);
});

it('stops when the rest is over, and goes on with the next one', async () => {
  const { current, update } = await openInApp(<RestGames />, { ...ice(), ...resting(60) });
  press(/^Ice slide/);
  await screen.findByText(/Moves: 0/);
  expect(screen.getByRole('timer')).toBeTruthy();
  // The rest has to end while the screen is open. Half a second also fits within the one second
  // that findByText waits by default.
  await act(() => update((state) => ({ ...state, ...resting(0.5) })));
  await screen.findByText('Time for your set!');
  screen.getByText('Do your set, then continue your game.');
  press('Up');
  // Still round 0, so the swipe made after the end of the rest was not kept.
  expect(current().gameSaves?.ice?.round).toBe(0);
  expect(screen.getByRole('button', { name: 'Resume' })).toHaveProperty('disabled', true);

  await act(() => update((state) => ({ ...state, ...resting(60) })));
  await waitFor(() => expect(screen.queryByText('Do your set, then continue your game.')).toBeNull());
  // No Resume is pressed before this, so the new rest alone must have set the game going again.
  press('Pause');
  await screen.findByText('The game is paused. Your rest countdown keeps going.');
  press('Next set');
  expect(router.dismissTo).toHaveBeenCalledWith(expect.stringMatching(/^\/workout\?focusNext=\d+$/));
});

it('says the load of the next set', async () => {
  const sets = [sampleSet(1, 1), sampleSet(2, 1, { completion: 'planned' })];
  await openInApp(<RestGames />, { ...resting(60), unit: 'kg', sets });
  await screen.findByText('60 kg × 8');
});

it('spends no guess on a word that the list is only scrolled by', async () => {
  const { current } = await openInApp(<RestGames />, { gameSaves: { words: newGame('words', () => 0) } });
  press(/^Carry on/);
  const word = await screen.findByRole('button', { name: 'ركبة' });
  // Pressed but not released, as when a finger lands on the list to scroll it.
  fireEvent.mouseDown(word, { button: 0 });
  // Leaves a key that acts on touch enough time to do so before the guesses are looked at.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(current().gameSaves?.words?.guesses).toEqual([]);
  for (const guess of ['ركبة', 'حديد']) press(guess);
  await screen.findByText('Round complete • حديد');
  expect(screen.queryByText(/Choose your guess/)).toBeNull();
  press('New round');
  await screen.findByText(/Choose your guess/);
});

it('begins another sudoku without the verdict on the last one', async () => {
  await openInApp(<RestGames />, { gameSaves: { sudoku: newGame('sudoku') } });
  press(/^Carry on/);
  // No digit has been entered yet, and the check passes over empty cells, so the verdict is the
  // good one.
  press('Check my numbers');
  await screen.findByText('Correct so far');
  press('New round');
  await waitFor(() => expect(screen.queryByText('Correct so far')).toBeNull());
});

it('says above the board that the rest has run long', async () => {
  // The reminder waits for an overrun as long as the planned rest, and at least 30 seconds; 600
  // has to exceed both.
  await openInApp(<RestGames />, { ...ice(), ...resting(-600) });
  await screen.findByText('Your rest has run longer than planned');
  press('Turn off this reminder');
  await screen.findByText('Time for your set!');
});
