import type { WodScore } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { scoreText } from '../../domain/training/crossfit/wod-results';

/** Gives what shows a result of a workout of the day. */
export function useScoreText(): (score: WodScore) => string {
  const { locale, text } = useDisplay();
  return (score) => scoreText(score, (value) => number(value, locale), text);
}
