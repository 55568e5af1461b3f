/*
 * Lets the user pick the training days, or tells how they will be set otherwise. The picker shows
 * the same derived week that a toggle starts from, so a first tap changes the proposal and not an
 * empty week. The new days go into the app state, and only a finished save marks them in the setup
 * as picked by the user.
 */
import { weekdaysInOrder } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  pickSetupWeek,
  type SetupWeek,
  setupWeekdays,
  weekdaysOfLog,
} from '../../domain/guide/onboarding/finish-setup';
import { withWeekdayToggled } from '../../domain/guide/onboarding/schedule';
import { withProfilePatch } from '../../domain/training/profile-patch';
import { weekdayName } from '../../domain/training/week/adherence';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { TextLink } from '../../ui/controls/TextLink';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { useListed } from '../../ui/text/use-listed';
import type { StepProps } from './SetupPage';
import { WeekdayPicker } from './WeekdayPicker';

/** On which days, for who cares. */
export function WeekdaysQuestion({ setup: { held, hold } }: StepProps) {
  const { name, text } = useDisplay();
  const listed = useListed();
  const { update } = useAppActions();
  const week = useAppState(pickSetupWeek);
  const { daysPerWeek, scheduledWeekdays } = week.profile;
  // The held flag counts for the first render only: whoever picked before finds the picker open,
  // and from then on the link alone opens and closes it.
  const [isPicking, setIsPicking] = useState(held.weekdaysPicked);
  // Picked days stand only while their count matches: three picked days with four days a week
  // bring the note below back.
  const areKept = held.weekdaysPicked && scheduledWeekdays.length === daysPerWeek;
  const weekdaysOf = (state: SetupWeek) => setupWeekdays(state, held.weekdaysPicked);
  const brought = weekdaysOfLog(week, new Date().toISOString());
  const days = listed(
    weekdaysInOrder(week.profile, brought ?? []).map((weekday) => name(weekdayName(weekday))),
  );
  // The days in sight are written to the profile before the toggle, so with [1, 3, 5] proposed, a
  // tap on 3 leaves [1, 5].
  const toggle = async (weekday: number) => {
    const change = (state: AppState) =>
      withWeekdayToggled(withProfilePatch(state, { scheduledWeekdays: [...weekdaysOf(state)] }), weekday);
    if (await isSaved(update(change))) hold({ weekdaysPicked: true });
  };
  return (
    <View style={{ gap: 10 }}>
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
          {brought
            ? text(`${days}، زي اللي في سجلك.`, `${days}, as in your log.`)
            : text(
                'هنوزّع أيام التمرين على الأسبوع، وهنبدأ من النهارده.',
                "We'll spread your training days across the week, starting today.",
              )}
        </Label>
      )}
    </View>
  );
}
