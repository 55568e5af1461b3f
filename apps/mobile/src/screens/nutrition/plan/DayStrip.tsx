import { number } from '@velmo/localisation';
import type { NutritionPlan, NutritionPlanDay } from '@velmo/nutrition';
import { isPlanned } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { checkedPlanItems } from '../../../domain/nutrition/planning/eaten-plan-items';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useWeekdayNames } from './use-weekday-names';

type DayStripProps = {
  readonly plan: NutritionPlan;
  readonly shown: string;
  readonly onDay: (day: string) => void;
};

/** The days of the plan: which are eaten, which have a workout. */
export const DayStrip = ({ plan, shown, onDay }: DayStripProps) => (
  <Row role="tablist" style={{ alignItems: 'stretch', gap: 4 }}>
    {plan.days.map((day) => (
      <DayCell
        key={day.day}
        planId={plan.id}
        planDay={day}
        isShown={day.day === shown}
        onPress={() => onDay(day.day)}
      />
    ))}
  </Row>
);

type DayCellProps = {
  readonly planId: string;
  readonly planDay: NutritionPlanDay;
  readonly isShown: boolean;
  readonly onPress: () => void;
};

function DayCell({ planId, planDay: { day, meals: planned }, isShown, onPress }: DayCellProps) {
  const { locale, text } = useDisplay();
  const { muted, primary, soft } = useTheme();
  const weekdays = useWeekdayNames();
  const meals = useAppState((state) => state.meals);
  const isTraining = useAppState(({ profile }) => isPlanned(day, profile));
  const ticked = checkedPlanItems({ meals }, planId, day);
  const items = planned.flatMap((meal) => meal.items);
  const isDone = items.length > 0 && items.every(({ id }) => ticked.has(id));
  const mark: IconName | undefined = isDone ? 'checkmark' : isTraining ? 'barbell' : undefined;
  const color = isShown ? primary : muted;
  const training = isTraining ? text('، يوم تمرين', ', training day') : '';
  return (
    <Pressable
      role="tab"
      aria-selected={isShown}
      aria-label={`${weekdays.full(day)}${training}`}
      testID={`plan.day.${day}`}
      {...pressedBySpaceBar}
      onPress={onPress}
      style={({ pressed }) => ({
        flex: 1,
        alignItems: 'center',
        gap: 2,
        minHeight: 72,
        paddingVertical: 8,
        borderWidth: 1.5,
        borderColor: isShown ? primary : 'transparent',
        borderRadius: radius.md,
        backgroundColor: isShown ? soft : 'transparent',
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Label center size={12} color={color} numberOfLines={1} adjustsFontSizeToFit>
        {weekdays.short(day)}
      </Label>
      <Label bold center size={17} color={isShown ? primary : undefined}>
        {number(Number(day.slice(8)), locale)}
      </Label>
      {mark && <Icon name={mark} size={14} color={color} />}
    </Pressable>
  );
}
