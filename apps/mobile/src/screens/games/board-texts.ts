/*
 * Puts the state of a swiped board into words, which SwipeBoard uses as its accessibility label.
 * The board is walked by rows, and each cell gathers the names of what lies on it. The caller's
 * `text` picks the language, while number formats and punctuation follow the text settings.
 */
import { number, textSettings } from '@velmo/localisation';
import type { DisplayContextValue } from '../../display/display-context';
import type { Direction, GameId, GameSave } from '../../state/records/game-save';
import { WALLED_GAMES } from './game-info';

type Text = DisplayContextValue['text'];

export function directionLabel(direction: Direction, text: Text): string {
  switch (direction) {
    case 'up':
      return text('فوق', 'Up');
    case 'down':
      return text('تحت', 'Down');
    case 'left':
      return text('شمال', 'Left');
    case 'right':
      return text('يمين', 'Right');
  }
}

/** How the shield game stands. */
export function shieldDescription({ swipe }: GameSave, text: Text): string {
  if (!swipe) return '';
  const from = directionLabel(swipe.cue, text);
  const [lives, streak] = [swipe.lives, swipe.streak].map((count) => number(count, textSettings().locale));
  return text(
    `السهم جاي من: ${from}. الفرص: ${lives}. صدّات ورا بعض: ${streak}.`,
    `Incoming: ${from}. Lives: ${lives}. Blocked in a row: ${streak}.`,
  );
}

/** The board in words, row by row. */
export function boardDescription(id: GameId, save: GameSave, text: Text): string {
  if (id === 'shield') return shieldDescription(save, text);
  // Falls back to 4 as GridArt does, so words and drawing cover the same cells.
  const side = save.swipe?.size ?? 4;
  const { locale } = textSettings();
  const [comma, semicolon] = locale === 'en' ? [',', ';'] : ['،', '؛'];
  const rows = Array.from({ length: side }, (_, row) => {
    const cells = Array.from({ length: side }, (_, column) => {
      // Cells are stored row by row: on a side of 4, row 1 and column 2, counted from 0, give cell
      // 6, which is read out as row 2, column 3.
      const parts = cellParts(id, save, row * side + column, text);
      return `${number(column + 1, locale)}: ${parts.join(' + ') || text('فاضي', 'empty')}`;
    });
    const way = text('من الشمال لليمين', 'left to right');
    return `${text('صف', 'Row')} ${number(row + 1, locale)}${comma} ${way}: ${cells.join(`${semicolon} `)}.`;
  });
  return rows.join(' ');
}

function cellParts(id: GameId, { board, swipe }: GameSave, cell: number, text: Text): readonly string[] {
  const { locale } = textSettings();
  // A 0 gives no parts, and the caller then says "empty".
  if (id === 'merge') return board[cell] ? [number(board[cell], locale)] : [];
  if (!swipe) return [];
  const value = swipe.cells[cell] ?? 0;
  // Several things can share a cell: a player on a goal in the third column reads "3: you + goal".
  // Checks that fail leave false, which the filter drops. Lights names each cell lit or unlit, so
  // none there is "empty".
  return [
    cell === swipe.player && text('انت', 'you'),
    value === 1 && WALLED_GAMES.includes(id) && text('حيطة', 'wall'),
    value === 1 && id === 'lanes' && text('صخرة', 'rock'),
    value === 2 && (id === 'snake' || id === 'lanes') && text('جوهرة', 'gem'),
    id === 'lights' && (value === 1 ? text('منوّر', 'lit') : text('مطفي', 'unlit')),
    swipe.goals.includes(cell) &&
      (id === 'trail' ? `${text('نقطة', 'checkpoint')} ${number(value, locale)}` : text('هدف', 'goal')),
    swipe.pieces.includes(cell) && pieceName(id, text),
    value === 1 && id === 'tower' && text('برج', 'tower'),
  ].filter((part) => part !== false);
}

/**
 * Gravity has no case of its own and gets "marble" from the default.
 */
function pieceName(id: GameId, text: Text): string {
  switch (id) {
    case 'snake':
      return text('ثعبان', 'snake');
    case 'crates':
      return text('صندوق', 'crate');
    case 'tower':
      return text('قطعة متحركة', 'moving block');
    case 'trail':
      return text('عدّيت عليها', 'visited');
    default:
      return text('كورة', 'marble');
  }
}
