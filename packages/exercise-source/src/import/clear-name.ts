import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';
import { CLEAR_NAMES } from './clear-names';

/**
 * Gives an imported exercise an English name that people can read, and that the rules on names understand. The
 * source's own name stays findable.
 */
export function withClearName(row: ExerciseDraft): ExerciseDraft {
  const { ar, en } = row.name;
  const clear = CLEAR_NAMES[row.id] ?? tidied(en);
  if (clear === en) return row;
  return {
    ...row,
    // Until it has an Arabic name, an imported exercise has the English one twice.
    name: { ar: ar === en ? clear : ar, en: clear },
    aliases: distinct([...row.aliases, en, clear]),
  };
}

function tidied(name: string): string {
  const spelled = CORRECTIONS.reduce((text, [slip, right]) => text.replace(slip, right), name).trim();
  return spelled.replace(PROPER_WORDS, capitalised).replace(/^[a-z]/, capitalised);
}

const capitalised = (word: string): string => word.charAt(0).toUpperCase() + word.slice(1);

/** Slips of the sources, and remarks that say nothing of the exercise, such as who is seen in its picture. */
const CORRECTIONS: readonly (readonly [RegExp, string])[] = [
  [/ \((?:male|female|(?:back|side) pov|(?:vasco|core) l\d|5kg)\)| male$| - NB$| HD$|:$/gi, ''],
  [/\bdumbell/gi, 'dumbbell'],
  [/\bextention/gi, 'extension'],
  [/\bfly['’]s\b/gi, 'flyes'],
  [/\bkeens\b/g, 'knees'],
  [/\bpeacher\b/g, 'preacher'],
  [/\bquadriped/gi, 'quadruped'],
  [/\brevers\b/g, 'reverse'],
  [/\brollerout\b/g, 'rollout'],
  [/\brollerer\b/g, 'roller'],
  [/\bside bent\b/g, 'side bend'],
  [/\bsitted\b/g, 'seated'],
  [/\b(?:ez|sz)\b/gi, 'EZ'],
  [/\bjm\b/g, 'JM'],
];

const PROPER_WORDS =
  /\b(?:[a-z](?=-(?:bar|press|pull|raise|sit|up)\b)|t(?= bar\b)|arnold|bosu|bulgarian|cuban|hindu|jefferson|romanian|russian|smith|svend|tate|turkish|zercher|zottman)\b/g;
