/*
 * Edits the user's Ramadan days, times and training effort in a local form and stores them on
 * request. ScheduleDays and ScheduleTimes read that form and send partial changes back through
 * change, which also clears the last outcome. Saving checks the whole form against the schema,
 * then writes the parsed settings in one state update together with the replanning and meal steps.
 * ActiveToday reads the store instead of the form's own history, and compares both to tell whether
 * the times on screen are the saved ones.
 */
import { canonicalJson } from '@velmo/contracts';
import { entryDigits } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { plannedAnew } from '../../../domain/basics/planned-anew';
import { withSafeMeals } from '../../../domain/nutrition/planning/unsafe-meals';
import { activeRamadanSchedule } from '../../../domain/person/health/ramadan';
import { type RamadanSettings, ramadanSettingsSchema } from '../../../state/records/ramadan-settings';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { Segmented } from '../../../ui/controls/Segmented';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { formatClock } from '../../../ui/dates';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';
import { ScheduleDays } from './ScheduleDays';
import { ScheduleTimes } from './ScheduleTimes';

/**
 * The first form state where nothing is stored. Frozen because this one object is shared by every
 * new form; edits copy it. Training at 20:00 is 120 minutes after iftar at 18:00, between the 90
 * and 150 minute buttons, so none of those starts out selected.
 */
const NEW_SCHEDULE: RamadanSettings = Object.freeze({
  enabled: false,
  startDate: '',
  endDate: '',
  iftarTime: '18:00',
  suhoorTime: '04:00',
  trainingTime: '20:00',
  demand: 'usual',
});

/** As they are typed. */
const EXAMPLES = { day: '⁦2027⁠-⁠02⁠-⁠08⁩', time: '18:05' };

/** The user's own days and times of fasting. Nothing is kept before it is saved. */
export function RamadanSchedule() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Written in the digits of the user's language, as the fields show them. The help text and the
  // error notice share these examples.
  const examples = { day: entryDigits(EXAMPLES.day, locale), time: entryDigits(EXAMPLES.time, locale) };
  const { muted } = useTheme();
  const { current, update } = useAppActions();
  // Reads the store once, on the first render. A later change to the stored settings doesn't
  // overwrite what the user is typing.
  const [form, setForm] = useState(() => current().ramadan ?? NEW_SCHEDULE);
  const [outcome, setOutcome] = useState<'saved' | 'refused'>();
  const change = (changes: Partial<RamadanSettings>) => {
    // Merges into the form of this render, so fields that change together belong in one call; a
    // second call in the same event would start from the old form and drop the first change.
    setForm({ ...form, ...changes });
    // An edit makes the last message out of date, whether it was a success or a refusal.
    setOutcome(undefined);
  };
  const saveRamadan = async () => {
    // The form may hold half-typed days and times, so it is checked as a whole here. A refusal
    // leaves the store untouched and the typed values in place.
    const read = ramadanSettingsSchema.safeParse(form);
    if (!read.success) return setOutcome('refused');
    // Taken once before the update, so the state change works with a single moment.
    const now = new Date().toISOString();
    // The order matters: plannedAnew runs first, the new settings then replace its ramadan value,
    // and withSafeMeals sees both. What is stored is read.data, the schema's result, not the raw
    // form. uuid is passed as a function, so ids are made when they are needed.
    const isDone = await isSaved(
      update((state) => withSafeMeals({ ...plannedAnew(state), ramadan: read.data }, now, uuid)),
    );
    // A failed save shows no success notice and keeps the form, so the button can be pressed
    // again.
    if (isDone) setOutcome('saved');
  };
  return (
    <>
      <Section>
        <ToggleRow
          icon="moon"
          color={muted}
          title={text('مواعيدك في رمضان', 'Your Ramadan schedule')}
          value={form.enabled}
          onValueChange={(enabled) => change({ enabled })}
        />
        <Label subtle size={13}>
          {text(
            'اكتب التواريخ والأوقات حسب مكانك. بنرتّب بيها تمارينك بس، ودي مش مواقيت صلاة ولا نصيحة طبية. أهداف الأكل والمية زي ما هي.',
            "Enter the dates and times for where you are. We use them only to plan your workouts: they aren't prayer times or medical advice. Your food and water targets stay the same.",
          )}
        </Label>
      </Section>
      <Section>
        <Label subtle size={13}>
          {filled(
            'التاريخ بيتكتب سنة-شهر-يوم (مثلاً {day})، والوقت بنظام ٢٤ ساعة ({time} = ٦:٠٥ م). أو استخدم الزراير.',
            'Type dates as year-month-day (e.g. {day}) and times on the 24-hour clock ({time} = 6:05 PM), or use the buttons.',
            examples,
          )}
        </Label>
        <ScheduleDays form={form} change={change} />
        <ScheduleTimes form={form} change={change} />
      </Section>
      <Section>
        <GroupLabel>{text('المجهود', 'Effort')}</GroupLabel>
        <Segmented
          onCard
          options={[
            { id: 'usual', title: text('زي المعتاد', 'Same effort as usual') },
            { id: 'lighter', title: text('مجموعات أقل', 'Fewer sets') },
          ]}
          value={form.demand}
          onChange={(demand) => change({ demand })}
        />
        <Label subtle size={13}>
          {text(
            '«مجموعات أقل» يعني حوالي ٧٥٪ من المجموعات (واحدة على الأقل)، وبتوقّف كل مجموعة وانت لسه قادر على ٣ عدّات أو أكتر، والوزن مش بيزيد. أهداف الأكل والمية زي ما هي.',
            "“Fewer sets” means about 75% of your sets (at least one). You stop each set 3 or more reps before your limit, and your weights don't go up. Your food and water targets stay the same.",
          )}
        </Label>
      </Section>
      <ActiveToday form={form} />
      {outcome === 'saved' && <Saved form={form} />}
      {outcome === 'refused' && (
        <Notice
          tone="error"
          text={filled(
            'راجع التواريخ (مثلاً {day}) والأوقات (مثلاً {time}). المدة لحد ٦٠ يوم، ووقت الفطار لازم يكون غير وقت السحور.',
            'Check the dates (e.g. {day}) and the times (e.g. {time}). You can choose up to 60 days, and iftar and suhoor need different times.',
            examples,
          )}
        />
      )}
      <Button icon="checkmark" title={text('احفظ مواعيدي', 'Save my schedule')} onPress={saveRamadan} />
    </>
  );
}

