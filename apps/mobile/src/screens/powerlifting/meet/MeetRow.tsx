import type { PowerliftingSettings } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { MOST_MEET_WEEKS, meetDateIn, weeksToMeet } from '../../../domain/training/powerlifting/meet-dates';
import { useAppState } from '../../../store/app-context';
import { SettingRow } from '../../../ui/choices/SettingRow';
import { Button } from '../../../ui/controls/Button';
import { Segmented } from '../../../ui/controls/Segmented';
import { Stepper } from '../../../ui/controls/Stepper';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { formatWithYear } from '../../../ui/dates';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { OpeningRowProps } from '../opening-row';
import type { Powerlifter } from '../use-powerlifting';
import { Attempts } from './Attempts';

type Meet = NonNullable<PowerliftingSettings['meet']>;

const FIRST_WEEKS = 12;

/** The meet that the program counts down to, if there is one. */
export function MeetRow({ lifter, ...row }: OpeningRowProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const { overview, settings, now, setPl } = lifter;
  const { meet } = settings;
  const isOver = overview.block.meetIgnored === 'past';
  const date = meet && formatWithYear(meet.dateUtc, locale, 'UTC');
  const value = () => {
    if (!meet || !date) {
      return text(
        'مفيش بطولة • لو عندك واحدة، هنجهّزك ليها ونحسب محاولاتك',
        "No meet • add one, and we'll get you ready for it and plan your attempts",
      );
    }
    if (isOver) return filled('آخر بطولة: {date}', 'Your last meet: {date}', { date });
    const weeks = weeksToMeet(meet.dateUtc, now, timezone);
    return weeks === 0
      ? filled('النهارده • {date}', 'Today • {date}', { date })
      : filled('بعد {weeks} • {date}', 'In {weeks} • {date}', {
          weeks: countMessage('weeks', weeks, locale),
          date,
        });
  };
  const add = () =>
    setPl({
      meet: { dateUtc: meetDateIn(FIRST_WEEKS, new Date().toISOString(), timezone), federation: 'ipf' },
    });
  return (
    <SettingRow {...row} icon="trophy" title={text('البطولة', 'Meet')} value={value()}>
      {meet && !isOver ? (
        <MeetForm lifter={lifter} meet={meet} timezone={timezone} />
      ) : (
        <Button secondary icon="trophy" title={text('عندي بطولة', 'I have a meet')} onPress={add} />
      )}
    </SettingRow>
  );
}

type MeetFormProps = { readonly lifter: Powerlifter; readonly meet: Meet; readonly timezone: string };

function MeetForm({ lifter, meet, timezone }: MeetFormProps) {
  const { locale, text } = useDisplay();
  const { muted } = useTheme();
  const { overview, now, setPl, removeMeet } = lifter;
  const write = (changes: Partial<Meet>) =>
    setPl((stored) => ({ meet: { ...(stored.meet ?? meet), ...changes } }));
  const confirm = (isOn: boolean) =>
    setPl((stored) => {
      const { confirmedAtUtc: _before, ...latest } = stored.meet ?? meet;
      return { meet: isOn ? { ...latest, confirmedAtUtc: new Date().toISOString() } : latest };
    });
  return (
    <>
      <Stepper
        label={text('بعد كام أسبوع؟', 'In how many weeks?')}
        value={Math.max(1, weeksToMeet(meet.dateUtc, now, timezone))}
        min={1}
        max={MOST_MEET_WEEKS}
        format={(weeks) => countMessage('weeks', weeks, locale)}
        onChange={(weeks) => write({ dateUtc: meetDateIn(weeks, new Date().toISOString(), timezone) })}
      />
      <Segmented
        onCard
        options={[
          { id: 'ipf', title: text('الاتحاد (IPF)', 'IPF') },
          { id: 'other', title: text('اتحاد تاني', 'Other') },
        ]}
        value={meet.federation}
        onChange={(federation) => write({ federation })}
      />
      <ToggleRow
        icon="barbell"
        color={muted}
        title={text('بنش بس', 'Bench only')}
        value={meet.benchOnly === true}
        onValueChange={(benchOnly) => write({ benchOnly })}
      />
      {overview.resolved.older && (
        <ToggleRow
          icon="medkit"
          color={muted}
          title={text('سألت دكتوري', 'I checked with my doctor')}
          subtitle={text(
            'من سن ٦٠ محتاجين ده قبل ما نجهّزك للبطولة',
            'From age 60, we need this before we get you ready for a meet',
          )}
          value={meet.confirmedAtUtc !== undefined}
          onValueChange={confirm}
        />
      )}
      <Attempts lifter={lifter} benchOnly={meet.benchOnly === true} />
      <Button
        compact
        variant="ghost"
        icon="close"
        title={text('شيل البطولة', 'Remove the meet')}
        onPress={removeMeet}
      />
    </>
  );
}
