import type { NutritionPlanDay } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { QuietPill } from '../../../ui/controls/QuietPill';

type DayTypeProps = {
  readonly dayType: NutritionPlanDay['dayType'];
  readonly isShort?: boolean | undefined;
};

/** Whether the day has a workout, for which it has more to eat. */
export function DayType({ dayType, isShort = false }: DayTypeProps) {
  const { text } = useDisplay();
  if (dayType === 'training') {
    const title = isShort ? text('تمرين', 'Training') : text('يوم تمرين', 'Training day');
    return <QuietPill tone="success" icon="barbell" title={title} />;
  }
  return (
    <QuietPill icon="bed-outline" title={isShort ? text('راحة', 'Rest') : text('يوم راحة', 'Rest day')} />
  );
}
