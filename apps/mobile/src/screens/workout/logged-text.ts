/*
 * Puts a logged set into one localized sentence, with its counted amount first and the weight
 * after it.
 */
import type { SetEvent } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import type { DisplayContextValue } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import { countedAmount } from '../../ui/workout/set-texts';

/** "Logged: 10 reps × 30 kg", for whoever logs without looking. */
export function loggedText(set: SetEvent, words: Pick<DisplayContextValue, 'locale' | 'text'>): string {
  const { locale, text } = words;
  // A null value leaves the weight out, while 0 is still written; a unit other than "lb" reads as
  // kg.
  const { value, unit } = set.load;
  const weight =
    value === null ? '' : ` × ${number(value, locale, 1)} ${unitWord(unit === 'lb' ? 'lb' : 'kg', text)}`;
  return `${text('اتسجّل', 'Logged')}: ${countedAmount(set, words)}${weight}`;
}
