import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { recommendedDays, setupWeekdays } from '../../domain/guide/onboarding/finish-setup';
import { DAYS_PER_WEEK, withWeekdayToggled } from '../../domain/guide/onboarding/schedule';
import { withProfilePatch } from '../../domain/training/profile-patch';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { ChoiceTile } from '../../ui/controls/ChoiceTile';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import type { StepProps } from './SetupPage';
import { WeekdayPicker } from './WeekdayPicker';

type Week = Pick<AppState, 'onboardingDone' | 'profile' | 'timezone'>;
const pickWeek = ({ onboardingDone, profile, timezone }: AppState): Week => ({
  onboardingDone,
  profile,
  timezone,
});

/** How many days a week, and, for who cares, which ones. */
export function DaysQuestion({ setup: { held, hold } }: StepProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const week = useAppState(pickWeek);
  const { daysPerWeek, experience, scheduledWeekdays } = week.profile;
  const [isPicking, setIsPicking] = useState(held.weekdaysPicked);
  const areKept = held.weekdaysPicked && scheduledWeekdays.length === daysPerWeek;
  const weekdaysOf = (state: Week) => setupWeekdays(state, held.weekdaysPicked);
  const toggle = async (weekday: number) => {
    const change = (state: AppState) =>
      withWeekdayToggled(withProfilePatch(state, { scheduledWeekdays: [...weekdaysOf(state)] }), weekday);
    if (await isSaved(update(change))) hold({ weekdaysPicked: true });
  };
  const title = text('أيام التمرين', 'Days a week');
  return (
    <View style={{ gap: 10 }}>
      <RadioGroup label={title}>
        <Label weight="semibold">{title}</Label>
        <Row wrap style={{ alignItems: 'stretch' }}>
          {DAYS_PER_WEEK.map((days) => (
            <ChoiceTile
              role="radio"
              key={days}
              title={number(days, locale)}
              subtitle={
                days === recommendedDays(experience) ? text('مقترح', 'Suggested') : text('في الأسبوع', 'days')
              }
              selected={days === daysPerWeek}
              onPress={() => isSaved(update((state) => withProfilePatch(state, { daysPerWeek: days })))}
            />
          ))}
        </Row>
      </RadioGroup>
      <TextLink
        atStart
        role="button"
        icon={isPicking ? 'chevron-up' : 'calendar-outline'}
        title={text('اختار الأيام بنفسك', 'Pick the days yourself')}
        onPress={() => setIsPicking(!isPicking)}
      />
      {isPicking && <WeekdayPicker weekdays={weekdaysOf(week)} onToggle={toggle} />}
      {!areKept && (
        <Label subtle size={13}>
          {text('هنوزّع الأيام على الأسبوع من النهارده.', "We'll spread the days across the week from today.")}
        </Label>
      )}
    </View>
  );
}
