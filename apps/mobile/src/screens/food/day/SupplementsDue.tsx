import { scheduleDueOn } from '@velmo/nutrition';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { DoseRow } from '../../../ui/food/DoseRow';
import { openPath } from '../../../ui/open-path';
import { useShownDay } from '../shown-day';

/** The day's doses, one tick each. */
export function SupplementsDue() {
  const { text } = useDisplay();
  const { day, isToday } = useShownDay();
  const schedules = useAppState((state) => state.supplementSchedules);
  const due = (schedules ?? []).filter((schedule) => scheduleDueOn(schedule, day));
  if (due.length === 0) return null;
  return (
    <View style={{ gap: 14 }}>
      <SectionTitle
        title={isToday ? text('مكملات النهارده', "Today's supplements") : text('المكملات', 'Supplements')}
        action={text('الكل', 'All')}
        onAction={() => openPath('/supplements')}
      />
      <Section style={{ gap: 0, paddingVertical: 6 }}>
        {due.map((schedule, index) => (
          <Fragment key={schedule.id}>
            {index > 0 && <Divider />}
            <DoseRow schedule={schedule} day={day} />
          </Fragment>
        ))}
      </Section>
    </View>
  );
}
