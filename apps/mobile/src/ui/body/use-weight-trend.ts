import { useDisplay } from '../../display/display-context';
import { isSteady } from '../../domain/person/body/weight-log';
import { useFilledText } from '../text/use-filled-text';
import { useWeightFigures } from './use-body-figures';

/** Gives what tells where a weight is going: "−0.5 kg a week", or "Steady". */
export function useWeightTrend(): (kgAWeek: number) => string {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { unit, change } = useWeightFigures();
  return (kgAWeek) =>
    isSteady(kgAWeek)
      ? text('ثابت', 'Steady')
      : filled('{change} {unit} في الأسبوع', '{change} {unit} a week', { change: change(kgAWeek), unit });
}
