import type { ProgramAdjustmentChange } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { weeklyTargetOf } from '../../domain/coach/adjustments/adjustable-values';
import { weeklySetTargets } from '../../domain/progress/strength/muscle-work';
import { useAppState } from '../../store/app-context';
import { useFilledText } from '../text/use-filled-text';

/** Each change of a proposal in words. */
export function useAdjustmentLines(changes: readonly ProgramAdjustmentChange[]): string[] {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const log = useAppState(({ id, sets, sessions, profile }) => ({ id, sets, sessions, profile }));
  return changes.map((change) => {
    const { from, to } = change;
    if (change.field === 'durationMinutes') {
      return filled('مدة التمرين: {to} د بدل {from}', 'Duration: {from} → {to} min', { from, to });
    }
    // As many sets as Progress tells for the target of today.
    const { [change.muscleId]: sets } = weeklySetTargets(log, new Date().toISOString());
    const setsOf = (target: number) =>
      number((target * sets) / weeklyTargetOf(log.profile, change.muscleId), locale, 1);
    const muscle = MUSCLES.find(({ id }) => id === change.muscleId);
    return filled(
      'مجموعات {muscle} في الأسبوع: {to} بدل {from}',
      '{muscle} weekly target: {from} → {to} sets',
      { muscle: muscle ? name(muscle.name) : change.muscleId, from: setsOf(from), to: setsOf(to) },
    );
  });
}
