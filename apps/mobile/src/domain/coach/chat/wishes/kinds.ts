import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { MUSCLE_TERMS } from '../body-words';
import { usualExercisesIn } from '../exercise-nicknames';
import { meaningsBy } from '../meanings-by';
import { numberOf } from '../number-words';
import { anyOf } from '../phrases';
import { remembering } from '../remembering';
import { WHOLE } from './pieces';
import { WISH_WORDS } from './wish-words';

const ANY_MUSCLE = anyOf(...MUSCLE_TERMS.map(({ phrase }) => phrase));
/** Else who "puts squats back" names one. */
const OWNS_A_BACK =
  /^(?:my|the|upper|lower|more|less|bigger|wider|stronger|and|on|for|hit|train|do|no|skip|your|focus)$/;

const kindOf = remembering((word): string => {
  if (/^\p{N}+$/u.test(word) || (word !== 'ست' && (numberOf(word) ?? 0) > 1)) return '_n';
  if (ANY_MUSCLE.test(word)) return '_muscle';
  return ANY_WEEKDAY.test(word) ? '_day' : '';
});

/**
 * A folded text with the kinds of what it names behind it, each between its neighbours: what is said of one muscle,
 * exercise or day is known of all others.
 */
function withKinds(folded: string): string {
  const words = folded.match(/[\p{L}\p{N}]+/gu) ?? [];
  const exercises = usualExercisesIn(folded);
  const kinds = words.map((word, place) => {
    if (exercises.some(({ start, end }) => start <= place && place < end)) return '_exercise';
    return word === 'back' && !OWNS_A_BACK.test(words[place - 1] ?? '') ? '' : kindOf(word);
  });
  const shown = kinds.flatMap((kind, place) => {
    if (kind === '' || kind === kinds[place - 1]) return [];
    const next = kinds.findIndex((other, later) => later > place && other !== kind);
    return [kinds[place - 1] || words[place - 1], kind, next < 0 ? '' : kinds[next] || words[next]];
  });
  return shown.length > 0 ? `${folded} ${shown.filter(Boolean).join(' ')}` : folded;
}

/** Where the text names the muscle, its label needn't. */
export const wishTold = (label: string, folded: string): string =>
  /^(?:grow|sore):/.test(label) && ANY_MUSCLE.test(folded) ? label.replace(/:.*/, '') : label;

const signsIn = meaningsBy(WISH_WORDS);

/** A sign for each meaning, and one for each two that stand together: "off" and "water" is a wish that neither is alone. */
function meaningsIn(folded: string): string {
  const signs = signsIn(folded);
  const pairs = signs.flatMap((one, at) => signs.slice(at + 1).map((two) => WHOLE + one + two));
  return [...signs, ...pairs].join(' ');
}

/** A folded message as the learner of wishes reads it: its words, the kinds of what it names, and what they mean. */
export const asLearned = (folded: string): string => `${withKinds(folded)} ${meaningsIn(folded)}`;
