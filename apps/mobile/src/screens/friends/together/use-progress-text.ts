/*
 * Gives a formatter that turns progress into one line in the current language: a count of sets
 * when finished, otherwise sets done out of planned, with the exercise when it is known.
 */
import type { TogetherProgress } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** How far somebody's workout is, in a line. */
export function useProgressText(): (progress: TogetherProgress) => string {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  return ({ setsDone, setsPlanned, exerciseId, finished }) => {
    if (finished) {
      return filled('التمرين خلص · {sets}', 'Finished · {sets}', {
        sets: countMessage('sets', setsDone, locale),
      });
    }
    // A null id and an id that the catalogue doesn't find end the same way: the line is just "3 of
    // 12 sets", without a dot or a name.
    const exercise = exerciseId === null ? undefined : exerciseById(exerciseId);
    const sets = filled('المجموعات: {setsDone} من {setsPlanned}', '{setsDone} of {setsPlanned} sets', {
      setsDone: number(setsDone, locale),
      setsPlanned: number(setsPlanned, locale),
    });
    return exercise ? `${sets} · ${name(exercise.name)}` : sets;
  };
}
