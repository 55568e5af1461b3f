import { dayOrUtcDay, shiftDate } from '@velmo/contracts';
import { activeCareMode } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME } from '../../domain/basics/mascot-moods';
import { isOptional } from '../../domain/training/plans/optional-session';
import { planForState } from '../../domain/training/plans/todays-plan';
import type { SessionTrouble } from '../../domain/workout/result/session-rating';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { useAppActions, useAppState } from '../../store/app-context';
import { Bubble } from '../../ui/coach/Bubble';
import { LitMascot } from '../../ui/coach/LitMascot';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { useForecast } from '../../ui/plan/use-forecast';
import { useForecastDay } from '../../ui/plan/use-forecast-day';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useNow } from '../../ui/use-now';

export type RecapGreetingProps = {
  readonly result: WorkoutResult | undefined;
  readonly trouble: SessionTrouble | null;
};

/** The coach's word on the workout. He cheers only where there is nothing to worry about. */
export function RecapGreeting({ result, trouble }: RecapGreetingProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const isKivoOn = useKivoOn();
  const name = text(MASCOT_NAME.ar, MASCOT_NAME.en);
  const line = useGreetingLine({ result, trouble });
  const next = useNextWorkoutDay();
  const filled = useFilledText();
  const restsTomorrow = useRestsTomorrow();
  // After a warning sign there is no next workout to promise. What hurt may change its day, as a day of rest does.
  const sub = !next
    ? undefined
    : !trouble
      ? filled('تمرينك الجاي: {day}', 'Your next workout: {day}', { day: next })
      : trouble === 'pain' && restsTomorrow
        ? filled('بكرة راحة. تمرينك الجاي: {day}', 'Rest tomorrow. Your next workout: {day}', { day: next })
        : undefined;
  return (
    <Row style={{ alignItems: 'flex-end', gap: 6 }}>
      <Bubble
        accessible
        speaker="end"
        corner={isKivoOn ? 'bottom' : 'none'}
        aria-label={`${name}: ${line}${sub ? ` ${sub}` : ''}`}
        style={{ flex: 1, gap: 4 }}
      >
        <Label bold size={14} color={success}>
          {name}
        </Label>
        <Label>{line}</Label>
        {sub && (
          <Label subtle size={13}>
            {sub}
          </Label>
        )}
      </Bubble>
      {isKivoOn && (
        <LitMascot
          mood={trouble === 'redFlag' ? 'concern' : trouble || isEmpty(result) ? 'idle' : 'cheer'}
          size={96}
          interactive={false}
          animated={!trouble}
        />
      )}
    </Row>
  );
}

/** Whoever was hurt by an exercise has the next day off, but for their care session. */
function useRestsTomorrow(): boolean {
  const now = useNow();
  return useAppState(
    ({ profile, timezone }) =>
      !activeCareMode(profile) &&
      profile.restDays?.includes(shiftDate(dayOrUtcDay(now, timezone), 1)) === true,
  );
}

/** Absent until it is found, and where the plans on this phone have none. */
function useNextWorkoutDay(): string | undefined {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const now = useNow();
  const day = useForecastDay(useForecast(true, now));
  const isToday = useMemo(() => {
    const state = current();
    const decision = planForState(state, now);
    return decision.kind === 'workout' && !isOptional(decision.plan, state.profile, now);
  }, [current, now]);
  // Past midnight the new day's workout is still ahead.
  if (isToday) return text('النهارده', 'today');
  return day;
}

function useGreetingLine({ result, trouble }: RecapGreetingProps): string {
  const { text } = useDisplay();
  if (trouble === 'redFlag') {
    return text(
      'سجّلنا اللي حصل. روح لدكتور قبل أي تمرين تاني.',
      "We've noted what happened. See a doctor before you work out again.",
    );
  }
  if (trouble === 'pain') {
    return text(
      'سجّلنا اللي حصل. ريّح المكان اللي بيوجعك.',
      "We've noted what happened. Rest the area that hurts.",
    );
  }
  if (isEmpty(result)) return text('التمرين اتحفظ.', 'Workout saved.');
  return text('عاش! التمرين اتحفظ.', 'Nice work! Workout saved.');
}

/** It was ended before a set was done: nothing is wrong with that, nor is it something to cheer. */
const isEmpty = (result: WorkoutResult | undefined): boolean => result?.sets.length === 0;
