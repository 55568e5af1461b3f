import type { SupplementSchedule } from '@velmo/contracts';
import { findSupplement, scheduleDueOn } from '@velmo/nutrition';
import { Fragment } from 'react';
import { Pressable, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isBuilt } from '../../../domain/navigation/paths';
import { withDoseTicked } from '../../../domain/nutrition/supplement-ticks';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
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
        onAction={isBuilt('/supplements') ? () => openPath('/supplements') : undefined}
      />
      <Section style={{ gap: 0, paddingVertical: 6 }}>
        {due.map((schedule, index) => (
          <Fragment key={schedule.id}>
            {index > 0 && <Divider />}
            <Dose schedule={schedule} />
          </Fragment>
        ))}
      </Section>
    </View>
  );
}

function Dose({ schedule }: { readonly schedule: SupplementSchedule }) {
  const { locale } = useDisplay();
  const { muted, success } = useTheme();
  const { update } = useAppActions();
  const { day } = useShownDay();
  const supplement = useAppState((state) => findSupplement(schedule.supplementId, state.customSupplements));
  const isTaken = useAppState(({ supplementLogs = [] }) =>
    supplementLogs.some(({ scheduleId, localDay }) => scheduleId === schedule.id && localDay === day),
  );
  const name = supplement ? foodName(supplement, locale) : schedule.supplementId;
  const toggle = () => {
    const moment = { now: new Date().toISOString(), newId: uuid };
    isSaved(update((state) => withDoseTicked(state, schedule, day, moment)));
  };
  return (
    <Pressable
      role="checkbox"
      aria-checked={isTaken}
      aria-label={name}
      {...pressedBySpaceBar}
      onPress={toggle}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 54, opacity: pressed ? 0.7 : 1 })}
    >
      <Row>
        <FoodBadge icon="pill" size={34} />
        <Label weight="medium" style={{ flex: 1 }}>
          {name}
        </Label>
        <Icon
          name={isTaken ? 'checkmark-circle' : 'ellipse-outline'}
          size={26}
          color={isTaken ? success : muted}
        />
      </Row>
    </Pressable>
  );
}
