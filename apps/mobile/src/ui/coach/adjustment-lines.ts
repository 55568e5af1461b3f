import type { ProgramAdjustmentChange } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { setsPerWeeklyTarget } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { useFilledText } from '../text/use-filled-text';

/** Each change of a proposal in words. */
export function useAdjustmentLines(changes: readonly ProgramAdjustmentChange[]): string[] {
  const { name } = useDisplay();
  const filled = useFilledText();
  const setsPerTarget = useAppState(({ profile }) => setsPerWeeklyTarget(profile, new Date().toISOString()));
  return changes.map((change) => {
    const { from, to } = change;
    if (change.field === 'durationMinutes') {
      return filled('مدة التمرين: من {from} لـ{to} دقيقة', 'Workout length: {from} → {to} min', { from, to });
    }
    const setsOf = (target: number) => Math.round(target * setsPerTarget);
    const muscle = MUSCLES.find(({ id }) => id === change.muscleId);
    return filled(
      'هدف {muscle} الأسبوعي (مجموعات): من {from} لـ{to}',
      '{muscle} weekly target: {from} → {to} sets',
      { muscle: muscle ? name(muscle.name) : change.muscleId, from: setsOf(from), to: setsOf(to) },
    );
  });
}
