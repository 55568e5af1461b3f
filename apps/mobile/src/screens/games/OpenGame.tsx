/*
 * Draws one game from its saved round, with title, score, pause key and hints above the board and
 * a way to a new round below. The save is looked up first, and without one nothing is drawn.
 * Moves, pausing and restarts go out through `play`, so the board shows a change only once a new
 * save comes back from the store. Whether the round is paused or over decides which keys work,
 * whether the board takes input and which footer stands below it.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MATH_SECONDS } from '../../domain/workout/games/math';
import { gameOver, isSwipeId } from '../../domain/workout/games/play';
import type { GameId, GameSave } from '../../state/records/game-save';
import { useAppState } from '../../store/app-context';
import { TextLink } from '../../ui/controls/TextLink';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { GreyKey } from './GreyKey';
import { GAME_INFO } from './game-info';
import { PausedNote } from './PausedNote';
import { Blocks } from './puzzles/Blocks';
import { MathSprint } from './puzzles/MathSprint';
import { Memory } from './puzzles/Memory';
import type { PuzzleProps } from './puzzles/puzzle';
import { Sudoku } from './puzzles/Sudoku';
import { Words } from './puzzles/Words';
import { SwipeBoard } from './SwipeBoard';
import type { Play } from './use-play';

/**
 * `play` comes from the parent, which also hands its `pause` and `phase` to the bar above, so both
 * act on the same state.
 */
export type OpenGameProps = { readonly id: GameId; readonly play: Play };

/** One game, with how it stands above and a new round below. */
export function OpenGame({ id, play }: OpenGameProps) {
  const save = useAppState((state) => state.gameSaves?.[id]);
  // Game calls hooks and takes a save for granted, so the check stands out here: an early return
  // inside Game would make its hooks conditional.
  if (!save) return null;
  return <Game id={id} play={play} save={save} />;
}

type GameProps = OpenGameProps & { readonly save: GameSave };

/**
 * Returns a fragment, so that its rows are direct children of the scroll content in RestGames.
 * That container's gap spaces them, and its flexGrow gives the empty View room to push the board
 * down. A plain wrapper around them would lose both.
 */
function Game({ id, play, save }: GameProps) {
  const { name, text } = useDisplay();
  // Only the reason 'manual' leaves the Resume key enabled. For other reasons the key stays in
  // place but is disabled, and PausedNote says what to do instead.
  const { act, isPaused, pause, reason, resume, startOver, toLibrary } = play;
  const { title } = GAME_INFO[id];
  const isOver = gameOver(id, save);
  // Tap puzzles get paused and over as two flags, while SwipeBoard gets them joined into one.
  const puzzle: PuzzleProps = { save, isPaused, isOver, act, startOver };
  // The Sudoku key joins `solution` and `fixed`: another puzzle mounts a fresh component without
  // the old local state, while a save that changes neither keeps it mounted. A new round keeps the
  // size of the current one, and a size of 0 becomes 6.
  return (
    <>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={22} role="heading" style={{ flex: 1 }}>
          {name(title)}
        </Label>
        <GreyKey icon="apps" title={text('كل الألعاب', 'All games')} onPress={toLibrary} />
      </Row>
      <Row style={{ justifyContent: 'space-between' }}>
        <Score id={id} save={save} />
        {isPaused ? (
          <GreyKey
            icon="play"
            title={text('كمّل', 'Resume')}
            loud={reason === 'manual'}
            disabled={reason !== 'manual'}
            onPress={resume}
          />
        ) : (
          <GreyKey icon="pause" title={text('وقّف مؤقتاً', 'Pause')} onPress={pause} />
        )}
      </Row>
      <Hints id={id} letters={save.target.length} />
      {/* The board lies near the thumb; what is free on a tall phone lies above it. */}
      {id !== 'words' && <View style={{ flexGrow: 1 }} />}
      <View>
        {(id === 'merge' || isSwipeId(id)) && (
          <SwipeBoard
            id={id}
            save={save}
            paused={isPaused || isOver}
            onMove={(direction) => act({ type: 'move', direction })}
          />
        )}
        {id === 'sudoku' && <Sudoku key={`${save.solution.join('')} ${save.fixed.join('')}`} {...puzzle} />}
        {id === 'blocks' && <Blocks {...puzzle} />}
        {id === 'words' && <Words {...puzzle} />}
        {id === 'math' && <MathSprint {...puzzle} />}
        {id === 'memory' && <Memory {...puzzle} />}
        {reason && <PausedNote reason={reason} isResting={play.phase !== 'none'} nearTop={id === 'words'} />}
      </View>
      {isOver ? (
        <Result id={id} save={save} isPaused={isPaused} onNew={() => startOver(save.size || 6)} />
      ) : (
        <TextLink
          role="button"
          tone="muted"
          title={text('جولة جديدة', 'New round')}
          disabled={isPaused}
          onPress={() => startOver(save.size || 6)}
        />
      )}
    </>
  );
}

