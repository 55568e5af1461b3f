/*
 * Runs a word-guessing round in which guesses are picked from a list rather than typed. Six rows
 * show the guesses so far, each letter marked by comparing the guess with the target, and below
 * them stands the list until the round is over. A pressed word goes out as a word action and comes
 * back as a new entry in guesses, which fills the next row and disables its key. The chips begin
 * another round through startOver, either with today's date or with no arguments.
 */
import { localDay, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { WORDS } from '../../../domain/workout/games/word-list';
import { type LetterMark, normalizeWord, wordMarks } from '../../../domain/workout/games/words';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { velmoThemes } from '../../../ui/theme/palettes';
import { PadKey } from '../../../ui/workout/PadKey';
import { GameTable } from '../GameTable';
import type { PuzzleProps } from './puzzle';

const { accent, ink, line, onAccent, success, surface2 } = velmoThemes.dark;
/**
 * A row is drawn for each try from the start, so the board keeps its height as guesses come in.
 */
const TRIES = [0, 1, 2, 3, 4, 5];
/**
 * The last row is padded to this number with empty views, so its words are no wider than those
 * above.
 */
const A_ROW = 4;

export function Words({ save: { target, guesses }, isPaused, isOver, act, startOver }: PuzzleProps) {
  const { text } = useDisplay();
  // The day is the one where the user is: at 22:30 UTC it is already tomorrow in a zone three
  // hours ahead.
  const timezone = useAppState((state) => state.timezone);
  return (
    <View style={{ gap: 12 }}>
      <Row style={{ gap: 8 }}>
        <Chip
          title={text('كلمة النهارده', "Today's word")}
          disabled={isPaused}
          onPress={() => startOver(6, localDay(new Date().toISOString(), timezone))}
        />
        <Chip title={text('كلمة جديدة', 'New word')} disabled={isPaused} onPress={() => startOver()} />
      </Row>
      <GameTable isDim={isPaused} content={{ alignItems: 'center', gap: 5 }}>
        {TRIES.map((row) => (
          <Guess key={row} length={target.length} guess={guesses[row]} target={target} />
        ))}
      </GameTable>
      {/* It is of no more use, and what came of the round would lie far below it. */}
      {!isOver && <WordList target={target} guesses={guesses} disabled={isPaused} act={act} />}
    </View>
  );
}

type WordListProps = Pick<PuzzleProps, 'act'> & {
  readonly target: string;
  /**
   * Looked up by the normalised form of a listed word, so a guess stored in another spelling would
   * leave its key enabled.
   */
  readonly guesses: readonly string[];
  readonly disabled: boolean;
};

/**
 * Offers the words as long as the target, each once: the Set drops the target if the list already
 * has it. Without the target added, a round could have no winning key.
 */
function WordList({ target, guesses, disabled, act }: WordListProps) {
  const { text } = useDisplay();
  // A round may have begun with a word that was taken off the list since.
  const words = [...new Set([...WORDS, target])].filter((word) => word.length === target.length);
  // A slice is taken at each fourth place and nothing at the others, so ten words give slices from
  // 0, 4 and 8, with 4, 4 and 2 words.
  const rows = words.flatMap((_, place) => (place % A_ROW === 0 ? [words.slice(place, place + A_ROW)] : []));
  return (
    <View style={{ gap: 12 }}>
      <Label subtle size={13}>
        {text('اختار إجابتك من الكلمات دي', 'Choose your guess from these words')}
      </Label>
      {rows.map((row) => (
        // Arabic is read from the right in every language of the app.
        <View key={row[0]} style={{ flexDirection: 'row-reverse', gap: 8 }}>
          {row.map((word) => (
            <PadKey
              key={word}
              title={word}
              label={word}
              size={15}
              waitsForRelease
              disabled={disabled || guesses.includes(normalizeWord(word))}
              style={{ flex: 1, minHeight: 44, borderRadius: 14 }}
              onPress={() => act({ type: 'word', word })}
            />
          ))}
          {Array.from({ length: A_ROW - row.length }, (_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they only keep the last words narrow
            <View key={place} style={{ flex: 1 }} />
          ))}
        </View>
      ))}
    </View>
  );
}

type GuessProps = {
  /**
   * The length of the target, so rows without a guess have their boxes too.
   */
  readonly length: number;
  /**
   * Undefined for a try not yet made; such a row isn't offered to screen readers.
   */
  readonly guess: string | undefined;
  readonly target: string;
};

/** Whoever can't tell green from lime sees a box or a disc. */
function Guess({ length, guess, target }: GuessProps) {
  const { text } = useDisplay();
  // One mark for each letter, in the same order. A row without a guess has none, which leaves its
  // boxes as mere outlines.
  const marks = guess ? wordMarks(target, guess) : [];
  // Gives each mark in words, since its colour and shape say nothing to a screen reader. The type
  // demands a phrase for any mark added to LetterMark.
  const said: Readonly<Record<LetterMark, string>> = {
    exact: text('مكانه صح', 'right place'),
    present: text('في مكان تاني', 'in another place'),
    absent: text('مش موجود', 'not in the word'),
  };
  // Must line up with marks by place, as both the label and the boxes read the two side by side.
  const letters = [...(guess ?? '')];
  return (
    <View
      accessible={guess !== undefined}
      aria-label={spokenLabel(
        ...letters.map((letter, place) => `${letter}: ${said[marks[place] ?? 'absent']}`),
      )}
      style={{ flexDirection: 'row-reverse', gap: 5 }}
    >
      {Array.from({ length }, (_, place) => {
        // An exact letter fills its whole box and a present one gets a disc on a grey box, while
        // an absent one has the box alone. The border goes once there is a mark.
        const mark = marks[place];
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a letter is its place
            key={place}
            style={{
              alignItems: 'center',
              justifyContent: 'center',
              width: 40,
              height: 40,
              borderWidth: mark ? 0 : 1,
              borderColor: line,
              borderRadius: 8,
              backgroundColor: mark === 'exact' ? success : mark ? surface2 : 'transparent',
            }}
          >
            {mark === 'present' && (
              <View
                style={{
                  position: 'absolute',
                  width: 34,
                  height: 34,
                  borderRadius: 17,
                  backgroundColor: accent,
                }}
              />
            )}
            <Label bold literal size={18} color={mark && mark !== 'absent' ? onAccent : ink}>
              {letters[place]}
            </Label>
          </View>
        );
      })}
    </View>
  );
}
