import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { stepCounter } from '../../domain/guide/tour-texts';

/** Gives the words for a place in the tour: "2 of 6". */
export function useStepText(): (step: number, total: number) => string {
  const { locale, text } = useDisplay();
  return (step, total) => {
    const { ar, en } = stepCounter(number(step, locale), number(total, locale));
    return text(ar, en);
  };
}