function Score({ id, save: { score, elapsed, swipe } }: Omit<GameProps, 'play'>) {
  const { locale, text } = useDisplay();
  // Worked out for each game but shown for math alone. It isn't clamped, so the display counts on
  // `elapsed` staying within MATH_SECONDS.
  const left = number(MATH_SECONDS - elapsed, locale);
  // Parts that don't apply spread an empty array, so no stray dot is left: a swipe game with 120
  // points after 14 moves reads "Score: 120 • Moves: 14".
  const parts = [
    `${text('النقاط', 'Score')}: ${number(score, locale)}`,
    ...(id === 'math' ? [text(`${left} ث`, `${left} s`)] : []),
    ...(swipe ? [`${text('الحركات', 'Moves')}: ${number(swipe.moves, locale)}`] : []),
  ];
  return (
    <Label size={15} weight="medium" style={{ flex: 1 }}>
      {parts.join(' • ')}
    </Label>
  );
}

type HintsProps = { readonly id: GameId; readonly letters: number };

function Hints({ id, letters }: HintsProps) {
  const { name } = useDisplay();
  const filled = useFilledText();
  const { hint, legend, rules } = GAME_INFO[id];
  const isSwiped = id === 'merge' || isSwipeId(id);
  // Swipe games show hint and legend, tap puzzles their rules. A missing text is skipped below, so
  // math shows no line at all. The English text is the React key, so a game's hint and legend must
  // differ.
  const lines = isSwiped ? [hint, legend] : [rules];
  return (
    <View>
      {lines.map(
        (line) =>
          line && (
            <Label key={line.en} subtle size={13}>
              {id === 'words' ? filled(line.ar, line.en, { count: letters }) : name(line)}
            </Label>
          ),
      )}
    </View>
  );
}

type ResultProps = Omit<GameProps, 'play'> & { readonly isPaused: boolean; readonly onNew: () => void };

function Result({ id, save: { swipe, target }, isPaused, onNew }: ResultProps) {
  const { text } = useDisplay();
  const { success, surface } = useTheme();
  // Only swipe games carry a status. A save without one, or with a status other than 'won', gets
  // the neutral message.
  const message =
    swipe?.status === 'won'
      ? text('عاش! حلّيت اللغز', 'Nice! Puzzle solved')
      : text('الجولة خلصت', 'Round complete');
  return (
    // As high as "New round" alone: the board stays where it is.
    <Row style={{ minHeight: 48, paddingHorizontal: 12, borderRadius: radius.lg, backgroundColor: surface }}>
      <Icon name="checkmark-circle" size={22} color={success} />
      <Label weight="semibold" size={15} style={{ flex: 1 }} aria-live="polite">
        {id === 'words' ? `${message} • ${target}` : message}
      </Label>
      <GreyKey
        loud={!isPaused}
        icon="refresh"
        title={text('جولة جديدة', 'New round')}
        disabled={isPaused}
        onPress={onNew}
      />
    </Row>
  );
}
