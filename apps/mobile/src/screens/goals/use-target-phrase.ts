/*
 * Turns a challenge's kind and target number into a phrase in the user's language. Training days
 * and workouts are counted messages on their own, while the minute-based kinds put their count
 * into a longer sentence.
 */
import { countMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import type { ChallengeKind } from '../../domain/progress/goals/challenges';
import { useFilledText } from '../../ui/text/use-filled-text';

/** What a challenge asks for: "12 training days", "300 min of cardio". */
export function useTargetPhrase(): (kind: ChallengeKind, target: number) => string {
  // The returned function closes over this locale, so a phrase made before a language change keeps
  // the old one.
  const { locale } = useDisplay();
  const filled = useFilledText();
  return (kind, target) => {
    if (kind === 'training_days') return countMessage('trainingDays', target, locale);
    if (kind === 'sessions') return countMessage('workouts', target, locale);
    // Both forms are prepared because the templates differ: Arabic takes the counted {minutes},
    // whose wording follows the number, and English takes the bare {n} beside a fixed "min".
    const values = { n: number(target, locale), minutes: countMessage('minutes', target, locale) };
    // Whatever is not one of the three kinds tested here reads as mobility, so a new kind needs
    // its own branch.
    return kind === 'cardio_minutes'
      ? filled('{minutes} كارديو', '{n} min of cardio', values)
      : filled('{minutes} مرونة', '{n} min of mobility', values);
  };
}
