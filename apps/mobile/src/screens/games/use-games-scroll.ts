import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { gameOver } from '../../domain/workout/games/play';
import type { GameId } from '../../state/records/game-save';
import { useAppState } from '../../store/app-context';

/** Brings into sight what the player wants to see next. */
export function useGamesScroll(open: GameId | undefined): RefObject<ScrollView | null> {
  const scroller = useRef<ScrollView>(null);
  const { guesses, isOver } = useAppState(({ gameSaves }) => {
    const save = open && gameSaves?.[open];
    return { guesses: save?.guesses.length, isOver: Boolean(open && save && gameOver(open, save)) };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another view begins at its top
  useEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false });
  }, [open]);
  useEffect(() => {
    // The list of words is long, and what a guess tells stands above it.
    if (guesses) scroller.current?.scrollTo({ y: 0 });
  }, [guesses]);
  useEffect(() => {
    // What came of the round stands below the board, and may lie below the screen.
    if (isOver) scroller.current?.scrollToEnd();
  }, [isOver]);
  return scroller;
}