/**
 * Words the success notice from the form on screen, which works because change clears the outcome
 * on an edit. A schedule that is switched off comes first: its effort setting isn't mentioned,
 * even when it is lighter.
 */
function Saved({ form: { enabled, demand } }: { readonly form: RamadanSettings }) {
  const { text } = useDisplay();
  if (!enabled)
    return (
      <Notice
        text={text('اتحفظت، بس مواعيد رمضان مقفولة.', 'Saved, but your Ramadan schedule is turned off.')}
      />
    );
  return (
    <Notice
      tone="success"
      text={
        demand === 'lighter'
          ? text('اتحفظت. تمارينك في رمضان هتبقى أخف.', 'Saved. Your Ramadan workouts will be lighter.')
          : text('اتحفظ.', 'Saved.')
      }
    />
  );
}

/** Says that the schedule holds today, once what is shown is what was saved. */
function ActiveToday({ form }: { readonly form: RamadanSettings }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  const { ramadan, timezone } = useAppState((state) => ({
    ramadan: state.ramadan,
    timezone: state.timezone,
  }));
  // Asked with the stored settings, the current time and the user's timezone, so the notice can
  // come and go with the clock while the page is open.
  const active = activeRamadanSchedule(ramadan, now, timezone);
  // Compares by content, since the form and the stored settings are separate objects and their
  // keys may be in a different order. One unsaved edit, such as another training time, hides the
  // notice; changing it back shows it again.
  if (!active || canonicalJson(form) !== canonicalJson(ramadan)) return null;
  return (
    <Notice
      tone="success"
      text={filled(
        'مواعيد النهارده • التمرين {training} • الفطار {iftar} • آخر السحور {suhoor}',
        "Today's times · Training {training} · Iftar {iftar} · Suhoor ends {suhoor}",
        {
          training: formatClock(active.trainingTime, locale),
          iftar: formatClock(active.iftarTime, locale),
          suhoor: formatClock(active.suhoorTime, locale),
        },
      )}
    />
  );
}
