import { isPlanned } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { QuietPill } from '../../../ui/controls/QuietPill';

type DayTypeProps = {
  readonly day: string;
  readonly isShort?: boolean | undefined;
};

/** Whether the day has a workout, which may have moved since the meals were planned. */
export function DayType({ day, isShort = false }: DayTypeProps) {
  const { text } = useDisplay();
  const isTraining = useAppState(({ profile }) => isPlanned(day, profile));
  if (isTraining) {
    const title = isShort ? text('تمرين', 'Training') : text('يوم تمرين', 'Training day');
    return <QuietPill tone="success" icon="barbell" title={title} />;
  }
  return (
    <QuietPill icon="bed-outline" title={isShort ? text('راحة', 'Rest') : text('يوم راحة', 'Rest day')} />
  );
}
