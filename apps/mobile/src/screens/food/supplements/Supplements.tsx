/*
 * The page for supplements: today's doses first, then a card for each schedule, or an empty state
 * when there are none. Schedules are read from the app state, so what AddSupplement stores and
 * ScheduleCard removes shows up here without being passed back. The page itself holds whether the
 * add sheet is open and the last message, which a card sends through tell and MessageBar displays
 * with its undo.
 */
import { pluralMessage } from '@velmo/localisation';
import { scheduleDueOn } from '@velmo/nutrition';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { frequencyOf } from '../../../domain/nutrition/supplements/supplements';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { DoseRow } from '../../../ui/food/DoseRow';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { Label } from '../../../ui/text/Label';
import { useLocalDay } from '../../../ui/use-local-day';
import { MessageBar } from '../MessageBar';
import { useTold } from '../use-told';
import { AddSupplement } from './AddSupplement';
import { ScheduleCard } from './ScheduleCard';
import { useFrequencyNames } from './use-frequency-names';

/** The supplements that the user takes, and today's doses. */
export function Supplements() {
  const { text } = useDisplay();
  // The list may be absent from the state. The fallback stands outside the selector, which
  // therefore returns the stored value itself and not a new array each time.
  const schedules = useAppState(({ supplementSchedules }) => supplementSchedules) ?? [];
  // Opened from the empty state or from the button below the cards. The sheet is rendered outside
  // that choice, so it isn't torn down when the first schedule turns the empty state into a list.
  const [isAdding, setIsAdding] = useState(false);
  const { told, tell, clear } = useTold();
  // MessageBar sits beside the page and not in the list. Removing the last supplement switches the
  // page to its empty state, and the undo is still there.
  return (
    <View style={{ flex: 1 }}>
      <Page edges={['bottom', 'left', 'right']} gap={14}>
        <NavTitle
          title={text('مكملاتي', 'My supplements')}
          sub={text('بتتحسب مع فيتامينات الأكل', 'Counted with the vitamins from food')}
        />
        {schedules.length === 0 ? (
          <EmptyState
            copy={EMPTY_STATES.supplements}
            icon="medkit-outline"
            title={text('مفيش مكملات متسجّلة', 'No supplements yet')}
            onPrimary={() => setIsAdding(true)}
          />
        ) : (
          <>
            <SectionTitle size={19} title={text('النهارده', 'Today')} />
            <DueToday />
            <SectionTitle size={19} title={text('كل المكملات', 'All supplements')} />
            {schedules.map((schedule) => (
              <ScheduleCard key={schedule.id} schedule={schedule} onTell={tell} />
            ))}
            <Button
              secondary
              icon="add"
              title={text('ضيف مكمل غذائي', 'Add a supplement')}
              onPress={() => setIsAdding(true)}
            />
          </>
        )}
        <Label subtle size={13}>
          {text(
            'احنا مش بنقولك تاخد مكملات إيه. الجرعات العالية (فيتامين د، حديد، زنك، فوليك ٥ مجم) ما تاخدهاش غير لو دكتور قالك.',
            "We don't tell you which supplements to take. Take high doses (vitamin D, iron, zinc, 5 mg folic acid) only if a doctor tells you to.",
          )}
        </Label>
        <AddSupplement visible={isAdding} onClose={() => setIsAdding(false)} />
      </Page>
      <MessageBar told={told} onUsed={clear} />
    </View>
  );
}

/**
 * Keyed by locale and then by plural form. English gives "1 tablet" and "2 tablets". In both
 * Arabic sets the forms for one and two leave out {count}, because the word itself already tells
 * the number; few and other include it.
 */
const UNITS = {
  en: { one: '{count} tablet', other: '{count} tablets' },
  'ar-EG': { one: 'قرص واحد', two: 'قرصين', few: '{count} أقراص', other: '{count} قرص' },
  ar: { one: 'حبة واحدة', two: 'حبتان', few: '{count} حبات', other: '{count} حبة' },
};

/**
 * Rendered when at least one schedule exists, so its empty text means that nothing falls on today,
 * not that nothing is taken.
 */
function DueToday() {
  const { locale, text } = useDisplay();
  const frequencies = useFrequencyNames();
  // The same day decides what is due and is handed to DoseRow, so a row can't refer to another day
  // than the one it was chosen for.
  const today = useLocalDay();
  const schedules = useAppState(({ supplementSchedules }) => supplementSchedules) ?? [];
  // Filtering keeps the order of the cards below.
  const due = schedules.filter((schedule) => scheduleDueOn(schedule, today));
  // UNITS needs an entry for each locale that useDisplay can give.
  const unitsText = (units: number) => pluralMessage(units, UNITS[locale], locale);
  // The divider comes before a row and is skipped for the first, so three doses get two dividers.
  // A detail joins the dose and the frequency, such as "2 tablets" followed by the name for
  // weekly.
  return (
    <Section style={{ gap: 0, paddingVertical: 8 }}>
      {due.length === 0 && (
        <Label subtle center style={{ paddingVertical: 8 }}>
          {text('مفيش جرعات النهارده.', 'No doses due today.')}
        </Label>
      )}
      {due.map((schedule, place) => (
        <Fragment key={schedule.id}>
          {place > 0 && <Divider />}
          <DoseRow
            schedule={schedule}
            day={today}
            detail={`${unitsText(schedule.unitsPerDose)} · ${frequencies[frequencyOf(schedule)]}`}
          />
        </Fragment>
      ))}
    </Section>
  );
}
