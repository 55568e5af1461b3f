/*
 * Turns swipes and key presses into moves on a square board and draws the result. Both ways of
 * input meet in `move`, which tries the move on the current save, nudges the board if it changes
 * nothing, and passes it to the parent. The parent owns the save; the board is drawn anew from
 * what comes back. Still art and moving pieces are separate layers that lean together.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { Animated, PanResponder, useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { gameOver, play } from '../../domain/workout/games/play';
import { swipeDirection } from '../../domain/workout/games/swipe-board';
import { DIRECTIONS, type Direction, type GameId, type GameSave } from '../../state/records/game-save';
import { MOVED_BY_THE_APP } from '../../ui/moved-by-the-app';
import { Label } from '../../ui/text/Label';
import { PadKey } from '../../ui/workout/PadKey';
import { ArcadeArt } from './art/ArcadeArt';
import { boardDescription, directionLabel, shieldDescription } from './board-texts';
import { GameTable } from './GameTable';
import { MergeTiles } from './MergeTiles';
import { MovingPieces } from './MovingPieces';
import { useNudge } from './use-nudge';

const WIDEST = 380;
const TABLE_EDGE = 10;
/**
 * A drag must go more than 8 points along one axis before the board claims it, so small shifts of
 * a finger don't.
 */
const TAKEN_OVER_AFTER = 8;
const LESSON_AFTER_MS = 600;
/** A finished board is looked at before it fades. */
const LINGER_MS = 600;

export type SwipeBoardProps = {
  readonly id: GameId;
  readonly save: GameSave;
  readonly paused: boolean;
  readonly onMove: (direction: Direction) => void;
};

/** A board that is played by swiping, with four keys for whoever can't. */
export function SwipeBoard({ id, save, paused, onMove }: SwipeBoardProps) {
  const { text } = useDisplay();
  const { width: screenWidth } = useWindowDimensions();
  // The 40 matches the screen's padding of 20 on each side: a screen 390 wide gives a board of
  // 350, and one of 420 or more gives 380.
  const width = Math.min(WIDEST, screenWidth - 40);
  const { nudge, style: leaning } = useNudge();
  // A trial run whose result is thrown away. It relies on `play` leaving the save untouched and
  // returning the very same object for a move that does nothing; a copy would make each move look
  // accepted.
  const isRefused = (direction: Direction) => play(id, save, { type: 'move', direction }, () => 0) === save;

  const move = (direction: Direction) => {
    if (paused) return;
    // A refused move is still passed on after the nudge, so the parent hears of it too.
    if (isRefused(direction)) nudge(direction, 2, 90);
    onMove(direction);
  };
  const responder = useSwipes(paused, move);

  // Before the first move the piece shows by itself where it could go.
  const isUntouched = !paused && save.round === 0 && save.score === 0;
  // As an effect event it sees the save of the latest render when the timer fires, without
  // restarting the timer whenever the save changes.
  const teach = useEffectEvent(() => {
    const way = DIRECTIONS.find((direction) => !isRefused(direction));
    if (way) nudge(way, 3, 300);
  });
  // A first move or a pause within the delay clears the timer, so the lesson doesn't play over a
  // game under way.
  useEffect(() => {
    if (!isUntouched) return;
    const timer = setTimeout(teach, LESSON_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isUntouched]);

  const drawn = width - 2 * TABLE_EDGE;
  return (
    <View style={{ alignSelf: 'center', gap: 10, width }}>
      {id === 'shield' && (
        <Label center size={14} keepDigits aria-live="polite">
          {shieldDescription(save, text)}
        </Label>
      )}
      <View
        {...responder.panHandlers}
        accessible
        role="img"
        aria-label={`${text(
          'لوحة اللعبة. استخدم أزرار الاتجاهات اللي تحت.',
          'Game board. Use the direction buttons below.',
        )} ${boardDescription(id, save, text)}`}
        style={MOVED_BY_THE_APP}
      >
        <GameTable
          isDim={paused}
          lingerMs={gameOver(id, save) ? LINGER_MS : 0}
          style={{ width, height: width }}
        >
          <Animated.View style={[{ width: drawn, height: drawn }, leaning]}>
            <ArcadeArt still id={id} save={save} />
            {save.swipe && <MovingPieces id={id} game={save.swipe} width={drawn} />}
            {id === 'merge' && <MergeTiles board={save.board} width={drawn} />}
          </Animated.View>
        </GameTable>
      </View>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {KEYS.map(([direction, icon]) => (
          <PadKey
            waitsForRelease
            key={direction}
            icon={icon}
            label={directionLabel(direction, text)}
            disabled={paused}
            style={{ flex: 1, minHeight: 52, borderRadius: 18 }}
            onPress={() => move(direction)}
          />
        ))}
      </View>
      <Label subtle center size={13}>
        {text('اسحب بصباع واحد في أي مكان على اللوحة.', 'Swipe anywhere on the board with one thumb.')}
      </Label>
    </View>
  );
}

/** From left to right in every language: the keys stand where they lead. */
const KEYS = [
  ['left', 'arrow-back'],
  ['up', 'arrow-up'],
  ['down', 'arrow-down'],
  ['right', 'arrow-forward'],
] as const;

/** One move for each time that the finger lifts, however far it went. */
function useSwipes(paused: boolean, move: (direction: Direction) => void) {
  // The responder is built once, so it would keep the first `paused` and `move` for good. The ref
  // is refreshed after each render to give it the current ones.
  const latest = useRef({ paused, move });
  useEffect(() => {
    latest.current = { paused, move };
  });
  return useMemo(() => {
    const isOpen = () => !latest.current.paused;
    return PanResponder.create({
      onStartShouldSetPanResponder: isOpen,
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        isOpen() && Math.max(Math.abs(dx), Math.abs(dy)) > TAKEN_OVER_AFTER,
      onPanResponderTerminationRequest: () => true,
      // `isOpen` is asked again because a pause can come while the finger is down.
      onPanResponderRelease: (_, { dx, dy }) => {
        const direction = swipeDirection(dx, dy);
        if (direction && isOpen()) latest.current.move(direction);
      },
    });
  }, []);
}
