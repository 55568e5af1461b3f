import { countMessage } from '@velmo/localisation';
import type { DisplayContextValue } from '../../display/display-context';
import type { QuestItem } from '../../domain/progress/goals/weekly-quest';

/** What a part of the weekly quest asks for, such as "3 workouts". */
export function questItemText(
  { id, target }: Pick<QuestItem, 'id' | 'target'>,
  { locale, text }: Pick<DisplayContextValue, 'locale' | 'text'>,
): string {
  if (id === 'cardio') return `${countMessage('minutes', target, locale)} ${text('كارديو', 'of cardio')}`;
  return countMessage(id === 'mobility' ? 'mobilitySessions' : 'workouts', target, locale);
}
